/**
 * How learners ask, and how they say goodbye, in the languages that show it by their words. All but the
 * questions are patterns.
 */
interface SignalWords {
  /** First words of questions, but for those that begin other sentences as often, such as "when". */
  questions: string;
  /** They count at the beginning of a clause and after "thanks"; after "and" at the end of it. */
  goodbyes: string;
  /** "Until tomorrow": wherever it stands, it is a goodbye only at the end of its clause. */
  untils?: string;
  /** "We see each other": a goodbye, too, but not after "and", where it tells of friends. */
  meetings?: string;
  and: string;
  thanks: string;
}

const signalWords: Record<string, SignalWords> = {
  enUS: {
    questions:
      'who what where why how which whose do does did are is was were can could will would shall',
    goodbyes: "bye|good-?bye|(i'll )?(see|talk to) you later",
    meetings: "(i'll )?see you",
    and: 'and',
    thanks: 'thanks( a lot)?|thank you( (so|very) much)?',
  },
  nlNL: {
    questions: 'wie wat waar wanneer waarom hoe welke welk hoeveel kun heb hebt',
    goodbyes: 'doei|dag!$|tot ziens',
    untils: 'tot snel|tot later|tot morgen',
    and: 'en',
    thanks: 'bedankt|dank (je|u)( wel)?',
  },
  frFR: {
    questions: "qui quoi où pourquoi comment quel quelle quels quelles combien est-ce qu'est-ce",
    goodbyes: 'au revoir|bonne journée|bonne soirée',
    untils: 'à bientôt|à plus|à demain',
    and: 'et',
    thanks: 'merci( beaucoup| bien)?',
  },
  deDE: {
    questions:
      'wer was wo wann warum wie welche welcher welches wohin woher wieso weshalb wem wen kannst bist hast magst willst möchtest gehst',
    goodbyes: 'tschüss|tschüß|auf wiedersehen|ciao',
    untils: 'bis bald|bis später|bis morgen',
    and: 'und',
    thanks: 'danke( schön| sehr)?|dank',
  },
  elGR: {
    questions: 'ποιος ποια ποιο ποιοι τι πού πότε πώς πόσο πόσα πόσες μήπως',
    goodbyes: 'αντίο|γεια χαρά|καλό βράδυ',
    meetings: 'τα λέμε',
    and: 'και|κι',
    thanks: 'ευχαριστώ( πολύ)?',
  },
  itIT: {
    questions: 'chi cosa dove dov’è come quale quali quanto quanti quante',
    goodbyes: 'arrivederci|buona giornata|buona serata',
    untils: 'a presto|a dopo|a domani',
    and: 'e|ed',
    thanks: 'grazie( mille)?',
  },
  ptPT: {
    questions: 'quem onde como qual quais quanto quantos quantas será',
    goodbyes: 'adeus|tchau',
    untils: 'até logo|até breve|até amanhã|até já',
    and: 'e',
    thanks: 'obrigad[oa]',
  },
  ptBR: {
    questions: 'quem onde como qual quais quanto quantos quantas será cadê',
    goodbyes: 'tchau|adeus',
    untils: 'até logo|até mais|até amanhã',
    and: 'e',
    thanks: 'obrigad[oa]|valeu',
  },
  esES: {
    questions: 'quién quiénes qué dónde cuándo cómo cuál cuáles cuánto cuántos cuántas',
    goodbyes: 'adiós|chao',
    untils: 'hasta luego|hasta pronto|hasta mañana',
    meetings: 'nos vemos',
    and: 'y|e',
    thanks: 'gracias',
  },
  svSE: {
    questions: 'vem vad var varför hur vilken vilket vilka vart är har kan vill ska',
    goodbyes: 'hej då|hejdå|adjö',
    meetings: 'vi ses|vi hörs',
    and: 'och',
    thanks: 'tack( så mycket)?',
  },
  csCZ: {
    questions:
      'kdo co kde kdy proč jak který která které kam odkud kolik jaký jaká jaké máš jsi můžeš',
    goodbyes: 'na shledanou|nashledanou|sbohem|měj se|zatím ahoj',
    meetings: 'uvidíme se',
    and: 'a',
    thanks: 'děkuji|děkuju|díky',
  },
  daDK: {
    questions: 'hvem hvad hvor hvornår hvorfor hvordan hvilken hvilket hvilke er har kan vil skal',
    goodbyes: 'farvel|hej hej|på gensyn',
    meetings: 'vi ses',
    and: 'og',
    thanks: 'tak',
  },
  fiFI: {
    questions:
      'kuka mikä mitä missä milloin miksi miten kuinka mihin mistä kenen minkä millainen onko oletko voitko haluatko',
    goodbyes: 'näkemiin|hei hei|moi moi|heippa(hei)?',
    meetings: 'nähdään',
    and: 'ja',
    thanks: 'kiitos|kiitti',
  },
  idID: {
    questions: 'siapa apa apakah mana dimana kapan mengapa kenapa bagaimana berapa',
    goodbyes: 'selamat tinggal|sampai jumpa|dadah',
    untils: 'sampai nanti|sampai besok',
    and: 'dan',
    thanks: 'terima kasih|makasih',
  },
  plPL: {
    questions:
      'kto co gdzie kiedy dlaczego jak który która które dokąd skąd ile jaki jaka jakie czy czemu',
    goodbyes: 'do widzenia|do zobaczenia|na razie(?! \\p{L})|żegnaj(cie)?',
    untils: 'do jutra',
    and: 'i|a',
    thanks: 'dziękuję|dzięki',
  },
  roRO: {
    questions: 'cine ce unde cum care cât câți câte oare',
    goodbyes: 'la revedere',
    untils: 'pe curând|pe mâine',
    meetings: 'ne vedem',
    and: 'și',
    thanks: 'mulțumesc|mersi',
  },
  ruRU: {
    questions: 'кто что где когда почему как какой какая какое какие куда откуда сколько зачем чей',
    goodbyes: 'до свидания',
    untils: 'до встречи|до завтра',
    meetings: 'увидимся',
    and: 'и',
    thanks: 'спасибо',
  },
  trTR: {
    questions: 'kim ne nerede nereye nereden neden niçin niye nasıl hangi kaç',
    goodbyes: 'hoşça ?kal(ın)?|güle güle|görüşmek üzere',
    meetings: '(\\p{L}+ )?görüşürüz',
    and: 've',
    thanks: 'teşekkürler|teşekkür ederim|sağ ?ol(un)?',
  },
  ukUA: {
    questions: 'хто що де коли чому як який яка яке які куди звідки скільки чи навіщо чий',
    goodbyes: 'до побачення|бувай(те)?',
    untils: 'до зустрічі|до завтра',
    meetings: 'побачимось',
    and: 'і|й|та',
    thanks: 'дякую',
  },
  nbNO: {
    questions: 'hvem hva hvor hvorfor hvordan hvilken hvilket hvilke er har kan vil skal',
    goodbyes: 'farvel',
    meetings: 'ha det|vi ses|vi snakkes',
    and: 'og',
    thanks: 'takk',
  },
};

type Patterns = { question: RegExp; goodbye: RegExp };

/** An apostrophe or a quotation mark, as in "jusqu'à demain", begins nothing. */
const clauseStart = `(^|[^\\p{L}\\p{N}\\s'’"«„“]\\s*)`;

/** No sentence goes on here: at most a name follows. */
const clauseEnd = '(?!\\s+\\p{L}+\\s+\\p{L})';

const either = (...words: (string | undefined)[]) => `(${words.filter(Boolean).join('|')})`;

function patternsOf({ questions, and, thanks, ...farewells }: SignalWords): Patterns {
  const { goodbyes, untils, meetings } = farewells;
  const afterThanks = `(?<!\\p{L})(ok(ay)?|${thanks})\\s+((${and})\\s+)?`;
  const afterAnd = `(?<!\\p{L})(${and})\\s+`;
  const opening = either(clauseStart, afterThanks) + either(goodbyes, meetings);
  const closing = either(clauseStart, afterThanks, afterAnd) + either(goodbyes, untils) + clauseEnd;
  return {
    question: new RegExp(`^[¿"«„“]*(${questions.replaceAll(' ', '|')})(?=[\\s,]|$)`, 'iu'),
    goodbye: new RegExp(`${either(opening, closing)}(?!\\p{L})`, 'imu'),
  };
}

const patterns: Record<string, Patterns> = {
  ...Object.fromEntries(
    Object.entries(signalWords).map(([accent, words]) => [accent, patternsOf(words)]),
  ),
  // These show a question mostly by its end, and a goodbye is one wherever it stands.
  jaJP: {
    question: /(か|かな)$/u,
    goodbye: /(さよう?なら|またね|じゃあね|また明日ね?|バイバイ)(?!\p{L})/u,
  },
  cmnCN: {
    question: /(吗|呢|怎么样)$|^(为什么|谁|怎么)/u,
    goodbye: /(再见了?|拜拜|回头见|明天见|下次见)(?!\p{L})/u,
  },
  koKR: {
    question: /(까|나요|뭐예요|어때요)$|^(왜|언제|어디)/u,
    goodbye:
      /(안녕히 [가계](세요|십시오)|잘 가요?|잘 있어|또 봐요?|다음에 봐요?|내일 봐요?)(?!\p{L})/u,
  },
};

const questionMark = /[?？;]["»“”)\s]*$/;

/** Whether the message asks something, also without a question mark. */
export const isQuestion = (text: string, accent: string): boolean =>
  questionMark.test(text) || (!/[.!。！…]$/.test(text) && !!patterns[accent]?.question.test(text));

export const isGoodbye = (text: string, accent: string): boolean =>
  !!patterns[accent]?.goodbye.test(text);
