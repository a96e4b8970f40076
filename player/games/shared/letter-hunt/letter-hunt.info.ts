import type { Texts } from '../../../core/game-info.ts'

export const letterHuntHelp: Texts = {
  cn: '<p>中间的大圆斑上有一个字母。请在周围的圆斑中<b>点击所有相同的字母</b>，点对的圆斑会消失。</p><p>全部找到后会换一个字母。完成三次即可升级，点错一次本轮结束。每次限时四分钟。</p>',
  tw: '<p>中間的大圓斑上有一個字母。請在周圍的圓斑中<b>點擊所有相同的字母</b>，點對的圓斑會消失。</p><p>全部找到後會換一個字母。完成三次即可升級，點錯一次本輪結束。每次限時四分鐘。</p>',
  en: '<p>There is a letter on the large spot in the middle. Click <b>all spots around it with the same letter</b>: each one that is right disappears.</p><p>When you have found them all, there is another letter. Do it three times to reach the next level; a mistake ends the round. You have four minutes for each search.</p>',
}
