import { component } from '#engine/scene/ClassRegistry';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, repeat, title } from '#ui/layout/pieces';
import { SuperPetHandBookMgr } from '../SuperPetHandBookMgr';
import { SuperPetHandBookItem } from './SuperPetHandBookItem';

const SuperPetHandBookQualityItemH = bind(
  CBaseView,
  {
    titleImg: image('', { w: 280, h: 56, stretch: true }),
    titleTF: title('', { over: true, size: TypeSize.large, stroke: Look.ink }),
    handBookBox: repeat(() => SuperPetHandBookItem, { flow: 'grid', columns: 4, gap: 8, w: 632 }),
  },
  { w: 640, gap: 12 },
);

/** The kinds of one quality. */
@component('SuperPetHandBookQualityItem')
export class SuperPetHandBookQualityItem extends SuperPetHandBookQualityItemH {
  setData(quality: number, onEntered: () => void): void {
    const look = SuperPetQualityConfigLO.get(quality);
    if (!look) return;
    this.titleImg.skin = look.handBookDiImg;
    this.titleTF.text = look.qualityName;
    this.titleTF.strokeColor = look.handbookStrokeColor;
    const kinds = SuperPetHandBookMgr.ins.getBaseIdsByQuality(quality);
    this.handBookBox.show(kinds, (cell, baseId) => cell.setData(baseId, onEntered));
    fitView(this.node);
  }
}
