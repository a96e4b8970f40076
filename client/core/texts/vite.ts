import type { Plugin } from 'vite'

/** With `?traditional` after its name, a module has all its Chinese in traditional characters. */
export function traditionalChinese(): Plugin {
  return {
    name: 'traditional-chinese',
    enforce: 'pre',
    transform: {
      filter: { id: /\?traditional$/ },
      async handler(code) {
        // Imported only now: the converter's dictionary takes seconds to load, and only the client's texts need it.
        const { Converter } = await import('opencc-js/cn2t')
        return { code: Converter({ from: 'cn', to: 'tw' })(code), map: null }
      },
    },
  }
}
