import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { MartialArtsBaseCell, type PlayerCardInfo } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';

const PlayerMartItemH = bind(
  CBaseView,
  {
    artCell: view(() => MartialArtsBaseCell, { x: 0, y: 16, scale: 0.68 }),
    nameTF: label('', { x: 0, y: -76, w: 104, size: TypeSize.small }),
  },
  { w: 104, h: 180 },
);

/** A martial art in another player's lineup. */
@component('PlayerMartItem')
export class PlayerMartItem extends PlayerMartItemH {
  /** On so small a card the level would be hard to read. */
  override onInit(): void {
    this.artCell.levelTF.fontSize = 28;
  }

  setData(art: PlayerCardInfo): void {
    this.artCell.setPlayerInfoData(art);
    this.nameTF.text = MartialArtsConfig.get(art.baseId)?.name ?? '';
  }
}
