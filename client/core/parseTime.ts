import dayjs from 'dayjs'

const formats: Record<string, string> = { y: 'YYYY', m: 'MM', d: 'DD', h: 'HH', i: 'mm', s: 'ss' }

/** Writes a `Date`, seconds (ten digits) or milliseconds since 1970 as patients read them. Empty for anything else. */
export function parseTime(time: Date | number | string, format = '{y}-{m}-{d} {h}:{i}:{s}') {
  const count = Number(time === '' ? Number.NaN : time)
  const date = dayjs(/^\d{10}$/.test(String(time)) ? count * 1000 : count)
  if (!date.isValid()) return ''
  return format.replace(/\{([ymdhisa])\}/g, (_, part) =>
    part === 'a' ? '日一二三四五六'[date.day()] : date.format(formats[part]),
  )
}
