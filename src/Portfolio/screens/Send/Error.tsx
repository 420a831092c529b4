/*
 * Shows how a transfer ended when it didn't plainly succeed. The error from the route's params is
 * sorted once into known failure or unknown outcome, and that choice picks the title, the
 * description and the picture. The amount and the receiver are repeated below in both cases.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import background from 'assets/images/send/error_background.webp';
import hourglass from 'assets/images/send/hourglass.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import type { ScreenProps } from 'src/shared/navigation/types';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getNearErrorMessage, isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { AmountRow } from '../../components/FT/AmountRow';
import { HelpLink } from '../../components/Send/HelpLink';
import { ResultPage } from '../../components/Send/ResultPage';
import { useToken } from '../../hooks/useTokensData';

const messages = {
  title: { id: 'Portfolio.screens.Send.Error.title', defaultMessage: 'Sending failed' },
  description: { id: 'Portfolio.screens.Send.Error.description', defaultMessage: 'Please try again later' },
  unknownTitle: { id: 'Portfolio.screens.Send.Error.unknownTitle', defaultMessage: 'Not confirmed yet' },
  unknownDescription: {
    id: 'Portfolio.screens.Send.Error.unknownDescription',
    defaultMessage:
      'We can’t tell yet whether this transfer went through. It may still arrive: your balance will show it.',
  },
  action: { id: 'Portfolio.screens.Send.Error.action', defaultMessage: 'Close' },
};

/** A transfer that has failed, or of which nobody knows how it ended. That one is never called failed. */
function ErrorScreen({ route }: ScreenProps<'Error'>) {
  const { account, amount, selectedToken, error } = route.params;
  const token = useToken(selectedToken);
  const { lackOfNearFaqLink } = useInternalLinks();
  const isUnknown = isUnknownOutcome(error);
  // An unknown outcome is settled first, so no message about a failure can replace its text. For a
  // known failure the specific message comes next, and the general one steps in only if that is
  // null or undefined.
  const description = isUnknown
    ? messages.unknownDescription
    : (getNearErrorMessage(error) ?? messages.description);
  // Fills a `Link` tag in a message with a help link around the tagged words. Neither description
  // above has such a tag, so the value matters just for messages from `getNearErrorMessage`. The
  // key is there because the formatted parts end up in a list.
  const Link = (words: ReactNode) => (
    <HelpLink key="link" url={lackOfNearFaqLink}>
      {words}
    </HelpLink>
  );

  return (
    <Animated.View style={[styles.screen, entering]}>
      <ResultPage
        background={background}
        held={
          isUnknown ? <FastImage source={hourglass} style={styles.sign} /> : <ErrorIcon style={styles.sign} />
        }
        headroom={78}
        closeLabel={messages.action}
      >
        <TextStyles.TitleL role="heading" style={styles.title}>
          <FormattedMessage {...(isUnknown ? messages.unknownTitle : messages.title)} />
        </TextStyles.TitleL>
        <TextStyles.BodyM style={styles.description}>
          <FormattedMessage {...description} values={{ Link }} />
        </TextStyles.BodyM>
        <AmountRow transparent token={token} account={account} amount={amount} />
      </ResultPage>
    </Animated.View>
  );
}

/**
 * The local name differs so that the built-in `Error` isn't shadowed in this module.
 */
export { ErrorScreen as Error };

/**
 * With no `to` step, the animation ends at the view's own style: it rises by `rem(24)` and fades
 * in over 500 ms.
 */
const entering = {
  animationName: { from: { opacity: 0, transform: [{ translateY: rem(24) }] } },
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
} as const;

/**
 * Both pictures share one box, so the layout is the same whichever is held.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  sign: { position: 'absolute', top: 0, end: rem(44), width: rem(150), height: rem(147) },
  title: { textAlign: 'center' },
  description: { marginTop: rem(8), textAlign: 'center', color: Colors.white80 },
});
