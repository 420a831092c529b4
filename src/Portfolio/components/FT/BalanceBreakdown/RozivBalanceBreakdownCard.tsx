/*
 * Breaks the Roziv balance down into total, available, unlocking and what sits in jars. The
 * amounts arrive ready in `value`; the columns and the jars also ask for the state of their own
 * reading, so one can be waiting while the other is shown. The unlocking part appears only when
 * there is something to unlock, and its info button opens a popup that belongs to the outer card.
 */
import { useRef } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { touchReach } from 'libs/design-kit/touchReach';
import { LockedPopup } from 'src/Dashboard/components/DetailedBalance/LockedPopup';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { analytics } from 'src/shared/analytics/analytics';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Button, ButtonSize, Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { growScreen, portfolioScreen } from 'src/shared/testIds';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { RectangleProgress } from 'src/shared/ui/RectangleProgress';
import { cut, type Tokens } from 'src/utils/decimal';
import { portfolioEvent } from '../../../events';
import { useBalanceReading } from '../../../hooks/useBalanceReading';
import type { RozivBreakdown } from '../../../hooks/useTokenDetails';
import { TgeClaimButton } from '../../TgeClaim/TgeClaimButton';
import { Balance } from '../Balance';
import { CardWithInset } from '../CardWithInset';
import { SubCard, subCardLabel } from '../SubCard';

const messages = {
  total: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.total',
    defaultMessage: 'Total balance',
  },
  available: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.available',
    defaultMessage: 'Available',
  },
  unlockingTitle: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.unlockingTitle',
    defaultMessage: 'Unlocking',
  },
  unlockingValue: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.unlockingValue',
    defaultMessage: '{value} {postfix}',
  },
  unlockingIn: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.unlockingIn',
    defaultMessage: '- {days} days left',
  },
  information: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.information',
    defaultMessage: 'Information',
  },
  stakedTitle: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.stakedTitle',
    defaultMessage: 'In vovivi Zede',
  },
  stakeCta: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.stakeCta',
    defaultMessage: 'Add More to Jars',
  },
  progress: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.progress',
    defaultMessage: '{value, number, ravovozod_no_digits}%',
  },
  roziv: {
    id: 'Portfolio.components.FT.BalanceBreakdown.RozivBalanceBreakdownCard.roziv',
    defaultMessage: '{roziv}{value, number}',
  },
};

/**
 * Without further options `number` shows at most three decimals and rounds the rest. Cutting to
 * three places first leaves it nothing to round.
 */
const Roziv = ({ amount }: { amount: Tokens }) => (
  <FormattedMessage {...messages.roziv} values={{ value: cut(amount, 3).toNumber() }} />
);

export function RozivBalanceBreakdownCard({ value }: { value: RozivBreakdown }) {
  // The popup is opened through its handle and not by state, so opening it doesn't render the card
  // again. The handle is null until the presenter has mounted, hence the `?.` below.
  const popup = useRef<PopupHandle>(null);
  const explainLockup = () => {
    analytics.trackEvent(portfolioEvent.BALANCE_BREAKDOWN_INFO_PRESSED);
    popup.current?.present();
  };

  // `unlocking` is turned into a number and then a boolean: "0.000" has to count as nothing,
  // though as a string it is truthy, and a bare 0 left by `&&` would be rendered as text outside a
  // text element, which React Native rejects.
  return (
    <>
      <CardWithInset testID={portfolioScreen.balanceBreakdown}>
        <View style={styles.columns}>
          <Column label={messages.total} value={value.total} testID={portfolioScreen.balanceTotal} />
          <Column
            label={messages.available}
            value={value.available}
            testID={portfolioScreen.balanceAvailable}
          />
        </View>
        {Boolean(Number(value.unlocking)) && <Unlocking {...value} onInfoPress={explainLockup} />}
        <TgeClaimButton style={styles.row} />
        <Jars amount={value.inJars} />
      </CardWithInset>
      <PopupPresenter ref={popup} component={LockedPopup} />
    </>
  );
}

/**
 * Both columns show a part of the same Roziv balance and thus share one reading. Its fields are
 * spread into `Balance` first, so that `value`, `currency` and `testID` given after them win.
 */
function Column({ label, value, testID }: { label: MessageDescriptor; value: string; testID: string }) {
  const reading = useBalanceReading(TokenSymbol.ROZIV);
  return (
    <View style={styles.column}>
      <TextStyles.BodyS style={subCardLabel}>
        <FormattedMessage {...label} />
      </TextStyles.BodyS>
      <Balance {...reading} value={value} currency={TokenSymbol.ROZIV} testID={testID} />
    </View>
  );
}

/**
 * Gets the whole breakdown spread into its props but uses only the unlocking amount, the days left
 * and the progress.
 */
function Unlocking({
  unlocking,
  daysLeft,
  progress,
  onInfoPress,
}: RozivBreakdown & { onInfoPress: () => void }) {
  const intl = useIntl();
  // Passed as a value into the `unlockingValue` message, which lets a translation put it before
  // the amount. With 12 days left it reads "- 12 days left".
  const postfix = (
    <TextStyles.Footnote style={subCardLabel}>
      <FormattedMessage {...messages.unlockingIn} values={{ days: daysLeft }} />
    </TextStyles.Footnote>
  );
  // The same `progress` drives the outline and the figure inside it; the percent sign is part of
  // the message. The radius of 18 is half the height of 36, which makes the shape a pill. Its size
  // is fixed, so the figure's growth with the system font size is capped at 1.3.
  const outline = (
    <RectangleProgress
      width={rem(60)}
      height={rem(36)}
      borderRadius={rem(18)}
      progress={progress}
      startColor={Colors.white}
      endColor={Colors.white}
      emptyColor={Colors.white10}
      testID={portfolioScreen.rectangleProgressContainer}
    >
      <TextStyles.CalloutM maxFontSizeMultiplier={1.3} testID={portfolioScreen.progressValue}>
        <FormattedMessage {...messages.progress} values={{ value: progress }} />
      </TextStyles.CalloutM>
    </RectangleProgress>
  );

  return (
    <SubCard accessory={outline} style={styles.row} testID={portfolioScreen.unlockingSubCard}>
      <View style={styles.labelLine}>
        <TextStyles.Footnote style={subCardLabel} testID={portfolioScreen.marginedLabel}>
          <FormattedMessage {...messages.unlockingTitle} />
        </TextStyles.Footnote>
        <TouchableOpacity
          role="button"
          aria-label={intl.formatMessage(messages.information)}
          onPress={onInfoPress}
          style={styles.reach}
          testID={portfolioScreen.iconTouchable}
        >
          <Icon type={IconType.INFO} color={Colors.white60} />
        </TouchableOpacity>
      </View>
      <TextStyles.CalloutL testID={portfolioScreen.subCardValue}>
        <FormattedMessage
          {...messages.unlockingValue}
          values={{ value: <Roziv amount={unlocking} />, postfix }}
        />
      </TextStyles.CalloutL>
    </SubCard>
  );
}

/**
 * The amount is shown only once the jars have been read. Before that, `UnreadAmount` gets the
 * reading and stands in for it, since the figure passed down says nothing about whether it is
 * known. The button is there in either case.
 */
function Jars({ amount }: { amount: Tokens }) {
  const { createJar } = useDestinations();
  const reading = useJarsReading();
  // The press is reported before the navigation starts.
  const addMore = () => {
    analytics.trackEvent(portfolioEvent.ADD_JARS_PRESSED);
    createJar();
  };
  const button = (
    <Button size={ButtonSize.SMALL} onPress={addMore} testID={growScreen.balanceBreakdownGrowButton}>
      <FormattedMessage {...messages.stakeCta} />
    </Button>
  );

  return (
    <SubCard accessory={button} style={styles.row} testID={portfolioScreen.jarSubCard}>
      <TextStyles.Footnote style={subCardLabel} testID={portfolioScreen.subCardLabel}>
        <FormattedMessage {...messages.stakedTitle} />
      </TextStyles.Footnote>
      {reading.isKnown ? (
        <FittedLine as={TextStyles.CalloutL} testID={portfolioScreen.subCardValue}>
          <Roziv amount={amount} />
        </FittedLine>
      ) : (
        <UnreadAmount reading={reading} style={styles.placeholder} />
      )}
    </SubCard>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: rem(12), paddingVertical: rem(4) },
  column: { flex: 1 },
  row: { marginTop: rem(8) },
  placeholder: { width: rem(64), height: rem(16), marginVertical: rem(3), borderRadius: rem(8) },
  // Above the value, or that would take the lower part of the button's reach.
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: rem(6), zIndex: 1 },
  reach: touchReach(rem(14)),
});
