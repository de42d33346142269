import { levelOf } from '#sandbox/functions/levels';
export const VEIN_LEVEL = levelOf('VEIN');
/** An acupoint is opened by its first strike and complete after its fifth. */
export const ACUPOINT_LEVELS = [1, 2, 3, 4, 5, 6];
export const WARM_HERB = 14_001;
/** How many warmings complete a warm level. */
export const WARMINGS = 3;

const ELEMENTS = ['BING_BOOST', 'HUO_BOOST', 'XUAN_BOOST', 'DU_BOOST'];
/** What one level gives, along the chain; the last acupoint gives its meridian's element. */
const ALONG = [
  ['HP', 15],
  ['ATTACK', 3],
  ['DEFEND', 3],
] as const;

/** Name, the player level and the stage of the meridian before that unlock it, and its acupoints. */
export const VEINS = (
  [
    ['任脉', VEIN_LEVEL, 0, '曲骨 关元 气海 神阙 膻中 天突 承浆'],
    ['督脉', VEIN_LEVEL, 1, '长强 命门 至阳 灵台 大椎 风府 百会'],
    ['手太阴经', 50, 1, '中府 云门 天府 尺泽 列缺 太渊 少商'],
    ['手少阴经', 70, 2, '极泉 青灵 少海 灵道 通里 神门 少冲'],
    ['足阳明经', 90, 2, '承泣 人迎 天枢 伏兔 三里 丰隆 厉兑'],
    ['足少阳经', 110, 3, '听会 风池 肩井 环跳 风市 光明 窍阴'],
  ] as const
).map(([name, level, stageBefore, names], before) => {
  const id = before + 1;
  const acupoints = names.split(' ').map((acupointName, index, all) => {
    const [type, step] = index < all.length - 1 ? (ALONG[index % 3] ?? ALONG[0]) : [ELEMENTS[before % 4], 0.015];
    return { id: id * 100 + index + 1, name: acupointName, type, step, isFirst: index === 0 };
  });
  return { id, name, level, stageBefore, acupoints };
});

export const ACUPOINTS = VEINS.flatMap(({ acupoints }) => acupoints);

export const elixirIdOf = (level: number, grade: number) => 14_000 + level * 10 + grade;

const GRADES = [
  ['散', 'packet', 0.5],
  ['丸', 'jar', 0.75],
  ['丹', 'pill', 1],
] as const;

const ELIXIR_PIGMENTS = ['leaf', 'ice', 'rose', 'amber', 'gold'];

/** Three grades for each level; a grade is composed into the next. */
export const ELIXIRS = ['通脉', '凝气', '洗髓', '归元', '造化'].flatMap((stem, below) =>
  GRADES.map(([form, shape, rate], index) => ({
    id: elixirIdOf(below + 1, index + 1),
    name: stem + form,
    url: `ware_${shape}_${ELIXIR_PIGMENTS[below]}_${stem[1]}`,
    rate,
    level: below + 1,
    quality: Math.min(6, 1 + index + Math.ceil(below / 2)),
    itemId: index + 1 < GRADES.length ? elixirIdOf(below + 1, index + 2) : 0,
  })),
);

/** Rounded, to be without the noise of binary fractions. */
export const rounded = (value: number) => Number(value.toFixed(4));
