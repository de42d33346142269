import { component } from '#engine/scene/ClassRegistry';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';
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
export class SuperPetFigure extends SuperPetFigureH implements LateViewer {
  private wantedUrl: string | null = null;
  private modelScale = 1;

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
    this.modelScale = pet.configLo?.modelScale || 1;
    const isLoaded = !!(await App.loader.loadOne(url, SkeletonData, this));
    // Meanwhile another pet may have been chosen.
    if (!this.misses(url)) return;
    if (isLoaded) {
      this.showLate(url);
      return;
    }
    this.petImg.visible = true;
    App.log.warn('宠物模型加载失败:', url);
  }

  misses(url: string): boolean {
    return this.isValid && url === this.wantedUrl;
  }

  showLate(url: string): void {
    this.petImg.visible = false;
    void this.uiRole.initByUrl(url);
    this.uiRole.node.scaleXY(this.modelScale, this.modelScale);
    this.uiRole.playAni('idle', true);
    this.uiRole.visible = true;
  }
}
