/*
 * Draws a small chip whose icon and label name the list's look, detailed unless compact is asked
 * for. Both icons repeat the same row of three rectangles at different offsets, so a change to the
 * row alters both of them.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const messages = {
  compact: {
    id: 'MultichainPortfolio.components.Portfolio.SectionHeader.Button.compact',
    defaultMessage: 'Compact',
  },
  detailed: {
    id: 'MultichainPortfolio.components.Portfolio.SectionHeader.Button.detailed',
    defaultMessage: 'Detailed',
  },
};

/** Names the look of the list below. There is only one so far, so it takes no taps. */
export const Button = ({ compact = false }: { compact?: boolean }) => (
  <View style={styles.chip}>
    <View style={styles.icon}>{compact ? <CompactIcon /> : <DetailedIcon />}</View>
    <TextStyles.Footnote>
      <FormattedMessage {...(compact ? messages.compact : messages.detailed)} />
    </TextStyles.Footnote>
  </View>
);

/**
 * Rows 4 high start at 0, 5 and 10, which leaves gaps of 1 and ends at 14, the height of the
 * canvas.
 */
const CompactIcon = () => (
  <ScalableSvg size={[16, 14]}>
    {[0, 5, 10].map((top) => (
      <Row key={top} top={top} width={16} height={4} />
    ))}
  </ScalableSvg>
);

/**
 * Rows 8 high start at 0 and 10, which leaves a gap of 2 and ends at 18, again the height of the
 * canvas.
 */
const DetailedIcon = () => (
  <ScalableSvg size={[20, 18]}>
    {[0, 10].map((top) => (
      <Row key={top} top={top} width={20} height={8} />
    ))}
  </ScalableSvg>
);

/** A faint bar with a bullet and a line. */
const Row = ({ top, width, height }: Record<'top' | 'width' | 'height', number>) => {
  // With top 10, width 20 and height 8, the middle is 14 and the bullet is 4 wide, from x 2 to 6
  // and y 12 to 16. The line then runs from x 8 to 18, centred on the same middle.
  const middle = top + height / 2;
  const bullet = height / 2;
  return (
    <>
      <Rect y={top} width={width} height={height} rx={height / 3} fill={Colors.white30} />
      <Rect
        x={height / 4}
        y={middle - bullet / 2}
        width={bullet}
        height={bullet}
        rx={bullet / 2}
        fill={Colors.white}
      />
      <Rect
        x={height / 4 + bullet + 2}
        y={middle - 0.75}
        width={width / 2}
        height={1.5}
        rx={0.75}
        fill={Colors.white}
      />
    </>
  );
};

/**
 * The icon box has a fixed size, so the label starts at the same place whichever icon is inside.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(4),
    paddingHorizontal: rem(8),
    borderRadius: rem(10),
    backgroundColor: Colors.white10,
  },
  icon: { width: rem(20), height: rem(20), alignItems: 'center', justifyContent: 'center' },
});
