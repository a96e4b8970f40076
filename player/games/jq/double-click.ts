import type { Scope } from '../../stage/scope.ts'

/** Something new takes presses a little later: the second half of a double click was meant for what was there before. */
export const afterDoubleClick = (scope: Scope, then: () => void) => scope.after(400, then)
