import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { medalButton } from '#ui/layout/pieces';
import { PlantExchangeWin } from './PlantExchangeWin';
import { PlantPrivilegeWin } from './PlantPrivilegeWin';
import { PlantStoreWin } from './PlantStoreWin';

const InsBuildSystemPlantViewH = bind(
  CBaseView,
  {
    storeBtn: medalButton('仓库', { emblem: 'granary' }),
    dealBtn: medalButton('换取', { emblem: 'trade' }),
    privilegeBtn: medalButton('特权', { emblem: 'stone-seal' }),
  },
  { flow: 'row', gap: 24, w: 400, h: 112 },
);

/** What belongs to the field, for the window of its house: granary, trade and privilege. */
@component('InsBuildSystemPlantView')
export class InsBuildSystemPlantView extends InsBuildSystemPlantViewH {
  override onShow(): void {
    this.setTap(() => PlantStoreWin.openUI(), this.storeBtn);
    this.setTap(() => PlantExchangeWin.openUI(), this.dealBtn);
    this.setTap(() => PlantPrivilegeWin.openUI(), this.privilegeBtn);
  }
}
