import { rows } from '#tables/core/TableWriter';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { WING_SKINS, WING_SOUL } from './wings';

export default rows(
  WingSkinConfigLO,
  WING_SKINS.map(({ id, name, desc, quality, modelId, unlockStage, skill }) => ({
    id,
    name,
    desc,
    quality,
    modelId,
    unlockStage,
    gainDesc: skill ? `${unlockStage > 0 ? `瑞兽达到${unlockStage}阶后，` : ''}以兽魂玉解锁` : '初识瑞兽时获得',
    fixedValues: [{ type: 'HP', value: 50 * quality }],
    ...(skill && { costs: `2_${WING_SOUL}_${5 * (quality - 2)}`, skill: `WING_${id}`, skillIcon: `skill_${skill[1]}` }),
  })),
);
