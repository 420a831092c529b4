/*
 * The common frame for the portfolio's figures: a caption with an eye icon, a large value and an
 * optional smaller line. Two things from outside decide what is drawn: the setting that hides
 * balances and the state of the portfolio reading. The reading comes first, so an unknown amount
 * shows its placeholder even when balances are hidden.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { getBalanceHidden } from 'src/shared/chain/balances/balancesSelectors';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { usePortfolioReading } from '../../../hooks/useMultichainToken';

/** Stands in for hidden amounts, as on the home screen. */
const MASK = '✱ ✱ ✱';

interface Props {
  caption: MessageDescriptor;
  /**
   * Taken as a ready node, so the caller does the formatting and this only decides whether to show
   * it.
   */
  value: ReactNode;
  /**
   * Tested for truth, so an empty string or 0 draws no line either.
   */
  secondLine?: ReactNode;
}

/** A total with its caption, in the middle of the ring. */
export function Block({ caption, value, secondLine }: Props) {
  // Hides both lines, and the caption's icon follows it. The caption itself stays readable.
  const isHidden = useAppSelector(getBalanceHidden);
  // Until isKnown is true, UnreadAmount takes the place of both lines.
  const reading = usePortfolioReading();
  return (
    <Animated.View entering={FadeInDown.duration(300)} style={styles.block}>
      <View style={styles.caption}>
        <TextStyles.Footnote numberOfLines={1} style={styles.captionText}>
          <FormattedMessage {...caption} />
        </TextStyles.Footnote>
        <Icon type={isHidden ? IconType.HIDDEN : IconType.SHOWN} color={Colors.white60} />
      </View>
      {reading.isKnown ? (
        <>
          <FittedLine as={TextStyles.TitleL} maxFontSizeMultiplier={1.2}>
            {isHidden ? MASK : value}
          </FittedLine>
          {!!secondLine && (
            <FittedLine as={TextStyles.BodyS} maxFontSizeMultiplier={1.2} style={styles.dim}>
              {isHidden ? MASK : secondLine}
            </FittedLine>
          )}
        </>
      ) : (
        <View style={styles.unread}>
          <UnreadAmount reading={reading} style={styles.figure} />
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The placeholder's fixed size does not depend on the amount to come.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: rem(4), maxWidth: '100%' },
  captionText: { flexShrink: 1, color: Colors.white60 },
  dim: { color: Colors.white80 },
  unread: { marginTop: rem(4) },
  figure: { width: rem(140), height: rem(32) },
});
