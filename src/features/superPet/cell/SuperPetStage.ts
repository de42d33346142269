import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, title, view } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetFigure } from './SuperPetFigure';

const SIZE = { w: 560, h: 280 };
/** More would reach the edges of the widest stage. */
const LARGEST = 1.6;

const SuperPetStageH = bind(
  CBaseView,
  {
    stageImg: image('', { fill: true, stretch: true }),
    figure: view(() => SuperPetFigure, { x: 0, y: -8 }),
    qualityImg: image('', { wleft: 24, wtop: 20, w: 64, h: 64 }),
    petNameTF: title('', { wleft: 96, wtop: 30, align: 'left', stroke: Look.ink }),
  },
  { flow: 'stack', ...SIZE },
);

/** A pet on a stage in the colour of its quality, with its name. */
@component('SuperPetStage')
export class SuperPetStage extends SuperPetStageH {
  override onInit(): void {
    this.addListener(this, NodeEvent.SIZE_CHANGED, this.fitFigure);
    this.fitFigure();
  }

  show(pet: SuperPetVoData): void {
    this.stageImg.skin = stagePicture(pet.quality);
    this.qualityImg.skin = pet.quailtyImg;
    this.petNameTF.text = pet.name;
    void this.figure.show(pet);
  }

  /** A larger stage has a larger pet. */
  private fitFigure(): void {
    const scale = Math.min(LARGEST, this.h / SIZE.h);
    this.figure.scaleXY(scale, scale);
  }
}

export const levelLimitText = (pet: SuperPetVoData) => (pet.isLimitLevel() ? '宠物等级已达到该品质的上限' : '');
