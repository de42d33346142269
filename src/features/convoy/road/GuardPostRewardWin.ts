import { component } from '#engine/scene/ClassRegistry';
import { CartWayRow } from '#features/escort/map/CartWayRow';
import { cartPicture } from '#features/escort/pictures';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, countdown, image, label, progress, redDot, row, title, view } from '#ui/layout/pieces';
import { endsOf } from '../convoyTexts';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import { reqPlayerGuard } from '../orders';
import { GuardInterceptView } from './GuardInterceptView';

const BAR_WIDTH = 480;
const caption = { size: TypeSize.small, color: Look.fadedInk };

const GuardPostRewardWinH = bind(CBaseWin, {
  titleTF: title('帮派镖车'),
  wayRow: view(() => CartWayRow),
  descTF: countdown('剩余血量：100.00%(还需$1抵达)', { color: Look.jade }),
  hpBox: box(
    { w: 560, h: 104 },
    {
      hpBar: progress({ x: 0, y: -12, w: BAR_WIDTH }),
      stateImg: image('cart_stop', { x: 0, y: -12, w: 32, h: 32 }),
      stateTF: label('', { x: 0, y: -40, size: TypeSize.small }),
      carBox: image('', { x: 0, y: 24, w: 84, h: 60 }),
    },
  ),
  baseCaptionTF: label('基础奖励', caption),
  baseList: rewardRow(),
  extraCaptionTF: label('血量越多，另得越多', caption),
  extraList: rewardRow(),
  buttonBox: row(
    { gap: 24 },
    { collectBtn: button('召集'), goBtn: button('护送', { main: true }, { goRedImg: redDot() }) },
  ),
});

/** The convoy that the player's guild has on the road: what is left of it, and what it will bring. */
@component('GuardPostRewardWin')
export class GuardPostRewardWin extends GuardPostRewardWinH {
  override regView(): void {
    const { GUARD_ESCORT_UPDATE, GUARD_MODULE_INFO, GUARD_GOODS_INFO_UPDATE } = GuardMsg;
    this.regViewFun(
      GuardModule.ins,
      [GUARD_ESCORT_UPDATE, GUARD_MODULE_INFO, GUARD_GOODS_INFO_UPDATE],
      this.updateView,
    );
  }

  override onShow(): void {
    this.addClick(this.goBtn, escort);
    this.addClick(this.collectBtn, summon);
    this.updateView();
  }

  /** When the cart is gone the window keeps what it shows. */
  private updateView(): void {
    const { ownCart: cart } = GuardModule.ins;
    if (!cart) return;
    const picture = cartPicture(cart.guardGoodsLo?.quality ?? 0);
    const hpShare = Math.min(1, cart.hpPer / 100);
    const isEscort = GuardModule.ins.checkIsEscort(cart.id);
    this.wayRow.show({ ...endsOf(cart.paths), picture });
    this.descTF.setTemplate(`剩余血量：${StringUtil.num2Per(hpShare, 2)}(还需$1抵达)`);
    this.descTF.set(cart.endTime);
    this.hpBar.progress = hpShare;
    this.carBox.skin = picture;
    this.carBox.node.x = (hpShare - 0.5) * BAR_WIDTH;
    // A mark on the bar shows the part that an insurance keeps safe.
    this.stateImg.visible = this.stateTF.visible = cart.info.insurancePer > 0;
    this.stateImg.node.x = this.stateTF.node.x = (cart.minHpPer / 100 - 0.5) * BAR_WIDTH;
    this.stateTF.text = `保底${StringUtil.num2Per(cart.minHpPer / 100)}`;
    this.baseList.array = cart.guardGoodsLo?.lowRewards?.list;
    this.extraList.array = cart.extraRewards?.list;
    this.goBtn.text = isEscort ? '查看队列' : '护送';
    this.goRedImg.visible = !isEscort;
  }
}

function escort(): void {
  const { ownCart: cart } = GuardModule.ins;
  if (!cart) {
    App.tips.toast('押运已经结束');
    return;
  }
  const open = () => {
    if (GuardModule.ins.carts.find(cart.id)) GuardInterceptView.openUI(cart.id);
  };
  if (!GuardModule.ins.checkIsEscort(cart.id)) reqPlayerGuard();
  else GuardNetCmd.ins.viewGoodsInfo(cart.id, ifStillHere(open));
}

function summon(): void {
  const { canCommand, summonCdEndTime } = GuardModule.ins;
  const waitMs = summonCdEndTime - TimerMgr.time;
  if (!canCommand) App.tips.toast('无召集权限');
  else if (waitMs > 0) App.tips.toast(`${DateUtil.chineseCountDown(waitMs)}后可再次召集`);
  else GuardNetCmd.ins.summonGuard();
}
