/*
 * Builds the card for one jar from its record plus derived display data, and stays empty until
 * that data exists. A running jar shows what it has earned next to the most it can earn; a
 * completed one shows its dates and total instead, with actions until it is closed. The earned
 * amounts sit in small components with hooks of their own, so those hooks re-render the figure
 * rather than the whole card.
 */
import { useMemo } from 'react';
import { FormattedMessage } from 'react-intl';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { useDurationOfProduct } from '../../hooks/useDurationOfProduct';
import { useEarnedInterest, useJarInterest } from '../../hooks/useJar';
import { useJarDataForDisplaying } from '../../hooks/useJarDataForDisplaying';
import { MIN_VALUE_TO_ACCURATE } from '../../hooks/useProfit';
import { getProductApy } from '../../model/maths';
import type { Jar } from '../../model/records';
import { Colors } from 'src/shared/design';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { Amount, Panel, TermBar } from './cardParts';
import { EarnMore } from './EarnMore';
import { JarDescriptionActions } from './JarDescriptionActions';
import { JarDescriptionBody } from './JarDescriptionBody';
import { JarDescriptionHeader } from './JarDescriptionHeader';
import { JarDescriptionDates, JarDescriptionEarnings } from './JarDescriptionProgress';
import { Unhurried } from './Unhurried';

/**
 * The number skeleton shows at most six decimals and no trailing zeros: 1.5 stays 1.5, and
 * 0.0000123 becomes 0.000012.
 */
const messages = {
  earnedAccurate: {
    id: 'Grow.components.Grow.DefiJarDescription.earnedAccurate',
    defaultMessage: '{roziv}{amount, number, ::.######}',
  },
  willEarn: {
    id: 'Grow.components.Grow.DefiJarDescription.willEarn',
    defaultMessage: '{roziv}{amount, number, ::.######}',
  },
  willEarnWithoutIcon: {
    id: 'Grow.components.Grow.DefiJarDescription.willEarnWithoutIcon',
    defaultMessage: '{amount, number, ::.######}',
  },
  earnedCaption: { id: 'Grow.components.Grow.DefiJarDescription.earnedCaption', defaultMessage: 'Earned' },
  willEarnCaption: {
    id: 'Grow.components.Grow.DefiJarDescription.willEarnCaption',
    defaultMessage: 'You’ll earn up to',
  },
};

/**
 * Halves round away from zero: 1.005 becomes 1.01, while 1.004 becomes 1.
 */
const toCents = (value: BN) => value.decimalPlaces(2, BN.ROUND_HALF_UP);

/** The card of a jar in the contract. */
export function DefiJarDescription({ jar, onCreateNewJar }: { jar: Jar; onCreateNewJar?: () => void }) {
  const data = useJarDataForDisplaying(jar);
  // A jar may lack its product, and the hook cannot be skipped, so a zero lockup stands in; the
  // early return comes only after the hooks.
  const duration = useDurationOfProduct(jar.product ?? { lockup_seconds: 0 });
  // The element is kept for as long as the jar is the same object, since the memoised body
  // compares endValue by identity and a fresh element would re-render it each time.
  const totalEarned = useMemo(() => <TotalEarned jar={jar} />, [jar]);
  if (!data) return null;
  const { isCompleted, isClosed, product, profit, endTime, progress } = data;

  // The actions need a jar that is completed but not closed. The projected profit is rounded to
  // cents only from MIN_VALUE_TO_ACCURATE up; a smaller one keeps its decimals, as a value like
  // 0.0004 rounded to cents would read 0.
  return (
    <>
      <Unhurried>
        <JarDescriptionHeader
          isCompleted={isCompleted}
          imageURI={product.second_image}
          name={product.name}
          annualRatePercents={getProductApy(product)}
          limited={Boolean(product.available_till)}
        />
      </Unhurried>
      <Panel>
        <Unhurried>{isCompleted && !isClosed && <JarDescriptionActions jar={jar} />}</Unhurried>
        <Unhurried>
          <JarDescriptionBody
            isCompleted={isCompleted}
            isPending={false}
            principalAmount={jar.principal_amount.human}
            duration={duration}
            plannedEndAt={endTime}
            endValue={totalEarned}
            completedColor={Colors.tealGreen}
          />
        </Unhurried>
        <Unhurried>
          <TermBar value={progress} isCompleted={isCompleted} />
          {isCompleted ? (
            <JarDescriptionDates startDate={jar.created_at} endDate={endTime} />
          ) : (
            <JarDescriptionEarnings
              startMessage={<FormattedMessage {...messages.earnedCaption} />}
              startValue={<Earned jar={jar} />}
              endMessage={<FormattedMessage {...messages.willEarnCaption} />}
              endValue={
                <Amount
                  message={messages.willEarn}
                  value={profit.gte(MIN_VALUE_TO_ACCURATE) ? toCents(profit) : profit}
                />
              }
            />
          )}
        </Unhurried>
      </Panel>
      <Unhurried>
        <EarnMore onCreateNewJar={onCreateNewJar} />
      </Unhurried>
    </>
  );
}

/** What has not been claimed yet. */
const Earned = ({ jar }: { jar: Jar }) => (
  <Amount message={messages.earnedAccurate} value={getHumanAmount(useJarInterest(jar), ROZIV_DECIMALS)} />
);

function TotalEarned({ jar }: { jar: Jar }) {
  // Under the improved flow the body draws its own icon beside this amount, so the message drops
  // its {roziv} part.
  const message = useRewardsImprovedFlow() ? messages.willEarnWithoutIcon : messages.willEarn;
  return <Amount message={message} value={toCents(new BN(useEarnedInterest([jar])))} />;
}
