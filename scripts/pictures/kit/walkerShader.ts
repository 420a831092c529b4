import { EXPOSURE, LEG, LIGHTING } from './legsShader';

/** Somebody who strides along in a hoodie and a woollen cap, with the trousers and shoes of the game's legs. */
export const WALKER = `${LEG}
const int JACKET = 7, HEAD = 8, HAIR = 9, CAP = 10;

const Leg FRONT = Leg(vec3(0.0, 2.95, 0.24), vec3(0.60, 2.0, 0.28), vec3(1.02, 0.96, 0.30), 0.36, 0.08);
const Leg BACK = Leg(vec3(0.0, 2.95, -0.24), vec3(-0.16, 1.85, -0.27), vec3(-0.98, 1.08, -0.29), 0.78, -0.06);

struct Arm { vec3 shoulder, elbow, hand; };
const Arm NEAR = Arm(vec3(0.14, 4.38, 0.54), vec3(-0.58, 3.78, 0.78), vec3(-0.62, 3.06, 0.78));
const Arm FAR = Arm(vec3(0.18, 4.38, -0.54), vec3(0.66, 3.70, -0.76), vec3(1.32, 4.04, -0.60));

float sleeve(vec3 p, Arm arm) {
  vec3 wrist = mix(arm.elbow, arm.hand, 0.8);
  return blend(cone(p, arm.shoulder, arm.elbow, 0.25, 0.21), cone(p, arm.elbow, wrist, 0.21, 0.18), 0.08);
}
float cuff(vec3 p, Arm arm) {
  return cone(p, mix(arm.elbow, arm.hand, 0.74), mix(arm.elbow, arm.hand, 0.84), 0.2, 0.2);
}
float fist(vec3 p, Arm arm) {
  return cone(p, arm.hand, arm.hand + 0.14 * normalize(arm.hand - arm.elbow), 0.15, 0.17);
}
void add(inout float d, float other, int otherPart, vec3 otherMark, inout int part, inout vec3 mark) {
  if (other < d) { d = other; part = otherPart; mark = otherMark; }
}

float map(vec3 p, out int part, out vec3 mark) {
  int otherPart;
  vec3 otherMark;
  float d = limb(p, FRONT, part, mark);
  float other = limb(p, BACK, otherPart, otherMark);
  add(d, other, otherPart, otherMark, part, mark);
  add(d, ball(p - vec3(0.0, 3.05, 0), vec3(0.44, 0.42, 0.54)), CLOTH, mark, part, mark);

  float jacket = cone(p * vec3(1, 1, 0.82), vec3(0.0, 3.42, 0), vec3(0.16, 4.30, 0), 0.47, 0.43);
  jacket = blend(jacket, ball(p - vec3(0.17, 4.40, 0), vec3(0.40, 0.34, 0.62)), 0.25);
  jacket = blend(jacket, min(sleeve(p, NEAR), sleeve(p, FAR)), 0.12);
  float hood = max(ball(p - vec3(-0.08, 4.80, 0), vec3(0.42, 0.30, 0.52)), -ball(p - vec3(0.18, 5.12, 0), vec3(0.42, 0.42, 0.40)));
  add(d, blend(jacket, hood, 0.1), JACKET, p, part, mark);
  vec3 hem = p - vec3(0.0, 3.16, 0);
  float ribs = length(vec2(length(hem.xz * vec2(1, 0.83)) - 0.42, hem.y * 0.8)) - 0.09;
  add(d, min(ribs, min(cuff(p, NEAR), cuff(p, FAR))), CUFF, p, part, mark);

  vec3 h = p - vec3(0.38, 5.44, 0);
  float head = blend(ball(h, vec3(0.54, 0.57, 0.52)), length(h - vec3(0.55, -0.07, 0)) - 0.07, 0.1);
  head = blend(head, ball(h - vec3(-0.04, -0.08, 0.52), vec3(0.10, 0.14, 0.06)), 0.04);
  head = min(head, cone(p, vec3(0.20, 4.6, 0), vec3(0.34, 5.2, 0), 0.2, 0.2));
  add(d, min(head, min(fist(p, NEAR), fist(p, FAR))), HEAD, h, part, mark);
  float hair = max(ball(h - vec3(-0.07, 0.04, 0), vec3(0.57, 0.62, 0.57)), dot(h, vec3(0.88, -0.48, 0)) - 0.04);
  add(d, hair, HAIR, h, part, mark);
  h.xy = spun(h.xy, -0.2);
  float cap = max(ball(h - vec3(0, 0.12, 0), vec3(0.61, 0.59, 0.61)), 0.2 - h.y);
  float rim = length(vec2(length(h.xz) - 0.55, (h.y - 0.25) * 0.62)) - 0.088;
  float bobble = length(h - vec3(0, 0.80, 0)) - 0.17;
  add(d, blend(cap, rim, 0.03), CAP, h, part, mark);
  add(d, bobble, JACKET, h, part, mark);
  return d;
}

vec3 paint(int part, vec3 mark, out float gloss) {
  gloss = 0.2;
  if (part == JACKET) return upper;
  if (part == CAP) return accent * (0.82 + 0.18 * smoothstep(-0.3, 0.3, sin(atan(mark.z, mark.x) * 40.0)));
  if (part == HAIR) return vec3(0.10, 0.03, 0.12);
  if (part != HEAD) return paintLeg(part, mark, gloss);
  vec3 skin = vec3(0.95, 0.52, 0.36);
  if (mark.x < 0.25 || length(mark) > 0.8) return skin;
  float eye = length(vec2(abs(mark.z) - 0.2, (mark.y - 0.04) * 0.62)) - 0.05;
  float smile = max(abs(length(vec2(mark.z, mark.y + 0.14)) - 0.15) - 0.018, mark.y + 0.21);
  float cheek = length(vec2(abs(mark.z) - 0.31, mark.y + 0.15));
  skin = mix(skin, vec3(1.0, 0.30, 0.32), 0.5 * smoothstep(0.12, 0.03, cheek));
  return mix(vec3(0.06, 0.01, 0.08), skin, smoothstep(-0.006, 0.006, min(eye, smile)));
}
${LIGHTING}
vec4 look(vec2 uv) {
  vec3 target = vec3(0.1, 3.25, 0.0);
  vec3 eye = target + 18.0 * normalize(vec3(cos(0.92), 0.05, sin(0.92)));
  vec3 ahead = normalize(target - eye), right = normalize(cross(ahead, vec3(0, 1, 0))), up = cross(right, ahead);
  vec3 ray = normalize(ahead * 2.72 + right * uv.x + up * uv.y);
  int part;
  vec3 mark;
  float t = march(eye, ray, 24.0, part, mark);
  return t > 0.0 ? vec4(shine(eye + ray * t, ray, part, mark), 1) : vec4(0);
}
${EXPOSURE}`;
