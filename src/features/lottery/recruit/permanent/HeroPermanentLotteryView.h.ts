import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, column, image, label, progress, redDot, repeat, scroll, spine } from '#ui/layout/pieces';
import { ArtsDrawTab } from '../view/ArtsDrawTab';
import { artsControls, CONTROLS, cover, ON_NIGHT, STAGE, sky } from '../view/pieces';
import { HeroPermanentLotteryTypeItem } from './HeroPermanentLotteryTypeItem';

const TOWER_FOOT = { x: 0, y: -96 };

export const HeroPermanentLotteryViewH = bind(
  ArtsDrawTab,
  {
    ...sky('tower', { picture: 'scenery_summit', top: TOWER_FOOT.y + 48 }),
    towerSpine: spine('gongfa_ta', TOWER_FOOT),
    bookBox: box(TOWER_FOOT),
    containerBox: column(CONTROLS, {
      tabPanel: scroll(
        { horizontal: true, w: 656, h: 96, fill: false, pad: 8 },
        { bannerBox: repeat(() => HeroPermanentLotteryTypeItem, { flow: 'row', h: 80, gap: 8 }) },
      ),
      spaceBox: box({ grow: true }),
      proBox: backed(
        box(
          { w: 400, h: 56 },
          {
            proBar: progress({ x: 16, y: 0, w: 224 }),
            proTF: label('', { x: 16, y: 0, w: 200, size: TypeSize.small, ...ON_NIGHT }),
            scoreTF: label('积分', { x: -144, y: 0, ...ON_NIGHT }),
            giftImg: image('menu_present', { x: 172, y: 0, w: 72, h: 72 }),
            giftRedImg: redDot({ x: 200, y: 24 }),
          },
        ),
        LookPicture.plate,
      ),
      ...artsControls(),
    }),
    coverBox: cover({ fill: true }),
  },
  STAGE,
);
