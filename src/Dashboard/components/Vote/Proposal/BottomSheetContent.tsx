import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { openWebPage } from 'src/shared/links/openWebPage';
import type { PollRecord } from '../../../store/polls/records';
import { HtmlText } from './HtmlText';

const messages = {
  title: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.title',
    defaultMessage: 'Proposal Summary',
  },
  link: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.link',
    defaultMessage: 'Please read the full proposal here',
  },
  action: {
    id: 'Dashboard.components.Vote.Proposal.BottomSheetContent.action',
    defaultMessage: 'I’ve read everything',
  },
};

interface Props {
  poll: PollRecord;
  onClose: () => void;
}

export const BottomSheetContent = ({ poll, onClose }: Props) => (
  <View style={styles.content}>
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <HtmlText html={poll.proposal ?? ''} />
    <TextStyles.BodyM role="link" onPress={() => openWebPage(poll.proposal_link)} style={styles.link}>
      <FormattedMessage {...messages.link} />
    </TextStyles.BodyM>
    <Button color={ButtonColor.WHITE} onPress={onClose} style={styles.button}>
      <FormattedMessage {...messages.action} />
    </Button>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: rem(16) },
  title: { marginBottom: rem(16) },
  link: { color: Colors.white80, textDecorationLine: 'underline' },
  button: { marginTop: rem(32) },
});
