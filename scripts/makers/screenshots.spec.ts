/** Takes the README's pictures from the real app: `npm run screenshots`. */
import { launchOptions } from '~/e2e/browser';
import { expect, type Page, test } from '~/e2e/fixtures';
import { button, enterChat, messagesOf, openChat, preferTyping, say } from '~/e2e/talk';

/** Long enough for what has just come in to stand still. */
const SETTLING_MS = 2500;

test.use({
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 1.5,
  launchOptions: launchOptions(),
});

async function takePicture(page: Page, name: string) {
  await page.mouse.move(0, 0);
  await page.waitForTimeout(SETTLING_MS);
  await page.screenshot({ path: `docs/screenshots/${name}.jpg`, quality: 85 });
}

/** Talks on to the end, and through the celebration to the streak. */
async function finishChat(page: Page, lines: string[]) {
  for (const line of lines) await say(page, line);
  await button(page, 'Review').click();
  await button(page, 'Finish').click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Finish')).toBeInViewport({ timeout: 30_000 });
}

test("a learner's first day: a corrected chat, the streak, and home", async ({
  page,
  services,
}) => {
  test.setTimeout(180_000);
  await preferTyping(page);
  await openChat(page, services);
  await finishChat(page, ['Hola.', 'Soy Ada.', 'Muy bien.', 'Me gusta.', 'Gracias.']);
  await button(page, 'Finish').click();
  // The banner that offers the phone app.
  await button(page, 'Close').click();

  await enterChat(page);
  await page.emulateMedia({ colorScheme: 'dark' });
  await say(page, 'Hola, me llamo Ada.');
  await say(page, 'me gusta el el café con leche');
  await page.getByText('Suggestion').click();
  await expect(messagesOf(page, 'partner')).toHaveCount(3);
  await takePicture(page, 'chat');

  await page.emulateMedia({ colorScheme: 'light' });
  await finishChat(page, ['Muy bien.', 'Me gusta.', 'Gracias.']);
  await takePicture(page, 'streak');
  await button(page, 'Finish').click();
  await takePicture(page, 'home');
});
