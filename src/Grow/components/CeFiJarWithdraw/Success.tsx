/*
 * Tells the user that the jar has been emptied, with an animation, the transferred amount if it is
 * known, and a button that hands control back through onClose.
 */
import { FormattedMessage } from 'react-intl';
import { imageFolders } from 'assets/lottie/imageFolders';
import { thumbsUpWithConfettiAnimation } from 'assets/lottie/thumbsUpWithConfetti';
import { Animation } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import type { Tokens } from 'src/utils/decimal';
import { Completion } from '../shared/Completion';
import { Withdrawn } from './Withdrawn';

const messages = {
  header: { id: 'Grow.components.CeFiJarWithdraw.Success.header', defaultMessage: 'The Jar is now empty' },
  heading: {
    id: 'Grow.components.CeFiJarWithdraw.Success.heading',
    defaultMessage: 'Your $ROZIV will appear in your Available Balance. It usually takes a few minutes.',
  },
  close: { id: 'Grow.components.CeFiJarWithdraw.Success.close', defaultMessage: 'Take me to my Jars' },
};

/** The amount is empty when the server has not told it. */
export function Success({ amount, onClose }: { amount: Tokens; onClose: () => void }) {
  // A square of nine tenths of the frame's width: 360 gives 324. It follows the frame when that is
  // resized.
  const side = 0.9 * useFrameSize().width;
  const picture = (
    <Animation
      source={thumbsUpWithConfettiAnimation}
      images={imageFolders.thumbsUpWithConfetti}
      autoPlay
      style={{ width: side, height: side }}
    />
  );
  // The double negation turns an empty amount into false, which React skips; a bare empty string
  // would itself be passed on as a child.
  return (
    <Completion
      picture={picture}
      title={<FormattedMessage {...messages.header} />}
      heading={messages.heading}
      action={messages.close}
      onClose={onClose}
    >
      {!!amount && <Withdrawn amount={amount} />}
    </Completion>
  );
}
