import { getRandomInteger } from '@/core/utils/random';
import { h } from '@/i18n/text';
import type { Scene } from './useSceneCreation';

const NUMBER_OF_SCENES = 125;

/** One of the prepared scenes, in the current language: what about, with whom, and where. */
export function generateRandomConversationParams(): Scene {
  const scene = `sceneBuilder.${getRandomInteger(0, NUMBER_OF_SCENES)}` as const;
  return {
    chatTopic: h(`${scene}.about`),
    chatPartner: h(`${scene}.with`),
    chatLocation: h(`${scene}.in`),
  };
}
