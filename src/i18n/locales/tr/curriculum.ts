/** Levels, packs and skills in Turkish. */
export default {
  levels: {
    A1: {
      title: 'Yeni Başlayan',
      description: 'Kişisel detaylarla ilgili temel kelimelere, ifadelere hakim olmak.',
    },
    A2: {
      title: 'Öğrenen',
      description: 'Basit cümlelerle kendine güvenir, tekrara daha az bağımlıdır.',
    },
    A3: {
      title: 'İleri Seviye Öğrenen',
      description: 'Günlük durumlarda yetenekli, temel cümleler, konuşma başlatıcı.',
    },
    B1: {
      title: 'Yetkin',
      description: 'Aile, iş, seyahat konularını kolaylıkla tartışır; basit konuşmaları sürdürür.',
    },
    B2: {
      title: 'İleri Yetkin',
      description: 'Bildik konularda aktif; daha az kullanılan kelimeler konusunda yetkin.',
    },
    B3: {
      title: 'Deneyimli',
      description:
        'Genel konular hakkında net görüşler ifade eder; ara sıra duraklamalarla birlikte akıcıdır.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Yeni Başlayan 1' },
      1: { title: 'Yeni Başlayan 2' },
      2: { title: 'Yeni Başlayan 3' },
      3: { title: 'Yeni Başlayan 4' },
      4: { title: 'Yeni Başlayan 5' },
    },
    A2: {
      0: { title: 'Öğrenen 1' },
      1: { title: 'Öğrenen 2' },
      2: { title: 'Öğrenen 3' },
      3: { title: 'Öğrenen 4' },
      4: { title: 'Öğrenen 5' },
      5: { title: 'Öğrenen 6' },
    },
    A3: {
      0: { title: 'İleri Seviye Öğrenen 1' },
      1: { title: 'İleri Seviye Öğrenen 2' },
      2: { title: 'İleri Seviye Öğrenen 3' },
      3: { title: 'İleri Seviye Öğrenen 4' },
      4: { title: 'İleri Seviye Öğrenen 5' },
    },
    B1: {
      0: { title: 'Yetkin 1' },
      1: { title: 'Yetkin 2' },
      2: { title: 'Yetkin 3' },
      3: { title: 'Yetkin 4' },
      4: { title: 'Yetkin 5' },
      5: { title: 'Yetkin 6' },
    },
    B2: {
      0: { title: 'İleri Yetkin 1' },
      1: { title: 'İleri Yetkin 2' },
      2: { title: 'İleri Yetkin 3' },
      3: { title: 'İleri Yetkin 4' },
      4: { title: 'İleri Yetkin 5' },
    },
    B3: {
      0: { title: 'Deneyimli 1' },
      1: { title: 'Deneyimli 2' },
      2: { title: 'Deneyimli 3' },
      3: { title: 'Deneyimli 4' },
      4: { title: 'Deneyimli 5' },
    },
  },
  skills: {
    11469342: { description: 'Bir kafede kahve veya çay sipariş edebilirim.' },
    23742529: {
      description: 'Telefonum veya bilgisayarımla ilgili basit bir sorunu açıklayabilirim.',
    },
    50150356: {
      description: 'Çevreyi korumak için her birimizin neler yapabileceğini tartışabilirim.',
    },
    52290641: { description: 'Bir dizi önerebilir ve kime uygun olduğunu söyleyebilirim.' },
    63246768: {
      description: 'Bir diyetin veya spor akımının yararlarını ve risklerini tartışabilirim.',
    },
    75719813: {
      description: 'İkinci el bir arabanın fiyatı ve durumu üzerine pazarlık edebilirim.',
    },
    '4832d490': { description: 'Basit ifadeleri anlayabilir ve kullanabilirim.' },
    a68eefcc: { description: 'Basit selamlaşmaları anlayabilirim.' },
    dc9a66cd: { description: 'Birine kendimi tanıtabilirim.' },
    a9053500: { description: 'Hangi ülkeden geldiğimi söyleyebilirim.' },
    '1cfef464': { description: 'Hangi dilleri konuştuğumu söyleyebilirim.' },
    b58eb0fd: { description: 'Vedalaşabilir ve birine iyi günler dileyebilirim.' },
    '8d5556d7': {
      description:
        'Bir kelimeyi veya işareti anlamadığımı söyleyebiliyorum ve açıklama isteyebiliyorum.',
    },
    '1b695fe7': {
      description: 'Birinden daha yavaş konuşmasını veya tekrar etmesini isteyebilirim.',
    },
    '4e6951e4': { description: 'Kendimle ilgili basit soruları anlayabiliyorum.' },
    aa718724: { description: 'Birinin adını ve nasıl yazıldığını sorabilirim.' },
    '255b14ad': { description: 'Kaç yaşında olduğumu ve doğum günümü söyleyebilirim.' },
    '30efc567': { description: 'Ailemde kimlerin olduğunu söyleyebilirim.' },
    '531228b8': { description: 'Telefon numarası isteyebilir ve kendi numaramı verebilirim.' },
    e098a116: { description: 'Saati sorabilir ve söyleyebilirim.' },
    c2f0ee72: { description: 'Haftanın günlerini sayabilir ve hangi gün olduğunu söyleyebilirim.' },
    ad4abafa: { description: 'Neyi sevip neyi sevmediğimi söyleyebilirim.' },
    '89735f69': { description: 'Bir şeyin fiyatını sorabilirim.' },
    c3f47f98: { description: 'Birine yol sorabilirim.' },
    '5f866871': { description: 'Kaybolan birine yolu basitçe tarif edebilirim.' },
    dd9a6b4b: { description: 'Tuvaletin yerini sorabilir ve yanıtı anlayabilirim.' },
    b6e187f9: { description: 'Otobüs veya tren bileti alabilirim.' },
    '3cab7823': { description: 'Bir restoranda yemek sipariş edebilirim.' },
    fb238d7f: { description: 'Hesabı isteyebilir ve yemeğimi ödeyebilirim.' },
    '5ef93069': { description: 'Bir arkadaşıma nasıl olduğunu sorabilirim.' },
    acc1239b: { description: 'Mesleğimi veya ne okuduğumu söyleyebilirim.' },
    '2cf0d0e0': { description: 'Havanın nasıl olduğunu söyleyebilirim.' },
    c90499fe: { description: 'Acıktığımı, susadığımı veya yorulduğumu söyleyebilirim.' },
    '8c92e69b': { description: 'Sinema bileti almak gibi temel işlemleri yapabilirim.' },
    '788692ad': { description: 'Her gün ne yaptığımı birkaç basit cümleyle anlatabilirim.' },
    '548c80c7': { description: 'Hobilerimi basit cümlelerle anlatabilirim.' },
    '0671e230': { description: 'Bir kişinin görünüşünü tarif edebilirim.' },
    '133ab991': { description: 'Bir şeyi ne sıklıkla yaptığımı söyleyebilirim.' },
    '8bf40335': { description: 'Basit fikirleri ifade edebilirim.' },
    ed57feb9: { description: 'Bir şarkıyı, filmi veya kitabı neden sevdiğimi söyleyebilirim.' },
    '51583b26': { description: 'Birini birlikte bir şey yapmaya davet edebilirim.' },
    '5bc7fef0': { description: 'Otel odası ayırtabilir ve olanaklar hakkında bilgi alabilirim.' },
    '57fb7d23': { description: 'Fiyatları sorabilir ve tartışabilirim.' },
    '7b8ce6da': { description: 'Kıyafet alabilir ve başka bir beden veya renk isteyebilirim.' },
    '8d149e76': {
      description: 'Trenimin ne zaman kalktığını ve nerede aktarma yapacağımı sorabilirim.',
    },
    ce055423: { description: 'Taksi şoförüne nereye gitmek istediğimi söyleyebilirim.' },
    '094cfa8d': { description: 'Otel odamda bir şeyin çalışmadığını söyleyebilirim.' },
    c16a3381: { description: 'Evimdeki odaları ve mobilyaları tarif edebilirim.' },
    '2f1f01e3': { description: 'Evcil hayvanımı veya sevdiğim bir hayvanı anlatabilirim.' },
    eee2d940: { description: 'Samimi bir sohbette temel soruları yanıtlayabilirim.' },
    '3327f72a': { description: 'Evimin nerede olduğunu açıklayabilirim.' },
    '9d3d964d': { description: 'Biriyle buluşmak için yer ve zaman kararlaştırabilirim.' },
    ffdee49a: { description: 'Bir restoranda menü hakkında bilgi alabilirim.' },
    cd8bd813: {
      description: 'Bir hediye için teşekkür edebilir ve neden beğendiğimi söyleyebilirim.',
    },
    f99d2650: { description: 'Küçük bir hata için özür dileyebilirim.' },
    '0beb8c74': { description: 'İltifat edebilir ve iltifatlara karşılık verebilirim.' },
    '370070c0': { description: 'Birini tebrik edebilir ve iyi dileklerimi iletebilirim.' },
    '3bd90566': { description: 'Bir daveti kabul edebilir veya kibarca reddedebilirim.' },
    '046eaec7': { description: 'Dün ne yaptığımı birine anlatabilirim.' },
    d361091a: { description: 'Önümüzdeki günlerle ilgili planlarımı anlatabilirim.' },
    '3e44dd01': { description: 'İşte veya okulda geçen sıradan bir günü anlatabiliyorum.' },
    '892e74f3': { description: 'Bir iş arkadaşıma hafta sonu planlarını sorabilirim.' },
    '2e580f84': {
      description: 'Bir iş veya sınıf arkadaşımdan bir görev için yardım isteyebilirim.',
    },
    '83f3dcd0': { description: 'Telefonda birine kısa bir mesaj bırakabilirim.' },
    d889ed67: { description: 'Doktora veya eczacıya neremin ağrıdığını söyleyebilirim.' },
    ee4cde37: { description: 'Randevu alabilir ve hangi günün bana uyduğunu söyleyebilirim.' },
    ad025dfa: { description: 'Paket gönderebilir ve ne kadar sürede ulaşacağını sorabilirim.' },
    c2ca2497: { description: 'Bir ürünü mağazaya iade edebilir ve sorununu söyleyebilirim.' },
    a4ddb989: { description: 'Basit bir yemeğin nasıl yapıldığını açıklayabilirim.' },
    '40a58931': {
      description: 'İki şeyi karşılaştırabilir ve hangisini tercih ettiğimi söyleyebilirim.',
    },
    '99b2a27a': { description: 'Son tatilimi anlatabilirim.' },
    '385b8978': { description: 'En iyi arkadaşımın nasıl biri olduğunu anlatabilirim.' },
    '2c3da953': {
      description: 'Ülkemden bir yemek önerebilir ve içinde ne olduğunu söyleyebilirim.',
    },
    f48463a8: { description: 'Tanımadığım biriyle sohbet başlatabilirim.' },
    '396e7d85': { description: 'Çocukluğumu ve büyüdüğüm yeri anlatabilirim.' },
    c10c06de: {
      description: 'Yeni bir komşuyla tanışabilir ve mahalle hakkında bilgi alabilirim.',
    },
    '14d05332': {
      description: 'Birine yardım önerebilir ve onun için ne yapabileceğimi söyleyebilirim.',
    },
    bc5d76d3: {
      description: 'Bir randevuyu iptal edebilir veya erteleyebilir ve nedenini belirtebilirim.',
    },
    '100f7227': { description: 'Birine neden geç kaldığımı söyleyebilirim.' },
    eaed287a: { description: 'Kaybettiğim bir şeyi bildirebilir ve tarif edebilirim.' },
    '483bcb8c': { description: 'Bir yemekten veya hizmetten kibarca şikayet edebilirim.' },
    '6ff17643': { description: 'Ziyaret ettiğim bir yeri ve orada gördüklerimi anlatabilirim.' },
    e4037df1: {
      description: 'Bir şehirde görülecek ve yapılacak şeyler için tavsiye isteyebilirim.',
    },
    '410001fa': { description: 'Uzun bir yolu adım adım, belirgin noktalarla tarif edebilirim.' },
    fc0c208b: { description: 'Farklı seyahat yollarını karşılaştırabilir ve birini seçebilirim.' },
    '1cd9aeae': { description: 'Ülkemdeki bir bayramı ve onu nasıl kutladığımızı anlatabilirim.' },
    ce521e9a: { description: 'Yaşadığım şehir hakkında bilgi verebilirim.' },
    b0b1915c: { description: 'Kısa süre önce izlediğim bir filmin konusunu anlatabilirim.' },
    ad857d83: { description: 'Başıma gelen komik bir olayı kısaca anlatabilirim.' },
    f5ddd36a: { description: 'Formda ve sağlıklı kalmak için neler yaptığımı anlatabilirim.' },
    '6274c0ff': { description: 'Tatil veya bayram gezisi planlarını tartışabilirim.' },
    dc36c9c7: {
      description: 'Arkadaşlarımla parti planlayabilir ve kimin ne yapacağını kararlaştırabilirim.',
    },
    '4afd901c': { description: 'İşteki görevlerimi veya okuduğum dersleri anlatabilirim.' },
    '713534cf': { description: 'Okul yıllarımı ve orada öğrendiklerimi anlatabilirim.' },
    '38bde7a2': { description: 'Bir iş görüşmesinde basit soruları yanıtlayabilirim.' },
    '5266a720': {
      description: 'Birine katılıp katılmadığımı söyleyebilir ve kısa bir gerekçe verebilirim.',
    },
    '68bb7a27': { description: 'Gelecekle ilgili hayallerimi ve hedeflerimi anlatabilirim.' },
    '498f8049': { description: 'Kendi sorularımla bir sohbeti sürdürebilirim.' },
    '46f2e746': { description: 'Ailemi ve birbirimizle nasıl geçindiğimizi anlatabiliyorum.' },
    d1784f20: { description: 'Bir deneyimimi anlatabilir ve neler hissettiğimi söyleyebilirim.' },
    a838072b: {
      description: 'İşimde neyi sevdiğimi ve neyi değiştirmek istediğimi açıklayabilirim.',
    },
    a2382106: { description: 'Günlük bir sorunda arkadaşıma tavsiye verebilirim.' },
    eab8a839: { description: 'Hayatımın yıllar içinde nasıl değiştiğini anlatabilirim.' },
    d8a7f71b: { description: 'Belirtilerimi doktora anlatabilir ve tedaviyi sorabilirim.' },
    '2e3841b9': { description: 'Bir daireyi gezebilir ve ev sahibine ayrıntıları sorabilirim.' },
    '28639b17': { description: 'Banka hesabı açabilir ve ücretler hakkında bilgi alabilirim.' },
    '2ab001ac': { description: 'Teknik bir sorunu telefonda müşteri hizmetlerine anlatabilirim.' },
    a5a5e8b8: {
      description: 'Para iadesi isteyebilir ve neden memnun kalmadığımı açıklayabilirim.',
    },
    c70bd603: { description: 'Arabamın sorununu tamirciye açıklayabilirim.' },
    af70cbf6: {
      description:
        'Havalimanında giriş işlemlerimi yapabilir ve bagajımla ilgili soruları yanıtlayabilirim.',
    },
    '5af7c5d6': {
      description: 'Araba kiralayabilir ve sigortanın neleri kapsadığını sorabilirim.',
    },
    '2ed670c9': {
      description: 'Kayıp bagaj veya rötar gibi yaygın seyahat sorunlarını tartışabilirim.',
    },
    dbf5b8a3: {
      description: 'Bir rehbere bir yer ve tarihi hakkında ayrıntılı sorular sorabilirim.',
    },
    '8153b28f': {
      description: 'Bir hırsızlığı polise bildirebilir ve sorularını yanıtlayabilirim.',
    },
    e79eca48: {
      description:
        'Yabancı bir ülkede tanımadığım resmi kurumlarla işim olduğunda yardım isteyebilirim.',
    },
    '9b61f720': { description: 'Başkalarının fikrini sorabilir ve buna karşılık verebilirim.' },
    '9f023210': {
      description: 'Bir kitap hakkındaki düşüncemi söyleyebilir ve nedenini açıklayabilirim.',
    },
    d82777b3: { description: 'Sevdiğim müziği ve benim için ne ifade ettiğini anlatabilirim.' },
    '71f0359b': { description: 'Bir haberi kendi sözlerimle özetleyebilirim.' },
    '66eea3ef': { description: 'Şehir hayatını kırsal hayatla karşılaştırabilirim.' },
    '45179a8d': { description: 'Dilimdeki bir atasözünü onu hiç duymamış birine açıklayabilirim.' },
    '668e4ed6': { description: 'Yeni bir ekibe kendimi ve görevimi tanıtabilirim.' },
    f259ae73: { description: 'Bir iş görüşmesinde deneyimimi ve güçlü yönlerimi sunabilirim.' },
    b96fdd87: { description: 'Bir görevi iş arkadaşıma adım adım açıklayabilirim.' },
    '990aab58': {
      description: 'Yöneticimden izin isteyebilir ve yerime kimin bakabileceğini önerebilirim.',
    },
    '03e4ade7': {
      description: 'Bir projenin nasıl gittiğini ve onu neyin geciktirdiğini aktarabilirim.',
    },
    '6bc41c3d': {
      description:
        'Bir toplantıda öneri sunabilir ve başkalarının fikirlerine karşılık verebilirim.',
    },
    '9c7b40ad': { description: 'Hayatım farklı olsaydı ne yapacağımı hayal edebilirim.' },
    '5973e63d': { description: 'Bir arkadaşımı yeni bir şey denemeye ikna edebilirim.' },
    '5bb182cf': {
      description:
        'Farklı tatil yerlerini karşılaştırabilir, artılarını ve eksilerini tartışabilirim.',
    },
    '5bd2ca78': { description: 'Arkadaşımla farklı şeyler istediğimizde orta yolu bulabilirim.' },
    '31a3b12b': {
      description:
        'Bir yanlış anlamayı giderebilir ve aslında ne demek istediğimi açıklayabilirim.',
    },
    f3fe5225: {
      description: 'Uzun bir hikaye anlatabilir ve dinleyenlerin merakını canlı tutabilirim.',
    },
    '67f3d4ab': { description: 'Bildiğim bir konudaki hararetli bir tartışmaya katılabilirim.' },
    e5b21fe5: { description: 'Adını bilmediğim bir şeyi başka kelimelerle tanımlayabilirim.' },
    '7ce5989d': { description: 'Birinin sözünü kibarca kesebilir ve sonra konuya dönebilirim.' },
    '1732c21d': { description: 'Bir tartışmada ana sava daha kolay odaklanabilirim.' },
    cad3a9d9: { description: 'Bir cihazın veya sürecin nasıl işlediğini açıklayabilirim.' },
    cefed0ac: {
      description: 'Alanımı, dinleyenin ilgisini kaybetmeden ayrıntılarıyla anlatabilirim.',
    },
    '642c783f': {
      description: 'Teknolojinin günlük hayatımızı nasıl değiştirdiğini tartışabilirim.',
    },
    '05e3c2b6': {
      description: 'Şehrimdeki bir sorunun nedenlerini ve sonuçlarını açıklayabilirim.',
    },
    '901e26bd': { description: 'Şikayette bulunabilir ve kabalaşmadan çözümde ısrar edebilirim.' },
    b0d15d8f: { description: 'Kira sözleşmesinin ayrıntılarını ev sahibimle tartışabilirim.' },
    '0918950e': { description: 'Acil servisi arayabilir ve durumu tam olarak anlatabilirim.' },
    '2a551d3c': { description: 'Bir uzmana tedavinin risklerini ve seçeneklerini sorabilirim.' },
    '94fba84e': { description: 'İki arkadaşımın arası açıldığında arabuluculuk yapabilirim.' },
    bca3c8fd: {
      description:
        'Düşünce ve görüşlerimi tam olarak ifade edebilir, ikna edici biçimde savunabilir ve başkalarının karmaşık savlarına yanıt verebilirim.',
    },
    '30538dff': { description: 'Tavır almadan önce bir konunun iki yönünü de sunabilirim.' },
    '034f1fa1': { description: 'Bir savın kendiyle çeliştiğini kibarca belirtebilirim.' },
    a3dcf4f7: {
      description:
        'Belirsizlikleri netleştirmek veya anladığımı doğrulamak için ek sorular sorabilirim.',
    },
    c142f6bd: {
      description:
        'Günlük tartışmalarda tutkuyla bağlı olduğum bir konuyu gerekçelerle savunabilirim.',
    },
    e8563343: {
      description:
        'Bir tartışmada fikrimi değiştirebilir ve beni neyin ikna ettiğini söyleyebilirim.',
    },
    c7b0c2a1: { description: 'Bir toplantıyı yönetebilir ve alınan kararları özetleyebilirim.' },
    '392ca47e': { description: 'Kısa bir sunum yapabilir ve ilgili soruları yanıtlayabilirim.' },
    e733e25a: {
      description: 'Maaşım için pazarlık edebilir ve zam için iyi gerekçeler sunabilirim.',
    },
    eb72fb3d: { description: 'Bir iş adayıyla Skype üzerinden mülakat yapabilirim.' },
    '15962c1f': { description: 'Telefon görüşmesi yapabilir ve bir süre rolümü sürdürebilirim.' },
    f6303670: { description: 'Sohbet beklenmedik bir yöne gittiğinde hızla tepki verebilirim.' },
    '1d3f9c17': {
      description: 'Güncel bir konuda net tavır alabilir ve bunu örneklerle destekleyebilirim.',
    },
    db9fc710: {
      description: 'Medyanın insanların düşüncelerini nasıl etkilediğini tartışabilirim.',
    },
    '039b1ccc': {
      description:
        'Ülkemde okulların nasıl işlediğini ve neleri iyileştirmek istediğimi açıklayabilirim.',
    },
    '61af4ba9': {
      description: 'Karmaşık bir konuyu yeni başlayan birinin anlayacağı şekilde açıklayabilirim.',
    },
    '529b2c8d': {
      description:
        'Çalışma hayatının nasıl değişeceğini ve bunun mesleğim için anlamını tartışabilirim.',
    },
    '8b2ebbf7': { description: 'Siyasi bir konuyu karşı tarafa adil davranarak tartışabilirim.' },
    de93c7ff: { description: 'Bir yükleniciyle iş, takvim ve fiyat konusunda anlaşabilirim.' },
    '675b05a5': { description: 'Kredi koşullarını bankadaki bir danışmanla tartışabilirim.' },
    '6ed32e14': {
      description:
        'Bir faturaya veya cezaya itiraz edebilir ve gerekçelerimi ikna edici biçimde sunabilirim.',
    },
    '54af1237': { description: 'Tanık olduğum bir olayı eksiksiz anlatabilirim.' },
    '14ecbac7': {
      description: 'Bir trafik kazasının ayrıntılarını sigorta temsilcisine aktarabilirim.',
    },
    c8a7fcf5: { description: 'Bir sözleşmeyi imzalamadan önce avukata net sorular sorabilirim.' },
    ae196713: {
      description:
        'Genç bir meslektaşıma, tepeden bakmadan işini nasıl geliştireceği konusunda tavsiye verebilirim.',
    },
    d9432131: {
      description: 'Eleştiriye sakince karşılık verebilir ve somut örnekler isteyebilirim.',
    },
    '777cb8bc': { description: 'İroniyi fark edebilir ve mizahla karşılık verebilirim.' },
    f6abf433: { description: 'Duygular ve ilişkiler hakkında tüm incelikleriyle konuşabilirim.' },
    '82dfced5': {
      description: 'Bir arkadaşımın görüşünü saygılı ve mantıklı biçimde sorgulayabilirim.',
    },
    '596b4bfc': {
      description: 'Restoranda garsondan beslenmeyle ilgili özel bilgiler isteyebilirim.',
    },
    '7abe6be3': { description: 'Bir anekdot anlatabilir ve espriyi yerine oturtabilirim.' },
    '8d20371b': {
      description:
        'Bir olayın nedenleri üzerine tahmin yürütebilir ve her birinin ne kadar olası olduğunu söyleyebilirim.',
    },
    f184d2ee: { description: 'Ahlaki bir ikilemi tartışabilir ve kararımı gerekçelendirebilirim.' },
    '415e0516': {
      description:
        'Bir romanı veya oyunu yorumlayabilir ve yazarın ne demek istediğini tartışabilirim.',
    },
    '9968b327': {
      description: 'Kültürel farklılıkları kalıp yargılara başvurmadan tartışabilirim.',
    },
    '004b2649': {
      description: 'Yatırımcılara bir fikir sunabilir ve kuşkularını yanıtlayabilirim.',
    },
    '40fc6a63': { description: 'Konuşma biçimimi kişiye ve ortama göre ayarlayabilirim.' },
    '35181f4b': {
      description: 'Bir kutlamada kadeh kaldırabilir veya kısa bir konuşma yapabilirim.',
    },
    '33110b83': { description: 'Deyimleri ve kelime oyunlarını doğal biçimde kullanabilirim.' },
    '6d0e2c53': {
      description:
        'Zor bir dönemden geçen arkadaşımı nazik ve anlayışlı sözlerle teselli edebilirim.',
    },
    e2bf8741: { description: 'Evcil hayvanımın sağlık sorunlarını veterinerle görüşebilirim.' },
  },
};
