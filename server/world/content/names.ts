/**
 * Where the people in the crowd come from. `complexion` goes from 1 (light) to 6 (dark) and keeps
 * portrait and name together.
 */
export type Region = {
  /**
   * Two-letter country codes. A code may stand in more than one region: `GB`, `US` and `SG` each
   * appear twice in the list below. So pick the region first and a country from it; going from a
   * country back to its region has no single answer.
   */
  countries: string[];
  /**
   * Both ends belong to the range: `[2, 4]` stands for 2, 3 and 4, and `[1, 1]` for 1 alone, which
   * would be empty if the upper end were left out. The type accepts any two numbers, so keep the
   * lower one first and both between 1 and 6.
   */
  complexion: [from: number, to: number];
  /** Share of women who wear a headscarf. */
  scarves?: number;
  /** Names, with commas between them. */
  women: string;
  /**
   * Same form as `women`: a comma and a space between names. Splitting at the comma alone leaves a
   * space in front of every name but the first.
   */
  men: string;
  /**
   * Shared by the women and the men of the region. Only the comma separates names, because a
   * family name can hold a space or a hyphen itself, as `de Vries` and `El-Sayed` do; splitting at
   * spaces would tear the first one apart. The first region has 12 women's names, 12 men's names
   * and 15 family names, which makes 24 × 15 = 360 different full names before any has to repeat.
   */
  families: string;
};

/**
 * Each entry is meant to be used as a whole: first name, family name, country and complexion of
 * one person should come from the same region, because mixing entries loses the match between
 * them. `scarves` is a fraction of 1 and concerns women only, so 0.4 means about 40 in 100. Two
 * regions set it; in the others it is undefined, not 0, so code that calculates with it needs a
 * default. When adding a region, keep the spelling with all accents, since these strings are the
 * names themselves and not keys.
 */
export const regions: Region[] = [
  {
    countries: ['SE', 'NO', 'DK', 'FI', 'IS'],
    complexion: [1, 1],
    women: 'Astrid, Freja, Maja, Ebba, Signe, Liv, Saga, Tuva, Ylva, Aino, Linnéa, Solveig',
    men: 'Anders, Björn, Emil, Håkon, Jesper, Lars, Mikkel, Nils, Oskar, Søren, Väinö, Eirik',
    families:
      'Andersson, Bakken, Dahl, Ekström, Hagen, Holm, Jørgensen, Koskinen, Lindgren, Mäkinen, Nyström, Rønning, Sjöberg, Thorsen, Åkesson',
  },
  {
    countries: ['GB', 'IE', 'AU', 'NZ', 'CA'],
    complexion: [1, 1],
    women:
      'Alice, Bronwen, Clara, Eleanor, Fiona, Grace, Harriet, Imogen, Maeve, Poppy, Rosie, Siân',
    men: 'Alistair, Callum, Declan, Ewan, Finn, George, Hugh, Jack, Oscar, Rhys, Toby, Will',
    families:
      'Ashworth, Bell, Carmichael, Doyle, Fairweather, Greenhalgh, Hartley, Kavanagh, Llewellyn, Mortimer, Pemberton, Quinn, Sinclair, Thistlethwaite, Wood',
  },
  {
    countries: ['DE', 'AT', 'CH', 'NL', 'BE'],
    complexion: [1, 1],
    women:
      'Annika, Carla, Emma, Franziska, Greta, Hannah, Johanna, Lieke, Marlene, Romy, Sophie, Wiebke',
    men: 'Bastian, Daan, Felix, Henrik, Jasper, Konstantin, Leon, Maarten, Moritz, Rolf, Sven, Till',
    families:
      'Ackermann, Bauer, de Vries, Eberhardt, Fuchs, Grünwald, Hofstetter, Janssen, Köhler, Lehmann, Peeters, Rüegg, Schönfeld, Vandenberghe, Zwicky',
  },
  {
    countries: ['FR', 'ES', 'IT', 'PT'],
    complexion: [1, 3],
    women: 'Alba, Bianca, Camille, Elena, Giulia, Inês, Joana, Lucía, Manon, Noelia, Sofia, Zoé',
    men: 'Adrià, Bruno, Diogo, Enzo, Gaël, Hugo, Iker, Lorenzo, Matteo, Nuno, Pablo, Rémi',
    families:
      'Almeida, Bertrand, Carvalho, Colombo, Delgado, Esposito, Fernández, Garnier, Lefèvre, Martínez, Navarro, Ricci, Rousseau, Serra, Vidal',
  },
  {
    countries: ['PL', 'CZ', 'UA', 'RO', 'HR', 'EE'],
    complexion: [1, 2],
    women:
      'Agnieszka, Daria, Iva, Jana, Katarzyna, Lenka, Magda, Nadiya, Oksana, Petra, Raluca, Zuzana',
    men: 'Andrei, Bohdan, Darko, Ivo, Jakub, Karel, Luka, Marek, Ondřej, Pavlo, Radu, Tomasz',
    families:
      'Baran, Černý, Dumitrescu, Horvat, Ionescu, Jelínek, Kaminski, Kovač, Melnyk, Nowicki, Petrenko, Šimić, Tamm, Wiśniewska, Zieliński',
  },
  {
    countries: ['NG', 'GH', 'KE', 'ZA', 'SN', 'US'],
    complexion: [5, 6],
    women:
      'Abena, Amara, Chiamaka, Esi, Fatou, Imani, Lerato, Makena, Ngozi, Thandi, Wanjiru, Zola',
    men: 'Babajide, Chidi, Emeka, Kofi, Kwame, Lwazi, Mamadou, Njoroge, Olumide, Sipho, Tunde, Yaw',
    families:
      'Adebayo, Agyeman, Banda, Dlamini, Eze, Kamau, Mensah, Mokoena, Ndiaye, Nwosu, Ochieng, Okafor, Owusu, Sarr, Wambui',
  },
  {
    countries: ['EG', 'MA', 'LB', 'TR', 'JO', 'TN'],
    complexion: [2, 4],
    scarves: 0.4,
    women: 'Amira, Defne, Elif, Farah, Hala, Leila, Mariam, Nour, Rim, Salma, Yasmine, Zeynep',
    men: 'Adel, Bilal, Can, Faris, Hassan, Karim, Mehmet, Nabil, Rami, Samir, Tarek, Yusuf',
    families:
      'Aydın, Benali, Chaoui, Demir, El-Sayed, Haddadin, Jaziri, Khoury, Mansour, Najjar, Öztürk, Rahal, Saleh, Tazi, Yılmaz',
  },
  {
    countries: ['IN', 'LK', 'BD', 'SG', 'GB'],
    complexion: [3, 4],
    women:
      'Aditi, Anjali, Deepika, Ishani, Kavya, Meera, Nandini, Pooja, Radhika, Shreya, Tara, Vidya',
    men: 'Aarav, Arjun, Dev, Gautam, Harish, Karthik, Manish, Nikhil, Rohan, Sanjay, Tariq, Vikram',
    families:
      'Banerjee, Chakraborty, Desai, Fernando, Ganguly, Iyer, Joshi, Kapoor, Malhotra, Menon, Nair, Perera, Rahman, Sharma, Subramanian',
  },
  {
    countries: ['JP', 'KR', 'CN', 'TW', 'SG'],
    complexion: [2, 2],
    women: 'Aiko, Chen, Eun-ji, Hana, Jiayi, Lin, Mei, Min-seo, Naoko, Sakura, Xinyi, Yuna',
    men: 'Daiki, Hao, Hiroshi, Jae-won, Jun, Kaito, Ming, Ren, Sang-min, Takumi, Wei, Yichen',
    families:
      'Chang, Choi, Fujita, Han, Huang, Ito, Kang, Kobayashi, Lim, Matsumoto, Ng, Seo, Watanabe, Xu, Zhao',
  },
  {
    countries: ['MX', 'CO', 'BR', 'AR', 'PE', 'US'],
    complexion: [2, 4],
    women:
      'Antonella, Camila, Daniela, Fernanda, Isabela, Luz, Marisol, Paloma, Renata, Valentina, Ximena, Yara',
    men: 'Alejandro, Caio, Emiliano, Facundo, Gustavo, Joaquín, Leandro, Mateo, Rodrigo, Santiago, Thiago, Vicente',
    families:
      'Aguilar, Barbosa, Cárdenas, Domínguez, Espinoza, Figueroa, Gutiérrez, Herrera, Lozano, Monteiro, Ortega, Ramírez, Salazar, Teixeira, Villanueva',
  },
  {
    countries: ['TH', 'VN', 'ID', 'PH', 'MY'],
    complexion: [3, 4],
    scarves: 0.15,
    women: 'Anong, Bich, Citra, Dewi, Isabel, Kanya, Linh, Malee, Nurul, Putri, Siti, Thao',
    men: 'Adi, Budi, Chai, Duc, Ernesto, Farid, Hafiz, Khoa, Miguel, Niran, Rizal, Somchai',
    families:
      'Aquino, Bautista, Chaiyasit, Dang, Hartono, Ismail, Kusuma, Le, Mendoza, Pham, Prasetyo, Rattanakul, Santoso, Tran, Wijaya',
  },
];
