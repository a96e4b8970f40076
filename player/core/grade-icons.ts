/** Icons that patients can win, numbered as in the settings. `tsc` says where a new one lacks a picture or a name. */
export const gradeIcons = ['star', 'heart', 'flower', 'diamond'] as const

export type GradeIcon = (typeof gradeIcons)[number]

/** 0, the first icon, for anything that isn't an icon's number. */
export const gradeIconNumber = (value: unknown) => (gradeIcons[Number(value)] ? Number(value) : 0)
