/** What patients can choose to win, by the numbers of their settings. `tsc` says where a new one lacks a picture or a name. */
export const gradeIcons = ['star', 'heart', 'flower', 'diamond'] as const

export type GradeIcon = (typeof gradeIcons)[number]

/** The first for whatever is none of their numbers. */
export const gradeIconNumber = (value: unknown) => (gradeIcons[Number(value)] ? Number(value) : 0)
