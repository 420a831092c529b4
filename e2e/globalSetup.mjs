import { buildWeb } from '../scripts/tools/webBuild.mjs';

/** The journeys of a run share one build of the app. */
export default async () => {
  process.env.ROZIV_APP_FOLDER = await buildWeb();
};
