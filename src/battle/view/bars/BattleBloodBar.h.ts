import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { battleBar } from './BattleProgressBar';

const FILL = { x: 0, y: 0, w: 96, h: 8 };

export const BattleBloodBarH = bind(
  CBaseView,
  {
    groundImg: image('battle_bar_ground', { x: 0, y: 0, w: 102, h: 14 }),
    /** Follows with a delay, so that the loss is visible for a moment. */
    diBar: battleBar('battle_bar_lost', FILL),
    upBar: battleBar('battle_bar_enemy', FILL),
    shieldBar: battleBar('battle_bar_shield', { ...FILL, y: 9, h: 4 }),
  },
  { w: 102, h: 14 },
);
