import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';
import { type Board, clearBoard, fillBoard } from './rankBoard';

interface PagedBoard extends Board {
  selfView: Board['selfView'] & { visible: boolean; setData(data: BaseRankData, sub?: SubKey): void };
}

/** Shows rankings on a board: the first page at once, the next ones as the list is scrolled. Make it in `onInit`. */
export class BoardPager {
  private data: BaseRankData | undefined;
  private sub: SubKey;
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;

  /** The list begins with the rank `listedFrom`; by default those on the podium aren't in it. */
  constructor(
    private readonly board: PagedBoard,
    private readonly listedFrom?: number,
  ) {
    board.rankList.renderHandler = (item) => this.data && item.setData(item.dataSource, this.data);
    board.rankList.loadHandler = (page) => void this.load(page);
  }

  async show(data: BaseRankData | undefined, sub?: SubKey): Promise<void> {
    if (!data) return;
    const { board } = this;
    const turn = ++this.turn;
    this.data = data;
    this.sub = sub;
    board.rankList.clearLoader();
    clearBoard(board, data);
    board.rankList.scrollTo(0);
    await data.requestRanking(1, sub);
    if (turn !== this.turn) return;
    fillBoard(board, data, sub, this.listedFrom);
    board.selfView.setData(data, sub);
  }

  /** After a reconnection: the reply may have been lost with the line. */
  again(): void {
    if (this.board.selfView.visible) this.board.rankList.loadAgain();
    else void this.show(this.data, this.sub);
  }

  /** When the board is hidden. */
  stop(): void {
    this.turn++;
  }

  private async load(page: number): Promise<void> {
    const { data, sub, turn } = this;
    if (!data?.hasMore(sub)) return;
    await data.requestRanking(page, sub);
    if (turn === this.turn) fillBoard(this.board, data, sub, this.listedFrom);
  }
}
