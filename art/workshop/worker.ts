import { mkdir, rename, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { type Order, takeStock } from './catalogue.ts'
import { make } from './make.ts'

/** A file to make, or undefined to ask the worker for the catalogue. */
export type Task = { order: Order; path: string; quickly: boolean } | undefined

async function carryOut(task: Task) {
  if (!task) return takeStock()
  const content = await make(task.order, task.quickly)
  await mkdir(dirname(task.path), { recursive: true })
  // A file gets its name only once it's whole: others may read it at any time.
  const unfinished = `${task.path}.${process.pid}`
  await writeFile(unfinished, content)
  await rename(unfinished, task.path)
}

process.on('message', ({ task }: { task: Task }) => {
  carryOut(task).then(
    result => process.send!({ result }),
    (error: Error) => process.send!({ error: error.stack ?? String(error) }),
  )
})

process.on('disconnect', () => process.exit())
