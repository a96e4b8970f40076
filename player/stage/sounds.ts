/** The layer's sounds. One that can't be played is left out: the game goes on. */
export class Sounds {
  private readonly context = new AudioContext()
  private readonly buffers = new Map<string, AudioBuffer>()
  private readonly loops = new Set<AudioBufferSourceNode>()
  /** While the audio output is off, sounds would wait and then all play at once, so only loops are started. */
  private running = false
  private readonly ending = new AbortController()

  constructor() {
    this.context.onstatechange = () => (this.running = this.context.state === 'running')
    // Browsers keep sound off until the page has been used, and phones do so again after a call. A touch counts as use
    // only when it ends, but the sound that it sets off is heard all the same.
    const begin = () => {
      this.running = true
      this.resume()
    }
    const { signal } = this.ending
    for (const type of ['pointerdown', 'touchend', 'keydown']) addEventListener(type, begin, { signal, capture: true })
  }

  has(key: string) {
    return this.buffers.has(key)
  }

  async load(key: string, data: ArrayBuffer) {
    this.buffers.set(key, await this.context.decodeAudioData(data))
  }

  /** Plays a sound once, or with `loop` until it's stopped. Volumes above 1 amplify. */
  play(key: string, { volume = 1, loop = false } = {}) {
    const buffer = this.buffers.get(key)
    if (!buffer) console.error(`There is no sound "${key}"`)
    if (!buffer || (!this.running && !loop)) return { stop() {} }
    const source = new AudioBufferSourceNode(this.context, { buffer, loop })
    source.connect(new GainNode(this.context, { gain: volume })).connect(this.context.destination)
    source.start()
    if (loop) this.loops.add(source)
    return {
      stop: () => {
        this.loops.delete(source)
        source.stop()
      },
    }
  }

  /** Loops belong to the layer's time: they stand still with it. */
  holdLoops(held: boolean) {
    for (const source of this.loops) source.playbackRate.value = held ? 0 : 1
  }

  suspend() {
    this.running = false
    this.context.suspend().catch(() => {})
  }

  resume() {
    this.context.resume().catch(() => {})
  }

  destroy() {
    this.ending.abort()
    this.context.close().catch(() => {})
  }
}
