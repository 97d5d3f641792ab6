/** Levels, packs and skills in Brazilian Portuguese. */
export default {
  levels: {
    A1: {
      title: 'Iniciante',
      description: 'Dominar palavras e frases básicas relacionadas a detalhes pessoais.',
    },
    A2: {
      title: 'Aprendiz',
      description: 'Confiante com frases simples, menos dependente de repetição.',
    },
    A3: {
      title: 'Aprendiz Avançado',
      description: 'Capaz de lidar com situações cotidianas, frases básicas, iniciar conversas.',
    },
    B1: {
      title: 'Competente',
      description:
        'Fala sobre família, trabalho e viagens com facilidade; mantém conversas simples.',
    },
    B2: {
      title: 'Competente Avançado',
      description: 'Ativo em tópicos familiares; competente com vocabulário menos comum.',
    },
    B3: {
      title: 'Proficiente',
      description:
        'Expressa pontos de vista claros sobre tópicos gerais; fluente com pausas ocasionais.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Iniciante 1' },
      1: { title: 'Iniciante 2' },
      2: { title: 'Iniciante 3' },
      3: { title: 'Iniciante 4' },
      4: { title: 'Iniciante 5' },
    },
    A2: {
      0: { title: 'Aprendiz 1' },
      1: { title: 'Aprendiz 2' },
      2: { title: 'Aprendiz 3' },
      3: { title: 'Aprendiz 4' },
      4: { title: 'Aprendiz 5' },
      5: { title: 'Aprendiz 6' },
    },
    A3: {
      0: { title: 'Aprendiz Avançado 1' },
      1: { title: 'Aprendiz Avançado 2' },
      2: { title: 'Aprendiz Avançado 3' },
      3: { title: 'Aprendiz Avançado 4' },
      4: { title: 'Aprendiz Avançado 5' },
    },
    B1: {
      0: { title: 'Competente 1' },
      1: { title: 'Competente 2' },
      2: { title: 'Competente 3' },
      3: { title: 'Competente 4' },
      4: { title: 'Competente 5' },
      5: { title: 'Competente 6' },
    },
    B2: {
      0: { title: 'Competente Avançado 1' },
      1: { title: 'Competente Avançado 2' },
      2: { title: 'Competente Avançado 3' },
      3: { title: 'Competente Avançado 4' },
      4: { title: 'Competente Avançado 5' },
    },
    B3: {
      0: { title: 'Proficiente 1' },
      1: { title: 'Proficiente 2' },
      2: { title: 'Proficiente 3' },
      3: { title: 'Proficiente 4' },
      4: { title: 'Proficiente 5' },
    },
  },
  skills: {
    11469342: { description: 'Posso pedir um café ou um chá em uma cafeteria.' },
    23742529: {
      description: 'Posso explicar um problema simples com meu celular ou meu computador.',
    },
    50150356: {
      description: 'Posso discutir o que cada um de nós pode fazer para proteger o meio ambiente.',
    },
    52290641: { description: 'Posso recomendar uma série e dizer para quem ela é indicada.' },
    63246768: {
      description:
        'Consigo discutir os benefícios e os riscos de uma dieta ou de um treino da moda.',
    },
    75719813: { description: 'Posso negociar o preço e as condições de um carro usado.' },
    '4832d490': { description: 'Consigo entender e usar expressões simples.' },
    a68eefcc: { description: 'Consigo entender cumprimentos simples.' },
    dc9a66cd: { description: 'Posso me apresentar a alguém.' },
    a9053500: { description: 'Posso dizer de que país eu sou.' },
    '1cfef464': { description: 'Posso dizer quais idiomas eu falo.' },
    b58eb0fd: { description: 'Posso me despedir e desejar um bom dia a alguém.' },
    '8d5556d7': {
      description: 'Posso dizer que não entendi uma palavra ou uma placa e pedir uma explicação.',
    },
    '1b695fe7': { description: 'Posso pedir a alguém que fale mais devagar ou repita algo.' },
    '4e6951e4': { description: 'Posso entender perguntas simples sobre mim.' },
    aa718724: { description: 'Posso perguntar o nome de alguém e como se escreve.' },
    '255b14ad': { description: 'Posso dizer quantos anos tenho e quando é meu aniversário.' },
    '30efc567': { description: 'Consigo dizer quem faz parte da minha família.' },
    '531228b8': { description: 'Posso pedir a você um número de telefone e dar o meu.' },
    e098a116: { description: 'Posso perguntar e dizer que horas são.' },
    c2f0ee72: { description: 'Posso nomear os dias da semana e dizer que dia é hoje.' },
    ad4abafa: { description: 'Posso dizer do que gosto e do que não gosto.' },
    '89735f69': { description: 'Posso perguntar quanto custa alguma coisa.' },
    c3f47f98: { description: 'Posso perguntar o caminho a alguém.' },
    '5f866871': { description: 'Posso dar indicações simples a alguém que está perdido.' },
    dd9a6b4b: { description: 'Posso perguntar onde fica o banheiro e entender a resposta.' },
    b6e187f9: { description: 'Posso comprar uma passagem de ônibus ou de trem.' },
    '3cab7823': { description: 'Posso pedir uma refeição em um restaurante.' },
    fb238d7f: { description: 'Posso pedir a conta e pagar minha refeição.' },
    '5ef93069': { description: 'Posso perguntar a um amigo como ele está.' },
    acc1239b: { description: 'Posso dizer qual é minha profissão ou o que estudo.' },
    '2cf0d0e0': { description: 'Posso dizer como está o tempo.' },
    c90499fe: { description: 'Posso dizer que estou com fome, com sede ou cansado.' },
    '8c92e69b': {
      description: 'Posso fazer transações básicas, como comprar um ingresso de cinema.',
    },
    '788692ad': { description: 'Posso contar em poucas frases simples o que faço todos os dias.' },
    '548c80c7': { description: 'Posso falar dos meus passatempos com frases simples.' },
    '0671e230': { description: 'Posso descrever a aparência de uma pessoa.' },
    '133ab991': { description: 'Posso dizer com que frequência faço algo.' },
    '8bf40335': { description: 'Posso expressar opiniões simples.' },
    ed57feb9: {
      description: 'Posso dizer por que gosto de uma música, de um filme ou de um livro.',
    },
    '51583b26': { description: 'Posso convidar alguém para fazer algo comigo.' },
    '5bc7fef0': {
      description: 'Posso reservar um quarto de hotel e perguntar sobre as comodidades.',
    },
    '57fb7d23': { description: 'Posso perguntar os preços e conversar sobre eles.' },
    '7b8ce6da': { description: 'Posso comprar roupas e pedir outro tamanho ou outra cor.' },
    '8d149e76': {
      description: 'Consigo perguntar quando meu trem sai e onde preciso fazer baldeação.',
    },
    ce055423: { description: 'Posso dizer a um taxista aonde quero ir.' },
    '094cfa8d': { description: 'Posso dizer que algo não funciona no meu quarto de hotel.' },
    c16a3381: { description: 'Posso descrever os cômodos e os móveis da minha casa.' },
    '2f1f01e3': {
      description: 'Posso falar do meu bicho de estimação ou de um animal de que gosto.',
    },
    eee2d940: { description: 'Posso responder a perguntas básicas em uma conversa informal.' },
    '3327f72a': { description: 'Posso explicar onde fica a minha casa.' },
    '9d3d964d': { description: 'Posso combinar um horário e um lugar para me encontrar com você.' },
    ffdee49a: { description: 'Posso fazer perguntas sobre o cardápio em um restaurante.' },
    cd8bd813: { description: 'Posso agradecer um presente e dizer por que gostei dele.' },
    f99d2650: { description: 'Posso pedir desculpas por um pequeno erro.' },
    '0beb8c74': { description: 'Posso fazer e receber elogios.' },
    '370070c0': { description: 'Posso parabenizar alguém e desejar tudo de bom.' },
    '3bd90566': { description: 'Posso aceitar um convite ou recusá-lo com educação.' },
    '046eaec7': { description: 'Posso contar a alguém o que fiz ontem.' },
    d361091a: { description: 'Posso falar dos meus planos para os próximos dias.' },
    '3e44dd01': { description: 'Posso descrever um dia típico no trabalho ou na escola.' },
    '892e74f3': {
      description: 'Posso perguntar a um colega sobre seus planos para o fim de semana.',
    },
    '2e580f84': {
      description: 'Posso pedir ajuda com uma tarefa a um colega de trabalho ou de classe.',
    },
    '83f3dcd0': { description: 'Posso deixar um recado curto para alguém por telefone.' },
    d889ed67: { description: 'Posso dizer a um médico ou farmacêutico onde dói.' },
    ee4cde37: { description: 'Posso marcar um horário e dizer qual dia é melhor para mim.' },
    ad025dfa: { description: 'Posso enviar um pacote e perguntar quanto tempo vai levar.' },
    c2ca2497: { description: 'Posso devolver um produto a uma loja e dizer qual é o problema.' },
    a4ddb989: { description: 'Posso explicar como preparar um prato simples.' },
    '40a58931': { description: 'Posso comparar duas coisas e dizer qual prefiro.' },
    '99b2a27a': { description: 'Posso falar das minhas últimas férias.' },
    '385b8978': { description: 'Posso descrever como é o meu melhor amigo.' },
    '2c3da953': { description: 'Posso recomendar um prato do meu país e dizer o que vai nele.' },
    f48463a8: { description: 'Posso puxar conversa com alguém que não conheço.' },
    '396e7d85': { description: 'Posso falar da minha infância e do lugar onde cresci.' },
    c10c06de: { description: 'Consigo conhecer um novo vizinho e perguntar sobre o bairro.' },
    '14d05332': { description: 'Posso oferecer ajuda a alguém e dizer o que posso fazer.' },
    bc5d76d3: { description: 'Posso cancelar ou remarcar um compromisso e dar um motivo.' },
    '100f7227': { description: 'Posso dizer a alguém por que cheguei atrasado.' },
    eaed287a: { description: 'Posso comunicar a perda de um objeto e descrevê-lo.' },
    '483bcb8c': { description: 'Posso reclamar com educação de uma refeição ou de um serviço.' },
    '6ff17643': { description: 'Posso descrever um lugar que visitei e o que vi por lá.' },
    e4037df1: { description: 'Posso pedir dicas do que ver e fazer em uma cidade.' },
    '410001fa': {
      description:
        'Posso explicar um trajeto mais longo, com várias etapas e pontos de referência.',
    },
    fc0c208b: { description: 'Posso comparar diferentes formas de viajar e escolher uma.' },
    '1cd9aeae': { description: 'Posso falar de um feriado do meu país e de como o comemoramos.' },
    ce521e9a: { description: 'Posso dar informações sobre a cidade onde moro.' },
    b0b1915c: { description: 'Posso descrever o enredo de um filme que vi recentemente.' },
    ad857d83: {
      description: 'Posso contar uma história curta sobre algo engraçado que me aconteceu.',
    },
    f5ddd36a: { description: 'Posso falar do que faço para manter a forma e a saúde.' },
    '6274c0ff': {
      description: 'Posso discutir planos para as férias ou para uma viagem de feriado.',
    },
    dc36c9c7: { description: 'Posso planejar uma festa com amigos e combinar quem faz o quê.' },
    '4afd901c': {
      description: 'Posso descrever minhas tarefas no trabalho ou as matérias que estudo.',
    },
    '713534cf': { description: 'Posso falar dos meus tempos de escola e do que aprendi lá.' },
    '38bde7a2': {
      description: 'Posso responder a perguntas simples em uma entrevista de emprego.',
    },
    '5266a720': { description: 'Posso concordar com alguém ou discordar e dar um breve motivo.' },
    '68bb7a27': { description: 'Posso falar dos meus sonhos e objetivos para o futuro.' },
    '498f8049': { description: 'Posso manter uma conversa fazendo minhas próprias perguntas.' },
    '46f2e746': { description: 'Posso falar da minha família e de como nos damos.' },
    d1784f20: { description: 'Posso descrever uma experiência e dizer como me senti.' },
    a838072b: { description: 'Posso explicar do que gosto no meu trabalho e o que eu mudaria.' },
    a2382106: { description: 'Posso aconselhar um amigo sobre um problema do dia a dia.' },
    eab8a839: { description: 'Posso descrever como minha vida mudou ao longo dos anos.' },
    d8a7f71b: {
      description: 'Posso descrever meus sintomas a um médico e perguntar sobre o tratamento.',
    },
    '2e3841b9': {
      description: 'Posso visitar um apartamento e perguntar os detalhes ao proprietário.',
    },
    '28639b17': { description: 'Posso abrir uma conta bancária e perguntar sobre as tarifas.' },
    '2ab001ac': { description: 'Posso descrever um problema técnico ao suporte por telefone.' },
    a5a5e8b8: { description: 'Posso pedir um reembolso e explicar por que não estou satisfeito.' },
    c70bd603: { description: 'Posso explicar a um mecânico o que há de errado com meu carro.' },
    af70cbf6: {
      description:
        'Posso me apresentar para o embarque no aeroporto e responder a perguntas sobre a bagagem.',
    },
    '5af7c5d6': { description: 'Posso alugar um carro e perguntar o que o seguro cobre.' },
    '2ed670c9': {
      description: 'Posso discutir problemas comuns de viagem, como bagagem extraviada ou atrasos.',
    },
    dbf5b8a3: {
      description: 'Posso fazer a um guia perguntas detalhadas sobre um lugar e sua história.',
    },
    '8153b28f': { description: 'Posso registrar um furto na polícia e responder às perguntas.' },
    e79eca48: {
      description: 'Posso pedir ajuda ao lidar com autoridades que não conheço em outro país.',
    },
    '9b61f720': { description: 'Posso pedir a opinião dos outros e comentá-la.' },
    '9f023210': { description: 'Posso dizer o que acho de um livro e explicar por quê.' },
    d82777b3: { description: 'Posso falar da música que amo e do que ela significa para mim.' },
    '71f0359b': { description: 'Posso resumir uma notícia com minhas próprias palavras.' },
    '66eea3ef': { description: 'Posso comparar a vida na cidade com a vida no campo.' },
    '45179a8d': { description: 'Posso explicar um ditado do meu idioma a quem nunca o ouviu.' },
    '668e4ed6': { description: 'Posso me apresentar a uma nova equipe e explicar minha função.' },
    f259ae73: {
      description:
        'Posso apresentar minha experiência e meus pontos fortes em uma entrevista de emprego.',
    },
    b96fdd87: { description: 'Posso explicar uma tarefa a um colega passo a passo.' },
    '990aab58': {
      description: 'Posso pedir uma folga ao meu chefe e sugerir quem poderia me substituir.',
    },
    '03e4ade7': {
      description: 'Posso relatar o andamento de um projeto e o que o está atrasando.',
    },
    '6bc41c3d': {
      description: 'Posso dar sugestões em uma reunião e responder às ideias dos outros.',
    },
    '9c7b40ad': { description: 'Posso imaginar o que eu faria se minha vida fosse diferente.' },
    '5973e63d': { description: 'Posso convencer um amigo a experimentar algo novo.' },
    '5bb182cf': {
      description: 'Posso comparar destinos de férias e discutir seus prós e contras.',
    },
    '5bd2ca78': {
      description: 'Posso chegar a um acordo quando eu e um amigo queremos coisas diferentes.',
    },
    '31a3b12b': {
      description: 'Posso desfazer uma confusão e explicar o que eu realmente quis dizer.',
    },
    f3fe5225: {
      description: 'Posso contar uma história mais longa e manter meus ouvintes curiosos.',
    },
    '67f3d4ab': {
      description: 'Posso participar de uma discussão animada sobre um assunto que conheço.',
    },
    e5b21fe5: {
      description: 'Posso descrever algo com outras palavras quando não sei como se chama.',
    },
    '7ce5989d': {
      description: 'Posso interromper alguém com educação e depois voltar ao assunto.',
    },
    '1732c21d': {
      description:
        'Posso me concentrar com mais facilidade no argumento principal de uma discussão.',
    },
    cad3a9d9: { description: 'Posso explicar como funciona um aparelho ou um processo.' },
    cefed0ac: {
      description: 'Sou capaz de falar da minha área em detalhes sem que meu ouvinte se perca.',
    },
    '642c783f': { description: 'Posso discutir como a tecnologia está mudando nosso dia a dia.' },
    '05e3c2b6': {
      description: 'Posso explicar as causas e as consequências de um problema da minha cidade.',
    },
    '901e26bd': {
      description: 'Posso fazer uma reclamação e insistir em uma solução sem ser grosseiro.',
    },
    b0d15d8f: {
      description: 'Posso discutir os detalhes de um contrato de aluguel com o proprietário.',
    },
    '0918950e': {
      description: 'Posso fazer uma chamada de emergência e descrever a situação com precisão.',
    },
    '2a551d3c': {
      description:
        'Posso perguntar a um especialista sobre os riscos e as alternativas de um tratamento.',
    },
    '94fba84e': { description: 'Posso fazer a mediação quando dois amigos meus se desentendem.' },
    bca3c8fd: {
      description:
        'Sou capaz de expressar ideias e opiniões com precisão, argumentar de forma convincente e responder a argumentos complexos dos outros.',
    },
    '30538dff': {
      description: 'Posso apresentar os dois lados de uma questão antes de me posicionar.',
    },
    '034f1fa1': { description: 'Posso apontar com educação que um argumento se contradiz.' },
    a3dcf4f7: {
      description:
        'Posso fazer mais perguntas para esclarecer ambiguidades ou confirmar que entendi.',
    },
    c142f6bd: {
      description:
        'Posso defender com argumentos, em discussões informais, um tema pelo qual sou apaixonado.',
    },
    e8563343: { description: 'Posso mudar de ideia em uma discussão e dizer o que me convenceu.' },
    c7b0c2a1: { description: 'Posso conduzir uma reunião e resumir o que foi decidido.' },
    '392ca47e': {
      description: 'Posso fazer uma apresentação curta e responder a perguntas sobre ela.',
    },
    e733e25a: { description: 'Posso negociar meu salário e dar bons motivos para um aumento.' },
    eb72fb3d: { description: 'Posso entrevistar um possível candidato a uma vaga pelo Skype.' },
    '15962c1f': { description: 'Posso fazer uma ligação e sustentar um papel por algum tempo.' },
    f6303670: { description: 'Posso reagir rápido quando uma conversa toma um rumo inesperado.' },
    '1d3f9c17': {
      description:
        'Posso assumir uma posição clara sobre um tema atual e sustentá-la com exemplos.',
    },
    db9fc710: { description: 'Consigo discutir como a mídia influencia o que as pessoas pensam.' },
    '039b1ccc': {
      description: 'Posso explicar como funcionam as escolas no meu país e o que eu melhoraria.',
    },
    '61af4ba9': {
      description: 'Posso explicar um assunto complicado de modo que um iniciante entenda.',
    },
    '529b2c8d': {
      description:
        'Posso discutir como o trabalho vai mudar e o que isso significa para a minha profissão.',
    },
    '8b2ebbf7': { description: 'Posso debater uma questão política sendo justo com o outro lado.' },
    de93c7ff: { description: 'Posso combinar com um empreiteiro o serviço, o prazo e o preço.' },
    '675b05a5': {
      description: 'Posso discutir as condições de um empréstimo com um gerente do banco.',
    },
    '6ed32e14': {
      description:
        'Posso contestar uma cobrança ou uma multa e apresentar meus motivos de forma convincente.',
    },
    '54af1237': { description: 'Posso relatar com precisão um acontecimento que presenciei.' },
    '14ecbac7': {
      description: 'Posso comunicar os detalhes de um acidente de carro a um corretor de seguros.',
    },
    c8a7fcf5: {
      description:
        'Posso fazer perguntas precisas a um advogado sobre um contrato antes de assiná-lo.',
    },
    ae196713: {
      description:
        'Posso aconselhar um colega mais jovem sobre como melhorar seu trabalho sem parecer condescendente.',
    },
    d9432131: { description: 'Posso responder a críticas com calma e pedir exemplos concretos.' },
    '777cb8bc': { description: 'Sou capaz de reconhecer a ironia e responder a ela com humor.' },
    f6abf433: {
      description: 'Posso falar de sentimentos e relacionamentos em todas as suas nuances.',
    },
    '82dfced5': {
      description: 'Posso questionar a opinião de um amigo de forma respeitosa e lógica.',
    },
    '596b4bfc': {
      description:
        'Posso pedir ao garçom de um restaurante informações específicas sobre restrições alimentares.',
    },
    '7abe6be3': { description: 'Posso contar uma anedota e acertar o desfecho.' },
    '8d20371b': {
      description:
        'Posso especular sobre as causas de um acontecimento e dizer a probabilidade de cada uma.',
    },
    f184d2ee: { description: 'Posso discutir um dilema moral e justificar minha decisão.' },
    '415e0516': {
      description: 'Posso interpretar um romance ou uma peça e discutir o que o autor quis dizer.',
    },
    '9968b327': { description: 'Posso discutir diferenças culturais sem recorrer a estereótipos.' },
    '004b2649': {
      description: 'Posso apresentar uma ideia a investidores e responder às dúvidas deles.',
    },
    '40fc6a63': { description: 'Posso adaptar meu jeito de falar à pessoa e à ocasião.' },
    '35181f4b': { description: 'Posso fazer um brinde ou um breve discurso em uma comemoração.' },
    '33110b83': {
      description: 'Posso usar expressões idiomáticas e trocadilhos com naturalidade.',
    },
    '6d0e2c53': {
      description:
        'Posso confortar com palavras gentis e empáticas um amigo que passa por um momento difícil.',
    },
    e2bf8741: {
      description:
        'Posso conversar com o veterinário sobre os problemas de saúde do meu bicho de estimação.',
    },
  },
};
