import type { Configuration } from '../../../player/core/host.ts'
import { trainingType } from '../../../player/core/training-types.ts'
import { PlatformInfo } from '../../core/platform.ts'
import { useStore, yesNo } from '../../core/store.ts'

/** All that the player is told about the session: the prescription, and the patient's settings. */
export function initConfig({ restart = false } = {}): Configuration {
  const store = useStore.getState()
  const { recipe, uploadtime, tsa_pattern_switch, rh_switch } = store.userInfo
  const { content } = recipe
  return {
    source: PlatformInfo.platform === 'web' ? 5 : 4,
    game_orientation: 0,
    debug: false,
    train_type: content.train_type,
    game_fcfk: content.game_fcfk,
    train_count: content.train_count,
    game_is_easy: content.game_is_easy,
    game_precision: content.game_precision,
    eyesight_l: content.eyesight_l,
    eyesight_r: content.eyesight_r,
    train_uploadtime: uploadtime,
    train_remaining: restart || content.last_train.is_normal ? 0 : content.last_train.remaining * 1000,
    game_name0: content.game_name0,
    game_name1: content.game_name1,
    game_filename0: content.game_filename0,
    game_filename1: content.game_filename1,
    game_help0: content.game_help0,
    game_help1: content.game_help1,
    pattern_para0: content.pattern_para0,
    pattern_para1: content.pattern_para1,
    pattern_filename0: content.pattern_filename0,
    pattern_filename1: content.pattern_filename1,
    game_3d: trainingType(content.train_type).binocular ? store.game_3d : 0,
    game_lang: store.game_lang,
    music_switch: store.music_switch,
    down_music_switch: yesNo(store.down_music_switch),
    game_grade_icon: store.game_grade_icon,
    caringModel: yesNo(store.caringModel),
    tsa_pattern_switch,
    rh_switch,
  }
}
