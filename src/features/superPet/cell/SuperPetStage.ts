import { component } from '#engine/scene/ClassRegistry';
import { stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, title, view } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { MIDDLE } from './pieces';
import { SuperPetFigure } from './SuperPetFigure';

const SuperPetStageH = bind(
  CBaseView,
  {
    stageImg: image('', { ...MIDDLE, w: 560, h: 280, stretch: true }),
    figure: view(() => SuperPetFigure, { x: 0, y: -8 }),
    qualityImg: image('', { x: -224, y: 88, w: 64, h: 64 }),
    petNameTF: title('', { x: -184, y: 88, align: 'left', stroke: Look.ink }),
  },
  { w: 560, h: 280 },
);

/** A pet on a stage in the colour of its quality, with its name. */
@component('SuperPetStage')
export class SuperPetStage extends SuperPetStageH {
  show(pet: SuperPetVoData): void {
    this.stageImg.skin = stagePicture(pet.quality);
    this.qualityImg.skin = pet.quailtyImg;
    this.petNameTF.text = pet.name;
    void this.figure.show(pet);
  }
}

export const levelLimitText = (pet: SuperPetVoData) => (pet.isLimitLevel() ? '宠物等级已达到该品质的上限' : '');
