/**
 * A coin, lit as if in a studio. "turn" holds its angles about the x, y and z axis in radians,
 * "place" its middle and radius in picture heights.
 */
export const COIN = `
uniform vec3 turn;
uniform vec3 place;
uniform float samples;
// What stands on the faces: 0 the token's sign, 1 a cross, 2 nothing, 3 the battle coins' sign, 4 that of steps.
uniform float emblem;

mat3 turned() {
  vec3 s = sin(turn), c = cos(turn);
  mat3 x = mat3(1, 0, 0, 0, c.x, s.x, 0, -s.x, c.x);
  mat3 y = mat3(c.y, 0, -s.y, 0, 1, 0, s.y, 0, c.y);
  mat3 z = mat3(c.z, s.z, 0, -s.z, c.z, 0, 0, 0, 1);
  return z * x * y;
}

float toBar(vec2 p) { return length(max(abs(p) - vec2(0.36, 0.055), 0.0)) - 0.05; }

// Distance to the outline of what stands on the face; the sign's is smoothed over a few texels.
float toMark(vec2 p) {
  if (emblem == 2.0) return 1.0;
  if (emblem == 1.0) return min(toBar(vec2(p.x + p.y, p.y - p.x) * 0.7071), toBar(vec2(p.x - p.y, p.x + p.y) * 0.7071));
  vec2 at = p * vec2(0.5, -0.5) + 0.5, e = vec2(0.0016, -0.0016);
  vec3 signs = 0.25 * (texture(signField, at + e.xx).rgb + texture(signField, at + e.xy).rgb +
    texture(signField, at + e.yx).rgb + texture(signField, at + e.yy).rgb);
  return emblem == 3.0 ? signs.g : emblem == 4.0 ? signs.b : signs.r;
}

// Height of a face over the coin's middle.
float relief(vec2 p) {
  float r = length(p);
  float rim = smoothstep(0.765, 0.825, r) * (1.0 - smoothstep(0.93, 1.0, r) * 0.35);
  float mark = smoothstep(0.018, -0.035, toMark(p));
  float dome = 0.035 * (1.0 - r * r);
  return 0.09 + dome * (1.0 - rim) + 0.06 * rim + 0.055 * mark;
}

float map(vec3 p) {
  // The back shows the sign the right way round too.
  vec2 face = p.z < 0.0 ? vec2(-p.x, p.y) : p.xy;
  float angle = atan(p.y, p.x);
  float reed = 0.008 * smoothstep(-0.6, 0.6, cos(angle * 72.0)) * smoothstep(0.11, 0.085, abs(p.z));
  vec2 d = vec2(length(p.xy) - 0.985 + reed, abs(p.z) - relief(face));
  return min(max(d.x, d.y), 0.0) + length(max(d, 0.0)) - 0.015;
}

vec3 normalAt(vec3 p) {
  vec2 e = vec2(0.0025, 0);
  return normalize(vec3(map(p + e.xyy) - map(p - e.xyy), map(p + e.yxy) - map(p - e.yxy),
    map(p + e.yyx) - map(p - e.yyx)));
}

float lobe(vec3 d, vec3 towards, float sharpness) {
  return exp(sharpness * (dot(d, normalize(towards)) - 1.0));
}

// What a surface mirrors: a large lamp above, violet and pink ones at the sides, a dark room.
vec3 room(vec3 d, float blur) {
  float k = mix(26.0, 3.0, blur);
  vec3 light = mix(vec3(0.05, 0.01, 0.08), vec3(0.34, 0.16, 0.5), smoothstep(-0.6, 1.0, d.y));
  light += vec3(3.4, 3.1, 3.3) * lobe(d, vec3(-0.45, 0.75, 0.75), k);
  light += vec3(1.4, 1.2, 1.6) * lobe(d, vec3(0.75, 0.45, 0.6), k * 1.6);
  light += vec3(1.0, 0.4, 2.6) * lobe(d, vec3(-1.0, -0.15, 0.15), k * 0.6);
  light += vec3(2.4, 0.25, 1.0) * lobe(d, vec3(0.7, -0.75, 0.3), k * 0.6);
  // Two narrow lamps behind the viewer draw streaks over the faces.
  float across = dot(d.xy, vec2(0.78, -0.62)), width = 0.022 + blur * 0.09;
  float streaks = exp(-pow((across + 0.13) / width, 2.0)) + 0.55 * exp(-pow((across + 0.26) / width * 2.2, 2.0));
  light += vec3(1.9, 1.5, 1.9) * streaks * smoothstep(0.6, 0.95, d.z) * (1.0 - blur * 0.7);
  return light;
}

vec3 shade(vec3 p, vec3 ray, mat3 m) {
  vec3 n = normalAt(p);
  vec2 face = p.z < 0.0 ? vec2(-p.x, p.y) : p.xy;
  float r = length(face);
  float mark = smoothstep(0.012, -0.006, toMark(face)) * step(0.09, abs(p.z));
  float rim = smoothstep(0.775, 0.80, r);

  vec3 color = mix(vec3(0.95, 0.005, 0.15), vec3(0.42, 0.0, 0.3), smoothstep(-0.7, 1.0, -face.y + face.x * 0.5));
  color = mix(color, vec3(1.0, 0.1, 0.3), rim);
  if (emblem == 3.0) {
    color = mix(vec3(1.0, 0.36, 0.01), vec3(0.8, 0.1, 0.03), smoothstep(-0.7, 1.0, -face.y + face.x * 0.5));
    color = mix(color, vec3(1.0, 0.56, 0.08), rim);
  }
  color = mix(color, vec3(1.0, 0.93, 0.96), mark);
  float metal = mix(mix(0.45, 0.92, rim), 0.1, mark);

  // Corners between the field, the rim and the sign lie in the shade.
  float open = 0.0;
  for (float i = 1.0; i <= 4.0; i++) open += clamp(map(p + n * i * 0.035) / (i * 0.035), 0.0, 1.0) / 4.0;

  vec3 world = m * n;
  vec3 mirror = reflect(ray, world);
  float edge = pow(1.0 - max(dot(-ray, world), 0.0), 4.0);
  vec3 soft = room(world, 1.0) * mix(0.4, 0.62, mark);
  vec3 gloss = room(mirror, mix(mix(0.3, 0.12, rim), 0.5, mark));
  vec3 lit = color * soft * (1.0 - metal * 0.55) + gloss * mix(vec3(0.05), color, metal) * 0.8 + gloss * edge * 0.5;
  return lit * mix(0.35, 1.0, open);
}

vec4 coinAt(vec2 uv) {
  mat3 m = turned();
  vec2 q = (uv - place.xy) / place.z;
  if (length(q) > 1.25) return vec4(0);
  vec3 eye = vec3(0, 0, 7.0);
  vec3 ray = normalize(vec3(q, 0) - eye);
  vec3 from = transpose(m) * eye, along = transpose(m) * ray;
  float t = 5.6, d = 1.0;
  for (int i = 0; i < 160 && t < 8.5 && d > 0.0008; i++) {
    d = map(from + along * t);
    t += d * 0.5;
  }
  // A ray that skims over a face runs out of steps close to it: that is a hit too.
  return d < 0.02 ? vec4(shade(from + along * t, ray, m), 1) : vec4(0);
}

vec3 film(vec3 x) {
  x = clamp((x * (2.51 * x + 0.03)) / (x * (2.43 * x + 0.59) + 0.14), 0.0, 1.0);
  return pow(x, vec3(1.0 / 2.2));
}

/** The coin at a pixel; colours are already multiplied by the opacity. */
vec4 coin(vec2 at) {
  vec4 sum = vec4(0);
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++) {
      vec4 hit = coinAt((at + vec2(x, y) / samples - 0.5 - size * 0.5) / size.y);
      sum += vec4(film(hit.rgb) * hit.a, hit.a);
    }
  return sum / (samples * samples);
}
`;
