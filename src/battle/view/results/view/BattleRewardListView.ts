import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { arrangeView, bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { scroll, title } from '#ui/layout/pieces';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BRIGHT_GOLD } from './pieces';
import { WonCells } from './WonCells';

const WIDTH = 680;
const PER_ROW = 5;
const CELL_STEP = 124;
/** Height of the caption above the cells. */
const CAPTION = 40;
/** Space above and below the cells for their glow. */
const PAD = 14;

const BattleRewardListViewH = bind(
  CBaseView,
  {
    captionTF: title('— 获得奖励 —', { x: 0, wtop: 0, size: TypeSize.large, color: BRIGHT_GOLD, stroke: Look.ink }),
    panel: scroll({ horizontal: true, x: 0, wbottom: 0, w: WIDTH, h: 152 }),
  },
  { w: WIDTH, h: 192 },
);

/** The rewards of a battle in one or two centred rows. More than ten can be scrolled. Hidden if there are none. */
@component('BattleRewardListView')
export class BattleRewardListView extends BattleRewardListViewH {
  private readonly cells = new WonCells();

  override onHide(): void {
    this.cells.stop();
  }

  onSetResult(config: BaseBattleResultConfig): void {
    const rewards = config.getRewardList();
    const rows = rewards.length > PER_ROW ? 2 : 1;
    const perRow = Math.max(PER_ROW, Math.ceil(rewards.length / rows));
    const width = Math.max(WIDTH, perRow * CELL_STEP);
    this.visible = rewards.length > 0;
    this.panel.h = rows * CELL_STEP + 2 * PAD;
    this.h = this.panel.h + CAPTION;
    arrangeView(this.node);
    this.cells.show(this.panel, rewards, (index) => {
      const row = Math.floor(index / perRow);
      const inRow = Math.min(perRow, rewards.length - row * perRow);
      return [width / 2 + ((index % perRow) - (inRow - 1) / 2) * CELL_STEP, ((rows - 1) / 2 - row) * CELL_STEP];
    });
    this.panel.content?.size(width, this.panel.h);
    this.panel.scrollToLeft();
  }
}
