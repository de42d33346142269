/** The items of the spirit pets. */
export const Item = { FOOD: 6611, JADE: 6612, INCENSE: 6613 } as const;
export const FIRST_MODEL = 6601;
export const TOP_LEVEL = 100;
export const TOP_SKILL_LEVEL = 5;

const kind = (name: string, quality: number, model: string, desc: string, skill: string, emblem: string) => {
  return { name, quality, model, desc, skill, emblem };
};

/** A kind's id, and that of its active skill, is its place from 1 on. */
export const KINDS = [
  kind('赤狐', 3, 'fox', '灵动狡黠，善觅宝物。', '狐火', 'fire-tail'),
  kind('雪貂', 3, 'marten', '踏雪无痕，快如闪电。', '霜袭', 'snowflake-2'),
  kind('墨竹熊', 4, 'panda', '看似慵懒，一掌可裂山石。', '撼山掌', 'bear-head'),
  kind('狸花', 2, 'cat', '客栈梁上长大，最识江湖人。', '挠心爪', 'paw-print'),
  kind('青獒', 2, 'mastiff', '塞外猎户的伙伴，忠勇无双。', '追猎', 'wolf-howl'),
  kind('玄猫', 3, 'night', '昼伏夜出，双瞳能辨吉凶。', '夜影', 'moon-claws'),
  kind('金睛虎', 4, 'tiger', '虎啸山林，百兽震惶。', '虎啸', 'tiger-head'),
  kind('九色鹿', 4, 'deer', '所过之处，枯木逢春。', '回春', 'deer-head'),
  kind('火麒麟', 5, 'qilin', '生于地火，现世则天下太平。', '焚天', 'flame'),
  kind('白泽', 5, 'baize', '通万物之情，知鬼神之事。', '天机', 'third-eye'),
].map((each, index) => ({ ...each, id: index + 1 }));

const passive = (name: string, emblem: string, type: string, attribute: string, step: number) => {
  return { name, emblem, type, attribute, step };
};

/** Each level adds a `step`; one below 1 is a rate. */
export const PASSIVES = [
  passive('利爪', 'claw-slashes', 'ATTACK', '攻击', 40),
  passive('厚皮', 'animal-hide', 'HP', '生命', 400),
  passive('铁骨', 'turtle-shell', 'DEFEND', '防御', 24),
  passive('疾风', 'whirlwind', 'SPEED', '身法', 6),
  passive('鹰眼', 'eagle-head', 'HIT', '命中', 0.01),
  passive('灵动', 'feather', 'DODGE', '闪避', 0.01),
  passive('凶性', 'fangs', 'CRITICAL', '暴击', 0.01),
  passive('护主', 'checked-shield', 'DAMAGE_REDUCE', '伤害减免', 0.01),
].map((each, index) => ({ ...each, id: index + 101 }));

export const bookId = (skillId: number, level: number) => skillId * 10 + level;

/** The lowest and the highest quality that hatch from each. */
export const EGGS = [
  { id: 6601, name: '青纹灵蛋', quality: 2, seconds: 10, hatches: [2, 2], emblem: 'ware_big-egg_ice' },
  { id: 6602, name: '紫霞灵蛋', quality: 3, seconds: 1800, hatches: [2, 3], emblem: 'ware_dinosaur-egg_violet' },
  { id: 6603, name: '金鳞灵蛋', quality: 4, seconds: 7200, hatches: [3, 4], emblem: 'ware_scaled-egg_gold' },
  { id: 6604, name: '赤焰神卵', quality: 5, seconds: 28_800, hatches: [4, 5], emblem: 'ware_cosmic-egg_amber' },
] as const;

/** The stages of aptitude, each 200 wide; a kind reaches as many as its quality's number. */
export const STAGES = ['凡骨', '灵骨', '玄骨', '仙骨', '神骨'];
export const STAGE_WIDTH = 200;
