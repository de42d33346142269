/** The matches by phase, then by group of eight. */
export type GroupedMatches<Match> = Record<string, Record<number, readonly Match[] | null>>;

interface Phase {
  readonly name: string;
}

/** The matches of a contest, as far as they are known. */
export class MatchBook<Match> {
  private readonly matches = new Map<string, readonly Match[]>();

  has(phase: Phase, group: number): boolean {
    return this.matches.has(keyOf(phase.name, group));
  }

  matchesOf(phase: Phase, group: number): readonly Match[] {
    return this.matches.get(keyOf(phase.name, group)) ?? [];
  }

  /** A reply holds one group; what is known of the others stays. */
  merge(matches: GroupedMatches<Match> | null | undefined): void {
    for (const [phase, groups] of Object.entries(matches ?? {})) {
      for (const [group, list] of Object.entries(groups)) this.matches.set(keyOf(phase, Number(group)), list ?? []);
    }
  }

  /** Called when the matches are other ones, or have other results. */
  forget(): void {
    this.matches.clear();
  }
}

const keyOf = (phase: string, group: number) => `${phase}/${group}`;
