import { Select } from 'antd'
import { askAgain, type Catalogue } from './catalogue.ts'

interface Props {
  name: string
  from: Catalogue
  place: number
  onChange?(): void
}

/** Picks one of the three games or patterns of a run. They can be found by name, or by id, such as "jq_pt". */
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
