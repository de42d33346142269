import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { countdown, image, label, stack, view } from '#ui/layout/pieces';
import { BANNER_GOLD, bannerTitle } from './bannerTitle';
import { RewardCell } from './RewardCell';

export const ActivityBannerH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, w: 560, h: 208 }),
    emblemBox: stack(
      { wright: 16, wcenterY: 0, w: 176, h: 176 },
      {
        glowImg: image('ui_guang', { w: 232, h: 232 }),
        emblemImg: image('', { x: 0, y: 0, w: 176, h: 176 }),
        bestBox: stack(
          { x: 0, y: 0, w: 176, h: 176 },
          {
            bestCell: view(() => RewardCell, { x: 0, y: 12 }),
            bestTF: label('', { x: 0, y: -62, w: 160, size: TypeSize.small, color: BANNER_GOLD, stroke: Look.ink }),
          },
        ),
      },
    ),
    titleTF: bannerTitle({ wtop: 24, w: 336, size: 60 }),
    sloganTF: label('', { wleft: 36, wtop: 100, w: 332, align: 'left', ...ON_PICTURE }),
    timeBox: stack(
      { wleft: 32, wbottom: 20, w: 304, h: 40 },
      {
        plateImg: image(LookPicture.plate, { w: 304, h: 40, stretch: true }),
        timeTF: countdown('剩余时间：$1', { w: 280, size: TypeSize.small, color: Look.paper, endedText: '活动已结束' }),
      },
    ),
  },
  { w: 560, h: 208 },
);
