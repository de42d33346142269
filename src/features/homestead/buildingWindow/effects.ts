import type { AttrChange } from '#model/attribute/attrChanges';
import type { InstallationLevelConfig } from '../buildings/InstallationLevelConfig';

type Level = InstallationLevelConfig | undefined;

/** What a building does at two of its levels, by the places in their rows; given one level, what it does there. */
export function effectChanges(now: Level, next?: Level): AttrChange[] {
  const before = now?.curEffects ?? [];
  if (!now || !next)
    return ((now ?? next)?.curEffects ?? []).map(({ value, ...effect }) => ({ ...effect, now: value }));
  return (next.curEffects ?? []).map(({ value, ...effect }, at) => ({
    ...effect,
    now: before[at]?.value ?? '0',
    next: value,
  }));
}
