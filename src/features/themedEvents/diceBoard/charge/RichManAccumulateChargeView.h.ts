import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, redDot, row, stack, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';

export const RichManAccumulateChargeViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    fanBox: box(
      { w: 640, grow: true },
      {
        fanImg: image('wheel_fan', { x: 0, y: -20, w: 512, h: 512 }),
        grandBgImg: image('ui_guang', { x: 0, y: 176, w: 240, h: 240, visible: false }),
        slotBox: box({ x: 0, y: -20, w: 8, h: 8 }),
        stateBox: stack({ x: 0, y: -20, w: 8, h: 304 }, { needleImg: image('wheel_needle', { x: 0, y: 76 }) }),
        hubImg: image('wheel_hub', { x: 0, y: -20, w: 120, h: 120 }),
        lotteryRemainTF: label('', { x: 0, y: -12, w: 96, size: TypeSize.title, color: Look.gold }),
        remainTF: label('次机会', { x: 0, y: -44, w: 96, size: TypeSize.small, color: Look.paper }),
        lotteryBtnBox: button('抽奖', { x: 0, y: -196, w: 208, main: true }, { lotteryRedImg: redDot() }),
      },
    ),
    chargedBox: backed(
      row(
        { fill: true, h: 80, gap: 12, pad: [0, 24, 0, 24] },
        {
          accTF: label('累计充值(元)', { color: Look.fadedInk }),
          accNumTF: label('', { grow: true, align: 'left', size: TypeSize.title, color: Look.cinnabar }),
          accNextTF: label('', { w: 296, align: 'right', color: Look.fadedInk }),
        },
      ),
      LookPicture.card,
    ),
    accBox: backed(
      row(
        { fill: true, h: 152, gap: 16, pad: [0, 24, 0, 24] },
        {
          tierBox: column(
            { grow: true, align: 'start', gap: 4 },
            { tierTF: label('', { fill: true, align: 'left' }), rewBox: view(() => RewardStrip, { fill: true }) },
          ),
          drawBtn: button('领取', { w: 152, h: 72, main: true }, { drawRedImg: redDot() }),
        },
      ),
      LookPicture.card,
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
