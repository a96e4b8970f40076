/** Versions such as 3.0.9 and 3.0.10. One that has more or fewer parts than the other is never older. */
export function isOlder(a: string, b: string) {
  const [mine, others] = [a, b].map(version => version.split('.').map(Number))
  const different = mine.findIndex((part, i) => part !== others[i])
  return mine.length === others.length && mine[different] < others[different]
}
