import { Lines } from './lines.ts'

export abstract class Columns extends Lines {
  protected get feedbackAt() {
    return this.feedbackBeside(340)
  }

  protected readonly fieldAt = { left: -470, top: 133, width: 702, height: 583 }
  protected readonly boardAt = { kind: 'tall', left: 284, top: 133 } as const
  protected readonly upright = true
  protected readonly patches = 5
  protected readonly shifts = [13, 10, 12, 9, 5]
  protected override readonly margin = 85
  protected readonly numberGap = 30
}
