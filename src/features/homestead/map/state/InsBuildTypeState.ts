import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { InstallationResourceModule } from '../../buildings/InstallationResourceModule';
import { InstallationResourceMsg } from '../../buildings/InstallationResourceMsg';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { Marker } from './BuildingMarker';
import { BuildingStateItem } from './BuildingStateItem';

const ICON_SIZE = 64;

/** The signs of every building but the furnace. Those that yield something show how much waits. */
@component('InsBuildTypeState')
export class InsBuildTypeState extends BuildingStateItem {
  override regView(): void {
    super.regView();
    this.regViewFun(InstallationResourceModule.ins, InstallationResourceMsg.INSTALLATION_RESOURCE, this.updateSoon);
  }

  protected harvestOf(slot: InstallationVoData): Marker | undefined {
    if (slot.addTotalValue() <= 0) return undefined;
    const { ins: stocks } = InstallationResourceModule;
    const stock = Math.floor(stocks.resourceInfoNum(slot));
    const unitMs = slot.baseLo.gatherUnitTimeSecond * 1000;
    const isFull = stocks.resourceInfoIsLimit(slot);
    return {
      picture: slot.baseLo.reward?.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '',
      amount: StringUtil.num2Wan(stock),
      isFull,
      progress: isFull ? undefined : { endTime: stocks.nextUnitEndTime(slot), totalMs: unitMs },
      onTap: () => stock >= 1 && slot.onlyId !== undefined && stocks.reqGather([slot.onlyId]),
    };
  }
}
