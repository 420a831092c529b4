/*
 * Holds fragment shaders for the layers of an animation, in two families. Those built on COIN
 * render the coin and divide its colours by the opacity; "emblem" decides what stands on it. Those
 * built on LAYERS compute plain light and let fromLight derive the opacity. RAYS reads its noise
 * along a circle, so its shafts have no seam where the angle wraps. Each relies on the renderer's
 * header for "size" and "pixel".
 */
import { COIN } from './coin';

/**
 * Shared by the light shaders here and the dust. fromLight makes the strongest channel the opacity
 * and scales the colour up to match: (0.2, 0.4, 0.1) becomes (0.5, 1, 0.25) at 0.4. Each step of
 * "cloud" doubles the frequency, turns the grid and halves the weight, so the sum stays below
 * 0.875; thresholds applied to it depend on that.
 */
export const LAYERS = `
vec4 fromLight(vec3 light) {
  float a = max(light.r, max(light.g, light.b));
  return vec4(light / max(a, 0.001), min(a, 1.0));
}
float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * f * (f * (f * 6.0 - 15.0) + 10.0);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}
float cloud(vec2 p) {
  float sum = 0.0, part = 0.5;
  for (int i = 0; i < 3; i++) {
    sum += noise(p) * part;
    p = mat2(1.6, 1.2, -1.2, 1.6) * p + 7.3;
    part *= 0.5;
  }
  return sum;
}
`;

/** A coin without a sign. */
export const EMBLEM = `${COIN}
void main() {
  vec4 c = coin(gl_FragCoord.xy);
  pixel = vec4(c.rgb / max(c.a, 0.001), c.a);
}`;

/** Only what stands on the coin, with the shade at its foot. */
export const MARK = `${COIN}
void main() {
  vec4 c = coin(gl_FragCoord.xy);
  vec2 q = ((gl_FragCoord.xy - size * 0.5) / size.y - place.xy) / place.z;
  pixel = vec4(c.rgb / max(c.a, 0.001), smoothstep(0.05, 0.02, toMark(q * 0.978)));
}`;

/** Shafts of light from the middle. */
export const RAYS = `${LAYERS}
uniform vec3 warm, cold;
void main() {
  vec2 p = (gl_FragCoord.xy - size * 0.5) / (size * 0.5);
  float r = length(p), angle = atan(p.y, p.x);
  vec2 around = vec2(cos(angle), sin(angle));
  float shafts = pow(noise(around * 5.0 + 3.0), 2.5) * 1.6 + pow(noise(around * 14.0 + 9.0), 3.0);
  float fall = pow(max(1.0 - r, 0.0), 1.7) * smoothstep(0.02, 0.25, r);
  pixel = fromLight(mix(warm, cold, smoothstep(0.1, 0.8, r)) * shafts * fall);
}`;

/** A soft burst that fills its picture. */
export const FLASH = `${LAYERS}
uniform vec3 warm, cold;
void main() {
  vec2 p = (gl_FragCoord.xy - size * 0.5) / (size * 0.5);
  float fall = pow(max(1.0 - dot(p, p), 0.0), 2.6);
  pixel = fromLight(mix(cold, warm, fall) * fall);
}`;

/** A drop of light around the point that its layer turns about. */
export const GLOW = `${LAYERS}
uniform vec3 warm, cold;
void main() {
  vec2 p = vec2(gl_FragCoord.x - 300.5, size.y - gl_FragCoord.y - 373.5);
  p /= vec2(p.x < 0.0 ? 300.5 : size.x - 300.5, p.y < 0.0 ? 373.5 : size.y - 373.5);
  float fall = pow(max(1.0 - dot(p, p), 0.0), 2.8);
  pixel = fromLight(mix(warm, cold, smoothstep(-0.5, 0.5, p.y + p.x * 0.4)) * fall * 0.42);
}`;

/** Violet fog. */
export const HAZE = `${LAYERS}
void main() {
  vec2 p = (gl_FragCoord.xy - size * 0.5) / (size * 0.5);
  vec2 drift = vec2(cloud(p * 1.6 + 4.0), cloud(p * 1.6 + 11.0));
  float fog = smoothstep(0.2, 0.75, cloud(p * 1.4 + drift * 1.6));
  float fall = pow(max(1.0 - dot(p, p), 0.0), 1.1);
  vec3 color = mix(vec3(0.2, 0.07, 0.6), vec3(0.6, 0.05, 0.42), smoothstep(0.3, 0.65, drift.x));
  pixel = fromLight(color * fog * fall);
}`;
