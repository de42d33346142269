import { component } from '#engine/scene/ClassRegistry';
import type { DeployedArt } from '#model/player/OtherPlayerInfo';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const PlayerMartItemH = bind(
  CBaseView,
  {
    cardImg: image('', { x: 0, y: 18, w: 104, h: 140 }),
    levelTF: label('', { x: 0, y: -36, w: 88, size: TypeSize.small, ...ON_PICTURE }),
    nameTF: label('', { x: 0, y: -72, w: 104, size: TypeSize.small }),
  },
  { w: 104, h: 176 },
);

/** A martial art in another player's lineup. */
@component('PlayerMartItem')
export class PlayerMartItem extends PlayerMartItemH {
  setData({ baseId, level }: DeployedArt): void {
    const row = MartialArtsConfigLO.get(baseId);
    this.cardImg.skin = row?.kapaiIcon ?? '';
    this.nameTF.text = row?.name ?? '';
    this.levelTF.text = level ? `${level}级` : '';
  }
}
