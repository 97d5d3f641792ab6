/*
 * Builds the lookup tables of the curriculum from a nested list of skill rows and the English
 * locale texts. The loop at the end runs once, on import, and fills three shared objects: levels
 * point to pack ids, packs point to skill ids, and skills carry their own place. Pack ids and
 * places come from the position in the list, so moving a row or a pack changes them, while skill
 * ids are written by hand. The functions in curriculum.ts read these objects and add the id to the
 * copies they return. The nested arrays are not copied, so a caller that changes one changes it
 * for everybody.
 */
import type { LevelId } from '@/core/records/levels';
import english from '@/i18n/locales/en/curriculum';
import type { IconPackName } from '@/ui/theme/iconPacks';

/**
 * The pack ids stand in teaching order, and the index of an id in "packs" is the packIdx of its
 * skills. getPackFromPackIdx and isHighestPackIdxInLevel rely on that, so the array must have no
 * gaps and must not be sorted anew.
 */
export type CurriculumLevel = { title: string; packs: string[] };

/**
 * The record does not hold its own id, which is only the key in packDefinition. "skills" keeps the
 * order of the rows, and its length is what getCurrentProgressInPack divides by.
 */
export type CurriculumPack = { level: LevelId; title: string; skills: string[] };

/**
 * Level, packIdx and idxWithinPack together give the skill's full place, so two skills can be
 * compared without opening their packs. All three are derived in the loop below and are not
 * written in the rows.
 */
export type CurriculumSkill = {
  /** From 1. */
  idxWithinPack: number;
  /**
   * Taken from the English locale by the skill's id. It is an empty string when the locale has no
   * entry, so a reader gets a string in either case.
   */
  descriptionEN: string;
  /** From 0. */
  packIdx: number;
  /**
   * Repeats the level of the pack that holds the skill; both are set from the same loop variable
   * and so agree.
   */
  level: LevelId;
  /**
   * A glyph name that has meaning only together with iconPack: "car-crash" is looked up in
   * fontAwesome, "pets" in material.
   */
  icon: string;
  /**
   * Filled in for every skill, unlike in the row, so a reader needs no default of its own.
   */
  iconPack: IconPackName;
  /**
   * Copied from the row as it stands, not looked up in the locale by id like descriptionEN. Most
   * skills have none, so a reader must cope with undefined.
   */
  detailedDescription?: string;
};

/**
 * Decides both which levels are built and the order in which getLevels returns them. The type does
 * not demand that the list be complete: a level left out here would still compile, but
 * levelDefinition would have no entry for it, and reading its packs would throw.
 */
export const levelIds: LevelId[] = ['A1', 'A2', 'A3', 'B1', 'B2', 'B3'];

/**
 * What has to be written by hand for a skill. Its level, pack and position are missing on purpose
 * of the type: they follow from where the row stands in the nested list.
 */
type SkillRow = {
  /**
   * Also the key of the skill's text in the English locale, so a new row needs an entry there. An
   * id used twice would keep only the later record in skillDefinition, while both packs would
   * still list it.
   */
  id: string;
  /**
   * Any string compiles. The curriculum test compares the name with the glyph map of the icon
   * pack, so a misspelt one is noticed there.
   */
  icon: string;
  /** "materialCommunity" unless given. */
  iconPack?: IconPackName;
  /**
   * Leave it out where there is nothing to add; the key is then absent from the finished record
   * too.
   */
  detailedDescription?: string;
};

/**
 * The packs of each level with their skills, easiest first. The ids are shared with the backend
 * and with stored progress: one is never changed or used again. The texts are in `i18n`.
 */
const packsByLevel: Record<LevelId, SkillRow[][]> = {
  A1: [
    [
      {
        id: '4832d490',
        icon: 'chat-outline',
        detailedDescription:
          "I can understand and use simple expressions like 'Yes', 'No', 'Excuse me', and 'Thank you'.",
      },
      {
        id: 'a68eefcc',
        icon: 'hand-wave-outline',
        detailedDescription:
          "I can understand simple greetings like 'Hello', 'Good morning', and 'How are you?'.",
      },
      { id: 'dc9a66cd', icon: 'account-voice' },
      { id: 'a9053500', icon: 'earth' },
      { id: '1cfef464', icon: 'translate' },
      { id: 'b58eb0fd', icon: 'hand-wave' },
    ],
    [
      { id: '8d5556d7', icon: 'help-circle-outline' },
      { id: '1b695fe7', icon: 'repeat' },
      { id: '4e6951e4', icon: 'account-question-outline' },
      { id: 'aa718724', icon: 'alphabetical-variant' },
      { id: '255b14ad', icon: 'cake-variant-outline' },
      { id: '30efc567', icon: 'human-male-female-child' },
    ],
    [
      { id: '531228b8', icon: 'phone-outline' },
      { id: 'e098a116', icon: 'clock-outline' },
      { id: 'c2f0ee72', icon: 'calendar-week' },
      { id: 'ad4abafa', icon: 'thumbs-up-down-outline' },
      { id: '89735f69', icon: 'tag-outline' },
      { id: 'c3f47f98', icon: 'map-marker-question-outline' },
    ],
    [
      { id: '5f866871', icon: 'directions-fork' },
      { id: 'dd9a6b4b', icon: 'human-male-female' },
      { id: 'b6e187f9', icon: 'ticket-outline' },
      { id: '3cab7823', icon: 'silverware-fork-knife' },
      { id: 'fb238d7f', icon: 'receipt' },
      { id: '11469342', icon: 'coffee-outline' },
    ],
    [
      { id: '5ef93069', icon: 'emoticon-happy-outline' },
      { id: 'acc1239b', icon: 'briefcase-outline' },
      { id: '2cf0d0e0', icon: 'weather-partly-cloudy' },
      { id: 'c90499fe', icon: 'food-apple-outline' },
      { id: '8c92e69b', icon: 'filmstrip' },
      { id: '788692ad', icon: 'weather-sunset-up' },
    ],
  ],
  A2: [
    [
      { id: '548c80c7', icon: 'palette-outline' },
      { id: '0671e230', icon: 'glasses' },
      { id: '133ab991', icon: 'calendar-refresh-outline' },
      {
        id: '8bf40335',
        icon: 'comment-text-outline',
        detailedDescription:
          "I can express simple opinions like 'I think it's too expensive' or 'I prefer the blue one'.",
      },
      { id: 'ed57feb9', icon: 'heart-outline' },
      { id: '51583b26', icon: 'party-popper' },
    ],
    [
      { id: '5bc7fef0', icon: 'bed-outline' },
      {
        id: '57fb7d23',
        icon: 'cash-multiple',
        detailedDescription:
          "I can ask about prices and discuss them, for example with 'Do you have anything cheaper?'.",
      },
      { id: '7b8ce6da', icon: 'tshirt-crew-outline' },
      { id: '8d149e76', icon: 'train' },
      { id: 'ce055423', icon: 'taxi' },
      { id: '094cfa8d', icon: 'air-conditioner' },
    ],
    [
      { id: 'c16a3381', icon: 'home-outline' },
      { id: '2f1f01e3', icon: 'dog-side' },
      { id: 'eee2d940', icon: 'forum-outline' },
      { id: '3327f72a', icon: 'home-map-marker' },
      { id: '9d3d964d', icon: 'calendar-account-outline' },
      { id: 'ffdee49a', icon: 'book-open-outline' },
    ],
    [
      { id: 'cd8bd813', icon: 'gift-outline' },
      { id: 'f99d2650', icon: 'hand-heart-outline' },
      { id: '0beb8c74', icon: 'flower-outline' },
      { id: '370070c0', icon: 'glass-flute' },
      { id: '3bd90566', icon: 'email-open-outline' },
    ],
    [
      { id: '046eaec7', icon: 'history' },
      { id: 'd361091a', icon: 'calendar-arrow-right' },
      { id: '3e44dd01', icon: 'desk' },
      { id: '892e74f3', icon: 'calendar-weekend-outline' },
      { id: '2e580f84', icon: 'lifebuoy' },
      { id: '83f3dcd0', icon: 'phone-message-outline' },
    ],
    [
      { id: 'd889ed67', icon: 'medical-bag' },
      { id: 'ee4cde37', icon: 'calendar-clock' },
      { id: 'ad025dfa', icon: 'package-variant' },
      { id: 'c2ca2497', icon: 'shopping-outline' },
      { id: 'a4ddb989', icon: 'pot-steam-outline' },
      { id: '40a58931', icon: 'scale-balance' },
    ],
  ],
  A3: [
    [
      { id: '99b2a27a', icon: 'beach' },
      { id: '385b8978', icon: 'account-heart-outline' },
      { id: '2c3da953', icon: 'noodles' },
      { id: 'f48463a8', icon: 'chat-plus-outline' },
      { id: '396e7d85', icon: 'teddy-bear' },
      { id: 'c10c06de', icon: 'home-group' },
    ],
    [
      { id: '14d05332', icon: 'handshake-outline' },
      { id: 'bc5d76d3', icon: 'calendar-remove-outline' },
      { id: '100f7227', icon: 'clock-alert-outline' },
      { id: 'eaed287a', icon: 'bag-personal-outline' },
      { id: '23742529', icon: 'cellphone-remove' },
      { id: '483bcb8c', icon: 'room-service-outline' },
    ],
    [
      { id: '6ff17643', icon: 'image-filter-hdr' },
      { id: 'e4037df1', icon: 'map-search-outline' },
      { id: '410001fa', icon: 'sign-direction' },
      { id: 'fc0c208b', icon: 'train-car' },
      { id: '1cd9aeae', icon: 'pine-tree' },
      { id: 'ce521e9a', icon: 'city-variant-outline' },
    ],
    [
      { id: '52290641', icon: 'television-play' },
      { id: 'b0b1915c', icon: 'movie-open-outline' },
      { id: 'ad857d83', icon: 'emoticon-lol-outline' },
      { id: 'f5ddd36a', icon: 'run' },
      { id: '6274c0ff', icon: 'bag-suitcase-outline' },
      { id: 'dc36c9c7', icon: 'balloon' },
    ],
    [
      { id: '4afd901c', icon: 'account-tie-outline' },
      { id: '713534cf', icon: 'school-outline' },
      { id: '38bde7a2', icon: 'file-account-outline' },
      { id: '5266a720', icon: 'check-circle-outline' },
      { id: '68bb7a27', icon: 'star-shooting-outline' },
    ],
  ],
  B1: [
    [
      { id: '498f8049', icon: 'message-question-outline' },
      { id: '46f2e746', icon: 'family-tree' },
      { id: 'd1784f20', icon: 'emoticon-excited-outline' },
      { id: 'a838072b', icon: 'plus-minus-variant' },
      { id: 'a2382106', icon: 'lightbulb-on-outline' },
      { id: 'eab8a839', icon: 'timeline-clock-outline' },
    ],
    [
      { id: 'd8a7f71b', icon: 'stethoscope' },
      { id: '2e3841b9', icon: 'key-variant' },
      { id: '28639b17', icon: 'bank-outline' },
      { id: '2ab001ac', icon: 'headset' },
      { id: 'a5a5e8b8', icon: 'cash-refund' },
      { id: 'c70bd603', icon: 'car-wrench' },
    ],
    [
      { id: 'af70cbf6', icon: 'airplane-takeoff' },
      { id: '5af7c5d6', icon: 'car-key' },
      { id: '2ed670c9', icon: 'bag-checked' },
      { id: 'dbf5b8a3', icon: 'castle' },
      { id: '8153b28f', icon: 'police-badge-outline' },
      { id: 'e79eca48', icon: 'passport' },
    ],
    [
      { id: '9b61f720', icon: 'comment-question-outline' },
      { id: '9f023210', icon: 'book-open-page-variant-outline' },
      { id: 'd82777b3', icon: 'music' },
      { id: '71f0359b', icon: 'newspaper-variant-outline' },
      { id: '66eea3ef', icon: 'barn' },
      { id: '45179a8d', icon: 'format-quote-close' },
    ],
    [
      { id: '668e4ed6', icon: 'account-group-outline' },
      { id: 'f259ae73', icon: 'arm-flex-outline' },
      { id: 'b96fdd87', icon: 'format-list-numbered' },
      { id: '990aab58', icon: 'calendar-check-outline' },
      { id: '03e4ade7', icon: 'progress-check' },
      { id: '6bc41c3d', icon: 'presentation' },
    ],
    [
      { id: '9c7b40ad', icon: 'thought-bubble-outline' },
      { id: '5973e63d', icon: 'rocket-launch-outline' },
      { id: '5bb182cf', icon: 'compare' },
      { id: '5bd2ca78', icon: 'set-center' },
      { id: '31a3b12b', icon: 'chat-alert-outline' },
      { id: 'f3fe5225', icon: 'campfire' },
    ],
  ],
  B2: [
    [
      { id: '67f3d4ab', icon: 'account-multiple-plus-outline' },
      { id: 'e5b21fe5', icon: 'shape-outline' },
      {
        id: '7ce5989d',
        icon: 'hand-back-right-outline',
        detailedDescription:
          "I can interrupt someone politely with phrases like 'Sorry to cut in' and then return to the topic.",
      },
      { id: '1732c21d', icon: 'bullseye-arrow' },
    ],
    [
      { id: 'cad3a9d9', icon: 'cog-outline' },
      { id: 'cefed0ac', icon: 'microscope' },
      { id: '642c783f', icon: 'robot-outline' },
      { id: '50150356', icon: 'leaf' },
      { id: '63246768', icon: 'scale-bathroom' },
      { id: '05e3c2b6', icon: 'source-branch' },
    ],
    [
      { id: '75719813', icon: 'car-outline' },
      { id: '901e26bd', icon: 'bullhorn-outline' },
      { id: 'b0d15d8f', icon: 'file-sign' },
      { id: '0918950e', icon: 'phone-alert-outline' },
      { id: '2a551d3c', icon: 'hospital-building' },
      { id: '94fba84e', icon: 'account-switch-outline' },
    ],
    [
      { id: 'bca3c8fd', icon: 'comment-quote-outline' },
      { id: '30538dff', icon: 'call-split' },
      { id: '034f1fa1', icon: 'alert-decagram-outline' },
      { id: 'a3dcf4f7', icon: 'comment-search-outline' },
      { id: 'c142f6bd', icon: 'fire' },
      { id: 'e8563343', icon: 'head-sync-outline' },
    ],
    [
      { id: 'c7b0c2a1', icon: 'gavel' },
      { id: '392ca47e', icon: 'projector-screen-outline' },
      { id: 'e733e25a', icon: 'cash-100' },
      { id: 'eb72fb3d', icon: 'video-outline' },
      { id: '15962c1f', icon: 'drama-masks' },
      { id: 'f6303670', icon: 'lightning-bolt-outline' },
    ],
  ],
  B3: [
    [
      { id: '1d3f9c17', icon: 'account-star-outline' },
      { id: 'db9fc710', icon: 'television-classic' },
      { id: '039b1ccc', icon: 'town-hall' },
      { id: '61af4ba9', icon: 'puzzle-outline' },
      { id: '529b2c8d', icon: 'factory' },
      { id: '8b2ebbf7', icon: 'vote-outline' },
    ],
    [
      { id: 'de93c7ff', icon: 'hammer-screwdriver' },
      { id: '675b05a5', icon: 'hand-coin-outline' },
      { id: '6ed32e14', icon: 'file-alert-outline' },
      { id: '54af1237', icon: 'eye-outline' },
      { id: '14ecbac7', icon: 'car-crash', iconPack: 'fontAwesome' },
      { id: 'c8a7fcf5', icon: 'file-document-edit-outline' },
    ],
    [
      { id: 'ae196713', icon: 'account-school-outline' },
      { id: 'd9432131', icon: 'shield-outline' },
      {
        id: '777cb8bc',
        icon: 'emoticon-wink-outline',
        detailedDescription:
          "I can recognize irony, such as 'Lovely weather!' in pouring rain, and respond to it with humor.",
      },
      { id: 'f6abf433', icon: 'heart-multiple-outline' },
      { id: '82dfced5', icon: 'chess-knight' },
      { id: '596b4bfc', icon: 'food-off-outline' },
    ],
    [
      { id: '7abe6be3', icon: 'microphone-variant' },
      { id: '8d20371b', icon: 'crystal-ball' },
      { id: 'f184d2ee', icon: 'compass-outline' },
      { id: '415e0516', icon: 'bookshelf' },
      { id: '9968b327', icon: 'earth-box' },
      { id: '004b2649', icon: 'chart-line' },
    ],
    [
      {
        id: '40fc6a63',
        icon: 'tune-variant',
        detailedDescription:
          'I can adapt the way I speak to the occasion, for example at a job interview, a funeral, or a night out.',
      },
      { id: '35181f4b', icon: 'glass-wine' },
      {
        id: '33110b83',
        icon: 'sprout-outline',
        detailedDescription:
          "I can use idioms like 'to break the ice' and plays on words so that they sound natural.",
      },
      { id: '6d0e2c53', icon: 'hand-heart' },
      { id: 'e2bf8741', icon: 'pets', iconPack: 'material' },
    ],
  ],
};

/**
 * The cast claims that all levels are present while the object is still empty. It becomes true
 * only once the loop below has run, so code placed between here and the loop must not read from
 * it.
 */
export const levelDefinition = {} as Record<LevelId, CurriculumLevel>;
/**
 * The keys are made from level and index, such as "B2.0". An unknown key gives undefined, which
 * the readers in curriculum.ts allow for.
 */
export const packDefinition: Record<string, CurriculumPack> = {};
/** By id. No order comes from its keys: ids of digits only would jump to the front. */
export const skillDefinition: Record<string, CurriculumSkill> = {};

/**
 * Titles are found by the index of the pack within its level, not by an id. When packs change
 * places, the titles in the locale have to move with them.
 */
const packTitles: Record<LevelId, Record<number, { title: string }>> = english.packs;
/**
 * Typed with plain string keys, so that the loop can look up the id of a row, which is only known
 * as a string.
 */
const skillTexts: Record<string, { description: string }> = english.skills;

// Fills all three objects in one pass, so that the ids in one match the keys of the next.
for (const level of levelIds) {
  // Has to come before the packs, which are pushed into this record. The level title has no
  // fallback: if the locale lacked the level, reading the title would throw during import, whereas
  // a missing pack title or skill text becomes an empty string.
  levelDefinition[level] = { title: english.levels[level].title, packs: [] };
  packsByLevel[level].forEach((skills, packIdx) => {
    // The index counts from 0, so the fourth pack of A2 is "A2.3". A pack inserted before it would
    // take over that id and push the old one to "A2.4". Unlike a skill id, a pack id therefore
    // does not stay with its content.
    const packId = `${level}.${packIdx}`;
    // Pushed in index order, so packs[packIdx] leads back to this very pack.
    levelDefinition[level].packs.push(packId);
    // Keeps only the ids of the skills; their details are reached through skillDefinition. For
    // "B2.0" this gives level B2, the title "Late Competent 1" and four ids.
    packDefinition[packId] = {
      level,
      title: packTitles[level][packIdx]?.title ?? '',
      skills: skills.map((skill) => skill.id),
    };
    // Splits off the id, which becomes the key, so the record itself does not contain it. What
    // remains is the icon and, where the row has them, iconPack and detailedDescription.
    skills.forEach(({ id, ...skill }, index) => {
      // The row is spread last so that its own iconPack replaces the default; put before the
      // default, it would be overwritten. Row 14ecbac7 is at index 4 of the second B3 pack, which
      // gives idxWithinPack 5, packIdx 1 and fontAwesome. Positions start at 1 so that the
      // position of a skill equals the number of skills up to it, which getFirstNSkillsFromLevel
      // and getCurrentProgressInPack both use.
      skillDefinition[id] = {
        idxWithinPack: index + 1,
        descriptionEN: skillTexts[id]?.description ?? '',
        packIdx,
        level,
        iconPack: 'materialCommunity',
        ...skill,
      };
    });
  });
}
