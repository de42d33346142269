import { component } from '#engine/scene/ClassRegistry';
import { AmountPicker } from '#model/cell/AmountPicker';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { GroupFightingValueConfigLO as Value } from '#tables/groupFighting/GroupFightingValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, row, title, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingMsg } from '../GroupFightingMsg';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';
import { GroupFightingQuickBattleRecordWin } from './GroupFightingQuickBattleRecordWin';

const GroupFightingUseQuickWinH = bind(CBaseWin, {
  titleTF: title('快捷挑战'),
  promptTF: label('请确认快捷挑战执行方案：', { size: TypeSize.large }),
  freeTimesTF: label('', { color: Look.jade }),
  costTimeTF: label('', { color: Look.fadedInk }),
  amountPicker: view(() => AmountPicker),
  priceBox: row({ h: 48, live: true }, { priceTF: label('购买挑战次数需花费：'), costBox: view(() => CostItemComp) }),
  matchBtn: button('匹配', { main: true }),
});

/** How many quick battles are fought in a row. */
@component('GroupFightingUseQuickWin')
export class GroupFightingUseQuickWin extends GroupFightingUseQuickWinH {
  override regView(): void {
    followOwned(this, this.showLimit);
    this.regViewFun(GroupFightingModule.ins, GroupFightingMsg.MODULE_INFO, this.showLimit);
    this.regViewFun(GroupFightingModule.ins, GroupFightingMsg.ACTIVITY_UPDATE, this.closeAtEnd);
  }

  override onShow(): void {
    this.addClick(this.matchBtn, this.confirm);
    this.amountPicker.onChange = () => this.showPrice();
    this.amountPicker.setRange(1, 1, 1);
    this.showLimit();
  }

  private closeAtEnd(): void {
    if (!GroupFightingModule.ins.isOpen) this.closeSelf();
  }

  private get paidTimes(): number {
    return Math.max(0, this.amountPicker.amount - GroupFightingModule.ins.freeTimesLeft);
  }

  private showLimit(): void {
    const { freeTimesLeft, paidTimesLeft, mostQuickFights } = GroupFightingModule.ins;
    const most = Math.max(1, mostQuickFights);
    this.freeTimesTF.text = `免费匹配次数：${freeTimesLeft}`;
    this.costTimeTF.text = `今日剩余购买次数：${paidTimesLeft}`;
    this.amountPicker.setRange(1, most, Math.min(most, this.amountPicker.amount));
    this.showPrice();
  }

  private showPrice(): void {
    this.priceBox.visible = this.paidTimes > 0;
    this.costBox.setTimes(this.paidTimes > 0 ? Value.COST_ITEMS : undefined, this.paidTimes);
  }

  private confirm(): void {
    // A series is about to begin, and the question would come up over it.
    if (GroupFightingNetCmd.ins.battleLock.isLocked) return;
    const { paidTimes } = this;
    const times = this.amountPicker.amount;
    const price = paidTimes > 0 ? Value.COST_ITEMS : undefined;
    if (!GroupFightingModule.ins.checkAttempt() || (price && !price.isEnough(true, paidTimes))) return;
    const cost = price ? `需要${price.parser?.getName()}${price.amount * paidTimes}` : '';
    ConfirmWin.openTips(`快捷作战${times}次${cost}，确认是否继续？`, () => {
      GroupFightingNetCmd.ins.refresh((opponent) => {
        // The player has left it, or a series has begun already.
        if (!GroupFightingUseQuickWin.showing()) return;
        this.closeSelf();
        GroupFightingQuickBattleRecordWin.openUI(opponent, times);
      });
    });
  }
}
