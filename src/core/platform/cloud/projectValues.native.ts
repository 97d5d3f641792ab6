import { getRandomBytes } from 'expo-crypto';
import { settings } from '@/core/config/settings';
import { getString, set } from '@/core/storage/keyValueStore';
import { getDeviceLocale } from '../device/deviceLocale';

/*
 * Neither client of the service fits a phone: the one for browsers keeps its state in IndexedDB,
 * and the native one replaces `fetch` for the whole app. So the phone makes their requests itself.
 */

const { apiKey, appId, projectId } = settings.firebase;
const installations = `https://firebaseinstallations.googleapis.com/v1/projects/${projectId}/installations`;
const values = `https://firebaseremoteconfig.googleapis.com/v1/projects/${projectId}/namespaces/firebase:fetch`;

/** The service knows an installation by its id, so that it always gets the same values. */
const ID_KEY = 'firebaseInstallationId';
const SECRET_KEY = 'firebaseInstallationSecret';
const PROTOCOL = 'FIS_v2';
/** The client whose requests these are. */
const sdkVersion = 'w:0.6.24';

/** The remote values of the Firebase project. */
export async function fetchProjectValues(): Promise<Record<string, string>> {
  const { id, token } = (await renewInstallation()) ?? (await registerInstallation());
  const response = await post(values, {
    app_id: appId,
    app_instance_id: id,
    app_instance_id_token: token,
    language_code: getDeviceLocale(),
  });
  return (await read(response)).entries ?? {};
}

/** Gives nothing at the first start, and when the service has forgotten the installation. */
async function renewInstallation() {
  const id = getString(ID_KEY);
  const secret = getString(SECRET_KEY);
  if (!id || !secret) return undefined;
  const response = await post(
    `${installations}/${id}/authTokens:generate`,
    { installation: { appId, sdkVersion } },
    { Authorization: `${PROTOCOL} ${secret}` },
  );
  if (response.status === 401 || response.status === 404) return undefined;
  return { id, token: (await read(response)).token };
}

async function registerInstallation() {
  const fid = drawId();
  const answer = await read(
    await post(installations, { fid, appId, sdkVersion, authVersion: PROTOCOL }),
  );
  const id = answer.fid ?? fid;
  set(ID_KEY, id);
  set(SECRET_KEY, answer.refreshToken);
  return { id, token: answer.authToken.token };
}

/** The service asks for 22 characters of an address's base 64, the first from "c" to "f". */
function drawId() {
  const letters = btoa(String.fromCharCode(...getRandomBytes(18)));
  return `c${letters.slice(0, 21)}`.replaceAll('+', '-').replaceAll('/', '_');
}

const post = (address: string, body: object, headers?: Record<string, string>) =>
  fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'x-goog-api-key': apiKey, ...headers },
    body: JSON.stringify(body),
  });

function read(response: Response) {
  if (!response.ok) throw new Error(`The remote configuration answers ${response.status}.`);
  return response.json();
}
