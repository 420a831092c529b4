type Listener<Value> = (value: Value) => void;

/** Hands what comes from outside to everyone who listens. */
export function createChannel<Value>() {
  const listeners = new Set<Listener<Value>>();
  return {
    send: (value: Value) => listeners.forEach((listener) => listener(value)),
    subscribe(listener: Listener<Value>) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
