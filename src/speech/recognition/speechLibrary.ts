/** The library runs once somebody speaks. That takes a while, and its file is fetched long before. */
export const runSpeechLibrary = (): typeof import('microsoft-cognitiveservices-speech-sdk') =>
  require('microsoft-cognitiveservices-speech-sdk');
