/*
 * Checks `getMomentValues` with a fixed launch rate and growth, varying today's rate and the
 * moment.
 */
import { MintingCurveMoment, getMomentValues } from './moments';

const { AT_LAUNCH, WEEK_AGO, TODAY, IN_1Y } = MintingCurveMoment;

// In the row at 1020, a week ago works out at 989.32 and is raised to 1000, so 20 / 1020 gives
// 1.96.
test.each([
  [8000, AT_LAUNCH, '1000.00', 87.5],
  [8000, WEEK_AGO, '7969.32', 0.38],
  [8000, TODAY, '8000.00', 0.05],
  [8000, IN_1Y, '9600.00', 0],
  // The past never lies below the launch.
  [1020, WEEK_AGO, '1000.00', 1.96],
  [900, TODAY, '900.00', -11.11],
  // Rounding carries into the whole part.
  [1056.996, TODAY, '1057.00', 0.41],
])('at a rate of %d moment %d reads %s and differs by %d percent', (rate, moment, steps, percent) => {
  const { integer, decimals, difference } = getMomentValues(moment, {
    rate,
    launchRate: 1000,
    yearlyGrowth: 1600,
  });
  expect(`${integer}.${decimals}`).toBe(steps);
  expect(difference).toBeCloseTo(percent);
});
