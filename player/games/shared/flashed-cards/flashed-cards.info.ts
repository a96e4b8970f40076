import type { AssetList, AssetRow } from '../../../core/assets.ts'

const sounds = (files: AssetList, id: string) => {
  for (const name of ['addBox', 'addCard', 'wrong']) files.sound(`${id}_${name}`)
}

export const sheetCardFiles =
  (id: string): AssetRow =>
  files => {
    for (const name of ['bg', 'box', 'cross']) files.image(`${id}_${name}`)
    files.sheet(`${id}_card`, `${id}/${id}_card.png`, 102, 102, 2)
    sounds(files, id)
  }

export const eyeCardFiles =
  (id: string): AssetRow =>
  files => {
    files.image(`${id}_bg`, `${id}/${id}_bg1.png`)
    files.image(`${id}_box`, `${id}/${id}_container.png`)
    for (const name of ['cross1', 'cross2']) files.image(`${id}_${name}`)
    for (const k of [1, 2, 3, 4, 5, 6]) files.image(`${id}_card${k}`)
    sounds(files, id)
  }
