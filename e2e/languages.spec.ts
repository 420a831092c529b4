import { expect, test, type Wallet } from './fixtures';

/** The gift's percentage shown as a date names the locale, however its texts are translated. */
const asDate = { 'string_Promos.Promo.discount': 'On {value, date, medium}' };

async function openGift(wallet: Wallet, languages: string[]) {
  await wallet.page.addInitScript(
    (value) => Object.defineProperty(navigator, 'languages', { value }),
    languages,
  );
  await wallet.signIn({ flags: asDate });
  await wallet.navigate('Promo');
}

async function receive(wallet: Wallet, flags: object) {
  await wallet.control('PATCH flags', flags);
  // A configuration stays fresh for half a minute.
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
}

test('the app speaks the best language on offer, and fetches no other', async ({ wallet }) => {
  const fetched: string[] = [];
  wallet.page.on('response', async (response) => {
    if (response.request().resourceType() !== 'script') return;
    // A language's texts come with its way of writing dates, which names it.
    const script = await response.text().catch(() => '');
    for (const [, locale] of script.matchAll(/\bcode:["'](ar|de|es|fr|ja|pt-BR|en-GB)["']/g))
      fetched.push(locale!);
  });
  await openGift(wallet, ['ar-EG', 'fr-CA', 'en-GB']);
  await expect(wallet.getByText('On 1 janv. 1970')).toBeVisible();

  await receive(wallet, { feature_supported_locales: ['en', 'en-GB'] });
  await expect(wallet.getByText('On 1 Jan 1970')).toBeVisible();
  await expect(wallet.getByText('Gas fee promo')).toBeVisible();

  await receive(wallet, { feature_supported_locales: ['fr', 'ar'] });
  await expect(wallet.getByText(/On .*يناير/)).toHaveCSS('direction', 'ltr');
  expect(fetched).toEqual(['fr', 'en-GB', 'ar']);
});

test('a user with English texts downloads no other catalogue', async ({ wallet }) => {
  const scripts: Promise<string>[] = [];
  wallet.page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.text().catch(() => ''));
  });
  // Code has an id as a value; only a catalogue has it as a key.
  const countCatalogues = async () =>
    (await Promise.all(scripts)).join().match(/["']Promos\.Promo\.title["']:/g)?.length ?? 0;

  await openGift(wallet, ['en-US', 'de-DE']);
  await expect(wallet.getByText('On Jan 1, 1970')).toBeVisible();
  expect(await countCatalogues()).toBe(0);

  await receive(wallet, { feature_supported_locales: ['de'] });
  await expect.poll(countCatalogues).toBe(1);
});

test('the server changes a text while it shows; a broken one gives way to the default', async ({
  wallet,
}) => {
  await openGift(wallet, ['de-DE']);
  await receive(wallet, { 'string_Promos.Promo.title': 'Ein Geschenk' });
  await expect(wallet.getByText('Ein Geschenk')).toBeVisible();

  await receive(wallet, { 'string_Promos.Promo.title': 'Ein {Geschenk' });
  await expect(wallet.getByText('Gas fee promo')).toBeVisible();
  await expect
    .poll(async () => JSON.stringify(await wallet.journal('crashReporter')))
    .toContain('FORMAT_ERROR');
});

test('the layout follows the language that was used last, and never turns while the page is open', async ({
  wallet,
}) => {
  await wallet.page.addInitScript(() => Object.defineProperty(navigator, 'languages', { value: ['ar-EG'] }));
  await wallet.control('PATCH flags', { feature_supported_locales: ['en', 'ar'] });
  const mirrored = wallet.page.locator('[dir=rtl]').first();
  await wallet.open();
  await wallet.page.evaluate(() => (document.title = 'still open'));
  await expect(wallet.getByRole('button', { name: 'المتابعة باستخدام Google' })).toBeVisible();
  await expect(mirrored).toHaveCount(0);
  await expect(wallet.page).toHaveTitle('still open');

  await wallet.page.reload();
  await expect(mirrored).toBeVisible();
});
