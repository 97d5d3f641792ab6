/** Words that have no place in a scene, by language code ("de"). */
declare module 'naughty-words' {
  const wordsByLanguage: Record<string, string[]>;
  export default wordsByLanguage;
}
