/** The patient sees these Chinese words in every language. */
export const colourWords = [
  { word: '绿色', ink: '#00ff00', en: 'green' },
  { word: '紫色', ink: '#ff00ff', en: 'purple' },
  { word: '蓝色', ink: '#0000ff', en: 'blue' },
  { word: '黑色', ink: '#000000', en: 'black' },
  { word: '红色', ink: '#ff0000', en: 'red' },
  { word: '黄色', ink: '#ffff00', en: 'yellow' },
]
/** Every ink shows on this ground. */
export const ground = '#a9b4c8'
