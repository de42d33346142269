import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { Look } from '#ui/layout/look';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { EscortModule } from '../EscortModule';
import { EscortMsg } from '../EscortMsg';
import { EscortNetCmd } from '../EscortNetCmd';
import { doubleRatio, doubleTimeStr } from '../escortTexts';
import { mapEnd } from '../map/mapFrame';
import { cartPicture } from '../pictures';
import { EscortChooseWin } from './EscortChooseWin';
import { EscortRecordWin } from './EscortRecordWin';
import { arriveAtOnce, EscortRewardWin } from './EscortRewardWin';
import { ESCORT_FOOT, EscortSceneH } from './EscortScene.h';

const LACKING = '#ff8a7a';
const LONGEST_SCROLL_S = 1;

/** The roads of the land with everybody's silver carts, and the way to send one's own. */
@component('EscortScene')
export class EscortScene extends EscortSceneH {
  private isLogFresh = true;

  /** The map is shown with what is on it now. */
  static override openUI(): void {
    EscortNetCmd.ins.viewEvent();
    const open = () => {
      App.tips.mapOpen();
      super.openUI();
    };
    EscortNetCmd.ins.getInfo(ifStillHere(open));
  }

  override regView(): void {
    const { ins } = EscortModule;
    const { ESCORT_GOODS_INFO_UPDATE, ESCORT_DRAW_REWARD, ESCORT_REVENGE_OR_ROB, ESCORT_GET_INFO } = EscortMsg;
    const changes = [ESCORT_GOODS_INFO_UPDATE, ESCORT_DRAW_REWARD, ESCORT_REVENGE_OR_ROB, ESCORT_GET_INFO];
    this.regViewFun(ins, changes, this.updateView);
    this.regViewFun(ins, EscortMsg.PUSH_ESCORT_ROBED, this.updateRed);
    this.regViewFun(ins, EscortMsg.WORLD_RECORDS_EVENT_CHANGE, this.worldRecordsUpdate);
    this.regViewFun(ins, EscortMsg.ESCORT_DOUBLE_TIME, this.updateDoubleTime);
    followReconnection(this, this.askForLog);
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, this.askForLog);
  }

  override get newsBelow() {
    return this.countBox;
  }

  override onShow(): void {
    this.addClick(this.recordBtn, () => EscortRecordWin.openUI());
    this.addClick(this.escortBtn, this.escort);
    this.addClick(this.finishBtn, arriveAtOnce);
    this.addClick(this.wayView, () => this.mapView.centreOnOwn(0.3));
    this.addClick(this.lineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.closeBtn, this.closeSelf);
    this.isLogFresh = true;
    this.updateView();
    this.worldRecordsUpdate();
    GuideTaskModel.ins.submitTask();
    GuideMgr.ins.upDis();
    GuideTriggerMgr.ins.upDis();
  }

  override onRefresh(): void {
    App.tips.mapClose();
  }

  getEscortBtn() {
    return this.escortBtn;
  }

  getCloseBtn() {
    return this.closeBtn;
  }

  private updateView(): void {
    const { escortTimes, robTimes, escortList, playerInfo: cart, isUnderWay } = EscortModule.ins;
    this.escortTF.text = `护送次数 ${escortTimes}/${Setting.INIT_ESCORT_COUNT ?? 0}`;
    this.robTimesTF.text = `拦截次数 ${robTimes}/${Setting.INIT_ROB_COUNT ?? 0}`;
    this.escortTF.fontColor = escortTimes > 0 ? Look.paper : LACKING;
    this.robTimesTF.fontColor = robTimes > 0 ? Look.paper : LACKING;
    this.updateRed();
    this.updateDoubleTime();
    this.mapView.showCarts(escortList);

    const price = Setting.SPEED_COST?.item1st;
    this.speedCostTF.text = price ? `${price.amount}${price.parser?.getName()}` : '';
    this.proContentImg.visible = this.finishBtn.visible = isUnderWay;
    this.mapView.wbottom = mapEnd(ESCORT_FOOT, isUnderWay);
    this.escortRedImg.visible = cart ? !isUnderWay : escortTimes > 0;
    this.escortBtn.text = isUnderWay ? '护送中' : cart ? '领取镖银' : '前往护送';
    if (!cart || !isUnderWay) return;
    const { paths, quality, createTime: startTime, endTime } = cart;
    this.reachTimeTF.set(endTime, () => this.updateView());
    this.wayView.show({ stops: paths.length, picture: cartPicture(quality), startTime, endTime });
  }

  private askForLog(): void {
    EscortNetCmd.ins.viewEvent();
  }

  private updateRed(): void {
    this.recordRedImg.visible = EscortModule.ins.notReadRecordNum > 0;
  }

  private updateDoubleTime(): void {
    const { doubleStartTime, doubleEndTime, isDoubleTime } = EscortModule.ins;
    this.doubleTimeDiImg.visible = doubleEndTime > TimerMgr.time;
    this.timeDescTF.text = `${doubleRatio()}时间`;
    this.stateTF.text = `${doubleTimeStr()} ${TimerMgr.time < doubleStartTime ? '(未开始)' : '(进行中)'}`;
    this.stateTF.fontColor = isDoubleTime ? '#90ff9d' : '#cfcfcf';
  }

  /** The newest line is at the bottom. A player who has scrolled up is brought back by the next one. */
  private worldRecordsUpdate(): void {
    const { recordsList: log } = this;
    log.array = [...EscortModule.ins.worldRecordsList];
    const seconds = this.isLogFresh ? 0 : LONGEST_SCROLL_S;
    this.isLogFresh = false;
    log.scrollToBottom(seconds);
  }

  private escort(): void {
    const { playerInfo, escortTimes, isDoubleTime } = EscortModule.ins;
    if (playerInfo) EscortRewardWin.openUI();
    else if (escortTimes <= 0) App.tips.toast('当前已无护送次数');
    else if (isDoubleTime) prepareCart();
    else {
      const question = `<color=#5b433c>是否确定在非${doubleRatio()}时间内护送货物？</color>`;
      const hint = `<color=#008635><size=30>${doubleTimeStr()}奖励翻${doubleRatio()}</size></color>`;
      ConfirmWin.openTips(`${question}<br/>${hint}`, prepareCart);
    }
  }
}

function prepareCart(): void {
  EscortNetCmd.ins.getCarInfo(ifStillHere(() => EscortChooseWin.openUI()));
}
