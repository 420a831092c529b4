import { FormattedMessage } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button, ButtonColor } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';

const messages = {
  button: {
    id: 'PlayHub.components.PlayHub.BackToPlayHubButton.button',
    defaultMessage: 'Back to PlayHub',
  },
};

/** Leads from a game back to the hub, where `usePlayHub()` holds. @shared */
export function BackToPlayHubButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  return (
    <Button color={ButtonColor.WHITE} style={style} onPress={() => navigate('PlayHub')}>
      <FormattedMessage {...messages.button} />
    </Button>
  );
}
