import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { openWebPage } from 'src/shared/links/openWebPage';
import { HtmlText } from './HtmlText';

interface Props {
  messages: Record<'title' | 'link' | 'action', MessageDescriptor>;
  /** The summary, in HTML. */
  content?: string;
  hasBoldWords?: boolean;
  /** The address of the full text. */
  link?: string;
  /** The user has confirmed to have read it. */
  onClose: () => void;
}

export const ProposalText = ({ messages, content = '', hasBoldWords, link, onClose }: Props) => (
  <View style={styles.content}>
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <HtmlText html={content} hasBoldWords={hasBoldWords} />
    <TextStyles.BodyM role="link" onPress={() => openWebPage(link)} style={styles.link}>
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
