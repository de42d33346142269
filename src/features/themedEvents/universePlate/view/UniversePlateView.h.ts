import { DrawButton } from '#features/lottery/recruit/view/DrawButton';
import { ON_NIGHT } from '#features/lottery/recruit/view/pieces';
import { nightStage } from '#features/lottery/theme/view/pieces';
import { UiId } from '#framework/UiId';
import { bannerTitle } from '#model/cell/bannerTitle';
import { defineClip } from '#ui/animation/clips';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  animated,
  backed,
  box,
  column,
  countdown,
  image,
  label,
  medalButton,
  row,
  stack,
  view,
} from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { EventTab } from '../../shared/EventTab';

const HEAVEN = 'plateHeaven';

/** The signs between the rings go round by themselves. */
defineClip(HEAVEN, {
  duration: 90,
  wrapMode: 'loop',
  tracks: {
    '': {
      angle: [
        [0, 0],
        [90, -360],
      ],
    },
  },
});

const PLATE_SIZE = 608;
const centred = (size: number) => ({ x: 0, y: 0, w: size, h: size });

export const UniversePlateViewH = bind(
  EventTab,
  {
    stageBox: nightStage('stars_purple', {
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', {
        wleft: 36,
        wtop: 88,
        w: 304,
        align: 'left',
        ...ON_NIGHT,
        size: TypeSize.small,
      }),
      sideBox: row(
        { wright: 16, wtop: 6, w: 304, h: 112, gap: 20, justify: 'end' },
        {
          preBtn: medalButton('概率', { emblem: 'rolling-dices' }),
          taskBtn: medalButton('', { emblem: 'scroll-brush' }, { taskRed: redPoint(UiId.UNIVERSE_PLATE_TASK) }),
          mallBox: medalButton('礼包', { emblem: 'present' }, { giftRed: redPoint(UiId.UNIVERSE_PLATE_IN_PURCHASE) }),
        },
      ),
      plateBox: box(
        { x: 0, y: -14, w: PLATE_SIZE, h: PLATE_SIZE },
        {
          outerBox: box(centred(PLATE_SIZE), { outerImg: image('plate_outer', centred(PLATE_SIZE)) }),
          heavenBox: animated(box(centred(412), { heavenImg: image('plate_heaven', centred(412)) }), HEAVEN),
          innerBox: box(centred(352), { innerImg: image('plate_inner', centred(352)) }),
          pointImg: image('plate_needle', centred(208)),
          hubImg: image('plate_hub', centred(104)),
          topImg: image('wheel_pointer', { x: 0, y: 300, w: 44, h: 56, angle: 180 }),
        },
      ),
      hurryBox: box({ x: 0, y: -14, w: PLATE_SIZE, h: PLATE_SIZE, visible: false }),
      footBox: column(
        { wcenterX: 0, wbottom: 12, w: 600, gap: 4 },
        {
          tipsBox: backed(
            row(
              { h: 48, pad: [0, 24, 0, 24], gap: 8, live: true },
              {
                beforeTF: label('再转', { color: Look.paper }),
                tipsTF: label('', { size: TypeSize.title, color: Look.gold }),
                afterTF: label('后必开天门', { color: Look.paper }),
              },
            ),
            LookPicture.plate,
          ),
          hurryTF: label('轻点乾坤宝盘，跳过转动', { h: 48, visible: false, ...ON_PICTURE }),
        },
      ),
      resetBtn: medalButton(
        '重置外圈',
        { emblem: 'cycle', wleft: 16, wbottom: 48 },
        { suoImg: image('lock', { x: 28, y: 24, w: 36, h: 36 }) },
      ),
      skipBox: column(
        { wright: 8, wbottom: 16, gap: 0 },
        { skipCheck: view(() => SelectCheckItem), skipTF: label('跳过动画', { size: TypeSize.small, ...ON_NIGHT }) },
      ),
    }),
    drawBox: stack(
      { fill: true, h: 128 },
      {
        buttonsBox: row(
          { gap: 32 },
          { oneCost: view(() => DrawButton, {}, { isMain: false }), tenCost: view(() => DrawButton) },
        ),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
