import { SHBuffComp } from '../buff/SHBuffComp';
import { SHEventType } from '../core/SHEventType';
import type { SHSceneTimer } from '../core/SHSceneTimer';
import type { SHComponentClass } from '../core/SNode';
import { simLog } from '../core/simLog';
import { onSimReset } from '../core/simReset';
import type { BattleUnitVo } from '../data/BattleInitInfo';
import { BattleUnitType } from '../data/BattleUnitType';
import { UnitState } from '../data/UnitState';
import { SHPassiveComp } from '../passive/SHPassiveComp';
import type { SHBattleScene } from '../scene/SHBattleScene';
import { SHSkillComp } from '../skill/SHSkillComp';
import { SHAttrComp } from './SHAttrComp';
import type { SHFighter } from './SHFighter';
import { SHFormulaComp } from './SHFormulaComp';
import type { SHHatredComp } from './SHHatredComp';
import { SHMainRole1vNHatredComp } from './SHMainRole1vNHatredComp';
import { SHMainRoleHatredComp } from './SHMainRoleHatredComp';
import { SHMonsterHatredComp } from './SHMonsterHatredComp';
import { SHMoveComp } from './SHMoveComp';
import { SHMpRestoreComp } from './SHMpRestoreComp';
import { SHPartnerHatredComp } from './SHPartnerHatredComp';
import { SHPetHatredComp } from './SHPetHatredComp';
import { SHStateComp } from './SHStateComp';
import { SHUnit } from './SHUnit';
import type { SHUnitInitData } from './SHUnitInitData';

interface Role {
  ai: SHComponentClass<SHHatredComp>;
  restoresMp: boolean;
  states: readonly UnitState[];
}

const MONSTER: Role = { ai: SHMonsterHatredComp, restoresMp: true, states: [] };
/** States of companions and pets: they can't be selected or hurt, and they cast without moving. */
const FOLLOWER = [UnitState.UN_SELECT, UnitState.IMMOBI_DAMAGE, UnitState.BIG_BOSS];

const ROLES: Partial<Record<BattleUnitType, Role>> = {
  MONSTER,
  MONSTER_BOSS: MONSTER,
  BOSS: MONSTER,
  PLAYER: { ai: SHMainRoleHatredComp, restoresMp: true, states: [] },
  PARTNER: { ai: SHPartnerHatredComp, restoresMp: false, states: FOLLOWER },
  PET: { ai: SHPetHatredComp, restoresMp: false, states: FOLLOWER },
};

/** Components that a reused unit may still have from its last battle. */
const ROLE_COMPONENTS = [
  SHMonsterHatredComp,
  SHPartnerHatredComp,
  SHPetHatredComp,
  SHMainRoleHatredComp,
  SHMainRole1vNHatredComp,
  SHMpRestoreComp,
];

/** The units of both sides, in the order of their creation. */
export class SHUnitMgr {
  private static idx = 0;
  static {
    onSimReset(() => {
      SHUnitMgr.idx = 0;
    });
  }

  attackMainUnit: SHUnit | null = null;
  petUnit: SHUnit | null = null;
  partner: SHUnit | null = null;
  private scene!: SHBattleScene;
  private attackers: SHUnit[] = [];
  private defenders: SHUnit[] = [];

  /** The next number for the id of a unit without one from the server. */
  static getIdx(): number {
    return ++SHUnitMgr.idx;
  }

  init(scene: SHBattleScene): void {
    this.scene = scene;
  }

  get attackUnits(): readonly SHUnit[] {
    return this.attackers;
  }

  get defenceUnits(): readonly SHUnit[] {
    return this.defenders;
  }

  /** Returns a new list with first the attackers and then the defenders. */
  get unitinfos(): SHUnit[] {
    return [...this.attackers, ...this.defenders];
  }

  /** The attacking player unit. */
  get mainRole(): SHUnit | null {
    return this.attackMainUnit;
  }

  get pool(): SHBattleScene['pool'] {
    return this.scene.pool;
  }

  get timer(): SHSceneTimer {
    return this.scene.timer;
  }

  forEach(visit: (unit: SHUnit) => void): void {
    this.unitinfos.forEach(visit);
  }

  createUnit(build: SHUnitInitData, isAttack: boolean, id?: string, fighter: SHFighter | null = null): SHUnit {
    const unitId = id || `${isAttack ? 'A' : 'D'}:${SHUnitMgr.getIdx()}`;
    const unit = this.pool.get(SHUnit, unitId, build, isAttack, fighter);
    unit.attrs = unit.addComponent(SHAttrComp);
    unit.attrs.init();
    unit.formula = unit.addComponent(SHFormulaComp);
    unit.moves = unit.addComponent(SHMoveComp);
    unit.states = unit.addComponent(SHStateComp);
    unit.passives = unit.addComponent(SHPassiveComp);
    unit.buffs = unit.addComponent(SHBuffComp);
    unit.buffs.init();
    this.giveRole(unit);
    unit.skills = unit.addComponent(SHSkillComp);
    unit.skills.initSkill();
    (isAttack ? this.attackers : this.defenders).push(unit);
    if (isAttack) this.note(unit);
    return unit;
  }

  /** Creates a unit from the server's record. */
  convertUnit(vo: BattleUnitVo, isAttack: boolean, id?: string, fighter: SHFighter | null = null): SHUnit {
    const { unitModelInfo } = vo;
    const infos = [...(vo.battleMAInfoVos ?? [])].sort((a, b) => a.slotId - b.slotId);
    const build: SHUnitInitData = {
      initIds: vo.initEffectIds,
      firstSkillIds: infos.flatMap((info) => info.skillIds ?? []),
      values: { ...vo.values, ...vo.rates },
      skillIds: vo.skillIds,
      passiveIds: vo.passiveIds,
      baseId: unitModelInfo.baseId,
      modelId: unitModelInfo.model,
      fightScore: unitModelInfo.fight,
      type: unitModelInfo.unitType,
      weapon: '',
      angerSkillId: vo.angerSkillId,
      battleMaInfos: vo.battleMAInfoVos,
      dartsInfos: vo.dartsInfos,
    };
    return this.createUnit(build, isAttack, id, fighter);
  }

  /** Searches ids that begin with "A" among the attackers. */
  getUnitById(id: string | null | undefined): SHUnit | null {
    if (!id) return null;
    // A loop creates no objects, which matters as each unit calls this in each step.
    for (const unit of this.listOf(id)) if (unit.id === id) return unit;
    return null;
  }

  removeUnit(id: string): void {
    const units = this.listOf(id);
    const at = units.findIndex((unit) => unit.id === id);
    if (at >= 0) units.splice(at, 1)[0]?.recover();
  }

  /** Called when a death was reported. */
  onDie(id: string | null): void {
    const unit = this.scene.battleMode.canMove ? this.getUnitById(id) : null;
    if (unit && this.leavesWhenDead(unit)) this.onDieRecover(unit);
  }

  /** True where units walk. Players stay on the field. */
  leavesWhenDead(unit: SHUnit): boolean {
    return this.scene.battleMode.canMove && unit.data.type !== BattleUnitType.PLAYER;
  }

  onDieRecover(unit: SHUnit): void {
    if (!unit.isDie()) {
      simLog.error('不回收', unit.id);
      return;
    }
    const at = this.defenders.indexOf(unit);
    if (at >= 0) this.defenders.splice(at, 1);
    unit.recover();
    // Otherwise an endless battle would keep the data of all its former monsters.
    this.scene.pitySystem.forget(unit.id);
    this.scene.event(SHEventType.REMOVE_UNIT);
  }

  /** Returns all units to the pool, the last one first, so that the next battle gets them in the same order. */
  clearAll(): void {
    const units = [...this.defenders.reverse(), ...this.attackers.reverse()];
    this.dropUnits();
    for (const unit of units) unit.recover();
  }

  disposeObj(): void {
    const units = this.unitinfos;
    this.dropUnits();
    for (const unit of units) unit.recover();
  }

  private dropUnits(): void {
    this.attackers = [];
    this.defenders = [];
    // Pets take `petUnit` as their target, so that of the last battle would influence the next one.
    this.attackMainUnit = this.petUnit = this.partner = null;
  }

  private listOf(id: string): SHUnit[] {
    return `${id}`.startsWith('A') ? this.attackers : this.defenders;
  }

  private giveRole(unit: SHUnit): void {
    for (const cls of ROLE_COMPONENTS) unit.removeComponent(cls);
    unit.ai = null;
    const role = ROLES[unit.data.type];
    if (!role) {
      simLog.error('不支持的单位类型', unit.data.type);
      return;
    }
    const addAi = (): void => {
      unit.ai = unit.addComponent(role.ai);
    };
    // This order decides that of the clock: a monster's AI runs before its MP, and a player's after it.
    const isPlayer = unit.data.type === BattleUnitType.PLAYER;
    if (!isPlayer) addAi();
    if (role.restoresMp) unit.addComponent(SHMpRestoreComp).init();
    if (isPlayer) addAi();
    for (const state of role.states) unit.addUnitState(state);
  }

  private note(unit: SHUnit): void {
    const { type } = unit.data;
    if (type === BattleUnitType.PLAYER) this.attackMainUnit = unit;
    else if (type === BattleUnitType.PET) this.petUnit = unit;
    else if (type === BattleUnitType.PARTNER) this.partner = unit;
  }
}
