import type { Accent } from './languages';

/** Voice genders, as speech requests and chat records carry them. */
export const ssmlGender = { male: 'MALE', female: 'FEMALE', neutral: 'NEUTRAL' } as const;

type Names = Record<'MALE' | 'FEMALE', string[]>;

const names = (male: string, female: string): Names => ({
  MALE: male.split(' '),
  FEMALE: female.split(' '),
});

/** First names for conversation partners, common where the accent is spoken. */
const namesByAccent: Record<Accent, Names> = {
  enUS: names(
    'John Michael James William Robert David Joseph Thomas Charles Daniel Matthew Anthony Mark Andrew Joshua Kevin Brian George Edward Jason Ryan Jacob Nicholas Eric Jonathan Benjamin Samuel Alexander Henry Jack',
    'Emily Olivia Charlotte Grace Emma Sophia Ava Amelia Mia Harper Evelyn Abigail Elizabeth Ella Madison Scarlett Victoria Lily Hannah Natalie Zoe Leah Hazel Violet Audrey Claire Lucy Samantha Caroline Stella',
  ),
  nlNL: names(
    'Daan Sem Lucas Levi Bram Luuk Thijs Jesse Tim Ruben Stijn Lars Gijs Sven Jasper Niels Joost Pieter Bas Maarten Willem Hendrik Floris Koen Wouter Jeroen Sander Tijn Mees Teun',
    'Emma Sophie Julia Lotte Fleur Anouk Sanne Femke Iris Eva Lieke Roos Isa Nora Tess Saar Fenna Evi Marieke Anna Maud Noor Esmee Lynn Floor Merel Jasmijn Marloes Ilse Wietske',
  ),
  frFR: names(
    'Gabriel Louis Raphaël Jules Adam Lucas Léo Hugo Arthur Nathan Paul Antoine Pierre Nicolas Julien Thomas Mathieu Alexandre Maxime Clément Baptiste Romain Guillaume Étienne Olivier Laurent François Théo Simon Rémi',
    'Louise Emma Jade Alice Chloé Léa Manon Camille Inès Sarah Juliette Zoé Lucie Marie Charlotte Anaïs Clara Mathilde Margaux Élise Pauline Sophie Amélie Céline Claire Hélène Nathalie Isabelle Aurélie Élodie',
  ),
  deDE: names(
    'Ben Finn Noah Lukas Jonas Leon Elias Paul Felix Maximilian Moritz Jakob Anton Emil Julian David Philipp Tim Jan Niklas Fabian Simon Sebastian Florian Matthias Stefan Tobias Johannes Karl Oskar',
    'Emma Hannah Mia Emilia Lina Lea Marie Sophie Clara Lena Johanna Ida Frieda Mathilda Charlotte Greta Paula Nele Katharina Julia Sarah Laura Anna Luisa Franziska Theresa Magdalena Marlene Annika Svenja',
  ),
  elGR: names(
    'Γιάννης Δημήτρης Νίκος Κώστας Γιώργος Παναγιώτης Βασίλης Χρήστος Αθανάσιος Μιχάλης Ευάγγελος Σπύρος Αντώνης Αναστάσιος Θεόδωρος Ανδρέας Χαράλαμπος Αλέξανδρος Εμμανουήλ Ηλίας Σταύρος Πέτρος Σωτήρης Στέλιος Απόστολος Φίλιππος Άγγελος Λευτέρης Μάριος Θωμάς',
    'Μαρία Ελένη Αικατερίνη Βασιλική Σοφία Αγγελική Γεωργία Δήμητρα Κωνσταντίνα Παρασκευή Άννα Ιωάννα Ειρήνη Ευαγγελία Χριστίνα Αναστασία Κυριακή Ευθυμία Αλεξάνδρα Δέσποινα Φωτεινή Αθηνά Ζωή Μαρίνα Νίκη Στέλλα Χαρά Ουρανία Νεφέλη Δανάη',
  ),
  itIT: names(
    'Leonardo Francesco Alessandro Lorenzo Mattia Andrea Gabriele Riccardo Tommaso Edoardo Matteo Giuseppe Antonio Federico Marco Luca Davide Simone Giovanni Stefano Paolo Roberto Filippo Pietro Nicola Daniele Emanuele Salvatore Vincenzo Enrico',
    'Sofia Giulia Aurora Alice Ginevra Emma Giorgia Greta Beatrice Anna Chiara Francesca Martina Sara Elisa Federica Valentina Silvia Elena Laura Bianca Camilla Vittoria Ludovica Matilde Eleonora Caterina Lucia Paola Roberta',
  ),
  ptPT: names(
    'João Francisco Santiago Afonso Duarte Martim Miguel Tomás Rodrigo Lourenço Gonçalo Diogo Pedro Tiago Rui Nuno Ricardo António José Manuel Luís Carlos Filipe Vasco Guilherme Henrique André Bernardo Hugo Paulo',
    'Maria Leonor Matilde Beatriz Carolina Mariana Ana Inês Sofia Francisca Margarida Catarina Joana Rita Marta Sara Teresa Filipa Madalena Benedita Constança Luísa Cláudia Patrícia Sónia Helena Diana Lara Alice Clara',
  ),
  ptBR: names(
    'Miguel Arthur Heitor Bernardo Davi Lucas Gabriel Pedro Matheus Rafael Guilherme Gustavo Felipe João Enzo Bruno Thiago Rodrigo Leonardo Caio Vinícius Eduardo Marcelo Fernando Ricardo Diego André Luiz Murilo Otávio',
    'Helena Alice Laura Manuela Valentina Sophia Isabella Heloísa Luiza Júlia Lorena Lívia Giovanna Beatriz Mariana Gabriela Larissa Camila Letícia Fernanda Amanda Bruna Rafaela Vitória Carolina Juliana Natália Patrícia Renata Yasmin',
  ),
  esES: names(
    'Hugo Martín Lucas Mateo Leo Daniel Alejandro Pablo Manuel Álvaro Adrián David Mario Diego Javier Marcos Izan Sergio Carlos Miguel Jorge Antonio Iván Rubén Raúl Víctor Alberto Francisco Gonzalo Ignacio',
    'Lucía Sofía Martina María Julia Paula Valeria Emma Daniela Carla Alba Noa Alma Sara Carmen Vega Lara Laura Claudia Marta Irene Elena Ana Cristina Raquel Nuria Pilar Rocío Beatriz Inés',
  ),
  svSE: names(
    'William Liam Noah Lucas Hugo Oscar Elias Oliver Alexander Axel Erik Lars Anders Johan Nils Karl Gustav Emil Viktor Filip Anton Mattias Henrik Fredrik Magnus Björn Sven Göran Per Mikael',
    'Alice Maja Elsa Astrid Wilma Ebba Saga Freja Linnea Agnes Alva Ella Vera Klara Selma Signe Ingrid Anna Karin Emma Sara Ida Johanna Elin Malin Kristina Birgitta Lena Annika Maria',
  ),
  csCZ: names(
    'Jakub Jan Tomáš Matyáš Adam Vojtěch Lukáš Filip Ondřej David Martin Petr Pavel Jiří Josef Marek Michal Daniel Dominik Štěpán František Václav Karel Zdeněk Radek Roman Aleš Miroslav Jaroslav Antonín',
    'Eliška Tereza Anna Adéla Natálie Karolína Kristýna Kateřina Lucie Barbora Veronika Markéta Jana Petra Lenka Hana Zuzana Klára Marie Nikola Michaela Alena Ivana Monika Eva Martina Simona Pavla Denisa Sofie',
  ),
  daDK: names(
    'William Noah Oscar Lucas Victor Malthe Emil Frederik Magnus Mikkel Rasmus Mathias Anders Lars Søren Jens Peter Henrik Thomas Christian Kasper Jesper Morten Martin Jakob Simon Oliver Alfred Valdemar Asger',
    'Emma Ida Clara Freja Alberte Sofie Laura Anna Ella Karla Mathilde Josefine Caroline Cecilie Julie Camilla Maria Mette Louise Signe Astrid Maja Nanna Line Katrine Kirsten Hanne Pernille Trine Rikke',
  ),
  fiFI: names(
    'Juhani Johannes Mikael Matti Jukka Antti Mikko Timo Kari Ville Eetu Aleksi Elias Leo Oliver Eino Väinö Onni Niilo Toivo Pekka Heikki Jari Sami Janne Tuomas Lauri Petri Markku Olli',
    'Aino Eevi Sofia Helmi Emma Olivia Venla Lilja Ella Aada Maria Anna Kaisa Sanna Laura Johanna Minna Tiina Päivi Riikka Hanna Heidi Noora Iida Elina Katri Satu Outi Inka Siiri',
  ),
  idID: names(
    'Budi Agus Andi Dedi Eko Hendra Joko Rizky Adi Bayu Dimas Fajar Galih Hadi Iwan Yudi Rudi Surya Wahyu Teguh Arif Bambang Doni Ferry Gilang Ilham Reza Yoga Putra Taufik',
    'Siti Dewi Ayu Putri Sri Rina Wulan Indah Lestari Ratna Fitri Maya Nur Dian Yuni Intan Citra Kartika Sari Nadia Anisa Mega',
  ),
  jaJP: names(
    'Haruto Yuto Sota Yuki Hayato Haruki Ryusei Kota Ren Minato Takumi Daiki Kenta Shota Riku Tsubasa Kaito Takashi Hiroshi Kenji Satoshi Makoto Naoki Akira Daisuke Kazuya Ryota Tatsuya Yusuke Masaru',
    'Yui Aoi Hina Sakura Rin Himari Mei Yuna Akari Ichika Miyu Haruka Misaki Nanami Ayaka Mio Koharu Hana Saki Yoko Keiko Naoko Tomoko Emi Kaori Mayumi Megumi Rina Asuka Chihiro',
  ),
  plPL: names(
    'Antoni Jakub Jan Szymon Aleksander Franciszek Filip Mikołaj Wojciech Kacper Adam Michał Marcel Piotr Krzysztof Andrzej Tomasz Paweł Marcin Marek Grzegorz Łukasz Maciej Mateusz Kamil Bartosz Rafał Dawid Jacek Stanisław',
    'Zuzanna Julia Maja Zofia Hanna Lena Alicja Maria Amelia Oliwia Aleksandra Wiktoria Anna Katarzyna Małgorzata Agnieszka Barbara Ewa Magdalena Monika Joanna Natalia Karolina Marta Dorota Paulina Weronika Justyna Beata Iwona',
  ),
  roRO: names(
    'Andrei Alexandru Mihai Ștefan Ionuț Gabriel Cristian Vlad Radu Bogdan Florin Adrian Marius Daniel Răzvan Cosmin Victor Sorin Ion Gheorghe Nicolae Dan Liviu Tudor Matei Luca David Horia Sebastian Dragoș',
    'Maria Andreea Elena Ioana Alexandra Ana Mihaela Cristina Daniela Gabriela Simona Raluca Diana Roxana Alina Larisa Bianca Denisa Laura Adriana Carmen Monica Oana Irina Sofia Ilinca Teodora Anca Corina Camelia',
  ),
  ruRU: names(
    'Alexander Dmitry Maxim Sergei Andrei Alexei Artyom Ilya Kirill Mikhail Nikita Matvei Roman Yegor Arseny Ivan Denis Yevgeny Daniil Timofei Vladislav Igor Vladimir Pavel Ruslan Mark Konstantin Oleg Yuri Anton Viktor',
    'Anastasia Maria Anna Viktoria Yekaterina Natalia Marina Polina Sofia Daria Alisa Ksenia Alexandra Yelena Olga Irina Tatiana Svetlana Yulia Vera Nadezhda Lyudmila Galina Larisa Oksana Kristina Veronika Yevgenia Valeria Diana',
  ),
  trTR: names(
    'Yusuf Mustafa Mehmet Ahmet Emre Ali Hüseyin Murat Can Burak Kerem Ömer Hakan Serkan Onur Eren Kaan Cem Deniz Selim',
    'Zeynep Elif Ayşe Fatma Merve Esra Büşra Selin Ece Defne Azra Hatice Emine Özlem Gizem İrem Derya Pınar Aslı Sibel',
  ),
  cmnCN: names(
    'Wei Jun Ming Hao Lei Tao Qiang Bo Peng Chao Feng Gang Kai Long Yong Bin Zhiwei Haoran Zihan Yuchen',
    'Fang Na Xiuying Min Jing Li Yan Xia Juan Ting Xue Ying Mei Hui Qian Yue Xinyi Yuxin Ruoxi Jiayi',
  ),
  ukUA: names(
    'Oleksandr Andriy Serhiy Volodymyr Mykola Ivan Dmytro Yuriy Maksym Artem Bohdan Taras Vasyl Oleh Ihor Roman Nazar Vitaliy Pavlo Petro',
    'Olena Oksana Natalia Iryna Svitlana Tetiana Yulia Anna Maria Sofiia Kateryna Daryna Solomiia Nadiia Liudmyla Halyna Zlata Polina Viktoriia Khrystyna',
  ),
  koKR: names(
    'Min-jun Seo-jun Do-yun Ye-jun Si-woo Ha-jun Ji-ho Jun-seo Hyun-woo Ji-hoon Sung-min Dong-hyun Young-ho Jae-hyun Tae-yang Woo-jin Seung-hyun Min-ho Joon-ho Sang-woo',
    'Seo-yeon Seo-yun Ji-woo Min-seo Ha-eun Ji-yoo Ye-eun Soo-ah Ji-min Eun-ji Hye-jin Ji-young Min-ji Yoo-jin Su-bin Da-eun Chae-won Na-yeon So-young Mi-kyung',
  ),
  nbNO: names(
    'Jakob Emil Lucas Oskar Henrik Magnus Ole Lars Kristian Sander Jonas Mathias Håkon Erik Bjørn Per Knut Anders Sindre Tobias',
    'Nora Emma Ingrid Sofie Ida Maja Astrid Thea Frida Amalie Anne Kari Marit Silje Hanne Solveig Tuva Sigrid Julie Camilla',
  ),
};

/** By accent code and gender ("MALE" or "FEMALE"); "NEUTRAL" has no list. */
export const aiNames: Record<string, Names> = namesByAccent;
