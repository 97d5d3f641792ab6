/** Levels, packs and skills in Italian. */
export default {
  levels: {
    A1: { title: 'Principiante', description: 'Impara parole e frasi di base sui dati personali.' },
    A2: {
      title: 'Studente',
      description: 'Sicuro con le frasi semplici, ha meno bisogno di ripetizioni.',
    },
    A3: {
      title: 'Studente avanzato',
      description:
        'Capace nelle situazioni quotidiane, usa frasi di base, avvia una conversazione.',
    },
    B1: {
      title: 'Competente',
      description:
        'Parla con facilità di famiglia, lavoro e viaggi; sostiene conversazioni semplici.',
    },
    B2: {
      title: 'Competente Avanzato',
      description: 'Attivo sugli argomenti familiari; competente con il lessico meno comune.',
    },
    B3: {
      title: 'Esperto',
      description:
        'Esprime punti di vista chiari su argomenti generali; è fluente con pause occasionali.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Principiante 1' },
      1: { title: 'Principiante 2' },
      2: { title: 'Principiante 3' },
      3: { title: 'Principiante 4' },
      4: { title: 'Principiante 5' },
    },
    A2: {
      0: { title: 'Studente 1' },
      1: { title: 'Studente 2' },
      2: { title: 'Studente 3' },
      3: { title: 'Studente 4' },
      4: { title: 'Studente 5' },
      5: { title: 'Studente 6' },
    },
    A3: {
      0: { title: 'Studente avanzato 1' },
      1: { title: 'Studente avanzato 2' },
      2: { title: 'Studente avanzato 3' },
      3: { title: 'Studente avanzato 4' },
      4: { title: 'Studente avanzato 5' },
    },
    B1: {
      0: { title: 'Competente 1' },
      1: { title: 'Competente 2' },
      2: { title: 'Competente 3' },
      3: { title: 'Competente 4' },
      4: { title: 'Competente 5' },
      5: { title: 'Competente 6' },
    },
    B2: {
      0: { title: 'Competente Avanzato 1' },
      1: { title: 'Competente Avanzato 2' },
      2: { title: 'Competente Avanzato 3' },
      3: { title: 'Competente Avanzato 4' },
      4: { title: 'Competente Avanzato 5' },
    },
    B3: {
      0: { title: 'Esperto 1' },
      1: { title: 'Esperto 2' },
      2: { title: 'Esperto 3' },
      3: { title: 'Esperto 4' },
      4: { title: 'Esperto 5' },
    },
  },
  skills: {
    11469342: { description: 'Posso ordinare un caffè o un tè in un bar.' },
    23742529: {
      description: 'Posso spiegare un problema semplice con il mio telefono o il mio computer.',
    },
    50150356: {
      description: "Posso discutere di ciò che ognuno di noi può fare per proteggere l'ambiente.",
    },
    52290641: { description: 'Posso consigliare una serie e dire a chi è adatta.' },
    63246768: {
      description: 'Posso discutere i benefici e i rischi di una dieta o di una moda del fitness.',
    },
    75719813: { description: "Posso trattare sul prezzo e sulle condizioni di un'auto usata." },
    '4832d490': { description: 'Posso capire e usare espressioni semplici.' },
    a68eefcc: { description: 'Posso capire semplici saluti.' },
    dc9a66cd: { description: 'Posso presentarmi a qualcuno.' },
    a9053500: { description: 'Posso dire da quale paese vengo.' },
    '1cfef464': { description: 'Posso dire quali lingue parlo.' },
    b58eb0fd: { description: 'Posso salutare qualcuno e augurargli una buona giornata.' },
    '8d5556d7': {
      description: 'Posso dire che non capisco una parola o un cartello e chiedere chiarimenti.',
    },
    '1b695fe7': {
      description: 'Posso chiedere a qualcuno di parlare più lentamente o di ripetere.',
    },
    '4e6951e4': { description: 'Posso capire semplici domande su di me.' },
    aa718724: {
      description: 'Posso chiedere a qualcuno come si chiama e come si scrive il suo nome.',
    },
    '255b14ad': { description: "Posso dire quanti anni ho e quand'è il mio compleanno." },
    '30efc567': { description: 'Posso dire chi fa parte della mia famiglia.' },
    '531228b8': { description: 'Posso chiedere un numero di telefono e dare il mio.' },
    e098a116: { description: 'Posso chiedere e dire che ore sono.' },
    c2f0ee72: { description: 'Posso nominare i giorni della settimana e dire che giorno è.' },
    ad4abafa: { description: 'Posso dire cosa mi piace e cosa non mi piace.' },
    '89735f69': { description: 'Posso chiedere quanto costa qualcosa.' },
    c3f47f98: { description: 'Posso chiedere indicazioni a qualcuno.' },
    '5f866871': { description: 'Posso dare semplici indicazioni a chi si è perso.' },
    dd9a6b4b: { description: "Posso chiedere dov'è il bagno e capire la risposta." },
    b6e187f9: { description: "Posso comprare un biglietto per l'autobus o per il treno." },
    '3cab7823': { description: 'Posso ordinare da mangiare al ristorante.' },
    fb238d7f: { description: 'Posso chiedere il conto e pagare il pasto.' },
    '5ef93069': { description: 'Posso chiedere a un amico come sta.' },
    acc1239b: { description: 'Posso dire che lavoro faccio o che cosa studio.' },
    '2cf0d0e0': { description: 'Posso dire che tempo fa.' },
    c90499fe: { description: 'Posso dire che ho fame, che ho sete o che sono stanco.' },
    '8c92e69b': {
      description: 'Posso fare semplici acquisti, come comprare un biglietto del cinema.',
    },
    '788692ad': { description: 'Posso dire in poche frasi semplici che cosa faccio ogni giorno.' },
    '548c80c7': { description: 'Posso parlare dei miei hobby con frasi semplici.' },
    '0671e230': { description: "Posso descrivere l'aspetto di una persona." },
    '133ab991': { description: 'Posso dire quanto spesso faccio qualcosa.' },
    '8bf40335': { description: 'Posso esprimere semplici opinioni.' },
    ed57feb9: { description: 'Posso dire perché mi piace una canzone, un film o un libro.' },
    '51583b26': { description: 'Posso invitare qualcuno a fare qualcosa con me.' },
    '5bc7fef0': { description: "Posso prenotare una camera d'albergo e informarmi sui servizi." },
    '57fb7d23': { description: 'Posso chiedere i prezzi e discuterne.' },
    '7b8ce6da': {
      description: "Posso comprare vestiti e chiedere un'altra taglia o un altro colore.",
    },
    '8d149e76': { description: 'Posso chiedere quando parte il mio treno e dove devo cambiare.' },
    ce055423: { description: 'Posso dire a un tassista dove voglio andare.' },
    '094cfa8d': { description: "Posso dire che qualcosa non funziona nella mia camera d'albergo." },
    c16a3381: { description: 'Posso descrivere le stanze e i mobili di casa mia.' },
    '2f1f01e3': {
      description: 'Posso parlare del mio animale domestico o di un animale che mi piace.',
    },
    eee2d940: { description: 'Posso rispondere a domande di base in una conversazione informale.' },
    '3327f72a': { description: 'Posso spiegare dove si trova casa mia.' },
    '9d3d964d': { description: "Posso fissare l'ora e il luogo di un incontro." },
    ffdee49a: { description: 'Posso fare domande sul menù al ristorante.' },
    cd8bd813: { description: 'Posso ringraziare per un regalo e dire perché mi piace.' },
    f99d2650: { description: 'Posso scusarmi per un piccolo errore.' },
    '0beb8c74': { description: 'Posso fare e ricevere complimenti.' },
    '370070c0': { description: 'Posso congratularmi con qualcuno e fargli gli auguri.' },
    '3bd90566': { description: 'Posso accettare un invito o rifiutarlo con cortesia.' },
    '046eaec7': { description: 'Posso raccontare che cosa ho fatto ieri.' },
    d361091a: { description: 'Posso parlare dei miei programmi per i prossimi giorni.' },
    '3e44dd01': { description: 'Posso descrivere una giornata tipo al lavoro o a scuola.' },
    '892e74f3': {
      description: 'Posso chiedere a un collega che programmi ha per il fine settimana.',
    },
    '2e580f84': {
      description: 'Posso chiedere aiuto per un compito a un collega o a un compagno di classe.',
    },
    '83f3dcd0': { description: 'Posso lasciare un breve messaggio per qualcuno al telefono.' },
    d889ed67: { description: 'Posso dire a un medico o a un farmacista dove mi fa male.' },
    ee4cde37: { description: 'Posso prendere un appuntamento e dire quale giorno mi va bene.' },
    ad025dfa: { description: 'Posso spedire un pacco e chiedere quanto ci metterà.' },
    c2ca2497: { description: 'Posso restituire qualcosa in negozio e dire che cosa non va.' },
    a4ddb989: { description: 'Posso spiegare come si prepara un piatto semplice.' },
    '40a58931': { description: 'Posso confrontare due cose e dire quale preferisco.' },
    '99b2a27a': { description: 'Posso parlare della mia ultima vacanza.' },
    '385b8978': { description: "Posso descrivere com'è il mio migliore amico." },
    '2c3da953': {
      description: 'Posso consigliare un piatto del mio paese e dire che cosa contiene.',
    },
    f48463a8: { description: 'Posso iniziare una conversazione con qualcuno che non conosco.' },
    '396e7d85': {
      description: 'Posso parlare della mia infanzia e del luogo in cui sono cresciuto.',
    },
    c10c06de: {
      description: 'Posso fare conoscenza con un nuovo vicino e chiedergli del quartiere.',
    },
    '14d05332': {
      description: 'Posso offrire il mio aiuto a qualcuno e dire che cosa posso fare.',
    },
    bc5d76d3: { description: 'Posso disdire o spostare un appuntamento e spiegarne il motivo.' },
    '100f7227': { description: 'Posso dire a qualcuno perché sono arrivato in ritardo.' },
    eaed287a: { description: 'Posso segnalare un oggetto che ho perso e descriverlo.' },
    '483bcb8c': { description: 'Posso lamentarmi con cortesia di un pasto o di un servizio.' },
    '6ff17643': { description: 'Posso descrivere un luogo che ho visitato e ciò che ho visto.' },
    e4037df1: { description: 'Posso chiedere consigli su cosa vedere e fare in una città.' },
    '410001fa': {
      description: 'Posso spiegare un percorso più lungo, con varie tappe e punti di riferimento.',
    },
    fc0c208b: { description: 'Posso confrontare diversi modi di viaggiare e sceglierne uno.' },
    '1cd9aeae': {
      description: 'Posso parlare di una festa del mio paese e di come la celebriamo.',
    },
    ce521e9a: { description: 'Posso dare informazioni sulla città in cui vivo.' },
    b0b1915c: { description: 'Posso raccontare la trama di un film che ho visto di recente.' },
    ad857d83: {
      description: 'Posso raccontare in breve qualcosa di divertente che mi è successo.',
    },
    f5ddd36a: { description: 'Posso parlare di ciò che faccio per restare in forma e in salute.' },
    '6274c0ff': { description: 'Posso discutere i programmi per una vacanza o un viaggio.' },
    dc36c9c7: { description: 'Posso organizzare una festa con gli amici e decidere chi fa cosa.' },
    '4afd901c': {
      description: 'Posso descrivere le mie mansioni al lavoro o le materie che studio.',
    },
    '713534cf': { description: 'Posso parlare dei miei anni di scuola e di ciò che ho imparato.' },
    '38bde7a2': { description: 'Posso rispondere a semplici domande in un colloquio di lavoro.' },
    '5266a720': {
      description: "Posso dire se sono d'accordo o no con qualcuno e spiegare in breve perché.",
    },
    '68bb7a27': { description: 'Posso parlare dei miei sogni e dei miei obiettivi per il futuro.' },
    '498f8049': { description: 'Posso tenere viva una conversazione facendo domande a mia volta.' },
    '46f2e746': { description: "Posso parlare della mia famiglia e di quanto andiamo d'accordo." },
    d1784f20: { description: "Posso descrivere un'esperienza e dire come mi sono sentito." },
    a838072b: { description: 'Posso spiegare cosa mi piace del mio lavoro e cosa cambierei.' },
    a2382106: { description: 'Posso dare un consiglio a un amico su un problema quotidiano.' },
    eab8a839: { description: "Posso descrivere com'è cambiata la mia vita negli anni." },
    d8a7f71b: {
      description: 'Posso descrivere i miei sintomi a un medico e informarmi sulla cura.',
    },
    '2e3841b9': {
      description: 'Posso visitare un appartamento e chiedere i dettagli al proprietario.',
    },
    '28639b17': { description: 'Posso aprire un conto in banca e informarmi sui costi.' },
    '2ab001ac': {
      description: "Posso descrivere al telefono un problema tecnico all'assistenza clienti.",
    },
    a5a5e8b8: { description: 'Posso chiedere un rimborso e spiegare perché non sono soddisfatto.' },
    c70bd603: { description: 'Posso spiegare a un meccanico che cosa non va nella mia auto.' },
    af70cbf6: {
      description: 'Posso fare il check-in in aeroporto e rispondere alle domande sul bagaglio.',
    },
    '5af7c5d6': {
      description: "Posso noleggiare un'auto e chiedere che cosa copre l'assicurazione.",
    },
    '2ed670c9': {
      description:
        'Posso parlare di comuni problemi di viaggio, come un bagaglio smarrito o un ritardo.',
    },
    dbf5b8a3: {
      description: 'Posso fare a una guida domande dettagliate su un luogo e sulla sua storia.',
    },
    '8153b28f': {
      description: 'Posso denunciare un furto alla polizia e rispondere alle domande.',
    },
    e79eca48: {
      description:
        "Posso chiedere aiuto quando all'estero ho a che fare con autorità che non conosco.",
    },
    '9b61f720': { description: "Posso chiedere l'opinione degli altri e commentarla." },
    '9f023210': { description: 'Posso dire che cosa penso di un libro e spiegare perché.' },
    d82777b3: { description: 'Posso parlare della musica che amo e di ciò che significa per me.' },
    '71f0359b': { description: 'Posso riassumere una notizia con parole mie.' },
    '66eea3ef': { description: 'Posso confrontare la vita in città con quella in campagna.' },
    '45179a8d': {
      description: "Posso spiegare un proverbio della mia lingua a chi non l'ha mai sentito.",
    },
    '668e4ed6': { description: 'Posso presentare me stesso e il mio ruolo a un nuovo team.' },
    f259ae73: {
      description:
        'Posso presentare la mia esperienza e i miei punti di forza in un colloquio di lavoro.',
    },
    b96fdd87: { description: 'Posso spiegare un compito a un collega passo dopo passo.' },
    '990aab58': {
      description:
        'Posso chiedere dei giorni liberi al mio capo e proporre chi potrebbe sostituirmi.',
    },
    '03e4ade7': { description: 'Posso riferire come procede un progetto e che cosa lo rallenta.' },
    '6bc41c3d': {
      description: 'Posso fare proposte in una riunione e rispondere alle idee degli altri.',
    },
    '9c7b40ad': { description: 'Posso immaginare che cosa farei se la mia vita fosse diversa.' },
    '5973e63d': { description: 'Posso convincere un amico a provare qualcosa di nuovo.' },
    '5bb182cf': {
      description: 'Posso confrontare diverse mete per le vacanze e discuterne i pro e i contro.',
    },
    '5bd2ca78': {
      description: 'Posso trovare un compromesso quando io e un amico vogliamo cose diverse.',
    },
    '31a3b12b': {
      description: 'Posso chiarire un malinteso e spiegare che cosa intendevo davvero.',
    },
    f3fe5225: {
      description:
        'Posso raccontare una storia più lunga e tenere viva la curiosità di chi ascolta.',
    },
    '67f3d4ab': {
      description: 'Posso partecipare a una discussione vivace su un argomento che conosco.',
    },
    e5b21fe5: {
      description: 'Posso descrivere una cosa con altre parole quando non so come si chiama.',
    },
    '7ce5989d': {
      description: "Posso interrompere qualcuno con cortesia e poi tornare all'argomento.",
    },
    '1732c21d': {
      description:
        "Posso concentrarmi più facilmente sull'argomento principale di una discussione.",
    },
    cad3a9d9: { description: 'Posso spiegare come funziona un apparecchio o un processo.' },
    cefed0ac: {
      description:
        'Posso parlare nel dettaglio del mio settore senza che chi ascolta perda il filo.',
    },
    '642c783f': {
      description: 'Posso discutere di come la tecnologia sta cambiando la nostra vita quotidiana.',
    },
    '05e3c2b6': {
      description: 'Posso spiegare le cause e le conseguenze di un problema della mia città.',
    },
    '901e26bd': {
      description: 'Posso fare un reclamo e insistere per una soluzione senza diventare scortese.',
    },
    b0d15d8f: {
      description: "Posso discutere i dettagli di un contratto d'affitto con il proprietario.",
    },
    '0918950e': {
      description: "Posso fare una chiamata d'emergenza e descrivere la situazione con precisione.",
    },
    '2a551d3c': {
      description: 'Posso chiedere a uno specialista i rischi e le alternative di una cura.',
    },
    '94fba84e': { description: 'Posso fare da mediatore quando due miei amici hanno litigato.' },
    bca3c8fd: {
      description:
        'Posso esprimere pensieri e opinioni con precisione, argomentare in modo convincente e rispondere ad argomentazioni complesse.',
    },
    '30538dff': {
      description: 'Posso presentare entrambi i lati di una questione prima di prendere posizione.',
    },
    '034f1fa1': {
      description: 'Posso far notare con cortesia che un ragionamento si contraddice.',
    },
    a3dcf4f7: {
      description:
        "Posso fare altre domande per chiarire un'ambiguità o verificare di aver capito.",
    },
    c142f6bd: {
      description:
        'Posso difendere con argomenti un tema che mi appassiona in una discussione informale.',
    },
    e8563343: {
      description: 'Posso cambiare idea in una discussione e dire che cosa mi ha convinto.',
    },
    c7b0c2a1: { description: 'Posso condurre una riunione e riassumere le decisioni prese.' },
    '392ca47e': { description: 'Posso fare una breve presentazione e rispondere alle domande.' },
    e733e25a: { description: 'Posso negoziare il mio stipendio e motivare bene un aumento.' },
    eb72fb3d: { description: 'Posso fare un colloquio a un potenziale candidato via Skype.' },
    '15962c1f': { description: "Posso fare una telefonata e recitare una parte per un po'." },
    f6303670: {
      description: 'Posso reagire in fretta quando una conversazione prende una piega inattesa.',
    },
    '1d3f9c17': {
      description:
        'Posso prendere una posizione chiara su un tema di attualità e sostenerla con esempi.',
    },
    db9fc710: {
      description: 'Posso discutere di come i media influenzano ciò che pensa la gente.',
    },
    '039b1ccc': {
      description: 'Posso spiegare come funziona la scuola nel mio paese e che cosa migliorerei.',
    },
    '61af4ba9': {
      description: 'Posso spiegare un argomento complicato in modo che lo capisca un principiante.',
    },
    '529b2c8d': {
      description:
        'Posso discutere di come cambierà il lavoro e di che cosa significa per la mia professione.',
    },
    '8b2ebbf7': {
      description: "Posso dibattere una questione politica restando corretto con l'altra parte.",
    },
    de93c7ff: { description: "Posso concordare con un'impresa i lavori, i tempi e il prezzo." },
    '675b05a5': {
      description: 'Posso discutere le condizioni di un prestito con un consulente della banca.',
    },
    '6ed32e14': {
      description:
        'Posso contestare una fattura o una multa ed esporre le mie ragioni in modo convincente.',
    },
    '54af1237': {
      description: 'Posso riferire con precisione un fatto di cui sono stato testimone.',
    },
    '14ecbac7': {
      description: "Posso comunicare i dettagli di un incidente d'auto a un assicuratore.",
    },
    c8a7fcf5: {
      description: 'Posso fare a un avvocato domande precise su un contratto prima di firmarlo.',
    },
    ae196713: {
      description:
        'Posso consigliare a un collega più giovane come migliorare il suo lavoro senza sembrare condiscendente.',
    },
    d9432131: {
      description: 'Posso rispondere con calma alle critiche e chiedere esempi concreti.',
    },
    '777cb8bc': { description: "Posso cogliere l'ironia e rispondere con umorismo." },
    f6abf433: {
      description: 'Posso parlare di sentimenti e relazioni in tutte le loro sfumature.',
    },
    '82dfced5': {
      description: "Posso mettere in dubbio l'opinione di un amico in modo rispettoso e logico.",
    },
    '596b4bfc': {
      description: 'Posso chiedere al cameriere informazioni precise per esigenze alimentari.',
    },
    '7abe6be3': { description: 'Posso raccontare un aneddoto e azzeccare la battuta finale.' },
    '8d20371b': {
      description:
        'Posso fare ipotesi sulle cause di un evento e dire quanto è probabile ciascuna.',
    },
    f184d2ee: { description: 'Posso discutere un dilemma morale e giustificare la mia decisione.' },
    '415e0516': {
      description:
        "Posso interpretare un romanzo o un'opera teatrale e discutere che cosa voleva dire l'autore.",
    },
    '9968b327': {
      description: 'Posso discutere di differenze culturali senza ricorrere a stereotipi.',
    },
    '004b2649': {
      description: "Posso presentare un'idea a degli investitori e rispondere ai loro dubbi.",
    },
    '40fc6a63': {
      description: "Posso adattare il mio modo di parlare alla persona e all'occasione.",
    },
    '35181f4b': { description: 'Posso fare un brindisi o un breve discorso a una festa.' },
    '33110b83': { description: 'Posso usare modi di dire e giochi di parole con naturalezza.' },
    '6d0e2c53': {
      description:
        'Posso confortare con parole gentili ed empatiche un amico che attraversa un momento difficile.',
    },
    e2bf8741: {
      description: 'Posso parlare con il veterinario dei problemi di salute del mio animale.',
    },
  },
};
