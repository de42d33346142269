import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CostSO } from '#model/reward/CostSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { label, redDot, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import type { VeinPointItemVo } from '../VeinPointItemVo';

export const COMPOSE_SLOTS = 5;

const VeinElixirItemH = bind(
  CBaseView,
  {
    rewardBox: view(() => RewardCell, { x: 0, y: 0 }),
    numTF: label('', { x: -48, y: 36, align: 'left', ...ON_PICTURE }),
    redImg: redDot({ x: 48, y: 48 }),
  },
  { w: 124, h: 124 },
);

/** A kind of elixir with its stock, or the price of warming. A long press explains it. */
@component('VeinElixirItem')
export class VeinElixirItem extends VeinElixirItemH {
  private onSelect: (() => void) | undefined;

  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.onClick = () => (this.onSelect ? this.onSelect() : this.rewardBox.clickHandler());
    press.onLongPressDown = () => this.rewardBox.clickHandler();
    this.rewardBox.allowClick(false);
  }

  get selected(): boolean {
    return this.rewardBox.frameImg.visible;
  }
  set selected(isSelected: boolean) {
    this.rewardBox.changeSelected(isSelected);
  }

  set redPoint(isOn: boolean) {
    this.redImg.visible = isOn;
  }

  /** Without a handler a tap explains it, too. */
  setData(data: VeinPointItemVo | CostSO, onSelect?: () => void): void {
    const { rewardBox } = this;
    const isCost = data instanceof CostSO;
    const { parser } = isCost ? data : data.reward;
    this.onSelect = onSelect;
    rewardBox.setData(parser);
    rewardBox.showName(true);
    const owned = parser?.getTotalNum() ?? 0;
    if (isCost) {
      rewardBox.setAsked(data.amount);
      // In plain figures, unlike other prices.
      rewardBox.amountTF.text = `${owned}/${data.amount}`;
    } else rewardBox.setAmount(owned);
    this.numTF.text = '';
  }

  /** `count` of them lie in the slots. */
  setComposeData(kind: VeinPointItemVo, count: number, onSelect: () => void): void {
    this.setData(kind, onSelect);
    this.rewardBox.showName(false);
    this.numTF.text = count > 0 ? `${count}/${COMPOSE_SLOTS}` : '';
    this.redPoint = false;
  }
}
