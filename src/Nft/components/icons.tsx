/*
 * Holds drawings built from vector paths, sized in design units. Most go through `Drawing`, which
 * works out the height from the width, and `Shade`, which spreads a list of colours over a
 * gradient. A drawing with a gradient makes an id with `useId`, names the gradient by it and
 * refers to it in `url(#...)`; a fixed id could clash on the web when the same icon is mounted
 * twice.
 */
import { useId, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { stepsSign } from 'libs/design-kit/icons/signs';
import { toStop } from 'platform/toStop';
import { Colors, pinkGradient, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { nftParamNames } from '../constants';

/**
 * Width and height are taken out of the props so that `size` alone sets the scale and the
 * proportions hold.
 */
interface IconProps extends Omit<SvgProps, 'width' | 'height'> {
  /** The width in design units. */
  size?: number;
}

interface DrawingProps extends IconProps {
  /**
   * The units in which the paths are written. Its width is also the default size.
   */
  box: readonly [width: number, height: number];
}

/**
 * A box of 19 by 24 with a `size` of 38 gives a height of 48 (38 × 24 / 19). The props are spread
 * last, so an icon can replace the defaults, `fill` among them.
 */
const Drawing = ({ box: [width, height], size = width, ...props }: DrawingProps) => (
  <ScalableSvg
    size={[width, height]}
    width={rem(size)}
    height={rem((size * height) / width)}
    fill="none"
    {...props}
  />
);

interface ShadeProps {
  id: string;
  /**
   * Spread evenly: three colours stand at 0, 0.5 and 1. At least two are needed, as one would
   * divide 0 by 0.
   */
  colors: readonly string[];
  /** The gradient runs from the left to the right in place of from the top down. */
  isAcross?: boolean;
}

const Shade = ({ id, colors, isAcross = false }: ShadeProps) => (
  <LinearGradient id={id} x1="0" y1="0" x2={isAcross ? 1 : 0} y2={isAcross ? 0 : 1}>
    {colors.map((color, index) => (
      <Stop key={index} offset={index / (colors.length - 1)} {...toStop(color)} />
    ))}
  </LinearGradient>
);

/**
 * The colours in which the two power icons differ; their shape is shared.
 */
interface PowerLook {
  frame: readonly string[];
  ground: string;
  chevrons: readonly string[];
}

const powerLook: PowerLook = {
  frame: ['#8FF5EA', '#1C8F9C', '#4DDED5'],
  ground: '#0C3A4A',
  chevrons: ['#FFFFFF', '#6FF3E6'],
};
const grayLook: PowerLook = {
  frame: ['#C9C6D4', '#6B6779', '#A5A1B3'],
  ground: '#2B2838',
  chevrons: ['#FFFFFF', '#B7B3C4'],
};

/**
 * `look` is taken out of the props here, so it isn't passed on to the SVG.
 */
function PowerDrawing({ look, ...props }: IconProps & { look: PowerLook }) {
  const [frame, chevrons] = [useId(), useId()];
  return (
    <Drawing box={[45, 45]} {...props}>
      <Defs>
        <Shade id={frame} colors={look.frame} />
        <Shade id={chevrons} colors={look.chevrons} />
      </Defs>
      <Path
        d="M5 1.5H34L43.5 11V40Q43.5 43.5 40 43.5H11L1.5 34V5Q1.5 1.5 5 1.5Z"
        fill={look.ground}
        stroke={`url(#${frame})`}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Path
        d="M11.5 23.5L22.5 12.5L33.5 23.5M11.5 33L22.5 22L33.5 33"
        stroke={`url(#${chevrons})`}
        strokeWidth={4.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
}

/** Power. */
export const StepBoostIcon = (props: IconProps) => <PowerDrawing look={powerLook} {...props} />;
/** Power as it was. */
export const StepBoostGrayIcon = (props: IconProps) => <PowerDrawing look={grayLook} {...props} />;

/**
 * Written for the box of 19 by 24 and used again in EnergyContainerIcon. There the scale of 0.94
 * and the shift of 7.6 put its middle at about 16.5, half of that box's 33: the bolt's own middle
 * is 9.5, and 9.5 × 0.94 + 7.6 is 16.53.
 */
const BOLT = 'M11.8 1L1.6 13.4H8.2L6.4 23L17.4 9.8H10.6Z';

/** Beside a figure it says what is counted. Where a text does so already, it takes an empty label. */
export const EnergyIcon = ({ fill = '#FAD100', ...props }: IconProps) => (
  <Drawing box={[19, 24]} aria-label={useIntl().formatMessage(nftParamNames.energyBars)} {...props}>
    <Path d={BOLT} fill={fill} stroke={fill} strokeWidth={1.6} strokeLinejoin="round" />
  </Drawing>
);

/**
 * Unlike EnergyIcon it brings no label, so a caller that needs one has to pass it.
 */
export function EnergyContainerIcon(props: IconProps) {
  const [frame, ground] = [useId(), useId()];
  return (
    <Drawing box={[33, 33]} {...props}>
      <Defs>
        <Shade id={frame} colors={['#FFF0A8', '#C97A12', '#FFC93C']} />
        <Shade id={ground} colors={['#8A4A08', '#3D1E05']} />
      </Defs>
      <Path
        d="M4 1.2H25L31.8 8V29Q31.8 31.8 29 31.8H8L1.2 25V4Q1.2 1.2 4 1.2Z"
        fill={`url(#${ground})`}
        stroke={`url(#${frame})`}
        strokeWidth={2.2}
        strokeLinejoin="round"
      />
      <Path
        d={BOLT}
        transform="translate(7.6 5.2) scale(0.94)"
        fill="#FFDE3D"
        stroke="#FFDE3D"
        strokeWidth={1.4}
        strokeLinejoin="round"
      />
    </Drawing>
  );
}

/**
 * The label comes before the props, so a caller can replace it, with an empty one too. The sign
 * comes from a shared drawing in larger units, which the scale of 0.164 brings down to this box.
 */
export function StepsIcon(props: IconProps) {
  const white = useId();
  return (
    <Drawing box={[17, 17]} aria-label={useIntl().formatMessage(nftParamNames.steps)} {...props}>
      <Defs>
        <Shade id={white} colors={['#FFFFFF', 'rgba(255, 255, 255, 0.6)']} />
      </Defs>
      <G transform="translate(2 0.3) scale(0.164)">
        <Path d={stepsSign.path} fill={`url(#${white})`} />
      </G>
    </Drawing>
  );
}

/**
 * The bowl is drawn twice, as a line together with the handles and the foot, and then filled.
 * `opacity` is set on the whole drawing, so the overlap of the two doesn't show as a brighter rim.
 */
export const CupIcon = (props: IconProps) => (
  <Drawing box={[21, 21]} opacity={0.6} {...props}>
    <Path
      d="M5.6 2.2H15.4V9A4.9 4.9 0 0 1 5.6 9ZM5.6 4.2H2.2V6.4A3.6 3.6 0 0 0 5.8 10M15.4 4.2H18.8V6.4A3.6 3.6 0 0 1 15.2 10M10.5 14V18.4M6.6 18.8H14.4"
      stroke={Colors.white}
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M5.6 2.2H15.4V9A4.9 4.9 0 0 1 5.6 9Z" fill={Colors.white} />
  </Drawing>
);

/**
 * The circle fills the height of 20 and leaves half a unit free on either side.
 */
export function PlusIcon(props: IconProps) {
  const pink = useId();
  return (
    <Drawing box={[21, 20]} {...props}>
      <Defs>
        <Shade id={pink} colors={pinkGradient} />
      </Defs>
      <Circle cx={10.5} cy={10} r={10} fill={`url(#${pink})`} />
      <Path d="M10.5 5.4V14.6M5.9 10H15.1" stroke={Colors.white} strokeWidth={2} strokeLinecap="round" />
    </Drawing>
  );
}

/** The game's emblem: "VS", cut out of a badge. */
export const NftBattleIcon = (props: IconProps) => (
  <Drawing box={[18, 19]} {...props}>
    <Path
      fillRule="evenodd"
      fill={Colors.white}
      d={
        'M1.4 0H12.6L18 5.4V17.6Q18 19 16.6 19H5.4L0 13.6V1.4Q0 0 1.4 0Z' +
        'M2.6 5.6L5.2 13.4H7L9.5 5.6H7.7L6.1 11L4.4 5.6Z' +
        'M15.4 7.4V5.6H12.2Q9.9 5.6 9.9 7.8Q9.9 9.9 12 10.2L13.1 10.4Q13.8 10.5 13.8 11.1Q13.8 11.7 13 11.7H9.9V13.4' +
        'H13.2Q15.6 13.4 15.6 11Q15.6 9 13.6 8.7L12.4 8.5Q11.7 8.4 11.7 7.9Q11.7 7.4 12.4 7.4Z'
      }
    />
  </Drawing>
);

/** Share. */
export const UploadIcon = (props: IconProps) => (
  <Drawing box={[24, 24]} {...props}>
    <Path
      d="M4 14V18.5Q4 20.5 6 20.5H18Q20 20.5 20 18.5V14M12 15.5V3.8M7.4 8.2L12 3.6L16.6 8.2"
      stroke={Colors.white}
      strokeWidth={2.016}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Drawing>
);

/** Stands over what has gone wrong. */
export function WarningIcon(props: IconProps) {
  // One gradient serves both the triangle and its outline. It is measured by the shape without its
  // stroke, so the colours of the two meet without a seam. The stroke of 9 with round joins is
  // what rounds the corners: it adds 4.5 units on each side, which takes the tip from 10 up to
  // 5.5.
  const face = useId();
  return (
    <Drawing box={[53, 53]} {...props}>
      <Defs>
        <Shade id={face} colors={['#7B1E5C', '#FF0D75']} isAcross />
      </Defs>
      <Path
        d="M26.5 10L45 42.5H8Z"
        fill={`url(#${face})`}
        stroke={`url(#${face})`}
        strokeWidth={9}
        strokeLinejoin="round"
      />
      <Path d="M26.5 20V30.5" stroke={Colors.white} strokeWidth={4.4} strokeLinecap="round" />
      <Circle cx={26.5} cy={38.4} r={2.7} fill={Colors.white} />
    </Drawing>
  );
}

/**
 * The keys are the names that `isRarity` accepts, so an entry added here is accepted and can be
 * drawn at once. The plaque has a fixed width, which limits `gems`.
 */
const rarities = {
  common: { colors: ['#E8ECF8', '#8E96B5'], gems: 1 },
  rare: { colors: ['#9FE8FF', '#2A7BFF'], gems: 2 },
  epic: { colors: ['#FFB8F2', '#A52BFF'], gems: 3 },
};

/**
 * Lets a caller with a loose string reach RarityDrawing, which looks up its key without a
 * fallback. A missing rarity gives false, and so does "Rare", as case counts.
 */
export const isRarity = (rarity: string | undefined): rarity is keyof typeof rarities =>
  rarity !== undefined && rarity in rarities;

/** A plaque with one, two or three gems. */
export function RarityDrawing({ rarity, ...props }: IconProps & { rarity: keyof typeof rarities }) {
  const gem = useId();
  const { colors, gems } = rarities[rarity];
  const draw = (index: number): ReactNode => {
    // Centres the row on 28, half the plaque's width, with 14 from gem to gem. One gem stands at
    // 28, two at 21 and 35, three at 14, 28 and 42.
    const x = 28 + (index - (gems - 1) / 2) * 14;
    return (
      <G key={index} transform={`translate(${x} 14)`}>
        <Path d="M-6 -2L-3.4 -6H3.4L6 -2L0 7Z" fill={`url(#${gem})`} />
        <Path
          d="M-6 -2H6M-2.4 -2L0 7L2.4 -2L0 -6Z"
          stroke={Colors.white}
          strokeOpacity={0.55}
          strokeWidth={0.8}
        />
      </G>
    );
  };
  // The border and the gems share one gradient, yet each shape runs through its full range,
  // because a gradient is measured by the shape it paints.
  return (
    <Drawing box={[56, 28]} {...props}>
      <Defs>
        <Shade id={gem} colors={colors} />
      </Defs>
      <Path
        d="M4 0.75H47L55.25 9V24Q55.25 27.25 52 27.25H9L0.75 19V4Q0.75 0.75 4 0.75Z"
        fill="rgba(10, 5, 28, 0.72)"
        stroke={`url(#${gem})`}
        strokeWidth={1.5}
      />
      {Array.from({ length: gems }, (_, index) => draw(index))}
    </Drawing>
  );
}

/** The plate behind the steps, deeper in its middle, fading out at both ends. */
export function StepsLowerBar(props: SvgProps) {
  const [fill, edge] = [useId(), useId()];
  // Four stops make a level middle: the opacity climbs from 0 to `strength` at 0.3, holds until
  // 0.7 and falls back to 0. With no coordinates given, a linear gradient runs from left to right.
  const fade = (id: string, strength: number) => (
    <LinearGradient id={id}>
      {[0, strength, strength, 0].map((opacity, index) => (
        <Stop key={index} offset={[0, 0.3, 0.7, 1][index]} stopColor={Colors.white} stopOpacity={opacity} />
      ))}
    </LinearGradient>
  );
  // `none` lets the plate stretch to the size of its parent, as RivalsStatsBubble does with 100%
  // both ways.
  return (
    <ScalableSvg size={[125, 47]} preserveAspectRatio="none" {...props}>
      <Defs>
        {fade(fill, 0.12)}
        {fade(edge, 0.35)}
      </Defs>
      <Path
        d="M0 2H26C34 2 35 9 43 9H82C90 9 91 2 99 2H125V36H104L96 45H29L21 36H0Z"
        fill={`url(#${fill})`}
        stroke={`url(#${edge})`}
        strokeWidth={0.7}
      />
    </ScalableSvg>
  );
}

/** An arrow that points from one level to the next. */
export function LevelArrow(props: IconProps) {
  // The tail starts clear and the head is full white. The whole is then dimmed to 0.1, which a
  // caller can replace, as the props come later.
  const white = useId();
  return (
    <Drawing box={[205, 13]} opacity={0.1} {...props}>
      <Defs>
        <Shade id={white} colors={['rgba(255, 255, 255, 0)', Colors.white]} isAcross />
      </Defs>
      <Path
        d="M0 6.5A5.3 5.3 0 0 1 10.5 5.5H195V0.75L205 6.5L195 12.25V7.5H10.5A5.3 5.3 0 0 1 0 6.5Z"
        fill={`url(#${white})`}
      />
    </Drawing>
  );
}
