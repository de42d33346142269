import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { countdown, image, label, stack, title, view } from '#ui/layout/pieces';
import { RewardCell } from './RewardCell';

export const ActivityBannerH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, w: 560, h: 208 }),
    emblemBox: stack(
      { wright: 16, wcenterY: 0, w: 176, h: 176 },
      {
        glowImg: image('ui_guang', { w: 232, h: 232 }),
        emblemImg: image('', { w: 176, h: 176 }),
        bestCell: view(() => RewardCell, { x: -76, y: -48, scale: 0.66 }),
      },
    ),
    titleTF: title('', {
      wleft: 32,
      wtop: 24,
      w: 336,
      h: 72,
      size: 60,
      align: 'left',
      color: '#fbe9b7',
      stroke: Look.ink,
    }),
    sloganTF: label('', { wleft: 36, wtop: 100, w: 332, align: 'left', color: Look.paper, stroke: Look.ink }),
    timeBox: stack(
      { wleft: 32, wbottom: 20, w: 256, h: 40 },
      {
        plateImg: image(LookPicture.plate, { w: 256, h: 40, stretch: true }),
        timeTF: countdown('剩余时间：$1', { w: 224, size: TypeSize.small, color: Look.paper, endedText: '活动已结束' }),
      },
    ),
  },
  { w: 560, h: 208 },
);
