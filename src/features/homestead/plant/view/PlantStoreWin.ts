import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { InstallationStoreView } from '../../buildings/view/InstallationStoreView';
import { PlantStoreSeedView } from './PlantStoreSeedView';
import { PlantStoreView } from './PlantStoreView';

const PlantStoreWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1000 }) }, { frame: 'none' });

/** The barn: fruits, seeds, and what the buildings yield. */
@component('PlantStoreWin')
export class PlantStoreWin extends PlantStoreWinH {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.LINGTIAN_STORE_PRODUCT, PlantStoreView),
      new TabData(UiId.LINGTIAN_STORE_SEED, PlantStoreSeedView),
      new TabData(UiId.INSTALLATION_OUTPUT, InstallationStoreView),
    ]);
  }
}
