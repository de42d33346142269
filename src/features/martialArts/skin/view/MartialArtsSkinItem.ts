import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsSkinQualityConfigLO } from '#tables/martialArts/MartialArtsSkinQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { alternatingSpine } from '../../view/cell/AlternatingSpine';
import { CELL_SIZE } from '../../view/cell/cardFace';
import { MartialArtsSkinMgr, type SkinRow } from '../MartialArtsSkinMgr';

const WHOLE = { x: 0, y: 0, ...CELL_SIZE };

const MartialArtsSkinItemH = bind(
  CBaseView,
  {
    iconImg: image('', WHOLE),
    iconSpine: alternatingSpine({ x: 0, y: 0, scale: CELL_SIZE.w / 240 }),
    kImg: image('', WHOLE),
    coverImg: image('ui_mask', { ...WHOLE, w: CELL_SIZE.w - 4, h: CELL_SIZE.h - 4, stretch: true, alpha: 0.6 }),
    nameTF: label('', { x: 0, y: -82, w: 128, ...ON_PICTURE }),
    lockImg: image('lock', { x: -48, y: 76, w: 28, h: 32 }),
    signImg: image('', { x: 50, y: 70, w: 32, h: 48 }),
    useImg: image('seal_穿戴', { x: -48, y: 68, w: 36, h: 54 }),
    selectImg: image('art_chosen', WHOLE),
    redImg: image('red_dot', { x: 60, y: -60, w: 24, h: 24 }),
  },
  CELL_SIZE,
);

/** One skin of a kind, shaded until it is active. */
@component('MartialArtsSkinItem')
export class MartialArtsSkinItem extends MartialArtsSkinItemH {
  setData(skin: SkinRow, selectedId?: number, wornId?: number): void {
    const { id, baseId, name, quality } = skin;
    const kind = MartialArtsConfig.get(baseId);
    const look = MartialArtsSkinQualityConfigLO.get(quality);
    this.iconSpine.alternate(kind?.hkapaiSpine(undefined, id) ?? '', (isAlive) => {
      this.iconImg.skin = (!isAlive && kind?.hkapaiIcon(undefined, id)) || '';
    });
    this.kImg.skin = look?.kIcon ?? '';
    this.signImg.skin = look?.sign ?? '';
    this.nameTF.text = name;
    this.coverImg.visible = this.lockImg.visible = !MartialArtsSkinMgr.ins.isActive(id);
    this.useImg.visible = id === wornId;
    this.selectImg.visible = id === selectedId;
    this.redImg.visible = MartialArtsSkinMgr.ins.canBuy(skin);
  }
}
