import { DEADLINE } from 'src/shared/chain/patience';

interface Request extends PromiseLike<unknown> {
  abort(): void;
}

/** Gives a request up that gets no answer. It may have taken effect all the same. */
export function withDeadline<Sent extends Request>(request: Sent): Sent {
  const timer = setTimeout(() => request.abort(), DEADLINE);
  void request.then(() => clearTimeout(timer));
  return request;
}
