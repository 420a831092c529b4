/**
 * One leg in trousers and a running shoe. Lengths are in shins: a knee is two above the floor. "stance" chooses the
 * pose, "weave" the cloth's pattern.
 */
export const LEG = `
uniform vec3 cloth, seam, upper, accent, sole, light, counterLight, sky;
uniform float stance, weave, isAlone;

const int CLOTH = 1, SKIN = 2, UPPER = 3, SOLE = 4, LACE = 5, CUFF = 6;

float blend(float a, float b, float k) {
  float h = max(k - abs(a - b), 0.0) / k;
  return min(a, b) - h * h * k * 0.25;
}
float ball(vec3 p, vec3 r) {
  float k = length(p / r);
  return k * (k - 1.0) / length(p / (r * r));
}
float cone(vec3 p, vec3 a, vec3 b, float ra, float rb) {
  vec3 ba = b - a, pa = p - a;
  float h = clamp(dot(pa, ba) / dot(ba, ba), 0.0, 1.0);
  return length(pa - ba * h) - mix(ra, rb, h);
}
vec2 spun(vec2 p, float angle) {
  float s = sin(angle), c = cos(angle);
  return mat2(c, s, -s, c) * p;
}

// The toe points along x. What was hit is told by "part"; "mark" is the place on the shoe.
float shoe(vec3 p, out int part, out vec3 mark) {
  mark = p;
  float rocker = 0.10 * p.x * p.x * step(0.0, p.x);
  vec3 q = vec3(p.x, p.y - rocker, p.z);
  float upperPart = blend(ball(q - vec3(0.40, -0.17, 0), vec3(0.29, 0.15, 0.185)), ball(q - vec3(0.13, -0.08, 0), vec3(0.36, 0.21, 0.172)), 0.12);
  upperPart = blend(upperPart, cone(q, vec3(-0.13, -0.12, 0), vec3(-0.07, 0.16, 0), 0.175, 0.135), 0.12);
  upperPart = max(upperPart, -(length(vec3(p.x + 0.06, (p.y - 0.33) * 0.8, p.z)) - 0.125));
  float along = clamp(q.x, -0.16, 0.48);
  float wide = mix(0.165, 0.2, smoothstep(-0.1, 0.4, q.x));
  vec2 tread = vec2(length(vec2(q.x - along, q.z)) - wide, abs(q.y + 0.285) - 0.075);
  float groove = 0.012 * smoothstep(0.3, 1.0, sin(q.x * 42.0)) * step(q.y, -0.29);
  float solePart = min(max(tread.x, tread.y), 0.0) + length(max(tread, 0.0)) - 0.03 + groove;
  // Four cords that lie on the instep.
  float down = dot(q.xy, vec2(0.91, -0.41));
  float row = 0.07 + 0.075 * clamp(round((down - 0.07) / 0.075), 0.0, 3.0);
  float laces = length(vec3(down - row, upperPart, max(abs(q.z) - 0.095, 0.0))) - 0.021;
  float d = min(min(upperPart, solePart), laces * 0.8);
  part = d == solePart ? SOLE : d == upperPart ? UPPER : LACE;
  return d;
}

struct Leg { vec3 hip, knee, ankle; float pitch, yaw; };

Leg legOf(int side) {
  bool isLeft = side == 0;
  if (stance < 0.5) {
    if (isLeft) return Leg(vec3(0.05, 2.95, 0.24), vec3(0.92, 2.28, 0.30), vec3(0.74, 1.22, 0.30), 0.22, 0.06);
    return Leg(vec3(-0.05, 2.95, -0.24), vec3(-0.32, 1.86, -0.26), vec3(-1.12, 1.16, -0.28), 1.0, -0.06);
  }
  if (stance < 1.5) {
    if (isLeft) return Leg(vec3(0.0, 2.95, 0.25), vec3(0.50, 1.94, 0.32), vec3(0.82, 0.88, 0.34), 0.34, 0.12);
    return Leg(vec3(0.0, 2.95, -0.25), vec3(-0.14, 1.82, -0.30), vec3(-0.76, 0.96, -0.32), 0.62, -0.06);
  }
  if (isLeft) return Leg(vec3(0.0, 2.9, 0.26), vec3(0.20, 1.78, 0.40), vec3(0.02, 0.72, 0.46), 0.0, 0.55);
  return Leg(vec3(0.0, 2.9, -0.26), vec3(0.16, 1.78, -0.42), vec3(-0.04, 0.72, -0.52), 0.0, -0.3);
}

float limb(vec3 p, Leg leg, out int part, out vec3 mark) {
  float thigh = cone(p, leg.hip, leg.knee, 0.36, 0.245);
  vec3 shin = leg.ankle - leg.knee;
  vec3 hem = leg.knee + shin * 0.74;
  vec3 calf = leg.knee + shin * 0.32 - vec3(0.05, 0, 0);
  float trousers = blend(thigh, cone(p, leg.knee, hem, 0.235, 0.165), 0.16);
  trousers = blend(trousers, length(p - calf) - 0.225, 0.2);
  float folds = 0.010 * sin(dot(p - leg.knee, normalize(shin)) * 26.0 + sin(p.z * 9.0) * 1.4);
  trousers += folds * smoothstep(0.5, 0.0, length(p - leg.knee)) + folds * 0.9 * smoothstep(0.45, 0.1, length(p - hem));
  float cuff = cone(p, hem - shin * 0.03, hem + shin * 0.045, 0.175, 0.168);
  float skin = cone(p, hem, leg.ankle, 0.118, 0.098);
  vec3 q = p - leg.ankle;
  q.xz = spun(q.xz, -leg.yaw);
  q.xy = spun(q.xy, leg.pitch);
  int shoePart;
  float foot = shoe(q / 1.16, shoePart, mark) * 1.16;
  float d = min(min(trousers, cuff), min(skin, foot));
  part = d == trousers ? CLOTH : d == cuff ? CUFF : d == skin ? SKIN : shoePart;
  if (part <= SKIN || part == CUFF) mark = vec3(dot(p - leg.hip, normalize(leg.knee - leg.hip)), p.y, p.z - mix(leg.hip.z, leg.ankle.z, 0.5));
  return d;
}

vec3 paintLeg(int part, vec3 mark, out float gloss) {
  gloss = 0.25;
  if (part == CLOTH) {
    gloss = 0.18;
    vec3 c = cloth;
    if (weave > 1.5) c = mix(c, seam, 0.75 * smoothstep(0.06, 0.0, abs(fract(mark.y * 2.4 + abs(mark.z) * 1.2) - 0.5) - 0.07));
    else if (weave > 0.5) c *= 0.88 + 0.24 * step(0.5, fract((mark.y + mark.z) * 14.0));
    return c;
  }
  if (part == CUFF) return seam;
  if (part == SKIN) { gloss = 0.35; return mix(accent, vec3(1), 0.25) * 0.55; }
  if (part == LACE) return accent;
  if (part == SOLE) {
    gloss = 0.5;
    float band = smoothstep(0.008, 0.0, abs(mark.y + 0.255 - 0.1 * mark.x * mark.x * step(0.0, mark.x)) - 0.014);
    return mix(sole, accent, band);
  }
  gloss = 0.65;
  // A swung stripe on the side, and caps at toe and heel.
  float curve = mark.y + 0.16 - 0.55 * (mark.x - 0.02) * (mark.x - 0.02) - 0.32 * (mark.x - 0.1);
  float stripe = smoothstep(0.01, 0.0, abs(curve) - 0.035) * smoothstep(0.07, 0.1, abs(mark.z)) * smoothstep(-0.2, -0.16, mark.x) * smoothstep(0.42, 0.38, mark.x);
  float cap = max(smoothstep(0.44, 0.455, mark.x + mark.y * 0.4), smoothstep(-0.2, -0.215, mark.x - mark.y * 0.2));
  return mix(mix(upper, upper * 0.45 + accent * 0.25, cap), accent, stripe);
}
`;

/** Two legs below a pair of hips. */
export const LEGS_SHAPE = `${LEG}
float map(vec3 p, out int part, out vec3 mark) {
  int otherPart;
  vec3 otherMark;
  float one = limb(p, legOf(0), part, mark);
  float other = limb(p, legOf(1), otherPart, otherMark);
  float d = min(one, other);
  if (other < one) { part = otherPart; mark = otherMark; }
  float hips = blend(ball(p - vec3(0.0, 3.05, 0), vec3(0.44, 0.42, 0.56)), cone(p * vec3(1, 1, 0.8), vec3(0, 3.1, 0), vec3(0.06, 4.2, 0), 0.4, 0.36), 0.2);
  if (hips < d + 0.24) { if (hips < d) part = CLOTH; d = blend(d, hips, 0.24); }
  return d;
}
`;

/** Where and how the surface lies that a shader describes by "map". */
export const SURFACE = `
float map(vec3 p) { int part; vec3 mark; return map(p, part, mark); }

vec3 normalAt(vec3 p) {
  vec2 e = vec2(0.0015, -0.0015);
  return normalize(e.xyy * map(p + e.xyy) + e.yyx * map(p + e.yyx) + e.yxy * map(p + e.yxy) + e.xxx * map(p + e.xxx));
}
`;

/** Lights that surface in the colours of "paint". */
export const LIGHTING = `${SURFACE}
float shade(vec3 p, vec3 l) {
  float lit = 1.0, t = 0.04;
  for (int i = 0; i < 28; i++) {
    float d = map(p + l * t);
    lit = min(lit, 9.0 * d / t);
    t += clamp(d, 0.03, 0.2);
    if (lit < 0.01 || t > 3.5) break;
  }
  return smoothstep(0.0, 1.0, lit);
}
float openness(vec3 p, vec3 n) {
  float sum = 0.0, part = 1.0;
  for (int i = 1; i <= 5; i++) {
    float h = 0.06 * float(i);
    sum += (h - map(p + n * h)) * part;
    part *= 0.72;
  }
  return clamp(1.0 - 1.9 * sum, 0.0, 1.0);
}

vec3 shine(vec3 p, vec3 ray, int part, vec3 mark) {
  float gloss;
  vec3 color = paint(part, mark, gloss);
  vec3 n = normalAt(p);
  float open = openness(p, n);
  vec3 key = normalize(vec3(0.55, 0.9, 0.75));
  vec3 result = color * (0.22 + 0.25 * n.y) * open * mix(vec3(1), sky * 3.0 + 0.5, 0.5);
  float direct = max(dot(n, key), 0.0) * shade(p, key);
  result += color * direct * 1.25;
  vec3 halfway = normalize(key - ray);
  result += pow(max(dot(n, halfway), 0.0), mix(12.0, 90.0, gloss)) * gloss * direct * vec3(1.4);
  float rim = pow(1.0 - max(dot(n, -ray), 0.0), 2.6) * (0.4 + 0.6 * open);
  result += rim * 1.9 * (light * smoothstep(-0.5, 0.5, -n.x) + counterLight * smoothstep(-0.4, 0.6, n.x));
  result += color * light * 0.35 * max(-n.y, 0.0) * open;
  result += color * counterLight * 0.5 * max(dot(n, normalize(vec3(0.9, 0.1, -0.4))), 0.0);
  return result;
}

float march(vec3 from, vec3 ray, float far, out int part, out vec3 mark) {
  float t = 0.0;
  for (int i = 0; i < 140; i++) {
    float d = map(from + ray * t, part, mark);
    if (d < 0.0006 * (1.0 + t)) return t;
    t += d * 0.82;
    if (t > far) break;
  }
  return -1.0;
}
`;

/** Draws what a shader sees by its "look". */
export const EXPOSURE = `
void main() {
  vec4 sum = vec4(0);
  for (int i = 0; i < 4; i++) {
    vec2 shift = vec2(float(i & 1), float(i >> 1)) * 0.5 - 0.25;
    vec4 c = look((gl_FragCoord.xy + shift - size * 0.5) / size.y);
    sum += vec4(c.rgb / (1.0 + 0.22 * c.rgb) * c.a, c.a);
  }
  vec3 color = pow(sum.rgb / max(sum.a, 0.001), vec3(0.82));
  vec2 uv = gl_FragCoord.xy / size - 0.5;
  pixel = vec4(color * (1.0 - 0.55 * dot(uv, uv) * (1.0 - isAlone)), sum.a / 4.0);
}`;

/** A pair of legs in mid-run over a shining floor. With "isAlone" nothing but the legs is drawn. */
export const LEGS = `${LEGS_SHAPE}
vec3 paint(int part, vec3 mark, out float gloss) { return paintLeg(part, mark, gloss); }
${LIGHTING}
float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }

vec3 backdrop(vec2 uv) {
  vec2 c = uv - vec2(0.0, 0.12);
  float r = length(c);
  vec3 color = mix(sky, sky * 0.18, smoothstep(0.05, 0.95, r));
  color += mix(light, counterLight, 0.45) * 0.36 * exp(-r * r * 5.0);
  // A neon ring behind, broken by fine gaps.
  float ring = abs(r - 0.375);
  float angle = atan(c.y, c.x);
  float parts = 0.55 + 0.45 * smoothstep(0.0, 0.05, abs(fract(angle * 1.9099) - 0.5) - 0.03);
  vec3 hue = mix(light, counterLight, smoothstep(-0.3, 0.3, c.x + c.y * 0.4));
  color += hue * parts * (0.9 * smoothstep(0.0065, 0.002, ring) + 0.16 * exp(-ring * 26.0));
  color += hue * 0.35 * smoothstep(0.0025, 0.0008, abs(r - 0.43)) * step(0.4, fract(angle * 11.459));
  vec2 cell = floor(uv * 46.0);
  float star = hash(cell);
  color += step(0.982, star) * 0.5 * smoothstep(0.16, 0.0, length(fract(uv * 46.0) - 0.5 - 0.3 * (vec2(hash(cell + 3.0), hash(cell + 7.0)) - 0.5)));
  return color;
}

vec4 look(vec2 uv) {
  float turn = stance < 0.5 ? 1.02 : stance < 1.5 ? 1.08 : 0.52;
  vec3 target = vec3(stance < 0.5 ? -0.06 : 0.0, 1.72, 0.0);
  vec3 eye = target + 9.6 * normalize(vec3(cos(turn), 0.10, sin(turn)));
  vec3 ahead = normalize(target - eye), right = normalize(cross(ahead, vec3(0, 1, 0))), up = cross(right, ahead);
  vec3 ray = normalize(ahead * 2.35 + right * uv.x + up * uv.y);
  int part;
  vec3 mark;
  float t = march(eye, ray, 14.0, part, mark);
  vec3 back = backdrop(uv);
  float ground = ray.y < 0.0 ? -eye.y / ray.y : -1.0;
  vec3 color = back;
  float solid = 1.0 - isAlone;
  if (t > 0.0) {
    vec3 p = eye + ray * t;
    color = shine(p, ray, part, mark);
    // The waist dissolves into light.
    float height = p.y + 0.03 * sin(p.x * 17.0 + p.z * 9.0);
    float scan = 0.5 + 0.5 * sin(p.y * 70.0);
    float gone = smoothstep(2.85, 3.45, height);
    float left = 1.0 - smoothstep(0.0, 1.0, gone + 0.35 * gone * (1.0 - scan));
    color += light * 0.5 * gone * scan;
    color += mix(light, vec3(1), 0.3) * 0.5 * exp(-pow((height - 2.98) * 9.0, 2.0)) * (0.4 + 0.6 * scan);
    if (isAlone > 0.5) return vec4(color, left);
    color = mix(back, color, left);
  } else if (ground > 0.0 && isAlone < 0.5) {
    vec3 p = eye + ray * ground;
    float away = length(p.xz);
    float disc = smoothstep(2.32, 2.28, away);
    vec3 floorColor = mix(back * 0.55, sky * 0.5 + light * 0.10, disc);
    floorColor += light * (0.9 * smoothstep(0.035, 0.0, abs(away - 2.3)) + 0.35 * smoothstep(0.02, 0.0, abs(away - 1.7)) + 0.25 * exp(-abs(away - 2.3) * 6.0));
    vec3 bounce = vec3(ray.x, -ray.y, ray.z);
    float hit = march(p + vec3(0, 0.01, 0), bounce, 7.0, part, mark);
    if (hit > 0.0) floorColor = mix(floorColor, shine(p + bounce * hit, bounce, part, mark), 0.34 * disc * exp(-hit * 0.35));
    float contact = 0.0;
    for (int i = 1; i < 5; i++) contact += max(0.0, 0.36 * float(i) - map(p + vec3(0, 0.3 * float(i), 0)));
    floorColor *= 1.0 - 0.5 * clamp(contact, 0.0, 1.0) * disc;
    color = mix(back, floorColor, smoothstep(-0.20, -0.30, uv.y) * smoothstep(4.6, 2.4, away));
  }
  return vec4(color, solid);
}
${EXPOSURE}`;
