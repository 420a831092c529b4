/*
 * Explains blockchain fees in a card, with a help link set inside the sentence. The wording is
 * fixed except for a last paragraph, which depends on the current fee values. The close callback
 * passes straight through to InfoCard, and nothing is kept in state here.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { sendSummary } from 'src/shared/testIds';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useFeeValue } from '../../hooks/Send/useFeeValue';
import { HelpLink } from '../Send/HelpLink';
import { InfoCard } from '../Send/InfoCard';

/**
 * Translations must keep the supportLink placeholder under this name, because it is matched with
 * the key in the values given below.
 */
const messages = {
  header: { id: 'Portfolio.components.FT.FeeInfoPopup.header', defaultMessage: 'Sending ROZIV' },
  title: { id: 'Portfolio.components.FT.FeeInfoPopup.title', defaultMessage: 'Blockchain fees' },
  description: {
    id: 'Portfolio.components.FT.FeeInfoPopup.description',
    defaultMessage:
      'Blockchain transactions require a fee that funds the operation of the network. This is also known as a gas fee, which must be paid in the native coin of the blockchain. In our case, this is NEAR.{br}{br}We pre-funded your account with enough NEAR for the first 20-100 transactions. These are on us. We’re looking for ways to make gas paid in ROZIV, but it’s not done yet.{br}{br}We will notify you if you can’t complete a transaction because you’ve run out of NEAR. If this happens, you can follow the guidance {supportLink} to top it up.',
  },
  link: { id: 'Portfolio.components.FT.FeeInfoPopup.link', defaultMessage: 'here' },
  additional: {
    id: 'Portfolio.components.FT.FeeInfoPopup.additional',
    defaultMessage:
      '{br}{br}This is the fee to conduct an on-blockchain transaction from one account to another, however for the time being on-blockchain fees for adding tokens to grow jars are kept at zero.',
  },
};

export function FeeInfoPopup({ close }: PopupBodyProps) {
  // The last paragraph appears when either part of the fee is above zero: a rate of 0 with a fixed
  // part of 5 shows it, while 0 and 0 leave it out.
  const { rate, fixed } = useFeeValue();
  // The message is split into parts around this element, and the key identifies it among them. The
  // links hook is called inside the expression, so the element has to be built on every render and
  // never behind a condition.
  const supportLink = (
    <HelpLink key="link" url={useInternalLinks().sendSupportLink}>
      <FormattedMessage {...messages.link} />
    </HelpLink>
  );
  // The additional message sits in the same text element as the description, so it continues that
  // text and relies on its own leading breaks for the gap.
  return (
    <InfoCard close={close}>
      <TextStyles.CalloutL testID={sendSummary.header}>
        <FormattedMessage {...messages.header} />
      </TextStyles.CalloutL>
      <TextStyles.TitleL role="heading" style={styles.title} testID={sendSummary.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyM testID={sendSummary.subtitle}>
        <FormattedMessage {...messages.description} values={{ supportLink }} />
        {(fixed > 0 || rate > 0) && <FormattedMessage {...messages.additional} />}
      </TextStyles.BodyM>
    </InfoCard>
  );
}

const styles = StyleSheet.create({ title: { color: Colors.pink } });
