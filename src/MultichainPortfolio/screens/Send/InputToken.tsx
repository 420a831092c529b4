/*
 * Starts a transfer by letting the user pick a token, whose symbol is all that goes on to the
 * address step. The screen keeps no state and does not wait for the portfolio itself.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { TokenSelection } from '../../components/shared/TokenSelection';

const messages = {
  title: { id: 'MultichainPortfolio.screens.Send.InputToken.title', defaultMessage: 'Send' },
};

export function InputToken() {
  const { navigate, goBack } = useAppNavigation();
  // The device's inset is added to the padding, so the last token can be scrolled clear of the
  // screen's lower edge.
  const paddingBottom = useSafeAreaInsets().bottom + rem(16);
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <TokenSelection
          shouldHighlightRoziv
          onSelect={(symbol) =>
            navigate('MultichainSendNavigator', { screen: 'InputAddress', params: { symbol } })
          }
        />
      </ScrollView>
    </>
  );
}

/**
 * flexGrow makes the content at least as high as the scroll view, even when the list is short or
 * empty.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: rem(12), paddingHorizontal: rem(16) },
});
