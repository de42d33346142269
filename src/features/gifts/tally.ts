import type { Id } from '#framework/Commands';
import type { Counts } from './records';

// Lists and maps of a content may be absent, and their ids are numbers or texts.

export function hasId(ids: readonly Id[] | undefined, id: Id): boolean {
  return !!ids?.some((each) => `${each}` === `${id}`);
}

export function withIds(ids: readonly Id[] | undefined, ...more: readonly Id[]): Id[] {
  return [...(ids ?? []), ...more.filter((id) => !hasId(ids, id))];
}

export function counted(counts: Counts | undefined, id: Id, times: number): Counts {
  return { ...counts, [id]: (counts?.[id] ?? 0) + times };
}
