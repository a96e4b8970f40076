import { type Look, OddPatch } from '../../shared/odd-patch/odd-patch.ts'

export default class SwappedStripes extends OddPatch {
  protected readonly points = 250
  protected override readonly stripes = 3

  protected deal(): [Look, Look] {
    return [{ phase: 155 }, { phase: 0 }]
  }
}
