import { Converter } from 'opencc-js/cn2t'
import type { Plugin } from 'vite'

/** With `?traditional` after its name, a module has all its Chinese in traditional characters. */
export function traditionalChinese(): Plugin {
  const convert = Converter({ from: 'cn', to: 'tw' })
  return {
    name: 'traditional-chinese',
    enforce: 'pre',
    transform: {
      filter: { id: /\?traditional$/ },
      handler: code => ({ code: convert(code), map: null }),
    },
  }
}
