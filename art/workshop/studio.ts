import { type ChildProcess, fork } from 'node:child_process'
import { existsSync } from 'node:fs'
import { access } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import type { Catalogue } from './catalogue.ts'
import { root } from './fingerprint.ts'
import type { Task } from './worker.ts'

const cache = join(root, '.cache/art')

/** Makes files in processes of its own. A file is made anew only when its sources have changed. */
export class Studio {
  private readonly idle: ChildProcess[] = []
  private readonly waiting: ((worker: ChildProcess) => void)[] = []
  private readonly underWay = new Map<string, Promise<unknown>>()
  private stock?: Promise<Catalogue>
  private started = 0
  private isClosed = false

  constructor(
    private readonly most = availableParallelism(),
    private readonly quickly = false,
  ) {}

  catalogue() {
    this.stock ??= this.give(undefined) as Promise<Catalogue>
    return this.stock
  }

  /** The path of a file, by its name below "assets"; undefined if nobody can ask for such a file. */
  async file(name: string) {
    const { orders, faults } = await this.catalogue()
    if (faults.has(name)) throw new Error(`${name} ${faults.get(name)}`)
    const order = orders.get(name)
    if (!order) return
    const packed = join(cache, order.key)
    // Packs the file quickly, unless a release has left a well-packed one.
    const quickly = this.quickly && order.format === 'png' && !existsSync(packed)
    const path = quickly ? `${packed}.quick` : packed
    if (!this.underWay.has(path)) {
      const made = access(path).catch(() => this.give({ order, path, quickly }))
      this.underWay.set(path, made)
    }
    try {
      await this.underWay.get(path)
    } catch (error) {
      throw new Error(`${name}: ${(error as Error).message}`)
    } finally {
      this.underWay.delete(path)
    }
    return path
  }

  /** Files that have been asked for are still made. */
  close() {
    this.isClosed = true
    for (const worker of this.idle.splice(0)) worker.disconnect()
  }

  private start() {
    this.started++
    return fork(join(root, 'art/workshop/worker.ts'), {
      execArgv: ['--import', 'tsx', '--disable-warning=ExperimentalWarning'],
      serialization: 'advanced',
    })
  }

  private async give(task: Task, isSecondTry = false): Promise<unknown> {
    const worker =
      this.idle.pop() ??
      (this.started < this.most ? this.start() : await new Promise<ChildProcess>(take => this.waiting.push(take)))
    try {
      return await new Promise((resolve, reject) => {
        worker.once('message', ({ result, error }: { result?: unknown; error?: string }) =>
          error ? reject(new Error(error)) : resolve(result),
        )
        worker.once('exit', (code, signal) => {
          if (worker.connected) worker.disconnect()
          reject(new Error(`its worker ended with ${code ?? signal}`))
        })
        worker.send({ task })
      })
    } catch (error) {
      // Once in thousands of files the packages that paint and speak crash: another worker then makes the file.
      if (worker.connected || isSecondTry) throw error
    } finally {
      worker.removeAllListeners()
      this.release(worker)
    }
    return this.give(task, true)
  }

  private release(worker: ChildProcess) {
    if (!worker.connected) this.started--
    const next = this.waiting.shift()
    if (next) next(worker.connected ? worker : this.start())
    else if (this.isClosed && worker.connected) worker.disconnect()
    else if (worker.connected) this.idle.push(worker)
  }
}
