/**
 * How a question begins, and what says goodbye at the beginning of a clause; for East Asian languages,
 * what their ends look like. Words that begin other sentences as often, such as "when", are left out.
 */
const words: Record<string, [questions: string, goodbyes: string]> = {
  enUS: [
    'who what where why how which whose do does did are is was were can could will would shall',
    "bye|good-?bye|(i'll )?see you|talk to you later",
  ],
  nlNL: [
    'wie wat waar wanneer waarom hoe welke welk hoeveel kun heb hebt',
    'doei|dag!$|tot ziens|tot snel|tot later|tot morgen',
  ],
  frFR: [
    "qui quoi où pourquoi comment quel quelle quels quelles combien est-ce qu'est-ce",
    'au revoir|à bientôt|à plus|à demain|bonne journée|bonne soirée',
  ],
  deDE: [
    'wer was wo wann warum wie welche welcher welches wohin woher wieso weshalb wem wen kannst bist hast magst willst möchtest gehst',
    'tschüss|tschüß|auf wiedersehen|bis bald|bis später|bis morgen|ciao',
  ],
  elGR: [
    'ποιος ποια ποιο ποιοι τι πού πότε πώς πόσο πόσα πόσες μήπως',
    'αντίο|τα λέμε|γεια χαρά|καλό βράδυ',
  ],
  itIT: [
    'chi cosa dove dov’è come quale quali quanto quanti quante',
    'arrivederci|a presto|a dopo|a domani|buona giornata|buona serata',
  ],
  ptPT: [
    'quem onde como qual quais quanto quantos quantas será',
    'adeus|até logo|até breve|até amanhã|até já|tchau',
  ],
  ptBR: [
    'quem onde como qual quais quanto quantos quantas será cadê',
    'tchau|até logo|até mais|até amanhã|adeus',
  ],
  esES: [
    'quién quiénes qué dónde cuándo cómo cuál cuáles cuánto cuántos cuántas',
    'adiós|hasta luego|hasta pronto|hasta mañana|nos vemos|chao',
  ],
  svSE: [
    'vem vad var varför hur vilken vilket vilka vart är har kan vill ska',
    'hej då|hejdå|vi ses|vi hörs|adjö',
  ],
  csCZ: [
    'kdo co kde kdy proč jak který která které kam odkud kolik jaký jaká jaké máš jsi můžeš',
    'na shledanou|nashledanou|sbohem|měj se|uvidíme se|zatím ahoj',
  ],
  daDK: [
    'hvem hvad hvor hvornår hvorfor hvordan hvilken hvilket hvilke er har kan vil skal',
    'farvel|vi ses|hej hej|på gensyn',
  ],
  fiFI: [
    'kuka mikä mitä missä milloin miksi miten kuinka mihin mistä kenen minkä millainen onko oletko voitko haluatko',
    'näkemiin|nähdään|hei hei|moi moi|heippa(hei)?',
  ],
  idID: [
    'siapa apa apakah mana dimana kapan mengapa kenapa bagaimana berapa',
    'selamat tinggal|sampai jumpa|sampai nanti|sampai besok|dadah',
  ],
  jaJP: ['か$|かな$', 'さよう?なら|またね|じゃあね|また明日ね?|バイバイ'],
  plPL: [
    'kto co gdzie kiedy dlaczego jak który która które dokąd skąd ile jaki jaka jakie czy czemu',
    'do widzenia|do zobaczenia|na razie(?! \\p{L})|żegnaj(cie)?|do jutra',
  ],
  roRO: ['cine ce unde cum care cât câți câte oare', 'la revedere|pe curând|pe mâine|ne vedem'],
  ruRU: [
    'кто что где когда почему как какой какая какое какие куда откуда сколько зачем чей',
    'до свидания|до встречи|до завтра|увидимся',
  ],
  trTR: [
    'kim ne nerede nereye nereden neden niçin niye nasıl hangi kaç',
    'hoşça ?kal(ın)?|(\\p{L}+ )?görüşürüz|güle güle|görüşmek üzere',
  ],
  cmnCN: ['吗$|呢$|怎么样$|^为什么|^谁|^怎么', '再见了?|拜拜|回头见|明天见|下次见'],
  ukUA: [
    'хто що де коли чому як який яка яке які куди звідки скільки чи навіщо чий',
    'до побачення|бувай(те)?|до зустрічі|до завтра|побачимось',
  ],
  koKR: [
    '까$|나요$|뭐예요$|어때요$|^왜|^언제|^어디',
    '안녕히 [가계](세요|십시오)|잘 가요?|잘 있어|또 봐요?|다음에 봐요?|내일 봐요?',
  ],
  nbNO: [
    'hvem hva hvor hvorfor hvordan hvilken hvilket hvilke er har kan vil skal',
    'ha det|vi ses|vi snakkes|farvel',
  ],
};

/** Many write "Ok bye" without a comma. An apostrophe, as in "jusqu'à demain", begins nothing. */
const clauseStart = `(^|[^\\p{L}\\p{N}\\s'’"«„“]\\s*|\\bok(ay)?\\s)`;

const tables = Object.entries(words).map(([accent, [questions, goodbyes]]) => {
  const isList = !questions.includes('|');
  const asks = isList ? `^[¿"«„“]*(${questions.replaceAll(' ', '|')})(?=[\\s,]|$)` : questions;
  const leaves = `${isList ? clauseStart : ''}(${goodbyes})(?!\\p{L})`;
  return [accent, { asks: new RegExp(asks, 'iu'), leaves: new RegExp(leaves, 'imu') }] as const;
});

const signals = Object.fromEntries(tables);

const questionMark = /[?？;]["»“”)\s]*$/;

/** Whether the message asks something, also without a question mark. */
export const isQuestion = (text: string, accent: string): boolean =>
  questionMark.test(text) || (!/[.!。！…]$/.test(text) && !!signals[accent]?.asks.test(text));

export const isGoodbye = (text: string, accent: string): boolean =>
  !!signals[accent]?.leaves.test(text);
