/*
 * Runs the real reducer over lists of actions and looks at the state that results. The helpers
 * build the actions by hand, with request ids that pair a pending read with its end, so that the
 * order of overlapping requests can be set exactly. Covered are the player's stage, the tuning of
 * a run and the badges of the friends battles.
 */
import { buildSettings } from 'platform/buildSettings';
import { defaultGameConfig } from './gameConfig';
import {
  acceptChallenge,
  createDemoBattle,
  createPlayer,
  getArenas,
  getChallengeInvitations,
  getChallenges,
  getPlayer,
} from './heroRequests';
import { nftGameActions, nftGameReducer, OnboardingStage, TooltipType } from './nftGameSlice';
import type { Arena, Challenge, ChallengeInvitation, DemoBattle, Player, RaceConfig } from './records';

type State = ReturnType<typeof nftGameReducer>;

/**
 * The first action matches no case, so it turns undefined into the initial state. Passing
 * undefined explicitly matters: without it, reduce would take that action for the state.
 */
const play = (...actions: { type: string }[]): State =>
  [{ type: 'start' }, ...actions].reduce<State>(nftGameReducer, undefined as never);

const playerAt = (onboarding_step: string) => ({ id: 'player', onboarding_step }) as Player;
/**
 * The 404 comes second, so the test fails if just the first error is looked at.
 */
const notFound = {
  errors: [
    { code: 'throttled', status: 429 },
    { code: 'player_not_found', status: 404 },
  ],
};
/**
 * The rejected action is created without a payload, so the server's body is put in by hand: the
 * reducer looks for the status there.
 */
const refused = (body: unknown, id = '1') => ({ ...getPlayer.rejected(null, id), payload: body });
/**
 * Both actions bear the same request id, else the reducer wouldn't know the end of the read it
 * began.
 */
const readPlayer = (player: Player, id = '1') => [getPlayer.pending(id), getPlayer.fulfilled(player, id)];

describe('the stage of a player', () => {
  const passIntro = nftGameActions.setOnboardingShown();

  // The plain 0 is UNAVAILABLE, which is also the initial stage: a refusal other than 404 leaves
  // the stage alone.
  it.each([
    ['a new one', [getPlayer.pending('1'), refused(notFound)], OnboardingStage.ONBOARDING],
    ['one who was refused', [getPlayer.pending('1'), refused({ errors: [{ status: 500 }] })], 0],
    ['one without a network', [getPlayer.pending('1'), refused(undefined)], OnboardingStage.UNAVAILABLE],
    ['one without legs', readPlayer(playerAt('legs_acquisition')), OnboardingStage.ONBOARDING],
    [
      'one who has seen the intro',
      [passIntro, ...readPlayer(playerAt('legs_acquisition'))],
      OnboardingStage.OPEN_BOX,
    ],
    ['a trained one', readPlayer(playerAt('battle_coins_acquisition')), OnboardingStage.BATTLE_COINS_GIFT],
    ['one at an unknown step', readPlayer(playerAt('moon_landing')), OnboardingStage.UNAVAILABLE],
  ])('of %s', (_, actions, stage) => expect(play(...actions).onboardingStage).toBe(stage));

  // Read 1 begins, then the player is made, then the read ends with a 404. Were it still heeded,
  // it would send the new player back to ONBOARDING.
  it('is not set back by a read from before the player was made', () => {
    const state = play(
      passIntro,
      getPlayer.pending('1'),
      createPlayer.fulfilled(playerAt('legs_acquisition'), '2'),
      refused(notFound),
    );
    expect(state.onboardingStage).toBe(OnboardingStage.OPEN_BOX);
  });

  // The hints and the arenas of an earlier player are set first, so that the 404 has something to
  // clear.
  it('shows all hints anew to a new player, and the arenas as they open', () => {
    const state = play(
      nftGameActions.setTooltipShown(TooltipType.POWER),
      nftGameActions.setFriendsBattleOnboardingShown(),
      getArenas.fulfilled([{ id: 'park' } as Arena], '1'),
      getPlayer.pending('2'),
      refused(notFound, '2'),
    );
    expect(state).toMatchObject({ tooltipShownMap: {}, friendsBattleOnboardingShown: false, arenas: [] });
  });
});

describe('the tuning of a run', () => {
  // Sets a double_tile_percent of 0, which has to be taken as a value and not as a gap to fill
  // with the default.
  const race: RaceConfig = {
    steps: 3,
    tile_onscreen_duration_ms: 2500,
    min_tile_distance: 4,
    max_tile_distance: 5,
    double_tile_percent: 0,
    good_overlap_percent: 60,
    perfect_overlap_percent: 90,
    x5_score_tiles_amount: 1,
  };
  // One object serves for demo and friends battles, as the reducer reads just its race_config.
  const battle = (race_config?: RaceConfig) => ({ id: 'battle', race_config }) as DemoBattle & Challenge;

  it('is that of the newest battle, with defaults for what it leaves open', () => {
    const { config } = play(
      nftGameActions.setFadeoutDuration(10),
      nftGameActions.setShowDuration(20),
      createDemoBattle.fulfilled(battle(race), '1', { legsId: '' }),
    );
    // The fadeout of 10 is expected back at its default, while the showDuration of 20 stays: the
    // tuning from a battle covers the former and not the latter.
    expect(config).toEqual({
      ...defaultGameConfig,
      steps: 3,
      duration: 2500,
      minOffset: 4,
      maxOffset: 5,
      doublePercent: 0,
      goodPercent: 60,
      perfectPercent: 90,
      showDuration: 20,
      x5_score_tiles_amount: 1,
    });
  });

  it('is kept by a battle without one, and by a developer who has set it', () => {
    const accept = (race_config?: RaceConfig) =>
      acceptChallenge.fulfilled(battle(race_config), '1', { invitationId: '', legsId: '' });
    // Without a race_config nothing is assigned, so the config remains that of the initial state.
    expect(play(accept()).config).toEqual(defaultGameConfig);

    const override = nftGameActions.setOverride(true);
    // Nobody could switch that off again in other builds.
    expect(play(override, accept(race)).config.steps).toBe(3);
    // From here on the override counts, and the battle's 3 steps are ignored.
    jest.replaceProperty(buildSettings, 'hasDevMenu', true);
    expect(play(override, accept(race)).config).toEqual({ ...defaultGameConfig, override: true });
  });
});

it('tells of friends battles that have ended since, and of expired ones', () => {
  const invitations = (...statuses: string[]) =>
    getChallengeInvitations.fulfilled(
      statuses.map((status) => ({ status }) as ChallengeInvitation),
      '1',
    );
  const battles = (...states: string[]) =>
    getChallenges.fulfilled(
      states.map((state) => ({ state }) as Challenge),
      '1',
    );
  // The first lists raise both flags themselves, as one completed item is more than none. They are
  // lowered here so that later news stands out.
  const seen = [
    nftGameActions.setHasReceivedBattlesUpdates(false),
    nftGameActions.setHasSentBattlesUpdates(false),
  ];
  // The starting point: one completed invitation and one completed battle, both seen.
  const known = [invitations('completed', 'active'), battles('completed', 'accepted'), ...seen];

  const news = (...actions: { type: string }[]) => {
    const { hasReceivedBattlesUpdates, hasSentBattlesUpdates } = play(...known, ...actions);
    return [hasReceivedBattlesUpdates, hasSentBattlesUpdates];
  };
  // One completed battle against one before, and no completed invitation against one: neither
  // count grew.
  expect(news(invitations('active'), battles('completed'))).toEqual([false, false]);
  // Two completed invitations against one before.
  expect(news(invitations('completed', 'completed'))).toEqual([true, false]);
  // No battle is completed here, but an expired one counts by itself. Its stake is undefined,
  // which isn't 0.
  expect(news(battles('expired'))).toEqual([false, true]);
});
