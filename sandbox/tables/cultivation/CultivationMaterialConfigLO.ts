import { rows } from '#tables/core/TableWriter';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';

export default rows(CultivationMaterialConfigLO, [
  { id: 1, name: '晨露', desc: '日出前采于竹叶之上。', icon: 'drop', quality: 1, attrs: [{ type: 'HP', value: 100 }] },
  {
    id: 2,
    name: '月华石',
    desc: '以晨露浸润，吸月华而成。',
    icon: 'gem_moon',
    quality: 2,
    attrs: [{ type: 'ATTACK', value: 80 }],
    composeCosts: '1011_1_5',
    costs: '0_0_3000',
  },
]);
