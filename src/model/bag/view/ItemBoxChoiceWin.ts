import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, richText, title, view } from '#ui/layout/pieces';
import { ItemHeadView } from '../../cell/ItemHeadView';
import { followOwned } from '../../followOwned';
import { ItemNetCmd } from '../ItemNetCmd';
import type { ItemVo } from '../ItemVo';
import { BoxChoiceItem, type ChoiceFunctions } from './BoxChoiceItem';

const ROW_STEP = 144;
const MOST_ROWS = 4;
const TOO_MANY = '选择数量超过上限';

const ItemBoxChoiceWinH = bind(CBaseWin, {
  titleTF: title('任选其一'),
  headView: view(() => ItemHeadView),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  choiceList: list(() => BoxChoiceItem, { h: ROW_STEP }),
  totalTF: label('', { size: 28 }),
  useBtn: button('领取', { main: true }),
});

/** Opens chests that let the player choose: one thing for each chest. */
@component('ItemBoxChoiceWin')
export class ItemBoxChoiceWin extends ItemBoxChoiceWinH implements ChoiceFunctions {
  data: ItemVo | null = null;
  /** How many the player has chosen of each row. */
  readonly selectMap = new Map<number, number>();

  override onInit(): void {
    this.choiceList.renderHandler = (item) => {
      item.setData(item.dataSource, this);
      item.setNum(this.selectMap.get(item.dataSource.id) ?? 0);
    };
  }

  override regView(): void {
    followOwned(this, this.showTotal);
  }

  override onShow(item: ItemVo): void {
    this.addClick(this.useBtn, this.use);
    this.data = item;
    const { parser } = item;
    if (parser) this.headView.setParser(parser);
    this.descHtml.text = item.getDescription();
    const rows = item.boxRewardLos;
    this.choiceList.h = Math.min(rows.length, MOST_ROWS) * ROW_STEP;
    fitView(this.node);
    this.choiceList.array = rows;
    this.choiceList.scrollToTop(null);
    this.showTotal();
  }

  override onHide(): void {
    this.selectMap.clear();
    this.data = null;
  }

  onAdd(rowId: number): void {
    if (this.total >= (this.data?.amount ?? 0)) App.tips.toast(TOO_MANY);
    else this.choose(rowId, 1);
  }

  onSub(rowId: number): void {
    if (this.selectMap.get(rowId)) this.choose(rowId, -1);
  }

  private get total(): number {
    let total = 0;
    for (const count of this.selectMap.values()) total += count;
    return total;
  }

  private choose(rowId: number, change: number): void {
    this.selectMap.set(rowId, (this.selectMap.get(rowId) ?? 0) + change);
    this.choiceList.reload();
    this.showTotal();
  }

  private showTotal(): void {
    this.totalTF.text = `已选 ${this.total}/${this.data?.amount ?? 0}`;
  }

  private use(): void {
    const { data, total } = this;
    if (!data) return;
    if (total === 0) {
      App.tips.toast('请选择道具');
    } else if (total > data.amount) {
      App.tips.toast(TOO_MANY);
    } else {
      ItemNetCmd.ins.boxChoiceReward(data.id, Object.fromEntries(this.selectMap));
      this.closeSelf();
    }
  }
}
