import { type NameOf, names } from '../../sim/data/names';

/** Pops of one group stack over each other. */
export enum BattlePopType {
  normal,
  crit,
  addHp,
  shield,
  additional,
  state,
  cornermark,
}

/** A broken skill, a dodge, a block, a new shield, a stun, broken armour. */
export const PopStateType = names('BREAK', 'DODGE', 'GeDang', 'HuDun', 'XuanYun', 'YiShang');
export type PopStateType = NameOf<typeof PopStateType>;
