import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, redDot, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import type { MartialArtsCampConfig } from '../../model/rows/MartialArtsCampConfig';
import type { MartialArtsCampVoData } from '../MartialArtsCampVoData';

export const CHOSEN_RING = 'art_ring_6';

const ICON = { x: 0, y: 14 };

const MartialArtsGoodOrEvilEnterItemH = bind(
  CBaseView,
  {
    iconImg: image('', { ...ICON, w: 96, h: 96 }),
    iconDiImg: image('', { ...ICON, w: 100, h: 100 }),
    selectImg: image(CHOSEN_RING, { ...ICON, w: 120, h: 120 }),
    nameDiImg: image('', { x: 0, y: -48, w: 104, h: 32, stretch: true }),
    nameTF: label('', { x: 0, y: -48, size: TypeSize.small, color: Look.paper }),
    redImg: redDot({ x: 36, y: 48 }),
    upSpine: spine('', { ...ICON, visible: false }),
  },
  { w: 104, h: 128 },
);

/** One attribute of a camp, grey until it has reached the camp's next level. */
@component('MartialArtsGoodOrEvilEnterItem')
export class MartialArtsGoodOrEvilEnterItem extends MartialArtsGoodOrEvilEnterItemH {
  declare dataSource: number;

  setData(camp: MartialArtsCampVoData, isSelected: boolean, onTap: () => void): void {
    const id = this.dataSource;
    this.setTap(onTap);
    this.nameTF.text = `${MartialArtsCampAttrBaseConfigLO.get(id)?.name ?? ''} ${Math.max(0, camp.campAttrLv(id))}级`;
    this.nameTF.fontColor = isSelected ? Look.gold : Look.paper;
    this.nameDiImg.skin = camp.baseLo?.nameDiIcon ?? '';
    this.iconDiImg.skin = camp.baseLo?.iconDiIcon ?? '';
    this.iconImg.skin = camp.baseLo?.attrIcon(id) ?? '';
    this.iconImg.gray = camp.isAttrCanUpgrad(id);
    this.selectImg.visible = isSelected;
    this.redImg.visible = camp.attrUpgradRed(id);
  }

  playAni(camp: MartialArtsCampConfig): void {
    void playOnce(this.upSpine, camp.attrUpSpine, 'enter');
  }

  hideSpine(): void {
    this.upSpine.visible = false;
  }
}
