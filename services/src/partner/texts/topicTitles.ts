/** The topics, in the order in which each language lists their titles. */
export const topicIds = [
  'meeting',
  'food',
  'shopping',
  'travel',
  'city',
  'home',
  'family',
  'friends',
  'work',
  'learning',
  'health',
  'weather',
  'freeTime',
  'stories',
  'animals',
  'technology',
  'celebrations',
  'plans',
  'opinions',
] as const;

export type TopicId = (typeof topicIds)[number];

const titles: Record<string, string> = {
  enUS: 'Meeting a new friend|Food and drink|Shopping|Travel|In the city|My home|My family|Good friends|At work|Learning something new|Staying healthy|The weather|Free time|Books and movies|Animals|Phones and computers|Celebrations|Plans and dreams|Different opinions',
  nlNL: 'Een nieuwe vriend ontmoeten|Eten en drinken|Winkelen|Reizen|In de stad|Mijn huis|Mijn familie|Goede vrienden|Op het werk|Iets nieuws leren|Gezond blijven|Het weer|Vrije tijd|Boeken en films|Dieren|Telefoons en computers|Feesten|Plannen en dromen|Verschillende meningen',
  frFR: 'Rencontrer un nouvel ami|Manger et boire|Faire des achats|Voyager|En ville|Chez moi|Ma famille|De bons amis|Au travail|Apprendre quelque chose de nouveau|Rester en bonne santé|Le temps qu’il fait|Le temps libre|Livres et films|Les animaux|Téléphones et ordinateurs|Les fêtes|Projets et rêves|Des avis différents',
  deDE: 'Einen neuen Freund treffen|Essen und Trinken|Einkaufen|Reisen|In der Stadt|Mein Zuhause|Meine Familie|Gute Freunde|Bei der Arbeit|Etwas Neues lernen|Gesund bleiben|Das Wetter|Freizeit|Bücher und Filme|Tiere|Handys und Computer|Feste|Pläne und Träume|Verschiedene Meinungen',
  elGR: 'Συνάντηση με έναν νέο φίλο|Φαγητό και ποτό|Ψώνια|Ταξίδια|Στην πόλη|Το σπίτι μου|Η οικογένειά μου|Καλοί φίλοι|Στη δουλειά|Μαθαίνω κάτι καινούργιο|Υγεία|Ο καιρός|Ελεύθερος χρόνος|Βιβλία και ταινίες|Ζώα|Κινητά και υπολογιστές|Γιορτές|Σχέδια και όνειρα|Διαφορετικές απόψεις',
  itIT: 'Conoscere un nuovo amico|Mangiare e bere|Fare acquisti|Viaggiare|In città|Casa mia|La mia famiglia|Buoni amici|Al lavoro|Imparare qualcosa di nuovo|Restare in salute|Il tempo che fa|Il tempo libero|Libri e film|Gli animali|Telefoni e computer|Le feste|Progetti e sogni|Opinioni diverse',
  ptPT: 'Conhecer um novo amigo|Comida e bebida|Compras|Viagens|Na cidade|A minha casa|A minha família|Bons amigos|No trabalho|Aprender algo novo|Manter a saúde|O tempo que faz|Tempos livres|Livros e filmes|Animais|Telemóveis e computadores|Festas|Planos e sonhos|Opiniões diferentes',
  ptBR: 'Conhecendo um novo amigo|Comida e bebida|Compras|Viagens|Na cidade|Minha casa|Minha família|Bons amigos|No trabalho|Aprender algo novo|Cuidar da saúde|O clima|Tempo livre|Livros e filmes|Animais|Celulares e computadores|Festas|Planos e sonhos|Opiniões diferentes',
  esES: 'Encuentro con un nuevo amigo|Comida y bebida|De compras|Viajar|En la ciudad|Mi casa|Mi familia|Buenos amigos|En el trabajo|Aprender algo nuevo|Cuidar la salud|El tiempo que hace|El tiempo libre|Libros y películas|Los animales|Móviles y ordenadores|Las fiestas|Planes y sueños|Opiniones diferentes',
  svSE: 'Att träffa en ny vän|Mat och dryck|Shopping|Att resa|I staden|Mitt hem|Min familj|Goda vänner|På jobbet|Att lära sig något nytt|Att hålla sig frisk|Vädret|Fritid|Böcker och filmer|Djur|Telefoner och datorer|Fester|Planer och drömmar|Olika åsikter',
  csCZ: 'Setkání s novým přítelem|Jídlo a pití|Nakupování|Cestování|Ve městě|Můj domov|Moje rodina|Dobří přátelé|V práci|Učit se něco nového|Zdraví|Počasí|Volný čas|Knihy a filmy|Zvířata|Telefony a počítače|Oslavy|Plány a sny|Různé názory',
  daDK: 'Mød en ny ven|Mad og drikke|Indkøb|At rejse|I byen|Mit hjem|Min familie|Gode venner|På arbejdet|At lære noget nyt|At holde sig sund|Vejret|Fritid|Bøger og film|Dyr|Telefoner og computere|Fester|Planer og drømme|Forskellige meninger',
  fiFI: 'Uuden ystävän tapaaminen|Ruoka ja juoma|Ostokset|Matkustaminen|Kaupungissa|Minun kotini|Minun perheeni|Hyvät ystävät|Töissä|Uuden oppiminen|Terveys|Sää|Vapaa-aika|Kirjat ja elokuvat|Eläimet|Puhelimet ja tietokoneet|Juhlat|Suunnitelmat ja unelmat|Erilaiset mielipiteet',
  idID: 'Bertemu teman baru|Makanan dan minuman|Berbelanja|Bepergian|Di kota|Rumah saya|Keluarga saya|Teman baik|Di tempat kerja|Belajar hal baru|Menjaga kesehatan|Cuaca|Waktu luang|Buku dan film|Hewan|Ponsel dan komputer|Perayaan|Rencana dan impian|Pendapat yang berbeda',
  jaJP: '新しい友達との出会い|食べ物と飲み物|買い物|旅行|街で|私の家|私の家族|いい友達|職場で|新しいことを学ぶ|健康|天気|自由な時間|本と映画|動物|携帯電話とパソコン|お祝い|計画と夢|いろいろな意見',
  plPL: 'Poznanie nowego przyjaciela|Jedzenie i picie|Zakupy|Podróże|W mieście|Mój dom|Moja rodzina|Dobrzy przyjaciele|W pracy|Nauka czegoś nowego|Zdrowie|Pogoda|Czas wolny|Książki i filmy|Zwierzęta|Telefony i komputery|Święta i przyjęcia|Plany i marzenia|Różne opinie',
  roRO: 'Întâlnirea cu un nou prieten|Mâncare și băutură|Cumpărături|Călătorii|În oraș|Casa mea|Familia mea|Prieteni buni|La serviciu|Să înveți ceva nou|Sănătate|Vremea|Timp liber|Cărți și filme|Animale|Telefoane și calculatoare|Sărbători|Planuri și vise|Păreri diferite',
  ruRU: 'Знакомство с новым другом|Еда и напитки|Покупки|Путешествия|В городе|Мой дом|Моя семья|Хорошие друзья|На работе|Учиться новому|Здоровье|Погода|Свободное время|Книги и фильмы|Животные|Телефоны и компьютеры|Праздники|Планы и мечты|Разные мнения',
  trTR: 'Yeni bir arkadaşla tanışmak|Yiyecek ve içecek|Alışveriş|Seyahat|Şehirde|Benim evim|Benim ailem|İyi arkadaşlar|İş yerinde|Yeni bir şey öğrenmek|Sağlıklı kalmak|Hava durumu|Boş zaman|Kitaplar ve filmler|Hayvanlar|Telefonlar ve bilgisayarlar|Kutlamalar|Planlar ve hayaller|Farklı görüşler',
  cmnCN:
    '结识新朋友|吃的和喝的|购物|旅行|在城市里|我的家|我的家人|好朋友|在工作中|学习新东西|保持健康|天气|空闲时间|书和电影|动物|手机和电脑|庆祝活动|计划和梦想|不同的看法',
  ukUA: 'Знайомство з новим другом|Їжа та напої|Покупки|Подорожі|У місті|Мій дім|Моя сім’я|Добрі друзі|На роботі|Вчитися нового|Здоров’я|Погода|Вільний час|Книги та фільми|Тварини|Телефони та комп’ютери|Свята|Плани та мрії|Різні думки',
  koKR: '새 친구 만나기|음식과 음료|쇼핑|여행|도시에서|우리 집|우리 가족|좋은 친구들|직장에서|새로운 것 배우기|건강 지키기|날씨|여가 시간|책과 영화|동물|휴대폰과 컴퓨터|축하와 파티|계획과 꿈|다양한 의견',
  nbNO: 'Å møte en ny venn|Mat og drikke|Shopping|Å reise|I byen|Hjemmet mitt|Familien min|Gode venner|På jobben|Å lære noe nytt|Å holde seg frisk|Været|Fritid|Bøker og filmer|Dyr|Telefoner og datamaskiner|Feiringer|Planer og drømmer|Ulike meninger',
};

/** The titles by accent, then by topic. */
export const topicTitles: Readonly<Record<string, Record<TopicId, string>>> = Object.fromEntries(
  Object.entries(titles).map(([accent, list]) => {
    const inOrder = list.split('|');
    const byTopic = topicIds.map((id, place) => [id, inOrder[place] ?? '']);
    return [accent, Object.fromEntries(byTopic)];
  }),
);
