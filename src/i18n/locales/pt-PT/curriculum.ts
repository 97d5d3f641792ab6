/** Levels, packs and skills in European Portuguese. */
export default {
  levels: {
    A1: {
      title: 'Novato',
      description: 'Domina palavras e frases básicas relacionadas com dados pessoais.',
    },
    A2: {
      title: 'Aprendiz',
      description: 'Confiante com frases simples, menos dependente da repetição.',
    },
    A3: {
      title: 'Aprendiz Avançado',
      description:
        'Capaz de lidar com situações quotidianas, frases básicas, iniciar uma conversa.',
    },
    B1: {
      title: 'Competente',
      description:
        'Fala sobre família, trabalho, viagens com facilidade; mantém conversas simples.',
    },
    B2: {
      title: 'Competente Avançado',
      description: 'Ativo em tópicos familiares; competente com vocabulário menos comum.',
    },
    B3: {
      title: 'Proficiente',
      description:
        'Expressa pontos de vista claros sobre temas gerais; fluente com pausas ocasionais.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Novato 1' },
      1: { title: 'Novato 2' },
      2: { title: 'Novato 3' },
      3: { title: 'Novato 4' },
      4: { title: 'Novato 5' },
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
    11469342: { description: 'Posso pedir um café ou um chá num café.' },
    23742529: {
      description: 'Sou capaz de explicar um problema simples com o meu telemóvel ou computador.',
    },
    50150356: {
      description: 'Posso discutir o que cada um de nós pode fazer para proteger o ambiente.',
    },
    52290641: { description: 'Posso recomendar-te uma série e dizer a quem se destina.' },
    63246768: {
      description: 'Posso discutir os benefícios e os riscos de uma dieta ou de um treino da moda.',
    },
    75719813: { description: 'Sou capaz de negociar o preço e o estado de um carro usado.' },
    '4832d490': { description: 'Sou capaz de compreender e utilizar expressões simples.' },
    a68eefcc: { description: 'Compreendo saudações simples.' },
    dc9a66cd: { description: 'Posso apresentar-me a alguém.' },
    a9053500: { description: 'Posso dizer de que país sou.' },
    '1cfef464': { description: 'Sei dizer que línguas falo.' },
    b58eb0fd: {
      description: 'Compreendo as fórmulas para despedir-me e desejar um bom dia a alguém.',
    },
    '8d5556d7': {
      description:
        'Consigo dizer que não percebo uma palavra ou um sinal e pedir um esclarecimento.',
    },
    '1b695fe7': { description: 'Posso pedir a alguém que fale mais devagar ou que repita algo.' },
    '4e6951e4': { description: 'Consigo compreender perguntas simples sobre mim.' },
    aa718724: { description: 'Posso perguntar o nome de alguém e como se escreve.' },
    '255b14ad': { description: 'Posso dizer que idade tenho e quando faço anos.' },
    '30efc567': { description: 'Sou capaz de dizer quem faz parte da minha família.' },
    '531228b8': { description: 'Posso pedir um número de telefone e dar o meu.' },
    e098a116: { description: 'Posso perguntar e dizer que horas são.' },
    c2f0ee72: { description: 'Sou capaz de nomear os dias da semana e dizer que dia é.' },
    ad4abafa: { description: 'Posso dizer do que gosto e do que não gosto.' },
    '89735f69': { description: 'Posso perguntar quanto custa alguma coisa.' },
    c3f47f98: { description: 'Posso pedir indicações a alguém.' },
    '5f866871': { description: 'Sou capaz de dar indicações simples a alguém que está perdido.' },
    dd9a6b4b: { description: 'Posso perguntar onde fica a casa de banho e perceber a resposta.' },
    b6e187f9: { description: 'Posso comprar um bilhete de autocarro ou de comboio.' },
    '3cab7823': { description: 'Posso pedir uma refeição num restaurante.' },
    fb238d7f: { description: 'Posso pedir a conta e pagar a minha refeição.' },
    '5ef93069': { description: 'Posso perguntar a um amigo como está.' },
    acc1239b: { description: 'Posso dizer qual é a minha profissão ou o que estudo.' },
    '2cf0d0e0': { description: 'Posso dizer-te como está o tempo.' },
    c90499fe: { description: 'Posso dizer que tenho fome, que tenho sede ou que estou cansado.' },
    '8c92e69b': {
      description: 'Sou capaz de fazer transacções básicas, como comprar um bilhete de cinema.',
    },
    '788692ad': { description: 'Consigo dizer em poucas frases simples o que faço todos os dias.' },
    '548c80c7': { description: 'Posso falar dos meus passatempos com frases simples.' },
    '0671e230': { description: 'Sou capaz de descrever o aspeto de uma pessoa.' },
    '133ab991': { description: 'Posso dizer com que frequência faço algo.' },
    '8bf40335': { description: 'Sou capaz de exprimir opiniões simples.' },
    ed57feb9: {
      description: 'Posso dizer porque gosto de uma canção, de um filme ou de um livro.',
    },
    '51583b26': { description: 'Posso convidar alguém para fazer algo comigo.' },
    '5bc7fef0': { description: 'Posso reservar um quarto de hotel e perguntar pelas comodidades.' },
    '57fb7d23': { description: 'Posso perguntar os preços e discuti-los.' },
    '7b8ce6da': { description: 'Posso comprar roupa e pedir outro tamanho ou outra cor.' },
    '8d149e76': {
      description: 'Consigo perguntar quando parte o meu comboio e onde tenho de mudar.',
    },
    ce055423: { description: 'Posso dizer a um taxista para onde quero ir.' },
    '094cfa8d': { description: 'Posso dizer que algo não funciona no meu quarto de hotel.' },
    c16a3381: { description: 'Sou capaz de descrever as divisões e a mobília da minha casa.' },
    '2f1f01e3': {
      description: 'Posso falar do meu animal de estimação ou de um animal de que gosto.',
    },
    eee2d940: { description: 'Sou capaz de responder a perguntas básicas numa conversa informal.' },
    '3327f72a': { description: 'Posso explicar-te onde fica a minha casa.' },
    '9d3d964d': { description: 'Posso marcar uma hora e um local para me encontrar com alguém.' },
    ffdee49a: { description: 'Posso fazer perguntas sobre a ementa num restaurante.' },
    cd8bd813: { description: 'Posso agradecer um presente e dizer porque gosto dele.' },
    f99d2650: { description: 'Posso pedir desculpa por um pequeno erro.' },
    '0beb8c74': { description: 'Sei fazer e receber elogios.' },
    '370070c0': { description: 'Posso dar os parabéns a alguém e desejar-lhe felicidades.' },
    '3bd90566': { description: 'Posso aceitar um convite ou recusá-lo com delicadeza.' },
    '046eaec7': { description: 'Posso contar a alguém o que fiz ontem.' },
    d361091a: { description: 'Posso falar dos meus planos para os próximos dias.' },
    '3e44dd01': { description: 'Sou capaz de descrever um dia típico no trabalho ou na escola.' },
    '892e74f3': { description: 'Posso perguntar a um colega pelos planos para o fim de semana.' },
    '2e580f84': {
      description: 'Posso pedir ajuda numa tarefa a um colega de trabalho ou de turma.',
    },
    '83f3dcd0': { description: 'Posso deixar um recado curto a alguém por telefone.' },
    d889ed67: { description: 'Posso dizer a um médico ou a um farmacêutico onde me dói.' },
    ee4cde37: { description: 'Posso fazer uma marcação e dizer que dia me dá jeito.' },
    ad025dfa: { description: 'Posso enviar uma encomenda e perguntar quanto tempo demora.' },
    c2ca2497: { description: 'Posso devolver um artigo numa loja e dizer qual é o problema.' },
    a4ddb989: { description: 'Sou capaz de explicar como se faz um prato simples.' },
    '40a58931': { description: 'Sou capaz de comparar duas coisas e dizer qual prefiro.' },
    '99b2a27a': { description: 'Posso falar das minhas últimas férias.' },
    '385b8978': { description: 'Sou capaz de descrever como é o meu melhor amigo.' },
    '2c3da953': { description: 'Posso recomendar um prato do meu país e dizer o que leva.' },
    f48463a8: { description: 'Consigo meter conversa com alguém que não conheço.' },
    '396e7d85': { description: 'Posso falar da minha infância e do sítio onde cresci.' },
    c10c06de: {
      description:
        'Posso travar conhecimento com um novo vizinho e fazer perguntas sobre o bairro.',
    },
    '14d05332': { description: 'Posso oferecer ajuda a alguém e dizer o que posso fazer.' },
    bc5d76d3: { description: 'Posso cancelar ou adiar uma marcação e dar-te um motivo.' },
    '100f7227': { description: 'Posso dizer a alguém porque cheguei atrasado.' },
    eaed287a: { description: 'Posso comunicar que perdi um objeto e descrevê-lo.' },
    '483bcb8c': { description: 'Posso reclamar educadamente de uma refeição ou de um serviço.' },
    '6ff17643': { description: 'Sou capaz de descrever um local que visitei e o que lá vi.' },
    e4037df1: { description: 'Posso pedir sugestões sobre o que ver e fazer numa cidade.' },
    '410001fa': {
      description:
        'Sou capaz de explicar um percurso mais longo, com várias etapas e pontos de referência.',
    },
    fc0c208b: { description: 'Posso comparar diferentes formas de viajar e escolher uma.' },
    '1cd9aeae': { description: 'Posso falar de um feriado do meu país e de como o celebramos.' },
    ce521e9a: { description: 'Posso dar-te informações sobre a cidade onde vivo.' },
    b0b1915c: { description: 'Sou capaz de descrever o enredo de um filme que vi recentemente.' },
    ad857d83: {
      description: 'Posso contar uma pequena história sobre algo engraçado que me aconteceu.',
    },
    f5ddd36a: { description: 'Posso falar do que faço para me manter em forma e saudável.' },
    '6274c0ff': { description: 'Posso discutir planos para umas férias ou uma viagem.' },
    dc36c9c7: { description: 'Posso planear uma festa com amigos e combinar quem faz o quê.' },
    '4afd901c': {
      description:
        'Sou capaz de descrever as minhas tarefas no trabalho ou as disciplinas que estudo.',
    },
    '713534cf': { description: 'Posso falar dos meus tempos de escola e do que lá aprendi.' },
    '38bde7a2': {
      description: 'Sou capaz de responder a perguntas simples numa entrevista de emprego.',
    },
    '5266a720': { description: 'Posso concordar com alguém ou discordar e dar uma breve razão.' },
    '68bb7a27': { description: 'Posso falar dos meus sonhos e objectivos para o futuro.' },
    '498f8049': { description: 'Consigo manter uma conversa com perguntas minhas.' },
    '46f2e746': { description: 'Posso falar da minha família e de como nos damos.' },
    d1784f20: { description: 'Sou capaz de descrever uma experiência e dizer como me senti.' },
    a838072b: { description: 'Posso explicar o que me agrada no meu trabalho e o que mudaria.' },
    a2382106: { description: 'Posso aconselhar um amigo sobre um problema do dia a dia.' },
    eab8a839: { description: 'Sou capaz de descrever como a minha vida mudou ao longo dos anos.' },
    d8a7f71b: {
      description:
        'Sou capaz de descrever os meus sintomas a um médico e perguntar pelo tratamento.',
    },
    '2e3841b9': {
      description: 'Posso visitar um apartamento e perguntar os pormenores ao senhorio.',
    },
    '28639b17': { description: 'Posso abrir uma conta bancária e perguntar pelas comissões.' },
    '2ab001ac': {
      description: 'Sou capaz de descrever um problema técnico ao apoio ao cliente por telefone.',
    },
    a5a5e8b8: { description: 'Posso pedir um reembolso e explicar porque não estou satisfeito.' },
    c70bd603: {
      description: 'Posso explicar a um mecânico o que se está a passar com o meu carro.',
    },
    af70cbf6: {
      description:
        'Posso apresentar-me para o voo no aeroporto e responder a perguntas sobre a bagagem.',
    },
    '5af7c5d6': { description: 'Posso alugar um carro e perguntar o que cobre o seguro.' },
    '2ed670c9': {
      description: 'Posso discutir problemas comuns de viagem, como bagagem perdida ou atrasos.',
    },
    dbf5b8a3: {
      description:
        'Posso fazer a um guia perguntas pormenorizadas sobre um local e a sua história.',
    },
    '8153b28f': { description: 'Posso participar um furto à polícia e responder às perguntas.' },
    e79eca48: {
      description:
        'Posso pedir ajuda ao lidar com autoridades que não conheço num país estrangeiro.',
    },
    '9b61f720': { description: 'Posso pedir a opinião dos outros e responder-lhes.' },
    '9f023210': { description: 'Posso dizer o que acho de um livro e explicar porquê.' },
    d82777b3: { description: 'Posso falar da música que adoro e do que significa para mim.' },
    '71f0359b': { description: 'Sou capaz de resumir uma notícia por palavras minhas.' },
    '66eea3ef': { description: 'Sou capaz de comparar a vida na cidade com a vida no campo.' },
    '45179a8d': {
      description: 'Posso explicar-te um ditado da minha língua que nunca tenhas ouvido.',
    },
    '668e4ed6': {
      description: 'Posso apresentar-me e explicar-te a minha função numa nova equipa.',
    },
    f259ae73: {
      description:
        'Sou capaz de apresentar a minha experiência e os meus pontos fortes numa entrevista de emprego.',
    },
    b96fdd87: { description: 'Posso explicar uma tarefa a um colega passo a passo.' },
    '990aab58': {
      description: 'Posso pedir uma folga ao meu chefe e sugerir quem me pode substituir.',
    },
    '03e4ade7': {
      description: 'Posso relatar como está a correr um projeto e o que o está a atrasar.',
    },
    '6bc41c3d': {
      description: 'Posso fazer sugestões numa reunião e responder às ideias dos outros.',
    },
    '9c7b40ad': { description: 'Consigo imaginar o que faria se a minha vida fosse diferente.' },
    '5973e63d': { description: 'Sou capaz de convencer um amigo a experimentar algo novo.' },
    '5bb182cf': {
      description: 'Posso comparar destinos de férias e discutir os seus prós e contras.',
    },
    '5bd2ca78': {
      description:
        'Sou capaz de chegar a um compromisso quando eu e um amigo queremos coisas diferentes.',
    },
    '31a3b12b': {
      description: 'Posso esclarecer um mal-entendido e explicar o que queria mesmo dizer.',
    },
    f3fe5225: {
      description:
        'Sou capaz de contar uma história mais longa e manter a curiosidade de quem me ouve.',
    },
    '67f3d4ab': {
      description: 'Posso participar numa discussão animada sobre um tema que conheço.',
    },
    e5b21fe5: {
      description:
        'Sou capaz de descrever uma coisa por outras palavras quando não sei como se chama.',
    },
    '7ce5989d': {
      description: 'Posso interromper alguém educadamente e depois voltar ao assunto.',
    },
    '1732c21d': {
      description: 'Consigo concentrar-me mais facilmente no argumento principal de uma discussão.',
    },
    cad3a9d9: { description: 'Sou capaz de explicar como funciona um aparelho ou um processo.' },
    cefed0ac: {
      description: 'Sou capaz de falar da minha área em pormenor sem que quem me ouve se perca.',
    },
    '642c783f': { description: 'Posso discutir como a tecnologia está a mudar o nosso dia a dia.' },
    '05e3c2b6': {
      description:
        'Sou capaz de explicar as causas e as consequências de um problema da minha cidade.',
    },
    '901e26bd': {
      description: 'Posso fazer uma reclamação e insistir numa solução sem ser indelicado.',
    },
    b0d15d8f: {
      description:
        'Posso discutir os pormenores de um contrato de arrendamento com o meu senhorio.',
    },
    '0918950e': {
      description:
        'Sou capaz de fazer uma chamada de emergência e descrever a situação com exatidão.',
    },
    '2a551d3c': {
      description:
        'Posso perguntar a um especialista pelos riscos e pelas alternativas de um tratamento.',
    },
    '94fba84e': {
      description: 'Sou capaz de servir de mediador quando dois amigos meus se zangam.',
    },
    bca3c8fd: {
      description:
        'Sou capaz de exprimir ideias e opiniões com precisão, argumentar de forma convincente e responder a argumentos complexos dos outros.',
    },
    '30538dff': {
      description: 'Sou capaz de apresentar os dois lados de uma questão antes de tomar posição.',
    },
    '034f1fa1': { description: 'Posso fazer notar educadamente que um argumento se contradiz.' },
    a3dcf4f7: {
      description:
        'Posso fazer mais perguntas para esclarecer ambiguidades ou confirmar que percebi.',
    },
    c142f6bd: {
      description:
        'Posso defender com argumentos, em discussões informais, um tema que me apaixona.',
    },
    e8563343: { description: 'Posso mudar de opinião numa discussão e dizer o que me convenceu.' },
    c7b0c2a1: { description: 'Sou capaz de conduzir uma reunião e resumir o que foi decidido.' },
    '392ca47e': {
      description: 'Posso fazer uma breve apresentação e responder a perguntas sobre ela.',
    },
    e733e25a: {
      description: 'Sou capaz de negociar o meu salário e dar boas razões para um aumento.',
    },
    eb72fb3d: { description: 'Posso entrevistar um potencial candidato a um emprego por Skype.' },
    '15962c1f': {
      description: 'Sou capaz de fazer um telefonema e representar um papel durante algum tempo.',
    },
    f6303670: {
      description: 'Sou capaz de reagir depressa quando uma conversa toma um rumo inesperado.',
    },
    '1d3f9c17': {
      description:
        'Sou capaz de tomar uma posição clara sobre um tema atual e sustentá-la com exemplos.',
    },
    db9fc710: {
      description:
        'Posso discutir como os meios de comunicação influenciam o que as pessoas pensam.',
    },
    '039b1ccc': {
      description: 'Posso explicar como funcionam as escolas no meu país e o que melhoraria.',
    },
    '61af4ba9': {
      description:
        'Sou capaz de explicar um tema complicado de modo a que um principiante o entenda.',
    },
    '529b2c8d': {
      description:
        'Posso discutir como o trabalho vai mudar e o que isso significa para a minha profissão.',
    },
    '8b2ebbf7': {
      description: 'Sou capaz de debater uma questão política sendo justo com o outro lado.',
    },
    de93c7ff: { description: 'Posso acordar com um empreiteiro a obra, os prazos e o preço.' },
    '675b05a5': {
      description: 'Posso discutir as condições de um empréstimo com um gestor do banco.',
    },
    '6ed32e14': {
      description:
        'Sou capaz de contestar uma fatura ou uma multa e expor as minhas razões de forma convincente.',
    },
    '54af1237': {
      description: 'Sou capaz de relatar com exatidão um acontecimento que presenciei.',
    },
    '14ecbac7': {
      description: 'Posso comunicar os pormenores de um acidente de viação a um agente de seguros.',
    },
    c8a7fcf5: {
      description:
        'Posso fazer perguntas precisas a um advogado sobre um contrato antes de o assinar.',
    },
    ae196713: {
      description:
        'Posso aconselhar um colega mais novo sobre como melhorar o seu trabalho sem parecer condescendente.',
    },
    d9432131: {
      description: 'Sou capaz de responder a críticas com calma e pedir exemplos concretos.',
    },
    '777cb8bc': { description: 'Sou capaz de reconhecer a ironia e responder-lhe com humor.' },
    f6abf433: { description: 'Posso falar de sentimentos e relações em todos os seus matizes.' },
    '82dfced5': {
      description: 'Posso questionar a opinião de um amigo de forma respeitosa e lógica.',
    },
    '596b4bfc': {
      description: 'Posso pedir ao empregado de um restaurante informações dietéticas específicas.',
    },
    '7abe6be3': { description: 'Sou capaz de contar um episódio divertido e acertar no remate.' },
    '8d20371b': {
      description:
        'Posso especular sobre as causas de um acontecimento e dizer quão provável é cada uma.',
    },
    f184d2ee: { description: 'Posso discutir um dilema moral e justificar a minha decisão.' },
    '415e0516': {
      description:
        'Sou capaz de interpretar um romance ou uma peça e discutir o que o autor quis dizer.',
    },
    '9968b327': { description: 'Posso discutir diferenças culturais sem recorrer a estereótipos.' },
    '004b2649': {
      description: 'Sou capaz de apresentar uma ideia a investidores e responder às suas dúvidas.',
    },
    '40fc6a63': {
      description: 'Sou capaz de adaptar a minha forma de falar à pessoa e à ocasião.',
    },
    '35181f4b': { description: 'Posso fazer um brinde ou um pequeno discurso numa celebração.' },
    '33110b83': {
      description: 'Sou capaz de usar expressões idiomáticas e trocadilhos com naturalidade.',
    },
    '6d0e2c53': {
      description:
        'Posso confortar com palavras amáveis e empáticas um amigo que está a passar por um momento difícil.',
    },
    e2bf8741: {
      description:
        'Posso falar com o veterinário sobre os problemas de saúde do meu animal de estimação.',
    },
  },
};
