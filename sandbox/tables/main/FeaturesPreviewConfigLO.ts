import { functionOf, iconOf } from '#sandbox/functions/allFunctions';
import { conditionOf } from '#sandbox/functions/ui';
import { rows } from '#tables/core/TableWriter';
import { FeaturesPreviewConfigLO } from '#tables/main/FeaturesPreviewConfigLO';

/** Name, icon and level are the function's own. What opens in the first ten minutes needs no preview, and no dot. */
const PREVIEWS: readonly (readonly [uiId: string, desc: string, rewards: string])[] = [
  ['WING', '瑞兽相随，江湖路不孤', '0_1_200,2_1105_3'],
  ['VEIN', '打通奇经八脉，内力生生不息', '0_1_120,2_1003_1,2_1102_10'],
  ['EQUIPMENT', '神兵有灵，认主方显锋芒', '0_1_150,2_1103_5'],
  ['GAMEPLAY_LIST', '走出山门，处处都是机缘', '0_1_50,2_1102_5'],
  ['SUPER_PET', '山野灵兽，破壳相随', '0_1_240,2_1402_1'],
  ['IMMORTAL', '得遇高人指点，一朝顿悟', '0_1_300,2_1003_3,2_1401_5'],
  ['CORPS', '聚义一堂，同进同退', '0_1_100,2_1002_3'],
];

export default rows(
  FeaturesPreviewConfigLO,
  PREVIEWS.map(([uiId, desc, rewards], index) => {
    const shown = functionOf(uiId);
    const conditionId = conditionOf(shown);
    return { id: index + 1, conditionId, icon: iconOf(shown), name: shown.title.split('|')[0], desc, rewards };
  }),
);
