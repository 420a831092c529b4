import type { AccountRecord } from '../../src/shared/api/appApi';
import { endpoint, Refusal, type Endpoint, type Request } from '../server/endpoint';
import { accountRecords } from './accountRecords';
import { identify } from './sessions';

/** An endpoint of the wallet API that needs no session. One that has ended is refused all the same. */
export const forEveryone = <Route extends string>(
  route: Route,
  handle: (request: Request<Route>) => unknown,
): Endpoint =>
  endpoint(route, (request) => {
    identify(request);
    return handle(request);
  });

/** An endpoint of the wallet API for a signed-in user, who comes with the request. */
export const forUser = <Route extends string>(
  route: Route,
  handle: (request: Request<Route> & { user: AccountRecord }) => unknown,
): Endpoint =>
  endpoint(route, (request) => {
    const user = accountRecords(request.world).get(identify(request) ?? '');
    if (!user) throw new Refusal(401, 'unauthorized');
    return handle({ ...request, user });
  });
