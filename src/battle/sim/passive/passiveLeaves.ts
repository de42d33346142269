import { LeafRegistry } from '../core/LeafRegistry';
import type { BattleRecord } from '../data/BattleRecords';
import type { PassiveDefinition } from './PassiveDefinition';
import type { SHPassiveCondition } from './SHPassiveCondition';
import type { SHPassiveEffectType } from './SHPassiveEffectType';
import type { SHPassiveRun } from './SHPassiveRun';
import type { SHPassiveType } from './SHPassiveType';

/** Runs the effect of a passive. Null if it found nothing to do, so that the passive doesn't count as used. */
export type PassiveExecutor = (run: SHPassiveRun) => BattleRecord | null;

export type PassiveCondition = (run: SHPassiveRun) => boolean;

export const passiveDefinitions = new LeafRegistry<PassiveDefinition>('passive');
export const passiveConditions = new LeafRegistry<PassiveCondition>('passive condition');
export const passiveExecutors = new LeafRegistry<PassiveExecutor>('passive effect');

export type PassiveDefinitions = Partial<Record<SHPassiveType, PassiveDefinition>>;
export type PassiveConditions = Partial<Record<SHPassiveCondition, PassiveCondition>>;
export type PassiveExecutors = Partial<Record<SHPassiveEffectType, PassiveExecutor>>;
