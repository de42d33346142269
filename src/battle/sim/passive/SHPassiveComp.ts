import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { SHEventType } from '../core/SHEventType';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import { SHUnitComp } from '../unit/SHUnitComp';
import { SHPassiveMgr } from './SHPassiveMgr';
import type { SHPassivePhase } from './SHPassivePhase';
import type { SHPassiveState } from './SHPassiveState';
import { SHPassiveType } from './SHPassiveType';
import { isSkillBound } from './skillBound';

const NOTHING: readonly SHPassiveState[] = [];

/** Martial arts whose passives work with all skills of the fighter. */
const FREE_ARTS: readonly string[] = ['XIN_FA', 'QING_GONG'];

/** The passives of one unit. The returned lists never change. */
export class SHPassiveComp extends SHUnitComp {
  /** The first dodge passive is kept separately, as the unit's AI runs it. */
  dodgePassive: SHPassiveState | null = null;
  dodgeAndCastBuffSelfPassive: SHPassiveState | null = null;
  /** When the unit's immortals last acted. */
  preImmortalExectTime = -100000;
  /** All passives that listen to the scene for this unit, including those of its skills. */
  readonly eventStates = new Set<SHPassiveState>();
  private _passives: SHPassiveState[] = [];
  private readonly _passiveMap = new Map<string, { times: number; passiveState: SHPassiveState | null }>();
  private readonly byPhase = new Map<SHPassivePhase, readonly SHPassiveState[]>();

  override onStart(): void {
    // Set before the passives are created, as they register with this component.
    this.owner.passives = this;
    this.empty();
    this.preImmortalExectTime = 0;
    this.addOwn();
    this.addOfMartialArts();
    this.dodgePassive = this.setApart(SHPassiveType.DODGE);
    this.dodgeAndCastBuffSelfPassive = this.setApart(SHPassiveType.DODGE_AND_CAST_BUFF_SELF);
    this._passives.sort((a, b) => b.priority - a.priority);
    this.byPhase.clear();
  }

  override onDisable(): void {
    this.empty();
  }

  /** Adds the passive at the end of the list, whatever its priority. */
  addPassive(passiveId: Id): SHPassiveState | null {
    return this.append(SHPassiveMgr.initPassiveState(this.owner, passiveId));
  }

  /** Adds one passive for any number of equal buffs. */
  addPassiveByBuff(passiveId: Id, buffId: Id): SHPassiveState | null {
    const key = `${passiveId}_${buffId}`;
    const known = this._passiveMap.get(key);
    if (known) {
      known.times++;
      return known.passiveState;
    }
    const passiveState = this.addPassive(passiveId);
    this._passiveMap.set(key, { times: 1, passiveState });
    return passiveState;
  }

  removePassiveByBuff(passiveId: Id, buffId: Id): SHPassiveState | null {
    const key = `${passiveId}_${buffId}`;
    const known = this._passiveMap.get(key);
    if (!known) return null;
    if (--known.times <= 0) {
      this._passiveMap.delete(key);
      if (known.passiveState) this.removePassiveState(known.passiveState);
    }
    return known.passiveState;
  }

  /** False if the unit didn't have it. */
  removePassive(state: SHPassiveState): boolean {
    const at = this._passives.indexOf(state);
    if (at < 0) return false;
    this._passives.splice(at, 1);
    this.byPhase.clear();
    return true;
  }

  removePassiveState(state: SHPassiveState): void {
    if (this.removePassive(state)) state.remove();
  }

  getPassiveState(phase: SHPassivePhase): readonly SHPassiveState[] {
    let states = this.byPhase.get(phase);
    if (!states) {
      states = this._passives.length > 0 ? this._passives.filter((state) => state.hasPhase(phase)) : NOTHING;
      this.byPhase.set(phase, states);
    }
    return states;
  }

  getPassiveStateByType(type: SHPassiveType): SHPassiveState[] {
    return this._passives.filter((state) => state.configLO.type === type);
  }

  getPassiveStateByEvent(type: SHEventType): readonly SHPassiveState[] {
    if (this._passives.length === 0) return NOTHING;
    return this._passives.filter((state) => state.definition.listens?.includes(type as never));
  }

  anyPassiveStateByType(type: SHPassiveType): SHPassiveState | undefined {
    return this._passives.find((state) => state.configLO.type === type);
  }

  private addOwn(): void {
    for (const id of this.owner.data.passiveIds) {
      const row = SHPassiveConfigLO.get(id);
      if (!row) simLog.error('SH:挂机战斗找不到被动技能配置：', id);
      else if (row.effectPlayer) this.owner.fighter?.playerUnit?.passives.addPassive(id);
      else this.addPassive(id);
    }
  }

  private addOfMartialArts(): void {
    for (const info of this.owner.data.battleSkillInfo) {
      const isFree = FREE_ARTS.includes(MartialArtsConfigLO.get(info.baseId)?.battleType ?? '');
      for (const id of info.passiveIds ?? []) {
        const row = SHPassiveConfigLO.get(id);
        if (!row) simLog.error('找不到被动技能配置：', id);
        if (!row || (!isFree && isSkillBound(row))) continue;
        const state = SHPassiveMgr.initPassiveState(this.owner, id, isFree ? null : info.baseId);
        if (state) state.maSkillInfo = info;
        this.append(state);
      }
    }
  }

  private append(state: SHPassiveState | null): SHPassiveState | null {
    if (!state) return null;
    this._passives.push(state);
    this.byPhase.clear();
    return state;
  }

  private setApart(type: SHPassiveType): SHPassiveState | null {
    const state = this.anyPassiveStateByType(type);
    if (!state) return null;
    this.removePassive(state);
    state.nextExectTime = 0;
    return state;
  }

  private empty(): void {
    for (const state of this.eventStates) state.dispose();
    this.eventStates.clear();
    this._passives = [];
    this._passiveMap.clear();
    this.byPhase.clear();
    this.dodgePassive = this.dodgeAndCastBuffSelfPassive = null;
  }
}
