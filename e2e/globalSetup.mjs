import { buildWeb } from '../scripts/tools/webBuild.mjs';

/** All journeys share one build of the app. */
export default async () => {
  await buildWeb();
};
