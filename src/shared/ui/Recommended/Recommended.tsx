/*
 * Draws a fading strip with the word "Recommended" between two sparkles, the second one mirrored.
 * Callers can pass view props and add to its style, but the gradient's colours stay fixed because
 * they are set after the props.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type ViewProps } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { transferScreen } from 'src/shared/testIds';
import { Shine } from './Shine';

const messages = {
  title: { id: 'shared.ui.Recommended.Recommended.title', defaultMessage: 'Recommended' },
};

/** Stands above the recommended option and tucks under it. */
export const Recommended = ({ style, ...props }: ViewProps) => (
  <LinearGradient {...props} colors={[Colors.white5, 'rgba(255, 255, 255, 0)']} style={[styles.strip, style]}>
    <Shine />
    <TextStyles.CalloutM style={styles.title} testID={transferScreen.recommendedTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <Shine isMirrored />
  </LinearGradient>
);

/**
 * The next sibling slides 16 units over the strip. Of the 24 below the title 8 remain in sight, as
 * many as above it, so change both bottom values together.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    paddingTop: rem(8),
    paddingBottom: rem(24),
    marginHorizontal: rem(12),
    marginBottom: rem(-16),
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
  },
  title: { color: Colors.white80 },
});
