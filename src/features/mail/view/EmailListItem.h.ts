import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, column, image, label, redDot, view } from '#ui/layout/pieces';

const FADED = { size: TypeSize.small, color: Look.fadedInk };

export const EmailListItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, w: 560, h: 160, stretch: true }),
    emailImg: image('', { w: 96, h: 96 }),
    textBox: column(
      { w: 400, align: 'start', gap: 4 },
      {
        nameTF: label('', { w: 304, size: TypeSize.large, align: 'left' }),
        rewardStrip: view(() => RewardStrip, { w: 400 }, { hasTips: false }),
        dateTF: label('', { ...FADED, over: true, w: 400, align: 'left' }),
      },
    ),
    redImg: redDot({ wleft: 88, wtop: 32 }),
    stateTF: age({ ...FADED, wright: 24, wtop: 24, w: 96, align: 'right' }),
    maskImg: image('seal_已领', { wright: 40, wcenterY: 0, w: 56, h: 84, angle: 12 }),
  },
  { flow: 'row', justify: 'start', pad: 16, w: 560, h: 160 },
);
