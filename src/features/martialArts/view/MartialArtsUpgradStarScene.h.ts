import { TabbedScene } from '#ui/frames/TabbedScene';
import { bind } from '#ui/layout/bind';
import { box, image, label, view } from '#ui/layout/pieces';
import { SHEET_SIZE, STAGE_GOLD, stepButtons } from './cell/cardSheet';
import { MartialArtsKaPaiItem } from './cell/MartialArtsKaPaiItem';

/** Below the scene's head. */
export const STAGE_TOP = 136;
export const BOND_X = 136;

export const MartialArtsUpgradStarSceneH = bind(TabbedScene, {
  topBox: box(
    { wcenterX: 0, wtop: STAGE_TOP, w: 720, h: SHEET_SIZE.h },
    {
      kaPaiItem: view(() => MartialArtsKaPaiItem, { x: 0, y: 0 }),
      bondBox: box(
        { x: BOND_X, y: -136, w: 248, h: 56 },
        {
          bondImg: image('badge_缘', { x: -104, y: 0, w: 40, h: 40 }),
          bondTF: label('', { x: -76, y: 0, color: STAGE_GOLD, align: 'left' }),
        },
      ),
      ...stepButtons(),
    },
  ),
});
