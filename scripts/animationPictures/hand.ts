import { COIN } from './coin';

/** Round limbs that grow together. */
export const BODY = `
float limb(vec3 p, vec3 a, vec3 b, float ra, float rb) {
  vec3 pa = p - a, ba = b - a;
  float h = clamp(dot(pa, ba) / dot(ba, ba), 0.0, 1.0);
  return length(pa - ba * h) - mix(ra, rb, h);
}
float melt(float a, float b, float k) {
  float h = max(k - abs(a - b), 0.0) / k;
  return min(a, b) - h * h * k * 0.25;
}
`;

/** The back of a right hand whose index finger points up to the left. Its thumb is "tucked" under the palm, or not. */
export const HAND = `${COIN}${BODY}
uniform float tucked;
float finger(vec3 p, vec3 a, vec3 b, vec3 c, vec3 d, float r) {
  float f = limb(p, a, b, r * 1.16, r * 1.04);
  f = melt(f, limb(p, b, c, r * 1.04, r * 0.96), 0.016);
  return melt(f, limb(p, c, d, r * 0.96, r * 0.84), 0.014);
}
const vec3 TIP = vec3(-0.172, 0.335, 0.035), JOINT = vec3(-0.118, 0.235, 0.075);
float handMap(vec3 p) {
  float index = finger(p, vec3(0.085, -0.1, 0.04), vec3(-0.03, 0.095, 0.085), JOINT, TIP, 0.062);
  float middle = finger(p, vec3(0.17, -0.09, 0.035), vec3(0.135, 0.055, 0.05), vec3(0.115, 0.06, -0.06), vec3(0.13, -0.04, -0.08), 0.062);
  float ring = finger(p, vec3(0.245, -0.125, 0.02), vec3(0.235, 0.005, 0.03), vec3(0.215, 0.01, -0.07), vec3(0.22, -0.08, -0.09), 0.057);
  float little = finger(p, vec3(0.31, -0.18, 0.0), vec3(0.315, -0.075, 0.005), vec3(0.3, -0.06, -0.08), vec3(0.29, -0.14, -0.1), 0.05);
  float thumb = finger(p - tucked * vec3(0.13, -0.01, -0.05), vec3(0.1, -0.36, -0.04), vec3(0.0, -0.24, -0.02), vec3(-0.055, -0.125, -0.01), vec3(-0.07, -0.04, -0.01), 0.066);
  float palm = limb(p, vec3(0.14, -0.17, 0.0), vec3(0.2, -0.42, 0.0), 0.1, 0.1);
  palm = melt(palm, limb(p, vec3(0.25, -0.2, -0.01), vec3(0.26, -0.42, -0.01), 0.09, 0.09), 0.12);
  palm = melt(palm, limb(p, vec3(0.23, -0.4, 0.0), vec3(0.33, -0.9, 0.0), 0.115, 0.11), 0.14);
  float d = melt(palm, index, 0.06);
  d = melt(d, middle, 0.035);
  d = melt(d, ring, 0.035);
  d = melt(d, little, 0.035);
  return melt(d, thumb, 0.07);
}
// How far a point lies outside of the nail.
float toNail(vec3 p) {
  vec3 along = normalize(TIP - JOINT), side = normalize(cross(along, vec3(0, 0, 1)));
  vec3 q = p - mix(JOINT, TIP, 0.86);
  vec2 at = vec2(dot(q, side) / 0.034, dot(q, along) / 0.05);
  return q.z < 0.0 ? 1.0 : pow(pow(abs(at.x), 3.0) + pow(abs(at.y), 3.0), 0.333) - 1.0;
}
vec3 handNormal(vec3 p) {
  vec2 e = vec2(0.0015, 0);
  return normalize(vec3(handMap(p + e.xyy) - handMap(p - e.xyy), handMap(p + e.yxy) - handMap(p - e.yxy),
    handMap(p + e.yyx) - handMap(p - e.yyx)));
}
vec3 shadeHand(vec3 p, vec3 ray) {
  vec3 n = handNormal(p);
  float nail = smoothstep(0.06, -0.06, toNail(p));
  float open = 0.0;
  for (float i = 1.0; i <= 5.0; i++) open += clamp(handMap(p + n * i * 0.018) / (i * 0.018), 0.0, 1.0) / 5.0;
  float edge = pow(1.0 - max(dot(-ray, n), 0.0), 3.0);
  vec3 color = mix(vec3(1.0, 0.88, 0.97), vec3(1.0, 0.5, 0.72), nail);
  float light = smoothstep(-0.35, 1.0, dot(n, normalize(vec3(-0.75, 0.6, 0.45))));
  vec3 lit = color * mix(vec3(0.16, 0.06, 0.36), vec3(0.82, 0.74, 0.8), light);
  lit += room(reflect(ray, n), mix(0.75, 0.25, nail)) * mix(0.07, 0.2, nail);
  lit += vec3(1.0, 0.2, 0.75) * edge * 0.5;
  return lit * mix(vec3(0.4, 0.27, 0.55), vec3(1), open);
}
void main() {
  vec4 sum = vec4(0);
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++) {
      vec2 uv = (gl_FragCoord.xy + vec2(x, y) / samples - 0.5 - size * 0.5) / 847.0;
      uv = (uv - place.xy) / place.z;
      vec3 ray = normalize(vec3(uv, -4.0)), p = vec3(uv, 0.4);
      float t = 0.0, d = 1.0;
      for (int i = 0; i < 120 && t < 1.0 && d > 0.0005; i++) {
        d = handMap(p + ray * t);
        t += d * 0.9;
      }
      if (d < 0.003) sum += vec4(film(shadeHand(p + ray * t, ray)), 1);
    }
  pixel = vec4(sum.rgb / max(sum.a, 0.001), sum.a / (samples * samples));
}`;
