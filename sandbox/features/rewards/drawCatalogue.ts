import type { RewardOffer } from '../../../src/Rewards/store/types';
import { DAY, MINUTE } from '../../world/time';
import type { Announced } from './announced';

/** A prize draw as the server keeps it. */
export interface Draw
  extends Announced, Pick<RewardOffer, 'id' | 'title' | 'subtitle' | 'description' | 'caption_text'> {
  type?: string;
  /** A picture in files/offers. */
  cover: string;
  /** Whole Roziv in jars. */
  required: number;
  /** Whole Roziv. */
  fee?: number;
  /** Milliseconds since the epoch. */
  drawAt?: number;
  winnersCount?: number;
  /** Accounts that win, if they have entered. */
  lucky?: string[];
}

export const typeNames = { prizedraw: 'Prize draws' };

export const createDraws = (now: number): Draw[] => [
  {
    id: 101,
    cover: 'headphones',
    required: 100,
    drawAt: now + 6 * DAY,
    winnersCount: 3,
    title: 'Studio headphones',
    subtitle: 'Three pairs, for longer walks',
    description:
      'Wireless, noise-cancelling and good for forty hours on one charge. We ship them to your door, wherever you walk.',
  },
  {
    id: 102,
    cover: 'watch',
    required: 500,
    fee: 5,
    drawAt: now + 2.1 * DAY,
    winnersCount: 2,
    title: 'Sports watch',
    subtitle: 'Every step, lap and heartbeat',
    description:
      'A light watch with maps, a heart-rate sensor and two weeks of battery, in the size and colour of your choice.',
  },
  {
    id: 103,
    cover: 'lightning',
    required: 0,
    drawAt: now + 5 * MINUTE,
    winnersCount: 20,
    title: 'Lightning draw',
    subtitle: '100 ROZIV for twenty quick walkers',
    caption_text: 'Ends in minutes',
    description:
      'Open to everybody, and over before you have tied your laces. Prizes go straight to the winners’ wallets.',
  },
  {
    id: 104,
    cover: 'console',
    required: 250,
    drawAt: now + 9 * DAY,
    title: 'Games console',
    subtitle: 'For your rest days',
    description: 'This year’s console with two controllers and three games to get you started.',
  },
  {
    id: 105,
    cover: 'island',
    required: 10_000,
    fee: 25,
    drawAt: now + 21 * DAY,
    title: 'The Roziv Wanderer',
    subtitle: 'Seven wonders, for two',
    description:
      'Seven wonders and a last week by the sea, for you and someone you like to walk with. Flights, hotels and local guides are included.',
  },
  {
    id: 106,
    cover: 'jackpot',
    required: 5000,
    drawAt: now + 30 * DAY,
    title: '100,000 ROZIV',
    subtitle: 'The monthly jackpot',
    caption_text: 'Biggest prize this month',
    description:
      'One winner takes it all. The prize is sent to the winner’s wallet on the day after the draw.',
  },
  {
    id: 107,
    isComingSoon: true,
    cover: 'bike',
    required: 2500,
    from: now + 12 * DAY,
    drawAt: now + 45 * DAY,
    title: 'Electric city bike',
    subtitle: 'Tailwind on every ride',
    description: 'A light bike with a range of 90 kilometres, delivered ready to ride.',
  },
  {
    id: 108,
    isComingSoon: true,
    cover: 'camping',
    required: 750,
    title: 'Trail weekend kit',
    subtitle: 'Tent, stove and boots',
    caption_text: 'Opens next month',
    description: 'All that two people need for a night under the stars, and it fits into one backpack.',
  },
  {
    id: 109,
    cover: 'tickets',
    required: 100,
    drawAt: now - 0.8 * DAY,
    winnersCount: 2,
    title: 'Festival weekend',
    subtitle: 'Two passes, three days of music',
    description: 'Two full passes with camping for the summer festival of your choice.',
  },
  {
    id: 110,
    cover: 'camera',
    required: 300,
    drawAt: now - 5.5 * DAY,
    winnersCount: 12,
    title: 'Instant camera',
    subtitle: 'Twelve winners, film included',
    description: 'A pocket camera that prints on the spot, with five packs of film.',
  },
  {
    id: 111,
    cover: 'phone',
    required: 1000,
    drawAt: now - 40 * DAY,
    title: 'Flagship phone',
    subtitle: 'A new home for your wallet',
    description: 'Unlocked, with a case and two years of cover.',
  },
  {
    id: 112,
    cover: 'medal',
    required: 50,
    drawAt: now - 90 * DAY,
    winnersCount: 5,
    title: 'City marathon place',
    subtitle: 'Skip the ballot',
    description: 'A sure place at the start line, and a coach for the twelve weeks before.',
  },
];
