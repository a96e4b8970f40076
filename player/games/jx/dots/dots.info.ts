import type { AssetRow } from '../../../core/assets.ts'

/** The three dot games share their files. */
export const dotAssets: AssetRow = files => {
  files.sheet('jx_md_dot', 'jx_md/dot.png', 120, 120, 4)
  files.pointer('jx_md')
  files.sound('jx_md_audio_wrong', 'jx_md/wrong.m4a')
  files.sound('jx_md_audio_right', 'jx_md/right.m4a')
}
