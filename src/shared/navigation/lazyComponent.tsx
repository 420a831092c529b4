import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';

const RETRY_DELAY = 1000;

const isDownloadFailure = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/**
 * A component that its module exports under the given name, loaded when it is first drawn. Unlike React's `lazy`
 * it shows the moment it is there, and outlasts a gap in the network. After `preload` it is there in its first drawing.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function lazyComponent<Name extends string, Module extends Record<Name, ComponentType<any>>>(
  name: Name,
  load: () => Promise<Module>,
): ComponentType<ComponentProps<Module[Name]>> & { preload: () => Promise<unknown> } {
  let Loaded: ComponentType | undefined;
  const preload = async () => (Loaded = (await load())[name]);

  function Lazy(props: object) {
    const [Component, setComponent] = useState(() => Loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Component) return;
      const attempt = () =>
        preload()
          .then((loaded) => setComponent(() => loaded))
          .catch((error: unknown) => setFailure({ error }));
      if (!failure) return void attempt();
      const timer = setTimeout(attempt, RETRY_DELAY);
      return () => clearTimeout(timer);
    }, [Component, failure]);

    if (failure && !isDownloadFailure(failure.error)) throw failure.error;
    return Component ? <Component {...props} /> : null;
  }

  return Object.assign(Lazy, { preload });
}
