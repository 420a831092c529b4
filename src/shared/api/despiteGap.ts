import { isAxiosError, isCancel } from 'axios';
import { watchNetworkReturn } from '../networkReturn';

/**
 * For reads. Phones may tell of a request that a gap in the network has broken only after it. Whoever has asked again when the
 * network was back was given that same read, so it goes out once more.
 */
export async function despiteGap<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const isNetworkBack = watchNetworkReturn();
  try {
    return await send();
  } catch (error) {
    const isLost = isAxiosError(error) && !error.response && !isCancel(error);
    if (isLost && isNetworkBack()) return send();
    throw error;
  }
}
