/*
 * Plays the outside services for the app and prepares an account there. `connectCloud` fills the
 * shared `hosts` table, where the phone's `fetch` looks up who answers for a host: Firebase's data
 * and sign-in hosts lead on to the local services, the others get replies made here.
 * `createLearner` goes around that table and talks to the services directly. Both ways of signing
 * in take their identity token from the same test page. The addresses need the local ports, so
 * nothing here can ask for them before the environment's `setup()` has published these.
 */
import { hash } from 'node:crypto';
import { hosts } from './network';
import { backendAddress, outside, servicesAddress } from './outside';

/** The settings of an app from the store, which has an account at every service. */
export const storeSettings = () => ({
  EXPO_PUBLIC_FIREBASE_PROJECT_ID: 'talvora-local',
  EXPO_PUBLIC_FIREBASE_API_KEY: 'made-up',
  EXPO_PUBLIC_FIREBASE_APP_ID: '1:1:web:1',
  EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET: 'talvora-local',
  EXPO_PUBLIC_BUCKET_IMAGES: 'talvora-local-images',
  EXPO_PUBLIC_BUCKET_TRANSCRIPTS: 'talvora-local-transcripts',
  EXPO_PUBLIC_BUCKET_SPEECH: 'talvora-local-speech',
  EXPO_PUBLIC_BACKEND_URL: backendAddress(),
  EXPO_PUBLIC_WEB_ADDRESS: 'https://talvora.example',
  EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID: 'android-client',
  EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS: 'ios-client',
  EXPO_PUBLIC_SENTRY_DSN: 'https://key@crashes.example/1',
  EXPO_PUBLIC_MIXPANEL_TOKEN: 'made-up',
  EXPO_PUBLIC_META_APP_ID: '1',
  EXPO_PUBLIC_BRANCH_KEY: 'key_test_1',
  EXPO_PUBLIC_BRANCH_DOMAIN: 'links.example',
  GOOGLE_SERVICES_ANDROID: 'google-services.json',
  GOOGLE_SERVICES_IOS: 'GoogleService-Info.plist',
});

/** What the services of the wider world have been told. */
export const cloud = {
  mixpanelEvents: [] as string[],
  /** What each link of the link service carries. */
  links: new Map<string, Record<string, string>>(),
};

/** What Google or Apple would say of Ada, in the form that the local services believe. */
export async function identityToken(provider: Provider, nonce = '') {
  const person = { email: 'ada@example.com', name: 'Ada' };
  const query = new URLSearchParams({ provider, nonce, redirect_uri: 'talvora:/', ...person });
  const page = `${servicesAddress()}/test-sign-in?${query}`;
  // The redirect leads to the app's own scheme, which Node can't fetch. With `manual` it isn't
  // followed, and its `location` can be read.
  const { headers } = await outside.fetch(page, { redirect: 'manual' });
  // The token ends at the next `&`: `id_token=abc&x=1` gives `abc`. Without a redirect the result
  // is undefined.
  return /id_token=([^&]+)/.exec(headers.get('location') ?? '')?.[1];
}

type Provider = 'google.com' | 'apple.com';

async function post(address: string, body: object, token = '') {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  const answer = await outside.fetch(address, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  // `fetch` doesn't reject on a status such as 400, so a refused step would otherwise pass
  // unnoticed and leave a half-made learner.
  if (!answer.ok) throw new Error(`${address} answers ${answer.status}.`);
  return answer.json();
}

const DOCUMENTS = 'projects/talvora-local/databases/(default)/documents';
/**
 * Firestore's REST form names the type of every value, also inside maps, and writes integers as
 * strings. `mapOf({})` is therefore an empty map, not a missing one.
 */
const mapOf = (fields: object) => ({ mapValue: { fields } });

/** Ada has signed up on another device. She has her level in Spanish, and a chat waits for her. */
export async function createLearner(provider: Provider) {
  const signIn = `${servicesAddress()}/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp`;
  const nonce = 'once';
  // The token is asked for with the hash of the nonce, while the sign-in sends the nonce itself.
  // The two belong together: a change to one has to reach the other.
  const token = await identityToken(provider, hash('sha256', nonce));
  const postBody = `providerId=${provider}&id_token=${token}&nonce=${nonce}`;
  const { idToken, localId } = await post(signIn, { postBody });

  const backend = `${backendAddress()}apiv3/v3`;
  await post(`${backend}/user/account`, { knownLanguage: 'enUS', mainLanguage: 'esES' }, idToken);
  const entry = mapOf({
    activeLevel: { stringValue: 'A1' },
    lowestActivePackIndex: { integerValue: '0' },
    chatsFinished: { integerValue: '0' },
    activeSkills: mapOf({}),
  });
  const update = {
    name: `${DOCUMENTS}/userAccount/${localId}`,
    fields: { skillMetadata: mapOf({ esES: entry }) },
  };
  // The mask limits the write to `skillMetadata`. Without it the update would replace the whole
  // document, and with it the fields that aren't named here.
  const writes = [{ update, updateMask: { fieldPaths: ['skillMetadata'] } }];
  await post(`${servicesAddress()}/v1/${DOCUMENTS}:commit`, { writes }, idToken);
  const chat = { knownLanguage: 'enUS', learnLanguage: 'esES', conversationLevel: 'A1' };
  await post(`${backend}/chat/magicWoods`, chat, idToken);
}

const json = (body: unknown, status = 200) =>
  new outside.Response(JSON.stringify(body), { status });
const formOf = ({ body }: RequestInit) => new URLSearchParams(String(body));

/** The local services answer in the name of the Firebase project; the other services are played. */
export function connectCloud() {
  // The address is put together at each request, not when the host is entered. The prefix keeps
  // hosts apart that share one local port: `/v1/token` at `securetoken.googleapis.com` becomes
  // `/securetoken.googleapis.com/v1/token`.
  const forward = (host: string, prefix = '') =>
    hosts.set(host, ({ pathname, search }, request) =>
      outside.fetch(servicesAddress() + prefix + pathname + search, request),
    );
  forward('firestore.googleapis.com');
  forward('firebasestorage.googleapis.com');
  forward('identitytoolkit.googleapis.com', '/identitytoolkit.googleapis.com');
  forward('securetoken.googleapis.com', '/securetoken.googleapis.com');

  hosts.set('firebaseinstallations.googleapis.com', () =>
    json({ refreshToken: 'secret', authToken: { token: 'token' } }),
  );
  hosts.set('firebaseremoteconfig.googleapis.com', () =>
    json({ state: 'UPDATE', entries: { title: 'From afar' } }),
  );
  // The played browser gives the prompt's challenge as its code.
  hosts.set('oauth2.googleapis.com', async (_, request) => {
    const form = formOf(request);
    // This is the S256 check of PKCE: the challenge is the verifier's SHA-256 in base64url. As the
    // code is the challenge here, no state has to be kept between prompt and exchange.
    const proof = hash('sha256', form.get('code_verifier') ?? '', 'base64url');
    if (proof !== form.get('code')) return json({ error: 'invalid_grant' }, 400);
    const answer = json({ access_token: 'token', id_token: await identityToken('google.com') });
    // A `Response` made from a string calls itself plain text, so the type has to be set for a
    // client that looks at it before parsing.
    answer.headers.set('Content-Type', 'application/json');
    return answer;
  });
  hosts.set('api.mixpanel.com', ({ pathname }, request) => {
    // The reports come as a JSON list inside a form field. Only those sent to `/track` are noted,
    // but other paths get the same answer, too.
    const reports: { event?: string }[] = JSON.parse(formOf(request).get('data') ?? '[]');
    if (pathname.startsWith('/track'))
      cloud.mixpanelEvents.push(...reports.map(({ event = '' }) => event));
    return json(1);
  });
  hosts.set('api2.branch.io', (_, { body }) => {
    // The size before the entry is added numbers the link, so the first ends in `/0` and the
    // second in `/1`. This stays unique only while no link is removed.
    const url = `https://links.example/${cloud.links.size}`;
    cloud.links.set(url, JSON.parse(String(body)).data);
    return json({ url });
  });
}
