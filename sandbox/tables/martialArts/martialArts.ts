export type ArtType = 'ZHANG_QUAN' | 'QUN_GUN' | 'JIAN' | 'DAO' | 'GUANG' | 'QING_GONG' | 'XIN_FA';
export type ArtElement = 'fire' | 'ice' | 'water' | 'wind' | 'earth' | 'thunder' | 'poison' | 'light' | 'dark';

/** The martial arts of the sample tables: several tables speak of them. */
export interface MartialArt {
  id: number;
  name: string;
  /** The art's part in a battle. A great art has the type "AN" everywhere else. */
  type: ArtType;
  /** Star with which it begins; it decides the quality. */
  star: number;
  isGreat: boolean;
  skill: string;
  /** Damage of the skill as a share of the attack. */
  power: number;
  cdMs: number;
  /** The colours of its card and of its blows. */
  element: ArtElement;
  /** What its card shows: a name of `@iconify-json/game-icons`. */
  emblem: string;
  desc: string;
}

const GREAT = 'great';

type Line = [number, string, ArtType, 3 | 4 | 5 | typeof GREAT, string, number, number, ArtElement, string, string];

// biome-ignore format: a table
const LINES: Line[] = [
  [1, '听雨剑法', 'JIAN', 3, '细雨无声', 1.6, 6000, 'water', 'piercing-sword', '剑势绵密如春雨，连绵不绝。'],
  [2, '断水刀法', 'DAO', 3, '抽刀断水', 1.9, 7000, 'water', 'big-wave', '一刀既出，江流为之一断。'],
  [3, '伏虎拳', 'ZHANG_QUAN', 3, '猛虎下山', 1.7, 6000, 'earth', 'tiger-head', '拳风刚猛，伏虎降魔。'],
  [4, '破阵枪', 'QUN_GUN', 4, '横扫千军', 1.4, 8000, 'earth', 'tasselled-spear', '枪出如龙，一扫三军。'],
  [5, '流云飞针', 'GUANG', 4, '云针千点', 1.3, 5000, 'poison', 'thrown-daggers', '飞针如雨，防不胜防。'],
  [6, '寒江独钓', 'JIAN', 5, '孤舟蓑笠', 2.4, 10000, 'ice', 'ice-spear', '剑意如寒江之雪，凛然入骨。'],
  [7, '烈阳掌', 'ZHANG_QUAN', 5, '金乌西坠', 2.6, 11000, 'fire', 'fire-punch', '掌力炽烈，触之如焚。'],
  [8, '惊鸿剑舞', 'JIAN', GREAT, '翩若惊鸿', 3.2, 14000, 'light', 'winged-sword', '剑影婆娑，见者忘身在杀局。'],
  [9, '齐眉棍法', 'QUN_GUN', 3, '拨草寻蛇', 1.7, 6000, 'wind', 'bo', '棍长齐眉，一招一式稳扎稳打。'],
  [10, '飞蝗石', 'GUANG', 3, '投石问路', 1.5, 5000, 'earth', 'falling-rocks', '俯拾皆是兵刃，出手不见来处。'],
  [11, '踏雪无痕', 'QING_GONG', 4, '踏雪', 0, 12000, 'ice', 'running-ninja', '行于雪上而不留痕迹。'],
  [12, '静水心法', 'XIN_FA', 4, '止水', 0, 15000, 'water', 'meditation', '心如止水，内息自生。'],
  [13, '松涛剑法', 'JIAN', 4, '万壑松涛', 2, 8000, 'wind', 'sword-spin', '如松之劲，如风之迅。'],
  [14, '血河刀', 'DAO', 4, '赤浪千叠', 2.1, 8000, 'dark', 'dripping-sword', '刀过之处，残阳似血。'],
  [15, '五毒掌', 'ZHANG_QUAN', 4, '灵蛇吐信', 1.9, 7000, 'poison', 'cobra', '以五毒淬掌，沾衣即入骨。'],
  [16, '狂沙刀法', 'DAO', 4, '黄沙漫卷', 1.5, 8000, 'earth', 'sandstorm', '刀卷黄沙，天地为之变色。'],
  [17, '降魔杵', 'QUN_GUN', 4, '金刚怒目', 2.2, 9000, 'light', 'vajra-pestle', '一杵落下，邪魔辟易。'],
  [18, '奔雷刀', 'DAO', 5, '雷动九天', 2.7, 11000, 'thunder', 'lightning-saber', '刀光先至，雷声后闻。'],
  [19, '烽火枪', 'QUN_GUN', 5, '星火燎原', 2.5, 10000, 'fire', 'flaming-spear', '枪尖一点星火，转眼烧尽连营。'],
  [20, '广陵琴音', 'GUANG', 5, '十面埋伏', 2, 10000, 'wind', 'long-zither', '弦上杀伐，曲终人不还。'],
  [21, '玄冰掌', 'ZHANG_QUAN', 5, '千里冰封', 2.4, 10000, 'ice', 'ice-spell-cast', '掌风过处，滴水成冰。'],
  [22, '紫电青霜', 'JIAN', 5, '电掣星驰', 2.6, 10000, 'thunder', 'energy-sword', '双剑合鸣，快逾闪电。'],
  [23, '幽冥指', 'GUANG', 5, '一指断魂', 2.5, 9000, 'dark', 'grasping-claws', '指风无声，中者如坠九幽。'],
  [24, '苍龙出海', 'ZHANG_QUAN', GREAT, '潮生龙起', 3, 14000, 'water', 'sea-dragon', '掌出龙吟，四海翻腾。'],
  [25, '焚天刀诀', 'DAO', GREAT, '火凤冲天', 3.8, 14000, 'fire', 'condor-emblem', '以身为薪，一刀焚尽八荒。'],
  [26, '定海神棍', 'QUN_GUN', GREAT, '翻江倒海', 3.6, 13000, 'thunder', 'wizard-staff', '一棍擎天，风雷俱寂。'],
  [27, '草上飞', 'QING_GONG', 3, '掠影', 0, 14000, 'wind', 'wingfoot', '足尖一点，草不折腰。'],
  [28, '燕子抄水', 'QING_GONG', 5, '三抄水', 0, 10000, 'water', 'sparrow', '三起三落，已在百丈之外。'],
  [29, '吐纳诀', 'XIN_FA', 3, '调息', 0, 18000, 'wind', 'inner-self', '一呼一吸，皆是根基。'],
  [30, '金钟罩', 'XIN_FA', 4, '不动如山', 0, 16000, 'light', 'ringing-bell', '气贯周身，刀枪难入。'],
  [31, '纯阳功', 'XIN_FA', 5, '三花聚顶', 0, 14000, 'fire', 'sun', '一点纯阳，百邪不侵。'],
  [32, '青莲心经', 'XIN_FA', 5, '步步生莲', 0, 13000, 'poison', 'lotus', '出淤泥而不染，濯百毒而自清。'],
  [33, '太极神功', 'XIN_FA', GREAT, '阴阳相济', 0, 12000, 'dark', 'yin-yang', '动静相生，生生不息。'],
  [34, '御风而行', 'QING_GONG', GREAT, '扶摇直上', 0, 9000, 'light', 'heron', '泠然御风，旬有五日而后返。'],
];

export const MARTIAL_ARTS: readonly MartialArt[] = LINES.map(
  ([id, name, type, rank, skill, power, cdMs, element, emblem, desc]) => {
    const isGreat = rank === GREAT;
    return { id, name, type, star: isGreat ? 5 : rank, isGreat, skill, power, cdMs, element, emblem, desc };
  },
);

/** The player's level from which on all cards share the level of the best five. */
export const TOGETHER_OPEN_LEVEL = 40;

export const MAX_STAR = 10;

/** The share by which every star above its first makes an art hit harder. */
export const DAMAGE_PER_STAR = 0.1;

/** The commonest arts end early. */
export const lastStarOf = ({ star }: MartialArt): number => (star === 3 ? 5 : MAX_STAR);

/** The row of an art's star, which is also the code of that card as a reward. */
export const starId = (artId: number, star: number): number => artId * 100 + star;

export function firstStarId(artId: number): number {
  const art = MARTIAL_ARTS.find(({ id }) => id === artId);
  if (!art) throw new Error(`Sandbox: there is no martial art ${artId}`);
  return starId(artId, art.star);
}

/** A martial art as a reward. */
export const art = (artId: number, count = 1) => `209_${firstStarId(artId)}_${count}`;
