import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, redDot, view } from '#ui/layout/pieces';
import type { SignDayVo } from '../SignDayVo';
import { SignState } from '../SignState';

const SIZE = { w: 120, h: 144 };
const SEAL = { x: -42, y: -42, w: 30, h: 45 };

const openCharge = () => MainUIMgr.ins.openFun(UiId.CHARGE);

/** A day in another state leaves the tap to its reward, which shows its details. */
const ACTIONS: Partial<Record<SignState, (day: SignDayVo) => void>> = {
  [SignState.CAN_SIGN]: (day) => day.sign(),
  [SignState.CAN_SIGN_AGAIN]: (day) => day.signAgain(),
  [SignState.CAN_RE_SIGN]: (day) => day.counterSign(),
  [SignState.CANNOT_AGAIN]: openCharge,
};

const SignDayItemH = bind(
  CBaseView,
  {
    bgImg: image('', { ...SIZE, stretch: true }),
    dayTF: label('', { x: 0, y: 48, size: TypeSize.small }),
    rewardCell: view(() => RewardCell, { x: 0, y: -14, scale: 0.8 }),
    maskImg: image('ui_mask', { w: 112, h: 136, stretch: true, alpha: 0.5 }),
    lightImg: image(LookPicture.selected, { ...SIZE, stretch: true }),
    // All seals lie on the free corner, so that the prize can be seen: its amount stands on the other.
    signedImg: image('seal_已签', SEAL),
    counterImg: image('seal_补', { ...SEAL, h: SEAL.w }),
    againImg: image('seal_再领', SEAL),
    dueImg: image('seal_签到', SEAL),
    redImg: redDot(),
  },
  { flow: 'stack', ...SIZE },
);

/** One day of the calendar. */
@component('SignDayItem')
export class SignDayItem extends SignDayItemH {
  private day: SignDayVo | undefined;

  override onShow(): void {
    this.addClick(this, () => this.day && ACTIONS[this.day.getState()]?.(this.day), true);
  }

  setData(day: SignDayVo): void {
    this.day = day;
    const state = day.getState();
    const isDue = state === SignState.CAN_SIGN;
    this.bgImg.skin = isDue ? 'img_mrqd_dk09' : 'img_mrqd_dk08';
    this.dayTF.text = `第${day.day}天`;
    this.dayTF.fontColor = isDue ? '#7D4D18' : '#346D56';
    this.rewardCell.setData(day.reward);
    this.rewardCell.allowClick(!ACTIONS[state]);
    this.lightImg.visible = day.isFree;
    this.dueImg.visible = this.redImg.visible = isDue;
    this.signedImg.visible = state === SignState.CANNOT_SIGN;
    this.maskImg.visible = state === SignState.CANNOT_SIGN || state === SignState.CANNOT_RE_SIGN;
    this.counterImg.visible = state === SignState.CAN_RE_SIGN;
    this.againImg.visible = state === SignState.CAN_SIGN_AGAIN || state === SignState.CANNOT_AGAIN;
  }
}
