import { GrandDrawFoot } from '#features/lottery/grand/view/GrandDrawFoot';
import { ON_NIGHT } from '#features/lottery/recruit/view/pieces';
import { nightStage } from '#features/lottery/theme/view/pieces';
import { bannerTitle } from '#model/cell/bannerTitle';
import { RewardCell } from '#model/cell/RewardCell';
import { defineClip } from '#ui/animation/clips';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  animated,
  box,
  column,
  countdown,
  image,
  label,
  medalButton,
  repeat,
  richText,
  row,
  stack,
  view,
} from '#ui/layout/pieces';
import { EventTab } from '../../../shared/EventTab';
import { LoulanTreasureHuntRecordItem } from './LoulanTreasureHuntRecordItem';

export const CARAVAN = 'loulanCaravan';

/** Leads the caravan from one edge of the desert to the other, with the gait of camels. */
defineClip(CARAVAN, {
  duration: 28,
  wrapMode: 'loop',
  tracks: {
    '': {
      x: [
        [0, 400],
        [28, -400],
      ],
      '+y': Array.from({ length: 29 }, (_, step): [number, number, 'sineInOut'] => [
        step,
        step % 2 ? 5 : 0,
        'sineInOut',
      ]),
    },
  },
});

const camel = (x: number, size: number) => image('ui_emblem_camel', { x, y: size / 2, w: size, h: size, alpha: 0.85 });

export const LoulanTreasureHuntViewH = bind(
  EventTab,
  {
    stageBox: nightStage('dunes_orange', {
      bgImg: image('', { sidedAlign: 0 }),
      caravanBox: animated(
        box({ x: 0, y: 168, w: 8, h: 8 }, { leadImg: camel(-84, 72), midImg: camel(0, 68), lastImg: camel(80, 64) }),
        CARAVAN,
      ),
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', {
        wleft: 36,
        wtop: 88,
        w: 320,
        align: 'left',
        ...ON_NIGHT,
        size: TypeSize.small,
      }),
      sideBox: column(
        { wright: 16, wtop: 24, w: 88, h: 448, gap: 28, justify: 'start', live: true },
        {
          chargeBtn: medalButton('选择大奖', { emblem: 'card-exchange' }),
          preBtn: medalButton('概率', { emblem: 'rolling-dices' }),
          recordBtn: medalButton('寻宝录', { emblem: 'tied-scroll' }),
          giftBtn: medalButton('助力礼包', { emblem: 'present' }, { giftRed: redPoint() }),
        },
      ),
      grandBox: stack(
        { x: -32, y: 56, w: 232, h: 232 },
        {
          glowImg: image('ui_guang', { w: 440, h: 440 }),
          diImg: image('', { w: 216, h: 216 }),
          emptyImg: image('ui_emblem_locked-chest', { w: 176, h: 176 }),
          reward1: view(() => RewardCell, { scale: 1.5 }),
        },
      ),
      coreBox: repeat(() => RewardCell, { flow: 'row', wleft: 24, wbottom: 168, w: 512, h: 96, gap: 4 }),
      recordBox: stack(
        { wcenterX: 0, wbottom: 80, w: 592, h: 72 },
        {
          recordDkImg: image(LookPicture.plate, { w: 592, h: 72, stretch: true }),
          recordList: repeat(() => LoulanTreasureHuntRecordItem, { flow: 'column', w: 560, h: 64, gap: 0 }),
          noRecordTF: label('宝藏尚无人寻得，少侠请先', { w: 560, size: TypeSize.small, color: Look.paper }),
        },
      ),
      tipsBox: row(
        { wcenterX: 0, wbottom: 16, w: 592, h: 48 },
        { tipsHtml: richText('', { w: 560, align: 'center', size: TypeSize.large, color: Look.paper }) },
      ),
    }),
    drawFoot: view(() => GrandDrawFoot),
  },
  { w: 640, h: 1000, gap: 8 },
);
