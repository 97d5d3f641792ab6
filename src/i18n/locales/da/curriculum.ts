/** Levels, packs and skills in Danish. */
export default {
  levels: {
    A1: {
      title: 'Nybegynder',
      description: 'Beherske grundlæggende ord og sætninger relateret til personlige oplysninger.',
    },
    A2: {
      title: 'Lærende',
      description: 'Sikker på enkle sætninger, mindre afhængig af gentagelser.',
    },
    A3: {
      title: 'Videregående Lærende',
      description:
        'I stand til at begå sig i dagligdags situationer, basale sætninger, samtale starter.',
    },
    B1: {
      title: 'Kompetent',
      description: 'Diskuterer let familie, arbejde, rejser; fører enkle samtaler.',
    },
    B2: {
      title: 'Avanceret Kompetent',
      description: 'Aktiv i velkendte emner; kompetent med mindre almindeligt ordforråd.',
    },
    B3: {
      title: 'Dygtig',
      description:
        'Udtrykker klare synspunkter om generelle emner; flydende med lejlighedsvise pauser.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Nybegynder 1' },
      1: { title: 'Nybegynder 2' },
      2: { title: 'Nybegynder 3' },
      3: { title: 'Nybegynder 4' },
      4: { title: 'Nybegynder 5' },
    },
    A2: {
      0: { title: 'Lærende 1' },
      1: { title: 'Lærende 2' },
      2: { title: 'Lærende 3' },
      3: { title: 'Lærende 4' },
      4: { title: 'Lærende 5' },
      5: { title: 'Lærende 6' },
    },
    A3: {
      0: { title: 'Videregående Lærende 1' },
      1: { title: 'Videregående Lærende 2' },
      2: { title: 'Videregående Lærende 3' },
      3: { title: 'Videregående Lærende 4' },
      4: { title: 'Videregående Lærende 5' },
    },
    B1: {
      0: { title: 'Kompetent 1' },
      1: { title: 'Kompetent 2' },
      2: { title: 'Kompetent 3' },
      3: { title: 'Kompetent 4' },
      4: { title: 'Kompetent 5' },
      5: { title: 'Kompetent 6' },
    },
    B2: {
      0: { title: 'Avanceret Kompetent 1' },
      1: { title: 'Avanceret Kompetent 2' },
      2: { title: 'Avanceret Kompetent 3' },
      3: { title: 'Avanceret Kompetent 4' },
      4: { title: 'Avanceret Kompetent 5' },
    },
    B3: {
      0: { title: 'Dygtig 1' },
      1: { title: 'Dygtig 2' },
      2: { title: 'Dygtig 3' },
      3: { title: 'Dygtig 4' },
      4: { title: 'Dygtig 5' },
    },
  },
  skills: {
    11469342: { description: 'Jeg kan bestille en kop kaffe eller te på en café.' },
    23742529: { description: 'Jeg kan forklare et enkelt problem med min telefon eller computer.' },
    50150356: {
      description: 'Jeg kan diskutere, hvad vi hver især kan gøre for at beskytte miljøet.',
    },
    52290641: { description: 'Jeg kan anbefale en serie og sige, hvem den passer til.' },
    63246768: {
      description: 'Jeg kan diskutere fordele og risici ved en kur eller en træningstrend.',
    },
    75719813: { description: 'Jeg kan forhandle om en brugt bils pris og stand.' },
    '4832d490': { description: 'Jeg kan forstå og bruge enkle udtryk.' },
    a68eefcc: { description: 'Jeg kan forstå enkle hilsner.' },
    dc9a66cd: { description: 'Jeg kan præsentere mig for nogen.' },
    a9053500: { description: 'Jeg kan sige, hvilket land jeg kommer fra.' },
    '1cfef464': { description: 'Jeg kan sige, hvilke sprog jeg taler.' },
    b58eb0fd: { description: 'Jeg kan sige farvel og ønske nogen en god dag.' },
    '8d5556d7': {
      description:
        'Jeg kan sige til, når jeg ikke forstår et ord eller et skilt, og bede om en forklaring.',
    },
    '1b695fe7': { description: 'Jeg kan bede nogen om at tale langsommere eller gentage noget.' },
    '4e6951e4': { description: 'Jeg kan forstå enkle spørgsmål om mig selv.' },
    aa718724: { description: 'Jeg kan spørge om nogens navn, og hvordan det staves.' },
    '255b14ad': { description: 'Jeg kan sige, hvor gammel jeg er, og hvornår jeg har fødselsdag.' },
    '30efc567': { description: 'Jeg kan sige, hvem der er i min familie.' },
    '531228b8': { description: 'Jeg kan bede om et telefonnummer og oplyse mit eget.' },
    e098a116: { description: 'Jeg kan spørge om og sige, hvad klokken er.' },
    c2f0ee72: { description: 'Jeg kan nævne ugedagene og sige, hvilken dag det er.' },
    ad4abafa: { description: 'Jeg kan sige, hvad jeg kan lide og ikke kan lide.' },
    '89735f69': { description: 'Jeg kan spørge, hvad noget koster.' },
    c3f47f98: { description: 'Jeg kan spørge nogen om vej.' },
    '5f866871': { description: 'Jeg kan give en enkel vejvisning til nogen, der er faret vild.' },
    dd9a6b4b: { description: 'Jeg kan spørge, hvor toilettet er, og forstå svaret.' },
    b6e187f9: { description: 'Jeg kan købe en billet til bussen eller toget.' },
    '3cab7823': { description: 'Jeg kan bestille et måltid på en restaurant.' },
    fb238d7f: { description: 'Jeg kan bede om regningen og betale for min mad.' },
    '5ef93069': { description: 'Jeg kan spørge en ven om hans eller hendes velbefindende.' },
    acc1239b: { description: 'Jeg kan sige, hvad jeg arbejder med, eller hvad jeg studerer.' },
    '2cf0d0e0': { description: 'Jeg kan sige, hvordan vejret er.' },
    c90499fe: { description: 'Jeg kan sige, at jeg er sulten, tørstig eller træt.' },
    '8c92e69b': { description: 'Jeg kan klare enkle køb, for eksempel af en biografbillet.' },
    '788692ad': {
      description: 'Jeg kan fortælle med få enkle sætninger, hvad jeg laver hver dag.',
    },
    '548c80c7': { description: 'Jeg kan fortælle om mine hobbyer med enkle sætninger.' },
    '0671e230': { description: 'Jeg kan beskrive, hvordan en person ser ud.' },
    '133ab991': { description: 'Jeg kan sige, hvor tit jeg gør noget.' },
    '8bf40335': { description: 'Jeg kan udtrykke enkle meninger.' },
    ed57feb9: { description: 'Jeg kan sige, hvorfor jeg kan lide en sang, en film eller en bog.' },
    '51583b26': { description: 'Jeg kan invitere nogen til at lave noget sammen med mig.' },
    '5bc7fef0': { description: 'Jeg kan bestille et hotelværelse og spørge om faciliteterne.' },
    '57fb7d23': { description: 'Jeg kan spørge om priser og tale om dem.' },
    '7b8ce6da': { description: 'Jeg kan købe tøj og bede om en anden størrelse eller farve.' },
    '8d149e76': { description: 'Jeg kan spørge, hvornår mit tog går, og hvor jeg skal skifte.' },
    ce055423: { description: 'Jeg kan fortælle en taxachauffør, hvor jeg skal hen.' },
    '094cfa8d': { description: 'Jeg kan sige, at noget på mit hotelværelse ikke virker.' },
    c16a3381: { description: 'Jeg kan beskrive rummene og møblerne i mit hjem.' },
    '2f1f01e3': { description: 'Jeg kan fortælle om mit kæledyr eller om et dyr, jeg kan lide.' },
    eee2d940: { description: 'Jeg kan svare på enkle spørgsmål i en uformel samtale.' },
    '3327f72a': { description: 'Jeg kan forklare, hvor mit hjem ligger.' },
    '9d3d964d': { description: 'Jeg kan aftale tid og sted for at mødes med nogen.' },
    ffdee49a: { description: 'Jeg kan spørge til menuen på en restaurant.' },
    cd8bd813: { description: 'Jeg kan takke nogen for en gave og sige, hvorfor jeg kan lide den.' },
    f99d2650: { description: 'Jeg kan undskylde for en lille fejl.' },
    '0beb8c74': { description: 'Jeg kan give og tage imod komplimenter.' },
    '370070c0': { description: 'Jeg kan ønske nogen tillykke og alt godt.' },
    '3bd90566': { description: 'Jeg kan sige ja til en invitation eller høfligt afslå den.' },
    '046eaec7': { description: 'Jeg kan fortælle nogen, hvad jeg lavede i går.' },
    d361091a: { description: 'Jeg kan fortælle om mine planer for de næste par dage.' },
    '3e44dd01': { description: 'Jeg kan beskrive en typisk dag på arbejdet eller i skolen.' },
    '892e74f3': { description: 'Jeg kan spørge en kollega om deres weekendplaner.' },
    '2e580f84': {
      description: 'Jeg kan bede en kollega eller en klassekammerat om hjælp til en opgave.',
    },
    '83f3dcd0': { description: 'Jeg kan lægge en kort telefonbesked til nogen.' },
    d889ed67: { description: 'Jeg kan fortælle en læge eller en apoteker, hvor det gør ondt.' },
    ee4cde37: { description: 'Jeg kan bestille tid og sige, hvilken dag der passer mig.' },
    ad025dfa: { description: 'Jeg kan sende en pakke og spørge, hvor lang tid det tager.' },
    c2ca2497: {
      description: 'Jeg kan returnere en vare i en butik og sige, hvad der er galt med den.',
    },
    a4ddb989: { description: 'Jeg kan forklare, hvordan man laver en enkel ret.' },
    '40a58931': { description: 'Jeg kan sammenligne to ting og sige, hvilken jeg foretrækker.' },
    '99b2a27a': { description: 'Jeg kan fortælle om min seneste ferie.' },
    '385b8978': { description: 'Jeg kan beskrive, hvordan min bedste ven er.' },
    '2c3da953': { description: 'Jeg kan anbefale en ret fra mit land og sige, hvad der er i den.' },
    f48463a8: { description: 'Jeg kan starte en samtale med nogen, jeg ikke kender.' },
    '396e7d85': {
      description: 'Jeg kan fortælle om min barndom og det sted, hvor jeg voksede op.',
    },
    c10c06de: { description: 'Jeg kan lære en ny nabo at kende og spørge til kvarteret.' },
    '14d05332': { description: 'Jeg kan tilbyde nogen min hjælp og sige, hvad jeg kan gøre.' },
    bc5d76d3: { description: 'Jeg kan aflyse eller flytte en aftale og give en grund.' },
    '100f7227': { description: 'Jeg kan fortælle nogen, hvorfor jeg kom for sent.' },
    eaed287a: { description: 'Jeg kan melde noget bortkommet og beskrive det.' },
    '483bcb8c': { description: 'Jeg kan klage høfligt over et måltid eller en service.' },
    '6ff17643': { description: 'Jeg kan beskrive et sted, jeg har besøgt, og hvad jeg så der.' },
    e4037df1: { description: 'Jeg kan bede om tips til, hvad man kan se og lave i en by.' },
    '410001fa': { description: 'Jeg kan forklare en længere rute med flere trin og kendemærker.' },
    fc0c208b: { description: 'Jeg kan sammenligne forskellige måder at rejse på og vælge en.' },
    '1cd9aeae': {
      description: 'Jeg kan fortælle om en højtid i mit land, og hvordan vi fejrer den.',
    },
    ce521e9a: { description: 'Jeg kan give oplysninger om den by, jeg bor i.' },
    b0b1915c: { description: 'Jeg kan beskrive handlingen i en film, jeg har set for nylig.' },
    ad857d83: { description: 'Jeg kan fortælle en kort historie om noget sjovt, jeg har oplevet.' },
    f5ddd36a: { description: 'Jeg kan fortælle, hvad jeg gør for at holde mig sund og i form.' },
    '6274c0ff': { description: 'Jeg kan drøfte planer for en ferie eller en udflugt.' },
    dc36c9c7: { description: 'Jeg kan planlægge en fest med venner og aftale, hvem der gør hvad.' },
    '4afd901c': { description: 'Jeg kan beskrive mine arbejdsopgaver eller de fag, jeg læser.' },
    '713534cf': { description: 'Jeg kan fortælle om min skoletid, og hvad jeg lærte.' },
    '38bde7a2': { description: 'Jeg kan svare på enkle spørgsmål til en jobsamtale.' },
    '5266a720': {
      description: 'Jeg kan erklære mig enig eller uenig med nogen og kort begrunde det.',
    },
    '68bb7a27': { description: 'Jeg kan fortælle om mine drømme og mål for fremtiden.' },
    '498f8049': { description: 'Jeg kan holde en samtale i gang med mine egne spørgsmål.' },
    '46f2e746': {
      description: 'Jeg kan fortælle om min familie, og hvordan vi kommer ud af det sammen.',
    },
    d1784f20: { description: 'Jeg kan beskrive en oplevelse og sige, hvordan jeg havde det.' },
    a838072b: {
      description: 'Jeg kan forklare, hvad jeg holder af ved mit arbejde, og hvad jeg ville ændre.',
    },
    a2382106: { description: 'Jeg kan give en ven råd om et hverdagsproblem.' },
    eab8a839: { description: 'Jeg kan beskrive, hvordan mit liv har ændret sig gennem årene.' },
    d8a7f71b: {
      description: 'Jeg kan beskrive mine symptomer for en læge og spørge til behandlingen.',
    },
    '2e3841b9': { description: 'Jeg kan se på en lejlighed og spørge udlejeren om detaljerne.' },
    '28639b17': { description: 'Jeg kan oprette en bankkonto og spørge om gebyrerne.' },
    '2ab001ac': {
      description: 'Jeg kan beskrive et teknisk problem for kundeservice i telefonen.',
    },
    a5a5e8b8: {
      description: 'Jeg kan bede om at få pengene tilbage og forklare, hvorfor jeg er utilfreds.',
    },
    c70bd603: { description: 'Jeg kan forklare en mekaniker, hvad der er galt med min bil.' },
    af70cbf6: {
      description: 'Jeg kan tjekke ind i lufthavnen og svare på spørgsmål om min bagage.',
    },
    '5af7c5d6': { description: 'Jeg kan leje en bil og spørge, hvad forsikringen dækker.' },
    '2ed670c9': {
      description:
        'Jeg kan tale om almindelige rejseproblemer som mistet bagage eller forsinkelser.',
    },
    dbf5b8a3: {
      description: 'Jeg kan stille en guide detaljerede spørgsmål om et sted og dets historie.',
    },
    '8153b28f': {
      description: 'Jeg kan anmelde et tyveri til politiet og svare på deres spørgsmål.',
    },
    e79eca48: {
      description: 'Jeg kan bede om hjælp, når jeg har med ukendte myndigheder at gøre i udlandet.',
    },
    '9b61f720': { description: 'Jeg kan spørge andre om deres mening og svare på den.' },
    '9f023210': { description: 'Jeg kan sige, hvad jeg synes om en bog, og forklare hvorfor.' },
    d82777b3: {
      description: 'Jeg kan fortælle om den musik, jeg elsker, og hvad den betyder for mig.',
    },
    '71f0359b': { description: 'Jeg kan opsummere en nyhed med mine egne ord.' },
    '66eea3ef': { description: 'Jeg kan sammenligne livet i byen med livet på landet.' },
    '45179a8d': {
      description: 'Jeg kan forklare en talemåde fra mit sprog for nogen, der aldrig har hørt den.',
    },
    '668e4ed6': { description: 'Jeg kan præsentere mig selv og min rolle for et nyt team.' },
    f259ae73: { description: 'Jeg kan præsentere min erfaring og mine styrker til en jobsamtale.' },
    b96fdd87: { description: 'Jeg kan forklare en opgave for en kollega trin for trin.' },
    '990aab58': {
      description: 'Jeg kan bede min chef om fri og foreslå, hvem der kan tage over for mig.',
    },
    '03e4ade7': {
      description: 'Jeg kan fortælle, hvordan et projekt går, og hvad der forsinker det.',
    },
    '6bc41c3d': { description: 'Jeg kan komme med forslag på et møde og reagere på andres idéer.' },
    '9c7b40ad': {
      description: 'Jeg kan forestille mig, hvad jeg ville gøre, hvis mit liv var anderledes.',
    },
    '5973e63d': { description: 'Jeg kan overtale en ven til at prøve noget nyt.' },
    '5bb182cf': {
      description:
        'Jeg kan sammenligne forskellige feriemål og diskutere deres fordele og ulemper.',
    },
    '5bd2ca78': {
      description: 'Jeg kan finde et kompromis, når en ven og jeg vil noget forskelligt.',
    },
    '31a3b12b': {
      description: 'Jeg kan opklare en misforståelse og forklare, hvad jeg egentlig mente.',
    },
    f3fe5225: {
      description: 'Jeg kan fortælle en længere historie og holde mine tilhørere nysgerrige.',
    },
    '67f3d4ab': { description: 'Jeg kan deltage i en livlig diskussion om et velkendt emne.' },
    e5b21fe5: {
      description: 'Jeg kan beskrive en ting med andre ord, når jeg ikke ved, hvad den hedder.',
    },
    '7ce5989d': {
      description: 'Jeg kan afbryde nogen høfligt og derefter vende tilbage til emnet.',
    },
    '1732c21d': { description: 'Jeg kan lettere fokusere på hovedargumentet i en diskussion.' },
    cad3a9d9: { description: 'Jeg kan forklare, hvordan et apparat eller en proces fungerer.' },
    cefed0ac: { description: 'Jeg kan tale indgående om mit fag uden at tabe den, der lytter.' },
    '642c783f': { description: 'Jeg kan diskutere, hvordan teknologien ændrer vores hverdag.' },
    '05e3c2b6': {
      description: 'Jeg kan forklare årsagerne til og følgerne af et problem i min by.',
    },
    '901e26bd': { description: 'Jeg kan klage og insistere på en løsning uden at blive uhøflig.' },
    b0d15d8f: { description: 'Jeg kan drøfte detaljerne i en lejekontrakt med min udlejer.' },
    '0918950e': { description: 'Jeg kan foretage et nødopkald og beskrive situationen præcist.' },
    '2a551d3c': {
      description: 'Jeg kan spørge en speciallæge om risici ved og alternativer til en behandling.',
    },
    '94fba84e': { description: 'Jeg kan mægle, når to af mine venner er blevet uvenner.' },
    bca3c8fd: {
      description:
        'Jeg kan udtrykke mine tanker og meninger præcist, argumentere overbevisende og svare på andres komplekse argumenter.',
    },
    '30538dff': { description: 'Jeg kan fremlægge begge sider af en sag, før jeg tager stilling.' },
    '034f1fa1': { description: 'Jeg kan høfligt påpege, at et argument modsiger sig selv.' },
    a3dcf4f7: {
      description:
        'Jeg kan stille opfølgende spørgsmål for at fjerne uklarheder eller sikre mig, at jeg har forstået.',
    },
    c142f6bd: {
      description: 'Jeg kan argumentere for et emne, jeg brænder for, i uformelle diskussioner.',
    },
    e8563343: {
      description: 'Jeg kan skifte mening i en diskussion og sige, hvad der overbeviste mig.',
    },
    c7b0c2a1: { description: 'Jeg kan lede et møde og opsummere, hvad der blev besluttet.' },
    '392ca47e': { description: 'Jeg kan holde et kort oplæg og svare på spørgsmål om det.' },
    e733e25a: {
      description: 'Jeg kan forhandle min løn og give gode grunde til en lønforhøjelse.',
    },
    eb72fb3d: { description: 'Jeg kan interviewe en mulig jobkandidat over Skype.' },
    '15962c1f': { description: 'Jeg kan foretage et opkald og spille en rolle et stykke tid.' },
    f6303670: { description: 'Jeg kan reagere hurtigt, når en samtale tager en uventet drejning.' },
    '1d3f9c17': {
      description:
        'Jeg kan tage klar stilling til et aktuelt emne og underbygge den med eksempler.',
    },
    db9fc710: { description: 'Jeg kan diskutere, hvordan medierne påvirker folks holdninger.' },
    '039b1ccc': {
      description:
        'Jeg kan forklare, hvordan skolerne fungerer i mit land, og hvad jeg ville forbedre.',
    },
    '61af4ba9': {
      description: 'Jeg kan forklare et kompliceret emne, så en begynder forstår det.',
    },
    '529b2c8d': {
      description:
        'Jeg kan diskutere, hvordan arbejdslivet vil ændre sig, og hvad det betyder for mit fag.',
    },
    '8b2ebbf7': {
      description: 'Jeg kan debattere et politisk spørgsmål og være fair over for modparten.',
    },
    de93c7ff: {
      description: 'Jeg kan blive enig med en håndværker om arbejdet, tidsplanen og prisen.',
    },
    '675b05a5': { description: 'Jeg kan drøfte vilkårene for et lån med en bankrådgiver.' },
    '6ed32e14': {
      description:
        'Jeg kan gøre indsigelse mod en regning eller en bøde og fremlægge mine grunde overbevisende.',
    },
    '54af1237': {
      description: 'Jeg kan give en præcis beskrivelse af en hændelse, jeg var vidne til.',
    },
    '14ecbac7': {
      description: 'Jeg kan forklare detaljerne i en bilulykke for en forsikringsagent.',
    },
    c8a7fcf5: {
      description:
        'Jeg kan stille en advokat præcise spørgsmål om en kontrakt, før jeg skriver under.',
    },
    ae196713: {
      description:
        'Jeg kan rådgive en yngre kollega om, hvordan han eller hun kan forbedre sit arbejde uden at virke nedladende.',
    },
    d9432131: { description: 'Jeg kan reagere roligt på kritik og bede om konkrete eksempler.' },
    '777cb8bc': { description: 'Jeg kan genkende ironi og svare på den med humor.' },
    f6abf433: { description: 'Jeg kan tale om følelser og forhold i alle deres nuancer.' },
    '82dfced5': {
      description: 'Jeg kan udfordre en vens mening på en respektfuld og logisk måde.',
    },
    '596b4bfc': {
      description: 'Jeg kan bede tjeneren på en restaurant om specifikke kostoplysninger.',
    },
    '7abe6be3': { description: 'Jeg kan fortælle en anekdote, så pointen sidder.' },
    '8d20371b': {
      description:
        'Jeg kan gisne om årsagerne til en begivenhed og sige, hvor sandsynlige de hver især er.',
    },
    f184d2ee: { description: 'Jeg kan diskutere et moralsk dilemma og begrunde min beslutning.' },
    '415e0516': {
      description:
        'Jeg kan fortolke en roman eller et skuespil og diskutere, hvad forfatteren ville sige.',
    },
    '9968b327': { description: 'Jeg kan diskutere kulturforskelle uden at ty til stereotyper.' },
    '004b2649': {
      description: 'Jeg kan præsentere en idé for investorer og svare på deres tvivl.',
    },
    '40fc6a63': {
      description: 'Jeg kan tilpasse min måde at tale på til personen og anledningen.',
    },
    '35181f4b': { description: 'Jeg kan udbringe en skål eller holde en kort tale ved en fest.' },
    '33110b83': { description: 'Jeg kan bruge talemåder og ordspil, så de lyder naturligt.' },
    '6d0e2c53': {
      description: 'Jeg kan trøste en ven, der har det svært, med venlige og medfølende ord.',
    },
    e2bf8741: { description: 'Jeg kan diskutere mit kæledyrs helbredsproblemer med dyrlægen.' },
  },
};
