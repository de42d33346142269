import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, richText, title, view } from '#ui/layout/pieces';
import { AmountPicker } from '../../cell/AmountPicker';
import { ItemHeadView } from '../../cell/ItemHeadView';
import { rewardRow } from '../../cell/pieces';
import { followOwned } from '../../followOwned';
import { ItemNetCmd } from '../ItemNetCmd';
import type { ItemVo } from '../ItemVo';

const ItemBoxOpenWinH = bind(CBaseWin, {
  titleTF: title('开启宝箱'),
  headView: view(() => ItemHeadView),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  hintTF: label('随机获得', { color: Look.fadedInk }),
  rewardsRow: rewardRow({ hasNames: true }),
  amountPicker: view(() => AmountPicker),
  useBtn: button('开启', { main: true }),
});

/** Opens chests with random contents, as many at once as the player wants. */
@component('ItemBoxOpenWin')
export class ItemBoxOpenWin extends ItemBoxOpenWinH {
  private _data: ItemVo | null = null;

  static override openUI(item: ItemVo): void {
    ItemBoxOpenWin.openOn(LayerType.UI_UP, item);
  }

  override regView(): void {
    followOwned(this, () => this.showAmount(this.amountPicker.amount));
  }

  override onShow(item: ItemVo): void {
    this._data = item;
    const { parser } = item;
    if (parser) this.headView.setParser(parser);
    this.descHtml.text = item.getDescription();
    this.rewardsRow.array = item.boxRewardLos[0]?.rewards?.parserList;
    this.showAmount(1);
    fitView(this.node);
    this.addClick(this.useBtn, this.use);
  }

  override onHide(): void {
    this._data = null;
  }

  /** Called again when the player gets more of these chests while the window is open. */
  private showAmount(chosen: number): void {
    const most = this._data?.amount || 1;
    this.amountPicker.setRange(1, most, Math.min(chosen, most));
  }

  private use(): void {
    if (this._data) ItemNetCmd.ins.openBox(this._data.id, this.amountPicker.amount);
    this.closeSelf();
  }
}
