import type { AudioConfig, SpeechRecognizer } from 'microsoft-cognitiveservices-speech-sdk';
import { isLocalMode, localServices } from '@/core/config/settings';
import type { AccentCode } from '@/core/records/account';
import { getAzureLanguageRecognitionCode } from '@/core/utils/account';
import { accentLanguages } from '@/i18n/languages';
import type { SpeechToken } from '../speechToken';

export type SpeechClient = typeof import('microsoft-cognitiveservices-speech-sdk');

/** The client is big, and nobody speaks on the first screen. */
const fetchLibrary = () => import('./speechLibrary');

export const loadSpeechClient = async (): Promise<SpeechClient> =>
  (await fetchLibrary()).runSpeechLibrary();

/**
 * Has the client at hand before a conversation. In the middle of one it would come late, or never: a new
 * version may have taken it away, and the web's page doesn't load anew then.
 */
export const preloadSpeechClient = () => void fetchLibrary().catch(() => {});

/** Milliseconds that the service has for its last words after a stop. */
const LAST_WORDS_LIMIT = '2000';

export type SpeechSettings = {
  /** What is spoken, such as "deDE". */
  accent: AccentCode;
  /** Milliseconds of silence that end an utterance, as a text. */
  silenceTimeout?: string;
  /** Has the service judge how well this text is pronounced. */
  referenceText?: string;
};

type RecognizerOptions = SpeechSettings & {
  token: SpeechToken;
  input: AudioConfig;
  /** The service has said something, whatever it is. */
  onMessage: () => void;
};

export function createRecognizer(
  client: SpeechClient,
  { accent, silenceTimeout, referenceText, token, input, onMessage }: RecognizerOptions,
): SpeechRecognizer {
  const { ProfanityOption, PropertyId } = client;
  const config = createConfig(client, token);
  config.speechRecognitionLanguage = getAzureLanguageRecognitionCode(accent);
  // A masked word can't be pronounced, and in French the mask hits harmless words.
  const isRaw = referenceText !== undefined || accent === accentLanguages.frFR;
  config.setProfanity(isRaw ? ProfanityOption.Raw : ProfanityOption.Masked);
  config.setProperty(PropertyId.Recognizer_StopTimeoutMs, LAST_WORDS_LIMIT);
  const recognizer = new client.SpeechRecognizer(config, input);
  if (referenceText !== undefined) assessPronunciation(client, recognizer, referenceText);
  const connection = client.Connection.fromRecognizer(recognizer);
  connection.messageReceived = onMessage;
  if (silenceTimeout) {
    // Set any earlier, its mode would be overwritten by the client's start.
    connection.connected = () =>
      connection.setMessageProperty('speech.context', 'phraseDetection', endAfter(silenceTimeout));
  }
  return recognizer;
}

/** Tells the service after how much silence an utterance is over. */
const endAfter = (segmentationSilenceTimeoutMs: string) => ({
  INTERACTIVE: { segmentation: { mode: 'custom', segmentationSilenceTimeoutMs } },
  mode: 'Interactive',
});

function createConfig({ SpeechConfig }: SpeechClient, { token, region }: SpeechToken) {
  if (!isLocalMode) return SpeechConfig.fromAuthorizationToken(token, region);
  const config = SpeechConfig.fromHost(new URL(`ws://${localServices.host}:${localServices.port}`));
  config.authorizationToken = token;
  return config;
}

function assessPronunciation(client: SpeechClient, recognizer: SpeechRecognizer, text: string) {
  const { PronunciationAssessmentGradingSystem, PronunciationAssessmentGranularity } = client;
  const assessment = new client.PronunciationAssessmentConfig(
    text,
    PronunciationAssessmentGradingSystem.HundredMark,
    PronunciationAssessmentGranularity.Phoneme,
    true,
  );
  assessment.phonemeAlphabet = 'SAPI';
  assessment.nbestPhonemeCount = 5;
  assessment.applyTo(recognizer);
}
