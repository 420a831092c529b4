/*
 * Wraps the shared navigation bar with a translated title and a back button that calls the app
 * navigation's goBack.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import { cfs } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

interface Props {
  title: MessageDescriptor;
  /**
   * Disables the button in the bar only; other ways of going back are not affected here.
   */
  isBackDisabled?: boolean;
  testID?: string;
}

/** The header of the screens behind the first one. */
export const BackBar = ({ title, isBackDisabled, testID }: Props) => (
  <NavigationBar
    title={
      <Text style={useIsNarrow() && styles.narrow}>
        <FormattedMessage {...title} />
      </Text>
    }
    leftButtonType={LeftButtonType.BACK}
    onLeftButtonPress={useAppNavigation().goBack}
    isLeftButtonDisabled={isBackDisabled}
    testID={testID}
  />
);

/**
 * Applied on narrow screens only; elsewhere the title keeps the bar's own size.
 */
const styles = StyleSheet.create({ narrow: { fontSize: cfs(15) } });
