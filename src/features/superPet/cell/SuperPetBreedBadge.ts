import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { StageRow } from '../model/rows';
import { MIDDLE } from './pieces';

const SuperPetBreedBadgeH = bind(
  CBaseView,
  {
    breedingImg: image('', { ...MIDDLE, w: 104, h: 40, stretch: true }),
    breedingTF: label('', { ...MIDDLE, w: 88, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 104, h: 40 },
);

/** The name of a stage of aptitude on its plate. */
@component('SuperPetBreedBadge')
export class SuperPetBreedBadge extends SuperPetBreedBadgeH {
  /** The name is written in the colours of `colors`. */
  show(stage: StageRow | undefined, colors = stage): void {
    this.breedingImg.skin = stage?.intelligenceDiImg ?? '';
    this.breedingTF.text = stage?.intelligenceName ?? '';
    this.breedingTF.fontColor = colors?.intelligenceColor || '#FFF7E9';
    this.breedingTF.strokeColor = colors?.intelligenceStrokeColor || '#516982';
  }
}
