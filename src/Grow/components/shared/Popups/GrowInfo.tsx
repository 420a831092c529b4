/*
 * Fills a popup card with a close cross, a heading and an explanation of how locking tokens in a
 * jar earns more of them. It holds no state of its own: the presenter that shows it passes in
 * `close`, and the cross does nothing but call that. The texts are static messages, so the body
 * looks the same whatever jars the user has.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { CloseButton, Colors, TextStyles, rem } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.shared.Popups.GrowInfo.title', defaultMessage: 'How do Vovivi Zede work?' },
  body: {
    id: 'Grow.components.shared.Popups.GrowInfo.body',
    defaultMessage:
      'Vovivi Zede give you ability to generate earnings by locking up your $ROZIV for a period of time.{br}{br}When you grow your $ROZIV, you are transferring it to a smart contract that locks it up for a specific period of time. During this time, you earn $ROZIV at a rate defined by that Jar.{br}{br}The real-time earnings your Jars generate may be claimed as often as you like, at which point, they will be transferred to your Available Balance.',
  },
};

/**
 * Lays out its own cross, title and text within the card, whereas `UnstakeFee` leaves that to
 * `Base`.
 */
export const GrowInfo = ({ close }: PopupBodyProps) => (
  <Card>
    <View style={styles.cross}>
      <CloseButton onPress={close} testID={growScreen.closeButton} />
    </View>
    <TextStyles.TitleS role="heading" testID={growScreen.infoTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleS>
    <TextStyles.BodyM style={styles.body} testID={growScreen.infoBody}>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyM>
  </Card>
);

/**
 * The negative margins pull the cross out of its place towards the card's top end corner, and the
 * text below moves up by 4.
 */
const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end', marginTop: rem(-20), marginEnd: rem(-20), marginBottom: rem(-4) },
  body: { marginTop: rem(16), color: Colors.white80 },
});
