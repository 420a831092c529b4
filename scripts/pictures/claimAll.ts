/*
 * Assembles the `pictures` record that draw.mts walks through: a key names an output file, and its
 * value is drawn when draw.mts calls it. Layers are painted in the order given, so grounds and
 * lights come first and objects later. card turns one name into several entries, while
 * risingLight, badge and widget fix the sizes that related pictures share.
 */
import {
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  icon,
  jar,
  newId,
  object,
  picture,
  rays,
  rightToLeft,
  signs,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

/**
 * The leading slash makes draw.mts resolve these names from the project's root; names without it,
 * such as `claim/bg_zero`, land in assets/images.
 */
const CARDS = '/src/ClaimAll/components/BottomSheet/ClaimCards/assets';

/** The texts stand at the top left; the object, a jar where none is named, keeps below them. */
function card(name: string, emoji: string | undefined, light: string, top: string): Pictures {
  // Shared by the rays and the object or jar. They spread it first and override afterwards: the
  // jar ends up with size 100 and y 124 but keeps the tilt and the shadow.
  const place = { x: 104, y: 134, size: 92, rotate: -8, shadow: true };
  const faded = { ...place, x: 116, y: 154, opacity: 0.3 };
  const active = picture(
    162,
    200,
    ground([top, '#1C0840']),
    glow(light, { x: 104, y: 150, size: 270, opacity: 0.85 }),
    rays({ ...place, size: 220, shadow: false, opacity: 0.22 }, '#fff'),
    coin({ x: 140, y: 76, size: 22, blur: 0.6, turn: [0.3, 0.6, 0.3] }),
    emoji ? object(emoji, place) : jar({ ...place, size: 100, y: 124 }),
    coin({ x: 42, y: 142, size: 40, shadow: true }),
    sparkle({ x: 62, y: 102 }),
  );
  // `steps` gives steps, steps-rtl and steps-inactive. The first two share `active`, so a change
  // to it reaches both; the inactive one has dimmer layers of its own.
  return {
    [`${CARDS}/${name}`]: active,
    [`${CARDS}/${name}-rtl`]: rightToLeft(active),
    [`${CARDS}/${name}-inactive`]: picture(
      162,
      200,
      ground(['#211640', '#0F0926']),
      glow(light, { x: 120, y: 180, size: 230, opacity: 0.25 }),
      emoji ? object(emoji, { ...faded, saturation: 0.25 }) : jar({ ...faded, fill: 0 }),
    ),
  };
}

const risingLight = (color: string) => picture(162, 200, glow(color, { y: 215, size: 300, opacity: 0.6 }));

function badge(name: string, colors: string[]) {
  const id = newId();
  // The radius of 19 plus half of SVG's default stroke width of 1 reaches 19.5 of the 20
  // available, so the outline isn't cut off.
  const disc = `${gradient(id, colors, 0.4)}<circle cx="20" cy="20" r="19" fill="url(#${id})" stroke="#fff" stroke-opacity="0.6"/>`;
  return picture(40, 40, disc, icon(name, { size: 22, weight: 'bold' }));
}

const widget = (height: number, ...layers: Layer[]) => picture(343, height, ...layers);
const DARK = ['#231447', '#160C33'];

/**
 * In bg_burning the group's scale doubles x only: the light at 86 lands at 172, about the middle
 * of 343, and becomes twice as wide as it is high.
 */
export const pictures: Pictures = {
  ...card('steps', '👟', Lights.pink, '#5A0C63'),
  ...card('jars', undefined, Lights.violet, '#35128A'),
  ...card('earn', '🎓', Lights.orchid, '#4A1286'),
  ...card('learn', '🗺️', Lights.mint, '#0F3A6B'),
  ...card('wheel', '🎡', Lights.gold, '#66184F'),
  ...card('rozu', '🎮', Lights.blue, '#14277F'),
  [`${CARDS}/gradient-claimed`]: risingLight(Lights.mint),
  [`${CARDS}/gradient-burning`]: risingLight(Lights.gold),
  [`${CARDS}/tick`]: badge('check', ['#5AEAB2', '#0E9F7E']),
  [`${CARDS}/error`]: badge('hourglass-medium', ['#FF9A5C', '#F0254F']),

  'claim/bg_default': widget(
    80,
    ground(['#43106F', '#270A4D']),
    glow(Lights.violet, { x: 30, y: -20, size: 280, opacity: 0.45 }),
    glow(Lights.pink, { x: 290, y: 90, size: 300, opacity: 0.55 }),
    stars(10, 3, { left: 180 }),
    coin({ x: 222, y: 76, size: 36, opacity: 0.7, blur: 0.8 }),
    coin({ x: 204, y: 8, size: 22, opacity: 0.5, blur: 1.2, turn: [0.3, 0.6, 0.3] }),
  ),
  'claim/bg_burning': widget(
    80,
    ground(['#230C3D', '#3D1630']),
    group([glow(Lights.gold, { x: 86, y: 95, size: 200, opacity: 0.6 })], 'transform="scale(2 1)"'),
    stars(12, 5, { left: 180 }),
  ),
  'claim/bg_zero': widget(80, ground(DARK), glow(Lights.violet, { x: 30, y: 50, size: 240, opacity: 0.35 })),
  'claim/bg_not_connected': widget(
    118,
    ground(DARK),
    signs(34, 0.035),
    glow(Lights.pink, { x: 300, y: 20, size: 260, opacity: 0.25 }),
  ),
  'claim/icons_dark': picture(
    80,
    80,
    coin({ x: 53, y: 29, size: 30, saturation: 0.5, brightness: 0.7 }),
    solid('steps', {
      x: 34,
      y: 44,
      size: 52,
      rotate: -10,
      colors: ['#B79BE8', '#6A44B8'],
      sideColor: '#24104D',
      shadow: true,
    }),
  ),
  'claim/single_coin': picture(80, 80, coin({ size: 72 })),
};
