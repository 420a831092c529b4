/*
 * Draws the white vector icons and the logo of the swap screens as react-native-svg paths inside a
 * `ScalableSvg`, which gets each drawing's width and height as `size`. Outlined shapes share one
 * set of stroke attributes, and the two arrows share one rule for looking disabled. Where an icon
 * takes props, they are spread last, so a caller can override the defaults set here.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * Without `fill: 'none'` SVG would fill the open lines with black. The width is left out, so each
 * path gives its own.
 */
const stroke = { fill: 'none', stroke: '#fff', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const LockIcon = (props: SvgProps) => (
  <ScalableSvg size={[8, 13]} opacity={0.6} {...props}>
    <Path d="M2 5.5V3.5a2 2 0 0 1 4 0v2" strokeWidth={1.2} {...stroke} />
    <Path d="M1.4 5.5h5.2a1 1 0 0 1 1 1v4.1a1 1 0 0 1-1 1H1.4a1 1 0 0 1-1-1V6.5a1 1 0 0 1 1-1Z" fill="#fff" />
  </ScalableSvg>
);

interface ArrowProps extends SvgProps {
  isEnabled: boolean;
}

/**
 * Changes the look only: 1 when enabled, 0.3 when not. Blocking the press is up to whoever wraps
 * the arrow.
 */
const fading = (isEnabled: boolean) => ({ opacity: isEnabled ? 1 : 0.3 });

/**
 * `isEnabled` is taken out so that it doesn't reach the SVG as an unknown prop. An `opacity` among
 * the other props beats the fading.
 */
export const LeftArrowIcon = ({ isEnabled, ...props }: ArrowProps) => (
  <ScalableSvg size={[11, 18]} {...fading(isEnabled)} {...props}>
    <Path d="M9.5 1.5 2 9l7.5 7.5" strokeWidth={2} {...stroke} />
  </ScalableSvg>
);

export const RightArrowIcon = ({ isEnabled, ...props }: ArrowProps) => (
  <ScalableSvg size={[11, 18]} {...fading(isEnabled)} {...props}>
    <Path d="M1.5 1.5 9 9l-7.5 7.5" strokeWidth={2} {...stroke} />
  </ScalableSvg>
);

export const ShareIcon = (props: SvgProps) => (
  <ScalableSvg size={[19, 23]} {...props}>
    <Path d="M9.5 14V1.5M5.5 5.3l4-3.8 4 3.8" strokeWidth={1.7} {...stroke} />
    <Path
      d="M6 9H3.5A1.5 1.5 0 0 0 2 10.5v9A1.5 1.5 0 0 0 3.5 21h12a1.5 1.5 0 0 0 1.5-1.5v-9A1.5 1.5 0 0 0 15.5 9H13"
      strokeWidth={1.7}
      {...stroke}
    />
  </ScalableSvg>
);

export const ReloadIcon = () => (
  <ScalableSvg size={[21, 23]}>
    <Path d="M18.5 12.5a8 8 0 1 1-2.8-6.1L18.5 9" strokeWidth={1.7} {...stroke} />
    <Path d="M18.5 4v5h-5" strokeWidth={1.7} {...stroke} />
  </ScalableSvg>
);

/** The mark of the exchange behind the swaps. */
export const RefFinanceLogo = () => (
  <ScalableSvg size={[88, 24]} aria-label="Ref Finance">
    <Path d="M2 12a10 10 0 0 1 17-7.1l-2.8 2.8A6 6 0 0 0 6 12Z" fill="#fff" />
    <Path d="M22 12a10 10 0 0 1-17 7.1l2.8-2.8A6 6 0 0 0 18 12Z" fill="#fff" opacity={0.6} />
    <Path
      d="M32 18V6h5.2a3.6 3.6 0 0 1 .9 7.1L41.5 18M32 13h5M55 6h-8v12h8M47 12h6.5M61 18V6h8M61 12h6.5"
      strokeWidth={2.2}
      {...stroke}
    />
  </ScalableSvg>
);
