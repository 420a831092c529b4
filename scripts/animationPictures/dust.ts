import { LAYERS } from './result';

/** A slowly turning cloud of lit dust with sparks in it, gone at its rim. */
export const DUST = `${LAYERS}
uniform float seed;
uniform vec3 warm, cold;

float wisps(vec2 p) {
  float sum = 0.0, part = 0.5;
  for (int i = 0; i < 6; i++) {
    sum += (1.0 - abs(noise(p) * 2.0 - 1.0)) * part;
    p = mat2(1.6, 1.2, -1.2, 1.6) * p + 3.1;
    part *= 0.5;
  }
  return sum;
}
float sparks(vec2 p, float count) {
  vec2 cell = floor(p * count);
  float chance = hash(cell + seed);
  vec2 at = vec2(hash(cell + 1.7), hash(cell + 9.2)) * 0.6 + 0.2;
  float d = length(fract(p * count) - at) / count;
  return chance > 0.93 ? exp(-d * d * 90000.0 * (1.6 - chance)) + 0.25 * exp(-d * 260.0) * step(0.98, chance) : 0.0;
}
void main() {
  vec2 p = (gl_FragCoord.xy - size * 0.5) / (size * 0.5);
  float r = length(p), angle = atan(p.y, p.x);
  // Drawn out around the middle, as what turns is.
  float swirl = r * 1.9;
  vec2 q = mat2(cos(swirl), sin(swirl), -sin(swirl), cos(swirl)) * p * 1.5 + seed;
  vec2 drift = vec2(cloud(q * 1.3 + 4.0), cloud(q * 1.3 + 11.0));
  float fog = wisps(q * 0.9 + drift * 1.5);
  float shape = smoothstep(0.42, 0.95, fog) * smoothstep(0.1, 0.55, cloud(q + drift));
  float fall = pow(max(1.0 - r * r, 0.0), 0.9);
  vec3 color = mix(cold, warm, smoothstep(0.3, 0.62, drift.y + 0.12 * sin(angle * 2.0 + seed)));
  vec3 light = color * (shape * 1.15 + 0.16 * fog) * fall;
  light += (color + 0.8) * (sparks(p, 22.0) + 0.7 * sparks(p + 0.37, 41.0)) * fall * 0.8;
  pixel = fromLight(light);
}`;
