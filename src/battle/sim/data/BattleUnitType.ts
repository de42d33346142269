import { type NameOf, names } from './names';

export const BattleUnitType = names('PLAYER', 'PARTNER', 'PET', 'DARTS', 'MONSTER', 'MONSTER_BOSS', 'BOSS');
export type BattleUnitType = NameOf<typeof BattleUnitType>;
