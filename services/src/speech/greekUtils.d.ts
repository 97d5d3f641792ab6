declare module 'greek-utils' {
  const utils: { toPhoneticLatin(text: string): string };
  export default utils;
}
