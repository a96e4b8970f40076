/** Whether version `a` is older than `b`, as 3.0.9 is than 3.0.10. It never is if one of them has more parts. */
export function isOlder(a: string, b: string) {
  const [mine, others] = [a, b].map(version => version.split('.').map(Number))
  const different = mine.findIndex((part, i) => part !== others[i])
  return mine.length === others.length && mine[different] < others[different]
}
