/** Levels, packs and skills in Indonesian. */
export default {
  levels: {
    A1: {
      title: 'Pemula',
      description: 'Menguasai kata-kata dasar, frasa yang berhubungan dengan detail pribadi.',
    },
    A2: {
      title: 'Pelajar',
      description:
        'Percaya diri dengan kalimat sederhana, tidak terlalu bergantung pada pengulangan.',
    },
    A3: {
      title: 'Pelajar Lanjutan',
      description:
        'Cakap dalam situasi sehari-hari, memakai kalimat dasar, mampu memulai percakapan.',
    },
    B1: {
      title: 'Kompeten',
      description:
        'Membahas keluarga, pekerjaan, dan perjalanan dengan mudah; mampu menjaga percakapan sederhana.',
    },
    B2: {
      title: 'Kompeten Lanjutan',
      description: 'Aktif dalam topik yang dikenal; cakap dengan kosakata yang kurang umum.',
    },
    B3: {
      title: 'Ahli',
      description:
        'Menyampaikan pandangan yang jelas tentang topik umum; lancar dengan jeda sesekali.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Pemula 1' },
      1: { title: 'Pemula 2' },
      2: { title: 'Pemula 3' },
      3: { title: 'Pemula 4' },
      4: { title: 'Pemula 5' },
    },
    A2: {
      0: { title: 'Pelajar 1' },
      1: { title: 'Pelajar 2' },
      2: { title: 'Pelajar 3' },
      3: { title: 'Pelajar 4' },
      4: { title: 'Pelajar 5' },
      5: { title: 'Pelajar 6' },
    },
    A3: {
      0: { title: 'Pelajar Lanjutan 1' },
      1: { title: 'Pelajar Lanjutan 2' },
      2: { title: 'Pelajar Lanjutan 3' },
      3: { title: 'Pelajar Lanjutan 4' },
      4: { title: 'Pelajar Lanjutan 5' },
    },
    B1: {
      0: { title: 'Kompeten 1' },
      1: { title: 'Kompeten 2' },
      2: { title: 'Kompeten 3' },
      3: { title: 'Kompeten 4' },
      4: { title: 'Kompeten 5' },
      5: { title: 'Kompeten 6' },
    },
    B2: {
      0: { title: 'Kompeten Lanjutan 1' },
      1: { title: 'Kompeten Lanjutan 2' },
      2: { title: 'Kompeten Lanjutan 3' },
      3: { title: 'Kompeten Lanjutan 4' },
      4: { title: 'Kompeten Lanjutan 5' },
    },
    B3: {
      0: { title: 'Ahli 1' },
      1: { title: 'Ahli 2' },
      2: { title: 'Ahli 3' },
      3: { title: 'Ahli 4' },
      4: { title: 'Ahli 5' },
    },
  },
  skills: {
    11469342: { description: 'Saya bisa memesan kopi atau teh di kafe.' },
    23742529: {
      description: 'Saya bisa menjelaskan masalah sederhana pada ponsel atau komputer saya.',
    },
    50150356: {
      description:
        'Saya dapat membahas apa yang bisa kita masing-masing lakukan untuk menjaga lingkungan.',
    },
    52290641: {
      description:
        'Saya bisa merekomendasikan sebuah serial dan mengatakan untuk siapa serial itu cocok.',
    },
    63246768: {
      description: 'Saya dapat membahas manfaat dan risiko suatu diet atau tren kebugaran.',
    },
    75719813: { description: 'Saya dapat menegosiasikan harga dan kondisi mobil bekas.' },
    '4832d490': { description: 'Saya dapat memahami dan menggunakan ungkapan sederhana.' },
    a68eefcc: { description: 'Saya dapat memahami salam sederhana.' },
    dc9a66cd: { description: 'Saya bisa memperkenalkan diri kepada seseorang.' },
    a9053500: { description: 'Saya bisa mengatakan dari negara mana saya berasal.' },
    '1cfef464': { description: 'Saya bisa menyebutkan bahasa yang saya kuasai.' },
    b58eb0fd: {
      description: 'Saya bisa berpamitan dan mengucapkan semoga hari seseorang menyenangkan.',
    },
    '8d5556d7': {
      description:
        'Saya bisa mengatakan jika tidak memahami suatu kata atau tanda dan meminta penjelasan.',
    },
    '1b695fe7': {
      description: 'Saya bisa meminta seseorang berbicara lebih pelan atau mengulangi sesuatu.',
    },
    '4e6951e4': { description: 'Saya dapat memahami pertanyaan sederhana tentang diri saya.' },
    aa718724: { description: 'Saya bisa menanyakan nama seseorang dan ejaannya.' },
    '255b14ad': { description: 'Saya bisa menyebutkan usia dan tanggal ulang tahun saya.' },
    '30efc567': { description: 'Saya bisa menyebutkan anggota keluarga saya.' },
    '531228b8': { description: 'Saya bisa meminta nomor telepon dan memberikan nomor saya.' },
    e098a116: { description: 'Saya bisa menanyakan dan menyebutkan jam.' },
    c2f0ee72: {
      description: 'Saya bisa menyebutkan nama-nama hari dan mengatakan hari apa sekarang.',
    },
    ad4abafa: { description: 'Saya bisa mengatakan apa yang saya suka dan tidak suka.' },
    '89735f69': { description: 'Saya bisa menanyakan harga sesuatu.' },
    c3f47f98: { description: 'Saya bisa menanyakan arah kepada seseorang.' },
    '5f866871': {
      description: 'Saya bisa memberi petunjuk arah sederhana kepada orang yang tersesat.',
    },
    dd9a6b4b: { description: 'Saya bisa menanyakan letak toilet dan memahami jawabannya.' },
    b6e187f9: { description: 'Saya bisa membeli tiket bus atau kereta.' },
    '3cab7823': { description: 'Saya bisa memesan makanan di restoran.' },
    fb238d7f: { description: 'Saya bisa meminta tagihan dan membayar makanan saya.' },
    '5ef93069': { description: 'Saya bisa menanyakan kabar seorang teman.' },
    acc1239b: {
      description: 'Saya bisa mengatakan apa pekerjaan saya atau apa yang saya pelajari.',
    },
    '2cf0d0e0': { description: 'Saya bisa mengatakan bagaimana cuacanya.' },
    c90499fe: { description: 'Saya bisa mengatakan bahwa saya lapar, haus, atau lelah.' },
    '8c92e69b': {
      description: 'Saya dapat melakukan transaksi dasar, seperti membeli tiket bioskop.',
    },
    '788692ad': {
      description: 'Saya bisa menceritakan kegiatan harian saya dalam beberapa kalimat sederhana.',
    },
    '548c80c7': { description: 'Saya bisa membicarakan hobi saya dengan kalimat sederhana.' },
    '0671e230': { description: 'Saya bisa menggambarkan penampilan seseorang.' },
    '133ab991': { description: 'Saya bisa mengatakan seberapa sering saya melakukan sesuatu.' },
    '8bf40335': { description: 'Saya dapat menyampaikan pendapat sederhana.' },
    ed57feb9: {
      description: 'Saya bisa mengatakan mengapa saya menyukai sebuah lagu, film, atau buku.',
    },
    '51583b26': { description: 'Saya bisa mengajak seseorang melakukan sesuatu bersama saya.' },
    '5bc7fef0': { description: 'Saya bisa memesan kamar hotel dan menanyakan fasilitasnya.' },
    '57fb7d23': { description: 'Saya bisa menanyakan harga dan membahasnya.' },
    '7b8ce6da': { description: 'Saya bisa membeli pakaian dan meminta ukuran atau warna lain.' },
    '8d149e76': {
      description:
        'Saya bisa menanyakan kapan kereta saya berangkat dan di mana saya harus berganti kereta.',
    },
    ce055423: { description: 'Saya bisa memberi tahu sopir taksi tujuan saya.' },
    '094cfa8d': {
      description: 'Saya bisa mengatakan bahwa ada yang tidak berfungsi di kamar hotel saya.',
    },
    c16a3381: { description: 'Saya bisa menggambarkan ruangan dan perabot di rumah saya.' },
    '2f1f01e3': {
      description: 'Saya bisa bercerita tentang hewan peliharaan saya atau hewan yang saya sukai.',
    },
    eee2d940: { description: 'Saya dapat menjawab pertanyaan dasar dalam percakapan santai.' },
    '3327f72a': { description: 'Saya bisa menjelaskan letak rumah saya.' },
    '9d3d964d': { description: 'Saya bisa mengatur waktu dan tempat untuk bertemu seseorang.' },
    ffdee49a: { description: 'Saya bisa bertanya tentang menu di restoran.' },
    cd8bd813: {
      description: 'Saya bisa berterima kasih atas hadiah dan mengatakan mengapa saya menyukainya.',
    },
    f99d2650: { description: 'Saya bisa meminta maaf atas kesalahan kecil.' },
    '0beb8c74': { description: 'Saya bisa memberi dan menerima pujian.' },
    '370070c0': {
      description: 'Saya bisa memberi selamat dan mendoakan yang terbaik untuk seseorang.',
    },
    '3bd90566': { description: 'Saya bisa menerima undangan atau menolaknya dengan sopan.' },
    '046eaec7': { description: 'Saya bisa menceritakan apa yang saya lakukan kemarin.' },
    d361091a: { description: 'Saya bisa membicarakan rencana saya untuk beberapa hari ke depan.' },
    '3e44dd01': { description: 'Saya bisa menggambarkan hari biasa di tempat kerja atau sekolah.' },
    '892e74f3': { description: 'Saya bisa menanyakan rencana akhir pekan rekan kerja.' },
    '2e580f84': {
      description: 'Saya bisa meminta bantuan rekan kerja atau teman sekelas untuk suatu tugas.',
    },
    '83f3dcd0': {
      description: 'Saya bisa meninggalkan pesan singkat untuk seseorang lewat telepon.',
    },
    d889ed67: {
      description: 'Saya bisa memberi tahu dokter atau apoteker bagian mana yang sakit.',
    },
    ee4cde37: { description: 'Saya bisa membuat janji dan mengatakan hari apa yang cocok.' },
    ad025dfa: { description: 'Saya bisa mengirim paket dan menanyakan lama pengirimannya.' },
    c2ca2497: { description: 'Saya bisa mengembalikan barang ke toko dan menjelaskan masalahnya.' },
    a4ddb989: { description: 'Saya bisa menjelaskan cara membuat masakan sederhana.' },
    '40a58931': {
      description: 'Saya bisa membandingkan dua hal dan mengatakan mana yang lebih saya sukai.',
    },
    '99b2a27a': { description: 'Saya bisa bercerita tentang liburan terakhir saya.' },
    '385b8978': { description: 'Saya bisa menggambarkan sifat sahabat saya.' },
    '2c3da953': {
      description: 'Saya bisa merekomendasikan masakan dari negara saya dan menyebutkan bahannya.',
    },
    f48463a8: { description: 'Saya bisa memulai percakapan dengan orang yang belum saya kenal.' },
    '396e7d85': {
      description: 'Saya bisa bercerita tentang masa kecil saya dan tempat saya dibesarkan.',
    },
    c10c06de: {
      description:
        'Saya bisa berkenalan dengan tetangga baru dan bertanya tentang lingkungan sekitar.',
    },
    '14d05332': {
      description: 'Saya bisa menawarkan bantuan dan mengatakan apa yang dapat saya lakukan.',
    },
    bc5d76d3: {
      description: 'Saya bisa membatalkan atau memindahkan janji dan memberi alasannya.',
    },
    '100f7227': { description: 'Saya bisa menjelaskan mengapa saya terlambat.' },
    eaed287a: { description: 'Saya bisa melaporkan barang yang hilang dan menggambarkannya.' },
    '483bcb8c': { description: 'Saya bisa mengeluhkan makanan atau layanan dengan sopan.' },
    '6ff17643': {
      description:
        'Saya bisa menggambarkan tempat yang pernah saya kunjungi dan apa yang saya lihat di sana.',
    },
    e4037df1: {
      description:
        'Saya bisa meminta saran tentang apa yang dapat dilihat dan dilakukan di suatu kota.',
    },
    '410001fa': {
      description:
        'Saya dapat menjelaskan rute yang lebih panjang dengan beberapa langkah dan patokan.',
    },
    fc0c208b: {
      description: 'Saya dapat membandingkan berbagai cara bepergian dan memilih salah satunya.',
    },
    '1cd9aeae': {
      description:
        'Saya bisa bercerita tentang hari raya di negara saya dan cara kami merayakannya.',
    },
    ce521e9a: { description: 'Saya dapat memberi informasi tentang kota tempat saya tinggal.' },
    b0b1915c: { description: 'Saya bisa menceritakan alur film yang baru saya tonton.' },
    ad857d83: {
      description: 'Saya bisa menceritakan secara singkat kejadian lucu yang saya alami.',
    },
    f5ddd36a: { description: 'Saya bisa membicarakan cara saya menjaga kebugaran dan kesehatan.' },
    '6274c0ff': { description: 'Saya dapat membahas rencana liburan atau perjalanan wisata.' },
    dc36c9c7: {
      description: 'Saya bisa merencanakan pesta bersama teman dan menyepakati pembagian tugas.',
    },
    '4afd901c': {
      description:
        'Saya dapat menjelaskan tugas saya di tempat kerja atau mata kuliah yang saya pelajari.',
    },
    '713534cf': {
      description:
        'Saya bisa bercerita tentang masa sekolah saya dan apa yang saya pelajari di sana.',
    },
    '38bde7a2': { description: 'Saya dapat menjawab pertanyaan sederhana dalam wawancara kerja.' },
    '5266a720': {
      description: 'Saya bisa menyatakan setuju atau tidak setuju dan memberi alasan singkat.',
    },
    '68bb7a27': { description: 'Saya bisa membicarakan impian dan tujuan saya di masa depan.' },
    '498f8049': {
      description: 'Saya bisa menjaga percakapan tetap berjalan dengan pertanyaan saya sendiri.',
    },
    '46f2e746': {
      description: 'Saya bisa bercerita tentang keluarga saya dan seberapa akur kami.',
    },
    d1784f20: {
      description:
        'Saya dapat menggambarkan suatu pengalaman dan mengatakan apa yang saya rasakan.',
    },
    a838072b: {
      description:
        'Saya dapat menjelaskan apa yang saya sukai dari pekerjaan saya dan apa yang ingin saya ubah.',
    },
    a2382106: { description: 'Saya bisa memberi saran kepada teman tentang masalah sehari-hari.' },
    eab8a839: { description: 'Saya dapat menggambarkan perubahan hidup saya dari tahun ke tahun.' },
    d8a7f71b: {
      description: 'Saya dapat menjelaskan gejala saya kepada dokter dan menanyakan pengobatannya.',
    },
    '2e3841b9': {
      description: 'Saya bisa melihat-lihat apartemen dan menanyakan detailnya kepada pemilik.',
    },
    '28639b17': { description: 'Saya bisa membuka rekening bank dan menanyakan biayanya.' },
    '2ab001ac': {
      description: 'Saya dapat menjelaskan masalah teknis kepada layanan pelanggan lewat telepon.',
    },
    a5a5e8b8: {
      description: 'Saya dapat meminta pengembalian uang dan menjelaskan mengapa saya tidak puas.',
    },
    c70bd603: { description: 'Saya bisa menjelaskan kerusakan mobil saya kepada montir.' },
    af70cbf6: {
      description:
        'Saya bisa melapor masuk di bandara dan menjawab pertanyaan tentang bagasi saya.',
    },
    '5af7c5d6': {
      description: 'Saya bisa menyewa mobil dan menanyakan apa yang ditanggung asuransi.',
    },
    '2ed670c9': {
      description:
        'Saya dapat membahas masalah umum dalam perjalanan, seperti bagasi hilang atau keterlambatan.',
    },
    dbf5b8a3: {
      description:
        'Saya dapat bertanya secara rinci kepada pemandu wisata tentang suatu tempat dan sejarahnya.',
    },
    '8153b28f': {
      description: 'Saya dapat melaporkan pencurian kepada polisi dan menjawab pertanyaan mereka.',
    },
    e79eca48: {
      description:
        'Saya dapat meminta bantuan saat berurusan dengan instansi yang tidak saya kenal di luar negeri.',
    },
    '9b61f720': { description: 'Saya bisa meminta pendapat orang lain dan menanggapinya.' },
    '9f023210': {
      description: 'Saya bisa menyampaikan pendapat tentang sebuah buku dan menjelaskan alasannya.',
    },
    d82777b3: {
      description: 'Saya bisa membicarakan musik yang saya cintai dan artinya bagi saya.',
    },
    '71f0359b': { description: 'Saya dapat merangkum berita dengan kata-kata sendiri.' },
    '66eea3ef': { description: 'Saya dapat membandingkan kehidupan di kota dan di desa.' },
    '45179a8d': {
      description:
        'Saya dapat menjelaskan peribahasa dari bahasa saya kepada orang yang belum pernah mendengarnya.',
    },
    '668e4ed6': { description: 'Saya dapat memperkenalkan diri dan peran saya kepada tim baru.' },
    f259ae73: {
      description: 'Saya dapat memaparkan pengalaman dan kelebihan saya dalam wawancara kerja.',
    },
    b96fdd87: {
      description: 'Saya dapat menjelaskan tugas kepada rekan kerja langkah demi langkah.',
    },
    '990aab58': {
      description:
        'Saya bisa meminta cuti kepada atasan dan mengusulkan siapa yang menggantikan saya.',
    },
    '03e4ade7': {
      description: 'Saya dapat melaporkan perkembangan proyek dan apa yang menghambatnya.',
    },
    '6bc41c3d': {
      description: 'Saya dapat memberi usulan dalam rapat dan menanggapi gagasan orang lain.',
    },
    '9c7b40ad': {
      description: 'Saya bisa membayangkan apa yang akan saya lakukan jika hidup saya berbeda.',
    },
    '5973e63d': { description: 'Saya bisa membujuk teman untuk mencoba hal baru.' },
    '5bb182cf': {
      description:
        'Saya dapat membandingkan berbagai tujuan liburan serta membahas kelebihan dan kekurangannya.',
    },
    '5bd2ca78': {
      description:
        'Saya bisa menemukan jalan tengah saat saya dan teman menginginkan hal yang berbeda.',
    },
    '31a3b12b': {
      description: 'Saya dapat meluruskan salah paham dan menjelaskan maksud saya yang sebenarnya.',
    },
    f3fe5225: {
      description:
        'Saya bisa menyampaikan cerita yang lebih panjang dan membuat pendengar tetap penasaran.',
    },
    '67f3d4ab': {
      description: 'Saya dapat ikut dalam diskusi yang seru tentang topik yang saya kenal.',
    },
    e5b21fe5: {
      description: 'Saya bisa menggambarkan sesuatu dengan kata lain saat tidak tahu namanya.',
    },
    '7ce5989d': { description: 'Saya bisa menyela seseorang dengan sopan lalu kembali ke topik.' },
    '1732c21d': {
      description: 'Saya dapat lebih mudah berfokus pada argumen utama dalam diskusi.',
    },
    cad3a9d9: { description: 'Saya dapat menjelaskan cara kerja suatu alat atau proses.' },
    cefed0ac: {
      description:
        'Saya dapat membicarakan bidang saya secara rinci tanpa membuat pendengar bingung.',
    },
    '642c783f': {
      description: 'Saya dapat membahas bagaimana teknologi mengubah kehidupan sehari-hari kita.',
    },
    '05e3c2b6': {
      description: 'Saya dapat menjelaskan sebab dan akibat suatu masalah di kota saya.',
    },
    '901e26bd': {
      description: 'Saya dapat mengajukan keluhan dan menuntut solusi tanpa bersikap kasar.',
    },
    b0d15d8f: { description: 'Saya dapat membahas detail perjanjian sewa dengan pemilik rumah.' },
    '0918950e': {
      description:
        'Saya dapat melakukan panggilan darurat dan menjelaskan situasinya dengan tepat.',
    },
    '2a551d3c': {
      description:
        'Saya dapat menanyakan risiko dan alternatif suatu pengobatan kepada dokter spesialis.',
    },
    '94fba84e': { description: 'Saya bisa menengahi saat dua teman saya berselisih.' },
    bca3c8fd: {
      description:
        'Saya dapat menyampaikan pikiran dan pendapat dengan tepat, berargumen dengan meyakinkan, dan menanggapi argumen rumit orang lain.',
    },
    '30538dff': {
      description: 'Saya dapat memaparkan kedua sisi suatu persoalan sebelum mengambil sikap.',
    },
    '034f1fa1': {
      description:
        'Saya dapat menunjukkan dengan sopan bahwa suatu argumen bertentangan dengan dirinya sendiri.',
    },
    a3dcf4f7: {
      description:
        'Saya dapat mengajukan pertanyaan lanjutan untuk memperjelas hal yang rancu atau memastikan pemahaman saya.',
    },
    c142f6bd: {
      description:
        'Saya dapat berargumen untuk membela hal yang sangat saya minati dalam diskusi santai.',
    },
    e8563343: {
      description:
        'Saya bisa berubah pikiran dalam diskusi dan mengatakan apa yang meyakinkan saya.',
    },
    c7b0c2a1: { description: 'Saya dapat memimpin rapat dan merangkum keputusannya.' },
    '392ca47e': {
      description: 'Saya dapat menyampaikan presentasi singkat dan menjawab pertanyaan tentangnya.',
    },
    e733e25a: {
      description: 'Saya dapat menegosiasikan gaji dan memberi alasan kuat untuk kenaikannya.',
    },
    eb72fb3d: { description: 'Saya dapat mewawancarai calon karyawan melalui Skype.' },
    '15962c1f': { description: 'Saya bisa menelepon dan bersandiwara untuk beberapa saat.' },
    f6303670: {
      description: 'Saya bisa bereaksi cepat saat percakapan berubah arah tanpa diduga.',
    },
    '1d3f9c17': {
      description:
        'Saya dapat mengambil sikap yang jelas tentang topik terkini dan mendukungnya dengan contoh.',
    },
    db9fc710: { description: 'Saya dapat membahas bagaimana media memengaruhi pikiran orang.' },
    '039b1ccc': {
      description:
        'Saya dapat menjelaskan sistem sekolah di negara saya dan apa yang ingin saya perbaiki.',
    },
    '61af4ba9': {
      description: 'Saya dapat menjelaskan topik yang rumit sehingga pemula memahaminya.',
    },
    '529b2c8d': {
      description:
        'Saya dapat membahas bagaimana dunia kerja akan berubah dan dampaknya bagi profesi saya.',
    },
    '8b2ebbf7': {
      description:
        'Saya dapat memperdebatkan persoalan politik dan tetap adil terhadap pihak lain.',
    },
    de93c7ff: {
      description: 'Saya dapat menyepakati pekerjaan, jadwal, dan harga dengan kontraktor.',
    },
    '675b05a5': { description: 'Saya dapat membahas syarat pinjaman dengan penasihat di bank.' },
    '6ed32e14': {
      description:
        'Saya dapat menyanggah tagihan atau denda dan menyampaikan alasan saya dengan meyakinkan.',
    },
    '54af1237': {
      description: 'Saya dapat menceritakan dengan tepat peristiwa yang saya saksikan.',
    },
    '14ecbac7': {
      description: 'Saya dapat menyampaikan detail kecelakaan mobil kepada agen asuransi.',
    },
    c8a7fcf5: {
      description:
        'Saya dapat mengajukan pertanyaan yang tepat kepada pengacara tentang kontrak sebelum menandatanganinya.',
    },
    ae196713: {
      description:
        'Saya dapat menasihati rekan yang lebih muda tentang cara memperbaiki pekerjaannya tanpa terkesan merendahkan.',
    },
    d9432131: {
      description: 'Saya dapat menanggapi kritik dengan tenang dan meminta contoh konkret.',
    },
    '777cb8bc': { description: 'Saya bisa mengenali ironi dan menanggapinya dengan humor.' },
    f6abf433: {
      description: 'Saya dapat membicarakan perasaan dan hubungan dengan segala nuansanya.',
    },
    '82dfced5': {
      description: 'Saya dapat mempertanyakan pendapat teman dengan hormat dan logis.',
    },
    '596b4bfc': {
      description: 'Saya dapat menanyakan informasi diet tertentu kepada pelayan restoran.',
    },
    '7abe6be3': { description: 'Saya bisa menceritakan anekdot dengan penutup yang mengena.' },
    '8d20371b': {
      description:
        'Saya dapat menduga penyebab suatu peristiwa dan mengatakan seberapa besar kemungkinan masing-masing.',
    },
    f184d2ee: {
      description: 'Saya dapat membahas dilema moral dan mempertanggungjawabkan keputusan saya.',
    },
    '415e0516': {
      description: 'Saya dapat menafsirkan novel atau drama dan membahas maksud pengarangnya.',
    },
    '9968b327': {
      description: 'Saya dapat membahas perbedaan budaya tanpa mengandalkan stereotip.',
    },
    '004b2649': {
      description: 'Saya dapat mempresentasikan ide kepada investor dan menjawab keraguan mereka.',
    },
    '40fc6a63': {
      description: 'Saya dapat menyesuaikan cara bicara dengan lawan bicara dan situasinya.',
    },
    '35181f4b': {
      description: 'Saya bisa mengajak bersulang atau berpidato singkat dalam suatu perayaan.',
    },
    '33110b83': {
      description: 'Saya dapat memakai idiom dan permainan kata sehingga terdengar alami.',
    },
    '6d0e2c53': {
      description:
        'Saya bisa menghibur teman yang sedang mengalami masa sulit dengan kata-kata yang lembut dan penuh empati.',
    },
    e2bf8741: {
      description:
        'Saya dapat membahas masalah kesehatan hewan peliharaan saya dengan dokter hewan.',
    },
  },
};
