import { BN } from 'src/utils/decimal';

export enum MintingCurveMoment {
  AT_LAUNCH,
  WEEK_AGO,
  TODAY,
  IN_1Y,
}

interface Curve {
  /** Steps for one token: now, at launch, and how many more each year. */
  rate: number;
  launchRate: number;
  yearlyGrowth: number;
}

/** The rate at a moment, as its whole part and two decimals, and by how many percent it differs. */
export function getMomentValues(moment: MintingCurveMoment, { rate, launchRate, yearlyGrowth }: Curve) {
  const daysAgo = (days: number) => Math.max(launchRate, rate - (yearlyGrowth / 365) * days);
  const { steps, earlier } = {
    [MintingCurveMoment.AT_LAUNCH]: { steps: launchRate, earlier: launchRate },
    [MintingCurveMoment.WEEK_AGO]: { steps: daysAgo(7), earlier: daysAgo(7) },
    [MintingCurveMoment.TODAY]: { steps: rate, earlier: daysAgo(1) },
    [MintingCurveMoment.IN_1Y]: { steps: rate + yearlyGrowth, earlier: rate },
  }[moment];

  const [integer, decimals] = new BN(steps).toFixed(2, BN.ROUND_HALF_UP).split('.');
  return { integer: Number(integer), decimals, difference: ((rate - earlier) / rate) * 100 };
}
