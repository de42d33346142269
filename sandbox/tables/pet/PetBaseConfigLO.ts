import { rows } from '#tables/core/TableWriter';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';

const COMPANIONS = [
  ['沈青衣', 3, '白衣仗剑，来去无踪。'],
  ['铁无双', 3, '一口金背刀，专斩不平事。'],
  ['凌破军', 4, '将门之后，枪法无双。'],
  ['苏晚晴', 5, '剑舞倾城，亦可倾人性命。'],
  ['柳如烟', 4, '掌法轻柔，伤人无形。'],
  ['石敢当', 5, '一根熟铜棍，打遍北地无敌手。'],
] as const;

export default rows(
  PetBaseConfigLO,
  COMPANIONS.map(([name, quality, desc], index) => ({
    id: index + 1,
    name,
    quality,
    desc,
    model: 201 + index,
    headImg: `fang_${201 + index}`,
    roundImg: `yuan_${201 + index}`,
    cardImg: `card_${201 + index}`,
    lBodyImg: `body_${201 + index}`,
    qualityBg: `img_xk_pz${quality}`,
    qualityFrame: `img_common_pzk0${quality}`,
    petSkills: [`${(index % 8) + 1}`],
    playerRates: [1, 0.4 * quality, 1],
    baseRewards: `103_${index + 1}_1`,
  })),
);
