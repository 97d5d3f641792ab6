/**
 * Loads a client of the project together with the library that gives this browser its id there. The
 * client imports that one only for its effect, and the web build leaves such imports out.
 */
export async function withInstallations<Client>(client: Promise<Client>): Promise<Client> {
  const [loaded] = await Promise.all([client, import('firebase/installations')]);
  return loaded;
}
