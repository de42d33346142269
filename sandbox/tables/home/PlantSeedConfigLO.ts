import { rows } from '#tables/core/TableWriter';
import { PlantSeedConfigLO } from '#tables/home/PlantSeedConfigLO';
import { CROPS, isFree, seedItemOf } from './crops';

export default rows(
  PlantSeedConfigLO,
  CROPS.map(({ name, desc, icon, quality, level, minutes, yields }, index) => ({
    id: index + 1,
    name,
    desc,
    icon,
    quality,
    unlockLevel: level,
    obtainMinute: minutes,
    amount: [yields],
    ...(!isFree(index + 1) && { serverCost: true, costItems: `2_${seedItemOf(index + 1)}_1` }),
  })),
);
