let launch = 0;

/** To be called when the system is about to mount the app. */
export const beginLaunch = () => void launch++;

/**
 * A value that each launch makes anew when it is first asked for. Android may end the app's window and open another one
 * while the scripts live on. A drawing that starts afresh after a failure is no launch.
 */
export function oncePerLaunch<Value>(create: () => Value): () => Value {
  let kept: { launch: number; value: Value } | undefined;
  return () => {
    if (kept?.launch !== launch) kept = { launch, value: create() };
    return kept.value;
  };
}
