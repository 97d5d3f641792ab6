/** Levels, packs and skills in Latvian. */
export default {
  levels: {
    A1: {
      title: 'Jaunpienācējs',
      description: 'Pamata vārdu, frāžu, kas saistīti ar personisko informāciju, apguve.',
    },
    A2: {
      title: 'Skolēns',
      description: 'Droši runā ar vienkāršiem teikumiem, mazāk atkarīgs no atkārtošanas.',
    },
    A3: {
      title: 'Uzlabotais audzēknis',
      description: 'Spēj runāt ikdienas situācijās, pamata teikumi, sarunu uzsākšana.',
    },
    B1: {
      title: 'Kompetents',
      description: 'Viegli runā par ģimeni, darbu, ceļojumiem; uztur vienkāršas sarunas.',
    },
    B2: {
      title: 'Padziļināta kompetence',
      description: 'Aktīvs pazīstamu tēmu apguvē; kompetents mazāk izplatītas leksikas lietošanā.',
    },
    B3: {
      title: 'Labi pārzina',
      description: 'Izsaka skaidru viedokli par vispārīgām tēmām; tekoši, ar atsevišķām pauzēm.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Jaunpienācējs 1' },
      1: { title: 'Jaunpienācējs 2' },
      2: { title: 'Jaunpienācējs 3' },
      3: { title: 'Jaunpienācējs 4' },
      4: { title: 'Jaunpienācējs 5' },
    },
    A2: {
      0: { title: 'Mācītājs 1' },
      1: { title: 'Mācību ņēmējs 2' },
      2: { title: 'Mācītājs 3' },
      3: { title: 'Izglītojamais 4' },
      4: { title: 'Mācību ņēmējs 5' },
      5: { title: 'Izglītojamais 6' },
    },
    A3: {
      0: { title: 'Uzlabotais skolēns 1' },
      1: { title: 'Uzlabotais skolēns 2' },
      2: { title: 'Izglītība padziļināti 3' },
      3: { title: 'Padziļināta līmeņa skolēns 4' },
      4: { title: 'Padziļināta līmeņa skolēns 5' },
    },
    B1: {
      0: { title: 'Kompetents 1' },
      1: { title: 'Kompetents 2' },
      2: { title: 'Kompetents 3' },
      3: { title: 'Kompetents 4' },
      4: { title: 'Kompetents 5' },
      5: { title: 'Kompetents 6' },
    },
    B2: {
      0: { title: 'Vēlā kompetence 1' },
      1: { title: 'Vēlā kompetence 2' },
      2: { title: 'Vēlā kompetence 3' },
      3: { title: 'Vēlā kompetence 4' },
      4: { title: 'Vēlā kompetence 5' },
    },
    B3: {
      0: { title: 'Labi pārzina 1' },
      1: { title: 'Proficient 2' },
      2: { title: 'Profesionāli 3' },
      3: { title: 'Profesionāli 4' },
      4: { title: 'Proficient 5' },
    },
  },
  skills: {
    '11469342': { description: 'Kafejnīcā es varu pasūtīt kafiju vai tēju.' },
    '23742529': {
      description: 'Es varu izskaidrot vienkāršu problēmu ar savu tālruni vai datoru.',
    },
    '50150356': {
      description: 'Es varu apspriest, ko katrs no mums var darīt vides aizsardzībai.',
    },
    '52290641': { description: 'Es varu ieteikt seriālu un pateikt, kam tas ir piemērots.' },
    '63246768': {
      description: 'Es varu apspriest diētas vai populāra treniņa ieguvumus un riskus.',
    },
    '75719813': { description: 'Es varu vienoties par lietotas automašīnas cenu un stāvokli.' },
    '4832d490': { description: 'Es varu saprast un lietot vienkāršus izteicienus.' },
    a68eefcc: { description: 'Es varu saprast vienkāršus sveicienus.' },
    dc9a66cd: { description: 'Es varu kādu iepazīstināt ar sevi.' },
    a9053500: { description: 'Es varu pateikt, no kuras valsts esmu.' },
    '1cfef464': { description: 'Es varu pateikt, kādās valodās runāju.' },
    b58eb0fd: { description: 'Es varu atvadīties un novēlēt jauku dienu.' },
    '8d5556d7': {
      description: 'Es varu pateikt, ka nesaprotu vārdu vai zīmi, un lūgt paskaidrojumu.',
    },
    '1b695fe7': { description: 'Es varu palūgt runāt lēnāk vai kaut ko atkārtot.' },
    '4e6951e4': { description: 'Es varu saprast vienkāršus jautājumus par sevi.' },
    aa718724: { description: 'Es varu pajautāt cilvēka vārdu un to, kā to raksta.' },
    '255b14ad': { description: 'Es varu pateikt, cik man ir gadu un kad ir mana dzimšanas diena.' },
    '30efc567': { description: 'Es varu pateikt, kas ir manā ģimenē.' },
    '531228b8': { description: 'Es varu palūgt tālruņa numuru un nosaukt savējo.' },
    e098a116: { description: 'Es varu pajautāt un pateikt, cik ir pulkstenis.' },
    c2f0ee72: { description: 'Es varu nosaukt nedēļas dienas un pateikt, kāda šodien ir diena.' },
    ad4abafa: { description: 'Es varu pateikt, kas man patīk un kas nepatīk.' },
    '89735f69': { description: 'Es varu pajautāt, cik kaut kas maksā.' },
    c3f47f98: { description: 'Es varu kādam pajautāt ceļu.' },
    '5f866871': { description: 'Es varu vienkārši izskaidrot ceļu cilvēkam, kurš ir apmaldījies.' },
    dd9a6b4b: { description: 'Es varu pajautāt, kur ir tualete, un saprast atbildi.' },
    b6e187f9: { description: 'Es varu nopirkt autobusa vai vilciena biļeti.' },
    '3cab7823': { description: 'Restorānā es varu pasūtīt maltīti.' },
    fb238d7f: { description: 'Es varu palūgt rēķinu un samaksāt par maltīti.' },
    '5ef93069': { description: 'Es varu pajautāt draugam, kā viņam klājas.' },
    acc1239b: { description: 'Es varu pateikt, par ko strādāju vai ko studēju.' },
    '2cf0d0e0': { description: 'Es varu pateikt, kāds ir laiks.' },
    c90499fe: { description: 'Es varu pateikt, ka esmu izsalcis, izslāpis vai noguris.' },
    '8c92e69b': {
      description: 'Es varu veikt vienkāršus pirkumus, piemēram, nopirkt kino biļeti.',
    },
    '788692ad': {
      description: 'Es varu dažos vienkāršos teikumos pastāstīt, ko daru katru dienu.',
    },
    '548c80c7': { description: 'Es varu vienkāršos teikumos runāt par saviem vaļaspriekiem.' },
    '0671e230': { description: 'Es varu aprakstīt, kā cilvēks izskatās.' },
    '133ab991': { description: 'Es varu pateikt, cik bieži kaut ko daru.' },
    '8bf40335': { description: 'Es varu izteikt vienkāršu viedokli.' },
    ed57feb9: { description: 'Es varu pateikt, kāpēc man patīk dziesma, filma vai grāmata.' },
    '51583b26': { description: 'Es varu kādu uzaicināt kaut ko darīt kopā.' },
    '5bc7fef0': { description: 'Es varu rezervēt viesnīcas numuru un pajautāt par ērtībām.' },
    '57fb7d23': { description: 'Es varu pajautāt par cenām un tās apspriest.' },
    '7b8ce6da': { description: 'Es varu pirkt apģērbu un palūgt citu izmēru vai krāsu.' },
    '8d149e76': { description: 'Es varu pajautāt, kad atiet mans vilciens un kur man jāpārsēžas.' },
    ce055423: { description: 'Es varu pateikt taksometra vadītājam, kurp vēlos braukt.' },
    '094cfa8d': { description: 'Es varu pateikt, ka manā viesnīcas numurā kaut kas nedarbojas.' },
    c16a3381: { description: 'Es varu aprakstīt sava mājokļa istabas un mēbeles.' },
    '2f1f01e3': { description: 'Es varu pastāstīt par savu mīluli vai dzīvnieku, kas man patīk.' },
    eee2d940: { description: 'Neformālā sarunā varu atbildēt uz pamatjautājumiem.' },
    '3327f72a': { description: 'Es varu paskaidrot, kur atrodas manas mājas.' },
    '9d3d964d': { description: 'Es varu vienoties par tikšanās laiku un vietu.' },
    ffdee49a: { description: 'Restorānā es varu pajautāt par ēdienkarti.' },
    cd8bd813: { description: 'Es varu pateikties par dāvanu un pateikt, kāpēc tā man patīk.' },
    f99d2650: { description: 'Es varu atvainoties par nelielu kļūdu.' },
    '0beb8c74': { description: 'Es varu izteikt un pieņemt komplimentus.' },
    '370070c0': { description: 'Es varu kādu apsveikt un novēlēt visu labu.' },
    '3bd90566': { description: 'Es varu pieņemt ielūgumu vai pieklājīgi no tā atteikties.' },
    '046eaec7': { description: 'Es varu kādam pastāstīt, ko darīju vakar.' },
    d361091a: { description: 'Par tuvākajām dienām varu pastāstīt, kādi ir mani plāni.' },
    '3e44dd01': { description: 'Es varu aprakstīt parastu dienu darbā vai skolā.' },
    '892e74f3': { description: 'Es varu pajautāt kolēģim par nedēļas nogales plāniem.' },
    '2e580f84': { description: 'Es varu palūgt kolēģim vai klasesbiedram palīdzību uzdevumā.' },
    '83f3dcd0': { description: 'Es varu pa tālruni kādam atstāt īsu ziņu.' },
    d889ed67: { description: 'Es varu pateikt ārstam vai farmaceitam, kur man sāp.' },
    ee4cde37: { description: 'Es varu pieteikt vizīti un pateikt, kura diena man der.' },
    ad025dfa: { description: 'Es varu nosūtīt paku un pajautāt, cik ilgi tā būs ceļā.' },
    c2ca2497: { description: 'Veikalā es varu atdot preci un pateikt, kas tai vainas.' },
    a4ddb989: { description: 'Es varu izskaidrot, kā pagatavot vienkāršu ēdienu.' },
    '40a58931': {
      description: 'Es varu salīdzināt divas lietas un pateikt, kura man patīk labāk.',
    },
    '99b2a27a': { description: 'Es varu pastāstīt par savu pēdējo atvaļinājumu.' },
    '385b8978': { description: 'Es varu raksturot savu labāko draugu.' },
    '2c3da953': {
      description: 'Es varu ieteikt savas valsts ēdienu un pateikt, no kā tas sastāv.',
    },
    f48463a8: { description: 'Es varu uzsākt sarunu ar nepazīstamu cilvēku.' },
    '396e7d85': { description: 'Es varu pastāstīt par savu bērnību un vietu, kur uzaugu.' },
    c10c06de: { description: 'Es varu iepazīties ar jaunu kaimiņu un pajautāt par apkaimi.' },
    '14d05332': { description: 'Es varu piedāvāt palīdzību un pateikt, ko varu izdarīt.' },
    bc5d76d3: { description: 'Es varu atcelt vai pārcelt tikšanos un nosaukt iemeslu.' },
    '100f7227': { description: 'Es varu kādam pateikt, kāpēc nokavēju.' },
    eaed287a: { description: 'Es varu paziņot par pazaudētu mantu un to aprakstīt.' },
    '483bcb8c': {
      description: 'Restorānā vai citur varu pieklājīgi pasūdzēties par ēdienu vai pakalpojumu.',
    },
    '6ff17643': { description: 'Es varu aprakstīt vietu, kur esmu bijis, un to, ko tur redzēju.' },
    e4037df1: { description: 'Es varu palūgt ieteikumus, ko pilsētā apskatīt un darīt.' },
    '410001fa': {
      description: 'Es varu izskaidrot garāku ceļu ar vairākiem posmiem un orientieriem.',
    },
    fc0c208b: { description: 'Es varu salīdzināt dažādus ceļošanas veidus un vienu izvēlēties.' },
    '1cd9aeae': {
      description: 'Es varu pastāstīt par savas valsts svētkiem un to, kā mēs tos svinam.',
    },
    ce521e9a: { description: 'Es varu sniegt informāciju par pilsētu, kurā dzīvoju.' },
    b0b1915c: { description: 'Es varu izstāstīt nesen redzētas filmas sižetu.' },
    ad857d83: { description: 'Es varu īsi pastāstīt par kaut ko smieklīgu, kas ar mani noticis.' },
    f5ddd36a: { description: 'Es varu pastāstīt, ko daru, lai būtu vesels un labā formā.' },
    '6274c0ff': { description: 'Es varu apspriest atvaļinājuma vai brīvdienu ceļojuma plānus.' },
    dc36c9c7: { description: 'Es varu ar draugiem saplānot ballīti un vienoties, kurš ko darīs.' },
    '4afd901c': {
      description: 'Es varu aprakstīt savus darba pienākumus vai priekšmetus, ko mācos.',
    },
    '713534cf': { description: 'Es varu pastāstīt par skolas gadiem un to, ko tur iemācījos.' },
    '38bde7a2': { description: 'Darba intervijā es varu atbildēt uz vienkāršiem jautājumiem.' },
    '5266a720': { description: 'Es varu kādam piekrist vai nepiekrist un īsi to pamatot.' },
    '68bb7a27': { description: 'Es varu runāt par saviem sapņiem un nākotnes mērķiem.' },
    '498f8049': { description: 'Es varu uzturēt sarunu, pats uzdodot jautājumus.' },
    '46f2e746': { description: 'Es varu pastāstīt par savu ģimeni un to, kā mēs satiekam.' },
    d1784f20: { description: 'Es varu aprakstīt piedzīvoto un pateikt, kā jutos.' },
    a838072b: { description: 'Es varu paskaidrot, kas man patīk manā darbā un ko es mainītu.' },
    a2382106: { description: 'Es varu dot draugam padomu ikdienas problēmā.' },
    eab8a839: { description: 'Es varu aprakstīt, kā gadu gaitā ir mainījusies mana dzīve.' },
    d8a7f71b: {
      description: 'Es varu aprakstīt ārstam savus simptomus un pajautāt par ārstēšanu.',
    },
    '2e3841b9': { description: 'Es varu apskatīt dzīvokli un sīkāk iztaujāt saimnieku.' },
    '28639b17': { description: 'Es varu atvērt bankas kontu un pajautāt par komisijas maksām.' },
    '2ab001ac': {
      description: 'Es varu pa tālruni aprakstīt tehnisku problēmu klientu atbalsta dienestam.',
    },
    a5a5e8b8: {
      description: 'Es varu lūgt atmaksāt naudu un paskaidrot, kāpēc neesmu apmierināts.',
    },
    c70bd603: { description: 'Es varu izskaidrot mehāniķim, kas vainas manai automašīnai.' },
    af70cbf6: {
      description: 'Lidostā es varu reģistrēties lidojumam un atbildēt uz jautājumiem par bagāžu.',
    },
    '5af7c5d6': { description: 'Es varu nomāt automašīnu un pajautāt, ko sedz apdrošināšana.' },
    '2ed670c9': {
      description:
        'Es varu apspriest biežas ceļojumu problēmas, piemēram, pazudušu bagāžu vai kavēšanos.',
    },
    dbf5b8a3: { description: 'Es varu uzdot gidam sīkus jautājumus par vietu un tās vēsturi.' },
    '8153b28f': { description: 'Es varu ziņot policijai par zādzību un atbildēt uz jautājumiem.' },
    e79eca48: {
      description: 'Es varu lūgt palīdzību, kad ārzemēs kārtoju lietas nepazīstamās iestādēs.',
    },
    '9b61f720': { description: 'Es varu pajautāt citu viedokli un uz to atbildēt.' },
    '9f023210': { description: 'Es varu pateikt, ko domāju par grāmatu, un paskaidrot, kāpēc.' },
    d82777b3: { description: 'Es varu runāt par savu iemīļoto mūziku un to, ko tā man nozīmē.' },
    '71f0359b': { description: 'Es varu saviem vārdiem īsi pārstāstīt ziņu sižetu.' },
    '66eea3ef': { description: 'Es varu salīdzināt dzīvi pilsētā ar dzīvi laukos.' },
    '45179a8d': {
      description: 'Es varu izskaidrot savas valodas parunu cilvēkam, kurš to nekad nav dzirdējis.',
    },
    '668e4ed6': { description: 'Es varu iepazīstināt jaunu komandu ar sevi un savu lomu.' },
    f259ae73: {
      description: 'Darba intervijā es varu pastāstīt par savu pieredzi un stiprajām pusēm.',
    },
    b96fdd87: { description: 'Es varu soli pa solim izskaidrot kolēģim uzdevumu.' },
    '990aab58': {
      description: 'Es varu palūgt priekšniekam brīvdienas un ieteikt, kurš mani aizvietotu.',
    },
    '03e4ade7': { description: 'Es varu ziņot, kā virzās projekts un kas to kavē.' },
    '6bc41c3d': {
      description: 'Sanāksmē es varu izteikt priekšlikumus un atbildēt uz citu idejām.',
    },
    '9c7b40ad': { description: 'Es varu iztēloties, ko darītu, ja mana dzīve būtu citāda.' },
    '5973e63d': { description: 'Es varu pierunāt draugu izmēģināt ko jaunu.' },
    '5bb182cf': {
      description: 'Es varu salīdzināt atvaļinājuma galamērķus un apspriest to plusus un mīnusus.',
    },
    '5bd2ca78': { description: 'Es varu rast kompromisu, kad mēs ar draugu gribam ko atšķirīgu.' },
    '31a3b12b': { description: 'Es varu novērst pārpratumu un paskaidrot, ko patiesībā domāju.' },
    f3fe5225: { description: 'Es varu izstāstīt garāku stāstu un noturēt klausītāju interesi.' },
    '67f3d4ab': { description: 'Es varu iesaistīties dzīvā diskusijā par pazīstamu tēmu.' },
    e5b21fe5: { description: 'Es varu aprakstīt lietu citiem vārdiem, ja nezinu, kā to sauc.' },
    '7ce5989d': {
      description: 'Es varu kādu pieklājīgi pārtraukt un pēc tam atgriezties pie tēmas.',
    },
    '1732c21d': { description: 'Diskusijā es varu vieglāk koncentrēties uz galveno argumentu.' },
    cad3a9d9: { description: 'Es varu izskaidrot, kā darbojas ierīce vai notiek process.' },
    cefed0ac: {
      description: 'Es varu sīki runāt par savu jomu tā, lai klausītājs nepazaudētu pavedienu.',
    },
    '642c783f': { description: 'Es varu apspriest, kā tehnoloģijas maina mūsu ikdienu.' },
    '05e3c2b6': {
      description: 'Es varu izskaidrot kādas savas pilsētas problēmas cēloņus un sekas.',
    },
    '901e26bd': {
      description: 'Es varu iesniegt sūdzību un uzstāt uz risinājumu, nekļūstot rupjš.',
    },
    b0d15d8f: { description: 'Sarunā ar saimnieku varu apspriest īres līguma detaļas.' },
    '0918950e': {
      description: 'Es varu piezvanīt glābšanas dienestam un precīzi aprakstīt situāciju.',
    },
    '2a551d3c': {
      description: 'Es varu pajautāt speciālistam par ārstēšanas riskiem un alternatīvām.',
    },
    '94fba84e': {
      description: 'Es varu būt par starpnieku, kad divi mani draugi ir sastrīdējušies.',
    },
    bca3c8fd: {
      description:
        'Es varu precīzi izteikt domas un viedokli, pārliecinoši argumentēt un atbildēt uz sarežģītiem citu argumentiem.',
    },
    '30538dff': {
      description: 'Es varu izklāstīt abas jautājuma puses, pirms paužu savu nostāju.',
    },
    '034f1fa1': { description: 'Es varu pieklājīgi norādīt, ka arguments ir pretrunīgs.' },
    a3dcf4f7: {
      description:
        'Es varu uzdot papildu jautājumus, lai novērstu neskaidrības vai pārliecinātos, ka esmu sapratis.',
    },
    c142f6bd: {
      description: 'Es varu neformālās diskusijās ar argumentiem aizstāvēt sev tuvu tēmu.',
    },
    e8563343: {
      description: 'Es varu diskusijā mainīt savas domas un pateikt, kas mani pārliecināja.',
    },
    c7b0c2a1: { description: 'Es varu vadīt sanāksmi un apkopot nolemto.' },
    '392ca47e': {
      description: 'Es varu sniegt īsu prezentāciju un atbildēt uz jautājumiem par to.',
    },
    e733e25a: {
      description: 'Es varu vienoties par savu algu un labi pamatot tās paaugstinājumu.',
    },
    eb72fb3d: { description: 'Es varu Skype sarunā intervēt iespējamu amata kandidātu.' },
    '15962c1f': { description: 'Es varu piezvanīt un kādu laiku tēlot izvēlētu lomu.' },
    f6303670: { description: 'Es varu ātri reaģēt, kad saruna ievirzās negaidītā gultnē.' },
    '1d3f9c17': {
      description: 'Es varu paust skaidru nostāju par aktuālu tēmu un pamatot to ar piemēriem.',
    },
    db9fc710: { description: 'Es varu apspriest, kā mediji ietekmē cilvēku uzskatus.' },
    '039b1ccc': {
      description: 'Es varu izskaidrot, kā manā valstī darbojas skolas un ko es uzlabotu.',
    },
    '61af4ba9': { description: 'Es varu izskaidrot sarežģītu tēmu tā, lai to saprastu iesācējs.' },
    '529b2c8d': {
      description: 'Es varu apspriest, kā mainīsies darbs un ko tas nozīmē manai profesijai.',
    },
    '8b2ebbf7': {
      description: 'Es varu debatēt par politisku jautājumu un palikt godīgs pret otru pusi.',
    },
    de93c7ff: { description: 'Es varu vienoties ar būvuzņēmēju par darbiem, termiņiem un cenu.' },
    '675b05a5': { description: 'Es varu apspriest aizdevuma nosacījumus ar bankas konsultantu.' },
    '6ed32e14': {
      description: 'Es varu apstrīdēt rēķinu vai sodu un pārliecinoši izklāstīt savus iemeslus.',
    },
    '54af1237': { description: 'Es varu precīzi aprakstīt notikumu, kuram esmu bijis liecinieks.' },
    '14ecbac7': { description: 'Es varu izklāstīt apdrošināšanas aģentam autoavārijas apstākļus.' },
    c8a7fcf5: {
      description: 'Es varu uzdot juristam precīzus jautājumus par līgumu, pirms to parakstu.',
    },
    ae196713: {
      description:
        'Es varu ieteikt jaunākam kolēģim, kā strādāt labāk, neizklausoties augstprātīgs.',
    },
    d9432131: { description: 'Es varu mierīgi atbildēt uz kritiku un palūgt konkrētus piemērus.' },
    '777cb8bc': { description: 'Es varu atpazīt ironiju un atbildēt uz to ar humoru.' },
    f6abf433: { description: 'Es varu runāt par jūtām un attiecībām visās to niansēs.' },
    '82dfced5': { description: 'Es varu cieņpilni un loģiski apšaubīt drauga viedokli.' },
    '596b4bfc': {
      description: 'Restorānā es varu palūgt viesmīlim konkrētu informāciju par ēdienu sastāvu.',
    },
    '7abe6be3': { description: 'Es varu izstāstīt amizantu atgadījumu un trāpīgi to noslēgt.' },
    '8d20371b': {
      description:
        'Es varu izteikt minējumus par notikuma iemesliem un pateikt, cik ticams ir katrs no tiem.',
    },
    f184d2ee: { description: 'Es varu apspriest morālu dilemmu un pamatot savu lēmumu.' },
    '415e0516': {
      description: 'Es varu interpretēt romānu vai lugu un apspriest, ko autors gribējis pateikt.',
    },
    '9968b327': {
      description: 'Es varu apspriest kultūru atšķirības, nepaļaujoties uz stereotipiem.',
    },
    '004b2649': { description: 'Es varu prezentēt ideju investoriem un atbildēt uz viņu šaubām.' },
    '40fc6a63': { description: 'Es varu pielāgot savu runas veidu cilvēkam un situācijai.' },
    '35181f4b': { description: 'Es varu svinībās teikt tostu vai īsu runu.' },
    '33110b83': { description: 'Es varu dabiski lietot idiomas un vārdu spēles.' },
    '6d0e2c53': {
      description:
        'Es varu ar sirsnīgiem un iejūtīgiem vārdiem mierināt draugu, kuram ir grūts laiks.',
    },
    e2bf8741: {
      description: 'Es varu ar veterinārārstu apspriest sava mīluļa veselības problēmas.',
    },
  },
};
