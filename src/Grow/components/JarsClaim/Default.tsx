import { FormattedMessage } from 'react-intl';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import { useJarsClaimMetaTxn } from '../../hooks/useJarsClaimMetaTxn';
import type { JarsInterest } from '../../model/records';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { jarCreation } from 'src/shared/testIds';
import { Confirmation } from '../shared/Confirmation';
import { Claimable } from './Claimable';

const messages = {
  heading: { id: 'Grow.components.JarsClaim.Default.heading', defaultMessage: 'Vovivi Zede' },
};

export function Default({ onMetaTxnCompleted }: { onMetaTxnCompleted: (claim?: JarsInterest) => void }) {
  const { goBack } = useAppNavigation();
  const { render } = useJarsClaimMetaTxn(onMetaTxnCompleted, goBack);
  return (
    <Confirmation
      picture={jarFilled}
      pictureShare={0.5}
      title={<FormattedMessage {...messages.heading} />}
      action={render()}
      pictureTestID={jarCreation.defaultImage}
      titleTestID={jarCreation.defaultTitle}
    >
      <Claimable />
    </Confirmation>
  );
}
