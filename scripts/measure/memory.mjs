import { openScene } from '../look/openScene.mjs';

/** The first screen of each of the demo wallet's tabs, and the screens that are opened from it. */
const TABS = {
  Home: ['Profile', 'Security', 'MintingCurve', 'ClaimAll', 'Transfer', 'Socials', 'Votes'],
  Portfolio: ['TokenDetails', 'Feed', 'NftItemDetails', 'TokenSelection'],
  Grow: ['Category', 'Product', 'GrowSelectDuration', 'JarsClaim', 'StepsRate', 'StepsTrends'],
  RewardsV2: ['RedeemableRewardDetails', 'RewardDetails', 'RewardResults'],
  PlayHub: ['Learn', 'Quest', 'TriviaRoot', 'QuestionInput', 'PastAnswers'],
  Nft: ['RivalSearch', 'BattleChallenges', 'CurrencyExchange', 'Leagues'],
};
const ROUNDS = 5;
const QUIET_MS = 150;

/** The bytes that the script holds after one round through all tabs and their screens, and after five. */
export async function measureMemory(phone, scenes) {
  const { wallet, settle } = phone;
  const devtools = await wallet.page.context().newCDPSession(wallet.page);
  await openScene(phone, {});

  // A route opens with the parameters of its first scene.
  const open = async (route) => {
    const { params } = scenes.find((scene) => scene.route === route) ?? {};
    await wallet.navigate(route, typeof params === 'function' ? await params(wallet) : params);
    await settle(QUIET_MS);
  };

  const goRound = async () => {
    for (const [first, screens] of Object.entries(TABS)) {
      await wallet.navigate(first);
      for (const route of screens) {
        const before = await wallet.around('getRoute');
        await open(route);
        if ((await wallet.around('getRoute')) === before) throw new Error(`${route} did not open`);
      }
      await wallet.navigate(first);
      await settle(QUIET_MS);
    }
  };

  const weigh = async () => {
    await settle();
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Runtime.getHeapUsage')).usedSize;
  };

  await goRound();
  const afterOne = await weigh();
  for (let round = 1; round < ROUNDS; round++) await goRound();
  return { afterOne, afterFive: await weigh() };
}
