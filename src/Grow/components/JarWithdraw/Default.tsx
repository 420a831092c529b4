import { FormattedMessage } from 'react-intl';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import type { useJarWithdrawMetaTxn } from '../../hooks/useJarWithdrawMetaTxn';
import type { Jar, JarProduct } from '../../model/records';
import { useMount } from 'src/shared/hooks/useMount';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { jarCreation } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { Confirmation } from '../shared/Confirmation';
import { GrowTnC } from '../shared/GrowTnC';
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
  onWithdraw: () => void;
  relayed: ReturnType<typeof useJarWithdrawMetaTxn>;
}

export function Default({ jar, product, onWithdraw, relayed }: Props) {
  const { jarsWithdraw } = useMetaTransactions();
  useMount(relayed.regenerateId);

  const action = (
    <>
      <GrowTnC />
      {jarsWithdraw ? (
        relayed.render()
      ) : (
        <Accessory.Swipeable onSwipe={onWithdraw} testID={jarCreation.unstakeSwipeable}>
          <FormattedMessage {...messages.action} />
        </Accessory.Swipeable>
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
      <Withdrawable jar={jar} />
    </Confirmation>
  );
}
