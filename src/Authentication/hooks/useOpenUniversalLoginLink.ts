import { links } from 'platform/links';
import { VAZ_APP_SCHEME } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';

const open = () =>
  links.open(`${VAZ_APP_SCHEME}roziv/login?universalLogin=v2&version=3&supportsCreateAccount=true`);

/** Hands the sign-in to the companion app, which answers with a link. Fails when that app can't be opened. */
export const useOpenUniversalLoginLink = () => open;
