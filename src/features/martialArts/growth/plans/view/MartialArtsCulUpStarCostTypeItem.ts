import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { drawMaterial, lookOfCost, materialFace } from '../../materials/view/materialFace';
import type { CostEntry } from '../MartialArtsBaseIdUpSatrCostVoData';

const MartialArtsCulUpStarCostTypeItemH = bind(CBaseView, materialFace(16, -54), { w: 128, h: 144 });

/** One type of material of a same-name up-star, red while it is short. */
@component('MartialArtsCulUpStarCostTypeItem')
export class MartialArtsCulUpStarCostTypeItem extends MartialArtsCulUpStarCostTypeItemH {
  setData({ cost, isEnough }: CostEntry, baseId: number): void {
    const look = lookOfCost(cost, baseId);
    drawMaterial(this, { ...look, name: `${look.name}x${cost.count}` });
    this.nameTF.w = this.w;
    this.nameTF.fontColor = isEnough ? Look.ink : Look.cinnabar;
    this.iconImg.alpha = isEnough ? 1 : 0.4;
  }
}
