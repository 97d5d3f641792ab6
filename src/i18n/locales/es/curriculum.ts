/** Levels, packs and skills in Spanish. */
export default {
  levels: {
    A1: {
      title: 'Principiante',
      description: 'Dominar las palabras y frases básicas relacionadas con los datos personales.',
    },
    A2: {
      title: 'Aprendiz',
      description: 'Seguro con frases sencillas, menos dependiente de la repetición.',
    },
    A3: {
      title: 'Aprendiz Avanzado',
      description: 'Capaz en situaciones cotidianas, frases básicas, iniciador de conversación.',
    },
    B1: {
      title: 'Competente',
      description:
        'Habla de la familia, el trabajo, los viajes con facilidad; mantiene conversaciones sencillas.',
    },
    B2: {
      title: 'Competente Avanzado',
      description: 'Activo en temas familiares; competente con el vocabulario menos común.',
    },
    B3: {
      title: 'Experto',
      description:
        'Expresa puntos de vista claros sobre temas generales; fluido con pausas ocasionales.',
    },
  },
  packs: {
    A1: {
      0: { title: 'Principiante 1' },
      1: { title: 'Principiante 2' },
      2: { title: 'Principiante 3' },
      3: { title: 'Principiante 4' },
      4: { title: 'Principiante 5' },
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
      0: { title: 'Aprendiz Avanzado 1' },
      1: { title: 'Aprendiz Avanzado 2' },
      2: { title: 'Aprendiz Avanzado 3' },
      3: { title: 'Aprendiz Avanzado 4' },
      4: { title: 'Aprendiz Avanzado 5' },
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
      0: { title: 'Competente Avanzado 1' },
      1: { title: 'Competente Avanzado 2' },
      2: { title: 'Competente Avanzado 3' },
      3: { title: 'Competente Avanzado 4' },
      4: { title: 'Competente Avanzado 5' },
    },
    B3: {
      0: { title: 'Experto 1' },
      1: { title: 'Experto 2' },
      2: { title: 'Experto 3' },
      3: { title: 'Experto 4' },
      4: { title: 'Experto 5' },
    },
  },
  skills: {
    11469342: { description: 'Puedo pedir un café o un té en una cafetería.' },
    23742529: { description: 'Puedo explicar un problema sencillo con mi móvil o mi ordenador.' },
    50150356: {
      description: 'Puedo debatir qué podemos hacer cada uno para proteger el medio ambiente.',
    },
    52290641: { description: 'Puedo recomendar una serie y decir para quién es.' },
    63246768: {
      description:
        'Puedo hablar de los beneficios y los riesgos de una dieta o una moda deportiva.',
    },
    75719813: { description: 'Puedo negociar el precio y el estado de un coche de segunda mano.' },
    '4832d490': { description: 'Puedo comprender y utilizar expresiones sencillas.' },
    a68eefcc: { description: 'Puedo entender saludos sencillos.' },
    dc9a66cd: { description: 'Puedo presentarme a alguien.' },
    a9053500: { description: 'Puedo decir de qué país soy.' },
    '1cfef464': { description: 'Puedo decir qué idiomas hablo.' },
    b58eb0fd: { description: 'Puedo despedirme y desear a alguien un buen día.' },
    '8d5556d7': {
      description: 'Me doy cuenta si no entiendo una palabra o un signo y pido que me lo aclaren.',
    },
    '1b695fe7': { description: 'Puedo pedir a alguien que hable más despacio o que repita algo.' },
    '4e6951e4': { description: 'Puedo entender preguntas sencillas sobre mí mismo.' },
    aa718724: { description: 'Puedo preguntar a alguien su nombre y cómo se escribe.' },
    '255b14ad': { description: 'Puedo decir cuántos años tengo y cuándo es mi cumpleaños.' },
    '30efc567': { description: 'Puedo decir quiénes forman mi familia.' },
    '531228b8': { description: 'Puedo pedir un número de teléfono y dar el mío.' },
    e098a116: { description: 'Puedo preguntar y decir qué hora es.' },
    c2f0ee72: { description: 'Puedo nombrar los días de la semana y decir qué día es.' },
    ad4abafa: { description: 'Puedo decir lo que me gusta y lo que no.' },
    '89735f69': { description: 'Puedo preguntar cuánto cuesta algo.' },
    c3f47f98: { description: 'Puedo preguntar a alguien cómo llegar a un sitio.' },
    '5f866871': { description: 'Puedo dar indicaciones sencillas a alguien que se ha perdido.' },
    dd9a6b4b: { description: 'Puedo preguntar dónde está el baño y entender la respuesta.' },
    b6e187f9: { description: 'Puedo comprar un billete de autobús o de tren.' },
    '3cab7823': { description: 'Puedo pedir comida en un restaurante.' },
    fb238d7f: { description: 'Puedo pedir la cuenta y pagar mi comida.' },
    '5ef93069': { description: 'Puedo preguntar a un amigo cómo está.' },
    acc1239b: { description: 'Puedo decir en qué trabajo o qué estudio.' },
    '2cf0d0e0': { description: 'Puedo decir qué tiempo hace.' },
    c90499fe: { description: 'Puedo decir que tengo hambre o sed, o que estoy cansado.' },
    '8c92e69b': { description: 'Puedo hacer compras básicas, como una entrada de cine.' },
    '788692ad': { description: 'Puedo decir con unas frases sencillas lo que hago cada día.' },
    '548c80c7': { description: 'Puedo hablar de mis aficiones con frases sencillas.' },
    '0671e230': { description: 'Puedo describir el aspecto de una persona.' },
    '133ab991': { description: 'Puedo decir con qué frecuencia hago algo.' },
    '8bf40335': { description: 'Puedo expresar opiniones sencillas.' },
    ed57feb9: { description: 'Puedo decir por qué me gusta una canción, una película o un libro.' },
    '51583b26': { description: 'Puedo invitar a alguien a hacer algo conmigo.' },
    '5bc7fef0': {
      description: 'Puedo reservar una habitación de hotel y preguntar por los servicios.',
    },
    '57fb7d23': { description: 'Puedo preguntar precios y hablar de ellos.' },
    '7b8ce6da': { description: 'Puedo comprar ropa y pedir otra talla u otro color.' },
    '8d149e76': {
      description: 'Puedo preguntar cuándo sale mi tren y dónde tengo que hacer transbordo.',
    },
    ce055423: { description: 'Puedo decir a un taxista adónde quiero ir.' },
    '094cfa8d': { description: 'Puedo decir que algo no funciona en mi habitación de hotel.' },
    c16a3381: { description: 'Puedo describir las habitaciones y los muebles de mi casa.' },
    '2f1f01e3': { description: 'Puedo hablar de mi mascota o de un animal que me gusta.' },
    eee2d940: { description: 'Puedo responder a preguntas básicas en una conversación informal.' },
    '3327f72a': { description: 'Puedo explicar dónde está mi casa.' },
    '9d3d964d': { description: 'Puedo acordar una hora y un lugar para quedar con alguien.' },
    ffdee49a: { description: 'Puedo preguntar por la carta en un restaurante.' },
    cd8bd813: { description: 'Puedo dar las gracias por un regalo y decir por qué me gusta.' },
    f99d2650: { description: 'Puedo disculparme por un pequeño error.' },
    '0beb8c74': { description: 'Puedo hacer y recibir cumplidos.' },
    '370070c0': { description: 'Puedo felicitar a alguien y desearle lo mejor.' },
    '3bd90566': { description: 'Puedo aceptar una invitación o rechazarla con educación.' },
    '046eaec7': { description: 'Puedo contar a alguien lo que hice ayer.' },
    d361091a: { description: 'Puedo hablar de mis planes para los próximos días.' },
    '3e44dd01': { description: 'Puedo describir un día normal en el trabajo o en clase.' },
    '892e74f3': {
      description: 'Puedo preguntar a un compañero por sus planes para el fin de semana.',
    },
    '2e580f84': {
      description: 'Puedo pedir ayuda con una tarea a un compañero de trabajo o de clase.',
    },
    '83f3dcd0': { description: 'Puedo dejar un mensaje breve a alguien por teléfono.' },
    d889ed67: { description: 'Puedo decir a un médico o a un farmacéutico dónde me duele.' },
    ee4cde37: { description: 'Puedo pedir cita y decir qué día me viene bien.' },
    ad025dfa: { description: 'Puedo enviar un paquete y preguntar cuánto tardará.' },
    c2ca2497: { description: 'Puedo devolver algo en una tienda y decir qué le pasa.' },
    a4ddb989: { description: 'Puedo explicar cómo se prepara un plato sencillo.' },
    '40a58931': { description: 'Puedo comparar dos cosas y decir cuál prefiero.' },
    '99b2a27a': { description: 'Puedo hablar de mis últimas vacaciones.' },
    '385b8978': { description: 'Puedo describir cómo es mi mejor amigo.' },
    '2c3da953': { description: 'Puedo recomendar un plato de mi país y decir qué lleva.' },
    f48463a8: { description: 'Puedo iniciar una conversación con alguien que no conozco.' },
    '396e7d85': { description: 'Puedo hablar de mi infancia y del lugar donde crecí.' },
    c10c06de: { description: 'Puedo conocer a un nuevo vecino y preguntarle por el barrio.' },
    '14d05332': { description: 'Puedo ofrecer mi ayuda a alguien y decirle qué puedo hacer.' },
    bc5d76d3: { description: 'Puedo cancelar o cambiar una cita y dar un motivo.' },
    '100f7227': { description: 'Puedo explicar a alguien por qué he llegado tarde.' },
    eaed287a: { description: 'Puedo avisar de que he perdido algo y describirlo.' },
    '483bcb8c': { description: 'Puedo quejarme con educación de una comida o un servicio.' },
    '6ff17643': { description: 'Puedo describir un lugar que he visitado y lo que vi allí.' },
    e4037df1: { description: 'Puedo pedir consejos sobre qué ver y qué hacer en una ciudad.' },
    '410001fa': {
      description: 'Puedo explicar un camino largo con varios pasos y puntos de referencia.',
    },
    fc0c208b: { description: 'Puedo comparar distintas formas de viajar y elegir una.' },
    '1cd9aeae': { description: 'Puedo hablar de una fiesta de mi país y de cómo la celebramos.' },
    ce521e9a: { description: 'Puedo dar información sobre la ciudad en la que vivo.' },
    b0b1915c: {
      description: 'Puedo describir el argumento de una película que he visto hace poco.',
    },
    ad857d83: { description: 'Puedo contar brevemente algo gracioso que me pasó.' },
    f5ddd36a: { description: 'Puedo hablar de lo que hago para mantenerme sano y en forma.' },
    '6274c0ff': { description: 'Puedo comentar planes para unas vacaciones o una escapada.' },
    dc36c9c7: { description: 'Puedo organizar una fiesta con amigos y acordar quién hace qué.' },
    '4afd901c': {
      description: 'Puedo describir mis tareas en el trabajo o las asignaturas que estudio.',
    },
    '713534cf': { description: 'Puedo hablar de mis años de colegio y de lo que aprendí allí.' },
    '38bde7a2': {
      description: 'Puedo responder a preguntas sencillas en una entrevista de trabajo.',
    },
    '5266a720': {
      description: 'Puedo mostrar acuerdo o desacuerdo con alguien y dar un breve motivo.',
    },
    '68bb7a27': { description: 'Puedo hablar de mis sueños y mis metas para el futuro.' },
    '498f8049': { description: 'Puedo mantener viva una conversación con mis propias preguntas.' },
    '46f2e746': { description: 'Puedo hablar de mi familia y de cómo nos llevamos.' },
    d1784f20: { description: 'Puedo describir una experiencia y decir cómo me sentí.' },
    a838072b: { description: 'Puedo explicar qué me gusta de mi trabajo y qué cambiaría.' },
    a2382106: { description: 'Puedo aconsejar a un amigo sobre un problema cotidiano.' },
    eab8a839: { description: 'Puedo describir cómo ha cambiado mi vida con los años.' },
    d8a7f71b: {
      description: 'Puedo describir mis síntomas a un médico y preguntar por el tratamiento.',
    },
    '2e3841b9': { description: 'Puedo visitar un piso y preguntar los detalles al casero.' },
    '28639b17': { description: 'Puedo abrir una cuenta bancaria y preguntar por las comisiones.' },
    '2ab001ac': {
      description:
        'Puedo describir por teléfono un problema técnico al servicio de atención al cliente.',
    },
    a5a5e8b8: { description: 'Puedo pedir un reembolso y explicar por qué no estoy satisfecho.' },
    c70bd603: { description: 'Puedo explicar a un mecánico qué le pasa a mi coche.' },
    af70cbf6: {
      description: 'Puedo facturar en el aeropuerto y responder a preguntas sobre mi equipaje.',
    },
    '5af7c5d6': { description: 'Puedo alquilar un coche y preguntar qué cubre el seguro.' },
    '2ed670c9': {
      description:
        'Puedo hablar de problemas de viaje habituales, como la pérdida de equipaje o un retraso.',
    },
    dbf5b8a3: {
      description: 'Puedo hacer a un guía preguntas detalladas sobre un lugar y su historia.',
    },
    '8153b28f': {
      description: 'Puedo denunciar un robo a la policía y responder a sus preguntas.',
    },
    e79eca48: {
      description: 'Puedo pedir ayuda cuando trato con organismos que no conozco en otro país.',
    },
    '9b61f720': { description: 'Puedo pedir a otros su opinión y responder a ella.' },
    '9f023210': { description: 'Puedo decir qué pienso de un libro y explicar por qué.' },
    d82777b3: {
      description: 'Puedo hablar de la música que me encanta y de lo que significa para mí.',
    },
    '71f0359b': { description: 'Puedo resumir una noticia con mis propias palabras.' },
    '66eea3ef': { description: 'Puedo comparar la vida en la ciudad con la vida en el campo.' },
    '45179a8d': {
      description: 'Puedo explicar un refrán de mi idioma a alguien que nunca lo ha oído.',
    },
    '668e4ed6': { description: 'Puedo presentarme a un nuevo equipo y explicar mi función.' },
    f259ae73: {
      description:
        'Puedo exponer mi experiencia y mis puntos fuertes en una entrevista de trabajo.',
    },
    b96fdd87: { description: 'Puedo explicar una tarea a un compañero paso a paso.' },
    '990aab58': {
      description: 'Puedo pedir días libres a mi jefe y proponer quién podría sustituirme.',
    },
    '03e4ade7': { description: 'Puedo informar de cómo va un proyecto y de qué lo retrasa.' },
    '6bc41c3d': {
      description: 'Puedo hacer propuestas en una reunión y responder a las ideas de otros.',
    },
    '9c7b40ad': { description: 'Puedo imaginar qué haría si mi vida fuera diferente.' },
    '5973e63d': { description: 'Puedo convencer a un amigo de que pruebe algo nuevo.' },
    '5bb182cf': {
      description:
        'Puedo comparar distintos destinos de vacaciones y comentar sus pros y sus contras.',
    },
    '5bd2ca78': {
      description: 'Puedo llegar a un acuerdo cuando un amigo y yo queremos cosas distintas.',
    },
    '31a3b12b': {
      description: 'Puedo aclarar un malentendido y explicar lo que realmente quería decir.',
    },
    f3fe5225: {
      description: 'Puedo contar una historia larga y mantener el interés de quienes me escuchan.',
    },
    '67f3d4ab': { description: 'Puedo participar en un debate animado sobre un tema conocido.' },
    e5b21fe5: {
      description: 'Puedo describir una cosa con otras palabras cuando no sé cómo se llama.',
    },
    '7ce5989d': {
      description: 'Puedo interrumpir a alguien con educación y volver después al tema.',
    },
    '1732c21d': {
      description: 'Puedo centrarme con más facilidad en el argumento principal de un debate.',
    },
    cad3a9d9: { description: 'Puedo explicar cómo funciona un aparato o un proceso.' },
    cefed0ac: {
      description: 'Puedo hablar en detalle de mi especialidad sin que mi interlocutor se pierda.',
    },
    '642c783f': {
      description: 'Puedo debatir cómo la tecnología está cambiando nuestra vida diaria.',
    },
    '05e3c2b6': {
      description: 'Puedo explicar las causas y las consecuencias de un problema de mi ciudad.',
    },
    '901e26bd': {
      description: 'Puedo presentar una queja e insistir en una solución sin ser grosero.',
    },
    b0d15d8f: {
      description: 'Puedo tratar los detalles de un contrato de alquiler con mi casero.',
    },
    '0918950e': {
      description: 'Puedo hacer una llamada de emergencia y describir la situación con precisión.',
    },
    '2a551d3c': {
      description:
        'Puedo preguntar a un especialista por los riesgos y las alternativas de un tratamiento.',
    },
    '94fba84e': { description: 'Puedo mediar cuando dos amigos míos se han peleado.' },
    bca3c8fd: {
      description:
        'Puedo expresar mis pensamientos y opiniones con precisión, argumentar de forma convincente y responder a argumentos complejos de otros.',
    },
    '30538dff': {
      description: 'Puedo presentar las dos caras de un asunto antes de tomar partido.',
    },
    '034f1fa1': { description: 'Puedo señalar con educación que un argumento se contradice.' },
    a3dcf4f7: {
      description:
        'Puedo hacer más preguntas para aclarar ambigüedades o confirmar que he entendido.',
    },
    c142f6bd: {
      description: 'Puedo defender con argumentos un tema que me apasiona en charlas informales.',
    },
    e8563343: {
      description: 'Puedo cambiar de opinión en un debate y decir qué me ha convencido.',
    },
    c7b0c2a1: { description: 'Puedo dirigir una reunión y resumir lo que se ha decidido.' },
    '392ca47e': {
      description: 'Puedo hacer una breve presentación y responder a preguntas sobre ella.',
    },
    e733e25a: { description: 'Puedo negociar mi sueldo y dar buenas razones para un aumento.' },
    eb72fb3d: { description: 'Puedo entrevistar por Skype a un posible candidato a un puesto.' },
    '15962c1f': { description: 'Puedo hacer una llamada y fingir un papel durante un rato.' },
    f6303670: {
      description: 'Puedo reaccionar con rapidez cuando una conversación da un giro inesperado.',
    },
    '1d3f9c17': {
      description:
        'Puedo adoptar una postura clara sobre un tema de actualidad y apoyarla con ejemplos.',
    },
    db9fc710: { description: 'Puedo debatir cómo influyen los medios en lo que piensa la gente.' },
    '039b1ccc': {
      description: 'Puedo explicar cómo funcionan los colegios en mi país y qué mejoraría.',
    },
    '61af4ba9': {
      description: 'Puedo explicar un tema complicado de forma que lo entienda un principiante.',
    },
    '529b2c8d': {
      description: 'Puedo debatir cómo cambiará el trabajo y qué supone eso para mi profesión.',
    },
    '8b2ebbf7': {
      description: 'Puedo debatir una cuestión política siendo justo con la otra parte.',
    },
    de93c7ff: { description: 'Puedo acordar con un contratista la obra, los plazos y el precio.' },
    '675b05a5': {
      description: 'Puedo tratar las condiciones de un préstamo con un asesor del banco.',
    },
    '6ed32e14': {
      description:
        'Puedo recurrir una factura o una multa y exponer mis razones de forma convincente.',
    },
    '54af1237': { description: 'Puedo relatar con precisión un suceso que he presenciado.' },
    '14ecbac7': {
      description: 'Puedo comunicar los detalles de un accidente de coche a un agente de seguros.',
    },
    c8a7fcf5: {
      description:
        'Puedo hacer a un abogado preguntas precisas sobre un contrato antes de firmarlo.',
    },
    ae196713: {
      description:
        'Puedo aconsejar a un compañero más joven cómo mejorar su trabajo sin parecer condescendiente.',
    },
    d9432131: {
      description: 'Puedo responder con calma a las críticas y pedir ejemplos concretos.',
    },
    '777cb8bc': { description: 'Puedo reconocer la ironía y responder con humor.' },
    f6abf433: { description: 'Puedo hablar de sentimientos y relaciones con todos sus matices.' },
    '82dfced5': {
      description: 'Puedo cuestionar la opinión de un amigo de forma respetuosa y lógica.',
    },
    '596b4bfc': {
      description: 'Puedo pedir al camarero de un restaurante información dietética concreta.',
    },
    '7abe6be3': { description: 'Puedo contar una anécdota y rematarla con gracia.' },
    '8d20371b': {
      description:
        'Puedo especular sobre las causas de un suceso y decir lo probable que es cada una.',
    },
    f184d2ee: { description: 'Puedo debatir un dilema moral y justificar mi decisión.' },
    '415e0516': {
      description:
        'Puedo interpretar una novela o una obra de teatro y comentar qué quiso decir su autor.',
    },
    '9968b327': {
      description: 'Puedo hablar de diferencias culturales sin recurrir a estereotipos.',
    },
    '004b2649': { description: 'Puedo presentar una idea a inversores y responder a sus dudas.' },
    '40fc6a63': { description: 'Puedo adaptar mi forma de hablar a la persona y a la ocasión.' },
    '35181f4b': {
      description: 'Puedo hacer un brindis o dar un breve discurso en una celebración.',
    },
    '33110b83': {
      description: 'Puedo usar modismos y juegos de palabras de forma que suenen naturales.',
    },
    '6d0e2c53': {
      description:
        'Puedo consolar con palabras amables y empáticas a un amigo que lo está pasando mal.',
    },
    e2bf8741: {
      description: 'Puedo hablar con el veterinario de los problemas de salud de mi mascota.',
    },
  },
};
