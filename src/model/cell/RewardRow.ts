import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardCell } from './RewardCell';

/** What a view gives or asks for, as a row of cells; in more lines when the row is full. */
@component('RewardRow')
export class RewardRow extends CBaseView {
  hasNames = false;
  private readonly cells: RewardCell[] = [];

  /** Parsers or records; nothing shows an empty row. */
  set array(rewards: readonly (BaseRewardParser | RewardRecord)[] | null | undefined) {
    UIUtil.simpleReuse(this, this.cells, prefabOf(RewardCell), rewards ?? [], (cell: RewardCell) => {
      cell.setData(cell.dataSource);
      if (this.hasNames) showPlainName(cell);
    });
    // Whoever fits itself around the row needs its height now.
    this.getComponent(Layout)?.updateLayout();
  }
}

/** In one colour for all: a list of many colours can't be read. */
function showPlainName(cell: RewardCell): void {
  cell.showName(true);
  cell.nameTF.fontSize = 24;
  cell.nameTF.fontColor = '#415F7B';
  cell.nameTF.w = 132;
  cell.namePlateImg.visible = false;
}
