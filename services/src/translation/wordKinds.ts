/** Parts of speech of the English words by which other languages are explained; the rest are nouns. */
const wordsOfKind = {
  VERB: 'is are am be been was have has had do does done think talk begin start want like goes go comes come take give gives say says said tell told see know must can will shall would ask guess learn repeat need eat prefer believe believes thinks finds find found pleases happen happens depends let understand understood make walk meet hear spend rest wait look remember change changes seems practice write read buy pay help play work live love feel sleep drink',
  ADJ: 'good great nice easy difficult different new important free interesting little glad beautiful best most next first clear sure right true own big small old young happy sad hungry tired hot cold pleasant exact suitable most-important',
  ADV: 'today here there now soon very really often also too exactly then again how where why when not never ever already still so later well together gladly differently clearly recently sometimes yesterday tomorrow away quite rightly seriously easily',
  PRON: 'i you we he she they it me us him her them what who which that this something everything yourself myself oneself one',
  ADP: 'about for from in to of with on at by until after during around off while as depending',
  CCONJ: 'and or but if because',
  DET: 'a an the our your my his their every all some many much several such',
  INTJ: 'hi hello bye goodbye yes no please thanks oh ah hmm okay agreed',
};

const kinds = new Map(
  Object.entries(wordsOfKind).flatMap(([kind, words]) =>
    words.split(' ').map((word) => [word, kind] as const),
  ),
);

export const tagOfEnglish = (word: string): string | undefined => kinds.get(word.toLowerCase());
