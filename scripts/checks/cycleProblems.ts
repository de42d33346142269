import { usedWhileLoading } from './usedWhileLoading';

export interface SourceFile {
  source: string;
  /** The files that this one imports at run time, by their path as it is written. */
  imports: ReadonlyMap<string, string>;
}

export type Sources = ReadonlyMap<string, SourceFile>;

const MAY_CIRCLE = /^src\/(features|main|battle\/(view|modes|net))\//;
const USE_LATER = 'Move it to a leaf file, or read it when called (a getter, a function, `() => Class`).';

/** Import cycles outside the folders that may have them, and imports of a cycle that are read while loading. */
export function cycleProblems(files: Sources): string[] {
  const problems: string[] = [];
  for (const group of circlingGroups(files)) {
    const stranger = [...group].find((file) => !MAY_CIRCLE.test(file));
    if (stranger) {
      const cycle = [stranger, ...wayBetween(stranger, stranger, files)].join('\n  → ');
      problems.push(
        `Only features, the main scene and the battle's views and modes may import in a cycle:\n  ${cycle}`,
      );
      continue;
    }
    for (const file of group) {
      const { source, imports } = files.get(file)!;
      for (const { name, specifier, line } of usedWhileLoading(file, source)) {
        const from = imports.get(specifier) ?? '';
        if (!group.has(from) || isOwnLayout(from, file, files)) continue;
        const cycle = [file, from, ...wayBetween(from, file, files)].join('\n  → ');
        problems.push(`${file}:${line} reads ${name} while loading, across a cycle:\n  ${cycle}\n  ${USE_LATER}`);
      }
    }
  }
  return problems;
}

const importsOf = (file: string, files: Sources) => [...(files.get(file)?.imports.values() ?? [])];

/** A layout that nobody but its view imports has always loaded before the view goes on. */
function isOwnLayout(layout: string, view: string, files: Sources): boolean {
  if (!layout.endsWith('.h.ts')) return false;
  return [...files.keys()].every((file) => file === view || !importsOf(file, files).includes(layout));
}

/** The groups of files in which each reaches every other (Tarjan's strongly connected components). */
export function circlingGroups(files: Sources): Set<string>[] {
  const groups: Set<string>[] = [];
  const stack: string[] = [];
  const depths = new Map<string, number>();
  const visit = (file: string): number => {
    const known = depths.get(file);
    if (known !== undefined) return known;
    const depth = stack.push(file) - 1;
    depths.set(file, depth);
    const lowest = Math.min(depth, ...importsOf(file, files).map(visit));
    if (lowest < depth) return lowest;
    const group = stack.splice(depth);
    for (const member of group) depths.set(member, Infinity);
    if (group.length > 1) groups.push(new Set(group));
    return Infinity;
  };
  for (const file of files.keys()) visit(file);
  return groups;
}

/** The shortest chain of imports that leads on from `start` and ends with `goal`. */
export function wayBetween(start: string, goal: string, files: Sources): string[] {
  const ways = new Map<string, string[]>([[start, []]]);
  for (const [file, way] of ways) {
    for (const next of importsOf(file, files)) {
      if (next === goal) return [...way, next];
      if (!ways.has(next)) ways.set(next, [...way, next]);
    }
  }
  return [];
}
