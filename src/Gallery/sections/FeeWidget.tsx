import { lazy } from 'react';
import { openKeyValueStore } from 'platform/keyValueStore';

const LiveFeeWidget = lazy(async () => {
  // The app's store reads its records as soon as it is built.
  await new Promise<void>(openKeyValueStore);
  return import('../LiveFeeWidget');
});

/** The fee widget at work, with a wallet of its own in the sandbox. */
export default function FeeWidget() {
  return <LiveFeeWidget />;
}
