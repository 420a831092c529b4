import { COIN } from './coin';
import { BODY } from './hand';

/** Two legs in running shoes, seen only by the light along their edges. */
export const LEGS = `${COIN}${BODY}
vec2 swung(vec2 p, float a) { float s = sin(a), c = cos(a); return mat2(c, s, -s, c) * p; }

float leg(vec3 p, float bent) {
  p.yz = swung(p.yz, bent * 0.12);
  float d = limb(p, vec3(0, 0.62, 0), vec3(0, 0.1, 0.03), 0.112, 0.075);
  // Calf and shin below the knee.
  d = melt(d, limb(p, vec3(0, 0.1, 0.03), vec3(0, -0.04, -0.015), 0.072, 0.075), 0.05);
  d = melt(d, limb(p, vec3(0, -0.04, -0.015), vec3(0, -0.31, 0), 0.076, 0.042), 0.05);
  // A running shoe: collar, heel, instep, toe, and a thick sole that rises towards its tip.
  float shoe = limb(p, vec3(0, -0.29, -0.005), vec3(0, -0.37, -0.02), 0.058, 0.066);
  shoe = melt(shoe, limb(p, vec3(0, -0.375, 0.0), vec3(0, -0.41, 0.155), 0.066, 0.062), 0.12);
  d = min(d, shoe);
  float rise = 0.35 * max(p.z - 0.08, 0.0) * max(p.z - 0.08, 0.0) * 4.0;
  vec2 sole = vec2(limb(vec3(p.x, 0, p.z), vec3(0, 0, -0.04), vec3(0, 0, 0.17), 0.066, 0.066), abs(p.y + 0.462 - rise) - 0.032) + 0.018;
  return min(d, (length(max(sole, 0.0)) + min(max(sole.x, sole.y), 0.0) - 0.018) * 0.8);
}
float legsMap(vec3 p) {
  p.yz = swung(p.yz - vec2(0.02, 0), -0.3);
  vec3 left = p - vec3(-0.125, 0, 0.05), right = p - vec3(0.125, 0, -0.05);
  left.xz = swung(left.xz, -0.42);
  right.xz = swung(right.xz, 0.42);
  return min(leg(left, 0.5), leg(right, -0.5));
}
vec3 legsNormal(vec3 p) {
  vec2 e = vec2(0.002, 0);
  return normalize(vec3(legsMap(p + e.xyy) - legsMap(p - e.xyy), legsMap(p + e.yxy) - legsMap(p - e.yxy),
    legsMap(p + e.yyx) - legsMap(p - e.yyx)));
}
void main() {
  vec3 light = vec3(0);
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++) {
      vec2 uv = (gl_FragCoord.xy + vec2(x, y) / samples - 0.5 - size * 0.5) / size.y;
      vec3 p = vec3(uv * 1.04, 1.0), ray = normalize(vec3(uv * 0.12, -1.0));
      float t = 0.0, d = 1.0, near = 1.0;
      for (int i = 0; i < 140 && t < 2.0 && d > 0.0006; i++) {
        d = legsMap(p + ray * t);
        near = min(near, d);
        t += d * 0.85;
      }
      vec3 warm = mix(vec3(1.0, 0.05, 0.5), vec3(0.5, 0.2, 1.0), smoothstep(-0.4, 0.4, uv.y));
      if (d < 0.004) {
        vec3 n = legsNormal(p + ray * t);
        float edge = pow(1.0 - max(dot(-ray, n), 0.0), 1.5);
        light += warm * (0.3 + edge * 3.4) + vec3(1.0, 0.85, 1.0) * pow(edge, 2.0) * 3.0;
        light += room(reflect(ray, n), 0.35) * 0.05;
      } else {
        light += warm * (exp(-near * 24.0) * 1.5 + exp(-near * 11.0) * 0.2);
      }
    }
  light = 1.0 - exp(-light / (samples * samples));
  vec2 border = size * 0.5 - abs(gl_FragCoord.xy - size * 0.5);
  float a = max(light.r, max(light.g, light.b));
  float fade = smoothstep(0.0, 60.0, border.x) * smoothstep(0.0, 130.0, size.y - gl_FragCoord.y) * smoothstep(0.0, 60.0, gl_FragCoord.y);
  pixel = vec4(light / max(a, 0.001), a * fade);
}`;
