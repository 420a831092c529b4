/*
 * Shows a note with the NEAR logo about where tokens may be sent. Two independent flags give four
 * variants: isMeta chooses the wording of the caption, while extended chooses its text style and
 * adds a footer. The box is the same touchable in each case, enabled only when there is a handler.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import nearLogo from 'assets/images/portfolio/near_logo.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/**
 * The metaCaption replaces the caption and is not added to it, so its opening sentence repeats the
 * one there. A change to that sentence has to be made in both.
 */
const messages = {
  caption: {
    id: 'Portfolio.components.FT.NearLabel.caption',
    defaultMessage: 'Only send tokens to NEAR wallet addresses.{br}Otherwise you may lose the assets!',
  },
  metaCaption: {
    id: 'Portfolio.components.FT.NearLabel.metaCaption',
    defaultMessage:
      'Only send tokens to NEAR wallet addresses. Some exchanges, like ByBit, may not recognize this transfer. Check the receiving wallet’s requirements before proceeding. Sending your tokens may result in a permanent loss of funds.',
  },
  footer: {
    id: 'Portfolio.components.FT.NearLabel.footer',
    defaultMessage:
      'Double check the accuracy of the address you are sending it to. Once sent, money cannot be refunded.',
  },
};

interface Props {
  /**
   * Without a handler the role is left undefined and touches are disabled, so the note is not
   * announced as a button.
   */
  onPress?: () => void;
  /** Adds that exchanges may miss a relayed transfer. */
  isMeta?: boolean;
  /** Adds that nothing can be taken back. */
  extended?: boolean;
}

export function NearLabel({ onPress, isMeta = false, extended = false }: Props) {
  // Built ahead of the layout because both branches show it: as a callout above the footer, or
  // alone as a footnote. Each branch has its own test id, so the heading id exists only in the
  // extended form.
  const caption = <FormattedMessage {...(isMeta ? messages.metaCaption : messages.caption)} />;
  return (
    <TouchableOpacity
      role={onPress && 'button'}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      style={styles.box}
      testID={sendScreen.nearLabel}
    >
      <FastImage source={nearLogo} aria-hidden style={styles.logo} testID={sendScreen.nearIcon} />
      <View style={styles.texts}>
        {extended ? (
          <>
            <TextStyles.CalloutM testID={sendScreen.nearHeading}>{caption}</TextStyles.CalloutM>
            <TextStyles.Footnote testID={sendScreen.nearExtendedCaption}>
              <FormattedMessage {...messages.footer} />
            </TextStyles.Footnote>
          </>
        ) : (
          <TextStyles.Footnote testID={sendScreen.nearCaption}>{caption}</TextStyles.Footnote>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The flex on the texts limits them to the width left beside the logo, which makes long captions
 * wrap.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(12),
    backgroundColor: Colors.darkPurple,
  },
  logo: { width: rem(20), height: rem(20), borderRadius: rem(10), overflow: 'hidden' },
  texts: { flex: 1, gap: rem(8) },
});
