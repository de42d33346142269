import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { PlayerBaseVo } from '../OtherPlayerInfo';
import { PlayerHead } from './PlayerHead';

const PlayerRowH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead, { x: -212, y: 0 }),
    levelImg: image('main_tablet', { x: -212, y: -44, w: 104, h: 44, scale: 0.7, stretch: true }),
    levelTF: label('', { x: -212, y: -44, w: 60, size: TypeSize.small, color: Look.paper }),
    nameTF: label('', { x: -144, y: 36, w: 216, size: TypeSize.large, align: 'left' }),
    fightTF: label('', { x: -144, y: 0, w: 216, color: Look.cinnabar, align: 'left' }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/**
 * A player in a list of friends, members or opponents. Each list extends it for its own row, with space for a line
 * below the fight power and for buttons at the right.
 */
export class PlayerRow extends PlayerRowH {
  /** The level may be missing, as some records don't have it. */
  protected showPlayer(player: Omit<PlayerBaseVo, 'roleId' | 'level'> & { level?: number }): void {
    this.avatar.setAvatar(player);
    this.levelImg.visible = player.level !== undefined;
    this.levelTF.text = `${player.level ?? ''}`;
    this.nameTF.text = player.name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(player.score ?? 0)}`;
  }
}
