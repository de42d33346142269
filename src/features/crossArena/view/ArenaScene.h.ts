import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { newsSpace, redPoint, seasonPlate } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, LookPicture, TypeSize } from '#ui/layout/look';
import { button, closeButton, image, medalButton, row, view } from '#ui/layout/pieces';
import { ArenaRankView } from './ArenaRankView';

/** The podium stands before the backdrop, what follows it on paper. */
const SHEET = { wcenterX: 0, wtop: 488, wbottom: 144, w: 640 };

export const ArenaSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_DJ_1', { x: 0, y: 0, ...BACKDROP }),
    sheetImg: image(LookPicture.window, { ...SHEET, stretch: true }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.ARENA }),
    newsBox: newsSpace(),
    timeBox: seasonPlate(),
    rankView: view(() => ArenaRankView, { grow: true, w: 560 }),
    buttonBox: row(
      { h: 176, gap: 24 },
      {
        closeBtn: closeButton(),
        rankingRewardBtn: medalButton('奖励', { emblem: 'bronze-cup' }),
        attackBtn: button(
          '挑战',
          { main: true, w: 240, h: 88, size: TypeSize.title },
          { redPoint: redPoint(UiId.ARENA) },
        ),
        storeBtn: medalButton('商店', { emblem: 'shop' }),
        fundBtn: medalButton('基金', { emblem: 'crossed-swords' }),
      },
    ),
  },
  { gap: 8, pad: 0 },
);
