import type { Feature } from '../world/Feature';
import { authentication } from './authentication';
import { claimAll } from './claimAll';
import { feedback } from './feedback';
import { grow } from './grow';
import { home } from './home';
import { jarOperations } from './jarOperations';
import { learn } from './learn';
import { multichain } from './multichain';
import { nft } from './nft';
import { playHub } from './playHub';
import { polls } from './polls';
import { portfolio } from './portfolio';
import { promos } from './promos';
import { purchases } from './purchases';
import { rewards } from './rewards';
import { rozivAi } from './rozivAi';
import { security } from './security';
import { send } from './send';
import { shell } from './shell';
import { telegram } from './telegram';
import { topUp } from './topUp';
import { trade } from './trade';
import { transactionRequests } from './transactionRequests';
import { trivia } from './trivia';
import { wheel } from './wheel';

/** Every feature of the app, built or not: each says in its own folder what it adds to the world. */
export const features: Feature[] = [
  authentication,
  claimAll,
  feedback,
  grow,
  home,
  jarOperations,
  learn,
  multichain,
  nft,
  playHub,
  polls,
  portfolio,
  promos,
  purchases,
  rewards,
  rozivAi,
  security,
  send,
  shell,
  telegram,
  topUp,
  trade,
  transactionRequests,
  trivia,
  wheel,
];
