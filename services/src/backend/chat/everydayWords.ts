/**
 * Words that stand on a list of bad words, the language's own or the English one, although people
 * mostly mean something harmless by them: "cum" is Romanian for "how", "muna" Finnish for "egg".
 */
export const everydayWords: Partial<Record<string, string>> = {
  cs: 'čumět, dršťka, píchat',
  da: 'fag, slut, tit',
  de: 'ass, dick, mufti, rosette',
  es: 'asno, concha, heroína, infierno, maciza, martillo, negro, pinche, rape, trio',
  fi: 'haahka, hatullinen, jätkä, muna, naida, paljaalla, pallit, panna, pipari, pistää, reikä, tavara, viiksi',
  fr: 'baiser, chatte, folle, gerbe, pédale, ramoner, rape, tanche',
  it: 'bagnarsi, balle, battere, biga, cozza, fava, finocchio, montare, nave scuola, palle, pesce, pompa, quaglia, rape, regina, sbattere, scopare, sega, spagnola, tirare, troia, vacca, vangare',
  ja: 'いたずら, なめ, ファンタジー, フック, 女の子, 女王様, 女子高生, 嫌い, 支配, 挿入, 人種, 噴出',
  ko: '노모, 보지, 유모, 자지',
  nl: 'aardappels afgieten, aftrekken, anita, asbak, balen, bekken, beurt, de ballen, de hond uitlaten, gat, gras maaien, hol, johny, matje, muts, naaien, nicht, paal, palen, poot, pot, schatje, spuiten, toeter, zaadje, zuigen',
  no: 'fag, fan, skitt',
  pl: 'dmuchać, jajko',
  pt: 'amador, aranha, burro, cerveja, comer, consolo, frango assado, gozar, grelho, heroína, inferno, negro, passar um cheque, pau, pinto, saco, torneira, veado',
  ro: 'cum',
  ru: 'бугор, хрен',
  sv: 'hård, sätta på, sås, sex, slut, stake',
  zh: '13., 奶, 成人, 性, 激情, 祖宗, 老二, 靠背',
};
