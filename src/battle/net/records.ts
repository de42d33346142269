import type { BattleMAInfoVo } from '../sim/data/BattleInitInfo';

/** What a player may know of an enemy before the battle. */
export interface MonsterLineup {
  fighterModelInfo: { name?: string; fight: number; modelId: string | number; roleId?: string | number };
  maInfoVos?: BattleMAInfoVo[] | null;
  specialSkillIds?: string[] | null;
}
