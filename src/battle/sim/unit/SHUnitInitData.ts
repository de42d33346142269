import type { BattleMAInfoVo, DartsInfo } from '../data/BattleInitInfo';
import type { BattleUnitType } from '../data/BattleUnitType';

/** The data from which a unit is built. */
export interface SHUnitInitData {
  baseId: string | number | null;
  modelId: string | number;
  weapon: string | null;
  initIds?: readonly string[];
  firstSkillIds?: readonly string[];
  skillIds?: readonly string[];
  passiveIds?: readonly string[];
  values: Readonly<Record<string, number>>;
  fightScore: number;
  type: BattleUnitType;
  angerSkillId?: string;
  battleMaInfos?: BattleMAInfoVo[];
  dartsInfos?: DartsInfo[];
  /** ms before a monster starts to act. */
  delay?: number;
}
