/** Levels, packs and skills in Romanian. */
export default {
  levels: {
    A1: {
      title: 'Începător',
      description: 'Stăpânirea cuvintelor de bază, a frazelor legate de detalii personale.',
    },
    A2: {
      title: 'Novice',
      description: 'Încrezător în propoziții simple, mai puțin dependent de repetiții.',
    },
    A3: {
      title: 'Novice avansat',
      description: 'Capabil în situații cotidiene, propoziții de bază, început de conversație.',
    },
    B1: {
      title: 'Competent',
      description:
        'Discută cu ușurință despre familie, muncă, călătorii; întreține conversații simple.',
    },
    B2: {
      title: 'Competent Avansat',
      description: 'Activ în subiecte familiare; competent cu vocabularul mai puțin obișnuit.',
    },
    B3: {
      title: 'Competent Expert',
      description: 'Exprimă puncte de vedere clare pe teme generale; fluent, cu pauze ocazionale.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Începător 1' },
      1: { title: 'Începător 2' },
      2: { title: 'Începător 3' },
      3: { title: 'Începător 4' },
      4: { title: 'Începător 5' },
    },
    A2: {
      0: { title: 'Novice 1' },
      1: { title: 'Novice 2' },
      2: { title: 'Novice 3' },
      3: { title: 'Novice 4' },
      4: { title: 'Novice 5' },
      5: { title: 'Novice 6' },
    },
    A3: {
      0: { title: 'Novice avansat 1' },
      1: { title: 'Novice avansat 2' },
      2: { title: 'Novice avansat 3' },
      3: { title: 'Novice avansat 4' },
      4: { title: 'Novice avansat 5' },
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
      0: { title: 'Competent Avansat 1' },
      1: { title: 'Competent Avansat 2' },
      2: { title: 'Competent Avansat 3' },
      3: { title: 'Competent Avansat 4' },
      4: { title: 'Competent Avansat 5' },
    },
    B3: {
      0: { title: 'Competent Expert 1' },
      1: { title: 'Competent Expert 2' },
      2: { title: 'Competent Expert 3' },
      3: { title: 'Competent Expert 4' },
      4: { title: 'Competent Expert 5' },
    },
  },
  skills: {
    11469342: { description: 'Pot comanda o cafea sau un ceai la o cafenea.' },
    23742529: { description: 'Pot să explic o problemă simplă cu telefonul sau calculatorul meu.' },
    50150356: {
      description: 'Pot discuta despre ce poate face fiecare dintre noi pentru a proteja mediul.',
    },
    52290641: { description: 'Pot să recomand un serial și să spun cui i se potrivește.' },
    63246768: {
      description:
        'Pot discuta beneficiile și riscurile unei diete sau ale unei tendințe din fitness.',
    },
    75719813: { description: 'Pot negocia prețul și starea unei mașini la mâna a doua.' },
    '4832d490': { description: 'Pot să înțeleg și să folosesc expresii simple.' },
    a68eefcc: { description: 'Pot să înțeleg saluturi simple.' },
    dc9a66cd: { description: 'Mă pot prezenta cuiva.' },
    a9053500: { description: 'Pot să spun din ce țară vin.' },
    '1cfef464': { description: 'Pot să spun ce limbi vorbesc.' },
    b58eb0fd: { description: 'Pot să-mi iau rămas-bun și să urez cuiva o zi bună.' },
    '8d5556d7': {
      description: 'Pot să spun că nu înțeleg un cuvânt sau un indicator și să cer lămuriri.',
    },
    '1b695fe7': { description: 'Pot să rog pe cineva să vorbească mai rar sau să repete ceva.' },
    '4e6951e4': { description: 'Pot înțelege întrebări simple despre mine.' },
    aa718724: { description: 'Pot să întreb pe cineva cum îl cheamă și cum i se scrie numele.' },
    '255b14ad': { description: 'Pot să spun câți ani am și când este ziua mea.' },
    '30efc567': { description: 'Pot să spun cine face parte din familia mea.' },
    '531228b8': { description: 'Pot să cer un număr de telefon și să-l dau pe al meu.' },
    e098a116: { description: 'Pot să întreb și să spun cât este ceasul.' },
    c2f0ee72: { description: 'Pot să numesc zilele săptămânii și să spun ce zi este.' },
    ad4abafa: { description: 'Pot să spun ce îmi place și ce nu îmi place.' },
    '89735f69': { description: 'Pot întreba cât costă ceva.' },
    c3f47f98: { description: 'Pot cere cuiva indicații de drum.' },
    '5f866871': { description: 'Pot da indicații simple cuiva care s-a rătăcit.' },
    dd9a6b4b: { description: 'Pot să întreb unde este toaleta și să înțeleg răspunsul.' },
    b6e187f9: { description: 'Pot cumpăra un bilet de autobuz sau de tren.' },
    '3cab7823': { description: 'Pot comanda o masă la restaurant.' },
    fb238d7f: { description: 'Pot să cer nota și să plătesc masa.' },
    '5ef93069': { description: 'Pot întreba un prieten ce mai face.' },
    acc1239b: { description: 'Pot să spun ce meserie am sau ce studiez.' },
    '2cf0d0e0': { description: 'Pot să spun cum este vremea.' },
    c90499fe: { description: 'Pot să spun că mi-e foame, că mi-e sete sau că sunt obosit.' },
    '8c92e69b': {
      description: 'Pot face tranzacții simple, cum ar fi cumpărarea unui bilet la film.',
    },
    '788692ad': { description: 'Pot să spun în câteva propoziții simple ce fac în fiecare zi.' },
    '548c80c7': { description: 'Pot vorbi despre hobby-urile mele în propoziții simple.' },
    '0671e230': { description: 'Pot descrie cum arată o persoană.' },
    '133ab991': { description: 'Pot să spun cât de des fac ceva.' },
    '8bf40335': { description: 'Pot exprima opinii simple.' },
    ed57feb9: { description: 'Pot să spun de ce îmi place un cântec, un film sau o carte.' },
    '51583b26': { description: 'Pot invita pe cineva să facem ceva împreună.' },
    '5bc7fef0': { description: 'Pot să rezerv o cameră de hotel și să întreb despre facilități.' },
    '57fb7d23': { description: 'Pot să întreb de prețuri și să le discut.' },
    '7b8ce6da': { description: 'Pot să cumpăr haine și să cer altă mărime sau altă culoare.' },
    '8d149e76': { description: 'Pot întreba când pleacă trenul meu și unde trebuie să schimb.' },
    ce055423: { description: 'Îi pot spune unui taximetrist unde vreau să ajung.' },
    '094cfa8d': { description: 'Pot să spun că ceva nu funcționează în camera mea de hotel.' },
    c16a3381: { description: 'Pot descrie camerele și mobila din locuința mea.' },
    '2f1f01e3': {
      description: 'Pot vorbi despre animalul meu de companie sau despre un animal care îmi place.',
    },
    eee2d940: { description: 'Pot răspunde la întrebări de bază într-o conversație informală.' },
    '3327f72a': { description: 'Pot să vă explic unde se află locuința mea.' },
    '9d3d964d': { description: 'Pot stabili ora și locul unei întâlniri.' },
    ffdee49a: { description: 'Pot pune întrebări despre meniu la restaurant.' },
    cd8bd813: { description: 'Pot să mulțumesc pentru un cadou și să spun de ce îmi place.' },
    f99d2650: { description: 'Îmi pot cere scuze pentru o mică greșeală.' },
    '0beb8c74': { description: 'Pot să fac și să primesc complimente.' },
    '370070c0': { description: 'Pot să felicit pe cineva și să-i urez toate cele bune.' },
    '3bd90566': { description: 'Pot să accept o invitație sau să o refuz politicos.' },
    '046eaec7': { description: 'Pot povesti cuiva ce am făcut ieri.' },
    d361091a: { description: 'Pot vorbi despre planurile mele pentru zilele următoare.' },
    '3e44dd01': { description: 'Pot descrie o zi obișnuită la serviciu sau la școală.' },
    '892e74f3': { description: 'Pot întreba un coleg ce planuri are pentru weekend.' },
    '2e580f84': {
      description: 'Pot cere ajutorul unui coleg de serviciu sau de clasă pentru o sarcină.',
    },
    '83f3dcd0': { description: 'Pot lăsa cuiva un mesaj scurt la telefon.' },
    d889ed67: { description: 'Pot să-i spun unui medic sau unui farmacist unde mă doare.' },
    ee4cde37: { description: 'Pot să fac o programare și să spun ce zi îmi convine.' },
    ad025dfa: { description: 'Pot să trimit un colet și să întreb în cât timp ajunge.' },
    c2ca2497: { description: 'Pot să returnez un produs la magazin și să spun ce problemă are.' },
    a4ddb989: { description: 'Pot explica cum se prepară o mâncare simplă.' },
    '40a58931': { description: 'Pot să compar două lucruri și să spun pe care îl prefer.' },
    '99b2a27a': { description: 'Pot vorbi despre ultima mea vacanță.' },
    '385b8978': { description: 'Pot descrie cum este cel mai bun prieten al meu.' },
    '2c3da953': { description: 'Pot să recomand o mâncare din țara mea și să spun ce conține.' },
    f48463a8: { description: 'Pot începe o conversație cu cineva pe care nu îl cunosc.' },
    '396e7d85': {
      description: 'Pot vorbi despre copilăria mea și despre locul în care am crescut.',
    },
    c10c06de: { description: 'Pot să fac cunoștință cu un vecin nou și să întreb despre cartier.' },
    '14d05332': { description: 'Pot să-mi ofer ajutorul cuiva și să spun ce pot face.' },
    bc5d76d3: { description: 'Pot să anulez sau să mut o programare și să dau un motiv.' },
    '100f7227': { description: 'Pot să spun cuiva de ce am întârziat.' },
    eaed287a: { description: 'Pot să anunț că am pierdut un obiect și să-l descriu.' },
    '483bcb8c': { description: 'Mă pot plânge politicos de o mâncare sau de un serviciu.' },
    '6ff17643': { description: 'Pot descrie un loc pe care l-am vizitat și ce am văzut acolo.' },
    e4037df1: { description: 'Pot cere sfaturi despre ce este de văzut și de făcut într-un oraș.' },
    '410001fa': { description: 'Pot explica un traseu mai lung, cu mai multe etape și repere.' },
    fc0c208b: { description: 'Pot să compar diferite moduri de a călători și să aleg unul.' },
    '1cd9aeae': {
      description: 'Pot vorbi despre o sărbătoare din țara mea și despre cum o ținem.',
    },
    ce521e9a: { description: 'Pot da informații despre orașul în care locuiesc.' },
    b0b1915c: { description: 'Pot povesti acțiunea unui film pe care l-am văzut de curând.' },
    ad857d83: { description: 'Pot povesti pe scurt ceva amuzant care mi s-a întâmplat.' },
    f5ddd36a: { description: 'Pot vorbi despre ce fac ca să rămân în formă și sănătos.' },
    '6274c0ff': { description: 'Pot discuta planuri pentru o vacanță sau o excursie.' },
    dc36c9c7: {
      description: 'Pot să plănuiesc o petrecere cu prietenii și să stabilesc cine ce face.',
    },
    '4afd901c': {
      description: 'Îmi pot descrie sarcinile de la serviciu sau materiile pe care le studiez.',
    },
    '713534cf': { description: 'Pot vorbi despre anii de școală și despre ce am învățat acolo.' },
    '38bde7a2': { description: 'Pot răspunde la întrebări simple la un interviu de angajare.' },
    '5266a720': { description: 'Pot să fiu sau nu de acord cu cineva și să motivez pe scurt.' },
    '68bb7a27': { description: 'Pot vorbi despre visurile și obiectivele mele de viitor.' },
    '498f8049': { description: 'Pot întreține o conversație punând la rândul meu întrebări.' },
    '46f2e746': { description: 'Pot vorbi despre familia mea și despre cât de bine ne înțelegem.' },
    d1784f20: { description: 'Pot să descriu o experiență și să spun cum m-am simțit.' },
    a838072b: { description: 'Pot explica ce îmi place la munca mea și ce aș schimba.' },
    a2382106: { description: 'Pot să-i dau unui prieten un sfat într-o problemă de zi cu zi.' },
    eab8a839: { description: 'Pot descrie cum mi s-a schimbat viața de-a lungul anilor.' },
    d8a7f71b: {
      description: 'Pot să-mi descriu simptomele unui medic și să întreb despre tratament.',
    },
    '2e3841b9': { description: 'Pot să vizionez un apartament și să cer detalii proprietarului.' },
    '28639b17': { description: 'Pot să deschid un cont bancar și să întreb despre comisioane.' },
    '2ab001ac': {
      description: 'Pot descrie la telefon o problemă tehnică serviciului de asistență.',
    },
    a5a5e8b8: { description: 'Pot să cer banii înapoi și să explic de ce nu sunt mulțumit.' },
    c70bd603: { description: 'Pot să-i explic unui mecanic ce problemă are mașina mea.' },
    af70cbf6: {
      description: 'Pot să mă înregistrez la aeroport și să răspund la întrebări despre bagaje.',
    },
    '5af7c5d6': { description: 'Pot să închiriez o mașină și să întreb ce acoperă asigurarea.' },
    '2ed670c9': {
      description:
        'Pot discuta probleme obișnuite de călătorie, cum ar fi bagajele pierdute sau întârzierile.',
    },
    dbf5b8a3: {
      description: 'Pot pune unui ghid întrebări detaliate despre un loc și istoria lui.',
    },
    '8153b28f': { description: 'Pot să reclam un furt la poliție și să răspund la întrebări.' },
    e79eca48: {
      description:
        'Pot cere ajutor când am de-a face cu autorități necunoscute într-o țară străină.',
    },
    '9b61f720': { description: 'Pot să cer părerea altora și să răspund la ea.' },
    '9f023210': { description: 'Pot să spun ce cred despre o carte și să explic de ce.' },
    d82777b3: {
      description: 'Pot vorbi despre muzica pe care o iubesc și despre ce înseamnă ea pentru mine.',
    },
    '71f0359b': { description: 'Pot rezuma o știre cu propriile cuvinte.' },
    '66eea3ef': { description: 'Pot compara viața la oraș cu viața la țară.' },
    '45179a8d': {
      description: 'Pot explica o zicală din limba mea cuiva care nu a auzit-o niciodată.',
    },
    '668e4ed6': { description: 'Pot să mă prezint unei echipe noi și să-mi explic rolul.' },
    f259ae73: {
      description: 'Îmi pot prezenta experiența și punctele forte la un interviu de angajare.',
    },
    b96fdd87: { description: 'Pot să-i explic unui coleg o sarcină pas cu pas.' },
    '990aab58': {
      description: 'Pot să-i cer șefului zile libere și să propun cine m-ar putea înlocui.',
    },
    '03e4ade7': { description: 'Pot raporta cum merge un proiect și ce îl întârzie.' },
    '6bc41c3d': {
      description: 'Pot să fac propuneri într-o ședință și să răspund la ideile celorlalți.',
    },
    '9c7b40ad': { description: 'Îmi pot imagina ce aș face dacă viața mea ar fi altfel.' },
    '5973e63d': { description: 'Pot convinge un prieten să încerce ceva nou.' },
    '5bb182cf': {
      description:
        'Pot să compar destinații de vacanță și să le discut avantajele și dezavantajele.',
    },
    '5bd2ca78': {
      description: 'Pot găsi un compromis când eu și un prieten vrem lucruri diferite.',
    },
    '31a3b12b': {
      description: 'Pot să lămuresc o confuzie și să explic ce am vrut de fapt să spun.',
    },
    f3fe5225: {
      description: 'Pot să spun o poveste mai lungă și să țin trează curiozitatea ascultătorilor.',
    },
    '67f3d4ab': { description: 'Mă pot alătura unei discuții aprinse pe o temă cunoscută.' },
    e5b21fe5: { description: 'Pot descrie un lucru cu alte cuvinte când nu știu cum se numește.' },
    '7ce5989d': { description: 'Pot să întrerup politicos pe cineva și apoi să revin la subiect.' },
    '1732c21d': {
      description: 'Mă pot concentra mai ușor asupra argumentului principal dintr-o discuție.',
    },
    cad3a9d9: { description: 'Pot explica cum funcționează un aparat sau un proces.' },
    cefed0ac: {
      description: 'Pot vorbi în detaliu despre domeniul meu fără ca ascultătorul să piardă firul.',
    },
    '642c783f': {
      description: 'Pot discuta despre felul în care tehnologia ne schimbă viața de zi cu zi.',
    },
    '05e3c2b6': { description: 'Pot explica cauzele și urmările unei probleme din orașul meu.' },
    '901e26bd': {
      description:
        'Pot să fac o reclamație și să insist pentru o soluție fără să devin nepoliticos.',
    },
    b0d15d8f: { description: 'Pot discuta cu proprietarul detaliile unui contract de închiriere.' },
    '0918950e': { description: 'Pot să sun la urgențe și să descriu situația cu precizie.' },
    '2a551d3c': {
      description: 'Pot întreba un specialist despre riscurile și alternativele unui tratament.',
    },
    '94fba84e': { description: 'Pot media între doi prieteni care s-au certat.' },
    bca3c8fd: {
      description:
        'Pot să-mi exprim precis gândurile și opiniile, să argumentez convingător și să răspund la argumentele complexe ale altora.',
    },
    '30538dff': {
      description: 'Pot prezenta ambele fețe ale unei probleme înainte de a lua poziție.',
    },
    '034f1fa1': { description: 'Pot să arăt politicos că un argument se contrazice.' },
    a3dcf4f7: {
      description:
        'Pot pune întrebări suplimentare ca să lămuresc ambiguități sau să confirm că am înțeles.',
    },
    c142f6bd: {
      description:
        'Pot aduce argumente în discuții informale ca să apăr un subiect care mă pasionează.',
    },
    e8563343: {
      description: 'Pot să-mi schimb părerea într-o discuție și să spun ce m-a convins.',
    },
    c7b0c2a1: { description: 'Pot să conduc o ședință și să rezum ce s-a hotărât.' },
    '392ca47e': { description: 'Pot să țin o scurtă prezentare și să răspund la întrebări.' },
    e733e25a: {
      description: 'Pot să-mi negociez salariul și să aduc motive bune pentru o mărire.',
    },
    eb72fb3d: { description: 'Pot intervieva pe Skype un posibil candidat la un post.' },
    '15962c1f': { description: 'Pot să dau un telefon și să joc un rol pentru o vreme.' },
    f6303670: { description: 'Pot reacționa repede când o conversație ia o turnură neașteptată.' },
    '1d3f9c17': {
      description: 'Pot să iau o poziție clară pe o temă actuală și să o susțin cu exemple.',
    },
    db9fc710: {
      description: 'Pot discuta despre felul în care presa influențează ce cred oamenii.',
    },
    '039b1ccc': {
      description: 'Pot explica cum funcționează școlile din țara mea și ce aș îmbunătăți.',
    },
    '61af4ba9': { description: 'Pot explica un subiect complicat pe înțelesul unui începător.' },
    '529b2c8d': {
      description: 'Pot discuta cum se va schimba munca și ce înseamnă asta pentru profesia mea.',
    },
    '8b2ebbf7': {
      description: 'Pot să dezbat o chestiune politică și să rămân corect față de cealaltă parte.',
    },
    de93c7ff: {
      description: 'Pot conveni cu un constructor asupra lucrărilor, termenelor și prețului.',
    },
    '675b05a5': { description: 'Pot discuta condițiile unui credit cu un consilier bancar.' },
    '6ed32e14': {
      description: 'Pot să contest o factură sau o amendă și să-mi prezint convingător motivele.',
    },
    '54af1237': { description: 'Pot relata cu precizie un eveniment la care am fost martor.' },
    '14ecbac7': {
      description: 'Pot comunica unui agent de asigurări detaliile unui accident de mașină.',
    },
    c8a7fcf5: {
      description: 'Pot pune unui avocat întrebări precise despre un contract înainte să-l semnez.',
    },
    ae196713: {
      description:
        'Pot sfătui un coleg mai tânăr cum să lucreze mai bine fără să par condescendent.',
    },
    d9432131: { description: 'Pot să răspund calm la critici și să cer exemple concrete.' },
    '777cb8bc': { description: 'Pot să recunosc ironia și să-i răspund cu umor.' },
    f6abf433: { description: 'Pot vorbi despre sentimente și relații în toate nuanțele lor.' },
    '82dfced5': {
      description: 'Pot pune la îndoială părerea unui prieten într-un mod respectuos și logic.',
    },
    '596b4bfc': {
      description: 'Pot să-i cer chelnerului informații precise legate de regimul alimentar.',
    },
    '7abe6be3': { description: 'Pot să spun o anecdotă și să-i nimeresc poanta.' },
    '8d20371b': {
      description:
        'Pot să fac presupuneri despre cauzele unui eveniment și să spun cât de probabilă este fiecare.',
    },
    f184d2ee: { description: 'Pot să discut o dilemă morală și să-mi justific decizia.' },
    '415e0516': {
      description:
        'Pot să interpretez un roman sau o piesă și să discut ce a vrut să spună autorul.',
    },
    '9968b327': {
      description: 'Pot discuta diferențele culturale fără să recurg la stereotipuri.',
    },
    '004b2649': {
      description: 'Pot să prezint o idee unor investitori și să răspund la îndoielile lor.',
    },
    '40fc6a63': { description: 'Îmi pot adapta felul de a vorbi la persoană și la ocazie.' },
    '35181f4b': { description: 'Pot ține un toast sau un scurt discurs la o sărbătoare.' },
    '33110b83': { description: 'Pot folosi firesc expresii și jocuri de cuvinte.' },
    '6d0e2c53': {
      description:
        'Pot alina cu vorbe calde și empatice un prieten care trece printr-o perioadă grea.',
    },
    e2bf8741: {
      description: 'Pot discuta cu veterinarul problemele de sănătate ale animalului meu.',
    },
  },
};
