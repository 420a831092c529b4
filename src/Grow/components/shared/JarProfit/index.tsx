/*
 * Frames the profit row as a card, with an optional chevron beside it and an optional footer
 * below. The principal decides on the footer and onPress decides whether the card is a button,
 * each independently of the other.
 */
import { StyleSheet, View } from 'react-native';
import type { JarProduct } from '../../../model/records';
import { Colors, Icon, IconType, rem } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { PressableScale } from 'src/shared/ui/PressableScale';
import type { Tokens } from 'src/utils/decimal';
import { Content } from './Content';
import { Footer } from './Footer';

interface Props {
  product: JarProduct;
  /** Formatted already. */
  profit: string;
  /** With it the card also tells the end of the term. */
  principal?: Tokens;
  /**
   * This adds the icon and nothing else; the card reacts to a press just when onPress is given.
   */
  withChevron?: boolean;
  onPress?: () => void;
}

/** A product's rate, and what a term of it earns. */
export function JarProfit({ product, profit, principal, withChevron = false, onPress }: Props) {
  // Built once and used by both returns, so the pressable and the plain card look the same. An
  // empty principal hides the footer like an absent one, but the string '0' is truthy and keeps
  // it.
  const card = (
    <View style={styles.card}>
      <View style={styles.row}>
        <Content product={product} profit={profit} />
        {withChevron && (
          <View style={styles.chevron}>
            <Icon type={IconType.CHEVERON_DOWN} testID={jarCreation.chevron} />
          </View>
        )}
      </View>
      {!!principal && <Footer product={product} principal={principal} />}
    </View>
  );
  return onPress ? (
    <PressableScale role="button" onPress={onPress}>
      {card}
    </PressableScale>
  ) : (
    card
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
  row: { flexDirection: 'row' },
  chevron: { justifyContent: 'center', paddingHorizontal: rem(8) },
});
