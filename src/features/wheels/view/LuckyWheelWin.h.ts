import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, list, stack, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { LuckyWheelRecordItem } from './LuckyWheelRecordItem';

export const LuckyWheelWinH = bind(
  CBaseWin,
  {
    headView: windowHead(),
    banner: view(() => ActivityBanner, { fill: true }),
    stageBox: box(
      { w: 560, h: 512 },
      {
        outerBox: stack({ x: 0, y: -8, w: 496, h: 496 }, { outerImg: image('wheel_disc_8', { w: 496, h: 496 }) }),
        innerBox: stack({ x: 0, y: -8, w: 256, h: 256 }, { innerImg: image('wheel_disc_6', { w: 256, h: 256 }) }),
        outPointerImg: image('wheel_pointer', { x: 0, y: 232, w: 44, h: 56, angle: 180 }),
        inPointerImg: image('wheel_pointer', { x: 0, y: 20, w: 44, h: 56 }),
        hubImg: image('wheel_hub', { x: 0, y: -8, w: 56, h: 56 }),
        skipBox: column(
          { x: 240, y: -208, gap: 0 },
          {
            jumpBtn: view(() => SelectCheckItem),
            jumpTF: label('跳过动画', { size: TypeSize.small, color: Look.fadedInk }),
          },
        ),
      },
    ),
    recordBox: backed(
      column({ w: 560, h: 120, pad: 12 }, { list: list(() => LuckyWheelRecordItem, { gap: 0, h: 96 }) }),
      LookPicture.card,
    ),
    emptyTF: label('暂无记录', { over: true, color: Look.fadedInk }),
    descTF: label('', { w: 560, color: Look.cinnabar }),
    bottomBox: stack(
      { w: 560, h: 80 },
      {
        watchBtn: button(
          ' ',
          { w: 336, main: true },
          { videoImg: image('ui_emblem_film-projector', { x: -120, y: 0, w: 52, h: 52 }) },
        ),
        challegeBtn: button('转动', { w: 240, main: true }),
        costItem: view(() => CostItemComp, { x: -200, y: 0 }),
      },
    ),
  },
  { gap: 8 },
);
