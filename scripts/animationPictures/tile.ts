import { COIN } from './coin';

/** A tile of the Hero game's road, seen from a runner's height. "bright" is its light, "deep" its pan. */
export const TILE = `${COIN}
uniform vec3 bright, deep;
const vec2 SLAB = vec2(0.78, 0.86);

float rounded(vec2 p, vec2 half2, float r) {
  vec2 q = abs(p) - half2 + r;
  return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - r;
}
float toSole(vec2 p) { return toMark(p / 1.05) * 1.05; }
float tileMap(vec3 p) {
  float side = rounded(p.xy, SLAB, 0.3);
  float face = 0.17 - 0.05 * smoothstep(-0.1, -0.15, side) + 0.05 * smoothstep(0.03, -0.03, toSole(p.xy));
  vec2 q = vec2(side, abs(p.z) - face) + 0.05;
  return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - 0.05;
}
vec3 tileNormal(vec3 p) {
  vec2 e = vec2(0.003, 0);
  return normalize(vec3(tileMap(p + e.xyy) - tileMap(p - e.xyy), tileMap(p + e.yxy) - tileMap(p - e.yxy),
    tileMap(p + e.yyx) - tileMap(p - e.yyx)));
}
vec3 shadeTile(vec3 p, vec3 ray, mat3 m) {
  vec3 n = tileNormal(p), world = m * n;
  float side = rounded(p.xy, SLAB, 0.3);
  float top = step(0.05, p.z) * smoothstep(0.3, 0.7, n.z);
  float sole = smoothstep(0.01, -0.01, toSole(p.xy)) * step(0.05, p.z);
  float frame = smoothstep(-0.15, -0.12, side) * top;
  vec3 color = mix(deep * 0.35, deep, smoothstep(-1.0, 1.0, p.y));
  color = mix(color, bright, frame);
  vec3 soft = room(world, 1.0) * 0.5;
  vec3 gloss = room(reflect(ray, world), 0.3);
  float edge = pow(1.0 - max(dot(-ray, world), 0.0), 4.0);
  vec3 lit = color * soft + gloss * (0.06 + color * 0.16) + gloss * edge * 0.4;
  // The sole glows, and lights the pan around it.
  float near = exp(-max(toSole(p.xy), 0.0) * 9.0) * top * (1.0 - frame);
  lit += bright * near * 0.45;
  lit = mix(lit, bright * 0.5 + vec3(0.9) + gloss * 0.1, sole);
  // Light runs around the foot of the slab.
  lit += bright * smoothstep(-0.02, -0.16, p.z) * 1.1;
  return lit;
}
void main() {
  mat3 m = turned();
  vec3 eye = vec3(0, 0, 6.0);
  vec4 sum = vec4(0);
  float near = 9.0;
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++) {
      vec2 uv = (gl_FragCoord.xy + vec2(x, y) / samples - 0.5 - size * 0.5) / size.x;
      vec3 ray = normalize(vec3((uv - place.xy) / place.z, 0) - eye);
      vec3 from = transpose(m) * eye, along = transpose(m) * ray;
      float t = 3.5, d = 1.0;
      for (int i = 0; i < 160 && t < 8.5 && d > 0.0008; i++) {
        d = tileMap(from + along * t);
        near = min(near, d);
        t += d * 0.7;
      }
      if (d < 0.004) sum += vec4(film(shadeTile(from + along * t, ray, m)), 1);
    }
  sum /= samples * samples;
  vec2 border = size * 0.5 - abs(gl_FragCoord.xy - size * 0.5);
  float halo = 0.8 * exp(-near * 7.0) * smoothstep(0.0, 0.14, min(border.x, border.y) / size.x);
  vec4 result = sum + vec4(bright * halo, halo) * (1.0 - sum.a);
  pixel = vec4(result.rgb / max(result.a, 0.001), result.a);
}`;
