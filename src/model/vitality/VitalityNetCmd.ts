import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { VitalityFacade } from './VitalityFacade';

/** Asks the server for stamina, and buys it. */
@SingletonM
export class VitalityNetCmd extends VitalityFacade {
  declare static readonly ins: VitalityNetCmd;

  getVitalityInfo(ids: readonly number[]): void {
    this.netGetVitalityInfo(ids, (info) => ModuleMgr.find('VitalityModule')?.UpdateData(info));
  }

  buyVitality(id: number, amount: number): void {
    this.netBuyVitality(id, amount, (bought) => ModuleMgr.find('VitalityModule')?.UpdateBuyVitality(bought));
  }
}
