import { loadOwned } from '../loadOwned';
import { CLOSED, closedFunctions } from './closedFunctions';
import { conditionOf, type SampleFunction } from './ui';

const byId = new Map<string, SampleFunction>();
const owned = await loadOwned<{ default: SampleFunction[] }>('functions');
for (const declared of owned.flatMap((module) => module.default)) {
  if (byId.has(declared.id)) throw new Error(`Two functions.ts declare ${declared.id}`);
  byId.set(declared.id, declared);
}
for (const closed of closedFunctions) {
  if (!byId.has(closed.id)) byId.set(closed.id, { ...closed, condition: CLOSED });
}

/** What every `tables/<owner>/functions.ts` declares, and then the closed ones that nobody has declared. */
export const allFunctions: readonly SampleFunction[] = [...byId.values()];

/** For the rows of other tables that open together with a function, so that its level is written once. */
export function openingConditionOf(id: string): string {
  const declared = byId.get(id);
  if (!declared) throw new Error(`No functions.ts declares ${id}`);
  return conditionOf(declared);
}

/** The medallion of a function. */
export function iconOf({ id, emblem }: SampleFunction): string {
  return `menu_${emblem ?? id.toLowerCase()}`;
}

export function childrenOf(box: SampleFunction): string[] {
  const joined = allFunctions.filter((each) => each.box === box.id).sort((a, b) => sortOf(a) - sortOf(b));
  return [...new Set([...(box.storageBoxData ?? []), ...joined.map((each) => each.id)])];
}

export function sortOf({ sort }: SampleFunction): number {
  return sort ?? 100;
}
