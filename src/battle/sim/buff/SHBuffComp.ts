import { SHBattleContext } from '../core/SHBattleContext';
import { type Id, sameId } from '../core/sameId';
import { SHUnitComp } from '../unit/SHUnitComp';
import type { BuffCondition } from './BuffCondition';
import { SHBuffDispelType } from './SHBuffEffectType';
import { SHBuffMgr } from './SHBuffMgr';
import type { SHBuffState } from './SHBuffState';

/** The buffs and shields of one unit, in the order in which they were added. */
export class SHBuffComp extends SHUnitComp {
  readonly buffStateMap = new Map<number, SHBuffState>();
  /** What may refuse a new buff, by the uuid of the buff that brought it. */
  readonly buffConditions = new Map<string, BuffCondition>();
  /** What is left of each shield, and what it began with, by the uuid of its buff. */
  readonly buff2Shield = new Map<number, number>();
  readonly buff2MaxShield = new Map<number, number>();
  holyShield: number[] = [];
  /** Buffs that this unit gave for the length of its present skill. */
  followSkillBuffStates: SHBuffState[] = [];

  init(): void {
    this.buffStateMap.clear();
    this.buffConditions.clear();
    this.buff2Shield.clear();
    this.buff2MaxShield.clear();
    this.holyShield = [];
    this.followSkillBuffStates = [];
  }

  getBuffStateById(uuid: number): SHBuffState | null {
    return this.buffStateMap.get(uuid) ?? null;
  }

  getBuffByConfigId(id: Id): SHBuffState | null {
    return this.find((state) => sameId(state.configLO.id, id));
  }

  /** The first buff of that kind. */
  getBuffState(effectType: string): SHBuffState | null {
    return this.find((state) => state.configLO.effectType === effectType);
  }

  getBuffStateByDispelType(type: SHBuffDispelType): SHBuffState[] {
    return this.filter((state) => state.configLO.dispelType === type);
  }

  /** Each harmful buff counts once, whatever its layers. */
  getDebuffLayer(): number {
    return this.getBuffStateByDispelType(SHBuffDispelType.HARMFUL).length;
  }

  /** Sum of the layers; a buff without layers counts 1. */
  getBuffLayerByTag(tag: string): number {
    let layers = 0;
    for (const state of this.buffStateMap.values()) {
      if (state.configLO.tags?.includes(tag)) layers += state.layer ?? 1;
    }
    return layers;
  }

  hasBuffTag(tag: string): boolean {
    return this.find((state) => state.configLO.tags?.includes(tag) ?? false) !== null;
  }

  /** Despite its name: the oldest shield that still has its buff. */
  getRandomShieldBuffState(): SHBuffState | null {
    for (const uuid of this.buff2Shield.keys()) {
      const state = this.buffStateMap.get(uuid);
      if (state) return state;
    }
    return null;
  }

  addBuffCondition(key: string, condition: BuffCondition): void {
    this.buffConditions.set(key, condition);
  }

  removeBuffCondition(key: string): void {
    this.buffConditions.delete(key);
  }

  clearFollowSkillBuff(): void {
    if (this.followSkillBuffStates.length === 0) return;
    const states = this.followSkillBuffStates;
    this.followSkillBuffStates = [];
    for (const state of states) SHBuffMgr.removeBuff(state.target, state, new SHBattleContext(), null);
  }

  filter(test: (state: SHBuffState) => boolean): SHBuffState[] {
    const found: SHBuffState[] = [];
    for (const state of this.buffStateMap.values()) if (test(state)) found.push(state);
    return found;
  }

  private find(test: (state: SHBuffState) => boolean): SHBuffState | null {
    for (const state of this.buffStateMap.values()) if (test(state)) return state;
    return null;
  }
}
