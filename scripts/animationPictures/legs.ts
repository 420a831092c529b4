import { LEGS_SHAPE, SURFACE } from '../pictures/kit/legsShader';

/** The legs of the game, seen only by the light along their edges. */
export const LEGS = `${LEGS_SHAPE}${SURFACE}
uniform float samples;

vec3 look(vec2 uv) {
  vec3 target = vec3(0.0, 1.98, -0.02), eye = target + 14.0 * normalize(vec3(cos(0.14), 0.09, sin(0.14)));
  vec3 ahead = normalize(target - eye), right = normalize(cross(ahead, vec3(0, 1, 0))), up = cross(right, ahead);
  vec3 ray = normalize(ahead * 3.4 + right * uv.x + up * uv.y);
  float t = 11.0, d = 1.0, near = 1.0;
  for (int i = 0; i < 140 && t < 17.0 && d > 0.001; i++) {
    d = map(eye + ray * t);
    near = min(near, d);
    t += d * 0.8;
  }
  vec3 warm = mix(vec3(1.0, 0.05, 0.5), vec3(0.5, 0.2, 1.0), smoothstep(-0.4, 0.4, uv.y));
  if (d > 0.01) return warm * (exp(-near * 8.0) * 1.5 + exp(-near * 3.5) * 0.2);
  float edge = pow(1.0 - max(dot(-ray, normalAt(eye + ray * t)), 0.0), 1.3);
  return warm * (0.35 + edge * 3.6) + vec3(1.0, 0.85, 1.0) * edge * edge * 3.0;
}

void main() {
  vec3 light = vec3(0);
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++)
      light += look((gl_FragCoord.xy + vec2(x, y) / samples - 0.5 - size * 0.5) / size.y);
  light = 1.0 - exp(-light / (samples * samples));
  vec2 border = size * 0.5 - abs(gl_FragCoord.xy - size * 0.5);
  float a = max(light.r, max(light.g, light.b));
  float fade = smoothstep(0.0, 36.0, border.x) * smoothstep(0.0, 230.0, size.y - gl_FragCoord.y) * smoothstep(0.0, 60.0, gl_FragCoord.y);
  pixel = vec4(light / max(a, 0.001), a * fade);
}`;
