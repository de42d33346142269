import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, progress, spine, view } from '#ui/layout/pieces';
import { boundsOf } from '../develop/progressSegments';
import type { BandRow } from '../model/rows';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { MIDDLE } from './pieces';
import { SuperPetBreedBadge } from './SuperPetBreedBadge';

const BAR_WIDTH = 328;

const SuperPetBreedingBarH = bind(
  CBaseView,
  {
    curBox: view(() => SuperPetBreedBadge, { x: -228, y: 0 }),
    pro: progress({ ...MIDDLE, w: BAR_WIDTH }),
    breedingProTF: label('', { ...MIDDLE, size: TypeSize.small, ...ON_PICTURE }),
    nextBox: view(() => SuperPetBreedBadge, { x: 228, y: 0 }),
    maxBox: label('资质已满', { x: 228, y: 0, color: Look.cinnabar }),
    proSpine: spine('fx_chongwu_jdt', { ...MIDDLE, visible: false }),
  },
  { w: 560, h: 48 },
);

/** A pet's aptitude between its stage and the next. */
@component('SuperPetBreedingBar')
export class SuperPetBreedingBar extends SuperPetBreedingBarH {
  /** In the last stage the bar measures from 0, not from where the stage begins. */
  isLastStageFromZero = false;

  show(pet: SuperPetVoData): void {
    const band = pet.curIntelligenceLo;
    this.visible = !!band;
    if (band) this.showValue(band, pet.nextIntelligenceLo, pet.intelligence);
  }

  showValue(band: BandRow, next: BandRow | undefined, aptitude: number): void {
    const { lower, upper } = boundsOf(band);
    const start = !next && this.isLastStageFromZero ? 0 : lower;
    const value = clamp(aptitude, start, upper);
    const isFull = !next && value >= upper;
    const share = isFull ? 1 : (value - start) / (upper - start) || 0;
    const stage = SuperPetIntelligenceInfoConfigLO.get(band.stage);
    this.curBox.show(stage);
    this.nextBox.visible = !!next;
    this.maxBox.visible = !next;
    if (next) this.nextBox.show(SuperPetIntelligenceInfoConfigLO.get(next.stage), stage);
    this.pro.progress = share;
    this.proSpine.x = BAR_WIDTH * (share - 0.5);
    this.breedingProTF.text = isFull ? '已满' : `${Math.floor(value)}/${upper}`;
  }

  /** A light on the edge of the bar, while it moves. */
  glow(isOn: boolean): void {
    this.proSpine.visible = isOn;
    this.proSpine.playAni(isOn ? 'loop' : '', true);
  }
}
