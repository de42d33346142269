import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { battleBar } from '../../bars/BattleProgressBar';
import { BattleBuffWrapBox } from './BattleBuffWrapBox';

const BARS_X = 46;

/** Laid out for the attacker. The defender's panel is mirrored. */
export const BattlePlayerInfoViewH = bind(
  CBaseView,
  {
    hpGround: image('battle_groove', { x: BARS_X, y: 22, w: 224, h: 32, stretch: true }),
    hpBar: battleBar('battle_hp', { x: BARS_X, y: 22, w: 216, h: 24 }),
    mpGround: image('battle_groove', { x: BARS_X, y: -6, w: 224, h: 24, stretch: true }),
    mpBar: battleBar('battle_mp', { x: BARS_X, y: -6, w: 216, h: 16 }),
    hpTF: label('', { x: BARS_X, y: 22, size: TypeSize.small, ...ON_PICTURE }),
    mpTF: label('', { x: BARS_X, y: -6, size: TypeSize.small, ...ON_PICTURE }),
    nameTF: label('', { x: BARS_X, y: 56, w: 208, ...ON_PICTURE }),
    headGround: image('ui_card', { x: -110, y: 26, w: 88, h: 88, stretch: true }),
    headImg: image('', { x: -110, y: 26, w: 80, h: 80 }),
    headFrame: image('battle_avatar_frame', { x: -110, y: 26, w: 96, h: 96 }),
    buffBox: view(() => BattleBuffWrapBox, { x: 0, y: -50 }),
  },
  { w: 312, h: 152 },
);
