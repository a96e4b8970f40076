const list = (words: string) => words.split(/\s+/)

/** Common English words: thirty each of three, four, five, six and seven letters. */
export const words = [
  list(`cat dog sun cup bus bed hat log nut fox web egg car key map
    pen box toy run ten sky sea ice jam hen jar fan arm leg zoo`),
  list(`fish bird tree book moon star ball cake duck frog bear lion milk door hand
    wolf rain snow ship kite leaf nose rose lamp bell boat corn farm goat king`),
  list(`apple bread chair clock cloud dress green happy horse pizza juice lemon light mouse music
    night paper piano plane robot sheep smile snake spoon table tiger train water whale zebra`),
  list(`animal banana basket bridge button camera candle carrot castle cherry cookie doctor dragon flower forest
    garden guitar jacket spider monkey orange parrot pencil rabbit rocket school summer turtle window winter`),
  list(`airport balloon bicycle blanket chicken diamond dolphin evening pumpkin giraffe holiday kitchen lantern library morning
    octopus peacock penguin picture popcorn rainbow sandals student teacher thunder unicorn village volcano weather whistle`),
]
