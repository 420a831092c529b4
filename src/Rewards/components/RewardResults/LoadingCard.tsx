/*
 * Shows the prize's picture above a heading while the draw is being decided, built from the frame,
 * gradient and panel in `parts`.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FadingPanel, PURPLE, diagonal, resultLooks } from './parts';

const messages = {
  header: {
    id: 'Rewards.components.RewardResults.LoadingCard.header',
    defaultMessage: 'We’re looking for the winners',
  },
};

export const LoadingCard = ({ imageUrl }: { imageUrl: string }) => (
  <LinearGradient colors={PURPLE} {...diagonal} style={resultLooks.frame}>
    <FastImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
    <FadingPanel style={styles.panel}>
      <TextStyles.TitleM role="heading" style={resultLooks.title}>
        <FormattedMessage {...messages.header} />
      </TextStyles.TitleM>
    </FadingPanel>
  </LinearGradient>
);

/**
 * This picture is taller than the shared one of 210. The padding of 24 replaces the panel's own
 * 16, because `FadingPanel` applies the given style last.
 */
const styles = StyleSheet.create({
  picture: { height: rem(270) },
  panel: { padding: rem(24) },
});
