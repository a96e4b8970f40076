export { LMV } from '../player/core/lmv.ts'
export { examples } from '../player/patterns/examples.ts'
export { PatternLayer } from '../player/patterns/framework/layer.ts'
export { patterns } from '../player/patterns/index.ts'
