/** Levels, packs and skills in French. */
export default {
  levels: {
    A1: {
      title: 'Débutant',
      description:
        'Maîtrise des mots de base et des expressions liées aux informations personnelles.',
    },
    A2: {
      title: 'Apprenant',
      description: "À l'aise avec les phrases simples, moins dépendant de la répétition.",
    },
    A3: {
      title: 'Apprenant avancé',
      description: 'Se débrouille au quotidien, fait des phrases simples, engage la conversation.',
    },
    B1: {
      title: 'Compétent',
      description:
        'Discute avec aisance de la famille, du travail, des voyages ; tient des conversations simples.',
    },
    B2: {
      title: 'Compétent avancé',
      description: "Actif sur les sujets familiers ; à l'aise avec un vocabulaire moins courant.",
    },
    B3: {
      title: 'Expérimenté',
      description:
        'Exprime des points de vue clairs sur des sujets généraux ; parle avec aisance malgré quelques pauses.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Débutant 1' },
      1: { title: 'Débutant 2' },
      2: { title: 'Débutant 3' },
      3: { title: 'Débutant 4' },
      4: { title: 'Débutant 5' },
    },
    A2: {
      0: { title: 'Apprenant 1' },
      1: { title: 'Apprenant 2' },
      2: { title: 'Apprenant 3' },
      3: { title: 'Apprenant 4' },
      4: { title: 'Apprenant 5' },
      5: { title: 'Apprenant 6' },
    },
    A3: {
      0: { title: 'Apprenant avancé 1' },
      1: { title: 'Apprenant avancé 2' },
      2: { title: 'Apprenant avancé 3' },
      3: { title: 'Apprenant avancé 4' },
      4: { title: 'Apprenant avancé 5' },
    },
    B1: {
      0: { title: 'Compétent 1' },
      1: { title: 'Compétent 2' },
      2: { title: 'Compétent 3' },
      3: { title: 'Compétent 4' },
      4: { title: 'Compétent 5' },
      5: { title: 'Compétent 6' },
    },
    B2: {
      0: { title: 'Compétent avancé 1' },
      1: { title: 'Compétent avancé 2' },
      2: { title: 'Compétent avancé 3' },
      3: { title: 'Compétent avancé 4' },
      4: { title: 'Compétent avancé 5' },
    },
    B3: {
      0: { title: 'Expérimenté 1' },
      1: { title: 'Expérimenté 2' },
      2: { title: 'Expérimenté 3' },
      3: { title: 'Expérimenté 4' },
      4: { title: 'Expérimenté 5' },
    },
  },
  skills: {
    11469342: { description: 'Je peux commander un café ou un thé dans un café.' },
    23742529: {
      description: 'Je peux expliquer un problème simple avec mon téléphone ou mon ordinateur.',
    },
    50150356: {
      description: "Je peux discuter de ce que chacun peut faire pour protéger l'environnement.",
    },
    52290641: { description: "Je peux recommander une série et dire à qui elle s'adresse." },
    63246768: {
      description:
        "Je peux discuter des bienfaits et des risques d'un régime ou d'une mode sportive.",
    },
    75719813: { description: "Je peux négocier le prix et l'état d'une voiture d'occasion." },
    '4832d490': { description: 'Je peux comprendre et utiliser des expressions simples.' },
    a68eefcc: { description: 'Je peux comprendre des salutations simples.' },
    dc9a66cd: { description: "Je peux me présenter à quelqu'un." },
    a9053500: { description: 'Je peux dire de quel pays je viens.' },
    '1cfef464': { description: 'Je peux dire quelles langues je parle.' },
    b58eb0fd: { description: "Je peux dire au revoir et souhaiter une bonne journée à quelqu'un." },
    '8d5556d7': {
      description:
        'Je peux dire que je ne comprends pas un mot ou un panneau et demander une explication.',
    },
    '1b695fe7': {
      description: "Je peux demander à quelqu'un de parler plus lentement ou de répéter.",
    },
    '4e6951e4': { description: 'Je peux comprendre des questions simples à mon sujet.' },
    aa718724: { description: "Je peux demander à quelqu'un son nom et comment il s'écrit." },
    '255b14ad': { description: 'Je peux dire mon âge et la date de mon anniversaire.' },
    '30efc567': { description: 'Je peux dire qui fait partie de ma famille.' },
    '531228b8': { description: 'Je peux demander un numéro de téléphone et donner le mien.' },
    e098a116: { description: "Je peux demander et dire l'heure." },
    c2f0ee72: {
      description: 'Je peux nommer les jours de la semaine et dire quel jour nous sommes.',
    },
    ad4abafa: { description: "Je peux dire ce que j'aime et ce que je n'aime pas." },
    '89735f69': { description: 'Je peux demander combien coûte quelque chose.' },
    c3f47f98: { description: "Je peux demander mon chemin à quelqu'un." },
    '5f866871': { description: 'Je peux donner des indications simples à une personne perdue.' },
    dd9a6b4b: { description: 'Je peux demander où sont les toilettes et comprendre la réponse.' },
    b6e187f9: { description: 'Je peux acheter un billet de bus ou de train.' },
    '3cab7823': { description: 'Je peux commander un repas au restaurant.' },
    fb238d7f: { description: "Je peux demander l'addition et payer mon repas." },
    '5ef93069': { description: 'Je peux demander à un ami comment il va.' },
    acc1239b: { description: "Je peux dire quel est mon métier ou ce que j'étudie." },
    '2cf0d0e0': { description: 'Je peux dire quel temps il fait.' },
    c90499fe: { description: "Je peux dire que j'ai faim, que j'ai soif ou que je suis fatigué." },
    '8c92e69b': { description: 'Je peux faire des achats simples, comme un billet de cinéma.' },
    '788692ad': {
      description: 'Je peux dire en quelques phrases simples ce que je fais chaque jour.',
    },
    '548c80c7': { description: 'Je peux parler de mes loisirs avec des phrases simples.' },
    '0671e230': { description: "Je peux décrire l'apparence d'une personne." },
    '133ab991': { description: 'Je peux dire à quelle fréquence je fais quelque chose.' },
    '8bf40335': { description: 'Je peux exprimer des opinions simples.' },
    ed57feb9: { description: "Je peux dire pourquoi j'aime une chanson, un film ou un livre." },
    '51583b26': { description: "Je peux inviter quelqu'un à faire quelque chose avec moi." },
    '5bc7fef0': {
      description: "Je peux réserver une chambre d'hôtel et me renseigner sur les équipements.",
    },
    '57fb7d23': { description: 'Je peux demander des prix et en discuter.' },
    '7b8ce6da': {
      description:
        'Je peux acheter des vêtements et demander une autre taille ou une autre couleur.',
    },
    '8d149e76': { description: 'Je peux demander quand part mon train et où je dois changer.' },
    ce055423: { description: 'Je peux dire à un chauffeur de taxi où je veux aller.' },
    '094cfa8d': {
      description: "Je peux signaler que quelque chose ne marche pas dans ma chambre d'hôtel.",
    },
    c16a3381: { description: 'Je peux décrire les pièces et les meubles de mon logement.' },
    '2f1f01e3': {
      description: "Je peux parler de mon animal de compagnie ou d'un animal que j'aime.",
    },
    eee2d940: {
      description: 'Je peux répondre à des questions simples dans une conversation informelle.',
    },
    '3327f72a': { description: 'Je peux expliquer où se trouve mon domicile.' },
    '9d3d964d': {
      description: "Je peux convenir d'une heure et d'un lieu pour retrouver quelqu'un.",
    },
    ffdee49a: { description: 'Je peux poser des questions sur la carte au restaurant.' },
    cd8bd813: {
      description: "Je peux remercier quelqu'un pour un cadeau et dire pourquoi il me plaît.",
    },
    f99d2650: { description: "Je peux m'excuser pour une petite erreur." },
    '0beb8c74': { description: 'Je peux faire et recevoir des compliments.' },
    '370070c0': { description: "Je peux féliciter quelqu'un et lui adresser mes vœux." },
    '3bd90566': { description: 'Je peux accepter une invitation ou la décliner poliment.' },
    '046eaec7': { description: "Je peux raconter à quelqu'un ce que j'ai fait hier." },
    d361091a: { description: 'Je peux parler de mes projets pour les prochains jours.' },
    '3e44dd01': { description: "Je peux décrire une journée type au travail ou à l'école." },
    '892e74f3': { description: 'Je peux demander à un collègue ses projets pour le week-end.' },
    '2e580f84': {
      description: "Je peux demander de l'aide pour une tâche à un collègue ou à un camarade.",
    },
    '83f3dcd0': { description: "Je peux laisser un court message à quelqu'un au téléphone." },
    d889ed67: { description: "Je peux dire à un médecin ou à un pharmacien où j'ai mal." },
    ee4cde37: { description: 'Je peux prendre rendez-vous et dire quel jour me convient.' },
    ad025dfa: { description: 'Je peux envoyer un colis et demander le délai de livraison.' },
    c2ca2497: { description: 'Je peux rapporter un article au magasin et dire ce qui ne va pas.' },
    a4ddb989: { description: 'Je peux expliquer comment préparer un plat simple.' },
    '40a58931': { description: 'Je peux comparer deux choses et dire laquelle je préfère.' },
    '99b2a27a': { description: 'Je peux parler de mes dernières vacances.' },
    '385b8978': { description: 'Je peux décrire le caractère de mon meilleur ami.' },
    '2c3da953': {
      description: "Je peux recommander un plat de mon pays et dire ce qu'il contient.",
    },
    f48463a8: {
      description: 'Je peux engager la conversation avec une personne que je ne connais pas.',
    },
    '396e7d85': { description: "Je peux parler de mon enfance et de l'endroit où j'ai grandi." },
    c10c06de: {
      description:
        'Je peux faire connaissance avec un nouveau voisin et me renseigner sur le quartier.',
    },
    '14d05332': {
      description: "Je peux proposer mon aide à quelqu'un et dire ce que je peux faire.",
    },
    bc5d76d3: { description: 'Je peux annuler ou déplacer un rendez-vous et donner une raison.' },
    '100f7227': { description: "Je peux expliquer à quelqu'un la raison de mon retard." },
    eaed287a: { description: 'Je peux déclarer un objet perdu et le décrire.' },
    '483bcb8c': { description: "Je peux me plaindre poliment d'un repas ou d'un service." },
    '6ff17643': { description: "Je peux décrire un lieu que j'ai visité et ce que j'y ai vu." },
    e4037df1: {
      description:
        "Je peux demander des conseils sur ce qu'il y a à voir et à faire dans une ville.",
    },
    '410001fa': {
      description:
        'Je peux expliquer un long itinéraire avec plusieurs étapes et points de repère.',
    },
    fc0c208b: { description: 'Je peux comparer différentes façons de voyager et en choisir une.' },
    '1cd9aeae': {
      description: "Je peux parler d'une fête de mon pays et de la façon dont nous la célébrons.",
    },
    ce521e9a: { description: "Je peux donner des informations sur la ville où j'habite." },
    b0b1915c: { description: "Je peux raconter l'intrigue d'un film que j'ai vu récemment." },
    ad857d83: { description: "Je peux raconter brièvement une chose drôle qui m'est arrivée." },
    f5ddd36a: {
      description: 'Je peux parler de ce que je fais pour rester en forme et en bonne santé.',
    },
    '6274c0ff': { description: 'Je peux discuter de projets de vacances ou de voyage.' },
    dc36c9c7: {
      description: 'Je peux organiser une fête avec des amis et convenir de qui fait quoi.',
    },
    '4afd901c': {
      description: "Je peux décrire mes tâches au travail ou les matières que j'étudie.",
    },
    '713534cf': { description: "Je peux parler de ma scolarité et de ce que j'y ai appris." },
    '38bde7a2': {
      description: "Je peux répondre à des questions simples lors d'un entretien d'embauche.",
    },
    '5266a720': {
      description: 'Je peux exprimer mon accord ou mon désaccord et le justifier brièvement.',
    },
    '68bb7a27': { description: "Je peux parler de mes rêves et de mes objectifs pour l'avenir." },
    '498f8049': {
      description: 'Je peux entretenir une conversation en posant mes propres questions.',
    },
    '46f2e746': { description: 'Je peux parler de ma famille et de notre entente.' },
    d1784f20: { description: "Je peux décrire une expérience et dire ce que j'ai ressenti." },
    a838072b: {
      description: 'Je peux expliquer ce qui me plaît dans mon travail et ce que je changerais.',
    },
    a2382106: { description: 'Je peux conseiller un ami sur un problème du quotidien.' },
    eab8a839: { description: 'Je peux décrire comment ma vie a changé au fil des années.' },
    d8a7f71b: {
      description: "Je peux décrire mes symptômes à un médecin et l'interroger sur le traitement.",
    },
    '2e3841b9': {
      description: 'Je peux visiter un appartement et demander des détails au propriétaire.',
    },
    '28639b17': {
      description: 'Je peux ouvrir un compte bancaire et me renseigner sur les frais.',
    },
    '2ab001ac': {
      description: 'Je peux décrire un problème technique au service client par téléphone.',
    },
    a5a5e8b8: { description: 'Je peux demander un remboursement et expliquer mon mécontentement.' },
    c70bd603: {
      description: 'Je peux expliquer à un mécanicien ce qui ne va pas avec ma voiture.',
    },
    af70cbf6: {
      description: "Je peux m'enregistrer à l'aéroport et répondre aux questions sur mes bagages.",
    },
    '5af7c5d6': { description: "Je peux louer une voiture et demander ce que couvre l'assurance." },
    '2ed670c9': {
      description:
        'Je peux parler de problèmes de voyage courants, comme un bagage perdu ou un retard.',
    },
    dbf5b8a3: {
      description: 'Je peux poser à un guide des questions détaillées sur un lieu et son histoire.',
    },
    '8153b28f': { description: 'Je peux déclarer un vol à la police et répondre à ses questions.' },
    e79eca48: {
      description:
        "Je peux demander de l'aide face à des administrations inconnues dans un pays étranger.",
    },
    '9b61f720': { description: 'Je peux demander leur avis aux autres et y réagir.' },
    '9f023210': { description: "Je peux dire ce que je pense d'un livre et expliquer pourquoi." },
    d82777b3: {
      description: "Je peux parler de la musique que j'aime et de ce qu'elle représente pour moi.",
    },
    '71f0359b': { description: 'Je peux résumer une actualité avec mes propres mots.' },
    '66eea3ef': { description: 'Je peux comparer la vie en ville et la vie à la campagne.' },
    '45179a8d': {
      description:
        "Je peux expliquer un dicton de ma langue à quelqu'un qui ne l'a jamais entendu.",
    },
    '668e4ed6': {
      description: 'Je peux me présenter et présenter mon rôle à une nouvelle équipe.',
    },
    f259ae73: {
      description:
        "Je peux présenter mon expérience et mes points forts lors d'un entretien d'embauche.",
    },
    b96fdd87: { description: 'Je peux expliquer une tâche à un collègue étape par étape.' },
    '990aab58': {
      description: 'Je peux demander un congé à mon responsable et proposer un remplaçant.',
    },
    '03e4ade7': {
      description: "Je peux rendre compte de l'avancement d'un projet et de ce qui le retarde.",
    },
    '6bc41c3d': {
      description: 'Je peux faire des propositions en réunion et réagir aux idées des autres.',
    },
    '9c7b40ad': { description: 'Je peux imaginer ce que je ferais si ma vie était différente.' },
    '5973e63d': { description: "Je peux persuader un ami d'essayer quelque chose de nouveau." },
    '5bb182cf': {
      description:
        'Je peux comparer différentes destinations de vacances et en discuter les avantages et les inconvénients.',
    },
    '5bd2ca78': {
      description:
        'Je peux trouver un compromis quand un ami et moi voulons des choses différentes.',
    },
    '31a3b12b': {
      description: 'Je peux dissiper un malentendu et expliquer ce que je voulais vraiment dire.',
    },
    f3fe5225: {
      description: 'Je peux raconter une longue histoire en tenant mon public en haleine.',
    },
    '67f3d4ab': {
      description: 'Je peux participer à une discussion animée sur un sujet familier.',
    },
    e5b21fe5: {
      description: "Je peux décrire une chose avec d'autres mots quand j'ignore son nom.",
    },
    '7ce5989d': { description: "Je peux interrompre poliment quelqu'un, puis revenir au sujet." },
    '1732c21d': {
      description:
        "Je peux me concentrer plus facilement sur l'argument principal d'une discussion.",
    },
    cad3a9d9: {
      description: "Je peux expliquer le fonctionnement d'un appareil ou d'un processus.",
    },
    cefed0ac: {
      description: 'Je peux parler de mon domaine en détail sans perdre mon interlocuteur.',
    },
    '642c783f': {
      description: 'Je peux discuter de la façon dont la technologie change notre quotidien.',
    },
    '05e3c2b6': {
      description: "Je peux expliquer les causes et les conséquences d'un problème dans ma ville.",
    },
    '901e26bd': {
      description: 'Je peux faire une réclamation et exiger une solution sans devenir impoli.',
    },
    b0d15d8f: { description: "Je peux discuter des détails d'un bail avec mon propriétaire." },
    '0918950e': {
      description: "Je peux passer un appel d'urgence et décrire précisément la situation.",
    },
    '2a551d3c': {
      description:
        "Je peux interroger un spécialiste sur les risques d'un traitement et ses alternatives.",
    },
    '94fba84e': {
      description: 'Je peux servir de médiateur quand deux de mes amis se sont brouillés.',
    },
    bca3c8fd: {
      description:
        'Je peux exprimer mes idées et mes opinions avec précision, argumenter de façon convaincante et répondre aux arguments complexes des autres.',
    },
    '30538dff': {
      description: "Je peux présenter les deux aspects d'une question avant de prendre position.",
    },
    '034f1fa1': { description: "Je peux faire remarquer poliment qu'un argument se contredit." },
    a3dcf4f7: {
      description:
        "Je peux poser des questions complémentaires pour lever une ambiguïté ou vérifier que j'ai compris.",
    },
    c142f6bd: {
      description:
        'Je peux défendre par des arguments un sujet qui me passionne dans une discussion informelle.',
    },
    e8563343: {
      description: "Je peux changer d'avis dans une discussion et dire ce qui m'a convaincu.",
    },
    c7b0c2a1: { description: 'Je peux animer une réunion et résumer ce qui a été décidé.' },
    '392ca47e': { description: 'Je peux faire un court exposé et répondre aux questions.' },
    e733e25a: { description: 'Je peux négocier mon salaire et bien justifier une augmentation.' },
    eb72fb3d: {
      description: "Je peux faire passer un entretien d'embauche à un candidat sur Skype.",
    },
    '15962c1f': { description: 'Je peux passer un appel et jouer la comédie pendant un moment.' },
    f6303670: {
      description: 'Je peux réagir vite quand une conversation prend un tour inattendu.',
    },
    '1d3f9c17': {
      description:
        "Je peux prendre clairement position sur un sujet d'actualité, exemples à l'appui.",
    },
    db9fc710: {
      description: "Je peux discuter de l'influence des médias sur ce que pensent les gens.",
    },
    '039b1ccc': {
      description:
        "Je peux expliquer comment fonctionne l'école dans mon pays et ce que j'améliorerais.",
    },
    '61af4ba9': {
      description: "Je peux expliquer un sujet compliqué de façon qu'un débutant le comprenne.",
    },
    '529b2c8d': {
      description:
        "Je peux discuter de l'évolution du travail et de ce qu'elle implique pour mon métier.",
    },
    '8b2ebbf7': {
      description:
        "Je peux débattre d'une question politique en restant juste envers l'autre camp.",
    },
    de93c7ff: {
      description: "Je peux m'entendre avec un artisan sur les travaux, les délais et le prix.",
    },
    '675b05a5': {
      description: "Je peux discuter des conditions d'un prêt avec un conseiller bancaire.",
    },
    '6ed32e14': {
      description:
        'Je peux contester une facture ou une amende et exposer mes raisons de façon convaincante.',
    },
    '54af1237': {
      description: "Je peux relater avec précision un événement dont j'ai été témoin.",
    },
    '14ecbac7': {
      description:
        "Je peux communiquer les détails d'un accident de voiture à un agent d'assurances.",
    },
    c8a7fcf5: {
      description:
        'Je peux poser à un avocat des questions précises sur un contrat avant de le signer.',
    },
    ae196713: {
      description:
        'Je peux conseiller un collègue plus jeune pour améliorer son travail sans paraître condescendant.',
    },
    d9432131: {
      description: 'Je peux répondre calmement à une critique et demander des exemples précis.',
    },
    '777cb8bc': { description: "Je peux reconnaître l'ironie et y répondre avec humour." },
    f6abf433: {
      description: 'Je peux parler des sentiments et des relations dans toutes leurs nuances.',
    },
    '82dfced5': {
      description: "Je peux remettre en question l'avis d'un ami avec respect et logique.",
    },
    '596b4bfc': {
      description:
        "Je peux demander au serveur d'un restaurant des informations diététiques précises.",
    },
    '7abe6be3': { description: 'Je peux raconter une anecdote et en réussir la chute.' },
    '8d20371b': {
      description:
        "Je peux faire des hypothèses sur les causes d'un événement et dire à quel point chacune est probable.",
    },
    f184d2ee: { description: "Je peux discuter d'un dilemme moral et justifier ma décision." },
    '415e0516': {
      description:
        'Je peux interpréter un roman ou une pièce et discuter de ce que son auteur a voulu dire.',
    },
    '9968b327': {
      description: 'Je peux discuter des différences culturelles sans recourir aux stéréotypes.',
    },
    '004b2649': {
      description: 'Je peux présenter une idée à des investisseurs et répondre à leurs doutes.',
    },
    '40fc6a63': {
      description: 'Je peux adapter ma façon de parler à la personne et aux circonstances.',
    },
    '35181f4b': {
      description: "Je peux porter un toast ou faire un petit discours lors d'une fête.",
    },
    '33110b83': {
      description: 'Je peux employer des expressions imagées et des jeux de mots avec naturel.',
    },
    '6d0e2c53': {
      description:
        'Je peux réconforter un ami qui traverse une période difficile avec des mots doux et bienveillants.',
    },
    e2bf8741: {
      description: 'Je peux parler des problèmes de santé de mon animal avec le vétérinaire.',
    },
  },
};
