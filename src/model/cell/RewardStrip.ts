import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { row, scroll } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { RewardCell, type RewardLike } from './RewardCell';

const CELL_SCALE = 0.72;

const RewardStripH = bind(
  CBaseView,
  { panel: scroll({ horizontal: true, grow: true, h: 88 }, { rewardContentBox: row({ gap: 8, pad: 4 }) }) },
  { w: 360, h: 88 },
);

/** The rewards of a list row: small cells in one line, which scrolls when they are many. */
@component('RewardStrip')
export class RewardStrip extends RewardStripH {
  /** Marks what is new in this activity; set it before the array. */
  activityId: number | undefined;
  /** Off in a row that opens something itself, wherever it is tapped. */
  hasTips = true;
  private readonly cells: RewardCell[] = [];

  set array(rewards: readonly RewardLike[] | null | undefined) {
    UIUtil.simpleReuse(this.rewardContentBox, this.cells, prefabOf(RewardCell), rewards ?? [], (cell: RewardCell) => {
      cell.scaleXY(CELL_SCALE, CELL_SCALE).setData(cell.dataSource, this.activityId);
      if (!this.hasTips) cell.allowClick(false);
    });
    this.panel.scrollToLeft();
  }
}
