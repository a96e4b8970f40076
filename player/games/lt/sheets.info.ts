import { type AssetList, sharpness, type Variant } from '../../core/assets.ts'

type Size = [width: number, height: number]

/** Lists sheets whose frames may be smaller for touch devices than for the desktop. "@2x" files double both sizes. */
export function sheetsOfTwoSizes(files: AssetList, variant: Variant, folder: string) {
  const { suffix, scale } = sharpness(variant)
  return (key: string, touch: Size, desktop: Size, frames: number) => {
    const [width, height] = variant.touchDevice ? touch : desktop
    files.sheet(key, `${folder}/${key}${suffix}.png`, width * scale, height * scale, frames, desktop[0] * scale)
  }
}
