import type { VList } from '#ui/list/VList';
import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';

/** Loads the first page of a ranking at once, the next ones as its list is scrolled. Make it in `onInit`. */
export class RankPages {
  protected data: BaseRankData | undefined;
  private sub: SubKey;
  /** How many pages have come. */
  private count = 0;
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;

  /** `draw` runs after each page. */
  constructor(
    private readonly list: VList,
    private readonly draw: (data: BaseRankData, sub: SubKey) => void,
  ) {
    list.loadHandler = () => void this.load();
  }

  /** Empties the list until the first page has come. */
  show(data: BaseRankData | undefined, sub?: SubKey): void {
    if (!data) return;
    this.turn++;
    this.data = data;
    this.sub = sub;
    this.count = 0;
    this.list.clearLoader();
    this.list.clear();
    this.list.scrollTo(0);
    void this.load();
  }

  /**
   * The places may have changed, or a reply was lost with the line. The pages that have come are replaced all at once,
   * so that a player who reads further down stays there.
   */
  async again(): Promise<void> {
    const { data, sub, turn, count } = this;
    if (!data || count === 0) {
      this.show(data, sub);
      return;
    }
    this.list.loadAgain();
    await data.renew(count, sub);
    if (turn === this.turn) this.draw(data, sub);
  }

  /** For an event of the ranked feature: renews the same ranking, and shows another one from its top. */
  follow(data: BaseRankData | undefined, sub?: SubKey): void {
    if (data === this.data && sub === this.sub) void this.again();
    else this.show(data, sub);
  }

  /** To be called when the list is hidden. */
  stop(): void {
    this.turn++;
  }

  /** The next page. */
  private async load(): Promise<void> {
    const { data, sub, turn } = this;
    const page = this.count + 1;
    if (!data || (page > 1 && !data.hasMore(sub))) return;
    await data.requestRanking(page, sub);
    if (turn !== this.turn) return;
    this.count = page;
    this.draw(data, sub);
  }
}
