/** Levels, packs and skills in German. */
export default {
  levels: {
    A1: {
      title: 'Neuling',
      description:
        'Beherrschen von grundlegenden Wörtern und Sätzen im Zusammenhang mit persönlichen Daten.',
    },
    A2: {
      title: 'Lernend',
      description: 'Vertraut mit einfachen Sätzen, weniger abhängig von Wiederholungen.',
    },
    A3: {
      title: 'Fortgeschritten Lernend',
      description: 'Fähig in Alltagssituationen, einfache Sätze, Gesprächsanfänger.',
    },
    B1: {
      title: 'Kompetent',
      description:
        'Spricht mit Leichtigkeit über Familie, Arbeit und Reisen; unterhält sich in einfachen Gesprächen.',
    },
    B2: {
      title: 'Fortgeschritten Kompetent',
      description:
        'Aktiv in vertrauten Themen; kompetent im Umgang mit weniger geläufigem Vokabular.',
    },
    B3: {
      title: 'Erfahren',
      description:
        'Äußert klare Standpunkte zu allgemeinen Themen; fließend mit gelegentlichen Pausen.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Neuling 1' },
      1: { title: 'Neuling 2' },
      2: { title: 'Neuling 3' },
      3: { title: 'Neuling 4' },
      4: { title: 'Neuling 5' },
    },
    A2: {
      0: { title: 'Lernend 1' },
      1: { title: 'Lernend 2' },
      2: { title: 'Lernend 3' },
      3: { title: 'Lernend 4' },
      4: { title: 'Lernend 5' },
      5: { title: 'Lernend 6' },
    },
    A3: {
      0: { title: 'Fortgeschritten Lernend 1' },
      1: { title: 'Fortgeschritten Lernend 2' },
      2: { title: 'Fortgeschritten Lernend 3' },
      3: { title: 'Fortgeschritten Lernend 4' },
      4: { title: 'Fortgeschritten Lernend 5' },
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
      0: { title: 'Fortgeschritten Kompetent 1' },
      1: { title: 'Fortgeschritten Kompetent 2' },
      2: { title: 'Fortgeschritten Kompetent 3' },
      3: { title: 'Fortgeschritten Kompetent 4' },
      4: { title: 'Fortgeschritten Kompetent 5' },
    },
    B3: {
      0: { title: 'Erfahren 1' },
      1: { title: 'Erfahren 2' },
      2: { title: 'Erfahren 3' },
      3: { title: 'Erfahren 4' },
      4: { title: 'Erfahren 5' },
    },
  },
  skills: {
    11469342: { description: 'Ich kann in einem Café einen Kaffee oder Tee bestellen.' },
    23742529: {
      description: 'Ich kann ein einfaches Problem mit meinem Handy oder Computer erklären.',
    },
    50150356: {
      description: 'Ich kann darüber diskutieren, was jeder von uns für den Umweltschutz tun kann.',
    },
    52290641: { description: 'Ich kann eine Serie empfehlen und sagen, für wen sie geeignet ist.' },
    63246768: {
      description:
        'Ich kann über Nutzen und Risiken einer Diät oder eines Fitnesstrends diskutieren.',
    },
    75719813: {
      description: 'Ich kann über den Preis und den Zustand eines Gebrauchtwagens verhandeln.',
    },
    '4832d490': { description: 'Ich kann einfache Ausdrücke verstehen und verwenden.' },
    a68eefcc: { description: 'Ich kann einfache Begrüßungen verstehen.' },
    dc9a66cd: { description: 'Ich kann mich jemandem vorstellen.' },
    a9053500: { description: 'Ich kann sagen, aus welchem Land ich komme.' },
    '1cfef464': { description: 'Ich kann sagen, welche Sprachen ich spreche.' },
    b58eb0fd: {
      description: 'Ich kann mich verabschieden und jemandem einen schönen Tag wünschen.',
    },
    '8d5556d7': {
      description:
        'Ich kann sagen, wenn ich ein Wort oder ein Zeichen nicht verstehe, und um eine Erklärung bitten.',
    },
    '1b695fe7': {
      description: 'Ich kann jemanden bitten, langsamer zu sprechen oder etwas zu wiederholen.',
    },
    '4e6951e4': { description: 'Ich kann einfache Fragen zu meiner Person verstehen.' },
    aa718724: {
      description: 'Ich kann jemanden nach dem Namen fragen und danach, wie man ihn schreibt.',
    },
    '255b14ad': { description: 'Ich kann sagen, wie alt ich bin und wann ich Geburtstag habe.' },
    '30efc567': { description: 'Ich kann sagen, wer zu meiner Familie gehört.' },
    '531228b8': { description: 'Ich kann nach einer Telefonnummer fragen und meine nennen.' },
    e098a116: { description: 'Ich kann nach der Uhrzeit fragen und sagen, wie spät es ist.' },
    c2f0ee72: { description: 'Ich kann die Wochentage nennen und sagen, welcher Tag heute ist.' },
    ad4abafa: { description: 'Ich kann sagen, was ich mag und was nicht.' },
    '89735f69': { description: 'Ich kann fragen, wie viel etwas kostet.' },
    c3f47f98: { description: 'Ich kann jemanden nach dem Weg fragen.' },
    '5f866871': {
      description:
        'Ich kann einer Person, die sich verlaufen hat, einen einfachen Weg beschreiben.',
    },
    dd9a6b4b: { description: 'Ich kann nach der Toilette fragen und die Antwort verstehen.' },
    b6e187f9: { description: 'Ich kann eine Fahrkarte für den Bus oder den Zug kaufen.' },
    '3cab7823': { description: 'Ich kann im Restaurant etwas zu essen bestellen.' },
    fb238d7f: { description: 'Ich kann um die Rechnung bitten und mein Essen bezahlen.' },
    '5ef93069': { description: 'Ich kann einen Freund fragen, wie es ihm geht.' },
    acc1239b: { description: 'Ich kann sagen, was ich beruflich mache oder was ich studiere.' },
    '2cf0d0e0': { description: 'Ich kann sagen, wie das Wetter ist.' },
    c90499fe: { description: 'Ich kann sagen, dass ich hungrig, durstig oder müde bin.' },
    '8c92e69b': {
      description: 'Ich kann einfache Besorgungen erledigen, zum Beispiel eine Kinokarte kaufen.',
    },
    '788692ad': {
      description: 'Ich kann in ein paar einfachen Sätzen sagen, was ich jeden Tag mache.',
    },
    '548c80c7': { description: 'Ich kann in einfachen Sätzen über meine Hobbys sprechen.' },
    '0671e230': { description: 'Ich kann beschreiben, wie eine Person aussieht.' },
    '133ab991': { description: 'Ich kann sagen, wie oft ich etwas mache.' },
    '8bf40335': { description: 'Ich kann einfache Meinungen äußern.' },
    ed57feb9: {
      description: 'Ich kann sagen, warum mir ein Lied, ein Film oder ein Buch gefällt.',
    },
    '51583b26': { description: 'Ich kann jemanden einladen, etwas mit mir zu unternehmen.' },
    '5bc7fef0': {
      description: 'Ich kann ein Hotelzimmer buchen und nach den Annehmlichkeiten fragen.',
    },
    '57fb7d23': { description: 'Ich kann nach Preisen fragen und darüber sprechen.' },
    '7b8ce6da': {
      description: 'Ich kann Kleidung kaufen und nach einer anderen Größe oder Farbe fragen.',
    },
    '8d149e76': { description: 'Ich kann fragen, wann mein Zug fährt und wo ich umsteigen muss.' },
    ce055423: { description: 'Ich kann einem Taxifahrer sagen, wohin ich möchte.' },
    '094cfa8d': {
      description: 'Ich kann sagen, dass in meinem Hotelzimmer etwas nicht funktioniert.',
    },
    c16a3381: { description: 'Ich kann die Zimmer und die Möbel in meinem Zuhause beschreiben.' },
    '2f1f01e3': {
      description: 'Ich kann über mein Haustier sprechen oder über ein Tier, das ich mag.',
    },
    eee2d940: {
      description: 'Bei einem informellen Gespräch kann ich grundlegende Fragen beantworten.',
    },
    '3327f72a': { description: 'Ich kann dir erklären, wo sich mein Zuhause befindet.' },
    '9d3d964d': { description: 'Ich kann Zeit und Ort für ein Treffen vereinbaren.' },
    ffdee49a: { description: 'Ich kann im Restaurant Fragen zur Speisekarte stellen.' },
    cd8bd813: {
      description: 'Ich kann mich für ein Geschenk bedanken und sagen, warum es mir gefällt.',
    },
    f99d2650: { description: 'Ich kann mich für einen kleinen Fehler entschuldigen.' },
    '0beb8c74': { description: 'Ich kann Komplimente machen und annehmen.' },
    '370070c0': { description: 'Ich kann jemandem gratulieren und alles Gute wünschen.' },
    '3bd90566': { description: 'Ich kann eine Einladung annehmen oder höflich ablehnen.' },
    '046eaec7': { description: 'Ich kann jemandem erzählen, was ich gestern gemacht habe.' },
    d361091a: { description: 'Ich kann über meine Pläne für die nächsten Tage sprechen.' },
    '3e44dd01': {
      description: 'Ich kann einen typischen Tag bei der Arbeit oder in der Schule beschreiben.',
    },
    '892e74f3': {
      description: 'Ich kann einen Kollegen nach seinen Plänen fürs Wochenende fragen.',
    },
    '2e580f84': {
      description: 'Ich kann einen Kollegen oder Mitschüler um Hilfe bei einer Aufgabe bitten.',
    },
    '83f3dcd0': { description: 'Ich kann jemandem am Telefon eine kurze Nachricht hinterlassen.' },
    d889ed67: { description: 'Ich kann einem Arzt oder Apotheker sagen, wo es wehtut.' },
    ee4cde37: {
      description: 'Ich kann einen Termin vereinbaren und sagen, welcher Tag mir passt.',
    },
    ad025dfa: {
      description: 'Ich kann ein Paket verschicken und fragen, wie lange es unterwegs ist.',
    },
    c2ca2497: {
      description: 'Ich kann etwas im Geschäft zurückgeben und sagen, was damit nicht stimmt.',
    },
    a4ddb989: { description: 'Ich kann erklären, wie man ein einfaches Gericht zubereitet.' },
    '40a58931': {
      description: 'Ich kann zwei Dinge vergleichen und sagen, welches mir besser gefällt.',
    },
    '99b2a27a': { description: 'Ich kann von meinem letzten Urlaub erzählen.' },
    '385b8978': { description: 'Ich kann beschreiben, wie mein bester Freund ist.' },
    '2c3da953': {
      description: 'Ich kann ein Gericht aus meinem Land empfehlen und sagen, was darin ist.',
    },
    f48463a8: {
      description: 'Ich kann ein Gespräch mit einer Person beginnen, die ich nicht kenne.',
    },
    '396e7d85': {
      description:
        'Ich kann von meiner Kindheit und dem Ort erzählen, an dem ich aufgewachsen bin.',
    },
    c10c06de: {
      description: 'Ich kann einen neuen Nachbarn kennenlernen und ihn nach der Gegend fragen.',
    },
    '14d05332': {
      description: 'Ich kann jemandem meine Hilfe anbieten und sagen, was ich tun kann.',
    },
    bc5d76d3: {
      description: 'Ich kann einen Termin absagen oder verschieben und einen Grund nennen.',
    },
    '100f7227': { description: 'Ich kann jemandem sagen, warum ich zu spät gekommen bin.' },
    eaed287a: { description: 'Ich kann etwas als verloren melden und es beschreiben.' },
    '483bcb8c': {
      description: 'Ich kann mich höflich über ein Essen oder eine Dienstleistung beschweren.',
    },
    '6ff17643': {
      description:
        'Ich kann einen Ort beschreiben, den ich besucht habe, und was ich dort gesehen habe.',
    },
    e4037df1: {
      description: 'Ich kann nach Tipps fragen, was man in einer Stadt sehen und unternehmen kann.',
    },
    '410001fa': {
      description:
        'Ich kann einen längeren Weg mit mehreren Etappen und Orientierungspunkten erklären.',
    },
    fc0c208b: {
      description: 'Ich kann verschiedene Reisemöglichkeiten vergleichen und eine auswählen.',
    },
    '1cd9aeae': {
      description:
        'Ich kann von einem Feiertag in meinem Land erzählen und davon, wie wir ihn feiern.',
    },
    ce521e9a: { description: 'Ich kann dir Informationen über die Stadt geben, in der ich lebe.' },
    b0b1915c: {
      description: 'Ich kann die Handlung eines Films beschreiben, den ich kürzlich gesehen habe.',
    },
    ad857d83: { description: 'Ich kann kurz von etwas Lustigem erzählen, das mir passiert ist.' },
    f5ddd36a: { description: 'Ich kann erzählen, was ich tue, um fit und gesund zu bleiben.' },
    '6274c0ff': {
      description: 'Ich kann Pläne für einen Urlaub oder eine Ferienreise besprechen.',
    },
    dc36c9c7: {
      description: 'Ich kann mit Freunden eine Party planen und absprechen, wer was macht.',
    },
    '4afd901c': {
      description: 'Ich kann meine Aufgaben bei der Arbeit oder meine Studienfächer beschreiben.',
    },
    '713534cf': {
      description: 'Ich kann von meiner Schulzeit erzählen und davon, was ich dort gelernt habe.',
    },
    '38bde7a2': {
      description: 'Ich kann in einem Vorstellungsgespräch einfache Fragen beantworten.',
    },
    '5266a720': {
      description: 'Ich kann jemandem zustimmen oder widersprechen und das kurz begründen.',
    },
    '68bb7a27': { description: 'Ich kann über meine Träume und Ziele für die Zukunft sprechen.' },
    '498f8049': { description: 'Ich kann ein Gespräch mit eigenen Fragen in Gang halten.' },
    '46f2e746': {
      description: 'Ich kann von meiner Familie erzählen und davon, wie gut wir uns verstehen.',
    },
    d1784f20: {
      description: 'Ich kann ein Erlebnis beschreiben und sagen, wie ich mich gefühlt habe.',
    },
    a838072b: {
      description: 'Ich kann erklären, was mir an meiner Arbeit gefällt und was ich ändern würde.',
    },
    a2382106: { description: 'Ich kann einem Freund bei einem Alltagsproblem einen Rat geben.' },
    eab8a839: {
      description: 'Ich kann beschreiben, wie sich mein Leben im Lauf der Jahre verändert hat.',
    },
    d8a7f71b: {
      description: 'Ich kann einem Arzt meine Symptome beschreiben und nach der Behandlung fragen.',
    },
    '2e3841b9': {
      description: 'Ich kann eine Wohnung besichtigen und den Vermieter nach Einzelheiten fragen.',
    },
    '28639b17': { description: 'Ich kann ein Bankkonto eröffnen und nach den Gebühren fragen.' },
    '2ab001ac': {
      description: 'Ich kann dem Kundendienst am Telefon ein technisches Problem beschreiben.',
    },
    a5a5e8b8: {
      description:
        'Ich kann um eine Rückerstattung bitten und erklären, warum ich unzufrieden bin.',
    },
    c70bd603: {
      description: 'Ich kann einem Mechaniker erklären, was mit meinem Auto nicht stimmt.',
    },
    af70cbf6: {
      description: 'Ich kann am Flughafen einchecken und Fragen zu meinem Gepäck beantworten.',
    },
    '5af7c5d6': {
      description: 'Ich kann ein Auto mieten und fragen, was die Versicherung abdeckt.',
    },
    '2ed670c9': {
      description:
        'Ich kann typische Reiseprobleme besprechen, etwa verlorenes Gepäck oder eine Verspätung.',
    },
    dbf5b8a3: {
      description:
        'Ich kann einem Reiseführer genaue Fragen zu einem Ort und seiner Geschichte stellen.',
    },
    '8153b28f': {
      description: 'Ich kann bei der Polizei einen Diebstahl anzeigen und ihre Fragen beantworten.',
    },
    e79eca48: {
      description:
        'Ich kann um Hilfe bitten, wenn ich im Ausland mit unbekannten Behörden zu tun habe.',
    },
    '9b61f720': { description: 'Ich kann andere nach ihrer Meinung fragen und darauf eingehen.' },
    '9f023210': { description: 'Ich kann sagen, was ich von einem Buch halte, und das begründen.' },
    d82777b3: {
      description: 'Ich kann über meine Lieblingsmusik sprechen und darüber, was sie mir bedeutet.',
    },
    '71f0359b': {
      description: 'Ich kann eine Nachrichtenmeldung in eigenen Worten zusammenfassen.',
    },
    '66eea3ef': {
      description: 'Ich kann das Leben in der Stadt mit dem Leben auf dem Land vergleichen.',
    },
    '45179a8d': {
      description:
        'Ich kann jemandem ein Sprichwort aus meiner Sprache erklären, der es noch nie gehört hat.',
    },
    '668e4ed6': { description: 'Ich kann mich und meine Rolle einem neuen Team vorstellen.' },
    f259ae73: {
      description:
        'Ich kann in einem Vorstellungsgespräch meine Erfahrung und meine Stärken darstellen.',
    },
    b96fdd87: {
      description:
        'Ich kann meinen Kolleginnen und Kollegen eine Aufgabe Schritt für Schritt erklären.',
    },
    '990aab58': {
      description: 'Ich kann meinen Chef um Urlaub bitten und eine Vertretung vorschlagen.',
    },
    '03e4ade7': { description: 'Ich kann berichten, wie ein Projekt läuft und woran es hakt.' },
    '6bc41c3d': {
      description:
        'Ich kann in einer Besprechung Vorschläge machen und auf die Ideen anderer eingehen.',
    },
    '9c7b40ad': {
      description: 'Ich kann mir ausmalen, was ich tun würde, wenn mein Leben anders wäre.',
    },
    '5973e63d': { description: 'Ich kann einen Freund überreden, etwas Neues auszuprobieren.' },
    '5bb182cf': {
      description:
        'Ich kann verschiedene Urlaubsziele vergleichen und ihre Vor- und Nachteile besprechen.',
    },
    '5bd2ca78': {
      description:
        'Ich kann einen Kompromiss finden, wenn ein Freund und ich Verschiedenes wollen.',
    },
    '31a3b12b': {
      description:
        'Ich kann ein Missverständnis aufklären und erklären, was ich wirklich gemeint habe.',
    },
    f3fe5225: {
      description: 'Ich kann eine längere Geschichte erzählen und dabei die Spannung halten.',
    },
    '67f3d4ab': {
      description:
        'Ich kann mich an einer lebhaften Diskussion über ein vertrautes Thema beteiligen.',
    },
    e5b21fe5: { description: 'Ich kann etwas umschreiben, wenn ich nicht weiß, wie es heißt.' },
    '7ce5989d': {
      description: 'Ich kann jemanden höflich unterbrechen und dann zum Thema zurückkehren.',
    },
    '1732c21d': {
      description:
        'Ich kann mich in einer Diskussion leichter auf das Hauptargument konzentrieren.',
    },
    cad3a9d9: { description: 'Ich kann erklären, wie ein Gerät oder ein Ablauf funktioniert.' },
    cefed0ac: {
      description:
        'Ich kann ausführlich über mein Fachgebiet sprechen, sodass mein Gegenüber mir folgen kann.',
    },
    '642c783f': {
      description: 'Ich kann darüber diskutieren, wie Technik unseren Alltag verändert.',
    },
    '05e3c2b6': {
      description: 'Ich kann die Ursachen und Folgen eines Problems in meiner Stadt erklären.',
    },
    '901e26bd': {
      description:
        'Ich kann mich beschweren und auf einer Lösung bestehen, ohne unhöflich zu werden.',
    },
    b0d15d8f: {
      description: 'Ich kann die Einzelheiten eines Mietvertrags mit meinem Vermieter besprechen.',
    },
    '0918950e': { description: 'Ich kann einen Notruf absetzen und die Lage genau beschreiben.' },
    '2a551d3c': {
      description:
        'Ich kann einen Facharzt nach den Risiken und Alternativen einer Behandlung fragen.',
    },
    '94fba84e': {
      description: 'Ich kann vermitteln, wenn sich zwei meiner Freunde zerstritten haben.',
    },
    bca3c8fd: {
      description:
        'Ich kann meine Gedanken und Meinungen präzise ausdrücken, überzeugend argumentieren und auf komplexe Argumente anderer eingehen.',
    },
    '30538dff': {
      description: 'Ich kann beide Seiten einer Frage darstellen, bevor ich Stellung beziehe.',
    },
    '034f1fa1': {
      description: 'Ich kann höflich darauf hinweisen, dass ein Argument widersprüchlich ist.',
    },
    a3dcf4f7: {
      description:
        'Ich kann nachfragen, um Unklarheiten zu beseitigen oder mich zu vergewissern, dass ich richtig verstanden habe.',
    },
    c142f6bd: {
      description:
        'Ich kann in lockeren Diskussionen ein Thema, das mir am Herzen liegt, mit Argumenten verteidigen.',
    },
    e8563343: {
      description:
        'Ich kann in einer Diskussion meine Meinung ändern und sagen, was mich überzeugt hat.',
    },
    c7b0c2a1: {
      description: 'Ich kann eine Besprechung leiten und die Beschlüsse zusammenfassen.',
    },
    '392ca47e': {
      description: 'Ich kann eine kurze Präsentation halten und Fragen dazu beantworten.',
    },
    e733e25a: {
      description: 'Ich kann über mein Gehalt verhandeln und eine Erhöhung gut begründen.',
    },
    eb72fb3d: {
      description: 'Ich kann über Skype ein Vorstellungsgespräch mit einem Bewerber führen.',
    },
    '15962c1f': {
      description: 'Ich kann ein Telefonat führen und dabei eine Weile eine Rolle spielen.',
    },
    f6303670: {
      description: 'Ich kann schnell reagieren, wenn ein Gespräch eine unerwartete Wendung nimmt.',
    },
    '1d3f9c17': {
      description:
        'Ich kann zu einem aktuellen Thema klar Stellung beziehen und das mit Beispielen belegen.',
    },
    db9fc710: {
      description:
        'Ich kann darüber diskutieren, wie die Medien das Denken der Menschen beeinflussen.',
    },
    '039b1ccc': {
      description:
        'Ich kann erklären, wie die Schulen in meinem Land funktionieren und was ich verbessern würde.',
    },
    '61af4ba9': {
      description: 'Ich kann ein kompliziertes Thema so erklären, dass ein Anfänger es versteht.',
    },
    '529b2c8d': {
      description:
        'Ich kann darüber diskutieren, wie sich die Arbeit verändern wird und was das für meinen Beruf bedeutet.',
    },
    '8b2ebbf7': {
      description:
        'Ich kann über eine politische Frage debattieren und dabei fair zur Gegenseite bleiben.',
    },
    de93c7ff: {
      description:
        'Ich kann mich mit einem Handwerker über die Arbeiten, den Zeitplan und den Preis einigen.',
    },
    '675b05a5': {
      description: 'Ich kann die Konditionen eines Kredits mit einem Bankberater besprechen.',
    },
    '6ed32e14': {
      description:
        'Ich kann einer Rechnung oder einem Bußgeld widersprechen und meine Gründe überzeugend darlegen.',
    },
    '54af1237': { description: 'Ich kann ein Ereignis, das ich beobachtet habe, genau schildern.' },
    '14ecbac7': {
      description:
        'Ich kann einem Versicherungsvertreter die Einzelheiten eines Autounfalls schildern.',
    },
    c8a7fcf5: {
      description:
        'Ich kann einem Anwalt genaue Fragen zu einem Vertrag stellen, bevor ich unterschreibe.',
    },
    ae196713: {
      description:
        'Ich kann einem jüngeren Kollegen Tipps für seine Arbeit geben, ohne herablassend zu wirken.',
    },
    d9432131: {
      description: 'Ich kann gelassen auf Kritik reagieren und nach konkreten Beispielen fragen.',
    },
    '777cb8bc': { description: 'Ich kann Ironie erkennen und mit Humor darauf reagieren.' },
    f6abf433: {
      description: 'Ich kann über Gefühle und Beziehungen in all ihren Facetten sprechen.',
    },
    '82dfced5': {
      description:
        'Ich kann die Meinung eines Freundes/einer Freundin auf respektvolle und logische Weise hinterfragen.',
    },
    '596b4bfc': {
      description:
        'Ich kann den Kellner im Restaurant nach genauen Angaben zu Zutaten und Ernährung fragen.',
    },
    '7abe6be3': { description: 'Ich kann eine Anekdote so erzählen, dass die Pointe sitzt.' },
    '8d20371b': {
      description:
        'Ich kann über die Gründe für ein Ereignis spekulieren und sagen, wie wahrscheinlich sie jeweils sind.',
    },
    f184d2ee: {
      description: 'Ich kann ein moralisches Dilemma erörtern und meine Entscheidung begründen.',
    },
    '415e0516': {
      description:
        'Ich kann einen Roman oder ein Theaterstück deuten und erörtern, was der Autor sagen wollte.',
    },
    '9968b327': {
      description:
        'Ich kann über kulturelle Unterschiede sprechen, ohne auf Klischees zurückzugreifen.',
    },
    '004b2649': {
      description: 'Ich kann Investoren eine Idee vorstellen und auf ihre Zweifel eingehen.',
    },
    '40fc6a63': {
      description: 'Ich kann meine Ausdrucksweise der Person und dem Anlass anpassen.',
    },
    '35181f4b': {
      description: 'Ich kann bei einer Feier einen Toast ausbringen oder eine kurze Rede halten.',
    },
    '33110b83': {
      description:
        'Ich kann Redewendungen und Wortspiele so verwenden, dass sie natürlich klingen.',
    },
    '6d0e2c53': {
      description:
        'Ich kann einen Freund oder eine Freundin, der/die eine schwere Zeit durchmacht, mit einer freundlichen und einfühlsamen Sprache trösten.',
    },
    e2bf8741: {
      description: 'Ich kann die Gesundheitsprobleme meines Tieres mit dem Tierarzt besprechen.',
    },
  },
};
