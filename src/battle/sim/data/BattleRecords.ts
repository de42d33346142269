import type { AngerManualInfo, BattleFighterVo, BattleInitInfo, BattleMAInfoVo } from './BattleInitInfo';
import type { BuffAlterType, PassiveAlterType, SHMoveType } from './BattleReportType';
import type { BattleUnitType } from './BattleUnitType';

/** The actual changes by attribute name. */
export type AttrChange = Record<string, number>;
/** The actual changes by unit id. */
export type UnitAttrChange = Record<string, AttrChange>;

interface RecordBase<Type extends string> {
  type: Type;
  /** Id of the unit that the record is about. Null if it is about the scene. */
  owner: string | null;
  /** Battle time in ms. */
  time: number;
  /** Time of the battle's clock, set when the record leaves the simulation. */
  realtime?: number;
  battleType?: string;
}

interface Place {
  pointX: number;
  pointY: number;
}

/** Records caused by this one, which are played after it. */
interface Nested {
  valueReports: BattleRecord[] | null;
}

/** Reused for each move of its unit, so copy it to keep it. */
export interface MoveRecord extends RecordBase<'MOVE'>, Place {
  face: boolean;
  costTime: number;
}

export interface SkillSprintRecord extends RecordBase<'SKILL_SPRINT'>, Place {
  face: boolean;
  costTime: number;
}

export interface SkillMoveRecord extends RecordBase<'SKILL_MOVE'>, Place {
  face: boolean;
  costTime: number;
  moveType: SHMoveType;
}

export interface SkillSingRecord extends RecordBase<'SKILL_SING'>, Place {
  skillId: string;
  /** The caster's MP and anger after paying for the skill. */
  mp: number;
  anger: number;
  face: boolean;
  moveTime: number;
  skillTargets?: string[];
}

export interface SkillReleaseRecord extends RecordBase<'SKILL_RELEASE'> {
  skillId: string;
}

export interface SkillEffectTarget {
  owner: string;
  /** The target's state bits without DEATH. */
  curState: number;
  mp: number;
  values: null;
}

export interface SkillEffectRecord extends RecordBase<'SKILL_EFFECT'> {
  skillId: string;
  mp: number;
  /** Missing if nobody was hit. */
  targets?: SkillEffectTarget[];
}

/** The data of a unit from which the presentation creates its actor. */
export interface UnitReport {
  id: string;
  isAttack: boolean;
  data: UnitDataReport;
}

export interface UnitDataReport {
  modelId: string | number;
  baseId: string | number | null;
  weapon: string | null;
  state: number;
  attr: Record<string, number>;
  skillIds: string[];
  type: BattleUnitType;
  initPoint: [number, number];
  isBoss: boolean;
  battleMAInfoVos: BattleMAInfoVo[];
}

export interface GenerateMonsterRecord extends RecordBase<'GENERATE_MONSTER'> {
  units: UnitReport[];
}

export interface UpdateMainRoleRecord extends RecordBase<'UPDATE_MAINROLE'> {
  unit: UnitReport;
}

export interface DamageRecord extends RecordBase<'Damage'>, Nested {
  castId: string;
  effectId: string | number;
  /** `DamageState` bits. */
  state: number;
  id2AttrChange: UnitAttrChange | null;
  /** True if the target was dodging. */
  dodge: boolean;
  /** The damage of a hidden weapon that the target's dodge has prevented. */
  derateDamage: number;
}

export interface BonusDamageRecord extends RecordBase<'BONUS_DAMAGE'>, Nested {
  attrChange: AttrChange | undefined;
}

export interface ElementDamageRecord extends RecordBase<'ELEMENT_DAMAGE'>, Nested {
  casterId: string;
  elementDamage: Record<string, number>;
  attrChange: AttrChange;
}

export interface EffectRecord extends RecordBase<'EFFECT'>, Nested {
  effectId: string | number;
  id2AttrChange: UnitAttrChange;
}

export interface BuffRecord extends RecordBase<'BUFF'>, Nested {
  casterId?: string;
  buffId: string | number;
  alterType: BuffAlterType;
  attrChange: AttrChange | null;
  /** One `UnitState` each, or 0 for none. */
  addState: number;
  removeState: number;
  layer?: number;
}

export interface PassiveRecord extends RecordBase<'PASSIVE'>, Nested {
  passiveId: string | number;
  altertType: PassiveAlterType;
  id2AttrChange: UnitAttrChange | null;
  /** Id of the immortal that gave the passive. */
  originId?: string | number | null;
}

export interface DodgeRecord extends RecordBase<'DODGE'>, Nested, Place {
  passiveId: string | number;
  id2AttrChange: null;
  moveTime: number;
  altertType: PassiveAlterType;
  originId?: string | number | null;
}

export interface QingGongRecord extends RecordBase<'QING_GONG'> {
  passiveId: string | number;
}

export interface TimeRecoverRecord extends RecordBase<'TIME_RECOVER'> {
  attrChange: AttrChange;
}

export interface InitRecord extends RecordBase<'INIT'> {
  initEffectId: string | number | null;
  attrChange: UnitAttrChange | null;
}

export interface AddAttrsRecord extends RecordBase<'ADD_ATTRS'> {
  initEffectId: string | number | null;
  attrChange: AttrChange | undefined;
}

export interface ValueRecord extends RecordBase<'VALUE_REPORT'>, Nested {
  attrChange: AttrChange | undefined;
}

export interface DeathRecord extends RecordBase<'DEATH'> {
  hp?: number;
}

export interface ReviveRecord extends RecordBase<'REVIVE'> {
  hp: number;
  unit: UnitReport;
}

export interface SkillCdReduceRecord extends RecordBase<'SKILL_CD_REDUCE'> {
  /** Id of a skill or a dodge passive. */
  skillId: string | number;
  lastTime: number;
}

export interface ChangeSkillCdRecord extends RecordBase<'CHANGE_SKILL_CD'> {
  skillId: string;
  cd: number;
}

export interface SummonRecord extends RecordBase<'SUMMON'> {
  units: UnitReport[];
  fighterVo: BattleFighterVo;
}

export interface JoinSceneRecord extends RecordBase<'JOIN_SCENE'> {
  fighterVo: BattleFighterVo;
}

export interface ExitSceneRecord extends RecordBase<'EXIT_SCENE'> {
  playerId: unknown;
}

export interface BossHpRecord extends RecordBase<'BOSS_HP'> {
  hp: number;
}

export interface EndRecord extends RecordBase<'END'> {
  /** Name of the `BattleResult`. */
  result: string;
  uploadVo: BattleUploadVo | null;
}

/** One event of a battle, as it is reported by the simulation and stored by the server. */
export type BattleRecord =
  | MoveRecord
  | RecordBase<'SKILL_AVOIDT'>
  | SkillSprintRecord
  | SkillMoveRecord
  | SkillSingRecord
  | SkillReleaseRecord
  | SkillEffectRecord
  | GenerateMonsterRecord
  | UpdateMainRoleRecord
  | DamageRecord
  | BonusDamageRecord
  | ElementDamageRecord
  | EffectRecord
  | BuffRecord
  | PassiveRecord
  | DodgeRecord
  | QingGongRecord
  | RecordBase<'BE_BREAK_SKILL'>
  | TimeRecoverRecord
  | InitRecord
  | AddAttrsRecord
  | ValueRecord
  | DeathRecord
  | ReviveRecord
  | SkillCdReduceRecord
  | ChangeSkillCdRecord
  | SummonRecord
  | JoinSceneRecord
  | ExitSceneRecord
  | BossHpRecord
  | EndRecord;

/** The result of a simulated battle for the server's check. */
export interface BattleUploadVo {
  type: string;
  battleResult: string;
  attackerUploadVo: FighterUploadVo | null;
  defenderUploadVo: FighterUploadVo | null;
  costTime: number;
  angerManualInfos: AngerManualInfo[];
  /** One entry for each fighter, in group battles. */
  attackerUploadVos: FighterUploadVo[];
  defenderUploadVos: FighterUploadVo[];
}

export interface FighterUploadVo {
  unitUploadVos: BattleUnitUploadVo[];
  maUploadVos: BattleMAUploadVo[];
}

export interface BattleUnitUploadVo {
  _cls_: 'battle.model.upload.BattleUnitUploadVo';
  id: string;
  curHp: number;
  damage: number;
  endureDamage: number;
  recover: number;
  unitType: BattleUnitType;
  point: { _cls_: 'battle.model.upload.BattlePoint'; x: number; y: number };
  dodgeBodyTimes: number;
  breakSkillTimes: number;
  curMp: number;
  curAnger: number;
  normalDamage: number;
  normalTimes: number;
  normalActionMills: number;
}

export interface BattleMAUploadVo {
  _cls_: 'battle.model.upload.BattleMAUploadVo';
  maId: string | number;
  damage: number;
  recover: number;
  breakSkillTimes: number;
  dodgeTimes: number;
  useSkillTimes: number;
  actionMills: number;
}

/** A finished battle. */
export interface BattleRecordVo {
  battleReportAddress: string | null;
  battleInitInfo: BattleInitInfo | null;
  battleResult: string | null;
  allReports: BattleRecord[] | null;
  attackRecorder: FighterUploadVo | null;
  defendRecorder: FighterUploadVo | null;
  costTime: number;
}

/** The units at the beginning of the idle battle. */
export interface IdleInitRecord {
  mainRole: UnitReport | null;
  pet: UnitReport | null;
  partner: UnitReport | null;
}
