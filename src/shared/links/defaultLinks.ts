/** The addresses that hold until the server sends its own: settings of the build. */
const WEBSITE = 'https://roziv.example';
/**
 * Serves as the FAQ address itself and as the beginning of article addresses, so it has no slash
 * at its end.
 */
const HELP_CENTRE = 'https://help.roziv.example';
const BLOG = 'https://blog.roziv.example';
const COINGECKO = 'https://www.coingecko.com';

/**
 * Takes the name of a coin's page, which often differs from its symbol: WBTC needs
 * wrapped-bitcoin.
 */
const coin = (id: string) => `${COINGECKO}/en/coins/${id}`;

/**
 * Two keys below share this article, so a change here reaches both.
 */
const lackOfNearArticle = `${HELP_CENTRE}/articles/out-of-near`;

/**
 * The type of this object also sets which keys linkTables offers to readers. A key added here is
 * not filled in when the server's table lacks it, so its readers must cope with undefined.
 */
export const defaultInternalLinks = {
  terms: `${WEBSITE}/terms`,
  privacy: `${WEBSITE}/privacy`,
  faq: HELP_CENTRE,
  nftGame: `${WEBSITE}/hero`,
  growTerms: `${WEBSITE}/jars/terms`,
  growRisks: `${HELP_CENTRE}/articles/jar-risks`,
  growHowWork: `${HELP_CENTRE}/articles/how-jars-work`,
  loginHelp: `${HELP_CENTRE}/sections/wallet-sign-in`,
  sendSupportLink: lackOfNearArticle,
  miningPauseFaqLink: `${HELP_CENTRE}/articles/minting-paused`,
  daoVoteBlogPostLink: `${BLOG}/dao-vote-distribute-or-burn`,
  daoVoteProposalLink: `${BLOG}/dao-vote-proposal`,
  daoVote4ProposalLink: `${BLOG}/dao-vote-proposal-4`,
  daoVote5ProposalLink: `${BLOG}/dao-vote-proposal-5`,
  jarsTwitterLink: 'https://x.com/roziv/status/jars',
  lackOfNearFaqLink: lackOfNearArticle,
  supportFormLink: `${HELP_CENTRE}/requests/new`,
};

/**
 * The coingecko table is keyed by token symbol, and its cast lets any string be looked up. The
 * type then promises a string even for a symbol that isn't listed, where the result is undefined;
 * DEFAULT is an ordinary key and does not step in by itself.
 */
export const defaultExternalLinks = {
  twitter: 'https://x.com/roziv',
  discord: 'https://discord.com/invite/roziv',
  reddit: 'https://www.reddit.com/r/roziv',
  telegram: 'https://t.me/roziv',
  topUp: {
    moonpaySupport: 'https://support.moonpay.com',
    rampSupport: 'https://support.ramp.network',
    onramperSupport: 'https://support.onramper.com',
  },
  coingecko: {
    DEFAULT: COINGECKO,
    ROZIV: coin('roziv'),
    NEAR: coin('near'),
    WBTC: coin('wrapped-bitcoin'),
    ETH: coin('ethereum'),
    USDT: coin('tether'),
    REF: coin('ref-finance'),
    'USDC.e': coin('usd-coin'),
    USDC: coin('usd-coin'),
    WOO: coin('woo-network'),
    AURORA: coin('aurora-near'),
    NEAT: coin('neat'),
    LNR: coin('lunar-2'),
    LONK: coin('lonk-on-near'),
    NEKO: coin('neko'),
    mpDAO: coin('meta-pool-dao'),
    BLACKDRAGON: coin('black-dragon'),
    STNEAR: coin('staked-near'),
  } as Record<string, string>,
  leaguesDiscord: 'https://discord.com/channels/roziv/leagues',
  leaguesTelegram: 'https://t.me/roziv/leagues',
  orderlyTermsConditions: 'https://orderly.network/terms-of-service',
  rewards: `${WEBSITE}/rewards/results`,
};
