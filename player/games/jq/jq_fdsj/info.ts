import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '飞碟射击', tw: '飛碟射擊', en: 'Clay pigeons' },
  help: {
    cn: '<p>飞碟一个接一个从草地上抛起，越飞越近，然后飞远。请<b>看准飞碟，点击它</b>。</p><p>一轮共 30 个飞碟。射中足够多即可升级：第一级要射中 9 个，每升一级多 3 个。</p>',
    tw: '<p>飛碟一個接一個從草地上拋起，越飛越近，然後飛遠。請<b>看準飛碟，點擊它</b>。</p><p>一輪共 30 個飛碟。射中足夠多即可升級：第一級要射中 9 個，每升一級多 3 個。</p>',
    en: '<p>Clay plates fly up from the grass one after another, come closer and fly away. <b>Follow each one with your eyes and click it</b>.</p><p>A round has 30 plates. Hit enough to reach the next level: 9 on the first level, and 3 more on each that follows.</p>',
  },
  report: { gid: '25', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_fdsj_background', `jq_fdsj/jq_fdsj_bg_${game_ratio}.jpg`)
    files.image('jq_fdsj_bar')
    files.image('jq_fdsj_top', `jq_fdsj/jq_fdsj_top_${chineseOf(game_lang)}.png`)
    files.image('jq_fdsj_plate')
    files.sheet('jq_fdsj_explode', 'jq_fdsj/jq_fdsj_explode.png', 1064, 507, 10)
    files.sound('jq_fdsj_shoot')
    files.sound('jq_fdsj_fly')
  },
} satisfies GameInfo
