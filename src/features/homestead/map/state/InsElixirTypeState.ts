import { component } from '#engine/scene/ClassRegistry';
import { FurnaceModule } from '../../furnace/FurnaceModule';
import { FurnaceMsg } from '../../furnace/FurnaceMsg';
import { FurnaceNetCmd } from '../../furnace/FurnaceNetCmd';
import type { Marker } from './BuildingMarker';
import { BuildingStateItem } from './BuildingStateItem';

const ICON_SIZE = 64;

/** The signs of the furnace: elixirs wait in it. */
@component('InsElixirTypeState')
export class InsElixirTypeState extends BuildingStateItem {
  override regView(): void {
    super.regView();
    this.regViewFun(FurnaceModule.ins, Object.values(FurnaceMsg), this.updateSoon);
  }

  protected harvestOf(): Marker | undefined {
    const product = FurnaceModule.ins.currentElixirLo?.produceReward?.item1st?.parser;
    return {
      picture: product?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '',
      amount: `${FurnaceModule.ins.canCollectAmount}炉`,
      onTap: () => FurnaceModule.ins.canCollectAmount > 0 && FurnaceNetCmd.ins.collect(),
    };
  }
}
