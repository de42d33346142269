import { circlingGroups, type Sources, wayBetween } from './cycleProblems';

/**
 * Features that still import each other in a circle. Add none: what both sides need moves to a leaf file. A circle that
 * has been broken is taken off the list.
 */
export const KNOWN_CIRCLES = ['chat, notice', 'martialArts, martialArtsEquip', 'homestead, pet'];

/** Circles of imports that lead from one feature into another and back, and known circles that no longer exist. */
export function circlesAcross(files: Sources, known: readonly string[]): string[] {
  const found = new Map<string, string>();
  for (const group of circlingGroups(files)) {
    const [start = ''] = group;
    const other = [...group].find((file) => featureOf(file) !== featureOf(start));
    if (!other) continue;
    const features = [...new Set([...group].map(featureOf))].sort().join(', ');
    const circle = [start, ...wayBetween(start, other, files), ...wayBetween(other, start, files)];
    found.set(features, circle.join('\n  → '));
  }
  return [
    ...[...found]
      .filter(([features]) => !known.includes(features))
      .map(([features, circle]) => `${features}: features may not stand in a circle of imports:\n  ${circle}`),
    ...known.filter((features) => !found.has(features)).map((features) => `${features} is no circle any more`),
  ];
}

const featureOf = (file: string) => /^src\/features\/([^/]+)/.exec(file)?.[1] ?? '';
