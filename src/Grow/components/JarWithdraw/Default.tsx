/*
 * Asks the user to confirm emptying a jar, showing its size above the terms and a swipe. The kind
 * of swipe is settled on the first render: either the relayed one, drawn by the hook result passed
 * in, or a plain one that calls onWithdraw. The same choice goes down to Withdrawable, so the fees
 * shown match the way of paying.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import type { useJarWithdrawMetaTxn } from '../../hooks/useJarWithdrawMetaTxn';
import type { Jar, JarProduct } from '../../model/records';
import { useMount } from 'src/shared/hooks/useMount';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { jarCreation } from 'src/shared/testIds';
import { Confirmation } from '../shared/Confirmation';
import { GrowTnC } from '../shared/GrowTnC';
import { JarSwipeable } from '../shared/JarSwipeable';
import { Withdrawable } from './Withdrawable';

const messages = {
  heading: {
    id: 'Grow.components.JarWithdraw.Default.heading',
    defaultMessage: 'You are about to empty the amount initially put inside the Jar',
  },
  action: { id: 'Grow.components.JarWithdraw.Default.action', defaultMessage: 'Empty your Jar' },
};

interface Props {
  jar: Jar;
  product: JarProduct;
  /**
   * Called from the plain swipe only; the relayed one works through `relayed`.
   */
  onWithdraw: () => void;
  relayed: ReturnType<typeof useJarWithdrawMetaTxn>;
}

export function Default({ jar, product, onWithdraw, relayed }: Props) {
  // A flag that changes during a payment must not bring up the other kind's swipe.
  const [isRelayed] = useState(useMetaTransactions().jarsWithdraw);
  // Registered whichever swipe is shown, as hooks can't be called conditionally.
  useMount(relayed.regenerateId);

  const action = (
    <>
      <GrowTnC />
      {isRelayed ? (
        relayed.render()
      ) : (
        <JarSwipeable onSwipe={onWithdraw} testID={jarCreation.unstakeSwipeable}>
          <FormattedMessage {...messages.action} />
        </JarSwipeable>
      )}
    </>
  );
  return (
    <Confirmation
      picture={jarFilled}
      pictureShare={0.5}
      title={product.name}
      heading={messages.heading}
      action={action}
    >
      <Withdrawable jar={jar} isRelayed={isRelayed} />
    </Confirmation>
  );
}
