/*
 * One door to all that asking Google and Apple needs. What two such doors share, the web build puts
 * into the first page.
 */
export { coolDownAsync, warmUpAsync } from 'expo-web-browser';
export { askApple } from './applePrompt';
export { preparePrompt } from './oauthPrompt';
