import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, column, image, stack, view } from '#ui/layout/pieces';
import { StorageBoxTabBar } from './StorageBoxTabBar';

export const StorageBoxWinH = bind(
  CBaseScene,
  {
    bgImg: image('bg_scene_night', { x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle),
    sheetBox: stack(
      { grow: true, fill: true },
      {
        sheetImg: image(LookPicture.window, { fill: true, stretch: true }),
        bodyBox: column({ fill: true, pad: 40 }, { viewBox: box({ grow: true, fill: true }) }),
      },
    ),
    tabBar: view(() => StorageBoxTabBar),
  },
  { gap: 0, pad: 0 },
);
