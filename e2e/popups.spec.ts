import { expect, test } from './fixtures';
import { SLOW, button } from './steps';

test('a popup closes by a tap behind it, a drag and the back key, if it may', async ({ wallet }) => {
  await wallet.open('?gallery=Popups');
  const { mouse, keyboard } = wallet.page;
  const note = wallet.getByTestId('note');
  const close = note.getByRole('button', { name: 'Close' });
  const open = async (name: string) => {
    await wallet.getByTestId(name).click();
    await expect(note).toBeInViewport({ ratio: 1 });
  };
  /** Begins on the popup's button, which must not take the drag for a press. */
  const drag = async (distance: number, rest = 0) => {
    const { x, y } = (await close.boundingBox())!;
    await mouse.move(x + 40, y + 20);
    await mouse.down();
    await mouse.move(x + 40, y + 20 + distance, { steps: 20 });
    await wallet.page.waitForTimeout(rest);
    await mouse.up();
  };

  for (const leave of [() => mouse.click(180, 40), () => drag(200), () => keyboard.press('Escape')]) {
    await open('tap, drag and back');
    await leave();
    await expect(note).toBeHidden();
  }
  await open('tap, drag and back');
  await drag(-60);
  await drag(140, 200);
  await expect(wallet.getByTestId('tap, drag and back-count')).toHaveText('closed 3 times');
  await close.click();

  await open('only its button');
  await mouse.click(180, 40);
  await keyboard.press('Escape');
  await drag(200);
  await close.click();
  await expect(wallet.getByTestId('only its button-count')).toHaveText('closed 1 times');
});

test('a finger swipes a popup down by its text, where that has nothing to scroll', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.around('openLink', 'roziv://send/token/roziv');
  const confirm = button(wallet, 'Sounds good');
  await confirm.tap({ trial: true, ...SLOW });
  const { x, y } = (await wallet.getByText('You can send ROZIV').boundingBox())!;
  await wallet.fling({ y: 300 }, { x: x + 20, y: y + 10 });
  await expect(confirm).toHaveCount(0);
});
