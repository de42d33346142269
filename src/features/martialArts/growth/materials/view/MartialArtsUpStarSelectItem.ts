import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { drawMaterial, type MaterialLook, materialFace, TILE } from './materialFace';

const TILE_Y = 16;

const MartialArtsUpStarSelectItemH = bind(
  CBaseView,
  {
    ...materialFace(TILE_Y, -54),
    levelTF: label('', { x: 46, y: 52, size: TypeSize.small, ...ON_PICTURE, align: 'right' }),
    coverImg: image(LookPicture.plate, { x: 0, y: TILE_Y, w: TILE, h: TILE, stretch: true, alpha: 0.45 }),
    markGroundImg: image(LookPicture.field, { x: 0, y: TILE_Y, w: 48, h: 48, stretch: true }),
    markImg: image('', { x: 0, y: TILE_Y, w: 40, h: 40 }),
  },
  { w: 128, h: 144 },
);

export interface CandidateState {
  isSelect?: boolean;
  isLocked?: boolean;
  level?: number;
  nameColor?: string;
}

/** A candidate of a material window. */
@component('MartialArtsUpStarSelectItem', 'MartialArtsCulMaterialSelectItem')
export class MartialArtsUpStarSelectItem extends MartialArtsUpStarSelectItemH {
  show(look: MaterialLook, { isSelect = false, isLocked = false, level, nameColor }: CandidateState = {}): void {
    drawMaterial(this, look);
    this.nameTF.w = this.w;
    this.nameTF.fontColor = nameColor ?? Look.ink;
    this.levelTF.text = level ? `${level}级` : '';
    this.coverImg.visible = this.markGroundImg.visible = this.markImg.visible = isSelect || isLocked;
    this.markImg.skin = isSelect ? 'img_common_dg05' : 'img_common_js01';
  }
}
