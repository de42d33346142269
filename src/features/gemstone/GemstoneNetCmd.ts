import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { doubleAttrOutcome, levelUpOutcome } from './compose/outcomes';
import { MarGemstoneCompositeFaildScene } from './compose/view/MarGemstoneCompositeFaildScene';
import { MarGemstoneCompositeSuccessScene } from './compose/view/MarGemstoneCompositeSuccessScene';
import { GemstoneFacade } from './GemstoneFacade';
import { GemstoneModule } from './model/GemstoneModule';
import type { GemLevel } from './model/gemRows';
import type { SlotMap } from './records';

/** Runs after a good reply has reached the model. */
type Done = () => void;

const showRewards = (rewards: readonly RewardRecord[]) => RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);

/** What the player does with the gems of the martial arts. */
@SingletonM
export class GemstoneNetCmd extends GemstoneFacade {
  declare static readonly ins: GemstoneNetCmd;

  inlay(slotMap: SlotMap): void {
    this.netInlay(slotMap, () => MartialArtsModule.ins.checkHeroFight(true));
  }

  singleInlay(cardId: number, slot: number, onlyId: string, onDone?: Done): void {
    this.netSingleInlay(cardId, slot, onlyId, (rewards) => {
      GemstoneModule.ins.updateSingleInlay(cardId, slot, onlyId);
      showRewards(rewards);
      onDone?.();
    });
  }

  typeUnload(cardId: number): void {
    this.netTypeUnload(cardId, () => GemstoneModule.ins.checkMarFight(cardId));
  }

  unload(cardId: number, slot: number, onDone?: Done): void {
    this.netUnload(cardId, slot, (rewards) => {
      GemstoneModule.ins.updateUnload(cardId, slot);
      showRewards(rewards);
      onDone?.();
    });
  }

  selectStyle(cardId: number, styleId: number): void {
    this.netSelectStyle(cardId, styleId, () => GemstoneModule.ins.updateSelectStyle(cardId, styleId));
  }

  styleUnlock(cardId: number, styleId: number, onDone?: Done): void {
    this.netStyleUnlock(cardId, styleId, () => {
      GemstoneModule.ins.updateStyleUnlock(cardId, styleId);
      onDone?.();
    });
  }

  styleLevelUp(cardId: number, onDone?: Done): void {
    this.netStyleLevelUp(cardId, () => {
      GemstoneModule.ins.updateStyleLevelUp(cardId);
      onDone?.();
    });
  }

  styleReset(cardId: number): void {
    this.netStyleReset(cardId, (rewards) => {
      GemstoneModule.ins.updateStyleReset(cardId);
      showRewards(rewards);
    });
  }

  gemstoneTransform(stackId: number, kindId: number, amount: number, onDone?: Done): void {
    this.netGemstoneTransform(stackId, kindId, amount, ({ rewards }) => {
      GemstoneModule.ins.updateGemstoneTransform(stackId, amount);
      showRewards(rewards);
      onDone?.();
    });
  }

  /** The new gems are rewards: the model has them before the reply is handled. */
  synthesis(kindId: number, count: number, onDone?: Done): void {
    this.netSynthesis(kindId, count, ({ rewards }) => {
      onDone?.();
      showRewards(rewards);
    });
  }

  levelUp(lowerStackId: number, attempts: number, target: GemLevel, onDone?: Done): void {
    this.netLevelUp(lowerStackId, attempts, (result) => {
      GemstoneModule.ins.updateLevelUp(lowerStackId, result);
      onDone?.();
      const { made, left } = levelUpOutcome(target, attempts, result);
      if (made) MarGemstoneCompositeSuccessScene.openUI(left?.amount ? [made, left] : [made]);
      else MarGemstoneCompositeFaildScene.openUI(left);
    });
  }

  /** The stacks are in the order of the kind's `attrBaseTypes`. */
  doubleAttrSynthesis(kindId: number, stackIds: number[], onDone?: Done): void {
    this.netDoubleAttrSynthesis(kindId, stackIds, (result) => {
      GemstoneModule.ins.updateDoubleAttrSynthesis(result);
      onDone?.();
      const made = doubleAttrOutcome(result);
      if (made) MarGemstoneCompositeSuccessScene.openUI([made]);
      else MarGemstoneCompositeFaildScene.openUI();
    });
  }

  decomposeGemstone(stackIds: number[]): void {
    this.netDecomposeGemstone(stackIds);
  }
}
