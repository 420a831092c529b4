export { Lights, glow, gradient, ground, rays, signs, sparkle, stars } from './grounds';
export { GLASS, glassJar, jar, type JarColors } from './jar';
export { GOLD, PEARL, coin, icon, object, solid } from './objects';
export { group, newId, picture, placed, rightToLeft, type Layer, type Pictures, type Place } from './picture';
export { shaded } from './shaded';
