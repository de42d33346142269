import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { countdown, image, redDot, title } from '#ui/layout/pieces';
import { HeroPermanentLotteryMgr, type LotteryTypeEntry } from '../pools/HeroPermanentLotteryMgr';
import { ON_NIGHT } from '../view/pieces';

/** As wide as the tabs above it. */
const SIZE = { w: 208, h: 80 };

const HeroPermanentLotteryTypeItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, ...SIZE }),
    nameTF: title('', { x: 0, y: 0, w: 184, size: 32, stroke: Look.ink }),
    timeTF: countdown('$1', {
      x: 0,
      y: -22,
      size: TypeSize.small,
      ...ON_NIGHT,
      format: (ms) => DateUtil.chineseCountDown(ms),
    }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: SIZE.w + 8, h: SIZE.h + 8, stretch: true }),
    redImg: redDot({ x: 90, y: 28 }),
  },
  SIZE,
);

/** The banner of one pool. */
@component('HeroPermanentLotteryTypeItem')
export class HeroPermanentLotteryTypeItem extends HeroPermanentLotteryTypeItemH {
  show(entry: LotteryTypeEntry, isSelected: boolean, onTap: () => void): void {
    const mgr = HeroPermanentLotteryMgr.ins;
    const theme = mgr.parser(entry);
    this.setTap(onTap);
    this.bgImg.skin = mgr.bannerIcon(entry);
    this.bgImg.alpha = isSelected ? 1 : 0.6;
    this.nameTF.text = mgr.bannerName(entry);
    this.nameTF.y = theme ? 12 : 0;
    this.selectImg.visible = isSelected;
    this.redImg.visible = mgr.redPoint(entry);
    if (theme) this.timeTF.set(theme.endTime);
    this.timeTF.visible = !!theme;
  }
}
