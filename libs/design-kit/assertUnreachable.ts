/**
 * Marks a branch that no valid value reaches: the compiler refuses it as soon as a value has no branch of its own.
 * A value from outside that gets there all the same is ignored.
 */
export function assertUnreachable(_value: never): void {}
