import icons from '@iconify-json/game-icons/icons.json';

const bodies = icons.icons as Record<string, { body: string }>;
const names = Object.keys(bodies);

/** Words that say where a picture belongs, not what it shows. */
const EMPTY_WORDS = /\b(tiny|normal|big|icon|item|skill|common|effect|img|small|large)\b/g;

/** What words in a picture's name mean, in English and in the initials and syllables that old names are made of. */
const MEANINGS: [RegExp, string][] = [
  [
    /sword|jian(?!g)|weapon|wuqi/,
    'broadsword katana piercing-sword relic-blade two-handed-sword energy-sword rune-sword',
  ],
  [/dao|blade|saber/, 'sabers-choc curvy-knife machete gladius bowie-knife'],
  [/qiang|spear|lance/, 'spears halberd spear-hook trident stone-spear'],
  [/bow|gong(?!f)|arrow/, 'bow-arrow high-shot pocket-bow'],
  [/fist|quan|zhang_|palm/, 'fist punch-blast hand thor-fist'],
  [/letter|mail|youjian|xinjian/, 'envelope tied-scroll'],
  [/book|miji|manual|gongfa|shuji/, 'spell-book secret-book white-book book-cover'],
  [/scroll|juanzhou|notice|gonggao/, 'tied-scroll scroll-unfurled scroll-quill'],
  [/pill|dan(?!g|g)|medicine|yao/, 'round-potion medicine-pills standing-potion bottle-vapors'],
  [/wine|jiu(?!jian)|drink/, 'sake-bottle wine-bottle'],
  [/tea|cha(?!cha|llenge)/, 'teapot teapot-leaves'],
  [/gold|jinbi|coin|money|yinliang|silver|currency_[012]\b|tongbi/, 'two-coins coins metal-bar gold-bar'],
  [/yuanbao|ingot|charge|recharge/, 'gold-stack metal-bar gold-bar'],
  [/jade|yu(?:pei|_)|gem|baoshi|zhenzhu|feicui|crystal/, 'gems emerald saphir cut-diamond crystal-shine rupee'],
  [/chest|baoxiang|_bx|box\b/, 'locked-chest chest open-chest open-treasure-chest'],
  [/bag|beibao|backpack/, 'swap-bag knapsack light-backpack'],
  [/gift|libao|lihe|reward|jiangli/, 'present'],
  [/armou?r|yifu|cloth|kaijia/, 'breastplate robe lamellar'],
  [/helm|mao(?:zi)?|hat/, 'samurai-helmet crested-helmet'],
  [/boot|shoe|xie(?!z)/, 'boots leather-boot'],
  [/belt|yaodai/, 'belt'],
  [/ring|jiezhi/, 'ring diamond-ring'],
  [/necklace|xianglian|pendant/, 'gem-necklace gem-pendant'],
  [/wing|chibang/, 'feathered-wing angel-wings'],
  [/horse|zuoqi|mount|(?:^|_)ma_/, 'horse-head horseshoe'],
  [/pet|chongwu|beast/, 'fox-head wolf-head tiger-head eagle-head panda'],
  [/fox/, 'fox-head fox'],
  [/dragon|long_/, 'dragon-head sea-dragon double-dragon'],
  [/bird|crane|he_/, 'eagle-emblem raven swan'],
  [/flower|hua_|lotus|lianhua/, 'lotus-flower lotus flower-emblem'],
  [/herb|cao_|grass/, 'three-leaves herbs-bundle vine-leaf'],
  [/fire|huo(?!d)/, 'fire small-fire flame'],
  [/ice|bing|snow/, 'snowflake-2 frozen-orb ice-bolt'],
  [/thunder|lei|lightning/, 'lightning-trio bolt-spell-cast'],
  [/wind|feng(?!y)/, 'whirlwind wind-slap tornado'],
  [/water|shui/, 'drop water-splash big-wave'],
  [/map|ditu/, 'treasure-map compass'],
  [/shop|store|shangcheng|mall/, 'shop shopping-bag'],
  [/friend|haoyou|team|zudui/, 'three-friends two-shadows'],
  [/guild|bangpai|bp(?:_|gl)|corps/, 'castle black-flag tattered-banner'],
  [/task|renwu|mission|quest/, 'scroll-quill bookmark'],
  [/rank|paihang|phb/, 'podium laurels-trophy'],
  [/trophy|medal|jiangbei|honou?r/, 'trophy trophy-cup medal'],
  [/arena|leitai|jingji|pk\b/, 'crossed-swords crossed-sabres sword-clash'],
  [/attack|gongji|gongjiao/, 'sword-brandish crossed-swords'],
  [/defen[cs]e|fangyu|shield|dun\b/, 'shield checked-shield shield-bash'],
  [/(?:^|_)hp|life|shengming|heart|aixin/, 'hearts heart-drop life-in-the-balance'],
  [/speed|sudu|qinggong/, 'running-ninja wingfoot'],
  [/crit|baoji/, 'striking-splinter quick-slash'],
  [/settings?|shezhi/, 'gears cog'],
  [/chat|liaotian|talk/, 'chat-bubble talk'],
  [/clock|time|shijian/, 'hourglass sands-of-time'],
  [/key|yaoshi/, 'key skeleton-key'],
  [/fish|yu_|diaoyu/, 'fishing-pole double-fish'],
  [/forge|duanzao|qianghua|anvil/, 'anvil anvil-impact hammer-drop'],
  [/meridian|jingmai|qi_|neigong/, 'meditation inner-self yin-yang'],
  [
    /skill|jineng|_zs|martial|wg_|wuxue/,
    'yin-yang sword-spin quick-slash punch-blast wind-slap lotus sword-array palm thrust shuriken',
  ],
  [/home|jiayuan|house/, 'pagoda shinto-shrine'],
  [/temple|simiao|tower|pagoda|ta_/, 'pagoda'],
  [/lantern|denglong/, 'asian-lantern'],
  [/gua?ide|help|bangzhu/, 'help'],
];

/** What things in a bag look like when their name says nothing. */
const THINGS =
  'tied-scroll round-potion gems metal-bar lotus-flower yin-yang asian-lantern teapot bamboo drum folded-paper ' +
  'incense wax-seal painted-pottery porcelain-vase hand-bag candle-holder ink-swirl quill-ink ring ' +
  'gem-pendant emerald spell-book sake-bottle crystal-shine feather acorn mushroom peach ginkgo-leaf cherry ' +
  'scroll-unfurled locked-chest medicine-pills standing-potion wood-stick ore stone-sphere';

const PEOPLE =
  'swordman swordwoman ninja-heroic-stance samurai-helmet monk-face ninja-head wizard-face woman-elf-face bandit ' +
  'cowled hood barbarian robber-mask meditation pointy-hat elf-helmet person charm kimono';

const BEASTS =
  'fox-head wolf-head tiger-head eagle-head panda spiked-dragon-head bear-head boar snake-totem rabbit-head ' +
  'stag-head bull frog owl raven swan monkey sea-turtle dragon-head butterfly';

export type EmblemKind = 'thing' | 'person' | 'beast';

const existing = (list: string) => list.split(' ').filter((name) => Object.hasOwn(bodies, name));
const FALLBACKS = { thing: existing(THINGS), person: existing(PEOPLE), beast: existing(BEASTS) };

/** The emblem that suits the name, as SVG elements of 512 × 512 in the current colour. `draw` is 0 up to 1. */
export function emblemOf(name: string, kind: EmblemKind, draw: number): string {
  const found = kind === 'thing' ? meantBy(name.toLowerCase()) : [];
  const choices = found.length > 0 ? found : FALLBACKS[kind];
  return (bodies[choices[Math.floor(draw * choices.length)] as string] as { body: string }).body;
}

function meantBy(name: string): string[] {
  if (Object.hasOwn(bodies, name)) return [name];
  for (const [words, icons] of MEANINGS) if (words.test(name)) return existing(icons);
  // The longest word of the name that an emblem is called by.
  const words = name
    .replace(/[^a-z]+/g, ' ')
    .replace(EMPTY_WORDS, ' ')
    .split(' ')
    .filter((word) => word.length > 3);
  for (const word of words.sort((a, b) => b.length - a.length)) {
    const matching = names.filter((icon) => icon.split('-').includes(word));
    if (matching.length > 0) return matching;
  }
  return [];
}
