import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, list } from '#ui/layout/pieces';
import { InsBuildUpgradMainScene } from '../../buildingWindow/view/InsBuildUpgradMainScene';
import { InstallationUIMgr } from '../../map/InstallationUIMgr';
import { PlantModule } from '../PlantModule';
import { PlantSeedVoData } from '../PlantSeedVoData';
import { PlantScene } from './PlantScene';
import { PlantStoreListItem } from './PlantStoreListItem';
import { PlantStoreWin } from './PlantStoreWin';

const PlantStoreSeedViewH = bind(CBaseView, {
  list: list(() => PlantStoreListItem, { grid: true, empty: '种子已尽，可向行商购买' }),
  sowBtn: button('前往种植', { main: true }),
});

/** The seeds, and the way to the field. */
@component('PlantStoreSeedView')
export class PlantStoreSeedView extends PlantStoreSeedViewH {
  override regView(): void {
    followOwned(this, this.onUpdate);
  }

  override onShow(): void {
    this.setTap(() => this.toField(), this.sowBtn);
  }

  onUpdate(): void {
    this.list.array = PlantSeedVoData.getAll()
      .map((seed) => ({ thing: seed.costItems?.parser ?? seed.reward.parser, amount: seed.owned }))
      .filter(({ amount }) => amount > 0);
  }

  /** Leads to the field, if there is one and the homestead is seen. */
  private toField(): void {
    PlantStoreWin.closeUI();
    // The granary may have been opened from the window of the field's house.
    InsBuildUpgradMainScene.closeUI();
    const homestead = InstallationUIMgr.ins.getInsMainScene();
    if (!homestead || !PlantModule.ins.getBuild()?.isUnlock()) return;
    InstallationUIMgr.ins.getMapView().defaultOpen();
    PlantScene.openUI();
  }
}
