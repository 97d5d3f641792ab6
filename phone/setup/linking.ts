/*
 * Finds out which native parts a build would link, and which of their needs would stay open.
 * `linkedParts` asks two autolinking commands and brings their different answers into one list of
 * `Part`. `unmetNeeds` then reads the build file of each part as text and compares the names in it
 * with that list. Nothing is built, so a need counts only if it is written in the form that the
 * patterns expect.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Project, System } from './project';

/** A Gradle project or a pod, and the file that describes it. */
type Part = { packageName: string; name: string; file: string };

type ExpoModule = {
  packageName: string;
  projects?: { name: string; sourceDir: string }[];
  pods?: { podName: string; podspecDir: string }[];
};
type Library = {
  name: string;
  platforms: { android?: { sourceDir: string }; ios?: { podspecPath: string } };
};

/** What Gradle or CocoaPods would link: both kinds of autolinking, asked the way they ask. */
export async function linkedParts(project: Project, system: System): Promise<Part[]> {
  // Each name gets a flag of its own: `a` and `b` become `--exclude a --exclude b`. Only the Expo
  // command is given them.
  const exclude = namesLeftOut(project, system).flatMap((name) => ['--exclude', name]);
  const [expo, others] = await Promise.all([
    project.autolinking('resolve', '-p', system === 'ios' ? 'apple' : system, ...exclude),
    project.autolinking('react-native-config', '-p', system),
  ]);
  const modules: ExpoModule[] = expo.modules;
  const libraries = Object.values<Library>(others.dependencies);
  return [...modules.flatMap(partsOfModule), ...libraries.flatMap(partsOfLibrary)];
}

function namesLeftOut(project: Project, system: System): string[] {
  const list =
    system === 'android'
      ? /expoAutolinking\.exclude = (.*)\n[\s\S]*useExpoModules/.exec(
          project.read('android/settings.gradle'),
        )
      : /use_expo_modules!\(exclude: (.*)\)/.exec(project.read('ios/Podfile'));
  // Gradle and Ruby write the list with single quotes, so `['a', 'b']` becomes JSON once these are
  // exchanged. It has to stand on one line; if none is found, nothing is left out.
  return JSON.parse(list?.[1]?.replaceAll("'", '"') ?? '[]');
}

/**
 * If neither file exists the folder itself is given, and reading it in `unmetNeeds` throws.
 */
const gradleFile = (folder: string) =>
  ['build.gradle', 'build.gradle.kts'].map((name) => join(folder, name)).find(existsSync) ?? folder;

/**
 * One package can bring several projects or pods, each of which becomes a part. A podspec is
 * expected to bear the name of its pod.
 */
const partsOfModule = ({ packageName, projects = [], pods = [] }: ExpoModule): Part[] => [
  ...projects.map(({ name, sourceDir }) => ({ packageName, name, file: gradleFile(sourceDir) })),
  ...pods.map(({ podName: name, podspecDir }) => ({
    ...{ packageName, name },
    file: join(podspecDir, `${name}.podspec`),
  })),
];

function partsOfLibrary({ name: packageName, platforms: { android, ios } }: Library): Part[] {
  if (ios)
    return [{ packageName, name: basename(ios.podspecPath, '.podspec'), file: ios.podspecPath }];
  const name = packageName.replace('@', '').replace('/', '_');
  return android ? [{ packageName, name, file: gradleFile(android.sourceDir) }] : [];
}

/** The pods that the app's packages bring themselves. All others come from CocoaPods' registry. */
function ownPods(project: Project): string[] {
  // Looks only at the top of each package and in its `ios` folder; a folder that doesn't exist
  // adds nothing.
  const { dependencies, devDependencies } = JSON.parse(project.read('package.json'));
  return Object.keys({ ...dependencies, ...devDependencies })
    .flatMap((name) =>
      [name, `${name}/ios`].map((folder) => project.path(`node_modules/${folder}`)),
    )
    .flatMap((folder) =>
      existsSync(folder) && !folder.endsWith('/react-native') ? readdirSync(folder) : [],
    )
    .filter((file) => file.endsWith('.podspec'))
    .map((file) => basename(file, '.podspec'));
}

/** A sentence for each linked part that needs one that isn't linked. */
export function unmetNeeds(project: Project, system: System, parts: Part[]): string[] {
  const linked = new Set(parts.map(({ name }) => name));
  const pods = ownPods(project);
  return parts.flatMap(({ name, file }) => {
    const text = readFileSync(file, 'utf8');
    // Gives the first group of each match. `implementation project(':abc')` yields `abc`, and
    // `s.dependency 'Abc/Core'` yields `Abc`, because a subspec is linked under the name of its
    // pod.
    const found = (pattern: RegExp) => [...text.matchAll(pattern)].map(([, need = '']) => need);
    // Deeper lines stand under a condition, such as that the other part is there.
    const needs =
      system === 'android'
        ? found(/^ {0,4}(?:api|implementation)[ (]+project\((?:path: )?['"]:([^'"]+)/gm)
        : found(/^ {0,2}\w+\.dependency\s+['"]([^'"/]+)/gm).filter((pod) => pods.includes(pod));
    // On iOS only pods from `ownPods` get this far, as the registry can supply the others. On
    // Android every project that was found has to be linked.
    return needs.filter((need) => !linked.has(need)).map((need) => `${name} needs ${need}`);
  });
}
