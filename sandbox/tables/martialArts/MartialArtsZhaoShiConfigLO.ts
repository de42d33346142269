import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';

export default rows(MartialArtsZhaoShiConfigLO, [
  {
    id: 1,
    name: '燕回',
    desc: '翻身回击，攻其不备。',
    icon: 'skill_yan',
    minIcon: 'tiny_skill_yan',
    quality: 2,
    attrs: [{ type: 'ATTACK', value: 80 }],
  },
  {
    id: 2,
    name: '凝霜',
    desc: '剑气凝霜，迟滞来敌。',
    icon: 'skill_ice',
    minIcon: 'tiny_skill_ice',
    quality: 3,
    attrs: [{ type: 'HP', value: 900 }],
  },
  {
    id: 3,
    name: '裂石',
    desc: '力透石心。',
    icon: 'skill_fist',
    minIcon: 'tiny_skill_fist',
    quality: 4,
    attrs: [{ type: 'CRIT_DAMAGE', value: 0.1 }],
  },
]);
