import { isSameId } from './isSameId';
import type { Id } from './requests/Commands';

// Maps and lists of counts in server records. They may be missing, and their ids are numbers or texts.

export type Counts = Record<Id, number>;

export function hasId(ids: readonly Id[] | undefined, id: Id): boolean {
  return !!ids?.some((each) => isSameId(each, id));
}

export function withIds(ids: readonly Id[] | undefined, ...more: readonly Id[]): Id[] {
  return [...(ids ?? []), ...more.filter((id) => !hasId(ids, id))];
}

export function counted(counts: Counts | undefined, id: Id, times: number): Counts {
  return { ...counts, [id]: (counts?.[id] ?? 0) + times };
}
