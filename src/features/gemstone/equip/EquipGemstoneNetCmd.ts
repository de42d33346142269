import { SingletonM } from '#framework/decorators';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { doubleAttrOutcome, levelUpOutcome } from '../compose/outcomes';
import { GemstoneFacade } from '../GemstoneFacade';
import { GemstoneModule } from '../model/GemstoneModule';
import type { GemLevel } from '../model/gemRows';
import type { EquipSlot } from './EquipGemstoneInlayMgr';
import { GemstoneLevelUpFailWin } from './view/GemstoneLevelUpFailWin';
import { GemstoneLevelUpSuccessWin } from './view/GemstoneLevelUpSuccessWin';

/** The requests of the screen of the gear's gems: the same ways of composing, with results of their own. */
@SingletonM
export class EquipGemstoneNetCmd extends GemstoneFacade {
  declare static readonly ins: EquipGemstoneNetCmd;

  /** The server inlays gems only into martial arts: this sends nothing, and neither does `unload`. */
  singleInlay(_slot: EquipSlot, _onlyId: string): void {}

  unload(_slot: EquipSlot): void {}

  synthesis(kindId: number, count: number): void {
    this.netSynthesis(kindId, count, ({ rewards }) => RewardListScene.openTipsNow(rewards));
  }

  levelUp(lowerStackId: number, attempts: number, target: GemLevel): void {
    this.netLevelUp(lowerStackId, attempts, (result) => {
      GemstoneModule.ins.updateLevelUp(lowerStackId, result);
      const { made, left } = levelUpOutcome(target, attempts, result);
      if (made) GemstoneLevelUpSuccessWin.openUI([made]);
      else GemstoneLevelUpFailWin.openUI(left);
    });
  }

  doubleAttrSynthesis(kindId: number, stackIds: number[]): void {
    this.netDoubleAttrSynthesis(kindId, stackIds, (result) => {
      GemstoneModule.ins.updateDoubleAttrSynthesis(result);
      const made = doubleAttrOutcome(result);
      if (made) GemstoneLevelUpSuccessWin.openUI([made]);
      else GemstoneLevelUpFailWin.openUI();
    });
  }
}
