import icons from '@iconify-json/game-icons/icons.json';
import { OWN_EMBLEMS } from './ownEmblems';
import type { Pigment } from './wares';

const names = Object.keys(icons.icons);
const bodies: Record<string, { body: string }> = { ...icons.icons, ...OWN_EMBLEMS };

/** Words that say where a picture belongs, not what it shows. */
const EMPTY_WORDS = /\b(tiny|normal|big|icon|item|skill|common|effect|img|small|large)\b/g;

/** What words in a picture's name mean, in English and in the initials and syllables that old names are made of. */
const MEANINGS: [words: RegExp, icons: string, pigment?: Pigment][] = [
  [/sword|jian(?!g)|weapon|wuqi/, 'tasselled-sword piercing-sword relic-blade energy-sword rune-sword'],
  [/dao|blade|saber/, 'sabers-choc curvy-knife sparkling-sabre'],
  [/qiang|spear|lance/, 'tasselled-spear spear-hook'],
  [/bow|gong(?!f)|arrow/, 'bow-arrow high-shot pocket-bow'],
  [/fist|quan|zhang_|palm/, 'fist punch-blast hand thor-fist'],
  [/letter|mail|youjian|xinjian|_yj_/, 'envelope tied-scroll', 'paper'],
  [/book|(?:^|_)shu_|miji|manual|gongfa|shuji/, 'spell-book secret-book white-book book-cover', 'blue'],
  [/scroll|juanzhou|notice|gonggao/, 'tied-scroll scroll-unfurled scroll-brush', 'paper'],
  [/pill|dan(?!g|g)|medicine|yao/, 'round-potion medicine-pills standing-potion bottle-vapors', 'red'],
  [/wine|jiu(?!jian)|drink/, 'wine-jar', 'red'],
  [/tea(?!m)|cha(?!cha|llenge|t|r|ng)/, 'teapot teapot-leaves', 'jade'],
  [/jade|yu(?:pei|_)|gem|baoshi|zhenzhu|feicui|crystal/, 'gems emerald saphir cut-diamond crystal-shine rupee', 'jade'],
  [/silver|yinliang|tongbi|currency_[12]\b/, 'two-coins', 'steel'],
  [/gold|jinbi|coin|money|currency_0\b/, 'two-coins', 'gold'],
  [/yuanbao|ingot|charge|recharge/, 'gold-stack', 'gold'],
  [/chest|baoxiang|_bx|box\b/, 'locked-chest chest', 'wood'],
  [/bag|beibao|backpack/, 'swap-bag knapsack light-backpack', 'wood'],
  [/gift|libao|lihe|reward|jiangli/, 'present', 'red'],
  [/armou?r|yifu|cloth|kaijia/, 'breastplate robe lamellar'],
  [/helm|maozi|(?:^|_)hat/, 'plumed-helmet'],
  [/boot|shoe|xie(?!z)/, 'boots leather-boot'],
  [/belt|yaodai/, 'belt'],
  [/ring|jiezhi/, 'ring diamond-ring', 'gold'],
  [/necklace|xianglian|pendant/, 'gem-necklace gem-pendant'],
  [/wing|chibang/, 'feathered-wing angel-wings'],
  [/horse|zuoqi|mount|(?:^|_)ma_/, 'horse-head horseshoe'],
  [/pet|chongwu|beast/, 'fox-head wolf-head tiger-head eagle-head panda'],
  [/fox/, 'fox-head fox'],
  [/dragon|long_/, 'sea-dragon'],
  [/bird|crane|he_/, 'eagle-emblem raven swan'],
  [/flower|hua_|lotus|lianhua/, 'lotus-flower lotus flower-emblem', 'rose'],
  [/herb|cao_|grass/, 'three-leaves herbs-bundle vine-leaf', 'leaf'],
  [/fire|huo(?!d)/, 'fire small-fire flame', 'red'],
  [/ice|bing|snow/, 'snowflake-2 frozen-orb ice-bolt', 'ice'],
  [/thunder|lei|lightning/, 'lightning-trio bolt-spell-cast', 'violet'],
  [/wind|feng(?!y)/, 'whirlwind wind-slap tornado', 'ice'],
  [/water|shui/, 'drop water-splash big-wave', 'blue'],
  [/map|ditu/, 'treasure-map compass'],
  [/shop|store|shangcheng|mall/, 'shop shopping-bag'],
  [/friend|haoyou|team|zudui/, 'three-friends two-shadows'],
  [/guild|bangpai|bp(?:_|gl)|corps/, 'black-flag tattered-banner'],
  [/task|renwu|mission|quest/, 'scroll-brush bookmark'],
  [/rank|paihang|phb/, 'podium-winner'],
  [/trophy|medal|jiangbei|honou?r/, 'bronze-cup', 'gold'],
  [/arena|leitai|jingji|pk\b/, 'crossed-swords crossed-sabres sword-clash'],
  [/attack|gongji|gongjiao/, 'sword-brandish crossed-swords'],
  [/defen[cs]e|fangyu|shield|dun\b/, 'shield checked-shield shield-bash'],
  [/(?:^|_)hp|life|shengming|heart|aixin/, 'hearts heart-drop life-in-the-balance', 'red'],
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
    'yin-yang sword-spin quick-slash punch-blast wind-slap lotus sword-array palm shuriken',
  ],
  [/home|jiayuan|house/, 'pagoda mountain-gate'],
  [/temple|simiao|tower|pagoda|ta_/, 'pagoda'],
  [/lantern|denglong/, 'asian-lantern', 'red'],
  [/gua?ide|help|bangzhu/, 'help'],
];

/** What things in a bag look like when their name says nothing. */
const THINGS =
  'tied-scroll round-potion gems metal-bar lotus-flower yin-yang asian-lantern teapot bamboo drum folded-paper ' +
  'incense wax-seal painted-pottery porcelain-vase hand-bag candle-holder ink-swirl brush-ink ring ' +
  'gem-pendant emerald spell-book wine-jar crystal-shine feather acorn mushroom peach ginkgo-leaf cherry ' +
  'scroll-unfurled locked-chest medicine-pills standing-potion wood-stick ore stone-sphere';

/** What an emblem is made of, by a word in its own name. */
const MATERIALS: [words: RegExp, pigment: Pigment][] = [
  [/coin|gold|key|bell|bronze|crown|ticket|compass|hourglass|sands|star|laurel|sparkles|help/, 'gold'],
  [/sword|blade|sab[er]|knife|dagger|kunai|shuriken|needle|spear|anvil|helmet|metal|\bore|stone|pearl/, 'steel'],
  [/scroll|envelope|map|paper|notice/, 'paper'],
  [/chest|bag|wood|beads|harp|zither|gourd|shelf|jug|drum|quiver|meat/, 'wood'],
  [/herb|lea[fv]|bamboo|seed|plant/, 'leaf'],
  [/emerald|jade|tea/, 'jade'],
  [/lotus|flower|peach/, 'rose'],
  [/lantern|apple|fire|flame|heart|present|seal/, 'red'],
  [/water|drop|porcelain|crystal|feather|spool/, 'ice'],
  [/night|moon|ink|eye/, 'violet'],
];

const existing = (list: string) => list.split(' ').filter((name) => Object.hasOwn(bodies, name));

/** An emblem as SVG elements of 512 × 512 in the current colour, and the pigment that its meaning asks for. */
export interface Emblem {
  name: string;
  body: string;
  pigment?: Pigment;
}

/** Whether the name is an emblem's own. Names of one word may mean something else: "tick" is a sign. */
export const isEmblem = (name: string): boolean => name.includes('-') && Object.hasOwn(bodies, name);

/** The emblem that suits the name; `draw`, from 0 up to 1, chooses among several. */
export function emblemOf(name: string, draw: number): Emblem {
  const { icons, pigment } = meantBy(name.toLowerCase());
  const choices = icons.length > 0 ? icons : existing(THINGS);
  const chosen = choices[Math.floor(draw * choices.length)];
  const material = MATERIALS.find(([words]) => words.test(chosen))?.[1];
  return { name: chosen, body: bodies[chosen].body, pigment: pigment ?? material };
}

function meantBy(name: string): { icons: string[]; pigment?: Pigment } {
  const emblem = name.replace(/^(?:skill|item)_/, '');
  if (Object.hasOwn(bodies, emblem)) return { icons: [emblem] };
  for (const [words, icons, pigment] of MEANINGS) if (words.test(name)) return { icons: existing(icons), pigment };
  // The longest word of the name that an emblem is called by.
  const words = name
    .replace(/[^a-z]+/g, ' ')
    .replace(EMPTY_WORDS, ' ')
    .split(' ')
    .filter((word) => word.length > 3);
  for (const word of words.sort((a, b) => b.length - a.length)) {
    const matching = names.filter((icon) => icon.split('-').includes(word));
    if (matching.length > 0) return { icons: matching };
  }
  return { icons: [] };
}
