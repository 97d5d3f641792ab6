import { getSkillById } from '@/learning/curriculum.ts';
import { type TopicId, topicTitles } from './texts/topicTitles.ts';

/** By which words a skill shows what it is about. The first match counts. */
const signs: [TopicId, RegExp][] = [
  ['food', /coffee|restaurant|meal|menu|dish|hungry|diet/],
  ['animals', /\bpet|animal/],
  ['weather', /weather|environment/],
  ['travel', /train|hotel|vacation|trip\b|airport|travel|rent a car|guide|visited|foreign/],
  ['health', /doctor|pharmacist|treatment|healthy|emergency/],
  ['home', /\bhome|apartment|landlord|neighbor|contractor/],
  ['family', /family|childhood/],
  ['celebrations', /birthday|for a present|party|holiday|congratulate|celebrat|compliment/],
  ['technology', /computer|technical|technology|device/],
  ['shopping', /how much|price|buy|store|package|refund|\bbank|\bbill|two things/],
  ['work', /work|job\b|colleague|boss|meeting|team|salary|profession|investors|present experience/],
  ['stories', /movie|\bbook|series|music|story|novel|anecdote|news|media/],
  ['city', /directions|restroom|taxi|\bcity|longer way|police|lost\b/],
  ['learning', /language|word|school|spelled|saying|idioms|subject|field|process|topic so/],
  ['friends', /friend|invit|apologize|thank/],
  ['plans', /what time|the week|appointment|my plans|future|imagine|a time and/],
  ['freeTime', /hobbies|what I like|every day|how often|yesterday/],
  ['meeting', /introduce|greetings|goodbye|about myself|which country|don't know\.|expressions\./],
];

export function topicOfSkill(skillId: string): TopicId {
  const { descriptionEN = '' } = getSkillById(skillId);
  return signs.find(([, words]) => words.test(descriptionEN))?.[0] ?? 'opinions';
}

export const titleOf = (topic: TopicId, accent: string): string =>
  (topicTitles[accent] ?? topicTitles.enUS)?.[topic] ?? topic;
