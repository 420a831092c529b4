/*
 * Draws the gradient ground that the notices share, in a plain and an amber form. `AmberBand`
 * fixes the colours and their direction and leaves style and children to the caller.
 * `AmberMessage` sets a formatted message on it, in which `bold` renders what stands between the
 * `<Bold>` tags.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient, type LinearGradientProps } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from '../../chunk';

interface BandProps extends Pick<LinearGradientProps, 'colors' | 'start' | 'end'> {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The coloured ground of a notice. Its last 10 points lie over the widget's card. */
export const Band = ({ style, ...props }: BandProps) => (
  <LinearGradient {...props} style={[styles.band, style]} />
);

export const AmberBand = (props: Pick<BandProps, 'style' | 'children'>) => (
  <Band {...props} colors={['rgb(247, 207, 81)', 'rgb(229, 170, 54)']} start={leftMiddle} end={rightMiddle} />
);

const bold = chunk(TextStyles.CalloutM, { color: Colors.darkPurple });

/** A sentence on amber that begins with its point in bold. */
export const AmberMessage = (message: MessageDescriptor) => (
  <AmberBand>
    <TextStyles.Footnote style={styles.dark}>
      <FormattedMessage {...message} values={{ Bold: bold }} />
    </TextStyles.Footnote>
  </AmberBand>
);

/**
 * The bottom padding is 18 against 8 at the top because 10 of it lie over the card: 18 - 10 leaves
 * 8 in sight, so the text looks centred.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: rem(16), paddingTop: rem(8), paddingBottom: rem(18) },
  dark: { color: Colors.darkPurple },
});
