import { bannerTitle } from '#model/cell/bannerTitle';
import { RewardCell } from '#model/cell/RewardCell';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  animated,
  backed,
  box,
  column,
  countdown,
  image,
  medalButton,
  richText,
  row,
  spine,
  view,
} from '#ui/layout/pieces';
import { GrandDrawFoot } from '../../grand/view/GrandDrawFoot';
import { nightStage } from './pieces';

defineClip('grandPrizeFloat', {
  wrapMode: 'pingPong',
  tracks: {
    '': {
      y: [
        [0, -8],
        [2, 8, 'sineInOut'],
      ],
    },
  },
});

export const ThemeLotteryMainViewH = bind(
  CBaseView,
  {
    stageBox: nightStage('theme', {
      fireflySpine: spine('zhaomu_yinghuo', { x: 0, y: 0, scale: 0.7, play: 'loop', loop: true }),
      prizeBox: box(
        { x: 0, y: -8, w: 400, h: 400 },
        {
          glowImg: image('ui_guang', { x: 0, y: 0, w: 600, h: 600 }),
          marBox: animated(
            box(
              { x: 0, y: 0, w: 400, h: 400 },
              {
                marImg: image('', { x: 0, y: 0, w: 400, h: 400 }),
                frameImg: image(LookPicture.selected, { x: 0, y: 0, w: 384, h: 384, stretch: true }),
                descImg: image('', { x: 0, y: -176 }),
                marNameImg: image('', { x: -232, y: 24, scale: 1.3 }),
                qualityImg: image('', { x: -232, y: -128, w: 56, h: 56 }),
              },
            ),
            'grandPrizeFloat',
          ),
          grandBox: box(
            { x: 0, y: 0, w: 240, h: 240 },
            {
              emptyImg: image('ui_emblem_scroll-unfurled', { x: 0, y: 0, w: 280, h: 280 }),
              grandCell: view(() => RewardCell, { x: 0, y: 0, scale: 1.8 }),
            },
          ),
        },
      ),
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', {
        wleft: 36,
        wtop: 88,
        w: 320,
        align: 'left',
        size: TypeSize.small,
        color: Look.paper,
        stroke: Look.ink,
      }),
      sideBox: column(
        { wright: 16, wtop: 24, w: 88, h: 336, gap: 24, justify: 'start', live: true },
        {
          chargeBtn: medalButton('更换大奖', { emblem: 'card-exchange' }),
          preBtn: medalButton('概率', { emblem: 'rolling-dices' }),
          giftBtn: medalButton('助力礼包', { emblem: 'present' }, { giftRed: redPoint() }),
        },
      ),
      tipsBox: backed(
        row(
          { wcenterX: 0, wbottom: 24, w: 560, h: 56 },
          { tipsHtml: richText('', { w: 528, align: 'center', size: TypeSize.large, color: Look.paper }) },
        ),
        LookPicture.plate,
      ),
    }),
    drawFoot: view(() => GrandDrawFoot),
  },
  { w: 640, h: 1000, gap: 8 },
);
