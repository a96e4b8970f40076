/** How large each fruit is, in design pixels, and how it's drawn. */
export const fruits = [
  { width: 87, height: 100, figure: 'strawberry', size: 97 },
  { width: 69, height: 68, figure: 'blueberries', size: 67 },
  { width: 78, height: 97, figure: 'cherries', size: 95 },
  { width: 97, height: 97, figure: 'red-apple', size: 96 },
  { width: 83, height: 68, figure: 'lemon', size: 78 },
  { width: 89, height: 55, figure: 'pineapple', size: 83, turn: 90 },
  { width: 82, height: 80, figure: 'tangerine', size: 79 },
  { width: 69, height: 69, figure: 'kiwi-fruit', size: 67 },
  { width: 80, height: 79, figure: 'peach', size: 79 },
  { width: 65, height: 57, figure: 'watermelon', size: 62 },
]
