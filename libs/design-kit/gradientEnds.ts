/** The ends of a gradient that runs straight across its view. */
export const leftMiddle = { x: 0, y: 0.5 };
export const rightMiddle = { x: 1, y: 0.5 };
