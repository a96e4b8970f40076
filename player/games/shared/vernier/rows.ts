import { Lines } from './lines.ts'

export abstract class Rows extends Lines {
  protected readonly feedbackAt = 'top'
  protected readonly fieldAt = { left: -402, top: 180, width: 862, height: 490 }
  protected readonly boardAt: Lines['boardAt'] = { kind: 'wide', left: 95, top: 101 }
  protected readonly upright = false
  protected readonly patches = 8
  protected readonly shifts = [10, 6, 9, 6, 5]
  protected readonly numberGap = 37
}
