import { LeafRegistry } from '../core/LeafRegistry';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import type { SkillEffectRow } from '../data/rows';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import type { SHSkillEffectType } from './SHSkillEffectType';

export interface HitResult {
  /** False skips the skill's further effects on this target in this damage section. */
  hit: boolean;
  valueReport: BattleRecord | null;
}

export const MISS: HitResult = Object.freeze({ hit: false, valueReport: null });

/** An effect of a skill on one target. Each object belongs to one skill, and keeps only what it read from its row. */
export abstract class SHSkillEffect {
  owner!: SHUnit;
  battleScene!: SHBattleScene;
  active = true;

  init(owner: SHUnit, row: SkillEffectRow, maSkillInfo: BattleMAInfoVo | null): void {
    this.owner = owner;
    this.battleScene = owner.battleScene;
    this.onInit(row.content, maSkillInfo);
  }

  onInit(_content: string, _maSkillInfo: BattleMAInfoVo | null): void {}

  abstract exec(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult;
}

export const skillEffects = new LeafRegistry<new () => SHSkillEffect>('skill effect');

export type SkillEffects = Partial<Record<SHSkillEffectType, new () => SHSkillEffect>>;
