import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, closeButton, image, medalButton, repeat, richText, stack, view } from '#ui/layout/pieces';
import { TreasureBoxAnimationView } from './TreasureBoxAnimationView';
import { TreasureBoxItem } from './TreasureBoxItem';
import { TreasureExchangeBox } from './TreasureExchangeBox';

/** Whatever stands on the backdrop's ground keeps its distance to the lower edge, on screens of any height. */
export const TreasureBoxSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_DJ_1', { ...BACKDROP, x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.TREASURE_BOX }),
    stageBox: box(
      { grow: true, fill: true },
      {
        animationView: view(() => TreasureBoxAnimationView, { wcenterX: 0, wbottom: 328 }),
        exchangeBox: view(() => TreasureExchangeBox, { wright: 24, wtop: 48 }),
        helpBtn: medalButton('加成', { emblem: 'house', wleft: 32, wtop: 40 }),
        descBox: backed(
          stack(
            { wcenterX: 0, wbottom: 324, w: 640, h: 80 },
            { descHTML: richText('', { w: 600, align: 'center', color: Look.paper }) },
          ),
          LookPicture.plate,
        ),
        boxRow: repeat(() => TreasureBoxItem, { flow: 'row', wcenterX: 0, wbottom: 176, w: 704, h: 136, gap: 12 }),
        openBtn: button('暂无宝箱', { main: true, wcenterX: 0, wbottom: 56, w: 288 }),
        closeBtn: closeButton({ wleft: 40, wbottom: 60 }),
      },
    ),
  },
  { gap: 0 },
);
