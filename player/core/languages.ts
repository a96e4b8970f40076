/** What the program speaks, by the codes of hosts and settings; the names are those that browsers and the service know. */
export const languages = { cn: 'zh-CN', tw: 'zh-TW', en: 'en' }

export type Language = keyof typeof languages

export const languageCodes = Object.keys(languages) as Language[]

/** Simplified Chinese for whatever is none of them. */
export const languageOf = (code: unknown) => languageCodes.find(one => one === code) ?? 'cn'
