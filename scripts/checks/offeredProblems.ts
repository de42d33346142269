const WORDS = '// Offered to servers, data and hosts: nothing in the game calls it.\n';
const ADVICE = 'Delete it, or begin it with the words that docs/conventions.md names.';

/** Files whose first line is wrong about whether the game calls them. */
export function offeredProblems(
  sources: Readonly<Record<string, string>>,
  mentionsIn: (file: string, source: string) => string[],
): string[] {
  const isOffered = (file: string) => !!sources[file]?.startsWith(WORDS);
  const callers = new Map<string, string[]>();
  for (const [file, source] of Object.entries(sources)) {
    if (isOffered(file) || isTest(file)) continue;
    for (const to of mentionsIn(file, source)) callers.set(to, [...(callers.get(to) ?? []), file]);
  }
  return Object.keys(sources).flatMap((file) => {
    if (!file.startsWith('src/') || isTest(file) || isEntry(file)) return [];
    const known = callers.get(file) ?? [];
    if (!isOffered(file)) return known.length ? [] : [`${file} has no caller\n  ${ADVICE}`];
    // An entry only makes it known by its name, and the local world is one of the servers.
    const caller = known.find((each) => each.startsWith('src/') && !isEntry(each));
    return caller ? [`${file} is called by ${caller}\n  Take away its first line.`] : [];
  });
}

const isTest = (file: string) => /^test\/|\.(test|play|bench|hints)\.ts$/.test(file);

/** Found by their names, or by the page. */
const isEntry = (file: string) => /\.(contribution|d)\.ts$|^src\/client\.ts$/.test(file);
