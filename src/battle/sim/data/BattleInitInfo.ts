import type { BattleUnitType } from './BattleUnitType';

/** The server's data for starting or repeating a battle. Lists may be missing. */
export interface BattleInitInfo {
  /** Name of the `BattleType`. */
  type: string;
  seed: number;
  attackerVo: BattleFighterVo;
  defendVo: BattleFighterVo;
  /** One entry for each fighter, in group battles. */
  attackerList?: BattleFighterVo[];
  defenderList?: BattleFighterVo[];
  /** The anger skills that the player released in the battle to be repeated. */
  angerManualInfos?: AngerManualInfo[];
}

/** One release of an anger skill. */
export interface AngerManualInfo {
  /** Battle time in ms. */
  manualTime: number;
  /** Number of the clock entry that was running. */
  gid: number;
  unitId: string;
}

/** One fighter with the units that fight for him. */
export interface BattleFighterVo {
  /** Begins with "A" for attackers. */
  id?: string | number;
  playerId?: number | string | null;
  monsterId?: unknown;
  attack?: boolean;
  units?: BattleUnitVo[];
  immortalInfos?: ImmortalInfo[];
  modelInfo?: { name?: string; icon?: number; roleId?: string | number; modelId?: string | number } | null;
  maDeployInfo?: unknown;
}

/** An immortal. She isn't a unit, but gives her passives to a fighter. */
export interface ImmortalInfo {
  /** Begins with "A" for attackers. */
  id: string | number;
  immortalId?: number;
  passiveIds?: (string | number)[];
}

export interface BattleUnitVo {
  id: string;
  unitModelInfo: UnitModelInfo;
  /** Attributes by name. */
  values?: Record<string, number>;
  /** Like `values`. If an attribute is in both, this one is used. */
  rates?: Record<string, number>;
  skillIds?: string[];
  passiveIds?: string[];
  initEffectIds?: string[];
  battleMAInfoVos?: BattleMAInfoVo[];
  dartsInfos?: DartsInfo[];
  angerSkillId?: string;
  buffIds?: string[];
  state?: number;
  position?: number;
  /** The scene writes the position of the main unit here. */
  point?: { x: number; y: number } | null;
}

export interface UnitModelInfo {
  baseId: string | number;
  /** Model id. */
  model: string | number;
  fight: number;
  unitType: BattleUnitType;
  level?: number;
  wingSkinId?: number;
}

/** A martial art that a unit uses in the battle. */
export interface BattleMAInfoVo {
  slotId: number;
  /** Id of the martial art. */
  baseId: string | number;
  skillIds?: string[];
  initIds?: string[];
  passiveIds?: string[];
  id?: number;
  type?: string;
  star?: number;
  level?: number;
  skillId?: string;
  zhaoshiId?: number;
  zhaoshiQuality?: number;
  addWeightPercent?: number;
  /** Element values by element name. */
  attrs?: Record<string, number>;
  gemstoneStyleBaseId?: number;
  gemstoneStyleLevel?: number;
  gemstoneInfos?: { lv: number }[];
  gemstonePassiveIds?: string[];
  campId?: number;
  campLevel?: number;
}

/** A hidden weapon of a unit. */
export interface DartsInfo {
  slot: number;
  baseId: string | number;
  skillId: string;
  passiveIds?: string[];
  initIds?: string[];
  /** The chance that it is used when it is ready. */
  pro: number;
  conditionId?: string;
}
