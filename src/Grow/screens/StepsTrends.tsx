/*
 * Shows the user's steps over a chosen period, or a substitute when there are no trends yet.
 * StepsTrends decides between the two, and Trends holds the choice of period. A choice travels in
 * two stages, first to the picker and then to the chart, so that the slow drawing of one doesn't
 * hold up the other.
 */
import { startTransition, useCallback, useEffect, useState, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { stepperEvent } from 'src/shared/analytics/growEvents';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { About } from '../components/StepsRate/About';
import { StepsPage } from '../components/StepsRate/StepsPage';
import { Chart } from '../components/StepsTrends/Chart';
import { NoChart } from '../components/StepsTrends/NoChart';
import { Period } from '../components/StepsTrends/Period';
import { PeriodPicker } from '../components/StepsTrends/PeriodPicker';
import { Progress } from '../components/StepsTrends/Progress';
import { TomorrowRate } from '../components/StepsTrends/TomorrowRate';
import { hasAnyStepsTrends } from '../store/stepSelectors';

const messages = {
  title: { id: 'Grow.screens.StepsTrends.title', defaultMessage: 'Your trends' },
};

export function StepsTrends() {
  const { goBack } = useAppNavigation();
  // The period's state lives in Trends, below this component, so a new choice doesn't render the
  // page, its header or About again.
  const hasTrends = useAppSelector(hasAnyStepsTrends);
  const header = (
    <NavigationBar
      title={<FormattedMessage {...messages.title} />}
      leftButtonType={LeftButtonType.BACK}
      onLeftButtonPress={goBack}
    />
  );
  return (
    <StepsPage header={header} gap={10}>
      {hasTrends ? (
        <Trends>
          <Progress />
          <TomorrowRate />
        </Trends>
      ) : (
        <NoChart />
      )}
      <About />
    </StepsPage>
  );
}

/** The tap, the picker and the chart each have a frame of their own. What stands between them is not drawn again. */
function Trends({ children }: { children: ReactNode }) {
  const [period, setPeriod] = useState(Period.WEEK);
  // The period that the chart draws, which trails the chosen one. After a tap on another period
  // the picker gets the new value while the chart still has WEEK.
  const [charted, setCharted] = useState(period);
  // Runs once the picker has been committed with the new period, and then lets the chart follow at
  // low priority. On mount both are equal, so nothing changes. startTransition returns nothing, so
  // the effect has no cleanup.
  useEffect(() => startTransition(() => setCharted(period)), [period]);
  // The event is sent at once, outside the transition, whose rendering may be interrupted. The
  // empty dependency list keeps the callback the same between renders, as setPeriod never changes.
  const choose = useCallback((chosen: Period) => {
    analytics.trackEvent(stepperEvent.PERIOD_CHANGED, { period: chosen });
    startTransition(() => setPeriod(chosen));
  }, []);
  // The children were created by the parent, so they are the same elements when the state here
  // changes, and React skips them.
  return (
    <>
      <PeriodPicker period={period} onChange={choose} />
      {children}
      <Chart period={charted} />
    </>
  );
}
