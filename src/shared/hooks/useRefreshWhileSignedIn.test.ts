import { renderHook, waitFor } from '@testing-library/react';
import { crashReporter } from 'platform/crashReporter';
import { useRefreshWhileSignedIn } from './useRefreshWhileSignedIn';

jest.mock('./useSignedIn', () => ({ useSignedIn: () => true }));

it('reports what a loader throws, at once or later, but not a lost connection', async () => {
  const report = jest.spyOn(crashReporter, 'notify');
  const [early, late] = [new Error('At once'), new Error('Later')];
  renderHook(() => {
    useRefreshWhileSignedIn(() => Promise.reject(new Error('Network request failed')));
    useRefreshWhileSignedIn(() => {
      throw early;
    });
    useRefreshWhileSignedIn(() => Promise.reject(late));
  });
  await waitFor(() => expect(report.mock.calls).toEqual([[early], [late]]));
});
