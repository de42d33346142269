import type { VList } from '#ui/list/VList';
import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';

/** Loads the first page of a ranking at once, the next ones as its list is scrolled. Make it in `onInit`. */
export class RankPages {
  protected data: BaseRankData | undefined;
  private sub: SubKey;
  /** The first page has come. */
  private hasBegun = false;
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;

  /** `draw` runs after each page. */
  constructor(
    private readonly list: VList,
    private readonly draw: (data: BaseRankData, sub: SubKey) => void,
  ) {
    list.loadHandler = (page) => void this.load(page);
  }

  /** Empties the list until the first page has come. */
  show(data: BaseRankData | undefined, sub?: SubKey): void {
    if (!data) return;
    this.turn++;
    this.data = data;
    this.sub = sub;
    this.hasBegun = false;
    this.list.clearLoader();
    this.list.clear();
    this.list.scrollTo(0);
    void this.load(1);
  }

  /** After a reconnection: the reply may have been lost with the line. */
  again(): void {
    if (this.hasBegun) this.list.loadAgain();
    else this.show(this.data, this.sub);
  }

  /** When the list is hidden. */
  stop(): void {
    this.turn++;
  }

  private async load(page: number): Promise<void> {
    const { data, sub, turn } = this;
    if (!data || (page > 1 && !data.hasMore(sub))) return;
    await data.requestRanking(page, sub);
    if (turn !== this.turn) return;
    this.hasBegun = true;
    this.draw(data, sub);
  }
}
