/** As servers and contracts write a moment: whole seconds since the epoch. */
export const nowInSeconds = () => Math.floor(Date.now() / 1000);
