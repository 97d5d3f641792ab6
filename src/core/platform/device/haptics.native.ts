import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A light tap, felt in the hand. */
export const lightImpact = () => {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined); // some phones have no such motor
};
