import { buildSettings } from '../buildSettings';

/** A state of the phone that tests set in a browser. It outlasts a reload, as the phone outlasts the app. */
export function rememberedSwitch<Value extends object>(name: string, initial: Value) {
  const key = `roziv/world/${name}`;
  const kept = buildSettings.isInternal ? sessionStorage.getItem(key) : null;
  let value: Value = kept ? JSON.parse(kept) : initial;
  return {
    get: () => value,
    set(changes: Partial<Value>) {
      value = { ...value, ...changes };
      sessionStorage.setItem(key, JSON.stringify(value));
    },
  };
}
