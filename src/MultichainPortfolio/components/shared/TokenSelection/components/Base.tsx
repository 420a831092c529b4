import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/portfolio/roziv_card_small.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { TokenLogo } from 'src/Portfolio/components/FT/TokenLogo';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { withDecimalSign } from 'src/utils/getDecimalSign';

const messages = {
  fiat: {
    id: 'MultichainPortfolio.components.shared.TokenSelection.components.Base.fiat',
    defaultMessage: '{fiatBalance, number, ::.######} {fiatCurrency}',
  },
};

const FAINT = [Colors.white10, 'rgba(255, 255, 255, 0.03)'] as const;
const SELECTED = [Colors.black30, Colors.black30] as const;

interface Props {
  symbol: string;
  name: string;
  tokenBalance: string;
  fiatBalance: string;
  fiatCurrency: string;
  tokenIcon: string;
  networkIcon?: string;
  isSelected: boolean;
  shouldHighlight?: boolean;
  onPress: () => void;
}

/** A token to choose, with what the user has of it. */
export const Base = ({
  symbol,
  name,
  tokenBalance,
  tokenIcon,
  networkIcon,
  isSelected,
  shouldHighlight = false,
  onPress,
  ...fiat
}: Props) => (
  <PressableScale role="button" aria-selected={isSelected} onPress={onPress} style={styles.row}>
    {shouldHighlight && <FastImage source={background} aria-hidden style={StyleSheet.absoluteFill} />}
    {(isSelected || !shouldHighlight) && (
      <LinearGradient colors={isSelected ? SELECTED : FAINT} style={StyleSheet.absoluteFill} />
    )}
    <View>
      <TokenLogo tokenIcon={tokenIcon} chainIcon={networkIcon} tokenRadius={18} />
    </View>
    <View style={styles.name}>
      <TextStyles.CalloutL numberOfLines={1}>{symbol}</TextStyles.CalloutL>
      <TextStyles.Footnote numberOfLines={1} style={styles.dim}>
        {name}
      </TextStyles.Footnote>
    </View>
    <View style={styles.amounts}>
      <FittedLine as={TextStyles.CalloutL}>{withDecimalSign(useIntl(), tokenBalance)}</FittedLine>
      <FittedLine as={TextStyles.Footnote} style={styles.dim}>
        <FormattedMessage {...messages.fiat} values={fiat} />
      </FittedLine>
    </View>
    {isSelected && (
      <View style={styles.tick}>
        <Icon type={IconType.TICK} />
      </View>
    )}
  </PressableScale>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    minHeight: rem(64),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  name: { flexGrow: 1, flexShrink: 1, minWidth: rem(60) },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  dim: { color: Colors.white60 },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(24),
    height: rem(24),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
