/*
 * Loads the daily, weekly and monthly leagues together and shows them as tabs, with the champion
 * of the open tab above. The three reads are judged as one: the loader stays up while a league has
 * nothing to show, and a failure brings up a single popup whose button reads them all again. Once
 * the three have succeeded the popup closes by itself; closing it earlier leaves the screen. The
 * tab index drives the period, which picks the champion. The navigation bar also offers a tooltip
 * with community links and a way to the onboarding.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useExternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import { general, heroScreen } from 'src/shared/testIds';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { Bar } from '../components/Leagues/Bar';
import { ChampionCard } from '../components/Leagues/ChampionCard';
import { DiscordIcon, TelegramIcon } from '../components/Leagues/communityIcons';
import { LeagueList } from '../components/Leagues/LeagueList';
import { TooltipTournaments } from '../components/Leagues/ToolTips';
import { LoadingState } from '../components/LoadingState';
import { NftBattleV2Background } from '../components/NftBattleV2Background';
import { TooltipPresenter, tooltipSpec } from '../components/tooltips/TooltipPresenter';
import { nftEvent } from '../events';
import { PERIODS, useGetLeague, type Period } from '../hooks/useGetLeague';
import { TooltipType } from '../store/nftGameSlice';

/**
 * The first three keys have to match the Period values, since the tab labels are looked up by
 * period.
 */
const messages = {
  daily: { id: 'Nft.screens.Leagues.daily', defaultMessage: 'Daily' },
  weekly: { id: 'Nft.screens.Leagues.weekly', defaultMessage: 'Weekly' },
  monthly: { id: 'Nft.screens.Leagues.monthly', defaultMessage: 'Monthly' },
  tournaments: { id: 'Nft.screens.Leagues.tournaments', defaultMessage: 'Tournaments' },
  loadingTitle: { id: 'Nft.screens.Leagues.loadingTitle', defaultMessage: 'Loading your data' },
  loadingSubtitle: {
    id: 'Nft.screens.Leagues.loadingSubtitle',
    defaultMessage: 'This can take a few seconds...',
  },
  information: { id: 'Nft.screens.Leagues.information', defaultMessage: 'About the leagues' },
};

/**
 * Built once, outside the screen, so that the component types stay the same between renders.
 * Written inline they would be new types each time, and React would remount the lists and lose
 * their scroll position. The Record type demands an entry for each Period.
 */
const pages: Record<Period, { name: string; component: () => React.ReactNode }> = {
  daily: { name: 'DailyTab', component: () => <LeagueList type="daily" testID="leagueList-daily" /> },
  weekly: { name: 'WeeklyTab', component: () => <LeagueList type="weekly" testID="leagueList-weekly" /> },
  monthly: { name: 'MonthlyTab', component: () => <LeagueList type="monthly" testID="leagueList-monthly" /> },
};

/** Who wins most in a day, a week and a month. */
export function Leagues() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useAppNavigation();
  const { leaguesDiscord, leaguesTelegram } = useExternalLinks();
  const popup = useRef<ErrorPopupHandle>(null);
  const [period, setPeriod] = useState<Period>('daily');
  const [tooltip, setTooltip] = useState<TooltipType>(TooltipType.NONE);

  // The hooks run for the three periods whichever tab is open, in a fixed order as React requires,
  // so a failure in a hidden tab counts too.
  const leagues = {
    daily: useGetLeague('daily'),
    weekly: useGetLeague('weekly'),
    monthly: useGetLeague('monthly'),
  };
  const all = Object.values(leagues);
  // A refresh of a league that already has data does not count as waiting, so the loader does not
  // cover a list that can be read. If daily has failed while weekly is still on its first read,
  // this is true and holds the failure back until weekly settles.
  const isWaiting = all.some(({ isFetching, data }) => isFetching && !data);
  // While it is read again, a list still has its old error.
  const hasFailed = !isWaiting && all.some(({ isError, isFetching }) => isError && !isFetching);
  // Takes the first row of the open league. With no data or an empty list it is undefined, and the
  // card is left out.
  const champion = leagues[period].data?.[0];

  // An effect event sees the latest reads without being a dependency. If the effect depended on
  // the array, which is rebuilt on each render, the popup would be shown again on each render
  // during a failure.
  const complain = useEffectEvent(() =>
    popup.current?.show({ onButtonPress: () => all.forEach(({ refetch }) => void refetch()) }),
  );
  // Runs when the flag flips, not on each render. A retry sets the reads fetching, which turns the
  // flag false; if they fail again it turns true and the popup returns.
  useEffect(() => {
    if (hasFailed) complain();
  }, [hasFailed]);
  // The return of the network brings them without a tap.
  const isRead = all.every(({ isSuccess }) => isSuccess);
  // By the time this effect runs, the popup's onClose belongs to a render where isRead is true, so
  // closing it here does not leave the screen.
  useEffect(() => {
    if (isRead) popup.current?.close();
  }, [isRead]);

  // Without a link nothing happens, and no event is tracked either, so the counts hold only taps
  // that had a link to open.
  const openLink = (link: string | undefined, event: string) => {
    if (!link) return;
    analytics.trackEvent(event);
    void openUrl(link);
  };

  // The loader also stays up during a failure, so the tabs are not bared behind the popup. The
  // tabs are mapped from PERIODS, and the state listener reads the same array by index, so index 1
  // means the second period in both; an index outside it falls back to daily.
  return (
    <View style={styles.screen}>
      <NftBattleV2Background isCalm />
      <NavigationBar
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={goBack}
        backButtonTestID={general.navigationBarCloseButton}
        rightComponent={
          <View style={styles.buttons}>
            <TooltipPresenter
              tooltip={tooltip}
              tooltipSpecs={[
                tooltipSpec(TooltipType.TOURNAMENTS, TooltipTournaments, {
                  // The button with the two icons merely opens the tooltip; the links are opened
                  // from the handlers given to the tooltip here.
                  onDiscordPress: () =>
                    openLink(leaguesDiscord, nftEvent.NFT_BATTLE_MAINSCREEN_LEAGUES_DISCORD),
                  onTelegramPress: () =>
                    openLink(leaguesTelegram, nftEvent.NFT_BATTLE_MAINSCREEN_LEAGUES_TELEGRAM),
                }),
              ]}
              onClose={() => setTooltip(TooltipType.NONE)}
            >
              <TouchableOpacity
                role="button"
                onPress={() => setTooltip(TooltipType.TOURNAMENTS)}
                style={styles.tournaments}
              >
                <DiscordIcon size={16} testID={heroScreen.leaguesDiscordIcon} />
                <TelegramIcon size={16} testID={heroScreen.leaguesTelegramIcon} />
                <TextStyles.CalloutM allowFontScaling={false} testID={heroScreen.tournamentsText}>
                  <FormattedMessage {...messages.tournaments} />
                </TextStyles.CalloutM>
              </TouchableOpacity>
            </TooltipPresenter>
            <TouchableOpacity
              role="button"
              aria-label={formatMessage(messages.information)}
              onPress={() => navigate('OnboardingLeagues')}
              style={touchReach(rem(10))}
              testID={heroScreen.leaguesInfoIcon}
            >
              <InformationIcon />
            </TouchableOpacity>
          </View>
        }
      />
      {champion && <ChampionCard type={period} champion={champion} />}
      <TopTabs.Navigator
        backBehavior="none"
        screenOptions={topTabOptions}
        screenListeners={{ state: ({ data }) => setPeriod(PERIODS[data.state.index] ?? 'daily') }}
        tabBar={(props) => <Bar {...props} />}
      >
        {PERIODS.map((one) => (
          <TopTabs.Screen key={one} {...pages[one]} options={{ tabBarLabel: formatMessage(messages[one]) }} />
        ))}
      </TopTabs.Navigator>
      <LoadingState
        isLoading={isWaiting || hasFailed}
        title={<FormattedMessage {...messages.loadingTitle} />}
        subtitle={<FormattedMessage {...messages.loadingSubtitle} />}
      />
      <ErrorPopup ref={popup} onClose={() => !isRead && goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  tournaments: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: rem(44),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
