import { circlingGroups, type Sources, wayBetween } from './cycleProblems';

/**
 * Features that still stand in one circle of files. Nothing joins this list: what both sides need moves to a leaf file.
 * Whoever has broken a circle takes it off.
 */
export const KNOWN_CIRCLES = ['chat, notice', 'martialArts, martialArtsEquip', 'homestead, pet'];

/** Circles of files that lead from one feature into another and back, and known ones that have gone. */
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
