/** Levels, packs and skills in Swedish. */
export default {
  levels: {
    A1: {
      title: 'Nykomling',
      description: 'Behärska grundläggande ord och fraser relaterade till personuppgifter.',
    },
    A2: { title: 'Elev', description: 'Säker på enkla meningar, mindre beroende av upprepning.' },
    A3: {
      title: 'Avancerad elev',
      description: 'Kunna hantera vardagliga situationer, grundläggande meningar, inleda samtal.',
    },
    B1: {
      title: 'Kompetent',
      description:
        'Diskuterar familj, arbete, resor med lätthet; upprätthåller enkla konversationer.',
    },
    B2: {
      title: 'Mycket kompetent',
      description: 'Aktiv i bekanta ämnen; kompetent med mindre vanligt ordförråd.',
    },
    B3: {
      title: 'Expert',
      description:
        'Uttrycker tydliga åsikter om allmänna ämnen; talar flytande med enstaka pauser.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Nykomling 1' },
      1: { title: 'Nykomling 2' },
      2: { title: 'Nykomling 3' },
      3: { title: 'Nykomling 4' },
      4: { title: 'Nykomling 5' },
    },
    A2: {
      0: { title: 'Elev 1' },
      1: { title: 'Elev 2' },
      2: { title: 'Elev 3' },
      3: { title: 'Elev 4' },
      4: { title: 'Elev 5' },
      5: { title: 'Elev 6' },
    },
    A3: {
      0: { title: 'Avancerad elev 1' },
      1: { title: 'Avancerad elev 2' },
      2: { title: 'Avancerad elev 3' },
      3: { title: 'Avancerad elev 4' },
      4: { title: 'Avancerad elev 5' },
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
      0: { title: 'Mycket kompetent 1' },
      1: { title: 'Mycket kompetent 2' },
      2: { title: 'Mycket kompetent 3' },
      3: { title: 'Mycket kompetent 4' },
      4: { title: 'Mycket kompetent 5' },
    },
    B3: {
      0: { title: 'Expert 1' },
      1: { title: 'Expert 2' },
      2: { title: 'Expert 3' },
      3: { title: 'Expert 4' },
      4: { title: 'Expert 5' },
    },
  },
  skills: {
    11469342: { description: 'Jag kan beställa en kaffe eller en te på ett kafé.' },
    23742529: { description: 'Jag kan förklara ett enkelt problem med min telefon eller dator.' },
    50150356: {
      description: 'Jag kan diskutera vad var och en av oss kan göra för att skydda miljön.',
    },
    52290641: { description: 'Jag kan rekommendera en serie och säga vem den passar för.' },
    63246768: {
      description: 'Jag kan diskutera fördelar och risker med en diet eller en träningstrend.',
    },
    75719813: { description: 'Jag kan förhandla om priset och skicket på en begagnad bil.' },
    '4832d490': { description: 'Jag kan förstå och använda enkla uttryck.' },
    a68eefcc: { description: 'Jag kan förstå enkla hälsningar.' },
    dc9a66cd: { description: 'Jag kan presentera mig för någon.' },
    a9053500: { description: 'Jag kan säga vilket land jag kommer från.' },
    '1cfef464': { description: 'Jag kan säga vilka språk jag talar.' },
    b58eb0fd: { description: 'Jag kan säga hej då och önska någon en fin dag.' },
    '8d5556d7': {
      description:
        'Jag kan säga till om jag inte förstår ett ord eller en skylt och be om en förklaring.',
    },
    '1b695fe7': { description: 'Jag kan be någon att tala långsammare eller upprepa något.' },
    '4e6951e4': { description: 'Jag kan förstå enkla frågor om mig själv.' },
    aa718724: { description: 'Jag kan fråga vad någon heter och hur det stavas.' },
    '255b14ad': { description: 'Jag kan säga hur gammal jag är och när jag fyller år.' },
    '30efc567': { description: 'Jag kan berätta vilka som ingår i min familj.' },
    '531228b8': { description: 'Jag kan be om ett telefonnummer och ge mitt eget.' },
    e098a116: { description: 'Jag kan fråga och säga vad klockan är.' },
    c2f0ee72: { description: 'Jag kan räkna upp veckodagarna och säga vilken dag det är.' },
    ad4abafa: { description: 'Jag kan säga vad jag tycker om och inte tycker om.' },
    '89735f69': { description: 'Jag kan fråga vad något kostar.' },
    c3f47f98: { description: 'Jag kan fråga någon om vägen.' },
    '5f866871': {
      description: 'Jag kan ge en enkel vägbeskrivning till någon som har gått vilse.',
    },
    dd9a6b4b: { description: 'Jag kan fråga var toaletten är och förstå svaret.' },
    b6e187f9: { description: 'Jag kan köpa en buss- eller tågbiljett.' },
    '3cab7823': { description: 'Jag kan beställa en måltid på restaurang.' },
    fb238d7f: { description: 'Jag kan be om notan och betala för maten.' },
    '5ef93069': { description: 'Jag kan fråga vänner om deras mående.' },
    acc1239b: { description: 'Jag kan säga vad jag jobbar med eller studerar.' },
    '2cf0d0e0': { description: 'Jag kan säga hur vädret är.' },
    c90499fe: { description: 'Jag kan säga att jag är hungrig, törstig eller trött.' },
    '8c92e69b': {
      description: 'Jag kan klara enkla ärenden, till exempel att köpa en biobiljett.',
    },
    '788692ad': { description: 'Jag kan berätta med några enkla meningar vad jag gör varje dag.' },
    '548c80c7': { description: 'Jag kan prata om mina fritidsintressen med enkla meningar.' },
    '0671e230': { description: 'Jag kan beskriva hur en person ser ut.' },
    '133ab991': { description: 'Jag kan säga hur ofta jag gör något.' },
    '8bf40335': { description: 'Jag kan uttrycka enkla åsikter.' },
    ed57feb9: { description: 'Jag kan säga varför jag gillar en låt, en film eller en bok.' },
    '51583b26': { description: 'Jag kan bjuda med någon på att göra något tillsammans.' },
    '5bc7fef0': { description: 'Jag kan boka ett hotellrum och fråga om bekvämligheterna.' },
    '57fb7d23': { description: 'Jag kan fråga om priser och diskutera dem.' },
    '7b8ce6da': { description: 'Jag kan köpa kläder och be om en annan storlek eller färg.' },
    '8d149e76': { description: 'Jag kan fråga när mitt tåg går och var jag ska byta.' },
    ce055423: { description: 'Jag kan tala om för en taxichaufför vart jag vill åka.' },
    '094cfa8d': { description: 'Jag kan säga att något på mitt hotellrum inte fungerar.' },
    c16a3381: { description: 'Jag kan beskriva rummen och möblerna i mitt hem.' },
    '2f1f01e3': { description: 'Jag kan prata om mitt husdjur eller ett djur som jag tycker om.' },
    eee2d940: { description: 'Jag kan svara på enkla frågor i ett informellt samtal.' },
    '3327f72a': { description: 'Jag kan förklara var jag bor.' },
    '9d3d964d': { description: 'Jag kan bestämma tid och plats för att träffa någon.' },
    ffdee49a: { description: 'Jag kan fråga om menyn på en restaurang.' },
    cd8bd813: { description: 'Jag kan tacka för en present och säga varför jag tycker om den.' },
    f99d2650: { description: 'Jag kan be om ursäkt för ett litet misstag.' },
    '0beb8c74': { description: 'Jag kan ge och ta emot komplimanger.' },
    '370070c0': { description: 'Jag kan gratulera någon och önska lycka till.' },
    '3bd90566': { description: 'Jag kan tacka ja till en inbjudan eller artigt tacka nej.' },
    '046eaec7': { description: 'Jag kan berätta vad jag gjorde i går.' },
    d361091a: { description: 'Jag kan prata om mina planer för de närmaste dagarna.' },
    '3e44dd01': { description: 'Jag kan beskriva en vanlig dag på jobbet eller i skolan.' },
    '892e74f3': { description: 'Jag kan fråga kollegor om deras helgplaner.' },
    '2e580f84': { description: 'Jag kan be en kollega eller klasskamrat om hjälp med en uppgift.' },
    '83f3dcd0': { description: 'Jag kan lämna ett kort meddelande till någon i telefon.' },
    d889ed67: { description: 'Jag kan berätta för en läkare eller apotekare var det gör ont.' },
    ee4cde37: { description: 'Jag kan boka en tid och säga vilken dag som passar mig.' },
    ad025dfa: { description: 'Jag kan skicka ett paket och fråga hur lång tid det tar.' },
    c2ca2497: {
      description: 'Jag kan lämna tillbaka en vara i en butik och säga vad som är fel med den.',
    },
    a4ddb989: { description: 'Jag kan förklara hur man lagar en enkel maträtt.' },
    '40a58931': { description: 'Jag kan jämföra två saker och säga vilken jag föredrar.' },
    '99b2a27a': { description: 'Jag kan berätta om min senaste semester.' },
    '385b8978': { description: 'Jag kan beskriva hur min bästa vän är.' },
    '2c3da953': {
      description: 'Jag kan rekommendera en rätt från mitt land och säga vad den innehåller.',
    },
    f48463a8: { description: 'Jag kan inleda ett samtal med någon jag inte känner.' },
    '396e7d85': { description: 'Jag kan berätta om min barndom och platsen där jag växte upp.' },
    c10c06de: { description: 'Jag kan bekanta mig med en ny granne och fråga om området.' },
    '14d05332': {
      description: 'Jag kan erbjuda andra min hjälp och säga vad jag kan göra för deras skull.',
    },
    bc5d76d3: { description: 'Jag kan avboka eller flytta en tid och ange ett skäl.' },
    '100f7227': { description: 'Jag kan berätta varför jag kom för sent.' },
    eaed287a: { description: 'Jag kan anmäla något som jag har tappat bort och beskriva det.' },
    '483bcb8c': { description: 'Jag kan klaga artigt på en måltid eller en tjänst.' },
    '6ff17643': {
      description: 'Jag kan beskriva en plats som jag har besökt och vad jag såg där.',
    },
    e4037df1: { description: 'Jag kan be om tips på vad man kan se och göra i en stad.' },
    '410001fa': { description: 'Jag kan förklara en längre väg med flera steg och landmärken.' },
    fc0c208b: { description: 'Jag kan jämföra olika sätt att resa och välja ett.' },
    '1cd9aeae': { description: 'Jag kan berätta om en högtid i mitt land och hur vi firar den.' },
    ce521e9a: { description: 'Jag kan ge information om staden där jag bor.' },
    b0b1915c: { description: 'Jag kan beskriva handlingen i en film som jag nyligen har sett.' },
    ad857d83: { description: 'Jag kan berätta en kort historia om något roligt som har hänt mig.' },
    f5ddd36a: { description: 'Jag kan prata om vad jag gör för att hålla mig frisk och i form.' },
    '6274c0ff': { description: 'Jag kan diskutera planer för en semester eller en helgresa.' },
    dc36c9c7: {
      description: 'Jag kan planera en fest med vänner och komma överens om vem som gör vad.',
    },
    '4afd901c': {
      description: 'Jag kan beskriva mina arbetsuppgifter eller de ämnen jag studerar.',
    },
    '713534cf': { description: 'Jag kan berätta om min skoltid och vad jag lärde mig då.' },
    '38bde7a2': { description: 'Jag kan svara på enkla frågor i en anställningsintervju.' },
    '5266a720': {
      description: 'Jag kan hålla med eller säga emot någon och ge en kort motivering.',
    },
    '68bb7a27': { description: 'Jag kan prata om mina drömmar och mål för framtiden.' },
    '498f8049': { description: 'Jag kan hålla i gång ett samtal med egna frågor.' },
    '46f2e746': { description: 'Jag kan prata om min familj och hur bra vi kommer överens.' },
    d1784f20: { description: 'Jag kan beskriva en upplevelse och säga hur jag kände mig.' },
    a838072b: {
      description: 'Jag kan förklara vad jag gillar med mitt arbete och vad jag skulle ändra.',
    },
    a2382106: { description: 'Jag kan ge en vän råd om ett vardagsproblem.' },
    eab8a839: { description: 'Jag kan beskriva hur mitt liv har förändrats genom åren.' },
    d8a7f71b: {
      description: 'Jag kan beskriva mina symtom för en läkare och fråga om behandlingen.',
    },
    '2e3841b9': {
      description: 'Jag kan gå på en lägenhetsvisning och fråga hyresvärden om detaljerna.',
    },
    '28639b17': { description: 'Jag kan öppna ett bankkonto och fråga om avgifterna.' },
    '2ab001ac': { description: 'Jag kan beskriva ett tekniskt problem för kundtjänst i telefon.' },
    a5a5e8b8: {
      description: 'Jag kan be om pengarna tillbaka och förklara varför jag inte är nöjd.',
    },
    c70bd603: { description: 'Jag kan förklara för en mekaniker vad som är fel på min bil.' },
    af70cbf6: {
      description: 'Jag kan checka in på flygplatsen och hantera frågor om mitt bagage.',
    },
    '5af7c5d6': { description: 'Jag kan hyra en bil och fråga vad försäkringen täcker.' },
    '2ed670c9': {
      description:
        'Jag kan diskutera vanliga reseproblem, som borttappat bagage eller en försenad resa.',
    },
    dbf5b8a3: {
      description: 'Jag kan ställa detaljerade frågor till en guide om en plats och dess historia.',
    },
    '8153b28f': { description: 'Jag kan anmäla en stöld till polisen och svara på deras frågor.' },
    e79eca48: {
      description:
        'Jag kan be om hjälp när jag har att göra med obekanta myndigheter i ett annat land.',
    },
    '9b61f720': { description: 'Jag kan fråga andra om deras åsikt och bemöta den.' },
    '9f023210': { description: 'Jag kan säga vad jag tycker om en bok och förklara varför.' },
    d82777b3: { description: 'Jag kan prata om musiken jag älskar och vad den betyder för mig.' },
    '71f0359b': { description: 'Jag kan sammanfatta en nyhet med egna ord.' },
    '66eea3ef': { description: 'Jag kan jämföra livet i staden med livet på landet.' },
    '45179a8d': {
      description:
        'Jag kan förklara ett talesätt från mitt språk för någon som aldrig har hört det.',
    },
    '668e4ed6': { description: 'Jag kan presentera mig och min roll för ett nytt team.' },
    f259ae73: {
      description: 'Jag kan presentera min erfarenhet och mina styrkor i en anställningsintervju.',
    },
    b96fdd87: { description: 'Jag kan förklara en uppgift för en kollega steg för steg.' },
    '990aab58': {
      description: 'Jag kan be min chef om ledigt och föreslå vem som kan täcka upp för mig.',
    },
    '03e4ade7': { description: 'Jag kan rapportera hur ett projekt går och vad som bromsar det.' },
    '6bc41c3d': { description: 'Jag kan lägga fram förslag på ett möte och bemöta andras idéer.' },
    '9c7b40ad': {
      description: 'Jag kan föreställa mig vad jag skulle göra om mitt liv såg annorlunda ut.',
    },
    '5973e63d': { description: 'Jag kan övertala en vän att prova något nytt.' },
    '5bb182cf': {
      description: 'Jag kan jämföra olika semestermål och diskutera deras för- och nackdelar.',
    },
    '5bd2ca78': { description: 'Jag kan hitta en kompromiss när en vän och jag vill olika saker.' },
    '31a3b12b': {
      description: 'Jag kan reda ut ett missförstånd och förklara vad jag egentligen menade.',
    },
    f3fe5225: { description: 'Jag kan berätta en längre historia och hålla lyssnarna nyfikna.' },
    '67f3d4ab': { description: 'Jag kan delta i en livlig diskussion om ett bekant ämne.' },
    e5b21fe5: {
      description: 'Jag kan beskriva en sak med andra ord när jag inte vet vad den heter.',
    },
    '7ce5989d': { description: 'Jag kan avbryta någon artigt och sedan återgå till ämnet.' },
    '1732c21d': { description: 'Jag kan lättare fokusera på huvudargumentet i en diskussion.' },
    cad3a9d9: { description: 'Jag kan förklara hur en apparat eller en process fungerar.' },
    cefed0ac: {
      description: 'Jag kan prata i detalj om mitt område utan att tappa den som lyssnar.',
    },
    '642c783f': { description: 'Jag kan diskutera hur tekniken förändrar vår vardag.' },
    '05e3c2b6': {
      description: 'Jag kan förklara orsakerna till och följderna av ett problem i min stad.',
    },
    '901e26bd': {
      description: 'Jag kan framföra ett klagomål och kräva en lösning utan att bli otrevlig.',
    },
    b0d15d8f: { description: 'Jag kan diskutera detaljerna i ett hyresavtal med min hyresvärd.' },
    '0918950e': { description: 'Jag kan ringa ett nödsamtal och beskriva situationen exakt.' },
    '2a551d3c': {
      description:
        'Jag kan fråga en specialist om riskerna med och alternativen till en behandling.',
    },
    '94fba84e': { description: 'Jag kan medla när två av mina vänner har blivit osams.' },
    bca3c8fd: {
      description:
        'Jag kan uttrycka mina tankar och åsikter exakt, argumentera övertygande och bemöta andras komplexa argument.',
    },
    '30538dff': {
      description: 'Jag kan presentera båda sidor av en fråga innan jag tar ställning.',
    },
    '034f1fa1': { description: 'Jag kan påpeka artigt att ett argument är motsägelsefullt.' },
    a3dcf4f7: {
      description:
        'Jag kan ställa följdfrågor för att reda ut oklarheter eller bekräfta att jag har förstått.',
    },
    c142f6bd: {
      description:
        'Jag kan argumentera för ett ämne som jag brinner för i vardagliga diskussioner.',
    },
    e8563343: {
      description: 'Jag kan ändra uppfattning i en diskussion och säga vad som övertygade mig.',
    },
    c7b0c2a1: { description: 'Jag kan leda ett möte och sammanfatta vad som har beslutats.' },
    '392ca47e': { description: 'Jag kan hålla en kort presentation och svara på frågor om den.' },
    e733e25a: { description: 'Jag kan förhandla om min lön och ge goda skäl till en höjning.' },
    eb72fb3d: { description: 'Jag kan intervjua en möjlig jobbkandidat via Skype.' },
    '15962c1f': { description: 'Jag kan ringa ett samtal och spela en roll en stund.' },
    f6303670: { description: 'Jag kan reagera snabbt när ett samtal tar en oväntad vändning.' },
    '1d3f9c17': {
      description: 'Jag kan ta tydlig ställning i en aktuell fråga och underbygga den med exempel.',
    },
    db9fc710: { description: 'Jag kan diskutera hur medierna påverkar vad människor tycker.' },
    '039b1ccc': {
      description: 'Jag kan förklara hur skolan fungerar i mitt land och vad jag skulle förbättra.',
    },
    '61af4ba9': {
      description: 'Jag kan förklara ett komplicerat ämne så att en nybörjare förstår.',
    },
    '529b2c8d': {
      description:
        'Jag kan diskutera hur arbetslivet kommer att förändras och vad det betyder för mitt yrke.',
    },
    '8b2ebbf7': {
      description: 'Jag kan debattera en politisk fråga och vara rättvis mot motståndarsidan.',
    },
    de93c7ff: {
      description: 'Jag kan komma överens med en hantverkare om arbetet, tidsplanen och priset.',
    },
    '675b05a5': {
      description: 'Jag kan diskutera villkoren för ett lån med en rådgivare på banken.',
    },
    '6ed32e14': {
      description: 'Jag kan bestrida en faktura eller böter och lägga fram mina skäl övertygande.',
    },
    '54af1237': { description: 'Jag kan redogöra exakt för en händelse som jag har bevittnat.' },
    '14ecbac7': {
      description: 'Jag kan redogöra för detaljerna i en bilolycka för ett försäkringsombud.',
    },
    c8a7fcf5: {
      description:
        'Jag kan ställa precisa frågor till en jurist om ett avtal innan jag skriver under.',
    },
    ae196713: {
      description:
        'Jag kan ge yngre kollegor råd om hur de kan förbättra sitt arbete utan att verka nedlåtande.',
    },
    d9432131: { description: 'Jag kan bemöta kritik lugnt och be om konkreta exempel.' },
    '777cb8bc': { description: 'Jag kan känna igen ironi och svara på den med humor.' },
    f6abf433: { description: 'Jag kan prata om känslor och relationer i alla deras nyanser.' },
    '82dfced5': {
      description: 'Jag kan ifrågasätta en väns åsikt på ett respektfullt och logiskt sätt.',
    },
    '596b4bfc': {
      description: 'Jag kan be serveringspersonalen på en restaurang om specifik kostinformation.',
    },
    '7abe6be3': { description: 'Jag kan berätta en anekdot och få fram poängen.' },
    '8d20371b': {
      description:
        'Jag kan spekulera om orsakerna till en händelse och säga hur trolig var och en är.',
    },
    f184d2ee: { description: 'Jag kan diskutera ett moraliskt dilemma och motivera mitt beslut.' },
    '415e0516': {
      description: 'Jag kan tolka en roman eller en pjäs och diskutera vad författaren ville säga.',
    },
    '9968b327': {
      description: 'Jag kan diskutera kulturella skillnader utan att ta till stereotyper.',
    },
    '004b2649': {
      description: 'Jag kan presentera en idé för investerare och bemöta deras tvivel.',
    },
    '40fc6a63': {
      description: 'Jag kan anpassa mitt sätt att tala efter personen och tillfället.',
    },
    '35181f4b': { description: 'Jag kan utbringa en skål eller hålla ett kort tal på en fest.' },
    '33110b83': { description: 'Jag kan använda talesätt och ordlekar så att de låter naturliga.' },
    '6d0e2c53': {
      description: 'Jag kan trösta en vän som har det svårt med vänliga och medkännande ord.',
    },
    e2bf8741: { description: 'Jag kan diskutera mitt husdjurs hälsoproblem med veterinären.' },
  },
};
