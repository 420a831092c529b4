type Channels = readonly [red: number, green: number, blue: number];
type Palette<Base extends string, Step extends number> = Readonly<Record<Base | `${Base}${Step}`, string>>;

/** Each base colour under its own name, and see-through steps of it: "white60" is white at an alpha of 0.6. */
export function createPalette<Base extends string, Step extends number>(
  bases: Record<Base, Channels>,
  steps: readonly Step[],
): Palette<Base, Step> {
  const colors: Record<string, string> = {};
  for (const [name, channels] of Object.entries<Channels>(bases)) {
    const rgb = channels.join(', ');
    colors[name] = `rgb(${rgb})`;
    for (const step of steps) colors[`${name}${step}`] = `rgba(${rgb}, ${step / 100})`;
  }
  return colors as Palette<Base, Step>;
}
