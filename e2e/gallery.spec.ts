/*
 * Tests the controls shown on the /ui page by keyboard, by mouse and by measuring their boxes.
 * Before each test the hook opens that page, without a sign-in, and starts to collect browser
 * warnings. They join the errors in consoleErrors, so a warning fails a test just as an error
 * does. Most tests then open one section by its tab and work with the controls there.
 */
import { expect, type Page, test } from './fixtures';

test.use({ viewport: { width: 1440, height: 900 } });

test.beforeEach(async ({ page, consoleErrors }) => {
  // Registered before the page is opened, so that warnings from its first rendering count as well.
  page.on('console', (message) => {
    // On a busy machine the browser finds that the fonts came long before the page.
    const isLate = message.text().includes('was preloaded');
    if (message.type() === 'warning' && !isLate) consoleErrors.push(message.text());
  });
  await page.goto('/ui');
  await page.getByRole('heading', { name: 'The kit' }).waitFor();
});

const open = (page: Page, section: string) => page.getByRole('tab', { name: section }).click();

test('the tab key reaches every control, and each has a name', async ({ page }) => {
  const controls = await page.evaluate(() => {
    const roles = ['button', 'link', 'switch', 'checkbox', 'slider', 'radio', 'tab'];
    // join() puts commas between the parts, which gives one selector,
    // "input,textarea,a,[role=button],…", that matches any of them. A new kind of control has to
    // be added to the roles to be checked.
    const selector = ['input', 'textarea', 'a', ...roles.map((role) => `[role=${role}]`)].join();
    const isOut = '[aria-hidden=true], [inert], [aria-disabled=true], :disabled';
    const found = [...document.querySelectorAll<HTMLElement>(selector)];
    // closest() looks at the element and all its ancestors, so a control inside a hidden or inert
    // part is left out, too.
    const usable = found.filter((element) => !element.closest(isOut));
    for (const element of usable) element.dataset.control = 'waiting';
    // Unlike focus, focusin bubbles, so one listener on the document hears of every control. It
    // also marks focused elements that the selector did not find, and those must then have a name
    // as well.
    document.addEventListener('focusin', ({ target }) => {
      (target as HTMLElement).dataset.control = 'reached';
    });
    return usable.length;
  });
  // With an empty or half-drawn page the lists below would be empty and the test would pass
  // without having checked anything.
  expect(controls).toBeGreaterThan(50);
  // The 20 extra presses leave room for stops that are not among the counted controls. With 60
  // controls there are 80 presses.
  for (let presses = 0; presses < controls + 20; presses += 1) await page.keyboard.press('Tab');

  // Gives the HTML of the elements, so that a failure shows which control was missed and not just
  // how many.
  const outlines = (elements: Element[]) => elements.map((element) => element.outerHTML);
  expect(await page.locator('[data-control=waiting]').evaluateAll(outlines)).toEqual([]);

  const nameless = await page.locator('[data-control]').evaluateAll((elements) =>
    elements
      .filter((element) => {
        const label = document.getElementById(element.getAttribute('aria-labelledby') ?? '');
        // A glyph is no name.
        const text = element.textContent?.replace(/\p{Co}/gu, '').trim();
        const hint = element.getAttribute('placeholder');
        // Any one of the four sources is enough: the label on the element, its text, its
        // placeholder or the element that labels it.
        return !(element.ariaLabel || text || hint || label?.textContent);
      })
      .map((element) => element.outerHTML),
  );
  expect(nameless).toEqual([]);
});

test('choices are made with the keyboard', async ({ page }) => {
  await open(page, 'Choices');

  const audioOnly = page.getByRole('switch', { name: 'Audio only' });
  await audioOnly.press('Space');
  await expect(audioOnly).not.toBeChecked();

  await page.getByRole('radio', { name: 'Free' }).press('ArrowRight');
  // The arrow moves on from Free and Space chooses, so the focus must be on Guided by now.
  await page.keyboard.press('Space');
  await expect(page.getByRole('radio', { name: 'Guided' })).toBeChecked();

  const seconds = page.getByRole('slider', { name: 'Seconds', exact: true });
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowRight']) {
    await seconds.press(key);
  }
  await expect(seconds).toHaveAttribute('aria-valuenow', '5');

  // The name of this button contains the current choice and changes with it. Matching only its
  // start lets the same locator find it before and after.
  const language = page.getByRole('button', { name: /^Language/ });
  await language.press('Enter');
  // The opened list must put the focus on Danish, since the arrow key below counts from there to
  // reach Dutch.
  await expect(page.getByRole('radio', { name: 'Danish' })).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(language).toHaveAccessibleName('Language: Dutch');
  await expect(language).toBeFocused();
});

test('dialogs keep the focus, close with Escape and give it back', async ({ page }) => {
  await open(page, 'Dialogs');
  const names = ['Action sheet', 'Selection', 'About a picture', 'Notifications', 'Alert'];
  for (const name of [...names, 'Tooltip above', 'Tooltip below']) {
    const opener = page.getByRole('button', { name, exact: true });
    const dialog = page.getByRole('dialog');
    // press() focuses the opener first, which makes it the element that must have the focus again
    // after Escape.
    await opener.press('Enter');
    await expect(dialog).toBeVisible();
    // Twelve presses go past the last control of a dialog that has fewer, so the focus has to come
    // round inside it. It is checked after each press, as a short trip outside would not show at
    // the end.
    for (let presses = 0; presses < 12; presses += 1) {
      await page.keyboard.press('Tab');
      expect(await dialog.evaluate((element) => element.contains(document.activeElement))).toBe(
        true,
      );
    }
    await page.keyboard.press('Escape');
    // The locator matches any dialog on the page, so none may be left when the next one opens. The
    // name tells in a failure which dialog stayed.
    await expect(dialog, name).toHaveCount(0);
    await expect(opener).toBeFocused();
  }

  await page.getByRole('button', { name: 'Selection' }).press('Enter');
  // Only what does something when pressed shows the pointing hand.
  await expect(page.getByRole('dialog').getByRole('heading')).toHaveCSS('cursor', 'default');
  await page.getByRole('button', { name: 'Travel' }).press('Enter');
  await expect(page.getByText('chosen: Travel')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: 'Update' }).press('Enter');
  // This dialog must outlast Escape, unlike those above: Restart is pressed afterwards, and only
  // then is no dialog left.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Restart' }).press('Enter');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a field grows and shrinks with its text, and takes no half-composed entry', async ({
  page,
}) => {
  await open(page, 'Fields');
  const note = page.getByRole('textbox', { name: 'Note' });
  const height = async () => (await note.boundingBox())?.height;
  expect(await height()).toBe(35);
  await note.fill('one\ntwo\nthree');
  await expect.poll(height).toBe(60);
  await note.fill('1\n2\n3\n4\n5\n6');
  // Three lines make 60 pixels, but six stop at 80: the field has a greatest height.
  await expect.poll(height).toBe(80);
  await note.fill('one');
  await expect.poll(height).toBe(35);

  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('あんな');
  // This is the Enter that confirms a word in an input method, marked by isComposing and the key
  // code 229. It must enter nothing; the real Enter after it makes the one entry that is counted.
  await name.dispatchEvent('keydown', { key: 'Enter', keyCode: 229, isComposing: true });
  await name.press('Enter');
  await expect(page.getByText('Entered: あんな')).toHaveCount(1);

  await page.getByRole('textbox', { name: 'Email' }).fill('anna@example.org');
  await expect(page.getByText('This address is not complete.')).toHaveCount(0);
});

test('a flip card shows one face at a time', async ({ page }) => {
  await open(page, 'Cards');
  // A search by role skips what is hidden from assistive technology, so the back must be hidden
  // there too and not just turned away.
  await expect(page.getByRole('button', { name: 'the dog' })).toHaveCount(0);
  await page.getByRole('button', { name: 'der Hund' }).press('Enter');
  await expect(page.getByRole('button', { name: 'the dog' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'der Hund' })).toHaveCount(0);
});

test('tabs start around the active one, stay under a press and scroll with arrows', async ({
  page,
}) => {
  await open(page, 'Choices');
  const choices = page.getByRole('region', { name: 'Choices' });
  // Found by a CSS selector because the arrows lie in an aria-hidden part, which a search by role
  // leaves out.
  const arrows = choices.locator('[aria-hidden=true] button');
  const last = page.getByRole('tab', { name: 'B3, end' });
  await expect(page.getByRole('tab', { name: 'B1, middle' })).toBeInViewport({ ratio: 1 });
  await expect(last).not.toBeInViewport();

  // A second press on the same place must not hit another tab.
  const neighbour = page.getByRole('tab', { name: 'B1, end' });
  const place = await neighbour.boundingBox();
  await neighbour.click();
  // A row that slid after the press would need a moment for it. Measured at once, the tab would
  // seem to have stayed in place.
  await page.waitForTimeout(300);
  expect(await neighbour.boundingBox()).toEqual(place);

  await expect(arrows).toHaveCount(2);
  await arrows.last().click();
  await expect(last).toBeInViewport({ ratio: 1 });
  // At the end of the row there is nothing more to scroll to on that side, so only the arrow back
  // remains.
  await expect(arrows).toHaveCount(1);
});

test('a progress bar slides to its value and says when it is done', async ({ page }) => {
  await open(page, 'Progress');
  const bar = page.getByRole('progressbar', { name: 'Progress', exact: true }).first();
  const filled = async () => {
    const [all, fill] = await Promise.all([bar.boundingBox(), bar.locator('div').boundingBox()]);
    // Measures how far the right edge of the filling lies from the left edge of the bar, in
    // percent. With a bar at 10 that is 200 wide and a filling that ends at 90, this gives 40. It
    // holds whether the filling grows or is shifted.
    return Math.round(
      (100 * ((fill?.x ?? 0) + (fill?.width ?? 0) - (all?.x ?? 0))) / (all?.width ?? 1),
    );
  };
  await expect.poll(filled).toBe(40);
  await page.getByRole('button', { name: 'Go on' }).click();
  await expect(page.getByText('sliding')).toBeVisible();
  await expect(page.getByText('at rest')).toBeVisible();
  // Read once, without waiting: when the page says "at rest", the bar must already have arrived.
  expect(await filled()).toBe(60);
});

test('sheets and sliders are dragged', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await open(page, 'Choices');
  const track = await page.getByRole('slider', { name: 'Seconds', exact: true }).boundingBox();
  if (!track) throw new Error('The slider is not on the page.');
  const { x, y, width, height } = track;
  await page.mouse.move(x + width * 0.4, y + height / 2);
  await page.mouse.down();
  // The steps send moves in between, as a real drag does, instead of one jump.
  await page.mouse.move(x + width * 0.9, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('slider: 5')).toBeVisible();

  await open(page, 'Dialogs');
  await page.getByRole('button', { name: 'Action sheet' }).click();
  const sheet = page.getByRole('dialog');
  // Waits until the sheet has come up.
  await sheet.getByRole('heading').hover();
  const title = await sheet.getByRole('heading').boundingBox();
  // Takes hold 16 pixels above the heading, in the middle of the 390 wide window, and then pulls
  // down by 166 pixels in all.
  await page.mouse.move(195, (title?.y ?? 0) - 16);
  await page.mouse.down();
  await page.mouse.move(195, (title?.y ?? 0) + 150, { steps: 10 });
  await page.mouse.up();
  await expect(sheet).toHaveCount(0);
});

for (const width of [390, 768, 1024, 1440]) {
  test(`everything fits into a page ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 });
    // The hook opened the page at 1440. Loading it again lets it start at the tested width instead
    // of adapting to it.
    await page.reload();
    await page.getByRole('heading', { name: 'The kit' }).waitFor();
    // Lists what ends beyond the right edge, with one pixel allowed for rounding: at 390, an edge
    // at 391 passes and 391.5 does not. Rows of tabs and the children of a carousel are left out
    // with all they contain.
    const sticksOut = () =>
      page.evaluate(() =>
        [...document.querySelectorAll('main *')]
          .filter((element) => !element.closest('[role=tablist], [data-testid=carousel] > *'))
          .filter((element) => element.getBoundingClientRect().right > window.innerWidth + 1)
          .map((element) => element.outerHTML.slice(0, 200)),
      );
    // Cards slide in from beyond the edge.
    await expect.poll(sticksOut).toEqual([]);
  });
}
