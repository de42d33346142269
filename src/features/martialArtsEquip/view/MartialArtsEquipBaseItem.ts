import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';

const ON_PICTURE = { size: TypeSize.small, color: Look.paper, stroke: Look.ink };

const MartialArtsEquipBaseItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: 0, y: 0, w: 110, h: 110 }),
    qualityK2Img: image('', { x: 0, y: 0, w: 92, h: 92 }),
    iconImg: image('', { x: 0, y: 0, w: 72, h: 72 }),
    typeImg: image('', { x: -40, y: 40, w: 36, h: 36 }),
    stageTF: label('', { ...ON_PICTURE, x: -48, y: -39, align: 'left' }),
    levelTF: label('', { ...ON_PICTURE, x: 48, y: -39, align: 'right' }),
  },
  { w: 110, h: 110 },
);

/** The cell of a piece, wherever one is listed. */
@component('MartialArtsEquipBaseItem')
export class MartialArtsEquipBaseItem extends MartialArtsEquipBaseItemH {
  setData(piece: MartialArtsEquipVoData): void {
    this.qualityKImg.skin = QualityUtil.getQualityUrl(piece.quality);
    this.qualityK2Img.skin = piece.quailtyLo?.kIcon ?? '';
    this.iconImg.skin = piece.icon;
    this.typeImg.skin = MartialArtsTypeConfigLO.get(piece.martialArtsType)?.minIcon ?? '';
    this.levelTF.text = piece.level > 0 ? `${piece.level}` : '';
    this.stageTF.text = piece.stage > 0 ? `${piece.stage}阶` : '';
  }
}
