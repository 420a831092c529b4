/*
 * Shows the success texts and leaves the screen by itself through goBack after a fixed delay. It
 * has no button of its own.
 */
import { FormattedMessage } from 'react-intl';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { Result } from './components/Result';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.EnabledState.title',
    defaultMessage: 'Magic Key enabled!',
  },
  body: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.EnabledState.body',
    defaultMessage: 'You can manage it in the security settings of your wallet',
  },
};

const SHOWN_FOR = 3000;

export function EnabledState() {
  // Both hooks run on every render, as the argument is evaluated each time; goBack is handed over
  // as a bare function, not called here.
  useTimeout(useAppNavigation().goBack, SHOWN_FOR);
  return (
    <Result
      room={0.8}
      title={<FormattedMessage {...messages.title} />}
      body={<FormattedMessage {...messages.body} />}
    />
  );
}
