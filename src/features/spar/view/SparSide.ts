import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { viewPlayer } from '#features/ranking/ranked';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SparSideH = bind(
  CBaseView,
  {
    roleImg: image('', { x: -20, y: 28, w: 96, h: 96 }),
    artImg: image('', { x: 44, y: 4, w: 48, h: 48 }),
    winImg: image('seal_胜', { x: 44, y: 52, w: 44, h: 44 }),
    nameTF: label('', { x: 0, y: -34, w: 144, size: TypeSize.small, ...ON_PICTURE }),
    fightTF: label('', { x: 0, y: -60, w: 144, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 144, h: 160 },
);

/** As another player's client has sent it: roles and martial arts may be unknown here. */
export interface Sparring {
  id?: Id | null | undefined;
  name?: string | null | undefined;
  role?: number | undefined;
  artId?: number | undefined;
  fight?: number | undefined;
}

/** One of the two who spar. A tap on the picture tells more of them. */
@component('SparSide')
export class SparSide extends SparSideH {
  setData({ id, name, role, artId, fight }: Sparring, isWinner = false): void {
    this.roleImg.skin = (role && PlayerRoleConfig.get(role)?.roleLo?.squareIcon) || '';
    this.artImg.skin = (artId && MartialArtsConfig.get(artId)?.squareIcon) || '';
    this.winImg.visible = isWinner;
    this.nameTF.text = name ?? '';
    this.fightTF.text = `战力${StringUtil.num2Wan(fight ?? 0)}`;
    this.setTap(() => viewPlayer(id ?? undefined), this.roleImg);
  }
}
