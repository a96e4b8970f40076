/** The program's languages: the code in settings and from hosts, and the tag that browsers and the service know. */
export const languages = { cn: 'zh-CN', tw: 'zh-TW', en: 'en' }

export type Language = keyof typeof languages

export const languageCodes = Object.keys(languages) as Language[]

/** The language with a code such as "tw"; simplified Chinese for any unknown code. */
export const languageFromCode = (code: unknown) => languageCodes.find(known => known === code) ?? 'cn'
