import { texts } from './texts.ts'

/** Advice before a session, with glasses or with an eye covered. Lines after the last ● are shown as warnings. */
export const advice = {
  cover: texts(
    [
      '●坐在离屏幕约50厘米处，背挺直，房间要明亮。',
      '●平时戴眼镜的，训练时也要戴上，再按提示遮盖好另一只眼睛。',
      '●用鼠标或方向键操作，不着急，看清楚再动手。',
      '如有头晕、恶心或眼睛疼痛，请马上停止训练，并联系医生。',
    ].join('\n'),
    [
      '●Sit upright, about 50 cm from the screen, in a bright room.',
      '●If you wear glasses, keep them on, then cover the other eye as shown.',
      '●Play with the mouse or the arrow keys. Take your time: look first, then move.',
      'If you feel dizzy or sick or your eyes hurt, stop at once and call your doctor.',
    ].join('\n'),
  ),
  glasses: texts(
    [
      '●坐在离屏幕约50厘米处，背挺直，房间里的灯光调暗一些。',
      '●平时戴眼镜的，把训练眼镜戴在自己的眼镜外面。',
      '●红蓝眼镜：蓝色镜片在左眼，红色镜片在右眼。普通的3D眼镜红色在左边，要上下颠倒着戴。',
      '●两只眼睛都要睁开，不要闭上一只眼睛看。',
      '如果看到重影或眼睛很累，请休息一会儿；一直不好转，请联系医生。',
    ].join('\n'),
    [
      '●Sit upright, 50 cm from the screen, in dimmed light.',
      '●Wear the training glasses over your own.',
      '●Blue lens: left eye. Red lens: right eye. Ordinary 3-D glasses have red on the left: wear them upside down.',
      '●Keep both eyes open all the time.',
      'If you see double or your eyes get tired, take a rest. If it stays, call your doctor.',
    ].join('\n'),
  ),
}
