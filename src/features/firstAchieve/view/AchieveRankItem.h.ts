import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, view } from '#ui/layout/pieces';

const ACTION = { x: 192, y: -24, w: 136, h: 72 };
const SMALL = { size: TypeSize.small, color: Look.fadedInk };

export const AchieveRankItemH = bind(
  CBaseView,
  {
    taskNameTF: label('', { x: -256, y: 52, w: 512, align: 'left', size: TypeSize.large }),
    playerBox: box(
      { x: -204, y: -26, w: 120, h: 104 },
      {
        playerAavatarImg: image('', { x: 0, y: 14, w: 68, h: 68 }),
        playerNameTF: label('', { ...SMALL, x: 0, y: -36, w: 120, color: Look.cinnabar }),
      },
    ),
    emptyTF: label('虚位以待', { ...SMALL, x: -204, y: -24 }),
    rewsBox: view(() => RewardStrip, { x: -8, y: -24, w: 256 }),
    drawBtn: button('领取', { ...ACTION, main: true }),
    goBtn: button('前往', ACTION),
    drawImg: image('seal_已领', { x: ACTION.x, y: ACTION.y, w: 56, h: 84, angle: 12 }),
  },
  { frame: 'card', w: 560, h: 184 },
);
