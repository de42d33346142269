import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { button, richText, row, title, view } from '#ui/layout/pieces';

type Answer = 'SURE' | 'CANCEL';

const PetCostConfirmWinH = bind(
  CBaseWin,
  {
    titleTF: title('提示'),
    descHTML: richText('', { w: 528, size: 28, align: 'center' }),
    costBox: view(() => CostItemComp),
    bottomBox: row({ gap: 24 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
  },
  { gap: 24 },
);

/** Asks before a companion is reset or released, with what that brings back and what it costs. */
@component('PetCostConfirmWin')
export class PetCostConfirmWin extends PetCostConfirmWinH {
  private callback: ((answer: Answer) => void) | undefined;

  override onRefresh(text: string, callback: (answer: Answer) => void, heading = '提示', cost?: CostSO): void {
    this.callback = callback;
    this.titleTF.text = heading;
    this.descHTML.text = text;
    this.costBox.visible = !!cost;
    if (cost) this.costBox.setCost(cost);
    fitView(this.node);
    this.addClick(this.sureBtn, () => this.answer('SURE'));
    this.addClick(this.cancelBtn, () => this.answer('CANCEL'));
  }

  /** Answers only once, even if the window is tapped again on its way out. */
  private answer(answer: Answer): void {
    const { callback } = this;
    this.callback = undefined;
    this.closeSelf();
    callback?.(answer);
  }
}
