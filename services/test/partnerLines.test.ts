import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accentToLanguage, languageToLocale } from '@/i18n/languages.ts';
import type { PartnerLines } from '../src/partner/lines/types.ts';
import { partnerLines } from '../src/partner/lines.ts';
import { topicTitles } from '../src/partner/texts/topicTitles.ts';

const question = /[?？;]$/;

function sentences({ openings, answers, reactions, closings, learnerReplies }: PartnerLines) {
  return [...openings, ...answers, ...reactions, ...closings, ...learnerReplies].map(
    (line) => line.text,
  );
}

function repeatedWords(text: string): string[] {
  const words = text.toLowerCase().split(' ');
  return words.filter((word, place) => word === words[place - 1]);
}

test('in all 23 languages openings name the scene, replies ask back, nothing is said twice', () => {
  assert.equal(Object.keys(partnerLines).length, 23);
  for (const lines of Object.values(partnerLines)) {
    for (const { text } of lines.openings) assert.equal(text.split('{{scene}}').length, 2, text);
    for (const { text } of [...lines.openings, ...lines.answers, ...lines.reactions]) {
      assert.match(text, question);
    }
    assert.equal(new Set(sentences(lines)).size, sentences(lines).length);
  }
});

test('the lines keep the rules by which learners are corrected', () => {
  for (const lines of Object.values(partnerLines)) {
    const { endMarks, startsWithCapital, hasSpaces, mayRepeat } = lines.writing;
    for (const text of sentences(lines)) {
      assert.ok(endMarks.includes(text.slice(-1)), text);
      if (startsWithCapital) assert.match(text.match(/\p{L}/u)?.[0] ?? '', /\p{Lu}/u, text);
      if (!hasSpaces) assert.doesNotMatch(text, /\s/, text);
      for (const word of repeatedWords(text)) assert.ok(mayRepeat.includes(word), text);
    }
  }
});

test('the first scene has the same name on Home and when the partner speaks of it', async () => {
  for (const [accent, { meeting }] of Object.entries(topicTitles)) {
    const locale = languageToLocale(accentToLanguage[accent] ?? '');
    const { components } = await import(`../../src/i18n/locales/${locale}/components.ts`);
    assert.equal(meeting, components.ChatCard.chatTitle.placement);
  }
});
