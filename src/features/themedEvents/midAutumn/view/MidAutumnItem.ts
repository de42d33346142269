import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { nextMidnight } from '#framework/time/midnights';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { countdown, image, label, redDot, stack, view } from '#ui/layout/pieces';
import { type MidAutumnParser, type WishDay, WishState } from '../MidAutumnParser';
import { MidAutumnSelectWin } from './MidAutumnSelectWin';

const SMALL = { w: 152, size: TypeSize.small, ...ON_PICTURE };

const MidAutumnItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 184, h: 232 }),
    dayTF: label('', { x: 0, y: 62, ...SMALL }),
    wishBox: stack(
      { x: 0, y: -4, w: 120, h: 96 },
      { wishTF: label('心愿', { size: TypeSize.title, color: Look.paper, alpha: 0.8 }) },
    ),
    rew: view(() => RewardCell, { x: 0, y: -4, scale: 0.84 }),
    maskImg: image('ui_mask', { x: 0, y: -4, w: 96, h: 96, stretch: true, alpha: 0.55 }),
    drawImg: image('seal_已领', { x: 0, y: -4, w: 52, h: 78, angle: 12 }),
    addImg: image('wish_add', { x: 0, y: -4, w: 104, h: 104 }),
    stateTF: label('', { x: 0, y: -72, ...SMALL }),
    timeTF: countdown('$1后可领取', { x: 0, y: -72, ...SMALL }),
    redImg: redDot({ x: 60, y: 64 }),
  },
  { flow: 'stack', w: 184, h: 232 },
);

/** A lantern that carries the wish of one day. */
@component('MidAutumnItem')
export class MidAutumnItem extends MidAutumnItemH {
  private parser: MidAutumnParser | undefined;
  private day: WishDay | undefined;

  override onShow(): void {
    this.rew.allowClick(false);
    this.addClick(this, () => this.day && this.parser?.drawDay(this.day));
    this.addClick(this.addImg, this.choose);
  }

  setData(parser: MidAutumnParser, day: WishDay): void {
    this.parser = parser;
    this.day = day;
    const state = parser.getState(day);
    const wish = parser.getSelectRew(day);
    const isOver = state === WishState.CLAIMED || state === WishState.MISSED;
    this.bgImg.skin = isOver || state === WishState.LOCKED ? 'wish_lantern_dim' : 'wish_lantern';
    this.dayTF.text = `第${StringUtil.getChineseNum(day.openDay)}天`;
    this.wishBox.visible = state === WishState.LOCKED;
    this.rew.visible = !!wish;
    this.rew.setData(wish?.rewards?.item1st);
    this.maskImg.visible = !!wish && isOver;
    this.drawImg.visible = state === WishState.CLAIMED;
    this.addImg.visible = state === WishState.WISHING;
    this.redImg.visible = state === WishState.WISHING || state === WishState.CLAIMABLE;
    this.stateTF.text = this.wordOf(state, day);
    this.timeTF.visible = state === WishState.WAITING;
    this.timeTF.set(state === WishState.WAITING ? nextMidnight() : undefined, () => this.setData(parser, day));
  }

  private choose(): void {
    if (this.parser && this.day) MidAutumnSelectWin.openUI(this.parser, this.day);
  }

  private wordOf(state: WishState, { openDay }: WishDay): string {
    if (state === WishState.LOCKED) return `${openDay - (this.parser?.getOpenDay() ?? 0) - 1}天后开启`;
    if (state === WishState.WISHING) return '许下心愿';
    if (state === WishState.CLAIMABLE) return '轻点领取';
    return state === WishState.MISSED && !this.rew.visible ? '奖励过期' : '';
  }
}
