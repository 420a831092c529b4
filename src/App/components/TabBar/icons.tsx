/*
 * Draws the tab bar's icons as SVG components that take a `color` and children. Three factories
 * bind a size and path data when the module loads and return the component, while two icons of
 * mixed or rectangular shapes are written out. Children are rendered inside the same SVG as the
 * shapes, because a `url(#id)` colour is looked up within its own SVG root.
 */
import { G, Path, Rect, type SvgProps } from 'react-native-svg';
import { tabIconsAtRest } from 'assets/lottie/tabIconsAtRest';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

// Each icon is drawn in `color`, which may name a gradient among its children.

const JAR =
  'M6.5 0H17.5A1.3 1.3 0 0 1 17.5 2.6H6.5A1.3 1.3 0 0 1 6.5 0Z' +
  'M8 4.2H16A7 7 0 0 1 23 11.2V17A7 7 0 0 1 16 24H8A7 7 0 0 1 1 17V11.2A7 7 0 0 1 8 4.2Z' +
  'M8 6.4A4.8 4.8 0 0 0 3.2 11.2V17A4.8 4.8 0 0 0 8 21.8H16A4.8 4.8 0 0 0 20.8 17V11.2A4.8 4.8 0 0 0 16 6.4Z';
/**
 * Stands in the jar's hollow with a gap of 1.6: the hollow starts at x 3.2 and ends at y 21.8, the
 * wave at 4.8 and 20.2. Under the even-odd rule it is filled, lying within three outlines, while
 * the hollow lies within two.
 */
const WAVE = 'M4.8 13.4Q8.4 10.8 12 13.4T19.2 13.4V17A3.2 3.2 0 0 1 16 20.2H8A3.2 3.2 0 0 1 4.8 17Z';
const GIFT =
  'M12 5C10 5 6.4 4.7 6.4 2.2C6.4 -0.8 11 -0.9 12 3.2C13 -0.9 17.6 -0.8 17.6 2.2C17.6 4.7 14 5 12 5Z' +
  'M3.2 5.8H20.8A1.7 1.7 0 0 1 22.5 7.5V8.7A1.7 1.7 0 0 1 20.8 10.4H3.2A1.7 1.7 0 0 1 1.5 8.7V7.5A1.7 1.7 0 0 1 3.2 5.8Z' +
  'M3 11.8H21V21A3 3 0 0 1 18 24H6A3 3 0 0 1 3 21Z' +
  'M12 21.6C18.6 17.6 14.9 12.4 12 15.8C9.1 12.4 5.4 17.6 12 21.6Z';
const WALLET =
  'M4.4 1.5H19A1.1 1.1 0 0 1 19 3.7H4.4A1.1 1.1 0 0 0 4.4 5.9H20.5A3 3 0 0 1 23.5 8.9V19.5A3 3 0 0 1 20.5 22.5' +
  'H4.5A4 4 0 0 1 0.5 18.5V5.4A3.9 3.9 0 0 1 4.4 1.5ZM18 12.4A1.8 1.8 0 1 0 18 16A1.8 1.8 0 1 0 18 12.4Z';
/** One of the mark's two links, about its centre, as the tabs' animations draw it. */
const LINK =
  'M-1.46 -10.31Q0 -11.96 1.46 -10.31L9.11 -1.65Q10.57 0 9.11 1.65' +
  'L1.46 10.31Q0 11.96 -1.46 10.31L-9.11 1.65Q-10.57 0 -9.11 -1.65ZM0 -8.03L-7.1 0L0 8.03L7.1 0Z';

/**
 * The inner outline of LINK runs against the outer one, so the default nonzero rule leaves the
 * hole open without a `fillRule`. Turning one of them round would fill it.
 */
const Mark = ({ color, transform }: Pick<SvgProps, 'color' | 'transform'>) => (
  <G fill={color} transform={transform}>
    <Path d={LINK} transform="translate(-5.2)" />
    <Path d={LINK} transform="translate(5.2)" />
  </G>
);

const createMark = (size: [number, number]) =>
  function MarkIcon({ color, children }: SvgProps) {
    return (
      <ScalableSvg size={size} viewBox="-16.4 -11.8 32.8 23.6">
        {children}
        <Mark color={color} />
      </ScalableSvg>
    );
  };

/** The path stands in a square of 24, whose sides a narrower icon cuts off. */
const createIcon = (size: [number, number], path: string) =>
  function TabIcon({ color, children }: SvgProps) {
    // `slice` scales by the larger ratio. For 21 by 24 that is 24/24 = 1, so 1.5 units go from
    // either side and 1.5 to 22.5 remains, just the width of GIFT. The default `meet` would shrink
    // the drawing to 21/24.
    return (
      <ScalableSvg size={size} viewBox="0 0 24 24" preserveAspectRatio="xMidYMid slice">
        {children}
        <Path d={path} fill={color} fillRule="evenodd" />
      </ScalableSvg>
    );
  };

export const HomeIcon = createMark([28, 21]);
export const HomeIconV2 = createMark([25, 18]);
export const GrowIcon = createIcon([23, 24], JAR + WAVE);
export const RewardsIcon = createIcon([21, 24], GIFT);
export const RewardsIconV2 = createIcon([17, 18], GIFT);
export const PortfolioIcon = createIcon([24, 24], WALLET);
export const PortfolioIconV2 = createIcon([19, 19], WALLET);

/**
 * The mark is scaled about its own centre and then moved to (12, 14.1), the middle of the jar's
 * hollow, which spans 3.2 to 20.8 across and 6.4 to 21.8 down.
 */
export const GrowIconV2 = ({ color, children }: SvgProps) => (
  <ScalableSvg size={[18, 18]} viewBox="0 0 24 24">
    {children}
    <Path d={JAR} fill={color} fillRule="evenodd" />
    <Mark color={color} transform="translate(12 14.1) scale(0.45)" />
  </ScalableSvg>
);

export const PlayHubIcon = ({ color, children }: SvgProps) => (
  <ScalableSvg size={[20, 20]}>
    {children}
    <G fill={color}>
      <Rect x={0.83} y={0.83} width={5.83} height={8.33} rx={1.67} />
      <Rect x={8.33} y={0.83} width={10.83} height={8.33} rx={1.67} />
      <Rect x={0.83} y={10.83} width={9.17} height={8.33} rx={1.67} />
      <Rect x={11.67} y={10.83} width={7.5} height={8.33} rx={1.67} />
    </G>
  </ScalableSvg>
);

/** As an animation begins and ends, and as large. */
const createRestingIcon = (paths: readonly string[]) =>
  function RestingIcon({ color, children }: SvgProps) {
    // The path doubles as the React key, so one icon's list must not hold the same path twice.
    return (
      <ScalableSvg size={[32, 32]} viewBox="0 0 42 42">
        {children}
        {paths.map((path) => (
          <Path key={path} d={path} fill={color} />
        ))}
      </ScalableSvg>
    );
  };

export const RestingHome = createRestingIcon(tabIconsAtRest.tabHome);
export const RestingPortfolio = createRestingIcon(tabIconsAtRest.tabPortfolio);
export const RestingGrow = createRestingIcon(tabIconsAtRest.tabGrow);
export const RestingRewards = createRestingIcon(tabIconsAtRest.tabRewards);
export const RestingPlayHub = createRestingIcon(tabIconsAtRest.tabPlayHub);
export const NftBattleIcon = createRestingIcon(tabIconsAtRest.tabHero);
