/* What greets a learner once, as one file of the web build: most starts show none of it. */
export { LegacySheet } from './sheets/LegacySheet';
export { RebrandingSheet } from './sheets/RebrandingSheet';
export { TutorialSheet } from './sheets/TutorialSheet';
export { Tutorial } from './Tutorial';
