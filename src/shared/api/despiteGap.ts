import { onNetworkReturn } from '../networkReturn';

/**
 * For reads. One that is under way when the network comes back may have lost its connection, which phones tell late or never,
 * and whoever asks again then is given that same read. So it is sent once more, and the first answer counts.
 */
export function despiteGap<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  let stopListening = () => {};
  const answer = new Promise<Answer>((resolve, reject) => {
    let latest = 0;
    const attempt = () => {
      const mine = ++latest;
      send().then(resolve, (error: unknown) => mine === latest && reject(error as Error));
    };
    stopListening = onNetworkReturn(attempt);
    attempt();
  });
  return answer.finally(() => stopListening());
}
