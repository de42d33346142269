import { loadOwned } from '../loadOwned';
import { conditionOf, type SampleFunction } from './ui';

const byId = new Map<string, SampleFunction>();
const owned = await loadOwned<{ default: SampleFunction[] }>('functions');
for (const declared of owned.flatMap((module) => module.default)) {
  if (byId.has(declared.id)) throw new Error(`Two functions.ts declare ${declared.id}`);
  byId.set(declared.id, declared);
}

/** What every `tables/<owner>/functions.ts` declares. */
export const allFunctions: readonly SampleFunction[] = [...byId.values()];

export function functionOf(id: string): SampleFunction {
  const declared = byId.get(id);
  if (!declared) throw new Error(`No functions.ts declares ${id}`);
  return declared;
}

/** The condition of a function, for rows of other tables that open with it: so its level is written only once. */
export function openingConditionOf(id: string): string {
  return conditionOf(functionOf(id));
}

/** The medallion of a function; among the events on the left, in the colour of its group. */
export function iconOf({ id, emblem, type, sort = 0 }: SampleFunction): string {
  const group = type === 'LEFT_IN' ? `${Math.floor(sort / 100)}_` : '';
  return `menu_${group}${emblem ?? id.toLowerCase()}`;
}

export function childrenOf(box: SampleFunction): string[] {
  const joined = allFunctions.filter((each) => each.box === box.id).sort((a, b) => sortOf(a) - sortOf(b));
  return [...new Set([...(box.storageBoxData ?? []), ...joined.map((each) => each.id)])];
}

export function sortOf({ sort }: SampleFunction): number {
  return sort ?? 100;
}
