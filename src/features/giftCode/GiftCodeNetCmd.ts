import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { GiftCodeFacade } from './GiftCodeFacade';

/** Redeems gift codes. The server says which are good, and which the player has had. */
@SingletonM
export class GiftCodeNetCmd extends GiftCodeFacade {
  declare static readonly ins: GiftCodeNetCmd;

  redeem(code: string, onDone: () => void, onRefused: () => void): void {
    this.netRedeem(
      code,
      (rewards) => {
        onDone();
        RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      },
      onRefused,
    );
  }
}
