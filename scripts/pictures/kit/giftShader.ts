import { COIN } from '../../animationPictures/coin';

/**
 * A gift box with a bow, lit like the coins. "place" holds its middle and half its width in picture widths,
 * measured from the picture's middle upwards. "piece" 1 is only its lid with the bow, 2 only the open box.
 */
export const GIFT = `${COIN}
uniform float piece;
const int BOX = 0, LID = 1, RIBBON = 2, INSIDE = 3;

float rounded(vec3 p, vec3 half3, float r) {
  vec3 q = abs(p) - half3 + r;
  return length(max(q, 0.0)) + min(max(q.x, max(q.y, q.z)), 0.0) - r;
}

vec2 spun(vec2 p, float angle) {
  float s = sin(angle), c = cos(angle);
  return mat2(c, s, -s, c) * p;
}

// One loop of the bow: a broad band bent round, leaning up and away from the knot.
float loop(vec3 p) {
  p.xy = spun(p.xy, -0.62) - vec2(0.37, 0.0);
  if (length(p) > 0.8) return length(p) - 0.6;
  vec2 oval = vec2(0.35, 0.2 * max(smoothstep(-0.6, 0.0, p.x), 0.2));
  float k = length(p.xy / oval);
  float round = k * (k - 1.0) / length(p.xy / (oval * oval));
  float width = 0.1 + 0.12 * smoothstep(-0.37, 0.2, p.x);
  vec2 q = vec2(abs(round) - 0.02, abs(p.z) - width);
  return (length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - 0.018) * 0.6;
}

float tail(vec3 p) {
  p.xz = spun(p.xz, 0.5);
  float rise = 0.05 * sin(clamp(p.x / 0.52, 0.0, 1.0) * 3.1) + 0.02;
  float notch = 0.52 - 0.1 * (1.0 - abs(p.z) / 0.1);
  vec3 q = vec3(max(-p.x, p.x - notch), abs(p.y - rise) - 0.008, abs(p.z) - 0.1);
  return (length(max(q, 0.0)) + min(max(q.x, max(q.y, q.z)), 0.0) - 0.012) * 0.7;
}

float ribbon(vec3 p) {
  vec3 body = p + vec3(0, 0.3, 0), lid = p - vec3(0, 0.28, 0);
  float d = min(rounded(body, vec3(0.15, 0.5, 0.655), 0.04), rounded(body, vec3(0.655, 0.5, 0.15), 0.04));
  if (piece == 2.0) return d;
  if (piece == 1.0) d = 9.0;
  d = min(d, min(rounded(lid, vec3(0.155, 0.175, 0.755), 0.05), rounded(lid, vec3(0.755, 0.175, 0.155), 0.05)));
  vec3 top = p - vec3(0, 0.47, 0);
  top.xz = spun(top.xz, -0.35);
  vec3 side = vec3(abs(top.x), top.yz);
  d = min(d, loop(side));
  d = min(d, tail(vec3(side.x, side.y, top.z * sign(top.x) )));
  return min(d, rounded(top - vec3(0, 0.07, 0), vec3(0.115, 0.1, 0.13), 0.07));
}

float gift(vec3 p, out int part) {
  float box = rounded(p + vec3(0, 0.3, 0), vec3(0.63, 0.5, 0.63), 0.05);
  float lid = rounded(p - vec3(0, 0.28, 0), vec3(0.73, 0.15, 0.73), 0.06);
  float band = ribbon(p);
  if (piece == 1.0) box = 9.0;
  if (piece == 2.0) {
    float room = rounded(p + vec3(0, -0.25, 0), vec3(0.56, 0.9, 0.56), 0.04);
    part = -room > min(band, box) ? INSIDE : band < box ? RIBBON : BOX;
    return max(min(band, box), -room);
  }
  part = band < min(box, lid) ? RIBBON : lid < box ? LID : BOX;
  return min(band, min(box, lid));
}

float giftMap(vec3 p) {
  int part;
  return gift(p, part);
}

vec3 giftNormal(vec3 p) {
  vec2 e = vec2(0.003, 0);
  return normalize(vec3(giftMap(p + e.xyy) - giftMap(p - e.xyy), giftMap(p + e.yxy) - giftMap(p - e.yxy),
    giftMap(p + e.yyx) - giftMap(p - e.yyx)));
}

vec3 shadeGift(vec3 p, vec3 ray, mat3 m) {
  int part;
  gift(p, part);
  vec3 n = giftNormal(p);
  vec3 color = mix(vec3(0.3, 0.0, 0.42), vec3(0.95, 0.005, 0.2), smoothstep(-0.9, 0.35, p.y));
  if (part == LID) color = vec3(1.0, 0.02, 0.24);
  if (part == RIBBON) color = mix(vec3(0.72, 0.45, 1.0), vec3(1.0, 0.9, 0.97), smoothstep(-0.9, 0.5, p.y));

  float open = 0.0;
  for (float i = 1.0; i <= 5.0; i++) open += clamp(giftMap(p + n * i * 0.05) / (i * 0.05), 0.0, 1.0) / 5.0;

  if (part == INSIDE) return mix(vec3(1.0, 0.25, 0.5), vec3(1.6, 1.25, 0.9), smoothstep(0.2, -0.6, p.y));

  vec3 world = m * n;
  float edge = pow(1.0 - max(dot(-ray, world), 0.0), 4.0);
  vec3 soft = room(world, 1.0) * 0.55;
  vec3 gloss = room(reflect(ray, world), part == RIBBON ? 0.45 : 0.3);
  vec3 lit = color * soft * mix(0.62, 1.0, smoothstep(-0.2, 0.9, world.y + world.x * 0.4)) +
    gloss * (0.07 + color * 0.14) + gloss * edge * 0.45;
  return lit * mix(0.25, 1.0, open);
}

vec4 giftAt(vec2 uv) {
  mat3 m = turned();
  vec2 q = (uv - place.xy) / place.z;
  if (length(q) > 1.9) return vec4(0);
  vec3 eye = vec3(0, 0, 7.0);
  vec3 ray = normalize(vec3(q, 0) - eye);
  vec3 from = transpose(m) * eye, along = transpose(m) * ray;
  float t = 4.5, d = 1.0;
  for (int i = 0; i < 200 && t < 9.5 && d > 0.0008; i++) {
    d = giftMap(from + along * t);
    t += d * 0.8;
  }
  return d < 0.004 ? vec4(shadeGift(from + along * t, ray, m), 1) : vec4(0);
}

void main() {
  vec4 sum = vec4(0);
  for (float y = 0.5; y < samples; y++)
    for (float x = 0.5; x < samples; x++) {
      vec4 hit = giftAt((gl_FragCoord.xy + vec2(x, y) / samples - 0.5 - size * 0.5) / size.x);
      sum += vec4(film(hit.rgb) * hit.a, hit.a);
    }
  sum /= samples * samples;
  // A soft light around the box, gone before the picture's edges.
  vec2 uv = (gl_FragCoord.xy - size * 0.5) / size.x;
  float r = length((uv - place.xy) * vec2(1, 1.15));
  float halo = piece > 0.0 ? 0.0 : 0.75 * exp(-r * r * 13.0) * smoothstep(0.5, 0.25, max(abs(uv.x), abs(uv.y)));
  vec4 result = sum + vec4(vec3(0.85, 0.08, 0.6) * halo, halo) * (1.0 - sum.a);
  pixel = vec4(result.rgb / max(result.a, 0.001), result.a);
}`;
