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
  /** The handlers that can refuse new buffs, by the uuid of their own buff. */
  readonly buffConditions = new Map<string, BuffCondition>();
  /** The remaining and the initial strength of each shield, by the uuid of its buff. */
  readonly buff2Shield = new Map<number, number>();
  readonly buff2MaxShield = new Map<number, number>();
  holyShield: number[] = [];
  /** The buffs that this unit gave for the duration of its present skill. */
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

  /** The first buff of this kind. */
  getBuffState(effectType: string): SHBuffState | null {
    return this.find((state) => state.configLO.effectType === effectType);
  }

  getBuffStateByDispelType(type: SHBuffDispelType): SHBuffState[] {
    return this.filter((state) => state.configLO.dispelType === type);
  }

  /** Counts the harmful buffs. Layers of one buff don't count separately. */
  getDebuffLayer(): number {
    return this.getBuffStateByDispelType(SHBuffDispelType.HARMFUL).length;
  }

  /** Sum of the layers of all buffs with this tag. A buff without layers counts as 1. */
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

  /** Despite its name, this returns the oldest shield that still has its buff. */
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
