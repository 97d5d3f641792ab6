/** Levels, packs and skills in Finnish. */
export default {
  levels: {
    A1: {
      title: 'Aloittelija',
      description: 'Perussanojen ja omiin tietoihin liittyvien ilmausten opettelua.',
    },
    A2: {
      title: 'Oppija',
      description: 'Varma yksinkertaisissa lauseissa, tarvitsee vähemmän toistoa.',
    },
    A3: {
      title: 'Kehittynyt Oppija',
      description: 'Pärjää arjen tilanteissa peruslauseilla, aloittaa keskusteluja.',
    },
    B1: {
      title: 'Pätevä',
      description:
        'Puhuu vaivatta perheestä, työstä ja matkailusta; pitää yllä yksinkertaisia keskusteluja.',
    },
    B2: {
      title: 'Edistynyt Pätevä',
      description: 'Aktiivinen tutuissa aiheissa; hallitsee myös harvinaisempaa sanastoa.',
    },
    B3: {
      title: 'Taitava',
      description: 'Ilmaisee selkeitä näkemyksiä yleisistä aiheista; sujuvasti, välillä taukoja.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Aloittelija 1' },
      1: { title: 'Aloittelija 2' },
      2: { title: 'Aloittelija 3' },
      3: { title: 'Aloittelija 4' },
      4: { title: 'Aloittelija 5' },
    },
    A2: {
      0: { title: 'Oppija 1' },
      1: { title: 'Oppija 2' },
      2: { title: 'Oppija 3' },
      3: { title: 'Oppija 4' },
      4: { title: 'Oppija 5' },
      5: { title: 'Oppija 6' },
    },
    A3: {
      0: { title: 'Kehittynyt Oppija 1' },
      1: { title: 'Kehittynyt Oppija 2' },
      2: { title: 'Kehittynyt Oppija 3' },
      3: { title: 'Kehittynyt Oppija 4' },
      4: { title: 'Kehittynyt Oppija 5' },
    },
    B1: {
      0: { title: 'Pätevä 1' },
      1: { title: 'Pätevä 2' },
      2: { title: 'Pätevä 3' },
      3: { title: 'Pätevä 4' },
      4: { title: 'Pätevä 5' },
      5: { title: 'Pätevä 6' },
    },
    B2: {
      0: { title: 'Edistynyt Pätevä 1' },
      1: { title: 'Edistynyt Pätevä 2' },
      2: { title: 'Edistynyt Pätevä 3' },
      3: { title: 'Edistynyt Pätevä 4' },
      4: { title: 'Edistynyt Pätevä 5' },
    },
    B3: {
      0: { title: 'Taitava 1' },
      1: { title: 'Taitava 2' },
      2: { title: 'Taitava 3' },
      3: { title: 'Taitava 4' },
      4: { title: 'Taitava 5' },
    },
  },
  skills: {
    11469342: { description: 'Voin tilata kahvia tai teetä kahvilassa.' },
    23742529: {
      description: 'Voin selittää yksinkertaisen puhelimeen tai tietokoneeseen liittyvän ongelman.',
    },
    50150356: {
      description: 'Voin keskustella siitä, mitä kukin meistä voi tehdä ympäristön hyväksi.',
    },
    52290641: { description: 'Voin suositella sarjaa ja kertoa, kenelle se sopii.' },
    63246768: {
      description: 'Voin keskustella ruokavalion tai kuntoilutrendin hyödyistä ja riskeistä.',
    },
    75719813: { description: 'Voin neuvotella käytetyn auton hinnasta ja kunnosta.' },
    '4832d490': { description: 'Ymmärrän ja osaan käyttää yksinkertaisia ilmauksia.' },
    a68eefcc: { description: 'Ymmärrän yksinkertaisia tervehdyksiä.' },
    dc9a66cd: { description: 'Osaan esitellä itseni.' },
    a9053500: { description: 'Osaan kertoa, mistä maasta olen kotoisin.' },
    '1cfef464': { description: 'Osaan kertoa, mitä kieliä puhun.' },
    b58eb0fd: { description: 'Osaan hyvästellä ja toivottaa hyvää päivänjatkoa.' },
    '8d5556d7': {
      description: 'Voin kertoa, jos en ymmärrä sanaa tai kylttiä, ja pyytää selvennystä.',
    },
    '1b695fe7': { description: 'Voin pyytää toista puhumaan hitaammin tai toistamaan.' },
    '4e6951e4': { description: 'Ymmärrän itseäni koskevia yksinkertaisia kysymyksiä.' },
    aa718724: { description: 'Voin kysyä toisen nimeä ja sen kirjoitusasua.' },
    '255b14ad': { description: 'Osaan kertoa ikäni ja syntymäpäiväni.' },
    '30efc567': { description: 'Osaan kertoa, keitä perheeseeni kuuluu.' },
    '531228b8': { description: 'Voin kysyä puhelinnumeroa ja antaa omani.' },
    e098a116: { description: 'Osaan kysyä ja kertoa, mitä kello on.' },
    c2f0ee72: { description: 'Osaan nimetä viikonpäivät ja kertoa, mikä päivä on.' },
    ad4abafa: { description: 'Voin kertoa, mistä pidän ja mistä en.' },
    '89735f69': { description: 'Voin kysyä, paljonko jokin maksaa.' },
    c3f47f98: { description: 'Voin kysyä joltakulta tietä.' },
    '5f866871': { description: 'Voin neuvoa eksyneelle tien yksinkertaisesti.' },
    dd9a6b4b: { description: 'Voin kysyä, missä vessa on, ja ymmärrän vastauksen.' },
    b6e187f9: { description: 'Voin ostaa bussi- tai junalipun.' },
    '3cab7823': { description: 'Voin tilata aterian ravintolassa.' },
    fb238d7f: { description: 'Voin pyytää laskun ja maksaa ateriani.' },
    '5ef93069': { description: 'Voin kysyä ystävältä, mitä hänelle kuuluu.' },
    acc1239b: { description: 'Voin kertoa, mitä teen työkseni tai mitä opiskelen.' },
    '2cf0d0e0': { description: 'Osaan kertoa, millainen sää on.' },
    c90499fe: { description: 'Osaan sanoa, että minulla on nälkä tai jano tai että olen väsynyt.' },
    '8c92e69b': { description: 'Pystyn hoitamaan perusasioita, kuten ostamaan elokuvalipun.' },
    '788692ad': {
      description: 'Voin kertoa muutamalla yksinkertaisella lauseella, mitä teen joka päivä.',
    },
    '548c80c7': { description: 'Voin kertoa harrastuksistani yksinkertaisin lausein.' },
    '0671e230': { description: 'Voin kuvailla ihmisen ulkonäköä.' },
    '133ab991': { description: 'Osaan kertoa, kuinka usein teen jotakin.' },
    '8bf40335': { description: 'Voin ilmaista yksinkertaisia mielipiteitä.' },
    ed57feb9: { description: 'Voin kertoa, miksi pidän laulusta, elokuvasta tai kirjasta.' },
    '51583b26': { description: 'Voin kutsua jonkun tekemään jotakin kanssani.' },
    '5bc7fef0': { description: 'Voin varata hotellihuoneen ja kysyä sen mukavuuksista.' },
    '57fb7d23': { description: 'Voin kysyä hintoja ja keskustella niistä.' },
    '7b8ce6da': { description: 'Voin ostaa vaatteita ja pyytää toista kokoa tai väriä.' },
    '8d149e76': { description: 'Voin kysyä, milloin junani lähtee ja missä minun pitää vaihtaa.' },
    ce055423: { description: 'Voin kertoa taksinkuljettajalle, minne haluan mennä.' },
    '094cfa8d': { description: 'Voin kertoa, että jokin hotellihuoneessani ei toimi.' },
    c16a3381: { description: 'Voin kuvailla kotini huoneita ja huonekaluja.' },
    '2f1f01e3': { description: 'Voin kertoa lemmikistäni tai eläimestä, josta pidän.' },
    eee2d940: { description: 'Voin vastata peruskysymyksiin arkisessa keskustelussa.' },
    '3327f72a': { description: 'Voin selittää, missä kotini sijaitsee.' },
    '9d3d964d': { description: 'Voin sopia tapaamisen ajan ja paikan.' },
    ffdee49a: { description: 'Voin kysyä ravintolassa ruokalistasta.' },
    cd8bd813: { description: 'Voin kiittää lahjasta ja kertoa, miksi pidän siitä.' },
    f99d2650: { description: 'Osaan pyytää anteeksi pientä virhettä.' },
    '0beb8c74': { description: 'Osaan antaa ja ottaa vastaan kohteliaisuuksia.' },
    '370070c0': { description: 'Osaan onnitella ja toivottaa kaikkea hyvää.' },
    '3bd90566': { description: 'Voin ottaa kutsun vastaan tai kieltäytyä siitä kohteliaasti.' },
    '046eaec7': { description: 'Voin kertoa, mitä tein eilen.' },
    d361091a: { description: 'Voin kertoa lähipäivien suunnitelmistani.' },
    '3e44dd01': { description: 'Voin kuvailla tavallista työ- tai koulupäivää.' },
    '892e74f3': { description: 'Voin kysyä työkaverilta hänen viikonloppusuunnitelmistaan.' },
    '2e580f84': { description: 'Voin pyytää työ- tai luokkakaverilta apua tehtävään.' },
    '83f3dcd0': { description: 'Voin jättää jollekulle lyhyen viestin puhelimessa.' },
    d889ed67: { description: 'Voin kertoa lääkärille tai apteekkarille, mihin sattuu.' },
    ee4cde37: { description: 'Voin varata ajan ja kertoa, mikä päivä minulle sopii.' },
    ad025dfa: { description: 'Voin lähettää paketin ja kysyä, kauanko toimitus kestää.' },
    c2ca2497: { description: 'Voin palauttaa tuotteen kauppaan ja kertoa, mikä siinä on vikana.' },
    a4ddb989: { description: 'Voin selittää, miten yksinkertainen ruoka valmistetaan.' },
    '40a58931': { description: 'Voin verrata kahta asiaa ja kertoa, kummasta pidän enemmän.' },
    '99b2a27a': { description: 'Voin kertoa viime lomastani.' },
    '385b8978': { description: 'Voin kuvailla, millainen paras ystäväni on.' },
    '2c3da953': { description: 'Voin suositella kotimaani ruokaa ja kertoa, mitä siinä on.' },
    f48463a8: { description: 'Voin aloittaa keskustelun tuntemattoman kanssa.' },
    '396e7d85': { description: 'Voin kertoa lapsuudestani ja paikasta, jossa kasvoin.' },
    c10c06de: { description: 'Voin tutustua uuteen naapuriin ja kysellä asuinalueesta.' },
    '14d05332': { description: 'Voin tarjota apuani ja kertoa, mitä voin tehdä.' },
    bc5d76d3: { description: 'Voin perua tai siirtää tapaamisen ja kertoa syyn.' },
    '100f7227': { description: 'Voin kertoa, miksi myöhästyin.' },
    eaed287a: { description: 'Voin ilmoittaa kadonneesta tavarasta ja kuvailla sen.' },
    '483bcb8c': { description: 'Osaan valittaa kohteliaasti ateriasta tai palvelusta.' },
    '6ff17643': { description: 'Voin kuvailla paikkaa, jossa olen käynyt, ja mitä siellä näin.' },
    e4037df1: {
      description: 'Voin pyytää vinkkejä siitä, mitä kaupungissa kannattaa nähdä ja tehdä.',
    },
    '410001fa': {
      description: 'Voin neuvoa pidemmän reitin, jossa on useita vaiheita ja maamerkkejä.',
    },
    fc0c208b: { description: 'Voin vertailla eri matkustustapoja ja valita niistä yhden.' },
    '1cd9aeae': {
      description: 'Voin kertoa kotimaani juhlapäivästä ja siitä, miten sitä vietetään.',
    },
    ce521e9a: { description: 'Voin antaa tietoa kaupungista, jossa asun.' },
    b0b1915c: { description: 'Voin kuvailla hiljattain näkemäni elokuvan juonen.' },
    ad857d83: {
      description: 'Voin kertoa lyhyen tarinan jostakin hauskasta, mitä minulle sattui.',
    },
    f5ddd36a: { description: 'Voin kertoa, mitä teen pysyäkseni kunnossa ja terveenä.' },
    '6274c0ff': { description: 'Voin keskustella loma- tai matkasuunnitelmista.' },
    dc36c9c7: { description: 'Voin suunnitella juhlat ystävien kanssa ja sopia työnjaosta.' },
    '4afd901c': { description: 'Voin kuvailla työtehtäviäni tai opiskelemiani aineita.' },
    '713534cf': { description: 'Voin kertoa kouluajastani ja siitä, mitä silloin opin.' },
    '38bde7a2': { description: 'Voin vastata yksinkertaisiin kysymyksiin työhaastattelussa.' },
    '5266a720': { description: 'Voin olla samaa tai eri mieltä ja perustella sen lyhyesti.' },
    '68bb7a27': { description: 'Voin kertoa unelmistani ja tulevaisuuden tavoitteistani.' },
    '498f8049': { description: 'Pystyn pitämään keskustelua yllä omilla kysymyksilläni.' },
    '46f2e746': { description: 'Voin kertoa perheestäni ja siitä, miten tulemme toimeen.' },
    d1784f20: { description: 'Voin kuvailla kokemusta ja kertoa, miltä minusta tuntui.' },
    a838072b: { description: 'Voin selittää, mistä pidän työssäni ja mitä muuttaisin.' },
    a2382106: { description: 'Voin neuvoa ystävää arkisessa ongelmassa.' },
    eab8a839: { description: 'Voin kuvailla, miten elämäni on muuttunut vuosien varrella.' },
    d8a7f71b: { description: 'Voin kuvailla oireeni lääkärille ja kysyä hoidosta.' },
    '2e3841b9': {
      description: 'Voin käydä asuntonäytössä ja kysyä vuokranantajalta yksityiskohdista.',
    },
    '28639b17': { description: 'Voin avata pankkitilin ja kysyä palvelumaksuista.' },
    '2ab001ac': { description: 'Voin kuvailla teknisen ongelman asiakaspalvelulle puhelimessa.' },
    a5a5e8b8: {
      description: 'Voin pyytää rahojani takaisin ja selittää, miksi en ole tyytyväinen.',
    },
    c70bd603: { description: 'Voin selittää mekaanikolle, mikä autossani on vikana.' },
    af70cbf6: {
      description:
        'Voin tehdä lähtöselvityksen lentoasemalla ja vastata kysymyksiin matkatavaroistani.',
    },
    '5af7c5d6': { description: 'Voin vuokrata auton ja kysyä, mitä vakuutus kattaa.' },
    '2ed670c9': {
      description:
        'Voin keskustella tavallisista matkaongelmista, kuten kadonneista laukuista tai myöhästymisestä.',
    },
    dbf5b8a3: {
      description: 'Voin esittää oppaalle tarkkoja kysymyksiä paikasta ja sen historiasta.',
    },
    '8153b28f': { description: 'Voin ilmoittaa varkaudesta poliisille ja vastata kysymyksiin.' },
    e79eca48: {
      description: 'Voin pyytää apua, kun asioin ulkomailla vieraiden viranomaisten kanssa.',
    },
    '9b61f720': { description: 'Voin kysyä muiden mielipidettä ja vastata siihen.' },
    '9f023210': { description: 'Voin kertoa mielipiteeni kirjasta ja perustella sen.' },
    d82777b3: {
      description: 'Voin kertoa rakastamastani musiikista ja sen merkityksestä minulle.',
    },
    '71f0359b': { description: 'Voin tiivistää uutisen omin sanoin.' },
    '66eea3ef': { description: 'Voin verrata elämää kaupungissa ja maalla.' },
    '45179a8d': {
      description:
        'Voin selittää oman kieleni sanonnan ihmiselle, joka ei ole koskaan kuullut sitä.',
    },
    '668e4ed6': { description: 'Voin esitellä itseni ja roolini uudelle tiimille.' },
    f259ae73: { description: 'Voin esitellä kokemukseni ja vahvuuteni työhaastattelussa.' },
    b96fdd87: { description: 'Voin selittää tehtävän työkaverille vaihe vaiheelta.' },
    '990aab58': { description: 'Voin pyytää pomoltani vapaata ja ehdottaa sijaista.' },
    '03e4ade7': { description: 'Voin raportoida, miten projekti etenee ja mikä sitä hidastaa.' },
    '6bc41c3d': { description: 'Voin tehdä ehdotuksia kokouksessa ja kommentoida muiden ideoita.' },
    '9c7b40ad': { description: 'Voin kuvitella, mitä tekisin, jos elämäni olisi toisenlaista.' },
    '5973e63d': { description: 'Pystyn suostuttelemaan ystävän kokeilemaan jotakin uutta.' },
    '5bb182cf': {
      description:
        'Voin vertailla eri lomakohteita ja keskustella niiden hyvistä ja huonoista puolista.',
    },
    '5bd2ca78': {
      description: 'Pystyn löytämään kompromissin, kun haluamme ystäväni kanssa eri asioita.',
    },
    '31a3b12b': {
      description: 'Voin selvittää väärinkäsityksen ja selittää, mitä oikeasti tarkoitin.',
    },
    f3fe5225: { description: 'Voin kertoa pidemmän tarinan ja pitää kuulijat uteliaina.' },
    '67f3d4ab': { description: 'Voin osallistua vilkkaaseen keskusteluun tutusta aiheesta.' },
    e5b21fe5: { description: 'Voin kuvailla asiaa toisin sanoin, kun en tiedä sen nimeä.' },
    '7ce5989d': { description: 'Osaan keskeyttää kohteliaasti ja palata sitten aiheeseen.' },
    '1732c21d': { description: 'Pystyn keskittymään helpommin keskustelun pääväitteeseen.' },
    cad3a9d9: { description: 'Voin selittää, miten laite tai prosessi toimii.' },
    cefed0ac: {
      description: 'Voin puhua alastani yksityiskohtaisesti niin, että kuulija pysyy mukana.',
    },
    '642c783f': { description: 'Voin keskustella siitä, miten teknologia muuttaa arkeamme.' },
    '05e3c2b6': { description: 'Voin selittää kaupunkini ongelman syyt ja seuraukset.' },
    '901e26bd': { description: 'Voin tehdä valituksen ja vaatia ratkaisua olematta epäkohtelias.' },
    b0d15d8f: {
      description: 'Voin keskustella vuokrasopimuksen yksityiskohdista vuokranantajani kanssa.',
    },
    '0918950e': { description: 'Voin soittaa hätäpuhelun ja kuvailla tilanteen tarkasti.' },
    '2a551d3c': { description: 'Voin kysyä erikoislääkäriltä hoidon riskeistä ja vaihtoehdoista.' },
    '94fba84e': { description: 'Voin toimia sovittelijana, kun kaksi ystävääni on riitaantunut.' },
    bca3c8fd: {
      description:
        'Pystyn ilmaisemaan ajatukseni ja mielipiteeni täsmällisesti, perustelemaan vakuuttavasti ja vastaamaan muiden monimutkaisiin väitteisiin.',
    },
    '30538dff': { description: 'Voin esitellä asian molemmat puolet ennen kuin otan kantaa.' },
    '034f1fa1': { description: 'Osaan huomauttaa kohteliaasti, että väite on ristiriitainen.' },
    a3dcf4f7: {
      description:
        'Voin esittää jatkokysymyksiä selvittääkseni epäselvyyksiä tai varmistaakseni, että ymmärsin.',
    },
    c142f6bd: {
      description: 'Voin puolustaa minulle tärkeää aihetta perusteluin rennossa keskustelussa.',
    },
    e8563343: {
      description: 'Voin muuttaa mieltäni keskustelussa ja kertoa, mikä minut vakuutti.',
    },
    c7b0c2a1: { description: 'Voin johtaa kokousta ja tiivistää sen päätökset.' },
    '392ca47e': {
      description: 'Voin pitää lyhyen esityksen ja vastata sitä koskeviin kysymyksiin.',
    },
    e733e25a: { description: 'Voin neuvotella palkastani ja perustella korotuksen hyvin.' },
    eb72fb3d: { description: 'Voin haastatella mahdollista työnhakijaa Skypen kautta.' },
    '15962c1f': { description: 'Voin soittaa puhelun ja pysyä roolissa jonkin aikaa.' },
    f6303670: {
      description: 'Pystyn reagoimaan nopeasti, kun keskustelu saa yllättävän käänteen.',
    },
    '1d3f9c17': {
      description: 'Voin ottaa selvän kannan ajankohtaiseen aiheeseen ja tukea sitä esimerkein.',
    },
    db9fc710: { description: 'Voin keskustella siitä, miten media vaikuttaa ihmisten ajatteluun.' },
    '039b1ccc': {
      description: 'Voin selittää, miten koulut toimivat kotimaassani ja mitä parantaisin.',
    },
    '61af4ba9': {
      description: 'Voin selittää monimutkaisen aiheen niin, että aloittelijakin ymmärtää sen.',
    },
    '529b2c8d': {
      description: 'Voin keskustella siitä, miten työ muuttuu ja mitä se merkitsee ammatilleni.',
    },
    '8b2ebbf7': {
      description: 'Voin väitellä poliittisesta kysymyksestä ja olla reilu vastapuolta kohtaan.',
    },
    de93c7ff: { description: 'Voin sopia urakoitsijan kanssa työstä, aikataulusta ja hinnasta.' },
    '675b05a5': { description: 'Voin keskustella lainan ehdoista pankin neuvojan kanssa.' },
    '6ed32e14': {
      description: 'Voin riitauttaa laskun tai sakon ja esittää perusteluni vakuuttavasti.',
    },
    '54af1237': { description: 'Voin kertoa tarkasti tapahtumasta, jonka näin.' },
    '14ecbac7': {
      description: 'Voin kertoa auto-onnettomuuden yksityiskohdat vakuutusvirkailijalle.',
    },
    c8a7fcf5: {
      description:
        'Voin esittää juristille tarkkoja kysymyksiä sopimuksesta ennen allekirjoittamista.',
    },
    ae196713: {
      description: 'Voin neuvoa nuorempaa kollegaa parantamaan työtään vaikuttamatta alentuvalta.',
    },
    d9432131: {
      description:
        'Pystyn vastaamaan kritiikkiin rauhallisesti ja pyytämään konkreettisia esimerkkejä.',
    },
    '777cb8bc': { description: 'Osaan tunnistaa ironian ja vastata siihen huumorilla.' },
    f6abf433: { description: 'Voin puhua tunteista ja ihmissuhteista kaikkine vivahteineen.' },
    '82dfced5': {
      description: 'Voin kyseenalaistaa ystäväni mielipiteen kunnioittavasti ja johdonmukaisesti.',
    },
    '596b4bfc': {
      description: 'Voin kysyä tarjoilijalta tarkkoja ruokavalioon liittyviä tietoja.',
    },
    '7abe6be3': { description: 'Osaan kertoa kaskun niin, että loppuhuipennus osuu.' },
    '8d20371b': {
      description: 'Voin pohtia tapahtuman syitä ja arvioida, kuinka todennäköinen kukin on.',
    },
    f184d2ee: { description: 'Voin keskustella moraalisesta pulmasta ja perustella ratkaisuni.' },
    '415e0516': {
      description: 'Voin tulkita romaania tai näytelmää ja pohtia, mitä tekijä halusi sanoa.',
    },
    '9968b327': { description: 'Voin keskustella kulttuurieroista turvautumatta stereotypioihin.' },
    '004b2649': {
      description: 'Voin esitellä idean sijoittajille ja vastata heidän epäilyksiinsä.',
    },
    '40fc6a63': { description: 'Osaan mukauttaa puhetapani ihmisen ja tilanteen mukaan.' },
    '35181f4b': { description: 'Voin pitää juhlissa maljapuheen tai muun lyhyen puheen.' },
    '33110b83': {
      description: 'Osaan käyttää sanontoja ja sanaleikkejä niin, että ne kuulostavat luontevilta.',
    },
    '6d0e2c53': {
      description: 'Voin lohduttaa vaikeaa aikaa elävää ystävää lempein ja myötätuntoisin sanoin.',
    },
    e2bf8741: {
      description: 'Voin keskustella lemmikkini terveysongelmista eläinlääkärin kanssa.',
    },
  },
};
