import sharp from 'sharp';

/** Later than this after the last one, a frame that differs is kept. */
const LEAST_GAP_MS = 60;
const MOST_FRAMES = 16;
const WIDTH = 250;
const GAP = 4;

/** Keeps the frames that a page shows from now on. Returns what ends that, and gives them as one strip. */
export async function startFilm(page) {
  const devtools = await page.context().newCDPSession(page);
  const frames = [];
  devtools.on('Page.screencastFrame', ({ data, metadata, sessionId }) => {
    frames.push({ at: metadata.timestamp * 1000, picture: Buffer.from(data, 'base64') });
    devtools.send('Page.screencastFrameAck', { sessionId }).catch(() => {});
  });
  await devtools.send('Page.startScreencast', { format: 'png' });
  return async () => {
    await devtools.send('Page.stopScreencast');
    await devtools.detach();
    return drawStrip(chooseFrames(frames));
  };
}

/** The first, the last, and those between that follow at a distance: the gap grows until they fit. */
function chooseFrames(frames) {
  for (let gap = LEAST_GAP_MS; ; gap *= 1.25) {
    const chosen = [];
    for (const frame of frames)
      if (chosen.length === 0 || frame.at - chosen.at(-1).at >= gap) chosen.push(frame);
    if (frames.length > 0 && chosen.at(-1) !== frames.at(-1)) chosen.push(frames.at(-1));
    if (chosen.length <= MOST_FRAMES) return chosen;
  }
}

async function drawStrip(frames) {
  const pictures = await Promise.all(
    frames.map(({ picture }) =>
      sharp(picture).resize({ width: WIDTH }).png().toBuffer({ resolveWithObject: true }),
    ),
  );
  const height = Math.max(...pictures.map(({ info }) => info.height));
  const labels = frames.map(
    ({ at }) => `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="20"><text y="15"
      font-family="sans-serif" font-size="13" fill="#fff">${Math.round(at - frames[0].at)} ms</text></svg>`,
  );
  const create = {
    width: frames.length * (WIDTH + GAP),
    height: height + 20,
    channels: 3,
    background: '#444',
  };
  const layers = pictures.flatMap(({ data }, index) => [
    { input: Buffer.from(labels[index]), left: index * (WIDTH + GAP), top: 0 },
    { input: data, left: index * (WIDTH + GAP), top: 20 },
  ]);
  return sharp({ create }).composite(layers).png().toBuffer();
}
