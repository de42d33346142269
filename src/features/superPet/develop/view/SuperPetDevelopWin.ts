import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { LayerType } from '#ui/layers/LayerType';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetLearnView } from './SuperPetLearnView';
import { SuperPetSealView } from './SuperPetSealView';
import { SuperPetSwallowVew } from './SuperPetSwallowVew';

/** Devouring, learning and sealing. */
@component('SuperPetDevelopWin')
export class SuperPetDevelopWin extends tabbedWindow(1096) {
  /** Nothing opens while the spirit pets are locked. */
  static override openUI(uiId: string = UiId.SUPER_PET_DEVELOP_SWALLOW, pet?: SuperPetVoData): void {
    if (SuperPetModule.ins.isOpen()) SuperPetDevelopWin.openOn(LayerType.UI, uiId, pet?.id);
  }

  override onShow(uiId: string, petId: Id | undefined): void {
    const tabList = [
      new TabData(UiId.SUPER_PET_DEVELOP_SWALLOW, SuperPetSwallowVew, [petId]),
      new TabData(UiId.SUPER_PET_DEVELOP_LEARN, SuperPetLearnView, [petId]),
      new TabData(UiId.SUPER_PET_DEVELOP_SEAL, SuperPetSealView),
    ];
    const index = tabList.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(tabList, Math.max(0, index));
  }
}
