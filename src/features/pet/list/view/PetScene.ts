import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { PetLineupScene } from '../../lineup/view/PetLineupScene';
import { PetFetterView } from './PetFetterView';
import { PetView } from './PetView';

const PetSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** The player's companions and their bonds. */
@component('PetScene')
export class PetScene extends PetSceneH {
  override onRefresh(param?: unknown): void {
    const tabs = [new TabData(UiId.PET_LIST, PetView), new TabData(UiId.PET_FETTER, PetFetterView)];
    this.comView.setData(tabs, openSelector(param) === UiId.PET_FETTER ? 1 : 0);
  }

  /** The editor holds one of the list's slots, and stays when everything is closed. */
  override onHide(): void {
    PetLineupScene.closeUI();
  }

  /** While that tab is selected. */
  get listView(): PetView | undefined {
    const tab = this.comView.getCurrentSelectView();
    return tab instanceof PetView ? tab : undefined;
  }

  getCloseBtn(): Button {
    return this.comView.closeBtn;
  }
}
