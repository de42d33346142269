import { levelOf } from '#sandbox/functions/levels';
export const WING_LEVEL = levelOf('WING');
export const WING_STAGES = 10;
export const LEVELS_A_STAGE = 5;
export const WING_FOOD = 6501;
export const WING_STAGE_PILL = 6502;
/** Unlocks skins and raises their stars. */
export const WING_SOUL = 6503;
export const STAR_LEVELS = [0, 1, 2, 3, 4, 5];

/** The first is free and has no skill. A skill is its name, its emblem, and the attribute that it raises. */
export const WING_SKINS = (
  [
    ['丹狐', 'chihu', 2, 0, '山野间捡回的小狐狸，寸步不离。', undefined],
    ['银鼬', 'xuediao', 3, 0, '踏雪无痕，最爱钻人衣袖。', ['踏雪', 'ice', 'DODGE', '闪避']],
    ['墨狸', 'xuanmao', 4, 2, '夜行千里，一双金瞳能辨虚实。', ['夜瞳', 'beast-eye', 'HIT', '命中']],
    ['青灵狸', 'lingli', 4, 3, '食灵芝而生，所卧之处百草丰茂。', ['灵息', 'herb', 'HEAL_BONUS', '治疗加成']],
    ['金猊', 'jinni', 5, 5, '龙生九子之一，吼声可裂金石。', ['狮吼', 'fire', 'CRITICAL', '暴击']],
    ['紫府天狐', 'tianhu', 6, 8, '千年修行，一顾便乱人心神。', ['天魅', 'moon', 'DAMAGE_BOOST', '伤害加成']],
  ] as const
).map(([name, figure, quality, unlockStage, desc, skill], index) => {
  return { id: index + 1, modelId: 3501 + index, name, figure, quality, unlockStage, desc, skill };
});
