/*
 * Sends HTTP requests to locally started services and checks the answers, then looks into the
 * records, files, accounts and outbox to see what the requests really did. The tests share one
 * in-memory instance, so data from earlier tests is still there; they keep apart by signing up
 * their own users. The seed test is the exception: it starts its own instances on a data file,
 * because it needs a restart. Expected newsletter data is computed with the app's own functions,
 * which ties the services to what the app sends.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import {
  getLoopsBasicProperties,
  getUserAccountServicesLoopsType,
} from '@/accounts/tracking/profile.ts';
import type { AuthUser, UserAccount } from '@/core/records/account.ts';
import { hashString } from '@/core/utils/text.ts';
import { type Services, startServices } from '../src/server.ts';
import { callBackend, signUp } from './support/backend.ts';

let services: Services;

before(async () => {
  services = await startServices({ dataFile: ':memory:' });
});

after(() => services.stop());

const languages = { knownLanguage: 'deDE', mainLanguage: 'enUS' };

test('an account record is created once, and only with real language codes', async () => {
  const { uid, token } = signUp(services);
  const create = (body: object) => callBackend(services, 'POST /v3/user/account', { token, body });
  // A value that is not a language code is refused with 400, as is a body without mainLanguage on
  // the next line.
  assert.equal((await create({ ...languages, knownLanguage: 'x/../y' })).status, 400);
  assert.equal((await create({ knownLanguage: 'deDE' })).status, 400);
  const body = { ...languages, isAnonymous: true, isEmailSignup: false };
  assert.equal((await create(body)).status, 200);
  // `created` varies and is checked apart. The remaining fields must match exactly, which also
  // shows that isEmailSignup is not stored and that userId comes from the token, not the body.
  const { created, ...record } = services.records.get(`userAccount/${uid}`) ?? {};
  assert.deepEqual(record, { ...languages, userId: uid, isAnonymous: true });
  assert.ok(created instanceof Date && Math.abs(Date.now() - created.getTime()) < 5000);

  services.records.write({ update: `userAccount/${uid}`, data: { goal: 'serious' } });
  // A repeated request succeeds but changes nothing: the goal written in between survives, and
  // knownLanguage stays deDE although frFR was sent.
  assert.equal((await create({ ...body, knownLanguage: 'frFR' })).status, 200);
  const kept = services.records.get(`userAccount/${uid}`);
  assert.deepEqual([kept?.goal, kept?.knownLanguage], ['serious', 'deDE']);
});

test('deleting an account removes all that is the learner’s, and nothing else', async () => {
  // Ben gets the same kinds of data as Ann and is the control: everything of his must outlast her
  // deletion.
  const [ann, ben] = [signUp(services, { email: 'ann@example.com' }), signUp(services)];
  // The `of-` ids do not equal the uid, so those documents cannot be found by taking the uid as
  // their id; the fields written below tie them to the learner.
  const pathsOf = ({ uid }: { uid: string }) => [
    `userAccount/${uid}`,
    `userProgress/${uid}/languages/deDE/vocabulary/w1`,
    `chatsNBT/of-${uid}`,
    `chatsNBT/of-${uid}/messages/m1`,
    `chatsDev/of-${uid}`,
    `userFeedback/of-${uid}`,
    `shortenedUrls/of-${uid}`,
  ];
  for (const learner of [ann, ben]) {
    // The learner's short link carries the id of the learner's chat here, and the same data goes
    // to all the paths.
    const linkData = { conversationId: `of-${learner.uid}` };
    const data = { userId: learner.uid, userIds: [learner.uid], linkData };
    services.records.write(...pathsOf(learner).map((path) => ({ set: path, data })));
    const content = Buffer.from('x');
    services.files.put('b', `transcripts/${learner.uid}/t.pdf`, { type: 'x', content });
  }
  const remove = () => callBackend(services, 'DELETE /v3/user/account', { token: ann.token });
  assert.equal((await remove()).status, 200);
  const left = (learner: { uid: string }) =>
    pathsOf(learner).filter((path) => services.records.get(path));
  assert.deepEqual(left(ann), []);
  // filter keeps the order, so an equal list means that not one of Ben's records was lost.
  assert.deepEqual(left(ben), pathsOf(ben));
  // describe throws for a file that does not exist, so the throw is the proof of removal.
  assert.throws(() => services.files.describe('b', `transcripts/${ann.uid}/t.pdf`));
  assert.ok(services.files.describe('b', `transcripts/${ben.uid}/t.pdf`));
  assert.equal(services.accounts.byEmail('ann@example.com'), undefined);
  // The token outlives the account as a string, but it is no longer accepted.
  assert.equal((await remove()).status, 401);
});

test('mails: verification to the own address only, reset for whoever asks', async () => {
  const { token } = signUp(services, { email: 'mail@example.com' });
  // Without `as` the request carries no token. The answer holds the status, followed by the mails
  // that this one call caused.
  const send = async (route: string, email: string, as?: string) => {
    const before = services.outbox.list().length;
    const body = { email, knownLanguage: 'deDE' };
    const { status } = await callBackend(services, `POST /v3/user/${route}`, { token: as, body });
    // Takes new mails from the front, which relies on the outbox listing the newest first. With
    // one mail before and two after, slice(0, 1) gives just the new one.
    const mails = services.outbox.list().slice(0, services.outbox.list().length - before);
    return [status, ...mails.map((mail) => `${mail.kind} ${mail.email} ${mail.language}`)];
  };
  const verification = 'VERIFY_EMAIL mail@example.com deDE';
  const reset = 'PASSWORD_RESET mail@example.com deDE';
  // Capital letters do not make it another address: the request is accepted, and the mail goes to
  // the address in lower case.
  assert.deepEqual(await send('veritaserum', 'Mail@example.com', token), [200, verification]);
  assert.deepEqual(await send('veritaserum', 'other@example.com', token), [403]);
  assert.deepEqual(await send('obliviate', 'mail@example.com'), [200, reset]);
  // An unknown address gets the same 200 but no mail, so the status does not tell whether an
  // account exists.
  assert.deepEqual(await send('obliviate', 'unknown@example.com'), [200]);
});

test('a newsletter contact is reported, and its hash keeps the app from sending it again', async () => {
  const { uid, token } = signUp(services, { email: 'news@example.com', verified: 1 });
  const user = {
    uid,
    email: 'news@example.com',
    emailVerified: true,
    displayName: 'Nora',
    isAnonymous: false,
    providerData: [{ providerId: 'password' }],
  } as AuthUser;
  // `meta` stands for a hash stored earlier by another service; the update must add `loops` beside
  // it and leave it alone.
  const account = { userId: uid, ...languages, peopleSetServicesHash: { meta: 1 } } as UserAccount;
  services.records.write({ set: `userAccount/${uid}`, data: account });
  const call = (route: string, body?: object) => callBackend(services, `${route}`, { token, body });

  const update = { user, userAccount: account, createNew: true };
  assert.equal((await call('POST /v3/loops/loops/update', update)).status, 200);
  // The order of the spreads matters twice: later keys win, and the hash is taken over the JSON
  // text, which follows the order of the keys. A change there changes the hash.
  const sent = {
    ...getLoopsBasicProperties(user, account),
    ...getUserAccountServicesLoopsType(account, user),
  };
  const stored = services.records.get<UserAccount>(`userAccount/${uid}`);
  assert.deepEqual(stored?.peopleSetServicesHash, {
    meta: 1,
    loops: hashString(JSON.stringify(sent)),
  });

  const event = { event: { eventName: 'KLB_1_feedbackHowSad', howSad: 'not set' } };
  assert.equal((await call('POST /v3/loops/loops/event', event)).status, 200);
  // The whole list of reports is compared, in order. A test that causes a report before this one
  // would make the comparison fail.
  const reports = await (await fetch(`http://localhost:${services.port}/reports`)).json();
  assert.deepEqual(
    reports.map((report: Record<string, unknown>) => [report.service, report.call, report.name]),
    [
      ['loops', 'setProfile', undefined],
      ['loops', 'track', 'KLB_1_feedbackHowSad'],
    ],
  );

  const subscription = 'GET /v3/loops/loops/subscription';
  assert.deepEqual((await call(subscription)).answer, { subscribed: true });
  // Without this field the learner counts as subscribed; only an explicit false changes the
  // answer. The dotted key writes inside `loops`.
  services.records.write({
    update: `userAccount/${uid}`,
    data: { 'loops.subscribedToNewsletter': false },
  });
  assert.deepEqual((await call(subscription)).answer, { subscribed: false });
});

test('a short link leads to the shared scene, and only its owner can make one', async () => {
  const [owner, other] = [signUp(services), signUp(services)];
  // Being listed in userIds makes the first user an owner of the scene; the second is not listed
  // and gets 403.
  services.records.write({ set: 'chatsNBT/scene', data: { userIds: [owner.uid] } });
  const originalUrl = 'http://localhost:8081/preChat?conversationId=scene&deeplink=true';
  const linkData = { route: 'preChat', conversationId: 'scene' };
  const shorten = (token: string, data: object) =>
    callBackend(services, 'POST /v3/url/urlShortener', { token, body: { data } });
  assert.equal((await shorten(other.token, { originalUrl, linkData })).status, 403);
  // An id with slashes would reach a message below the chat, so even the owner gets 400 for it.
  const path = { ...linkData, conversationId: 'scene/messages/m1' };
  assert.equal((await shorten(owner.token, { originalUrl, linkData: path })).status, 400);
  // A link that is no web address is refused as well, before any visitor could be redirected to
  // it.
  const script = 'javascript:alert(1)';
  assert.equal((await shorten(owner.token, { originalUrl: script, linkData })).status, 400);

  const { answer } = await shorten(owner.token, { originalUrl, linkData });
  const shortUrl = String(answer.shortUrl);
  // With 'manual', fetch returns the 302 itself. Otherwise it would follow the redirect to port
  // 8081, where this test starts nothing.
  const visit = await fetch(shortUrl, { redirect: 'manual' });
  assert.deepEqual([visit.status, visit.headers.get('location')], [302, originalUrl]);
  const [link] = services.records.find('shortenedUrls', 'linkData.conversationId', 'scene');
  assert.deepEqual([link?.data.shortUrl, link?.data.linkData], [shortUrl, linkData]);
});

test('the development API answers too; a route can be made slow and fail', async () => {
  const { token } = signUp(services);
  const route = 'GET /v3/loops/loops/subscription';
  assert.equal((await callBackend(services, route, { token, api: 'apiv3dev' })).status, 200);
  // The key is the same string that callBackend takes, method and path together, so the trouble
  // hits this route alone.
  services.troubles.set(route, { delayMs: 100, status: 503 });
  const start = Date.now();
  assert.equal((await callBackend(services, route, { token })).status, 503);
  // Clock readings are rounded to whole milliseconds, so a delay of 100 may be measured as 99.
  assert.ok(Date.now() - start >= 99);
});

test('seeds let the app of this version in; after a restart a changed one is still changed', async () => {
  // The expected version is read from the app's own configuration, so the test needs no change
  // when the version goes up.
  const { version } = JSON.parse(
    readFileSync(new URL('../../app.json', import.meta.url), 'utf8'),
  ).expo;
  // A restart can only be tested with a file on disk, since in-memory data ends with its instance.
  const folder = mkdtempSync(join(tmpdir(), 'talvora-seeds-'));
  const dataFile = join(folder, 'data.sqlite');
  const first = await startServices({ dataFile });
  const versions = first.records.get('settings/appVersionTest');
  assert.deepEqual([versions?.appVersionAndroid, versions?.appVersionIOS], [version, version]);
  const path = 'settings/legalTimestamps';
  const legal = first.records.get<Record<string, number>>(path) ?? {};
  assert.equal(Object.keys(legal).length, 2);
  // The times are in seconds, hence the division; a value in milliseconds would fail the upper
  // bound.
  for (const time of Object.values(legal)) assert.ok(time > 0 && time < Date.now() / 1000);

  first.records.write({ update: path, data: { TERMS_OF_SERVICE_MODIFIED: 1_800_000_000 } });
  // The first instance is stopped before the second opens the same file. The changed value must
  // then still be there, so seeding may fill gaps but not overwrite.
  await first.stop();
  const second = await startServices({ dataFile });
  assert.equal(second.records.get(path)?.TERMS_OF_SERVICE_MODIFIED, 1_800_000_000);
  await second.stop();
  rmSync(folder, { recursive: true });
});

test('a token replaces no password, and is worth nothing once there is a new one', async () => {
  // Keeps the first token apart from the account's other fields, to use it again after the
  // password has changed.
  const { token, ...account } = signUp(services, { email: 'robbed@example.com' });
  const call = async (name: string, body: object) => {
    const address = `http://localhost:${services.port}/identitytoolkit.googleapis.com/v1/accounts:${name}`;
    // Returns the JSON body whatever the status is, so that a refusal can be read from its `error`
    // field.
    return (await fetch(address, { method: 'POST', body: JSON.stringify(body) })).json();
  };
  services.outbox.send(account, 'PASSWORD_RESET');
  // The newest mail comes first, so the first code belongs to the reset just sent.
  const [oobCode] = services.outbox.list().map(services.outbox.codeOf);
  await call('resetPassword', { oobCode, newPassword: 'mine again' });
  // Signing in with the new password proves the reset worked, and gives a token issued after it.
  const { idToken } = await call('signInWithPassword', {
    email: account.email,
    password: 'mine again',
  });

  // The token from before the reset can no longer set a password.
  const { error } = await call('update', { idToken: token, password: 'stolen again' });
  assert.equal(error?.message, 'TOKEN_EXPIRED');
  // Even a current token cannot set a password by this way round, through signUp with the
  // account's own address.
  const added = { idToken, email: account.email, password: 'not asked for the old one' };
  assert.equal((await call('signUp', added)).error?.message, 'OPERATION_NOT_ALLOWED');
  assert.equal((await callBackend(services, 'DELETE /v3/user/account', { token })).status, 401);
  // The refused calls, the deletion among them, left the account in place and the newer token
  // valid.
  assert.equal((await call('lookup', { idToken })).users[0].localId, account.uid);
});
