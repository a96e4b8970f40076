import { Select } from 'antd'
import { useState } from 'react'
import { trainingType } from '../player/core/training-types.ts'
import { Choice } from './Choice.tsx'
import { askAgain } from './catalogue.ts'
import { fields, firstChoices, type Settings } from './choices.ts'
import { touchDevice } from './device.ts'
import { Field } from './Field.tsx'
import { prepare, type Run } from './run.ts'
import type { Ask } from './service.ts'
import { Training } from './Training.tsx'

interface Props {
  ask: Ask
  /** Staff set everything, a patient only what to train, and with which glasses. */
  isStaff: boolean
  product_id?: string
  onStart(): void
}

const forStaff = [
  'product_id',
  'game_lang',
  'game_ratio',
  'game_renderer',
  'grade_down_music',
  'care_mode',
  'game_grade_icon',
  'game_is_easy',
  'game_precision',
  'bad_eye',
  'train_count',
] as const

/** The model that this device isn't offered: 1 isn't for touch devices, 2 isn't for computers. */
const otherModel = touchDevice ? '1' : '2'

export function SettingsForm({ ask, isStaff, product_id, onStart }: Props) {
  const [settings, setSettings] = useState({ ...firstChoices, ...(product_id && { product_id }) } as Settings)
  const { train_type } = settings

  function change(changes: Partial<Settings>) {
    const next = { ...settings, ...changes }
    if (changes.product_id) next.train_type = 1
    if (!trainingType(next.train_type).binocular) next.game_3d = 0
    setSettings(next)
  }

  const choiceOf = (name: keyof Settings) => (
    <Field key={name} label={fields[name].label}>
      <Choice
        options={fields[name].choices.filter(({ value }) => name !== 'product_id' || value !== otherModel)}
        value={settings[name]}
        onChange={value => change({ [name]: value })}
      />
    </Field>
  )

  return (
    <form>
      {isStaff && forStaff.map(choiceOf)}
      <Field label={fields.train_type.label} span={2}>
        <Select
          aria-label={fields.train_type.label}
          options={fields.train_type.choices}
          value={train_type}
          onSelect={askAgain}
          onChange={value => change({ train_type: value })}
        />
      </Field>
      {trainingType(train_type).binocular && !touchDevice && choiceOf('game_3d')}
      <Training
        key={`${settings.product_id} ${train_type}`}
        ask={ask}
        isStaff={isStaff}
        train_type={train_type}
        product_id={settings.product_id}
        onStart={(run: Run) => {
          prepare(settings, run)
          onStart()
        }}
      />
    </form>
  )
}
