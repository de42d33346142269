import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipSuitConfigLO } from '#tables/martialArts/MartialArtsEquipSuitConfigLO';
import { numbered } from './equips';

const attr = (type: string, value: number) => ({ type, value });

export default rows(
  MartialArtsEquipSuitConfigLO,
  numbered([
    { suit: 1, name: '两仪圆融', num: 2, fixedValues: [attr('HP', 600)] },
    { suit: 1, name: '两仪圆融', num: 4, fixedValuesRate: [attr('HP', 0.08), attr('DEFEND', 0.08)] },
    { suit: 2, name: '游龙真意', num: 2, fixedValues: [attr('ATTACK', 90), attr('DEF_PEN', 0.02)] },
    { suit: 2, name: '游龙真意', num: 4, fixedValuesRate: [attr('ATTACK', 0.1)] },
    { suit: 3, name: '秋山剑意', num: 2, fixedValues: [attr('CRITICAL', 0.03)] },
    {
      suit: 3,
      name: '秋山剑意',
      num: 4,
      fixedValues: [attr('CRIT_DAMAGE', 0.12)],
      fixedValuesRate: [attr('ATTACK', 0.06)],
    },
  ]),
);
