/** Levels, packs and skills in Dutch. */
export default {
  levels: {
    A1: {
      title: 'Nieuweling',
      description:
        'De basiswoorden en -zinnen met betrekking tot persoonlijke gegevens onder de knie krijgen.',
    },
    A2: {
      title: 'Leerling',
      description: 'Zelfverzekerd met eenvoudige zinnen, minder afhankelijk van herhaling.',
    },
    A3: {
      title: 'Gevorderde leerling',
      description: 'Bekwaam in dagelijkse situaties, basiszinnen, gespreksstarter.',
    },
    B1: {
      title: 'Competent',
      description: 'Praat gemakkelijk over familie, werk, reizen; voert eenvoudige gesprekken.',
    },
    B2: {
      title: 'Gevorderde Competentie',
      description:
        'Actief in vertrouwde onderwerpen; competent met minder gebruikelijke woordenschat.',
    },
    B3: {
      title: 'Vloeiend',
      description:
        'Geeft duidelijke standpunten over algemene onderwerpen; vloeiend met af en toe een pauze.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Nieuweling 1' },
      1: { title: 'Nieuweling 2' },
      2: { title: 'Nieuweling 3' },
      3: { title: 'Nieuweling 4' },
      4: { title: 'Nieuweling 5' },
    },
    A2: {
      0: { title: 'Leerling 1' },
      1: { title: 'Leerling 2' },
      2: { title: 'Leerling 3' },
      3: { title: 'Leerling 4' },
      4: { title: 'Leerling 5' },
      5: { title: 'Leerling 6' },
    },
    A3: {
      0: { title: 'Gevorderde leerling 1' },
      1: { title: 'Gevorderde leerling 2' },
      2: { title: 'Gevorderde leerling 3' },
      3: { title: 'Gevorderde leerling 4' },
      4: { title: 'Gevorderde leerling 5' },
    },
    B1: {
      0: { title: 'Competent 1' },
      1: { title: 'Competent 2' },
      2: { title: 'Competent 3' },
      3: { title: 'Competent 4' },
      4: { title: 'Competent 5' },
      5: { title: 'Competent 6' },
    },
    B2: {
      0: { title: 'Gevorderde Competentie 1' },
      1: { title: 'Gevorderde Competentie 2' },
      2: { title: 'Gevorderde Competentie 3' },
      3: { title: 'Gevorderde Competentie 4' },
      4: { title: 'Gevorderde Competentie 5' },
    },
    B3: {
      0: { title: 'Vloeiend 1' },
      1: { title: 'Vloeiend 2' },
      2: { title: 'Vloeiend 3' },
      3: { title: 'Vloeiend 4' },
      4: { title: 'Vloeiend 5' },
    },
  },
  skills: {
    11469342: { description: 'Ik kan koffie of thee bestellen in een café.' },
    23742529: {
      description: 'Ik kan een eenvoudig probleem met mijn telefoon of computer uitleggen.',
    },
    50150356: {
      description: 'Ik kan bespreken wat ieder van ons kan doen om het milieu te beschermen.',
    },
    52290641: { description: 'Ik kan een serie aanraden en zeggen voor wie die geschikt is.' },
    63246768: {
      description: "Ik kan de voordelen en risico's van een dieet of fitnesstrend bespreken.",
    },
    75719813: {
      description: 'Ik kan onderhandelen over de prijs en de staat van een tweedehands auto.',
    },
    '4832d490': { description: 'Ik kan eenvoudige uitdrukkingen begrijpen en gebruiken.' },
    a68eefcc: { description: 'Ik kan eenvoudige begroetingen begrijpen.' },
    dc9a66cd: { description: 'Ik kan me aan iemand voorstellen.' },
    a9053500: { description: 'Ik kan zeggen uit welk land ik kom.' },
    '1cfef464': { description: 'Ik kan zeggen welke talen ik spreek.' },
    b58eb0fd: { description: 'Ik begrijp hoe ik afscheid neem en iemand een fijne dag wens.' },
    '8d5556d7': {
      description: 'Ik merk het als ik een woord of bord niet begrijp en kan om uitleg vragen.',
    },
    '1b695fe7': { description: 'Ik kan iemand vragen langzamer te praten of iets te herhalen.' },
    '4e6951e4': { description: 'Ik kan eenvoudige vragen over mezelf begrijpen.' },
    aa718724: { description: 'Ik kan vragen hoe iemand heet en hoe je die naam spelt.' },
    '255b14ad': { description: 'Ik kan zeggen hoe oud ik ben en wanneer ik jarig ben.' },
    '30efc567': { description: 'Ik kan vertellen wie er bij mijn familie horen.' },
    '531228b8': { description: 'Ik kan om een telefoonnummer vragen en het mijne geven.' },
    e098a116: { description: 'Ik kan vragen en zeggen hoe laat het is.' },
    c2f0ee72: { description: 'Ik kan de dagen van de week noemen en zeggen welke dag het is.' },
    ad4abafa: { description: 'Ik kan zeggen wat ik wel en niet leuk vind.' },
    '89735f69': { description: 'Ik kan vragen hoeveel iets kost.' },
    c3f47f98: { description: 'Ik kan iemand de weg vragen.' },
    '5f866871': {
      description: 'Ik kan iemand die verdwaald is in eenvoudige woorden de weg wijzen.',
    },
    dd9a6b4b: { description: 'Ik kan vragen waar het toilet is en het antwoord begrijpen.' },
    b6e187f9: { description: 'Ik kan een bus- of treinkaartje kopen.' },
    '3cab7823': { description: 'Ik kan een maaltijd bestellen in een restaurant.' },
    fb238d7f: { description: 'Ik kan om de rekening vragen en mijn maaltijd betalen.' },
    '5ef93069': { description: 'Ik kan een vriend vragen hoe het gaat.' },
    acc1239b: { description: 'Ik kan zeggen wat voor werk ik doe of wat ik studeer.' },
    '2cf0d0e0': { description: 'Ik kan zeggen wat voor weer het is.' },
    c90499fe: { description: 'Ik kan zeggen dat ik honger of dorst heb of moe ben.' },
    '8c92e69b': {
      description: 'Ik kan eenvoudige aankopen doen, zoals een bioscoopkaartje kopen.',
    },
    '788692ad': {
      description: 'Ik kan in een paar eenvoudige zinnen vertellen wat ik elke dag doe.',
    },
    '548c80c7': { description: "Ik kan in eenvoudige zinnen over mijn hobby's praten." },
    '0671e230': { description: 'Ik kan beschrijven hoe iemand eruitziet.' },
    '133ab991': { description: 'Ik kan zeggen hoe vaak ik iets doe.' },
    '8bf40335': { description: 'Ik kan een eenvoudige mening geven.' },
    ed57feb9: { description: 'Ik kan zeggen waarom ik een liedje, film of boek mooi vind.' },
    '51583b26': { description: 'Ik kan iemand uitnodigen om samen iets te doen.' },
    '5bc7fef0': { description: 'Ik kan een hotelkamer boeken en naar de voorzieningen vragen.' },
    '57fb7d23': { description: 'Ik kan naar prijzen vragen en ze bespreken.' },
    '7b8ce6da': { description: 'Ik kan kleding kopen en om een andere maat of kleur vragen.' },
    '8d149e76': {
      description: 'Ik kan vragen wanneer mijn trein vertrekt en waar ik moet overstappen.',
    },
    ce055423: { description: 'Ik kan een taxichauffeur vertellen waar ik heen wil.' },
    '094cfa8d': { description: 'Ik kan zeggen dat iets in mijn hotelkamer niet werkt.' },
    c16a3381: { description: 'Ik kan de kamers en meubels in mijn huis beschrijven.' },
    '2f1f01e3': {
      description: 'Ik kan praten over mijn huisdier of over een dier dat ik leuk vind.',
    },
    eee2d940: { description: 'Ik kan eenvoudige vragen beantwoorden in een informeel gesprek.' },
    '3327f72a': { description: 'Ik kan uitleggen waar mijn huis staat.' },
    '9d3d964d': { description: 'Ik kan met iemand een tijd en een plek afspreken.' },
    ffdee49a: { description: 'Ik kan in een restaurant vragen stellen over de menukaart.' },
    cd8bd813: {
      description: 'Ik kan iemand bedanken voor een cadeau en zeggen waarom ik er blij mee ben.',
    },
    f99d2650: { description: 'Ik kan me verontschuldigen voor een kleine fout.' },
    '0beb8c74': { description: 'Ik kan complimenten geven en ontvangen.' },
    '370070c0': { description: 'Ik kan iemand feliciteren en het beste wensen.' },
    '3bd90566': { description: 'Ik kan een uitnodiging aannemen of beleefd afslaan.' },
    '046eaec7': { description: 'Ik kan iemand vertellen wat ik gisteren heb gedaan.' },
    d361091a: { description: 'Ik kan over mijn plannen voor de komende dagen praten.' },
    '3e44dd01': { description: 'Ik kan een gewone dag op het werk of op school beschrijven.' },
    '892e74f3': { description: "Ik kan collega's naar hun weekendplannen vragen." },
    '2e580f84': { description: 'Ik kan een collega of klasgenoot om hulp vragen bij een taak.' },
    '83f3dcd0': { description: 'Ik kan telefonisch een korte boodschap voor iemand achterlaten.' },
    d889ed67: { description: 'Ik kan een arts of apotheker vertellen waar het pijn doet.' },
    ee4cde37: { description: 'Ik kan een afspraak maken en zeggen welke dag mij uitkomt.' },
    ad025dfa: { description: 'Ik kan een pakket versturen en vragen hoelang het onderweg is.' },
    c2ca2497: {
      description: 'Ik kan iets terugbrengen naar de winkel en zeggen wat er mis mee is.',
    },
    a4ddb989: { description: 'Ik kan uitleggen hoe je een eenvoudig gerecht maakt.' },
    '40a58931': { description: 'Ik kan twee dingen vergelijken en zeggen wat ik liever heb.' },
    '99b2a27a': { description: 'Ik kan over mijn laatste vakantie vertellen.' },
    '385b8978': { description: 'Ik kan beschrijven hoe mijn beste vriend is.' },
    '2c3da953': {
      description: 'Ik kan een gerecht uit mijn land aanraden en zeggen wat erin zit.',
    },
    f48463a8: { description: 'Ik kan een gesprek beginnen met iemand die ik niet ken.' },
    '396e7d85': {
      description: 'Ik kan vertellen over mijn jeugd en de plek waar ik ben opgegroeid.',
    },
    c10c06de: {
      description: 'Ik kan kennismaken met een nieuwe buurman en vragen stellen over de buurt.',
    },
    '14d05332': { description: 'Ik kan iemand mijn hulp aanbieden en zeggen wat ik kan doen.' },
    bc5d76d3: { description: 'Ik kan een afspraak afzeggen of verzetten en een reden geven.' },
    '100f7227': { description: 'Ik kan iemand vertellen waarom ik te laat was.' },
    eaed287a: { description: 'Ik kan melden dat ik iets kwijt ben en het beschrijven.' },
    '483bcb8c': { description: 'Ik kan beleefd klagen over een maaltijd of de service.' },
    '6ff17643': {
      description: 'Ik kan een plek beschrijven die ik heb bezocht en vertellen wat ik er zag.',
    },
    e4037df1: { description: 'Ik kan tips vragen over wat er in een stad te zien en te doen is.' },
    '410001fa': {
      description: 'Ik kan een langere route uitleggen met meerdere stappen en herkenningspunten.',
    },
    fc0c208b: {
      description: 'Ik kan verschillende manieren van reizen vergelijken en er een kiezen.',
    },
    '1cd9aeae': {
      description: 'Ik kan vertellen over een feestdag in mijn land en hoe we die vieren.',
    },
    ce521e9a: { description: 'Ik kan informatie geven over de stad waar ik woon.' },
    b0b1915c: { description: 'Ik kan het verhaal vertellen van een film die ik pas heb gezien.' },
    ad857d83: { description: 'Ik kan kort vertellen over iets grappigs dat mij is overkomen.' },
    f5ddd36a: { description: 'Ik kan vertellen wat ik doe om fit en gezond te blijven.' },
    '6274c0ff': { description: 'Ik kan plannen voor een vakantie of reis bespreken.' },
    dc36c9c7: { description: 'Ik kan met vrienden een feest plannen en afspreken wie wat doet.' },
    '4afd901c': { description: 'Ik kan mijn taken op het werk of mijn studievakken beschrijven.' },
    '713534cf': {
      description: 'Ik kan vertellen over mijn schooltijd en wat ik toen heb geleerd.',
    },
    '38bde7a2': {
      description: 'Ik kan eenvoudige vragen beantwoorden in een sollicitatiegesprek.',
    },
    '5266a720': {
      description: 'Ik kan zeggen of ik het met iemand eens ben en kort uitleggen waarom.',
    },
    '68bb7a27': { description: 'Ik kan over mijn dromen en doelen voor de toekomst praten.' },
    '498f8049': { description: 'Ik kan een gesprek gaande houden door zelf vragen te stellen.' },
    '46f2e746': {
      description: 'Ik kan vertellen over mijn familie en hoe goed we met elkaar overweg kunnen.',
    },
    d1784f20: { description: 'Ik kan een ervaring beschrijven en zeggen hoe ik me voelde.' },
    a838072b: {
      description: 'Ik kan uitleggen wat ik leuk vind aan mijn werk en wat ik zou veranderen.',
    },
    a2382106: { description: 'Ik kan een vriend advies geven over een alledaags probleem.' },
    eab8a839: {
      description: 'Ik kan beschrijven hoe mijn leven in de loop der jaren is veranderd.',
    },
    d8a7f71b: {
      description: 'Ik kan mijn klachten aan een arts beschrijven en naar de behandeling vragen.',
    },
    '2e3841b9': {
      description: 'Ik kan een woning bezichtigen en de verhuurder naar de details vragen.',
    },
    '28639b17': { description: 'Ik kan een bankrekening openen en naar de kosten vragen.' },
    '2ab001ac': {
      description: 'Ik kan telefonisch een technisch probleem aan de klantenservice uitleggen.',
    },
    a5a5e8b8: {
      description: 'Ik kan mijn geld terugvragen en uitleggen waarom ik niet tevreden ben.',
    },
    c70bd603: { description: 'Ik kan een monteur uitleggen wat er mis is met mijn auto.' },
    af70cbf6: {
      description: 'Ik kan inchecken op de luchthaven en vragen over mijn bagage beantwoorden.',
    },
    '5af7c5d6': { description: 'Ik kan een auto huren en vragen wat de verzekering dekt.' },
    '2ed670c9': {
      description:
        'Ik kan veelvoorkomende reisproblemen bespreken, zoals verloren bagage of vertraging.',
    },
    dbf5b8a3: {
      description:
        'Ik kan een gids gedetailleerde vragen stellen over een plek en de geschiedenis ervan.',
    },
    '8153b28f': {
      description: 'Ik kan bij de politie aangifte doen van diefstal en vragen beantwoorden.',
    },
    e79eca48: {
      description:
        'Ik kan om hulp vragen als ik in het buitenland met onbekende instanties te maken heb.',
    },
    '9b61f720': { description: 'Ik kan anderen naar hun mening vragen en daarop reageren.' },
    '9f023210': { description: 'Ik kan zeggen wat ik van een boek vind en uitleggen waarom.' },
    d82777b3: {
      description: 'Ik kan vertellen over mijn favoriete muziek en wat die voor me betekent.',
    },
    '71f0359b': { description: 'Ik kan een nieuwsbericht in mijn eigen woorden samenvatten.' },
    '66eea3ef': {
      description: 'Ik kan het leven in de stad vergelijken met dat op het platteland.',
    },
    '45179a8d': {
      description:
        'Ik kan een gezegde uit mijn taal uitleggen aan iemand die het nooit heeft gehoord.',
    },
    '668e4ed6': { description: 'Ik kan me aan een nieuw team voorstellen en mijn rol toelichten.' },
    f259ae73: {
      description: 'Ik kan mijn ervaring en sterke punten presenteren in een sollicitatiegesprek.',
    },
    b96fdd87: { description: 'Ik kan een collega stap voor stap een taak uitleggen.' },
    '990aab58': {
      description: 'Ik kan mijn baas om vrije dagen vragen en voorstellen wie mij kan vervangen.',
    },
    '03e4ade7': {
      description: 'Ik kan verslag doen van hoe een project loopt en waardoor het vertraagt.',
    },
    '6bc41c3d': {
      description: 'Ik kan in een vergadering voorstellen doen en op ideeën van anderen reageren.',
    },
    '9c7b40ad': { description: 'Ik kan me voorstellen wat ik zou doen als mijn leven anders was.' },
    '5973e63d': { description: 'Ik kan een vriend overhalen om iets nieuws te proberen.' },
    '5bb182cf': {
      description: 'Ik kan vakantiebestemmingen vergelijken en de voor- en nadelen bespreken.',
    },
    '5bd2ca78': {
      description: 'Ik kan een compromis vinden als een vriend en ik iets anders willen.',
    },
    '31a3b12b': {
      description: 'Ik kan een misverstand ophelderen en uitleggen wat ik echt bedoelde.',
    },
    f3fe5225: {
      description: 'Ik kan een langer verhaal vertellen en mijn luisteraars nieuwsgierig houden.',
    },
    '67f3d4ab': {
      description: 'Ik kan meedoen aan een levendige discussie over een vertrouwd onderwerp.',
    },
    e5b21fe5: { description: 'Ik kan iets omschrijven als ik niet weet hoe het heet.' },
    '7ce5989d': {
      description: 'Ik kan iemand beleefd onderbreken en daarna terugkeren naar het onderwerp.',
    },
    '1732c21d': {
      description: 'Ik kan me in een discussie makkelijker op het hoofdargument richten.',
    },
    cad3a9d9: { description: 'Ik kan uitleggen hoe een apparaat of proces werkt.' },
    cefed0ac: {
      description:
        'Ik kan uitgebreid over mijn vakgebied praten zonder dat mijn luisteraar afhaakt.',
    },
    '642c783f': { description: 'Ik kan bespreken hoe technologie ons dagelijks leven verandert.' },
    '05e3c2b6': {
      description: 'Ik kan de oorzaken en gevolgen van een probleem in mijn stad uitleggen.',
    },
    '901e26bd': {
      description:
        'Ik kan een klacht indienen en op een oplossing aandringen zonder onbeleefd te worden.',
    },
    b0d15d8f: {
      description: 'Ik kan de details van een huurcontract met mijn verhuurder bespreken.',
    },
    '0918950e': {
      description: 'Ik kan het alarmnummer bellen en de situatie nauwkeurig beschrijven.',
    },
    '2a551d3c': {
      description:
        "Ik kan een specialist vragen naar de risico's van een behandeling en de alternatieven.",
    },
    '94fba84e': { description: 'Ik kan bemiddelen als twee van mijn vrienden ruzie hebben.' },
    bca3c8fd: {
      description:
        'Ik kan mijn gedachten en meningen precies verwoorden, overtuigend argumenteren en op complexe argumenten van anderen reageren.',
    },
    '30538dff': {
      description: 'Ik kan beide kanten van een kwestie belichten voordat ik een standpunt inneem.',
    },
    '034f1fa1': {
      description: 'Ik kan er beleefd op wijzen dat een redenering zichzelf tegenspreekt.',
    },
    a3dcf4f7: {
      description:
        'Ik kan doorvragen om onduidelijkheden op te helderen of na te gaan of ik iets goed begrijp.',
    },
    c142f6bd: {
      description:
        'Ik kan in informele discussies argumenten geven voor een onderwerp dat me na aan het hart ligt.',
    },
    e8563343: {
      description:
        'Ik kan in een discussie van mening veranderen en zeggen wat me heeft overtuigd.',
    },
    c7b0c2a1: { description: 'Ik kan een vergadering leiden en samenvatten wat er is besloten.' },
    '392ca47e': {
      description: 'Ik kan een korte presentatie geven en er vragen over beantwoorden.',
    },
    e733e25a: {
      description: 'Ik kan over mijn salaris onderhandelen en goede redenen voor opslag geven.',
    },
    eb72fb3d: {
      description: 'Ik kan een Skype-interview houden met een mogelijke kandidaat voor een baan.',
    },
    '15962c1f': { description: 'Ik kan iemand opbellen en een tijdje een rol volhouden.' },
    f6303670: {
      description: 'Ik kan snel reageren als een gesprek een onverwachte wending neemt.',
    },
    '1d3f9c17': {
      description:
        'Ik kan een duidelijk standpunt innemen over een actueel onderwerp en het met voorbeelden onderbouwen.',
    },
    db9fc710: { description: 'Ik kan bespreken hoe de media beïnvloeden wat mensen denken.' },
    '039b1ccc': {
      description:
        'Ik kan uitleggen hoe het onderwijs in mijn land werkt en wat ik zou verbeteren.',
    },
    '61af4ba9': {
      description: 'Ik kan een ingewikkeld onderwerp zo uitleggen dat een beginner het begrijpt.',
    },
    '529b2c8d': {
      description:
        'Ik kan bespreken hoe werk gaat veranderen en wat dat voor mijn beroep betekent.',
    },
    '8b2ebbf7': {
      description:
        'Ik kan over een politieke kwestie debatteren en eerlijk blijven tegenover de andere kant.',
    },
    de93c7ff: {
      description:
        'Ik kan met een aannemer afspraken maken over het werk, de planning en de prijs.',
    },
    '675b05a5': {
      description: 'Ik kan de voorwaarden van een lening bespreken met een adviseur van de bank.',
    },
    '6ed32e14': {
      description:
        'Ik kan bezwaar maken tegen een rekening of boete en mijn redenen overtuigend toelichten.',
    },
    '54af1237': {
      description: 'Ik kan nauwkeurig verslag doen van een gebeurtenis waarvan ik getuige was.',
    },
    '14ecbac7': {
      description: 'Ik kan de details van een auto-ongeluk doorgeven aan een verzekeraar.',
    },
    c8a7fcf5: {
      description:
        'Ik kan een advocaat gerichte vragen stellen over een contract voordat ik het teken.',
    },
    ae196713: {
      description:
        'Ik kan een jongere collega adviseren hoe het werk beter kan zonder neerbuigend over te komen.',
    },
    d9432131: {
      description: 'Ik kan rustig op kritiek reageren en om concrete voorbeelden vragen.',
    },
    '777cb8bc': { description: 'Ik kan ironie herkennen en er met humor op reageren.' },
    f6abf433: { description: 'Ik kan over gevoelens en relaties praten in al hun nuances.' },
    '82dfced5': {
      description:
        'Ik kan de mening van een vriend op een respectvolle en logische manier in twijfel trekken.',
    },
    '596b4bfc': {
      description: 'Ik kan de ober in een restaurant om specifieke dieetinformatie vragen.',
    },
    '7abe6be3': { description: 'Ik kan een anekdote vertellen en de clou goed brengen.' },
    '8d20371b': {
      description:
        'Ik kan speculeren over de oorzaken van een gebeurtenis en zeggen hoe waarschijnlijk ze zijn.',
    },
    f184d2ee: {
      description: 'Ik kan een moreel dilemma bespreken en mijn beslissing verantwoorden.',
    },
    '415e0516': {
      description:
        'Ik kan een roman of toneelstuk interpreteren en bespreken wat de schrijver wilde zeggen.',
    },
    '9968b327': {
      description: 'Ik kan culturele verschillen bespreken zonder in stereotypen te vervallen.',
    },
    '004b2649': {
      description: 'Ik kan een idee aan investeerders presenteren en op hun twijfels ingaan.',
    },
    '40fc6a63': {
      description: 'Ik kan mijn manier van spreken aanpassen aan de persoon en de gelegenheid.',
    },
    '35181f4b': {
      description: 'Ik kan op een feest een toost uitbrengen of een korte toespraak houden.',
    },
    '33110b83': {
      description: 'Ik kan uitdrukkingen en woordspelingen op een natuurlijke manier gebruiken.',
    },
    '6d0e2c53': {
      description:
        'Ik kan een vriend die het moeilijk heeft troosten met lieve en meelevende woorden.',
    },
    e2bf8741: {
      description: 'Ik kan de gezondheidsproblemen van mijn huisdier met de dierenarts bespreken.',
    },
  },
};
