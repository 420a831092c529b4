/*
 * Draws one frame of an endless loop from a moment between 0 and 1. poseLoader turns a frame's
 * number into the uniforms, and the shader stacks three layers: halo and far half of the spark,
 * coin, near half of the spark. The layers are blended with colours multiplied by opacity, which
 * the last step divides out again.
 */
import { COIN } from './coin';

/** The coin turns while a spark circles it; "time" runs from 0 to 1 and joins its beginning. */
export const LOADER = `
uniform float time;
const float TAU = 6.2831853;

// Light of the spark and its tail: x in front of the coin, y behind it.
vec3 spark(vec2 uv, bool front) {
  vec3 light = vec3(0);
  for (float i = 0.0; i < 90.0; i++) {
    float age = i / 90.0;
    float angle = TAU * (time - age * 0.62);
    vec3 p = vec3(cos(angle), 0, sin(angle)) * 0.46;
    // The orbit leans towards the viewer and to the side.
    vec2 at = vec2(p.x, p.z * -0.30);
    at = mat2(0.906, 0.42, -0.42, 0.906) * at;
    if ((p.z > 0.0) != front) continue;
    float size = mix(0.012, 0.003, age) * (1.0 + 0.5 * p.z);
    float d = length(uv - at) / size;
    float glow = exp(-d * d * 0.5) + 0.09 * exp(-d * 0.55);
    vec3 color = mix(vec3(1.0, 0.75, 0.95), mix(vec3(1.0, 0.05, 0.5), vec3(0.42, 0.15, 1.0), age), smoothstep(0.0, 0.12, age));
    light += color * glow * pow(1.0 - age, 1.5) * 0.85;
  }
  return light;
}

vec4 asLayer(vec3 light) {
  light = 1.0 - exp(-light);
  return vec4(light, max(light.r, max(light.g, light.b)));
}
vec4 over(vec4 top, vec4 below) { return top + below * (1.0 - top.a); }

void main() {
  vec2 uv = (gl_FragCoord.xy - size * 0.5) / size.y;
  float breath = 0.5 + 0.5 * cos(TAU * time * 2.0);
  float r = length(uv - place.xy);
  // A face sends more light towards the viewer than the coin's edge does.
  float facing = mix(0.4, 1.0, abs(cos(turn.y)));
  vec3 halo = vec3(1.0, 0.05, 0.42) * exp(-r * r * 17.0) * (0.95 + 0.35 * breath) * facing * smoothstep(0.47, 0.3, r);
  vec4 result = over(coin(gl_FragCoord.xy), asLayer(halo + spark(uv, false)));
  result = over(asLayer(spark(uv, true)), result);
  pixel = vec4(result.rgb / max(result.a, 0.001), result.a);
}
`;

/**
 * COIN has to come first: LOADER uses its coin function and its "turn" and "place".
 */
export const LOADER_SHADER = COIN + LOADER;
export const LOADER_FRAMES = 58;

/** The coin rests a little whenever it faces the viewer. */
export function poseLoader(frame: number) {
  // Runs from 0 to 57/58. A frame at 1 would repeat the first and make the loop stutter.
  const time = frame / LOADER_FRAMES;
  // The sine slows the turn to a fifth of its mean speed at times 0 and 0.5, where the angle is 0
  // and half a turn. Its factor must stay below 0.5, or the coin would swing backwards there.
  const angle = 2 * Math.PI * time - 0.4 * Math.sin(4 * Math.PI * time);
  return {
    time,
    turn: [0.12, angle, 0.1],
    place: [0, 0.01 * Math.sin(2 * Math.PI * time), 0.315],
  };
}
