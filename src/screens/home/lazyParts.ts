import { loadedLater } from '@/core/utils/loadedLater';
import { LoadingScreen } from '@/ui/shell/LoadingScreen';

type LaterParts = typeof import('./laterParts');

let fetchParts: () => Promise<LaterParts>;

/**
 * The root tells where the code of the later parts is: in the file of the later screens. In a file of
 * their own, all that they share with those screens would go into the first page.
 */
export function fetchHomePartsWith(fetch: typeof fetchParts) {
  fetchParts = fetch;
}

const standIns = { Waiting: LoadingScreen, Failed: LoadingScreen };

export const SceneBuilderHelper = loadedLater(
  async () => (await fetchParts()).SceneBuilderHelper,
  standIns,
);
export const ActiveSkills = loadedLater(async () => (await fetchParts()).ActiveSkills, standIns);
export const ChatDescriptionModal = loadedLater(
  async () => (await fetchParts()).ChatDescriptionModal,
);

export const sheets = {
  rebranding: loadedLater(async () => (await fetchParts()).RebrandingSheet),
  legacy: loadedLater(async () => (await fetchParts()).LegacySheet),
  tutorial: loadedLater(async () => (await fetchParts()).TutorialSheet),
};

/** These answer a press, and should be there at once. */
export const pressedParts = [SceneBuilderHelper, ActiveSkills, ChatDescriptionModal];
