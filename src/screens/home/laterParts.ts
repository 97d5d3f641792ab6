/* What the home screen shows only after a press, or once in a learner's life. */
export { ChatDescriptionModal } from '@/conversation/preChat/ChatDescriptionModal';
export { LegacySheet } from '../welcome/sheets/LegacySheet';
export { RebrandingSheet } from '../welcome/sheets/RebrandingSheet';
export { TutorialSheet } from '../welcome/sheets/TutorialSheet';
export { ActiveSkills } from './header/ActiveSkills';
export { SceneBuilderHelper } from './sceneBuilder/SceneBuilderHelper';
