import type { BattleUnitType } from './BattleUnitType';

/** What the server sends to start or repeat a battle. Lists may be absent. */
export interface BattleInitInfo {
  /** Name of the `BattleType`. */
  type: string;
  seed: number;
  attackerVo: BattleFighterVo;
  defendVo: BattleFighterVo;
  /** One record a fighter, in battles of many against many. */
  attackerList?: BattleFighterVo[];
  defenderList?: BattleFighterVo[];
  /** Anger skills released in the battle that is to be repeated. */
  angerManualInfos?: AngerManualInfo[];
}

/** One release of an anger skill. */
export interface AngerManualInfo {
  /** Battle time in ms. */
  manualTime: number;
  /** Number of the clock entry that ran. */
  gid: number;
  unitId: string;
}

/** One fighter with the units that fight for it. */
export interface BattleFighterVo {
  /** Begins with "A" on the attacking side. */
  id?: string | number;
  playerId?: number | string | null;
  monsterId?: unknown;
  attack?: boolean;
  units?: BattleUnitVo[];
  immortalInfos?: ImmortalInfo[];
  modelInfo?: { name?: string; icon?: number; roleId?: string | number; modelId?: string | number } | null;
  maDeployInfo?: unknown;
}

/** An immortal lends her passives to a fighter; she is no unit. */
export interface ImmortalInfo {
  /** Begins with "A" on the attacking side. */
  id: string | number;
  immortalId?: number;
  passiveIds?: (string | number)[];
}

export interface BattleUnitVo {
  id: string;
  unitModelInfo: UnitModelInfo;
  /** Attributes by name. */
  values?: Record<string, number>;
  /** As `values`, and stronger. */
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
  /** The scene writes the main unit's place here. */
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

/** One martial art that a unit brings into battle. */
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

/** One hidden weapon of a unit. */
export interface DartsInfo {
  slot: number;
  baseId: string | number;
  skillId: string;
  passiveIds?: string[];
  initIds?: string[];
  /** Chance to be used when it is ready. */
  pro: number;
  conditionId?: string;
}
