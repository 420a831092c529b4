import { buildWeb } from '../scripts/tools/webBuild.mjs';

/** The journeys of a run share one build of the app. */
export default async () => {
  process.env.ROZIV_APP_FOLDER = await buildWeb();
  // In milliseconds, as on the real chain.
  process.env.NODES_BEHIND ??= '0,0,600,1200,2500';
};
