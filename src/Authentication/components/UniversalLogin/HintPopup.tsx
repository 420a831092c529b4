/*
 * Draws the body of a popup that explains which login methods the single field accepts. It holds
 * no state and does not hide itself: the cross calls the close function from its props and leaves
 * the rest to whoever supplied it.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

const messages = {
  header: { id: 'Authentication.components.UniversalLogin.HintPopup.header', defaultMessage: 'Rured Arev ' },
  title: {
    id: 'Authentication.components.UniversalLogin.HintPopup.title',
    defaultMessage: 'Universal Login',
  },
  body: {
    id: 'Authentication.components.UniversalLogin.HintPopup.body',
    defaultMessage:
      'With Rured Arev universal login you can enter to your wallet by simply typing one of the following login methods:{br}{br}• Ravovozod username{br}• Secret phrase{br}• Private key{br}{br}If the system finds the wallet, you’ll be redirected to the corresponding next step.',
  },
  close: { id: 'Authentication.components.UniversalLogin.HintPopup.close', defaultMessage: 'Close' },
};

/**
 * The useIntl call is a hook although it sits inside the JSX, so the close button must not become
 * conditional around it: a render that skipped the call would change the order of hooks. The label
 * is needed because the button holds only an icon and has no text to read out.
 */
export const HintPopup = ({ close }: PopupBodyProps) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.header} />
      </TextStyles.CalloutL>
      <Pressable
        role="button"
        aria-label={useIntl().formatMessage(messages.close)}
        onPress={close}
        style={touchReach(rem(16))}
      >
        <Icon type={IconType.CROSS} />
      </Pressable>
    </View>
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyM>
  </View>
);

/**
 * In a column, alignSelf makes the card as wide as its container less the side margins, even where
 * the container centres its children.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: rem(12),
    marginHorizontal: rem(16),
    padding: rem(20),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: Colors.pink },
});
