/*
 * Gathers the sheets of the features into two flat lists: routes that the root navigator opens,
 * and global sheets that appear by themselves.
 */
import { sheets as authentication } from 'src/Authentication/sheets';
import { sheets as claimAll } from 'src/ClaimAll/sheets';
import { sheets as home } from 'src/Dashboard/navigation/homeSheets';
import { sheets as polls } from 'src/Dashboard/navigation/pollSheets';
import { sheets as security } from 'src/Dashboard/navigation/securitySheets';
import { sheets as transactionRequests } from 'src/Dashboard/navigation/transactionRequestSheets';
import { sheets as feedback } from 'src/Feedback/sheets';
import { sheets as grow } from 'src/Grow/sheets';
import { sheets as portfolio } from 'src/Portfolio/sheets';
import { sheets as purchases } from 'src/RewardsV2/sheets';
import { sheets as wheel } from 'src/SpinTheWeel/sheets';
import { sheets as topUp } from 'src/TopUp/sheets';

/**
 * This order carries into both lists. Global sheets are drawn in it, and their index serves as the
 * key, so the list must not change while the app runs.
 */
const features = [
  topUp,
  security,
  feedback,
  polls,
  grow,
  wheel,
  home,
  transactionRequests,
  portfolio,
  purchases,
  claimAll,
  authentication,
];

export const sheetRoutes = features.flatMap(({ routes = [] }) => routes);
export const globalSheets = features.flatMap(({ global = [] }) => global);
