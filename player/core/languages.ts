/** The program's languages: the code in settings and from hosts, and the name that browsers and the service know. */
export const languages = { cn: 'zh-CN', tw: 'zh-TW', en: 'en' }

export type Language = keyof typeof languages

export const languageCodes = Object.keys(languages) as Language[]

/** Simplified Chinese for any other code. */
export const languageOf = (code: unknown) => languageCodes.find(one => one === code) ?? 'cn'
