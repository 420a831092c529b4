/*
 * Congratulates the winner under the prize's picture and offers to share the news as text. The
 * gold block comes after the picture, so its cup is painted over the picture's lower edge.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { shareText } from 'platform/share';
import {
  Button,
  ButtonColor,
  ButtonHPaddingSize,
  Icon,
  IconPosition,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FadingPanel, GoldBlock, resultLooks } from './parts';

const messages = {
  header: { id: 'Rewards.components.RewardResults.WinCard.header', defaultMessage: 'CONGRATULATIONS' },
  heading: { id: 'Rewards.components.RewardResults.WinCard.heading', defaultMessage: 'You’re the winner' },
  action: { id: 'Rewards.components.RewardResults.WinCard.action', defaultMessage: 'Let your friends know' },
  share: {
    id: 'Rewards.components.RewardResults.WinCard.share',
    defaultMessage:
      'Hey, I’ve won 🏆 a Roziv Wallet Reward just by staking! Come and join me in participating in future rewards!',
  },
};

export function WinCard({ imageUrl }: { imageUrl: string }) {
  // Sharing needs a plain string, which `FormattedMessage` can't supply outside the rendered tree.
  const intl = useIntl();
  // A rejected share is ignored and the card stays as it was. Without the `catch` it would surface
  // as an unhandled rejection; `void` marks the promise as deliberately not awaited.
  const share = () => void shareText(intl.formatMessage(messages.share)).catch(() => undefined);

  return (
    <View style={resultLooks.frame}>
      <FastImage source={{ uri: imageUrl }} resizeMode="cover" style={resultLooks.picture} />
      <GoldBlock rise={rem(40)}>
        <FadingPanel>
          <TextStyles.CalloutM style={resultLooks.text}>
            <FormattedMessage {...messages.header} />
          </TextStyles.CalloutM>
          <TextStyles.TitleM role="heading" style={resultLooks.title}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.TitleM>
          <Button
            color={ButtonColor.SEMIWHITE}
            icon={<Icon type={IconType.NAVIGATION_SHARE} />}
            iconPosition={IconPosition.RIGHT}
            hPaddingSize={ButtonHPaddingSize.SMALL}
            onPress={share}
            style={styles.share}
          >
            <FormattedMessage {...messages.action} />
          </Button>
        </FadingPanel>
      </GoldBlock>
    </View>
  );
}

/**
 * Adds to the panel's gap of 4, so the button stands 20 units below the heading.
 */
const styles = StyleSheet.create({
  share: { marginTop: rem(16) },
});
