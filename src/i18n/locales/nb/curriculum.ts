/** Levels, packs and skills in Norwegian Bokmål. */
export default {
  levels: {
    A1: {
      title: 'Nybegynner',
      description: 'Beherske grunnleggende ord og uttrykk knyttet til personlige opplysninger.',
    },
    A2: {
      title: 'Lærling',
      description: 'Trygg på enkle setninger, mindre avhengig av repetisjon.',
    },
    A3: {
      title: 'Erfaren Lærling',
      description:
        'Klarer seg i dagligdagse situasjoner, grunnleggende setninger, starter en samtale.',
    },
    B1: {
      title: 'Kompetent',
      description: 'Har lett for å snakke om familie, jobb og reiser, og kan føre enkle samtaler.',
    },
    B2: {
      title: 'Svært kompetent',
      description: 'Aktiv i kjente emner; kompetent med mindre vanlig ordforråd.',
    },
    B3: {
      title: 'Dyktig',
      description: 'Uttrykker klare synspunkter på generelle emner; flytende med noen pauser.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Nybegynner 1' },
      1: { title: 'Nybegynner 2' },
      2: { title: 'Nybegynner 3' },
      3: { title: 'Nybegynner 4' },
      4: { title: 'Nybegynner 5' },
    },
    A2: {
      0: { title: 'Lærling 1' },
      1: { title: 'Lærling 2' },
      2: { title: 'Lærling 3' },
      3: { title: 'Lærling 4' },
      4: { title: 'Lærling 5' },
      5: { title: 'Lærling 6' },
    },
    A3: {
      0: { title: 'Erfaren Lærling 1' },
      1: { title: 'Erfaren Lærling 2' },
      2: { title: 'Erfaren Lærling 3' },
      3: { title: 'Erfaren Lærling 4' },
      4: { title: 'Erfaren Lærling 5' },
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
      0: { title: 'Svært kompetent 1' },
      1: { title: 'Svært kompetent 2' },
      2: { title: 'Svært kompetent 3' },
      3: { title: 'Svært kompetent 4' },
      4: { title: 'Svært kompetent 5' },
    },
    B3: {
      0: { title: 'Dyktig 1' },
      1: { title: 'Dyktig 2' },
      2: { title: 'Dyktig 3' },
      3: { title: 'Dyktig 4' },
      4: { title: 'Dyktig 5' },
    },
  },
  skills: {
    11469342: { description: 'Jeg kan bestille en kaffe eller en te på kafé.' },
    23742529: {
      description: 'Jeg kan forklare et enkelt problem med telefonen eller datamaskinen min.',
    },
    50150356: { description: 'Jeg kan diskutere hva hver av oss kan gjøre for å verne miljøet.' },
    52290641: { description: 'Jeg kan anbefale en TV-serie og si hvem den passer for.' },
    63246768: {
      description: 'Jeg kan diskutere fordeler og risiko ved en diett eller en treningstrend.',
    },
    75719813: { description: 'Jeg kan forhandle om prisen på og tilstanden til en bruktbil.' },
    '4832d490': { description: 'Jeg kan forstå og bruke enkle uttrykk.' },
    a68eefcc: { description: 'Jeg kan forstå enkle hilsener.' },
    dc9a66cd: { description: 'Jeg kan presentere meg for noen.' },
    a9053500: { description: 'Jeg kan si hvilket land jeg kommer fra.' },
    '1cfef464': { description: 'Jeg kan si hvilke språk jeg snakker.' },
    b58eb0fd: { description: 'Jeg kan si ha det og ønske noen en fin dag.' },
    '8d5556d7': {
      description:
        'Jeg kan si fra hvis jeg ikke forstår et ord eller et skilt, og be om en forklaring.',
    },
    '1b695fe7': { description: 'Jeg kan be noen om å snakke saktere eller gjenta noe.' },
    '4e6951e4': { description: 'Jeg kan forstå enkle spørsmål om meg selv.' },
    aa718724: { description: 'Jeg kan spørre hva noen heter, og hvordan det staves.' },
    '255b14ad': { description: 'Jeg kan si hvor gammel jeg er, og når jeg har bursdag.' },
    '30efc567': { description: 'Jeg kan fortelle hvem som er i familien min.' },
    '531228b8': { description: 'Jeg kan be om et telefonnummer og oppgi mitt eget.' },
    e098a116: { description: 'Jeg kan spørre om og si hva klokken er.' },
    c2f0ee72: { description: 'Jeg kan nevne ukedagene og si hvilken dag det er.' },
    ad4abafa: { description: 'Jeg kan si hva jeg liker og ikke liker.' },
    '89735f69': { description: 'Jeg kan spørre hva noe koster.' },
    c3f47f98: { description: 'Jeg kan spørre noen om veien.' },
    '5f866871': {
      description: 'Jeg kan gi en enkel veibeskrivelse til noen som har gått seg bort.',
    },
    dd9a6b4b: { description: 'Jeg kan spørre hvor toalettet er, og forstå svaret.' },
    b6e187f9: { description: 'Jeg kan kjøpe en buss- eller togbillett.' },
    '3cab7823': { description: 'Jeg kan bestille et måltid på restaurant.' },
    fb238d7f: { description: 'Jeg kan be om regningen og betale for maten.' },
    '5ef93069': { description: 'Jeg kan spørre en venn hvordan de har det.' },
    acc1239b: { description: 'Jeg kan si hva jeg jobber med eller studerer.' },
    '2cf0d0e0': { description: 'Jeg kan si hvordan været er.' },
    c90499fe: { description: 'Jeg kan si at jeg er sulten, tørst eller trøtt.' },
    '8c92e69b': { description: 'Jeg kan klare enkle kjøp, for eksempel av en kinobillett.' },
    '788692ad': { description: 'Jeg kan fortelle med noen enkle setninger hva jeg gjør hver dag.' },
    '548c80c7': { description: 'Jeg kan snakke om hobbyene mine med enkle setninger.' },
    '0671e230': { description: 'Jeg kan beskrive hvordan en person ser ut.' },
    '133ab991': { description: 'Jeg kan si hvor ofte jeg gjør noe.' },
    '8bf40335': { description: 'Jeg kan uttrykke enkle meninger.' },
    ed57feb9: { description: 'Jeg kan si hvorfor jeg liker en sang, en film eller en bok.' },
    '51583b26': { description: 'Jeg kan invitere noen til å gjøre noe sammen med meg.' },
    '5bc7fef0': { description: 'Jeg kan bestille et hotellrom og spørre om fasilitetene.' },
    '57fb7d23': { description: 'Jeg kan spørre om priser og diskutere dem.' },
    '7b8ce6da': { description: 'Jeg kan kjøpe klær og be om en annen størrelse eller farge.' },
    '8d149e76': { description: 'Jeg kan spørre når toget mitt går, og hvor jeg må bytte.' },
    ce055423: { description: 'Jeg kan fortelle en drosjesjåfør hvor jeg skal.' },
    '094cfa8d': { description: 'Jeg kan si at noe på hotellrommet mitt ikke virker.' },
    c16a3381: { description: 'Jeg kan beskrive rommene og møblene hjemme hos meg.' },
    '2f1f01e3': { description: 'Jeg kan snakke om kjæledyret mitt eller et dyr jeg liker.' },
    eee2d940: { description: 'Jeg kan svare på enkle spørsmål i en uformell samtale.' },
    '3327f72a': { description: 'Jeg kan forklare hvor hjemmet mitt ligger.' },
    '9d3d964d': { description: 'Jeg kan avtale tid og sted for å møte noen.' },
    ffdee49a: { description: 'Jeg kan spørre om menyen på en restaurant.' },
    cd8bd813: { description: 'Jeg kan takke for en gave og si hvorfor jeg liker den.' },
    f99d2650: { description: 'Jeg kan be om unnskyldning for en liten feil.' },
    '0beb8c74': { description: 'Jeg kan gi og ta imot komplimenter.' },
    '370070c0': { description: 'Jeg kan gratulere noen og ønske dem alt godt.' },
    '3bd90566': { description: 'Jeg kan takke ja til en invitasjon eller høflig takke nei.' },
    '046eaec7': { description: 'Jeg kan fortelle hva jeg gjorde i går.' },
    d361091a: { description: 'Jeg kan snakke om planene mine for de neste dagene.' },
    '3e44dd01': { description: 'Jeg kan beskrive en vanlig dag på jobb eller skole.' },
    '892e74f3': { description: 'Jeg kan spørre en kollega om helgeplanene deres.' },
    '2e580f84': {
      description: 'Jeg kan be en kollega eller klassekamerat om hjelp med en oppgave.',
    },
    '83f3dcd0': { description: 'Jeg kan legge igjen en kort beskjed på telefonen.' },
    d889ed67: { description: 'Jeg kan fortelle en lege eller farmasøyt hvor det gjør vondt.' },
    ee4cde37: { description: 'Jeg kan bestille time og si hvilken dag som passer meg.' },
    ad025dfa: { description: 'Jeg kan sende en pakke og spørre hvor lang tid det tar.' },
    c2ca2497: {
      description: 'Jeg kan levere tilbake en vare i butikken og si hva som er galt med den.',
    },
    a4ddb989: { description: 'Jeg kan forklare hvordan man lager en enkel rett.' },
    '40a58931': { description: 'Jeg kan sammenligne to ting og si hvilken jeg foretrekker.' },
    '99b2a27a': { description: 'Jeg kan fortelle om den siste ferien min.' },
    '385b8978': { description: 'Jeg kan beskrive hvordan bestevennen min er.' },
    '2c3da953': {
      description: 'Jeg kan anbefale en rett fra hjemlandet mitt og si hva den inneholder.',
    },
    f48463a8: { description: 'Jeg kan starte en samtale med noen jeg ikke kjenner.' },
    '396e7d85': { description: 'Jeg kan fortelle om barndommen min og stedet der jeg vokste opp.' },
    c10c06de: { description: 'Jeg kan bli kjent med en ny nabo og spørre om nabolaget.' },
    '14d05332': { description: 'Jeg kan tilby noen hjelp og si hva jeg kan gjøre for dem.' },
    bc5d76d3: { description: 'Jeg kan avlyse eller flytte en avtale og oppgi en grunn.' },
    '100f7227': { description: 'Jeg kan fortelle hvorfor jeg kom for sent.' },
    eaed287a: { description: 'Jeg kan melde fra om noe jeg har mistet, og beskrive det.' },
    '483bcb8c': { description: 'Jeg kan klage høflig på et måltid eller en tjeneste.' },
    '6ff17643': { description: 'Jeg kan beskrive et sted jeg har besøkt, og hva jeg så der.' },
    e4037df1: { description: 'Jeg kan be om tips til hva man kan se og gjøre i en by.' },
    '410001fa': { description: 'Jeg kan forklare en lengre vei med flere trinn og landemerker.' },
    fc0c208b: { description: 'Jeg kan sammenligne ulike måter å reise på og velge én.' },
    '1cd9aeae': {
      description: 'Jeg kan fortelle om en høytid i hjemlandet mitt og hvordan vi feirer den.',
    },
    ce521e9a: { description: 'Jeg kan gi informasjon om byen jeg bor i.' },
    b0b1915c: { description: 'Jeg kan beskrive handlingen i en film jeg nylig har sett.' },
    ad857d83: { description: 'Jeg kan fortelle en kort historie om noe morsomt jeg har opplevd.' },
    f5ddd36a: { description: 'Jeg kan snakke om hva jeg gjør for å holde meg frisk og i form.' },
    '6274c0ff': { description: 'Jeg kan diskutere planer for en ferie eller en ferietur.' },
    dc36c9c7: { description: 'Jeg kan planlegge en fest med venner og avtale hvem som gjør hva.' },
    '4afd901c': {
      description: 'Jeg kan beskrive arbeidsoppgavene mine eller fagene jeg studerer.',
    },
    '713534cf': { description: 'Jeg kan fortelle om skoletiden min og hva jeg lærte.' },
    '38bde7a2': { description: 'Jeg kan svare på enkle spørsmål i et jobbintervju.' },
    '5266a720': {
      description: 'Jeg kan si meg enig eller uenig med noen og gi en kort begrunnelse.',
    },
    '68bb7a27': { description: 'Jeg kan snakke om mine drømmer og mål for fremtiden.' },
    '498f8049': { description: 'Jeg kan holde en samtale i gang med mine egne spørsmål.' },
    '46f2e746': { description: 'Jeg kan snakke om familien min og hvor godt vi kommer overens.' },
    d1784f20: { description: 'Jeg kan beskrive en opplevelse og si hva jeg følte.' },
    a838072b: {
      description: 'Jeg kan forklare hva jeg liker ved jobben min, og hva jeg ville endret.',
    },
    a2382106: { description: 'Jeg kan gi en venn råd om et hverdagslig problem.' },
    eab8a839: { description: 'Jeg kan beskrive hvordan livet mitt har endret seg gjennom årene.' },
    d8a7f71b: {
      description: 'Jeg kan beskrive symptomene mine for en lege og spørre om behandlingen.',
    },
    '2e3841b9': { description: 'Jeg kan gå på visning og spørre utleieren om detaljene.' },
    '28639b17': { description: 'Jeg kan åpne en bankkonto og spørre om gebyrene.' },
    '2ab001ac': { description: 'Jeg kan beskrive et teknisk problem for kundestøtte på telefon.' },
    a5a5e8b8: {
      description: 'Jeg kan be om pengene tilbake og forklare hvorfor jeg ikke er fornøyd.',
    },
    c70bd603: { description: 'Jeg kan forklare en mekaniker hva som er galt med bilen min.' },
    af70cbf6: {
      description: 'Jeg kan sjekke inn på flyplassen og håndtere spørsmål om bagasjen min.',
    },
    '5af7c5d6': { description: 'Jeg kan leie en bil og spørre hva forsikringen dekker.' },
    '2ed670c9': {
      description:
        'Jeg kan diskutere vanlige reiseproblemer, som mistet bagasje eller forsinkelser.',
    },
    dbf5b8a3: {
      description: 'Jeg kan stille en guide detaljerte spørsmål om et sted og historien bak.',
    },
    '8153b28f': {
      description: 'Jeg kan anmelde et tyveri til politiet og svare på spørsmålene deres.',
    },
    e79eca48: {
      description: 'Jeg kan be om hjelp når jeg har med ukjente myndigheter å gjøre i utlandet.',
    },
    '9b61f720': { description: 'Jeg kan spørre andre om deres mening og svare på den.' },
    '9f023210': { description: 'Jeg kan si hva jeg synes om en bok, og forklare hvorfor.' },
    d82777b3: { description: 'Jeg kan snakke om musikken jeg elsker, og hva den betyr for meg.' },
    '71f0359b': { description: 'Jeg kan oppsummere en nyhetssak med mine egne ord.' },
    '66eea3ef': { description: 'Jeg kan sammenligne livet i byen med livet på landet.' },
    '45179a8d': {
      description: 'Jeg kan forklare et ordtak fra språket mitt for noen som aldri har hørt det.',
    },
    '668e4ed6': { description: 'Jeg kan presentere meg selv og rollen min for et nytt team.' },
    f259ae73: { description: 'Jeg kan presentere min erfaring og mine styrker i et jobbintervju.' },
    b96fdd87: { description: 'Jeg kan forklare en oppgave for en kollega trinn for trinn.' },
    '990aab58': {
      description: 'Jeg kan be sjefen om fri og foreslå hvem som kan steppe inn for meg.',
    },
    '03e4ade7': {
      description: 'Jeg kan rapportere hvordan et prosjekt går, og hva som forsinker det.',
    },
    '6bc41c3d': { description: 'Jeg kan komme med forslag i et møte og svare på andres ideer.' },
    '9c7b40ad': {
      description: 'Jeg kan forestille meg hva jeg ville gjort hvis livet mitt var annerledes.',
    },
    '5973e63d': { description: 'Jeg kan overtale en venn til å prøve noe nytt.' },
    '5bb182cf': {
      description: 'Jeg kan sammenligne ulike feriemål og diskutere fordeler og ulemper.',
    },
    '5bd2ca78': {
      description: 'Jeg kan finne et kompromiss når en venn og jeg vil forskjellige ting.',
    },
    '31a3b12b': {
      description: 'Jeg kan oppklare en misforståelse og forklare hva jeg egentlig mente.',
    },
    f3fe5225: {
      description: 'Jeg kan fortelle en lengre historie og holde på lytternes nysgjerrighet.',
    },
    '67f3d4ab': { description: 'Jeg kan delta i en livlig diskusjon om et kjent tema.' },
    e5b21fe5: {
      description: 'Jeg kan beskrive en ting med andre ord når jeg ikke vet hva den heter.',
    },
    '7ce5989d': { description: 'Jeg kan avbryte noen høflig og så vende tilbake til temaet.' },
    '1732c21d': { description: 'Jeg kan lettere fokusere på hovedargumentet i en diskusjon.' },
    cad3a9d9: { description: 'Jeg kan forklare hvordan et apparat eller en prosess fungerer.' },
    cefed0ac: {
      description: 'Jeg kan snakke detaljert om fagfeltet mitt uten å miste den som lytter.',
    },
    '642c783f': { description: 'Jeg kan diskutere hvordan teknologien endrer hverdagen vår.' },
    '05e3c2b6': {
      description: 'Jeg kan forklare årsakene til og følgene av et problem i byen min.',
    },
    '901e26bd': { description: 'Jeg kan klage og kreve en løsning uten å bli uhøflig.' },
    b0d15d8f: { description: 'Jeg kan diskutere detaljene i en leiekontrakt med utleieren min.' },
    '0918950e': { description: 'Jeg kan ringe nødnummeret og beskrive situasjonen nøyaktig.' },
    '2a551d3c': {
      description:
        'Jeg kan spørre en spesialist om risikoen ved og alternativene til en behandling.',
    },
    '94fba84e': { description: 'Jeg kan megle når to av vennene mine har blitt uvenner.' },
    bca3c8fd: {
      description:
        'Jeg kan uttrykke tanker og meninger presist, argumentere overbevisende og svare på andres komplekse argumenter.',
    },
    '30538dff': { description: 'Jeg kan presentere begge sider av en sak før jeg tar stilling.' },
    '034f1fa1': { description: 'Jeg kan påpeke høflig at et argument er selvmotsigende.' },
    a3dcf4f7: {
      description:
        'Jeg kan stille oppfølgingsspørsmål for å oppklare uklarheter eller bekrefte at jeg har forstått.',
    },
    c142f6bd: {
      description: 'Jeg kan argumentere for en sak jeg brenner for i uformelle diskusjoner.',
    },
    e8563343: {
      description: 'Jeg kan skifte mening i en diskusjon og si hva som overbeviste meg.',
    },
    c7b0c2a1: { description: 'Jeg kan lede et møte og oppsummere hva som ble bestemt.' },
    '392ca47e': { description: 'Jeg kan holde en kort presentasjon og svare på spørsmål om den.' },
    e733e25a: {
      description: 'Jeg kan forhandle om lønnen min og gi gode grunner for et lønnstillegg.',
    },
    eb72fb3d: { description: 'Jeg kan intervjue en mulig jobbkandidat på Skype.' },
    '15962c1f': { description: 'Jeg kan ta en telefonsamtale og spille en rolle en stund.' },
    f6303670: { description: 'Jeg kan reagere raskt når en samtale tar en uventet vending.' },
    '1d3f9c17': {
      description:
        'Jeg kan ta tydelig stilling til et aktuelt tema og underbygge det med eksempler.',
    },
    db9fc710: { description: 'Jeg kan diskutere hvordan mediene påvirker hva folk mener.' },
    '039b1ccc': {
      description:
        'Jeg kan forklare hvordan skolen fungerer i hjemlandet mitt, og hva jeg ville forbedret.',
    },
    '61af4ba9': {
      description: 'Jeg kan forklare et komplisert tema slik at en nybegynner forstår det.',
    },
    '529b2c8d': {
      description:
        'Jeg kan diskutere hvordan arbeidslivet vil endre seg, og hva det betyr for yrket mitt.',
    },
    '8b2ebbf7': {
      description: 'Jeg kan delta i en politisk debatt og være rettferdig mot motparten.',
    },
    de93c7ff: {
      description: 'Jeg kan bli enig med en håndverker om arbeidet, tidsplanen og prisen.',
    },
    '675b05a5': { description: 'Jeg kan diskutere vilkårene for et lån med en rådgiver i banken.' },
    '6ed32e14': {
      description:
        'Jeg kan bestride en regning eller en bot og legge frem grunnene mine overbevisende.',
    },
    '54af1237': { description: 'Jeg kan gjøre nøyaktig rede for en hendelse jeg var vitne til.' },
    '14ecbac7': {
      description: 'Jeg kan formidle detaljene i en bilulykke til en forsikringsagent.',
    },
    c8a7fcf5: {
      description: 'Jeg kan stille en advokat presise spørsmål om en kontrakt før jeg signerer.',
    },
    ae196713: {
      description:
        'Jeg kan gi en yngre kollega råd om hvordan de kan forbedre arbeidet sitt, uten å virke nedlatende.',
    },
    d9432131: { description: 'Jeg kan svare rolig på kritikk og be om konkrete eksempler.' },
    '777cb8bc': { description: 'Jeg kan kjenne igjen ironi og svare med humor.' },
    f6abf433: { description: 'Jeg kan snakke om følelser og forhold i alle nyanser.' },
    '82dfced5': {
      description: 'Jeg kan stille spørsmål ved en venns mening på en respektfull og logisk måte.',
    },
    '596b4bfc': {
      description: 'Jeg kan be servitøren på en restaurant om spesifikk kostholdsinformasjon.',
    },
    '7abe6be3': { description: 'Jeg kan fortelle en anekdote og få frem poenget.' },
    '8d20371b': {
      description:
        'Jeg kan spekulere i årsakene til en hendelse og si hvor sannsynlig hver av dem er.',
    },
    f184d2ee: { description: 'Jeg kan diskutere et moralsk dilemma og begrunne valget mitt.' },
    '415e0516': {
      description:
        'Jeg kan tolke en roman eller et skuespill og diskutere hva forfatteren ville si.',
    },
    '9968b327': { description: 'Jeg kan diskutere kulturforskjeller uten å ty til stereotypier.' },
    '004b2649': {
      description: 'Jeg kan presentere en idé for investorer og svare på tvilen deres.',
    },
    '40fc6a63': {
      description: 'Jeg kan tilpasse måten jeg snakker på til personen og anledningen.',
    },
    '35181f4b': { description: 'Jeg kan utbringe en skål eller holde en kort tale i et selskap.' },
    '33110b83': {
      description: 'Jeg kan bruke talemåter og ordspill slik at de høres naturlige ut.',
    },
    '6d0e2c53': {
      description: 'Jeg kan trøste en venn som har det tungt, med vennlige og medfølende ord.',
    },
    e2bf8741: { description: 'Jeg kan diskutere kjæledyrets helseproblemer med veterinæren.' },
  },
};
