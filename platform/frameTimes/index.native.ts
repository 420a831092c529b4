/** A phone's motions run beside the scripts, by a clock of their own. */
export const installFrameTimes = (): void => undefined;
