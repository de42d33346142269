import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { VipModuleIdx } from '#net/protocol/VipModuleIdx';

declare module '#framework/modules/Modules' {
  interface Modules {
    VipModule: VipModule;
  }
}

/** The player's VIP record. No screen shows VIP experience, so none is kept. */
@MVCRegister('VipModule')
export class VipModule extends BaseModule {
  declare static readonly ins: VipModule;
  static override readonly moduleId = VipModuleIdx.MODULE;

  vipVo: object | undefined;

  override onInit(vipVo?: object): void {
    this.vipVo = vipVo;
  }

  get vip(): number {
    return PlayerModule.ins.vo.vip;
  }

  writeReward(): void {}

  writeCost(): void {}
}
