/** In the order in which they are to be found. */
export const numbers = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10']
