import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, closeButton, image, label, list, tabs, title, view } from '#ui/layout/pieces';
import { PlayerCultivateItem } from './PlayerCultivateItem';
import { PlayerMartItem } from './PlayerMartItem';

const LINE = { x: -24, w: 280, align: 'left', ...ON_PICTURE } as const;

export const PlayerInfoWinH = bind(CBaseWin, {
  titleTF: title('侠士名帖'),
  closeBtn: closeButton(),
  stageBox: box(
    { w: 560, h: 400 },
    {
      hillsImg: image('ui_banner_teal', { x: 0, y: 0, w: 560, h: 400 }),
      infoBox: box(
        { x: 0, y: 0, w: 560, h: 400 },
        {
          shadowImg: image('shadow', { x: -156, y: -168, w: 200, h: 48 }),
          uiRole: view(() => RoleSpineAni, { x: -156, y: -168, scale: 1.4 }),
          roleTitleImg: image('', { x: -156, y: 160, w: 196, h: 56 }),
          avatarImg: image('', { x: 20, y: 132, w: 88, h: 88 }),
          roleNameTF: label('', { ...LINE, x: 76, y: 152, w: 192, size: TypeSize.large }),
          playerLevelTF: label('', { ...LINE, x: 76, y: 112, w: 192 }),
          fightImg: image('main_tablet', { x: 116, y: 44, w: 288, h: 56, stretch: true }),
          fightNameTF: title('战', { x: 12, y: 44, size: TypeSize.large, color: '#f08a5d' }),
          fightTF: label('', { x: 40, y: 44, w: 192, size: TypeSize.large, align: 'left', color: '#f6d98a' }),
          experTF: label('', { ...LINE, y: -16 }),
          serverTF: label('', { ...LINE, y: -56 }),
          idTF: label('', { ...LINE, y: -96 }),
          flagCell: view(() => CorpsFlagBaseCell, { x: 4, y: -152, scale: 0.5 }),
          copiesNameTF: label('', { ...LINE, x: 44, y: -152, w: 216 }),
        },
      ),
    },
  ),
  martBtnList: tabs(['进攻功法', '辅助功法']),
  martList: list(() => PlayerMartItem, { horizontal: true, grow: false, gap: 10, h: 176 }),
  emptyTF: label('尚未上阵功法', { over: true, visible: false, color: Look.fadedInk }),
  lineImg: image('divider', { w: 544, h: 16, stretch: true }),
  cultivateList: list(() => PlayerCultivateItem, { horizontal: true, grow: false, gap: 10, h: 136 }),
});
