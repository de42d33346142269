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
    // Contributions only register the file by its name, and the local world is one of the servers: neither counts.
    const caller = known.find((each) => each.startsWith('src/') && !isEntry(each));
    return caller ? [`${file} is called by ${caller}\n  Take away its first line.`] : [];
  });
}

const isTest = (file: string) => /^test\/|\.(test|play|bench|hints)\.ts$/.test(file);

/** Contributions and declarations are found by their names, and the page starts `client.ts`. */
const isEntry = (file: string) => /\.(contribution|d)\.ts$|^src\/client\.ts$/.test(file);
