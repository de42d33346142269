import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, closeButton, column, list, view } from '#ui/layout/pieces';
import { MallTypeTabItem } from './MallTypeTabItem';
import { MallView } from './MallView';

export const MallSceneH = bind(
  CBaseScene,
  {
    bgImg: backdrop('bg_scene_night'),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.MALL_ENTER }),
    sheetBox: backed(
      column({ grow: true, fill: true, pad: 40 }, { mallView: view(() => MallView, { grow: true }) }),
      LookPicture.window,
    ),
    barBox: box(
      { fill: true, h: 104 },
      {
        closeBtn: closeButton({ x: -312, y: 0 }),
        tabList: list(() => MallTypeTabItem, { horizontal: true, x: 52, y: 14, w: 616, h: 96, gap: 4 }),
      },
    ),
  },
  { gap: 0, pad: 0 },
);
