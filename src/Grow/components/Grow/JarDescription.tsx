/*
 * Builds the card for one legacy deposit straight from its record, with no loading state. From the
 * record it derives whether the deposit is over, the yield of the full term and the share of the
 * term that has passed; these choose between dates and earnings and feed the bar and figures. The
 * reminder and the prompt to earn more close the card in either state.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { DepositState, type LegacyDeposit } from '../../model/records';
import { Colors } from 'src/shared/design';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { BN } from 'src/utils/decimal';
import { Amount, Panel, TermBar } from './cardParts';
import { EarnMore } from './EarnMore';
import { JarDescriptionBody } from './JarDescriptionBody';
import { JarDescriptionHeader } from './JarDescriptionHeader';
import { JarDescriptionDates, JarDescriptionEarnings } from './JarDescriptionProgress';
import { Unhurried } from './Unhurried';

/**
 * These amounts show at most two decimals, so 3.456 reads 3.46 and 3 stays 3.
 */
const messages = {
  earned: {
    id: 'Grow.components.Grow.JarDescription.earned',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  willEarn: {
    id: 'Grow.components.Grow.JarDescription.willEarn',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  willEarnWithoutIcon: {
    id: 'Grow.components.Grow.JarDescription.willEarnWithoutIcon',
    defaultMessage: '{amount, number, ::.##}',
  },
  earnedCaption: { id: 'Grow.components.Grow.JarDescription.earnedCaption', defaultMessage: 'Earned' },
  willEarnCaption: {
    id: 'Grow.components.Grow.JarDescription.willEarnCaption',
    defaultMessage: 'You’ll earn up to',
  },
  duration: { id: 'Grow.components.Grow.JarDescription.duration', defaultMessage: '{months} months' },
};

/**
 * Handed over whole to NotificationRequest; built once here, so the prop is the same object on
 * each render.
 */
const notificationMessages = {
  heading: {
    id: 'Grow.components.Grow.JarDescription.notificationMessages.heading',
    defaultMessage: 'Notify me',
  },
  caption: {
    id: 'Grow.components.Grow.JarDescription.notificationMessages.caption',
    defaultMessage: 'We’ll remind you when the Jar unlocks',
  },
  action: {
    id: 'Grow.components.Grow.JarDescription.notificationMessages.action',
    defaultMessage: 'Turn on',
  },
  thanks: {
    id: 'Grow.components.Grow.JarDescription.notificationMessages.thanks',
    defaultMessage: 'Thanks! We’ll let you know when your Jar unlocks!',
  },
};

interface Props {
  data: LegacyDeposit;
  /**
   * Passed on to EarnMore, whose button does nothing on press when this is absent.
   */
  onCreateNewJar?: () => void;
}

/** The card of a legacy deposit. */
export function JarDescription({ data, onCreateNewJar }: Props) {
  const intl = useIntl();
  // Affects only the amount given to the body, which draws its own icon under this flag; the
  // earnings line below the bar keeps {roziv} in its messages.
  const isImproved = useRewardsImprovedFlow();
  const { deposit_option: option, duration_days: days } = data;
  // Either sign is enough: the closed state, or a numeric end_at. Null and undefined fail the
  // number test, while a 0 passes.
  const isCompleted = data.state === DepositState.CLOSED || typeof data.end_at === 'number';
  // A daily yield of 0.5 over 90 days gives 45. Without a daily yield this stays undefined, so
  // Amount gets no value rather than a 0.
  const fullTerm = data.daily_yield_amount ? new BN(data.daily_yield_amount).times(days) : undefined;
  // Day 45 of 90 gives 0.5, day 95 is capped at 1, and a missing day counts as 0. The check on
  // days avoids dividing by zero: such a term is 1 when completed and 0 otherwise.
  const progress = days > 0 ? Math.min((data.current_day_number ?? 0) / days, 1) : Number(isCompleted);

  return (
    <>
      <Unhurried>
        <JarDescriptionHeader
          isCompleted={isCompleted}
          imageURI={option.second_image}
          name={option.name}
          annualRatePercents={data.annual_rate_percents}
          limited={Boolean(option.available_till)}
          depositId={data.id}
        />
      </Unhurried>
      <Panel>
        <Unhurried>
          <JarDescriptionBody
            isCompleted={isCompleted}
            isPending={data.state === DepositState.AWAITING_FUNDS}
            principalAmount={data.principal_amount}
            duration={intl.formatMessage(messages.duration, { months: data.duration_months })}
            plannedEndAt={data.planned_end_at}
            endValue={
              <Amount
                message={isImproved ? messages.willEarnWithoutIcon : messages.willEarn}
                value={fullTerm}
              />
            }
            completedColor={Colors.tealGreen}
          />
        </Unhurried>
        <Unhurried>
          <TermBar value={progress} isCompleted={isCompleted} />
          {isCompleted ? (
            <JarDescriptionDates startDate={data.start_at} endDate={data.planned_end_at} />
          ) : (
            <JarDescriptionEarnings
              startMessage={<FormattedMessage {...messages.earnedCaption} />}
              startValue={<Amount message={messages.earned} value={data.total_yield_amount ?? 0} />}
              endMessage={<FormattedMessage {...messages.willEarnCaption} />}
              endValue={<Amount message={messages.willEarn} value={fullTerm} />}
            />
          )}
        </Unhurried>
      </Panel>
      <Unhurried>
        <NotificationRequest messages={notificationMessages} />
      </Unhurried>
      <Unhurried>
        <EarnMore onCreateNewJar={onCreateNewJar} />
      </Unhurried>
    </>
  );
}
