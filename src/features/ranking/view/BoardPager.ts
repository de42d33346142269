import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';
import { RankPages } from './RankPages';
import { type Board, clearBoard, fillBoard } from './rankBoard';

interface PagedBoard extends Board {
  selfView: Board['selfView'] & { setData(data: BaseRankData, sub?: SubKey): void };
}

/** Shows the pages of rankings on a board. */
export class BoardPager extends RankPages {
  /** The list begins with the rank `listedFrom`; by default those on the podium aren't in it. */
  constructor(
    private readonly board: PagedBoard,
    listedFrom?: number,
  ) {
    super(board.rankList, (data, sub) => {
      fillBoard(board, data, sub, listedFrom);
      board.selfView.setData(data, sub);
    });
    board.rankList.renderHandler = (item) => this.data && item.setData(item.dataSource, this.data);
  }

  override show(data: BaseRankData | undefined, sub?: SubKey): void {
    if (data) clearBoard(this.board, data);
    super.show(data, sub);
  }
}
