import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { scroll, title } from '#ui/layout/pieces';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BRIGHT_GOLD } from './pieces';
import { WonCells } from './WonCells';

/** Five cells fit, as many as a boss gives; a sixth looks over the edge. */
const WIDTH = 680;
const CELL_STEP = 124;

const BattleRewardListViewH = bind(
  CBaseView,
  {
    captionTF: title('— 获得奖励 —', { x: 0, y: 76, size: TypeSize.large, color: BRIGHT_GOLD, stroke: Look.ink }),
    panel: scroll({ horizontal: true, x: 0, y: -20, w: WIDTH, h: 152 }),
  },
  { w: WIDTH, h: 192 },
);

/** What a battle has won, in one row; hidden when that is nothing. */
@component('BattleRewardListView')
export class BattleRewardListView extends BattleRewardListViewH {
  private readonly cells = new WonCells();

  override onHide(): void {
    this.cells.stop();
  }

  onSetResult(config: BaseBattleResultConfig): void {
    const rewards = config.getRewardList();
    const width = rewards.length * CELL_STEP;
    const left = Math.max(0, (WIDTH - width) / 2);
    this.visible = rewards.length > 0;
    this.cells.show(this.panel, rewards, (index) => [left + (index + 0.5) * CELL_STEP, 0]);
    this.panel.content?.size(Math.max(WIDTH, width), this.panel.h);
    this.panel.scrollToLeft();
  }
}
