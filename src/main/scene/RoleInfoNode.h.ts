import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, title, view } from '#ui/layout/pieces';

export const RoleInfoNodeH = bind(
  CBaseView,
  {
    playerNameTF: label('', { x: -36, y: 26, w: 184, align: 'left', ...ON_PICTURE }),
    fightImg: image('main_tablet', { x: 44, y: -18, w: 216, h: 48, stretch: true }),
    fightNameTF: title('战', { x: -20, y: -18, size: TypeSize.large, color: '#f08a5d' }),
    fightTF: label('', { x: 0, y: -18, w: 136, size: TypeSize.large, align: 'left', color: '#f6d98a' }),
    avatar: view(() => PlayerHead, { x: -100, y: 0 }),
    levelImg: image('main_tablet', { x: -100, y: -44, w: 104, h: 44, scale: 0.7, stretch: true }),
    levelTF: label('', { x: -100, y: -44, w: 60, size: TypeSize.small, color: Look.paper }),
    roleRed: redPoint('', { wtop: -4, wright: 196 }),
  },
  { w: 312, h: 112 },
);
