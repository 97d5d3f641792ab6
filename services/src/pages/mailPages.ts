import type { ServerResponse } from 'node:http';
import { sendPage } from './page.ts';

/** Reads the code and takes it out of the address bar, so that nobody finds it there later. */
const takeCode = `
const code = location.hash.slice(1);
const earlier = history.state;
history.replaceState(earlier, '', location.pathname);
const result = document.getElementById('result');
const say = (text) => { result.textContent = text; };
const oldLink = 'This link no longer works. Open the newest mail in the outbox, or ask for another one in Talvora.';

async function call(method, body) {
  const answer = await fetch('/identitytoolkit.googleapis.com/v1/accounts:' + method, {
    method: 'POST',
    body: JSON.stringify({ oobCode: code, ...body }),
  }).catch(() => { throw new Error('The local services do not answer. Are they still running?'); });
  const { email, newEmail, error } = await answer.json();
  if (!error) return { email, newEmail };
  throw new Error(error.message === 'INVALID_OOB_CODE' ? oldLink : error.message.replace(/^.* : /, ''));
}
`;

export function sendVerifyPage(res: ServerResponse): void {
  sendPage(res, {
    title: 'Confirm your address',
    body: '<p class="card" id="result" role="status">One moment ...</p>',
    script: `${takeCode}
function succeed({ email, newEmail }) {
  const next = newEmail ? 'log in to Talvora with it' : 'go back to Talvora';
  const text = email + ' is confirmed. You can ' + next + '.';
  history.replaceState(text, '');
  say(text);
}
if (earlier && !code) say(earlier);
else call('update').then(succeed).catch((error) => say(error.message));`,
  });
}

export function sendPasswordPage(res: ServerResponse): void {
  sendPage(res, {
    title: 'Choose a new password',
    body: `<form class="card">
<label>New password (at least 6 characters)
<input type="password" name="password" autocomplete="new-password" minlength="6" required autofocus></label>
<button>Save</button>
</form>
<p id="result" role="status"></p>`,
    script: `${takeCode}
const form = document.querySelector('form');
const button = document.querySelector('button');
form.onsubmit = async (event) => {
  event.preventDefault();
  button.disabled = true;
  try {
    const { email } = await call('resetPassword', { newPassword: form.elements.password.value });
    form.remove();
    say('The new password for ' + email + ' is saved. You can log in to Talvora with it.');
  } catch (error) {
    say(error.message);
    button.disabled = false;
  }
};`,
  });
}
