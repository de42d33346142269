import { component } from '#engine/scene/ClassRegistry';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, spine } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { MIDDLE } from './pieces';

const SuperPetFigureH = bind(
  CBaseView,
  {
    shadowImg: image('shadow', { x: 0, y: -104, w: 240, h: 40 }),
    uiRole: spine('', { x: 0, y: -104, visible: false }),
    petImg: image('', { ...MIDDLE, w: 160, h: 224, visible: false }),
  },
  { w: 320, h: 240 },
);

/** A pet's moving model, or its picture where there is none. */
@component('SuperPetFigure')
export class SuperPetFigure extends SuperPetFigureH {
  private wantedUrl: string | null = null;

  override onHide(): void {
    this.wantedUrl = null;
    this.uiRole.stopAni();
    this.uiRole.visible = false;
  }

  async show(pet: SuperPetVoData): Promise<void> {
    const url = pet.getPetModelURL();
    if (url && url === this.wantedUrl) return;
    this.wantedUrl = url;
    this.petImg.skin = pet.petImg;
    this.petImg.visible = !url;
    this.uiRole.visible = false;
    if (!url) return;
    const isLoaded = !!(await App.loader.loadOne(url, SkeletonData));
    // Meanwhile another pet may have been chosen.
    if (!this.isValid || url !== this.wantedUrl) return;
    this.petImg.visible = !isLoaded;
    if (!isLoaded) {
      App.log.warn('宠物模型加载失败:', url);
      return;
    }
    const scale = pet.configLo?.modelScale || 1;
    void this.uiRole.initByUrl(url);
    this.uiRole.node.scaleXY(scale, scale);
    this.uiRole.playAni('idle', true);
    this.uiRole.visible = true;
  }
}
