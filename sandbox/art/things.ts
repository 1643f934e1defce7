/** A shape of the icon set and its natural colour. */
export type Thing = readonly [icon: string, colour: string];

const metal = { gold: '#d9a94e', jade: '#68a88a', silver: '#b3b9bd', bronze: '#b07a48', iron: '#8d8f94' };

/** What lies in the bags of immortals. */
export const things: readonly Thing[] = Object.entries({
  gourd: '#c98d4c',
  talisman: '#dcb45a',
  pill: '#c0503f',
  ingot: metal.gold,
  'jade-ring': metal.jade,
  'scroll-unfurled': '#d9c79a',
  'tied-scroll': '#cdb27a',
  'secret-book': '#5c7ba0',
  'book-cover': '#7f5f94',
  'white-book': '#6f967c',
  'round-potion': '#7fb3c8',
  'potion-ball': '#c26a72',
  'standing-potion': '#86b08a',
  'square-bottle': '#9a86bd',
  'covered-jar': '#5f8f96',
  'painted-pottery': '#b9764c',
  'porcelain-vase': '#9fb7c6',
  'sake-bottle': '#a05a48',
  teapot: '#9a6a4a',
  lotus: '#e08f9a',
  'lotus-flower': '#d99ac0',
  peach: '#ee9a7c',
  mushroom: '#b9574a',
  mushrooms: '#a88a6a',
  'ginkgo-leaf': '#dcb44c',
  'maple-leaf': '#c8583c',
  'herbs-bundle': '#7f9f62',
  bamboo: '#7ba26c',
  jasmine: '#ece3cc',
  sprout: '#86b266',
  'curled-leaf': '#6c9f72',
  emerald: '#58a583',
  saphir: '#5c86b8',
  amethyst: '#9a70b4',
  'cut-diamond': '#a9d0dc',
  rupee: '#cc5f58',
  gems: '#c79a5a',
  'crystal-growth': '#8f7cc4',
  'crystal-cluster': '#7fb6cc',
  minerals: '#c2a25c',
  ore: '#8a8f86',
  rock: '#9c8f7c',
  'crystal-ball': '#7f8fc8',
  'gem-pendant': metal.gold,
  'gem-necklace': metal.jade,
  'prayer-beads': '#a5653f',
  earrings: metal.gold,
  ring: metal.jade,
  'diamond-ring': metal.silver,
  'jewel-crown': metal.gold,
  tiara: metal.silver,
  feather: '#d8d6cc',
  'two-feathers': '#c26a4c',
  'samurai-helmet': metal.bronze,
  'light-helm': metal.silver,
  'leather-boot': '#9a6b45',
  'tabi-boot': '#6f7f9a',
  greaves: metal.iron,
  bracers: metal.bronze,
  belt: '#a0703f',
  breastplate: metal.silver,
  lamellar: '#a8564a',
  kimono: '#7f9cae',
  cape: '#a8484a',
  'shoulder-armor': metal.gold,
  broadsword: metal.silver,
  'two-handed-sword': '#8fb0c8',
  'rune-sword': metal.gold,
  'curvy-knife': metal.bronze,
  halberd: metal.iron,
  trident: metal.jade,
  'war-axe': '#a06a5a',
  'bow-arrow': '#a87848',
  'handheld-fan': '#c9a0a8',
  'wizard-staff': '#a5805a',
  'orb-wand': '#8f7cc4',
  chakram: metal.gold,
  flute: metal.jade,
  lyre: '#b5824a',
  lantern: '#c8603f',
  incense: '#a9a4b8',
  cauldron: metal.bronze,
  'treasure-map': '#cfae74',
  present: '#c05848',
  chest: '#a5713f',
  'shiny-purse': '#c2843f',
  key: metal.gold,
  'dragon-balls': '#e0a04a',
  'fire-gem': '#d9603f',
  'dragon-orb': '#5fa0a0',
  moon: '#d8cfa6',
  sun: '#e0a844',
});

/** Currencies and other items that every player knows at a glance, by picture id. */
export const wellKnown: Record<string, Thing> = {
  32: ['crossed-swords', metal.silver],
  33: ['emerald', '#58a583'],
  101: ['coin', '#e0ae48'],
  102: ['jade-ring', '#62b391'],
  103: ['emerald', '#6bb6b0'],
  111: ['talisman', '#e0a84c'],
  122: ['star-formation', '#e2bd5c'],
  125: ['shining-heart', '#d9707a'],
  123: ['token', metal.jade],
  124: ['tied-scroll', '#cdb27a'],
  127: ['pill', '#c0503f'],
  182: ['laurel-crown', metal.jade],
  202: ['enlightenment', '#86a8cf'],
  203: ['crystal-growth', '#5fa8b5'],
  281: ['bowl-of-rice', '#d9c79a'],
  282: ['peach', '#ee9a7c'],
  321: ['dragon-orb', '#5fa0a0'],
  322: ['rune-stone', '#9a70b4'],
  323: ['round-potion', '#7fb3c8'],
  331: ['crystal-cluster', '#b08ac8'],
  332: ['powder', '#d0503c'],
  341: ['droplets', '#6fae78'],
  342: ['droplets', '#e0703c'],
  343: ['droplets', '#d8b04a'],
  501: ['talisman', '#d0603f'],
  503: ['love-letter', '#d58a92'],
  504: ['quill-ink', '#8a8f9a'],
  505: ['square-bottle', '#86b266'],
  506: ['gold-bar', metal.gold],
  507: ['card-joker', '#d9c79a'],
  508: ['hunting-horn', metal.bronze],
  537: ['cycle', metal.jade],
  2511: ['rune-stone', '#62b391'],
  2512: ['fire-gem', '#d0603f'],
  2513: ['gem-pendant', '#86a8cf'],
  2514: ['wax-seal', '#c58be0'],
  802: ['crossed-sabres', '#d0a04a'],
  803: ['crown-coin', '#e0b350'],
  808: ['deer-head', '#c2904c'],
  809: ['soul', '#8fb6cf'],
  812: ['rolling-dices', '#e3d6b8'],
  814: ['crystal-cluster', '#8fc0d9'],
  821: ['scroll-quill', '#d2ae70'],
  825: ['peach', '#ee9a7c'],
  827: ['clover', '#7fae6c'],
  876: ['spell-book', '#7a8fc0'],
  891: ['rolling-energy', '#6fb3b0'],
  902: ['temple-gate', '#c8603f'],
  2001: ['tattered-banner', '#9a70b4'],
  2101: ['fire-gem', '#d9603f'],
  2301: ['magic-lamp', '#7fb3c8'],
  4001: ['locked-chest', '#a5713f'],
  4002: ['shiny-purse', '#c2843f'],
  4003: ['present', '#c05848'],
  4004: ['scroll-quill', '#d2ae70'],
  4005: ['pill', '#c98d4c'],
  4006: ['scroll-unfurled', '#d9c79a'],
  7811: ['candle-flame', '#e0a84c'],
  7812: ['lotus', '#e08f9a'],
};

/** The magic treasures, from their first id on. */
const treasures = `flute magic-lamp relic-blade teapot handheld-fan sewing-needle windchimes crossed-chains
tattered-banner shinto-shrine-mirror ringing-bell curled-leaf rope-coil umbrella cauldron sword-hilt
pagoda lasso crystal-ball ring daggers fire-ring stone-tower handheld-fan
dragon-spiral yin-yang gong stamper scroll-unfurled rune-sword flying-flag whip`.split(/\s/);
const shades = [metal.jade, metal.gold, '#c8704c', '#86a8cf', '#b08ac8'];
for (const [index, icon] of treasures.entries()) wellKnown[2201 + index] = [icon, shades[index % shades.length]];

/** What is worn, from head to neck, as the places of the forge count it. */
const gear = `jewel-crown two-feathers breastplate cape greaves leather-boot
gem-pendant belt diamond-ring bracers shoulder-armor gem-necklace`.split(/\s/);
const ownColours = new Map(things);
for (const [index, icon] of gear.entries()) wellKnown[2700 + index] = [icon, ownColours.get(icon)!];

/** The stars of destinies, from their first id on. */
const stars = `queen-crown wolf-head crossed-swords broken-arrow castle anvil-impact
sun moon gears lotus candle-flame scales`.split(/\s/);
for (const [index, icon] of stars.entries()) wellKnown[5111 + index] = [icon, shades[index % shades.length]];

/** Legendary weapons: an axe, a bell, a pearl ... */
const forged = `battle-axe ringing-bell crystal-ball broadsword stamper cauldron mirror-mirror energy-sword harp lyre
  banjo winged-sword curvy-knife chakram barbed-spear fishing-hook fishing-pole outback-hat`.split(/\s+/);
for (const [index, icon] of forged.entries()) wellKnown[8101 + index] = [icon, shades[index % shades.length]];

/** Guardian beasts. */
export const creatures: readonly Thing[] = Object.entries({
  'dragon-head': '#5f9f8f',
  'spiked-dragon-head': '#b5584a',
  'tiger-head': '#d9a860',
  'fox-head': '#d98a5a',
  lion: '#cf9f50',
  'wolf-head': '#8fa0b0',
  'eagle-head': '#b98a52',
  'deer-head': '#b5906a',
  unicorn: '#c6d0dc',
  pegasus: '#d8d3e2',
  'ram-profile': '#c2b294',
  'sea-dragon': '#5f8fb5',
  'bear-head': '#8a6a50',
  'elephant-head': '#9fa3aa',
  raven: '#6a6880',
  swan: '#e3e0d6',
  owl: '#a88a64',
  rooster: '#c8603f',
  'sea-turtle': '#6f9a7c',
  snake: '#7fa060',
  hydra: '#8a6aa4',
  'griffin-symbol': '#cfa24e',
  rabbit: '#dcd2c4',
  butterfly: '#c58ac0',
  wyvern: '#6f9a9a',
  boar: '#8f6f5a',
});

/** Things that one fights or charms with. */
export const weapons = things.filter(([icon]) =>
  /sword|knife|halberd|trident|axe|bow|fan|staff|wand|chakram|flute|lyre/.test(icon),
);

/** Dragon souls: a beast for each slot, a colour for each suit. */
const dragons = `dragon-head sea-dragon wyvern hydra spiked-dragon-head dragon-spiral dragon-orb dragon-balls`.split(
  /\s/,
);
for (const [suit, colour] of [
  [1, '#4f9a86'],
  [2, '#c8584a'],
  [3, '#5f7fb5'],
  [4, '#d9a84a'],
] as const) {
  for (const [index, icon] of dragons.entries()) wellKnown[8401 + 10 * suit + index] = [icon, colour];
}
