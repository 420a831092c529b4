import { endpoint, type Endpoint, type Request } from './endpoint';

/** An endpoint of the control address. */
export interface Switch extends Endpoint {
  route: string;
  /** One line for `GET /control/`, with the members of the body where they don't go without saying. */
  effect: string;
}

/** Lets tests and developers change the world, or look into it: `steer('PATCH wheels/:account', 'members of …', …)`. */
export const steer = <Route extends string>(
  route: Route,
  effect: string,
  handle: (request: Request<Route>) => unknown,
): Switch => ({ ...endpoint(route, handle), route, effect });
