let returns = 0;
const underWay = new Set<() => void>();

/** The phone is online again. */
export function noteNetworkReturn(): void {
  returns++;
  for (const sendAgain of [...underWay]) sendAgain();
}

/** Gives what tells whether the network has come back since. */
export function watchNetworkReturn(): () => boolean {
  const before = returns;
  return () => returns !== before;
}

/**
 * For reads. One that is under way when the network comes back may have lost its connection, which phones tell late or never,
 * and whoever asks again then is given that same read. So it is sent once more, and the first answer counts.
 */
export const despiteGap = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  new Promise<Answer>((resolve, reject) => {
    let latest = 0;
    const attempt = () => {
      const mine = ++latest;
      const end = () => underWay.delete(attempt);
      send().then(
        (answer) => {
          end();
          resolve(answer);
        },
        (error: unknown) => {
          if (mine !== latest) return;
          end();
          reject(error as Error);
        },
      );
    };
    underWay.add(attempt);
    attempt();
  });
