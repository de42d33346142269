import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, title } from '#ui/layout/pieces';
import { showRedPointOf } from '../opening/showRedPointOf';
import { captionOf, type UiSetting } from '../opening/UiSettings';
import { MainSwiperTimeHelper } from './MainSwiperTimeHelper';

export const CARD_SIZE = { w: 168, h: 104 };

const MainSwiperCardH = bind(
  CBaseView,
  {
    bannerImg: image('', { x: 0, y: 0, ...CARD_SIZE }),
    titleTF: title('', { x: -74, y: 22, w: 100, size: 26, align: 'left', stroke: Look.ink }),
    timeBox: backed(
      box({ x: 0, y: -22, w: 152, h: 28 }, { timeTF: label('', { w: 144, size: TypeSize.small, color: Look.paper }) }),
      LookPicture.plate,
    ),
    redPoint: redPoint('', { wtop: 0, wright: 0 }),
  },
  CARD_SIZE,
);

/** The card of one event in the swiper, with the time that is left. */
@component('MainSwiperCard')
export class MainSwiperCard extends MainSwiperCardH {
  lo: UiSetting | undefined;
  private endTime = 0;
  private readonly deadline = new Deadline();

  override onInit(): void {
    this.addClick(this, () => MainUIMgr.ins.openFun(this.lo?.id ?? ''));
  }

  override onHide(): void {
    this.stopCountdown();
  }

  setData(row: UiSetting): void {
    if (row !== this.lo) {
      this.lo = row;
      this.titleTF.text = captionOf(row);
      this.bannerImg.skin = row.titlePath.split(',')[1] ?? '';
      showRedPointOf(this.redPoint, row);
    }
    const endTime = MainSwiperTimeHelper.ins.getEndTime(row.id);
    if (endTime !== this.endTime) this.stopCountdown();
    if (endTime <= TimerMgr.time) {
      this.timeBox.visible = false;
      return;
    }
    this.endTime = endTime;
    if (!this.deadline.isSet) {
      this.deadline.set(
        endTime,
        () => this.stopCountdown(),
        () => this.showTimeLeft(),
      );
    }
    this.timeBox.visible = true;
    this.showTimeLeft();
  }

  private showTimeLeft(): void {
    const left = DateUtil.chineseCountDown2(Math.max(0, this.endTime - TimerMgr.time));
    this.timeTF.text = MainSwiperTimeHelper.ins.getTemplate(this.lo?.id ?? '').replace('$1', left);
  }

  private stopCountdown(): void {
    this.deadline.clear();
    this.timeBox.visible = false;
  }
}
