const { guardWrite } = jest.requireActual<typeof import('./pendingWrites')>('./pendingWrites.ts');

test('the browser warns before closing until the last write has come to its end', async () => {
  const page = new EventTarget();
  Object.assign(globalThis, {
    addEventListener: page.addEventListener.bind(page),
    removeEventListener: page.removeEventListener.bind(page),
  });
  const warns = () => !page.dispatchEvent(new Event('beforeunload', { cancelable: true }));

  let refuse = (_error: Error) => {};
  const slow = guardWrite(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  await guardWrite(Promise.resolve());
  expect(warns()).toBe(true);

  refuse(new Error('Refused'));
  await expect(slow).rejects.toThrow('Refused');
  expect(warns()).toBe(false);
});
