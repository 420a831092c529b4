// Loads the colours under a dark and a light scheme, each time in a fresh module, since the scheme
// is read once at load.
it.each([
  ['dark', 'rgba(255, 255, 255, 0.1)'],
  ['light', 'rgba(25, 24, 65, 0.6)'],
])('takes the %s scheme as it is when the app starts', (scheme, expected) => {
  const query = Object.assign(window.matchMedia(''), { matches: scheme === 'dark' });
  jest.spyOn(window, 'matchMedia').mockReturnValue(query);
  jest.isolateModules(() => {
    const { Colors } = jest.requireActual<typeof import('./Colors')>('./Colors');
    expect(Colors.darkBlue60).toBe(expected);
    expect(Colors.darkBlue60Fixed).toBe('rgba(25, 24, 65, 0.6)');
    // 11 colours, each plain and in 6 opacities, make 77; `darkBlue60Fixed` is the 78th.
    expect(Object.keys(Colors)).toHaveLength(78);
  });
});
