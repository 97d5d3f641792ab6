/** Levels, packs and skills in Polish. */
export default {
  levels: {
    A1: {
      title: 'Początkujący',
      description: 'Opanuj podstawowe słowa i zwroty związane z danymi osobowymi.',
    },
    A2: {
      title: 'Uczeń',
      description: 'Pewny siebie w prostych zdaniach, mniej zależny od powtórzeń.',
    },
    A3: {
      title: 'Zaawansowany uczeń',
      description: 'Zdolny w codziennych sytuacjach, podstawowe zdania, rozpoczynanie rozmowy.',
    },
    B1: {
      title: 'Kompetentny',
      description: 'Z łatwością rozmawia o rodzinie, pracy i podróżach; prowadzi proste rozmowy.',
    },
    B2: {
      title: 'Bardzo kompetentny',
      description:
        'Aktywny w znanych tematach; kompetentny w zakresie mniej popularnego słownictwa.',
    },
    B3: {
      title: 'Biegły',
      description: 'Wyraża jasne poglądy na ogólne tematy; płynnie z okazjonalnymi przerwami.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Początkujący 1' },
      1: { title: 'Początkujący 2' },
      2: { title: 'Początkujący 3' },
      3: { title: 'Początkujący 4' },
      4: { title: 'Początkujący 5' },
    },
    A2: {
      0: { title: 'Uczeń 1' },
      1: { title: 'Uczeń 2' },
      2: { title: 'Uczeń 3' },
      3: { title: 'Uczeń 4' },
      4: { title: 'Uczeń 5' },
      5: { title: 'Uczeń 6' },
    },
    A3: {
      0: { title: 'Zaawansowany uczeń 1' },
      1: { title: 'Zaawansowany Uczeń 2' },
      2: { title: 'Zaawansowany Uczeń 3' },
      3: { title: 'Zaawansowany Uczeń 4' },
      4: { title: 'Zaawansowany Uczeń 5' },
    },
    B1: {
      0: { title: 'Kompetentny 1' },
      1: { title: 'Kompetentny 2' },
      2: { title: 'Kompetentny 3' },
      3: { title: 'Kompetentny 4' },
      4: { title: 'Kompetentny 5' },
      5: { title: 'Kompetentny 6' },
    },
    B2: {
      0: { title: 'Bardzo kompetentny 1' },
      1: { title: 'Bardzo kompetentny 2' },
      2: { title: 'Bardzo kompetentny 3' },
      3: { title: 'Bardzo kompetentny 4' },
      4: { title: 'Bardzo kompetentny 5' },
    },
    B3: {
      0: { title: 'Biegły 1' },
      1: { title: 'Biegły 2' },
      2: { title: 'Biegły 3' },
      3: { title: 'Biegły 4' },
      4: { title: 'Biegły 5' },
    },
  },
  skills: {
    11469342: { description: 'Mogę zamówić kawę lub herbatę w kawiarni.' },
    23742529: { description: 'Potrafię wyjaśnić prosty problem z telefonem lub komputerem.' },
    50150356: {
      description: 'Mogę dyskutować o tym, co każdy z nas może zrobić dla ochrony środowiska.',
    },
    52290641: { description: 'Mogę polecić serial i powiedzieć, komu się spodoba.' },
    63246768: {
      description: 'Mogę omówić korzyści i zagrożenia związane z dietą lub modnym treningiem.',
    },
    75719813: { description: 'Potrafię negocjować cenę i omówić stan używanego samochodu.' },
    '4832d490': { description: 'Rozumiem proste wyrażenia i potrafię ich używać.' },
    a68eefcc: { description: 'Rozumiem proste pozdrowienia.' },
    dc9a66cd: { description: 'Mogę się komuś przedstawić.' },
    a9053500: { description: 'Mogę powiedzieć, z jakiego kraju pochodzę.' },
    '1cfef464': { description: 'Mogę powiedzieć, jakie znam języki.' },
    b58eb0fd: { description: 'Potrafię się pożegnać i życzyć komuś miłego dnia.' },
    '8d5556d7': {
      description:
        'Potrafię powiedzieć, że nie rozumiem słowa lub znaku, i poprosić o wyjaśnienie.',
    },
    '1b695fe7': { description: 'Mogę poprosić kogoś, żeby mówił wolniej lub coś powtórzył.' },
    '4e6951e4': { description: 'Rozumiem proste pytania na swój temat.' },
    aa718724: { description: 'Mogę zapytać kogoś o imię i o to, jak się je pisze.' },
    '255b14ad': { description: 'Mogę powiedzieć, ile mam lat i kiedy mam urodziny.' },
    '30efc567': { description: 'Potrafię powiedzieć, kto należy do mojej rodziny.' },
    '531228b8': { description: 'Mogę poprosić o numer telefonu i podać swój.' },
    e098a116: { description: 'Potrafię zapytać o godzinę i powiedzieć, która jest.' },
    c2f0ee72: { description: 'Potrafię wymienić dni tygodnia i powiedzieć, jaki jest dzień.' },
    ad4abafa: { description: 'Mogę powiedzieć, co lubię, a czego nie lubię.' },
    '89735f69': { description: 'Mogę zapytać, ile coś kosztuje.' },
    c3f47f98: { description: 'Mogę zapytać kogoś o drogę.' },
    '5f866871': { description: 'Potrafię w prosty sposób wskazać drogę komuś, kto się zgubił.' },
    dd9a6b4b: { description: 'Mogę zapytać, gdzie jest toaleta, i zrozumieć odpowiedź.' },
    b6e187f9: { description: 'Mogę kupić bilet na autobus lub pociąg.' },
    '3cab7823': { description: 'Mogę zamówić posiłek w restauracji.' },
    fb238d7f: { description: 'Mogę poprosić o rachunek i zapłacić za posiłek.' },
    '5ef93069': { description: 'Mogę zapytać przyjaciela, co u niego słychać.' },
    acc1239b: { description: 'Mogę powiedzieć, kim jestem z zawodu lub co studiuję.' },
    '2cf0d0e0': { description: 'Potrafię powiedzieć, jaka jest pogoda.' },
    c90499fe: { description: 'Mogę powiedzieć, że jestem głodny, spragniony lub zmęczony.' },
    '8c92e69b': { description: 'Potrafię załatwić proste sprawy, takie jak zakup biletu do kina.' },
    '788692ad': {
      description: 'Potrafię w kilku prostych zdaniach powiedzieć, co robię na co dzień.',
    },
    '548c80c7': { description: 'Mogę opowiedzieć prostymi zdaniami o swoich zainteresowaniach.' },
    '0671e230': { description: 'Potrafię opisać, jak ktoś wygląda.' },
    '133ab991': { description: 'Mogę powiedzieć, jak często coś robię.' },
    '8bf40335': { description: 'Potrafię wyrażać proste opinie.' },
    ed57feb9: {
      description: 'Mogę powiedzieć, dlaczego podoba mi się piosenka, film lub książka.',
    },
    '51583b26': { description: 'Mogę zaproponować komuś, żebyśmy zrobili coś razem.' },
    '5bc7fef0': { description: 'Mogę zarezerwować pokój w hotelu i zapytać o udogodnienia.' },
    '57fb7d23': { description: 'Mogę pytać o ceny i o nich rozmawiać.' },
    '7b8ce6da': { description: 'Mogę kupić ubrania i poprosić o inny rozmiar lub kolor.' },
    '8d149e76': {
      description: 'Mogę zapytać, kiedy odjeżdża mój pociąg i gdzie mam się przesiąść.',
    },
    ce055423: { description: 'Mogę powiedzieć taksówkarzowi, dokąd chcę jechać.' },
    '094cfa8d': { description: 'Mogę zgłosić, że coś w moim pokoju hotelowym nie działa.' },
    c16a3381: { description: 'Potrafię opisać pokoje i meble w swoim domu.' },
    '2f1f01e3': { description: 'Mogę opowiedzieć o swoim pupilu lub o zwierzęciu, które lubię.' },
    eee2d940: { description: 'Potrafię odpowiadać na podstawowe pytania w luźnej rozmowie.' },
    '3327f72a': { description: 'Potrafię wyjaśnić, gdzie znajduje się mój dom.' },
    '9d3d964d': { description: 'Mogę ustalić z kimś czas i miejsce spotkania.' },
    ffdee49a: { description: 'Mogę zapytać o menu w restauracji.' },
    cd8bd813: { description: 'Mogę podziękować za prezent i powiedzieć, dlaczego mi się podoba.' },
    f99d2650: { description: 'Potrafię przeprosić za drobny błąd.' },
    '0beb8c74': { description: 'Potrafię mówić i przyjmować komplementy.' },
    '370070c0': { description: 'Mogę komuś pogratulować i złożyć życzenia.' },
    '3bd90566': { description: 'Potrafię przyjąć zaproszenie lub grzecznie odmówić.' },
    '046eaec7': { description: 'Mogę opowiedzieć komuś, co robiłem wczoraj.' },
    d361091a: { description: 'Mogę opowiedzieć o swoich planach na najbliższe dni.' },
    '3e44dd01': { description: 'Potrafię opisać typowy dzień w pracy lub w szkole.' },
    '892e74f3': { description: 'Mogę zapytać kolegę z pracy o plany na weekend.' },
    '2e580f84': { description: 'Mogę poprosić kolegę z pracy lub z klasy o pomoc w zadaniu.' },
    '83f3dcd0': { description: 'Mogę zostawić komuś krótką wiadomość przez telefon.' },
    d889ed67: { description: 'Mogę powiedzieć lekarzowi lub farmaceucie, co mnie boli.' },
    ee4cde37: { description: 'Mogę umówić wizytę i powiedzieć, który dzień mi pasuje.' },
    ad025dfa: { description: 'Mogę nadać paczkę i zapytać, kiedy dotrze.' },
    c2ca2497: { description: 'Mogę zwrócić towar w sklepie i powiedzieć, co jest z nim nie tak.' },
    a4ddb989: { description: 'Potrafię wyjaśnić, jak przygotować proste danie.' },
    '40a58931': { description: 'Potrafię porównać dwie rzeczy i powiedzieć, którą wolę.' },
    '99b2a27a': { description: 'Mogę opowiedzieć o swoich ostatnich wakacjach.' },
    '385b8978': { description: 'Potrafię opisać, jaki jest mój najlepszy przyjaciel.' },
    '2c3da953': {
      description: 'Mogę polecić potrawę z mojego kraju i powiedzieć, z czego się składa.',
    },
    f48463a8: { description: 'Potrafię zacząć rozmowę z kimś, kogo nie znam.' },
    '396e7d85': { description: 'Mogę opowiedzieć o dzieciństwie i miejscu, w którym dorastałem.' },
    c10c06de: { description: 'Mogę poznać nowego sąsiada i zapytać o okolicę.' },
    '14d05332': {
      description: 'Mogę zaoferować komuś pomoc i powiedzieć, co mogę dla niego zrobić.',
    },
    bc5d76d3: { description: 'Mogę odwołać lub przełożyć spotkanie i podać powód.' },
    '100f7227': { description: 'Mogę powiedzieć komuś, dlaczego się spóźniłem.' },
    eaed287a: { description: 'Mogę zgłosić, że coś zgubiłem, i opisać tę rzecz.' },
    '483bcb8c': { description: 'Potrafię grzecznie poskarżyć się na posiłek lub usługę.' },
    '6ff17643': {
      description: 'Potrafię opisać miejsce, które odwiedziłem, i to, co tam widziałem.',
    },
    e4037df1: { description: 'Mogę poprosić o radę, co warto zobaczyć i robić w mieście.' },
    '410001fa': {
      description: 'Potrafię objaśnić dłuższą trasę z kilkoma etapami i punktami orientacyjnymi.',
    },
    fc0c208b: {
      description: 'Potrafię porównać różne sposoby podróżowania i wybrać jeden z nich.',
    },
    '1cd9aeae': {
      description: 'Mogę opowiedzieć o święcie w moim kraju i o tym, jak je obchodzimy.',
    },
    ce521e9a: { description: 'Mogę udzielić informacji o mieście, w którym mieszkam.' },
    b0b1915c: { description: 'Potrafię opisać fabułę filmu, który niedawno widziałem.' },
    ad857d83: {
      description: 'Potrafię krótko opowiedzieć o czymś zabawnym, co mi się przydarzyło.',
    },
    f5ddd36a: { description: 'Mogę opowiedzieć, jak dbam o formę i zdrowie.' },
    '6274c0ff': { description: 'Mogę omówić z Tobą plany na wakacje lub świąteczny wyjazd.' },
    dc36c9c7: { description: 'Mogę zaplanować imprezę z przyjaciółmi i ustalić, kto co robi.' },
    '4afd901c': {
      description: 'Potrafię opisać swoje obowiązki w pracy lub przedmioty, których się uczę.',
    },
    '713534cf': {
      description: 'Mogę opowiedzieć o latach szkolnych i o tym, czego się wtedy nauczyłem.',
    },
    '38bde7a2': { description: 'Potrafię odpowiedzieć na proste pytania na rozmowie o pracę.' },
    '5266a720': { description: 'Mogę się z kimś zgodzić lub nie i krótko to uzasadnić.' },
    '68bb7a27': { description: 'Mogę opowiedzieć o swoich marzeniach i celach na przyszłość.' },
    '498f8049': { description: 'Potrafię podtrzymać rozmowę własnymi pytaniami.' },
    '46f2e746': { description: 'Mogę opowiedzieć o swojej rodzinie i o tym, jak się dogadujemy.' },
    d1784f20: { description: 'Potrafię opisać jakieś przeżycie i towarzyszące mu uczucia.' },
    a838072b: { description: 'Potrafię wyjaśnić, co lubię w swojej pracy, a co warto by zmienić.' },
    a2382106: { description: 'Mogę doradzić przyjacielowi w codziennym problemie.' },
    eab8a839: { description: 'Potrafię opisać, jak moje życie zmieniło się przez lata.' },
    d8a7f71b: { description: 'Potrafię opisać lekarzowi swoje objawy i zapytać o leczenie.' },
    '2e3841b9': { description: 'Mogę obejrzeć mieszkanie i zapytać właściciela o szczegóły.' },
    '28639b17': { description: 'Mogę otworzyć konto w banku i zapytać o opłaty.' },
    '2ab001ac': { description: 'Potrafię opisać problem techniczny w rozmowie z infolinią.' },
    a5a5e8b8: {
      description: 'Mogę poprosić o zwrot pieniędzy i wyjaśnić, dlaczego nie jestem zadowolony.',
    },
    c70bd603: { description: 'Potrafię wyjaśnić mechanikowi, co jest nie tak z moim samochodem.' },
    af70cbf6: { description: 'Mogę odprawić się na lotnisku i odpowiedzieć na pytania o bagaż.' },
    '5af7c5d6': { description: 'Mogę wynająć samochód i zapytać, co obejmuje ubezpieczenie.' },
    '2ed670c9': {
      description:
        'Mogę omówić typowe problemy w podróży, takie jak zagubiony bagaż lub opóźnienie.',
    },
    dbf5b8a3: {
      description: 'Mogę zadawać przewodnikowi szczegółowe pytania o miejsce i jego historię.',
    },
    '8153b28f': { description: 'Mogę zgłosić kradzież na policji i odpowiedzieć na pytania.' },
    e79eca48: {
      description:
        'Mogę poprosić o pomoc, gdy za granicą załatwiam sprawy w nieznanych mi urzędach.',
    },
    '9b61f720': { description: 'Mogę zapytać innych o zdanie i się do niego odnieść.' },
    '9f023210': { description: 'Potrafię powiedzieć, co sądzę o książce, i to uzasadnić.' },
    d82777b3: {
      description: 'Mogę opowiedzieć o muzyce, którą kocham, i o tym, ile dla mnie znaczy.',
    },
    '71f0359b': { description: 'Potrafię streścić wiadomość prasową własnymi słowami.' },
    '66eea3ef': { description: 'Potrafię porównać życie w mieście z życiem na wsi.' },
    '45179a8d': {
      description: 'Potrafię wyjaśnić powiedzenie z mojego języka komuś, kto go nigdy nie słyszał.',
    },
    '668e4ed6': { description: 'Mogę przedstawić siebie i swoją rolę nowemu zespołowi.' },
    f259ae73: {
      description: 'Potrafię przedstawić swoje doświadczenie i mocne strony na rozmowie o pracę.',
    },
    b96fdd87: { description: 'Potrafię krok po kroku wyjaśnić zadanie koledze z pracy.' },
    '990aab58': { description: 'Mogę poprosić szefa o wolne i zaproponować, kto mnie zastąpi.' },
    '03e4ade7': {
      description: 'Mogę zdać relację z postępów projektu i powiedzieć, co go opóźnia.',
    },
    '6bc41c3d': {
      description: 'Mogę zgłaszać propozycje na zebraniu i odnosić się do pomysłów innych.',
    },
    '9c7b40ad': {
      description: 'Potrafię wyobrazić sobie, co bym robił, gdyby moje życie wyglądało inaczej.',
    },
    '5973e63d': { description: 'Potrafię namówić przyjaciela, żeby spróbował czegoś nowego.' },
    '5bb182cf': {
      description: 'Mogę porównać różne miejsca na wakacje i omówić ich wady i zalety.',
    },
    '5bd2ca78': {
      description: 'Potrafię znaleźć kompromis, gdy ja i przyjaciel chcemy czegoś innego.',
    },
    '31a3b12b': {
      description: 'Potrafię wyjaśnić nieporozumienie i powiedzieć, o co naprawdę mi chodziło.',
    },
    f3fe5225: {
      description: 'Potrafię opowiedzieć dłuższą historię i utrzymać ciekawość słuchaczy.',
    },
    '67f3d4ab': { description: 'Mogę włączyć się do ożywionej dyskusji na znany mi temat.' },
    e5b21fe5: {
      description: 'Potrafię opisać rzecz innymi słowami, gdy nie wiem, jak się nazywa.',
    },
    '7ce5989d': { description: 'Potrafię grzecznie komuś przerwać, a potem wrócić do tematu.' },
    '1732c21d': { description: 'Mogę łatwiej skupić się na głównym argumencie w dyskusji.' },
    cad3a9d9: { description: 'Potrafię wyjaśnić, jak działa urządzenie lub przebiega proces.' },
    cefed0ac: {
      description:
        'Potrafię szczegółowo mówić o swojej dziedzinie tak, by słuchacz się nie zgubił.',
    },
    '642c783f': {
      description: 'Mogę dyskutować o tym, jak technologia zmienia nasze codzienne życie.',
    },
    '05e3c2b6': { description: 'Potrafię wyjaśnić przyczyny i skutki problemu w moim mieście.' },
    '901e26bd': {
      description:
        'Potrafię złożyć reklamację i uprzejmie, lecz stanowczo domagać się rozwiązania.',
    },
    b0d15d8f: { description: 'Mogę omówić szczegóły umowy najmu z właścicielem mieszkania.' },
    '0918950e': { description: 'Mogę zadzwonić pod numer alarmowy i dokładnie opisać sytuację.' },
    '2a551d3c': { description: 'Mogę zapytać specjalistę o ryzyko leczenia i inne możliwości.' },
    '94fba84e': { description: 'Potrafię pogodzić dwoje przyjaciół, którzy się pokłócili.' },
    bca3c8fd: {
      description:
        'Potrafię precyzyjnie wyrażać myśli i opinie, przekonująco argumentować i odpowiadać na złożone argumenty innych.',
    },
    '30538dff': {
      description: 'Potrafię przedstawić obie strony zagadnienia, zanim zajmę stanowisko.',
    },
    '034f1fa1': {
      description: 'Potrafię grzecznie zauważyć, że argument jest wewnętrznie sprzeczny.',
    },
    a3dcf4f7: {
      description: 'Mogę dopytać, aby wyjaśnić niejasności lub upewnić się, że dobrze rozumiem.',
    },
    c142f6bd: {
      description: 'Mogę w luźnej dyskusji podać argumenty w obronie sprawy, która mnie pasjonuje.',
    },
    e8563343: { description: 'Mogę zmienić zdanie w dyskusji i powiedzieć, co mnie przekonało.' },
    c7b0c2a1: { description: 'Potrafię poprowadzić zebranie i podsumować ustalenia.' },
    '392ca47e': { description: 'Mogę wygłosić krótką prezentację i odpowiedzieć na pytania.' },
    e733e25a: { description: 'Potrafię negocjować wynagrodzenie i dobrze uzasadnić podwyżkę.' },
    eb72fb3d: { description: 'Mogę przeprowadzić rozmowę z kandydatem do pracy przez Skype.' },
    '15962c1f': { description: 'Potrafię do kogoś zadzwonić i przez jakiś czas grać swoją rolę.' },
    f6303670: {
      description: 'Potrafię szybko zareagować, gdy rozmowa przybiera nieoczekiwany obrót.',
    },
    '1d3f9c17': {
      description: 'Potrafię zająć jasne stanowisko w aktualnej sprawie i poprzeć je przykładami.',
    },
    db9fc710: { description: 'Mogę dyskutować o tym, jak media wpływają na poglądy ludzi.' },
    '039b1ccc': {
      description:
        'Potrafię wyjaśnić, jak działają szkoły w moim kraju i co warto w nich poprawić.',
    },
    '61af4ba9': {
      description: 'Potrafię wyjaśnić skomplikowany temat tak, by zrozumiał go początkujący.',
    },
    '529b2c8d': {
      description: 'Mogę dyskutować o tym, jak zmieni się praca i co to oznacza dla mojego zawodu.',
    },
    '8b2ebbf7': { description: 'Potrafię debatować o polityce i uczciwie traktować drugą stronę.' },
    de93c7ff: { description: 'Mogę uzgodnić z wykonawcą zakres prac, terminy i cenę.' },
    '675b05a5': { description: 'Mogę omówić warunki kredytu z doradcą w banku.' },
    '6ed32e14': {
      description:
        'Potrafię zakwestionować rachunek lub mandat i przekonująco przedstawić swoje racje.',
    },
    '54af1237': {
      description: 'Potrafię dokładnie zrelacjonować zdarzenie, którego byłem świadkiem.',
    },
    '14ecbac7': {
      description: 'Mogę przekazać agentowi ubezpieczeniowemu szczegóły wypadku samochodowego.',
    },
    c8a7fcf5: {
      description: 'Mogę zadać prawnikowi precyzyjne pytania o umowę, zanim ją podpiszę.',
    },
    ae196713: {
      description:
        'Potrafię bez protekcjonalnego tonu doradzić młodszemu koledze, jak może pracować lepiej.',
    },
    d9432131: {
      description: 'Potrafię spokojnie odpowiedzieć na krytykę i poprosić o konkretne przykłady.',
    },
    '777cb8bc': { description: 'Potrafię rozpoznać ironię i odpowiedzieć na nią z humorem.' },
    f6abf433: {
      description: 'Mogę rozmawiać o uczuciach i relacjach we wszystkich ich odcieniach.',
    },
    '82dfced5': { description: 'Potrafię z szacunkiem i logicznie podważyć opinię przyjaciela.' },
    '596b4bfc': {
      description: 'W restauracji mogę poprosić kelnera o szczegółowe informacje dietetyczne.',
    },
    '7abe6be3': { description: 'Potrafię opowiedzieć anegdotę i trafić z puentą.' },
    '8d20371b': {
      description:
        'Mogę snuć przypuszczenia o przyczynach zdarzenia i ocenić, na ile są prawdopodobne.',
    },
    f184d2ee: { description: 'Mogę omówić dylemat moralny i uzasadnić swoją decyzję.' },
    '415e0516': {
      description:
        'Potrafię zinterpretować powieść lub sztukę i omówić, co autor chciał przekazać.',
    },
    '9968b327': {
      description: 'Mogę dyskutować o różnicach kulturowych bez uciekania się do stereotypów.',
    },
    '004b2649': {
      description: 'Potrafię przedstawić pomysł inwestorom i odpowiedzieć na ich wątpliwości.',
    },
    '40fc6a63': { description: 'Potrafię dostosować sposób mówienia do osoby i okazji.' },
    '35181f4b': { description: 'Mogę wznieść toast lub wygłosić krótką mowę na uroczystości.' },
    '33110b83': { description: 'Potrafię naturalnie używać idiomów i gier słownych.' },
    '6d0e2c53': {
      description:
        'Potrafię ciepło i z empatią pocieszyć przyjaciela, który przeżywa trudne chwile.',
    },
    e2bf8741: { description: 'Mogę omówić z weterynarzem problemy zdrowotne swojego zwierzaka.' },
  },
};
