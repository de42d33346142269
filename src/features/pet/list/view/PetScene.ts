import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { PetLineupScene } from '../../lineup/view/PetLineupScene';
import { PetFetterView } from './PetFetterView';
import { PetView } from './PetView';

/** The player's companions and their bonds. */
@component('PetScene')
export class PetScene extends TabbedScene {
  override onRefresh(param?: unknown): void {
    const tabs = [new TabData(UiId.PET_LIST, PetView), new TabData(UiId.PET_FETTER, PetFetterView)];
    this.comView.setData(tabs, openSelector(param) === UiId.PET_FETTER ? 1 : 0);
  }

  /** The lineup editor holds one of this scene's slots, and would stay when everything else is closed. */
  override onHide(): void {
    PetLineupScene.closeUI();
  }
}
