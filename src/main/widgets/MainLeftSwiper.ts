import type { UITouch } from '#engine/input/UITouch';
import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { DateUtil } from '#framework/time/DateUtil';
import { image } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import { MenuEvents } from '../menus/MenuEvents';
import { type UiSetting, UiSettings } from '../opening/UiSettings';
import { UiSettingType } from '../opening/UiSettingType';
import { MainLeftSwiperH } from './MainLeftSwiper.h';
import { CARD_SIZE, type MainSwiperCard } from './MainSwiperCard';
import { MainSwiperTimeHelper } from './MainSwiperTimeHelper';

const REST_MS = 9500;
const SLIDE_MS = 500;
/** Interval of checks, as some cards come and go with time and without an event. */
const LOOK_MS = DateUtil.ONE_MINUE;
/** A finger that has moved no farther than this has tapped. */
const SWIPE_DISTANCE = 20;
const DOT = { size: 12, current: 'img_zjm_qiehuandian01', other: 'img_zjm_qiehuandian02' };

/** The cards of running events, one visible at a time. The swiper moves on by itself and follows the finger. */
@component('MainLeftSwiper')
export class MainLeftSwiper extends MainLeftSwiperH {
  uiType = UiSettingType.SWIPER_LEFT;
  private datas: readonly UiSetting[] = [];
  /** The row that the middle card shows. */
  private index = 0;
  /** Direction of the running slide: -1 to the card before, 1 to the next, 0 when there is none. */
  private step = 0;
  private readonly dots: NXImage[] = [];

  override onInit(): void {
    this.windowBox.addComponent(Mask);
    // Heard before the card gets them, so that a swipe never counts as a tap on the card.
    this.addListener(this.windowBox, NodeEvent.TOUCH_START_CAPTURE, this.onPress);
    this.addListener(this.windowBox, NodeEvent.TOUCH_MOVE_CAPTURE, this.onDrag);
    this.addListener(this.windowBox, NodeEvent.TOUCH_END_CAPTURE, this.onLift);
    this.addListener(this.windowBox, NodeEvent.TOUCH_CANCEL_CAPTURE, this.onLift);
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.fill);
  }

  override onShow(): void {
    this.windowBox.visible = false;
    this.fill();
    this.timer.loop(LOOK_MS, this, this.fill);
  }

  override onHide(): void {
    App.Tween.clearAll(this.containerBox);
    this.datas = [];
    this.index = 0;
  }

  getCard(uiId: string): MainSwiperCard | undefined {
    if (!this.datas.some((row) => row.id === uiId)) return undefined;
    return [this.cardTwo, this.cardThree, this.cardOne].find((card) => card.lo?.id === uiId);
  }

  isCurrentCard(uiId: string): boolean {
    return this.datas[this.index]?.id === uiId;
  }

  /** Updates the rows. While they are the same, the timer goes on, as there are many events. */
  private fill(): void {
    const rows = UiSettings.getSorted(this.uiType).filter((row) => MainSwiperTimeHelper.ins.isOpen(row.id));
    if (rows.length === this.datas.length && rows.every((row, at) => row === this.datas[at])) {
      this.showCards();
      return;
    }
    this.datas = rows;
    if (this.index >= rows.length) this.index = 0;
    this.step = 0;
    this.windowBox.visible = rows.length > 0;
    this.settle();
  }

  private showCards(): void {
    const { datas, index } = this;
    for (const [at, card] of [this.cardOne, this.cardTwo, this.cardThree].entries()) {
      const row = datas[(index + at - 1 + datas.length) % datas.length];
      if (row) card.setData(row);
    }
  }

  private showDots(): void {
    const { dots, datas } = this;
    while (dots.length < datas.length) {
      const dot = image('', { w: DOT.size }).make('pointNode').size(DOT.size, DOT.size);
      this.pointBox.addChildLast(dot);
      dots.push(dot);
    }
    const current = (this.index + this.step + datas.length) % datas.length;
    for (const [at, dot] of dots.entries()) {
      dot.visible = at < datas.length;
      dot.skin = at === current ? DOT.current : DOT.other;
    }
  }

  private slide(step = 1): void {
    this.step = step;
    this.showDots();
    // The next slide is planned already, in case something ends this one on its way.
    this.timer.loop(SLIDE_MS + REST_MS, this, this.slide);
    App.Tween.to(this.containerBox, { x: -step * CARD_SIZE.w }, SLIDE_MS, 'quadOut', () => this.settle());
  }

  /** Makes the card that has slid in the middle one, and puts the strip back in its place. */
  private settle(): void {
    const count = this.datas.length;
    App.Tween.clearAll(this.containerBox);
    this.index = count > 0 ? (this.index + this.step + count) % count : 0;
    this.step = 0;
    this.containerBox.x = 0;
    this.showCards();
    this.showDots();
    if (count > 1) this.timer.loop(REST_MS, this, this.slide);
    else this.timer.clear(this, this.slide);
  }

  private onPress(): void {
    if (this.step !== 0) this.settle();
    this.timer.clear(this, this.slide);
  }

  private onDrag(touch: UITouch): void {
    if (this.datas.length > 1) this.containerBox.x = clamp(touch.x - touch.startX, -CARD_SIZE.w, CARD_SIZE.w);
  }

  private onLift(touch: UITouch): void {
    const moved = touch.x - touch.startX;
    if (this.datas.length > 1 && Math.abs(moved) > SWIPE_DISTANCE) {
      touch.stopPropagation();
      this.slide(-Math.sign(moved));
    } else {
      this.settle();
    }
  }
}
