import type { RankEntry } from '#features/ranking/records';
import { CorpsTrialValueConfigLO as Values } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import type { TrialRankEntry, TrialRankPage } from './records';

const PAGE_SIZE = 10;

interface LevelRanks {
  entries: RankEntry[];
  own: RankEntry | undefined;
  maxSize: number;
}

/** The damage of each member to the boss of each level, as far as the pages have come. */
export class TrialRanks {
  private readonly levels = new Map<number, LevelRanks>();

  constructor(private readonly request: (level: number, from: number, to: number, onDone?: () => void) => void) {}

  /** Asks for the first page, or for all that is known already. It may have grown since. */
  reload(level: number, onDone?: () => void): void {
    this.request(level, 0, Math.max(this.entriesOf(level).length, Math.min(PAGE_SIZE, Values.RANK_MAX_SIZE)), onDone);
  }

  loadMore(level: number, onDone?: () => void): void {
    const from = this.entriesOf(level).length;
    const to = Math.min(from + PAGE_SIZE, this.sizeOf(level));
    if (to > from) this.request(level, from, to, onDone);
    else onDone?.();
  }

  /** A page that comes twice takes its own place. */
  keep(level: number, from: number, { rank, ownerInfo, maxSize }: TrialRankPage): void {
    const entries = [...this.entriesOf(level).slice(0, from), ...(rank ?? []).map(ranked)];
    this.levels.set(level, { entries, own: ownerInfo ? ranked(ownerInfo) : undefined, maxSize });
  }

  clear(): void {
    this.levels.clear();
  }

  has(level: number): boolean {
    return this.levels.has(level);
  }

  hasMore(level: number): boolean {
    return this.entriesOf(level).length < this.sizeOf(level);
  }

  entriesOf(level: number): readonly RankEntry[] {
    return this.levels.get(level)?.entries ?? [];
  }

  ownOf(level: number): RankEntry | undefined {
    return this.levels.get(level)?.own;
  }

  private sizeOf(level: number): number {
    return this.levels.get(level)?.maxSize ?? Values.RANK_MAX_SIZE;
  }
}

function ranked({ damage: value = 0, ...entry }: TrialRankEntry): RankEntry {
  return { ...entry, value };
}
