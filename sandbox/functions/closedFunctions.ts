import { type SampleFunction, ui } from './ui';

/** The condition that never holds. */
export const CLOSED = 'CLOSED';

const closed = (id: string, title: string, emblem?: string) => ui(id, title, { emblem });

/**
 * Functions that a layout or another table names. Each counts only while no `functions.ts` declares its id: it has
 * a title and an icon, stands in no menu, and says "敬请期待".
 */
export const closedFunctions: readonly SampleFunction[] = [
  // The bottom bar
  closed('SLG', '江湖', 'treasure-map'),
];
