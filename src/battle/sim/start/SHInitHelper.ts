import { LeafRegistry } from '../core/LeafRegistry';
import { simLog } from '../core/simLog';
import type { SHInitEffect } from './SHInitEffect';
import type { SHInitEffectType } from './SHInitEffectType';

/** One handler for each kind of start effect. */
export const initEffects = new LeafRegistry<SHInitEffect>('start effect');

/** A table of start effects by their type. */
// biome-ignore lint/suspicious/noExplicitAny: each effect decodes its own content
export type InitEffects = Partial<Record<SHInitEffectType, SHInitEffect<any>>>;

/** Finds the handler of a start effect. */
export class SHInitHelper {
  static getEffect(type: string): SHInitEffect | undefined {
    const effect = initEffects.get(type);
    if (!effect) simLog.error('SH:挂机初始化技能效果器找不到类型：', type);
    return effect;
  }
}
