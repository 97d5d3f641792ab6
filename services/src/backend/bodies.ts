/** What each route of the backend reads of its body. Whatever else the app sends is dropped. */
import * as v from 'valibot';
import { shortenString } from '@/core/utils/text.ts';
import { accentLanguages } from '@/i18n/languages.ts';
import { levelIds } from '@/learning/curriculumTables.ts';
import {
  AnyObject,
  AnyText,
  Count,
  Id,
  LONGEST_TEXT,
  listOf,
  Name,
  objectOf,
  Text,
} from '../wire/check.ts';

/** A language as spoken in one country; only those that can be learnt. */
export const Accent = v.picklist(
  Object.keys(accentLanguages),
  'A language code such as "enUS" is expected',
);

const languages = { learnLanguage: Accent, knownLanguage: Accent };
const Flag = v.optional(v.boolean(), false);

/** The app knows levels for which there are no skills; they get those of the first. */
const Level = v.pipe(
  v.optional(Name, 'A1'),
  v.transform((asked) => levelIds.find((level) => level === asked) ?? 'A1'),
);

/** The form's fields take any text. What is too long for a document is left out. */
const SceneText = v.pipe(
  v.string(),
  v.transform((text) => shortenString(text.trim(), LONGEST_TEXT)),
);

const Messages = v.array(
  objectOf({
    from: v.optional(Name),
    content: v.optional(
      objectOf({
        textLearn: v.nullish(AnyText),
        textKnown: v.nullish(AnyText),
        correction: v.nullish(AnyText),
        explanation: v.nullish(AnyText),
      }),
      {},
    ),
  }),
);
export type SentMessage = v.InferOutput<typeof Messages>[number];

const lengthOf = (texts: (string | null | undefined)[]): number =>
  texts.reduce((sum, text) => sum + (text?.length ?? 0), 0);

/** Some hundred pages; more would keep the services from everybody else for too long. */
export const MOST_CHARACTERS = 300_000;

/** The synthesiser makes a pause as long as it is told to. */
const Markup = v.pipe(
  Text,
  v.check((markup) => !/time\s*=(?!"\d{1,3}ms")/i.test(markup), 'A pause is longer than a second'),
);

const task = <Task extends string, Entries extends v.ObjectEntries>(name: Task, params: Entries) =>
  v.object({
    llmTask: v.literal(name),
    do: v.object({ params: v.object({ ...languages, ...params }) }),
  });

const Increase = v.optional(v.pipe(Count, v.maxValue(1000)), 0);

export const bodies = {
  nothing: objectOf({}),

  personalizedChat: v.object({
    ...languages,
    conversationLevel: Level,
    cleanUnfinishedConversations: Flag,
    isGuidedConversation: Flag,
  }),
  placementChat: v.object(languages),
  customChat: v.object({
    customSceneElements: v.object({
      about: v.pipe(v.string(), v.nonEmpty(), SceneText),
      conversationPartner: v.optional(SceneText),
      location: v.optional(SceneText),
      roleplay: v.optional(SceneText),
    }),
    creationLearnLanguage: Accent,
    creationKnownLanguage: Accent,
    conversationLevel: Level,
    isGuidedConversation: Flag,
  }),
  chatCopy: v.object({ chatId: Id }),
  transcript: v.object({
    sceneId: Id,
    knownLanguage: Accent,
    /** Newest first. */
    chatMessages: Messages,
    displayName: v.nullish(AnyText),
    about: v.nullish(AnyText),
    aiName: v.nullish(AnyText),
    conversationPartner: v.nullish(AnyText),
  }),

  speech: v.pipe(
    v.object({
      accent: Accent,
      text: v.optional(v.pipe(Text, v.maxLength(5000))),
      ssml: v.optional(Markup),
      speakingRate: v.optional(v.pipe(v.number(), v.minValue(0.25), v.maxValue(4)), 1),
      ssmlGender: v.optional(Name),
      voiceSessionHash: v.nullish(v.union([Name, v.number()])),
    }),
    v.check(({ text, ssml }) => Boolean(text ?? ssml), 'A "text" or "ssml" is expected'),
  ),
  translation: v.object({ toTranslate: Text, sourceLang: Accent, targetLang: Accent }),
  filter: v.object({ text: Text, language: v.optional(Accent, 'enUS') }),
  segments: v.object({ text: Text, language: Accent }),
  pronunciation: v.variant('isSegmented', [
    v.object({ isSegmented: v.optional(v.literal(false)), language: Accent, text: Text }),
    v.object({
      isSegmented: v.literal(true),
      language: Accent,
      segments: v.pipe(
        listOf(AnyText, LONGEST_TEXT),
        v.check((segments) => lengthOf(segments) <= LONGEST_TEXT, 'The text is too long'),
      ),
    }),
  ]),

  languageModel: v.variant('llmTask', [
    task('generateHint', {
      latestAIMessage: v.nullish(
        objectOf({ content: v.optional(objectOf({ textLearn: v.nullish(AnyText) })) }),
      ),
    }),
    task('contextTranslation', { wordToTranslate: Text }),
    task('generateExampleSentence', { targetWordLearnLanguage: Text }),
    task('generateFillInTheBlanks', { wordToFill: listOf(AnyText, 100) }),
  ]),

  loopsEvent: v.object({ event: v.looseObject({ eventName: Text }) }),
  loopsContact: v.object({
    user: v.object({
      displayName: v.nullish(AnyText),
      emailVerified: Flag,
      isAnonymous: Flag,
      providerData: listOf(v.object({ providerId: Name }), 10),
    }),
    userAccount: objectOf({
      knownLanguage: v.nullish(Name),
      mainLanguage: v.nullish(Name),
      lastLoginPlatform: v.nullish(Name),
      lastOpened: v.nullish(objectOf({ seconds: v.optional(v.number()) })),
      loops: v.nullish(objectOf({ subscribedToNewsletter: v.nullish(v.boolean()) })),
      skillMetadata: v.nullish(
        v.pipe(
          AnyObject,
          v.record(
            Name,
            objectOf({ activeLevel: v.nullish(Name), chatsFinished: v.nullish(v.number()) }),
          ),
        ),
      ),
    }),
  }),

  shortLink: v.object({
    data: v.object({
      originalUrl: v.pipe(Text, v.url(), v.regex(/^https?:\/\/[!-~]+$/, 'This is no web address')),
      linkData: v.object({ route: Text, conversationId: Id }),
    }),
  }),

  account: v.object({ knownLanguage: Accent, mainLanguage: Accent, isAnonymous: Flag }),
  mail: v.object({ email: v.pipe(Name, v.nonEmpty()), knownLanguage: v.nullish(Name) }),
  referralCode: v.object({ code: AnyText }),

  vocabulary: v.variant('function', [
    v.object({
      function: v.literal('parseTranscript'),
      learnLanguage: Accent,
      transcript: v.pipe(
        Messages,
        v.check(
          (all) => lengthOf(all.map(({ content }) => content.textLearn)) <= MOST_CHARACTERS,
          'The conversation is too long',
        ),
      ),
      favoritedWords: listOf(AnyText, 1000),
    }),
    v.object({
      function: v.literal('updateWordProficiency'),
      learnLanguage: Accent,
      words: listOf(
        v.object({
          word: AnyText,
          exerciseCountIncrease: Increase,
          usedCountIncrease: Increase,
          seenCountIncrease: Increase,
        }),
        1000,
      ),
    }),
  ]),
  proficiency: v.object({ lang: Accent }),
};

export type BodyName = keyof typeof bodies;
export type Body<Which extends BodyName> = v.InferOutput<(typeof bodies)[Which]>;
