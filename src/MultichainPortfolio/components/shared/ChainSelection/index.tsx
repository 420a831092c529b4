/*
 * A list of networks laid over a screen, with the rest dimmed. The parent opens it by giving
 * bottomY and closes it by taking that away; nothing here closes it by itself, it only asks
 * through onHide. A press on the dimmed part, on the free space around the rows or on the back
 * button asks for that. A press on a row goes to onSelect, and the parent decides what follows.
 */
import { useIsFocused } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { DimView } from 'src/shared/ui/DimView';
import { useMultichainTokenDistributions } from '../../../hooks/useNetworksOfToken';
import type { ChainInterface } from '../../../store/networksOfToken';
import type { NetworkRecord } from '../../../store/records';
import { Item } from './Item';

const messages = {
  empty: {
    id: 'MultichainPortfolio.components.shared.ChainSelection.index.empty',
    defaultMessage: 'You have no {symbol} on such a network',
  },
};

interface Props {
  /** How far above the screen's bottom the list stands; closed without it. */
  bottomY?: number;
  symbol: string;
  /**
   * Passed on to narrow the networks down; without it the hook gets undefined.
   */
  chainInterface?: ChainInterface;
  centered?: boolean;
  onHide: () => void;
  onSelect: (network: NetworkRecord) => void;
}

/** Offers the networks on which the user has a token, above the control that asks for one. */
export function ChainSelection({ bottomY, ...list }: Props) {
  // Compared with undefined, so a bottomY of 0 still opens the list.
  const isShown = bottomY !== undefined;
  // useIsFocused stands first because a hook must run on every render; behind isShown it would be
  // skipped while the list is closed. The focus check leaves the back button to another screen
  // that lies on top.
  useBackPress(useIsFocused() && isShown, list.onHide);
  // List is mounted only while shown, so the rows fade in anew at each opening. DimView stays and
  // is told whether to be visible.
  return (
    <>
      <DimView visible={isShown} onPress={list.onHide} />
      {isShown && <List bottomY={bottomY} {...list} />}
    </>
  );
}

function List({
  bottomY: bottom,
  symbol,
  chainInterface,
  centered = false,
  onHide,
  onSelect,
}: Props & { bottomY: number }) {
  // The list ends below the navigation bar.
  const top = useNavBarInset();
  const distributions = useMultichainTokenDistributions(symbol, chainInterface);
  // The Pressable fills the whole layer, so a tap beside the rows closes the list. It is not
  // accessible itself, since otherwise a screen reader would take it and its rows for one element.
  // Rows count from the bottom: of three, the first gets index 3 and the last gets 1.
  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={[styles.layer, { top, bottom }]}
      contentContainerStyle={styles.fill}
    >
      <Pressable
        accessible={false}
        focusable={false}
        onPress={onHide}
        style={[styles.list, centered && styles.centred]}
      >
        {distributions.map((distribution, index) => (
          <Item
            key={distribution.network.id}
            index={distributions.length - index}
            distribution={distribution}
            onPress={onSelect}
          />
        ))}
        {distributions.length === 0 && (
          <View style={styles.empty}>
            <TextStyles.CalloutL>
              <FormattedMessage {...messages.empty} values={{ symbol }} />
            </TextStyles.CalloutL>
          </View>
        )}
      </Pressable>
    </ScrollView>
  );
}

/**
 * Growing content with its rows at the end keeps a short list just above the control, while a long
 * one scrolls.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', start: 0, end: 0 },
  fill: { flexGrow: 1 },
  list: {
    flexGrow: 1,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: rem(8),
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  centred: { alignItems: 'center' },
  empty: {
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: '#1C1038',
  },
});
