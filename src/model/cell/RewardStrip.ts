import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat, scroll } from '#ui/layout/pieces';
import { RewardCell, type RewardLike } from './RewardCell';

const CELL_SCALE = 0.72;

const RewardStripH = bind(
  CBaseView,
  {
    panel: scroll(
      { horizontal: true, grow: true, h: 88 },
      { rewardContentBox: repeat(() => RewardCell, { flow: 'row', gap: 8, pad: 4 }) },
    ),
  },
  { w: 360, h: 88 },
);

/** The rewards of a list row: small cells in one line, which scrolls when they are many. */
@component('RewardStrip')
export class RewardStrip extends RewardStripH {
  /** What is new in this activity gets a mark. Set it before `array`. */
  activityId: number | undefined;
  /** Set it to false in a row that opens something itself wherever it is tapped. */
  hasTips = true;
  private shown = '';

  set array(rewards: readonly RewardLike[] | null | undefined) {
    this.rewardContentBox.show(rewards ?? [], (cell, reward) => {
      cell.scaleXY(CELL_SCALE, CELL_SCALE).setData(reward, this.activityId);
      if (!this.hasTips) cell.allowClick(false);
    });
    // Compared by content, as many rewards are made anew: the same ones stay where the player has scrolled them.
    const shown = (rewards ?? []).map(({ type, code, amount }) => `${type}_${code}_${amount}`).join();
    if (shown !== this.shown) this.panel.scrollToLeft();
    this.shown = shown;
  }
}
