import { moduleSkill } from '#tables/battle/moduleSkill';
import type { ConfigDict } from '#tables/core/ConfigDict';
import type { SkillRow } from './rows/rowTypes';

/** The level of each skill, by its tag. */
export type SkillMap = ReadonlyMap<string, number>;
export type SkillLevels = SkillMap | ConfigDict<number> | undefined;

/** The highest level of each tag, in the order in which the tags first come up. */
export function mergeSkillMaps(sources: readonly SkillLevels[]): SkillMap {
  const merged = new Map<string, number>();
  const raise = (tag: string, level: number) => merged.set(tag, Math.max(merged.get(tag) ?? 0, level));
  for (const source of sources) {
    if (source && 'size' in source) for (const [tag, level] of source) raise(tag, level);
    else source?.forEach(raise);
  }
  return merged;
}

/** A skill without a row is passed over. */
export function skillRows(levels: SkillMap): SkillRow[] {
  return [...levels].flatMap(([tag, level]) => moduleSkill(tag, level) ?? []);
}
