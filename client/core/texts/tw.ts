import { cn } from './cn.ts'
import { cn as tw } from './cn.ts?traditional'

// Converting the characters alone would get these texts wrong.
tw.train.finish.break_egg_no_egg = '很遺憾 未中獎~'
tw.login.agreement_toast_text6 = tw.login.agreement_toast_text6.replace('週', '周')
tw.setting.game_lang = cn.setting.game_lang
tw.instruction.btn[10] = '真棒！開始你的視覺之旅吧！'

export { tw }
