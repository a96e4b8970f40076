import type { PatternFamily } from './framework/pattern.ts'

const families = import.meta.glob<PatternFamily>(['./*.ts', '!./*.*.ts', '!./index.ts', '!./examples.ts'], {
  eager: true,
  import: 'default',
})

/** All patterns by id. Four endings tell the motion: `_py` drifts, `_xz` turns, `_qh` and `_sh` show images in turn. */
export const patterns: PatternFamily = Object.assign({}, ...Object.values(families))
