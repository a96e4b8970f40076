import { cn } from './cn.ts'
import { cn as tw } from './cn.ts?traditional'

// What the conversion of characters alone doesn't give.
tw.train.finish.break_egg_tip = cn.train.finish.break_egg_tip
tw.train.finish.break_egg_no_egg = '很遺憾 未中獎~'
tw.login.agreement_toast_text6 = tw.login.agreement_toast_text6.replace('週', '周')
tw.setting.game_lang = cn.setting.game_lang
tw.sysInfo.content[7].title = '禁忌癥：'
for (const key of ['noBill', 'noTrain', 'noMedical'] as const) tw.empty[key] = tw.empty[key].replace('你', '妳')
for (const key of ['mobi', 'phone', 'address', 'email', 'qq'] as const) {
  tw.info.placeholder[key] = tw.info.placeholder[key].replace('你', '妳')
}
tw.instruction.btn[10] = '真棒！開始妳的視覺之旅吧！'
tw.calendar.calendar = cn.calendar.calendar

export { tw }
