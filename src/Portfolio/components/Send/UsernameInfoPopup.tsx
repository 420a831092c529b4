/*
 * Explains in an `InfoCard` to whom ROZIV can be sent: by username, by named account or by plain
 * address. It holds text alone, with no picture and no state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { InfoCard } from './InfoCard';

/**
 * The description is a single message with `{br}` between its paragraphs, so a translation has to
 * carry these placeholders as well.
 */
const messages = {
  header: { id: 'Portfolio.components.Send.UsernameInfoPopup.header', defaultMessage: 'Sending ROZIV' },
  title: { id: 'Portfolio.components.Send.UsernameInfoPopup.title', defaultMessage: 'Ravovozod usernames' },
  description: {
    id: 'Portfolio.components.Send.UsernameInfoPopup.description',
    defaultMessage:
      'You can send ROZIV to any other Roziv Wallet user. The easiest way to do this is to use their Ravovozod usernames{br}{br}You can find your contacts’ usernames in your Ravovozod app.{br}{br}You can also send ROZIV to any named Near address (like “account.near”) or un-named Near addresses (long strings of letters and numbers).{br}{br}Type the name and search from your keyboard',
  },
};

/**
 * There is no button of its own as in `TransferInfoPopup`; the reader leaves by the control of the
 * card, which gets `close`.
 */
export const UsernameInfoPopup = ({ close }: PopupBodyProps) => (
  <InfoCard close={close}>
    <TextStyles.CalloutL testID={sendScreen.infoHeader}>
      <FormattedMessage {...messages.header} />
    </TextStyles.CalloutL>
    <TextStyles.TitleL role="heading" style={styles.title} testID={sendScreen.infoTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM testID={sendScreen.infoSubTitle}>
      <FormattedMessage {...messages.description} />
    </TextStyles.BodyM>
  </InfoCard>
);

/**
 * Only the colour is set here. Spacing and scrolling come from `InfoCard`.
 */
const styles = StyleSheet.create({ title: { color: Colors.pink } });
