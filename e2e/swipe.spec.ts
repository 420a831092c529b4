/*
 * Drives the swipe control on its gallery page with a real mouse, and judges it by the place of
 * its knob and by the counter beside it. Distances are in pixels from the point of touch, so the
 * thresholds hold for the track width of this page. The knob moves by animation, so its place is
 * polled or sampled, not read once after a drag.
 */
import type { Locator } from '@playwright/test';
import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, test, type Wallet } from './fixtures';

/**
 * Takes hold of the knob at its centre, wherever it is now, so a second drag starts from where the
 * first left it. A negative distance goes to the left.
 */
async function drag({ page }: Wallet, control: Locator, distance: number) {
  const { x, y, width, height } = (await control.getByTestId(sendSummary.animatedView).boundingBox())!;
  const [from, middle] = [x + width / 2, y + height / 2];
  await page.mouse.move(from, middle);
  await page.mouse.down();
  // Ten moves in between make it a drag that the control can follow, not a single jump.
  await page.mouse.move(from + distance, middle, { steps: 10 });
  await page.mouse.up();
}

test('only a swipe to the end confirms, once until the control is reset', async ({ wallet }) => {
  await wallet.open('?gallery=Swipe');
  const control = wallet.getByTestId('pink');
  const count = wallet.getByTestId('pink-count');
  // Measured from the control's own left edge, so 0 is the start wherever the control stands on
  // the page.
  const knobAt = async () => {
    const knob = await control.getByTestId(sendSummary.animatedView).boundingBox();
    return Math.round(knob!.x - (await control.boundingBox())!.x);
  };

  // 222 is one pixel short of the distance that confirms below, and -300 pulls away from the end.
  for (const distance of [222, -300]) {
    await drag(wallet, control, distance);
    await expect.poll(knobAt).toBe(0);
  }
  await expect(count).toHaveText('0 confirmed, 0 refused');

  // The way counts from the touch: the track less two knobs.
  await drag(wallet, control, 223);
  // The knob comes to rest at 283, which is 60 further than the 223 it was dragged.
  await expect.poll(knobAt).toBe(283);
  await drag(wallet, control, 300);
  await expect(count).toHaveText('1 confirmed, 1 refused');
  await expect.poll(knobAt).toBe(283);

  await wallet.getByTestId('pink-reset').click();
  await expect.poll(knobAt).toBe(0);
  await wallet.swipeToConfirm(control);
  await expect(count).toHaveText('2 confirmed, 1 refused');
});

test('a knob that was let go only moves back, and stays at the start', async ({ wallet }) => {
  await wallet.open('?gallery=Swipe');
  const control = wallet.getByTestId('pink');
  const knob = control.getByTestId(sendSummary.animatedView);
  const start = (await knob.boundingBox())!.x;

  await drag(wallet, control, 200);
  const places = await knob.evaluate(async (element) => {
    const seen: number[] = [];
    // Sampling runs inside the page, once a frame for 1.5 seconds, since calls from the test would
    // be too far apart to catch a short jump.
    for (const end = performance.now() + 1500; performance.now() < end;) {
      await new Promise(requestAnimationFrame);
      seen.push(element.getBoundingClientRect().x);
    }
    return seen;
  });
  // Equal to its own copy in descending order, the list never rises, so the knob never moved right
  // again. The copy matters because sort changes the array it is called on.
  expect(places).toEqual([...places].sort((one, other) => other - one));
  expect(places.at(-1)).toBeCloseTo(start);
});

test('a long label is shown whole between the knob and the end of the narrowest track', async ({
  wallet,
}) => {
  await wallet.page.setViewportSize({ width: 320, height: 900 });
  await wallet.open('?gallery=Swipe');
  for (const label of [wallet.getByText(/^A long label/), wallet.getByText(/Zahlungsbestätigung/)]) {
    // Adds up what overflows in width and in height. One pixel is allowed for rounding.
    const hidden = () =>
      label.evaluate((text) => text.scrollWidth - text.clientWidth + text.scrollHeight - text.clientHeight);
    await expect.poll(hidden).toBeLessThanOrEqual(1);
    expect((await label.boundingBox())!.x).toBeGreaterThan(16 + 60);
  }
});

test('a right-to-left layout is swiped to the left', async ({ wallet }) => {
  await wallet.page.addInitScript(() => localStorage.setItem('roziv/layout_direction', 'rtl'));
  await wallet.open('?gallery=Swipe');
  // The drag to the right must leave no trace in either counter, so the one confirmation belongs
  // to the drag to the left.
  await drag(wallet, wallet.getByTestId('red'), 300);
  await drag(wallet, wallet.getByTestId('red'), -300);
  await expect(wallet.getByTestId('red-count')).toHaveText('1 confirmed, 0 refused');
});
