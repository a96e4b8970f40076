import type { Recipe } from '../../core/loginRecord.ts'
import { Advice } from './Advice.tsx'
import { StartButton } from './StartButton.tsx'
import { Videos } from './Videos.tsx'

export const StartDialog = ({ recipe }: { recipe: Recipe }) => (
  <section className="card start-dialog">
    <Videos prescription={recipe.content} />
    <Advice prescription={recipe.content} />
    <StartButton recipe={recipe} />
  </section>
)
