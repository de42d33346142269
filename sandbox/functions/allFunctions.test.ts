import { expect, test } from 'vitest';
import { allFunctions, childrenOf } from './allFunctions';
import { OPENINGS } from './levels';
import type { SampleFunction } from './ui';

/** The windows of these boxes hold whole activities, each of which is news by itself. */
const MIXED_BOXES = ['WELFARE_BOX', 'TIMED_GIFT_BOX'];
/** Further ways into a function that has an entry of its own. */
const SECOND_ENTRIES = ['FUND_LIST', 'ADVERTISMENT_CARD'];

/** A box opens with the first of its children. */
function openingLevel(shown: SampleFunction): number {
  const children = allFunctions.filter(({ id }) => childrenOf(shown).includes(id));
  return shown.level ?? (children.length > 0 ? Math.min(...children.map(openingLevel)) : 1);
}

test('no level opens two functions: two entries of the menus, or one beside a listed or celebrated function', () => {
  const entries = allFunctions.filter(
    ({ id, type, box = '', unlock }) =>
      (type || unlock || MIXED_BOXES.includes(box)) && !MIXED_BOXES.includes(id) && !SECOND_ENTRIES.includes(id),
  );
  const byLevel = new Map(Object.entries(OPENINGS).map(([level, id]) => [Number(level), new Set<string>([id])]));
  for (const entry of entries) {
    const level = openingLevel(entry);
    if (level > 1) byLevel.set(level, (byLevel.get(level) ?? new Set()).add(entry.id));
  }
  expect([...byLevel].map(([level, ids]) => [level, ...ids]).filter(([, ...ids]) => ids.length > 1)).toEqual([]);
});
