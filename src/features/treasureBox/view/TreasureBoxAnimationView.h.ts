import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine, view } from '#ui/layout/pieces';
import { TreasureBoxAnimation } from './TreasureBoxAnimation';

const SKILL = 'skill_xianglongshibazhang';

/** All stand on the ground, at the height of the view's middle. */
export const TreasureBoxAnimationViewH = bind(
  CBaseView,
  {
    downSpine: spine(SKILL, { x: -212, y: 0, visible: false }),
    chestRow: view(() => TreasureBoxAnimation, { x: 68, y: 0 }),
    player: view(() => RoleSpineAni, { x: -552, y: -24, visible: false }),
    upSpine: spine(SKILL, { x: -212, y: 0, visible: false }),
  },
  { w: 720, h: 320 },
);
