import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, column, label, row, view } from '#ui/layout/pieces';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';
import { EvilValleyNetCmd } from '../EvilValleyNetCmd';
import { EvilValleyRewardStrip } from './EvilValleyRewardStrip';
import { EvilValleyStarListView } from './EvilValleyStarListView';

const EvilValleySweepListItemH = bind(
  CBaseView,
  {
    blockBox: column(
      { w: 376, gap: 8, align: 'start' },
      {
        headBox: row(
          { w: 376, h: 36, gap: 12, justify: 'start' },
          {
            nameTF: label('', { w: 224, size: TypeSize.large, align: 'left' }),
            starView: view(() => EvilValleyStarListView),
          },
        ),
        rewardStrip: view(() => EvilValleyRewardStrip, { w: 376 }),
      },
    ),
    deedBox: column(
      { w: 144, gap: 8 },
      { costBox: view(() => CostItemComp), sweepBtn: button('扫荡', { w: 144, h: 72, size: TypeSize.normal }) },
    ),
  },
  { flow: 'row', frame: 'card', gap: 8, pad: [8, 8, 8, 16], w: 560, h: 184 },
);

/** A block that can be swept once it is passed. */
@component('EvilValleySweepListItem')
export class EvilValleySweepListItem extends EvilValleySweepListItemH {
  declare dataSource: EvilValleyBlockVoData;

  override regView(): void {
    followOwned(this, this.showCost);
  }

  override onShow(): void {
    this.addClick(this.sweepBtn, this.sweep);
  }

  setData(block: EvilValleyBlockVoData): void {
    this.nameTF.text = block.name;
    this.starView.setStars(block.totalStar, block.star);
    this.rewardStrip.showBlock(block, false);
    this.sweepBtn.gray = !block.pass;
    this.showCost();
  }

  private showCost(): void {
    const cost = this.dataSource?.lo.costItems;
    this.costBox.visible = !!cost;
    if (cost) this.costBox.setCost(cost);
  }

  private sweep(): void {
    const { pass, lo, id } = this.dataSource;
    if (!pass) App.tips.toast('关卡请先通关');
    else if (lo.costItems?.isEnough(true) ?? true) EvilValleyNetCmd.ins.sweep(id);
  }
}
