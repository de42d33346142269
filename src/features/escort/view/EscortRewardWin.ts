import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CostList } from '#model/cell/CostList';
import { rewardRow } from '#model/cell/pieces';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { EscortMapConfigLO } from '#tables/escort/EscortMapConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, label, list, richText, row, title, view } from '#ui/layout/pieces';
import { EscortModule } from '../EscortModule';
import { EscortMsg } from '../EscortMsg';
import { EscortNetCmd } from '../EscortNetCmd';
import { cartName, plain } from '../escortTexts';
import { CartWayRow } from '../map/CartWayRow';
import { cartPicture } from '../pictures';
import type { RobAttempt } from '../records';

const EscortDefendItemH = bind(
  CBaseView,
  {
    descHtml: richText('', { x: -256, y: 0, w: 400, anchorX: 0 }),
    resultTF: label('', { x: 256, y: 0, align: 'right' }),
  },
  { w: 544, h: 48 },
);

/** An attack on the player's cart. */
@component('EscortDefendItem')
class EscortDefendItem extends EscortDefendItemH {
  setData({ playerBaseVo, robSuccess }: RobAttempt): void {
    const quality = EscortModule.ins.playerInfo?.quality ?? 0;
    this.descHtml.text = `${plain(playerBaseVo.name)} 拦截我的 ${cartName(quality)}`;
    this.resultTF.text = robSuccess ? '防守失败' : '防守成功';
    this.resultTF.fontColor = robSuccess ? '#D35D5D' : '#2a9315';
  }
}

const EscortRewardWinH = bind(CBaseWin, {
  titleTF: title('镖车'),
  wayRow: view(() => CartWayRow),
  rewardList: rewardRow(),
  captionTF: label('沿途防守', { color: Look.fadedInk }),
  recordList: list(() => EscortDefendItem, { h: 208, empty: '一路平安' }),
  buttonBox: row(
    { gap: 24, align: 'start', w: 560, h: 124, live: true },
    {
      speedBox: column({ gap: 4 }, { oneKeyBtn: button('立即到达'), speedCost: view(() => CostList, { w: 208 }) }),
      drawBtn: button('领取镖银', { main: true }),
    },
  ),
});

/** The player's cart: its way, its load and who has been after it. */
@component('EscortRewardWin')
export class EscortRewardWin extends EscortRewardWinH {
  override regView(): void {
    const { ESCORT_DRAW_REWARD, PUSH_ESCORT_ROBED, ESCORT_GET_INFO, ESCORT_GOODS_INFO_UPDATE } = EscortMsg;
    const types = [ESCORT_DRAW_REWARD, PUSH_ESCORT_ROBED, ESCORT_GET_INFO, ESCORT_GOODS_INFO_UPDATE];
    this.regViewFun(EscortModule.ins, [...types, EscortMsg.WORLD_RECORDS_EVENT_CHANGE], this.updateData);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, this.draw);
    this.addClick(this.oneKeyBtn, arriveAtOnce);
    this.updateData();
  }

  private updateData(): void {
    const { playerInfo: cart, isUnderWay } = EscortModule.ins;
    if (!cart) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const name = (id: number | undefined) => EscortMapConfigLO.get(id ?? 0)?.name;
    this.wayRow.show({ from: name(cart.paths[0]), to: name(cart.paths.at(-1)), picture: cartPicture(cart.quality) });
    this.wayRow.timeTF.set(cart.endTime, () => this.updateData());
    this.rewardList.array = cart.rewards;
    this.recordList.array = cart.robPlayerBaseVos ?? [];
    this.speedBox.visible = isUnderWay;
    this.speedCost.setCosts(Setting.SPEED_COST);
  }

  private draw(): void {
    const { playerInfo: cart, isUnderWay } = EscortModule.ins;
    if (cart && isUnderWay) {
      App.tips.toast(`${DateUtil.chineseCountDown(cart.endTime - TimerMgr.time)}后押运完成`);
      return;
    }
    if (cart) EscortNetCmd.ins.drawReward();
    else App.tips.toast('当前无押镖任务');
    this.closeSelf();
  }
}

/** Lets the player's cart arrive at once, for a price. A cart that has arrived shows its load. */
export function arriveAtOnce(): void {
  const { playerInfo, isUnderWay } = EscortModule.ins;
  if (!playerInfo) App.tips.toast('当前无押镖任务');
  else if (!isUnderWay) EscortRewardWin.openUI();
  else if (Setting.SPEED_COST?.isEnough(true) ?? true) EscortNetCmd.ins.drawReward(true);
}
