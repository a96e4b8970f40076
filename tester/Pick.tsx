import { Select } from 'antd'
import { askAgain, type Catalogue } from './catalogue.ts'

interface Props {
  name: string
  from: Catalogue
  place: number
  onChange?(): void
}

/** One of the three that are chosen of a list. It's found by its name or by the player's. */
export const Pick = ({ name, from: { items, chosen, choose }, place, onChange }: Props) => (
  <Select
    aria-label={name}
    options={items.map(({ lname, sname }, value) => ({ value, label: lname, title: sname }))}
    showSearch={{ filterOption: (text, option) => `${option?.label} ${option?.title}`.includes(text) }}
    value={chosen[place] && items.indexOf(chosen[place])}
    disabled={!chosen[place]}
    onSelect={askAgain}
    onChange={index => {
      choose(place, index)
      onChange?.()
    }}
  />
)
