import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, countdown, image, label, redDot, row, scroll, stack, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';

const price = () => view(() => CostItemComp, { x: 56, y: 0 }, { isPriceOnly: true });

export const SuperWheelWinH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.SUPER_WHEEL),
    banner: view(() => ActivityBanner, { fill: true }),
    stageBox: box(
      { w: 560, h: 496 },
      {
        wheelBox: stack({ x: 0, y: 0, w: 496, h: 496 }, { wheelImg: image('wheel_disc_10', { w: 496, h: 496 }) }),
        wheelPointImg: image('wheel_hub', { x: 0, y: 0, w: 200, h: 200 }),
        accTF: label('', { x: 0, y: 20, w: 160, color: Look.paper }),
        dayRemainTF: label('', { x: 0, y: -20, w: 160, size: TypeSize.small, color: Look.gold }),
        skipBox: view(() => SelectCheckItem, { x: 240, y: -192 }),
        skipTF: label('跳过动画', { x: 240, y: -232, size: TypeSize.small, color: Look.fadedInk }),
        buyBtn: button(
          '',
          { x: -244, y: -188, w: 72, h: 72, skin: '' },
          { curImg: image('', { x: 0, y: 0, w: 64, h: 64 }), buyImg: image('plus', { x: 28, y: -16, w: 32, h: 32 }) },
        ),
        curNumTF: label('', { x: -244, y: -232, w: 96 }),
      },
    ),
    panel: scroll({ horizontal: true, h: 152 }, { accBar: milestoneBar({ fill: false }) }),
    bottomBox: row(
      { gap: 24 },
      {
        oneLotteryBox: button(
          '',
          { w: 264 },
          {
            oneTF: label('抽1次', { x: -60, y: 0, size: TypeSize.large }),
            oneCostView: price(),
            freeTF: label('免费', { x: 56, y: 0, size: TypeSize.large, color: Look.jade }),
            oneRed: redDot(),
            oneFreeTimeTF: countdown('$1后免费', { x: 0, y: -52, size: TypeSize.small, color: Look.fadedInk }),
          },
        ),
        tenLotteryBox: button(
          '',
          { w: 264, main: true },
          { tenTF: label('抽10次', { x: -60, y: 0, size: TypeSize.large, color: Look.paper }), tenCostView: price() },
        ),
      },
    ),
    maskBox: box({ sidedAlign: 0, visible: false }),
  },
  { gap: 8, pad: [104, 40, 56, 40] },
);
