import { type NameOf, names } from '../../sim/data/names';

/** The kinds of numbers and words. Those of one kind are stacked. */
export enum BattlePopType {
  normal,
  crit,
  addHp,
  shield,
  additional,
  state,
  cornermark,
}

/** The words: interrupted, dodge, block, new shield, stun, and broken armour. */
export const PopStateType = names('BREAK', 'DODGE', 'GeDang', 'HuDun', 'XuanYun', 'YiShang');
export type PopStateType = NameOf<typeof PopStateType>;
