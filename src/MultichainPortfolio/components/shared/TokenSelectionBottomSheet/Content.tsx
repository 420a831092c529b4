import { BottomSheetScrollView, useBottomSheetModal } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { TokenSelection } from '../TokenSelection';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.shared.TokenSelectionBottomSheet.Content.title',
    defaultMessage: 'Select token',
  },
};

export interface ContentProps {
  symbol?: string;
  networkId?: string;
  onSelect: (symbol: string) => void;
}

export function Content({ onSelect, ...tokens }: ContentProps) {
  const { bottom } = useSafeAreaInsets();
  const { dismiss } = useBottomSheetModal();
  const choose = (symbol: string) => {
    onSelect(symbol);
    dismiss();
  };
  return (
    <BottomSheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
    >
      <NavigationBar
        ignoreSafeArea
        paddingLeft={0}
        paddingRight={0}
        title={<FormattedMessage {...messages.title} />}
        rightButtonType={RightButtonType.CLOSE}
        onRightButtonPress={() => dismiss()}
      />
      <TokenSelection {...tokens} onSelect={choose} />
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(12), paddingTop: rem(12), paddingHorizontal: rem(16) },
});
