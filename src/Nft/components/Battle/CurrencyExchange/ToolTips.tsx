import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import exchange from 'assets/images/hero/tooltip_exchange.webp';
import { rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { ProgressBar, ProgressBarType } from 'src/shared/ui/ProgressBar';
import { usePlayer } from '../../../hooks/usePlayer';
import { getBattleConfigs } from '../../../store/nftGameSelectors';
import { TooltipType } from '../../../store/nftGameSlice';
import { Tip } from '../../tooltips/Tip';
import { TooltipPresenter, tooltipSpec } from '../../tooltips/TooltipPresenter';
import { SwapButton } from './SwapButton';

const messages = {
  title: {
    id: 'Nft.components.Battle.CurrencyExchange.ToolTips.title',
    defaultMessage: 'Battle Coins -> $ROZIV Locked',
  },
  body0: {
    id: 'Nft.components.Battle.CurrencyExchange.ToolTips.body0',
    defaultMessage:
      'Complete {count} Battles in the Novice Arena to unlock this functionality and swap your Battle Coins for $ROZIV',
  },
  body1: {
    id: 'Nft.components.Battle.CurrencyExchange.ToolTips.body1',
    defaultMessage: 'BC -> $ROZIV temporarily disabled. Try again later.',
  },
  progressText: {
    id: 'Nft.components.Battle.CurrencyExchange.ToolTips.progressText',
    defaultMessage: '{completed}/{count} Battles Completed',
  },
};

const DEFAULT_COUNT = 5;

interface Props {
  tooltipType: TooltipType;
  onClose: () => void;
  onSwap: () => void;
}

/** The swap button, with what explains why it doesn't swap. */
export function ToolTips({ tooltipType, onClose, onSwap }: Props) {
  const completed = usePlayer()?.onboarding_challenges_played ?? 0;
  const count = useAppSelector(getBattleConfigs)?.onboarding?.challenges_to_complete ?? DEFAULT_COUNT;
  const title = <FormattedMessage {...messages.title} />;
  const limited = {
    title,
    body: <FormattedMessage {...messages.body0} values={{ count }} />,
    imageSrc: exchange,
    children: (
      <View style={styles.progress}>
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.progressText} values={{ completed, count }} />
        </TextStyles.CalloutM>
        <ProgressBar value={Math.min(completed / count, 1)} type={ProgressBarType.PINK} ignoreMargin />
      </View>
    ),
  };
  const disabled = { title, body: <FormattedMessage {...messages.body1} /> };
  return (
    <TooltipPresenter
      tooltip={tooltipType}
      tooltipSpecs={[
        tooltipSpec(TooltipType.EXCHANGE_LIMITED, Tip, limited),
        tooltipSpec(TooltipType.EXCHANGE_DISABLED, Tip, disabled),
      ]}
      onClose={onClose}
      targetProps={{ onPress: onClose }}
    >
      <SwapButton onPress={onSwap} />
    </TooltipPresenter>
  );
}

const styles = StyleSheet.create({ progress: { gap: rem(4) } });
