import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rewardRow } from '#model/cell/pieces';
import { EscortGlobalSettingLO } from '#tables/escort/EscortGlobalSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, row, title, view } from '#ui/layout/pieces';
import { EscortModule } from '../EscortModule';
import { EscortMsg } from '../EscortMsg';
import { EscortNetCmd } from '../EscortNetCmd';
import type { RobberyRecord, SilverCart } from '../records';
import { CartOwnerRow } from './CartOwnerRow';

const EscortWaylayWinH = bind(CBaseWin, {
  titleTF: title('拦截镖车'),
  ownerRow: view(() => CartOwnerRow),
  captionTF: label('得手可得', { color: Look.fadedInk }),
  list: rewardRow(),
  timesTF: label(''),
  buttonBox: row({ gap: 24 }, { cancelBtn: button('取消'), revengeBtn: button('拦截', { main: true }) }),
});

/** Another player's cart, and what a robber wins of its load. With a record it is taken in revenge. */
@component('EscortWaylayWin')
export class EscortWaylayWin extends EscortWaylayWinH {
  private cart: SilverCart | undefined;
  private record: RobberyRecord | undefined;

  override regView(): void {
    this.regViewFun(EscortModule.ins, EscortMsg.ESCORT_GET_INFO, this.showTimes);
  }

  override onShow(): void {
    this.addClick(this.cancelBtn, this.closeSelf);
    this.addClick(this.revengeBtn, this.attack);
  }

  override onRefresh(cart: SilverCart, record?: RobberyRecord): void {
    this.cart = cart;
    this.record = record;
    const ratio = EscortGlobalSettingLO.ROB_WIN_REWARDRADIO ?? 0;
    this.titleTF.text = record ? '复仇' : '拦截镖车';
    this.revengeBtn.text = record ? '复仇' : '拦截';
    this.ownerRow.show(cart);
    const shares = cart.rewards?.map((reward) => ({ ...reward, amount: Math.floor(reward.amount * ratio) }));
    this.list.array = shares?.filter(({ amount }) => amount > 0);
    this.showTimes();
  }

  private showTimes(): void {
    this.timesTF.text = `今日剩余次数 ${EscortModule.ins.robTimes}/${EscortGlobalSettingLO.INIT_ROB_COUNT ?? 0}`;
  }

  private attack(): void {
    const { cart, record } = this;
    this.closeSelf();
    if (!cart) return;
    const { id } = cart.playerBaseVo;
    // A revenge looks for the robber's cart once more, and the server counts it.
    if (record) EscortNetCmd.ins.revenge(record);
    else if (EscortModule.ins.robTimes <= 0) App.tips.toast('今日拦截次数达到上限');
    else if (cart.endTime <= TimerMgr.time || !EscortModule.ins.isCanWaylay(id)) {
      App.tips.toast('该护送已经完成');
      EscortModule.ins.updateCartDelect();
    } else EscortNetCmd.ins.rob(id);
  }
}
