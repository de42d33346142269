import { InstallationDataMgr } from '#features/homestead/buildings/InstallationDataMgr';
import { PetLotteryGetScene } from '#features/lottery/companions/PetLotteryGetScene';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { PetSoulSkillWin } from './growth/view/PetSoulSkillWin';
import { PetUpStarResultScene } from './growth/view/PetUpStarResultScene';
import { PetCommonAttrMgr } from './model/PetCommonAttrMgr';
import { PetHelper } from './model/PetHelper';
import { PetModule } from './model/PetModule';
import { PetVo } from './model/PetVo';
import { PetSoulType } from './model/petTypes';
import { PetFacade } from './PetFacade';
import { PetMsg } from './PetMsg';
import type { AchievementInfo, AchievementPush, AssistPets, PetRecord } from './records';

const COMPOSE_TIMEOUT_MS = 6000;

const SOUL_NEWS: Partial<Record<PetSoulType, string>> = {
  [PetSoulType.PASSIVE]: '打开被动技能弹窗',
  [PetSoulType.SKILL]: '打开技能弹窗',
  [PetSoulType.VARIANT]: '打开模型化形弹窗',
};

type StarsGained = (content: { petVo: PetRecord }) => void;

/** What the player does with companions. Only a reply with code 0 reaches the model. */
@SingletonM
export class PetNetCmd extends PetFacade {
  declare static readonly ins: PetNetCmd;

  petLvUp(petId: Id): void {
    this.netPetLvUp(petId, ({ infoVo }) => {
      PetModule.ins.upPetLv(infoVo);
      PetModule.ins.checkAttr();
    });
  }

  petBattle(petId: Id, checksAttr = true, onDone?: () => void, onRefused?: () => void): void {
    const onDeployed = () => {
      PetModule.ins.upPetBattle(petId);
      onDone?.();
      if (checksAttr) PetModule.ins.checkAttr();
    };
    this.netPetBattle(petId, onDeployed, onRefused);
  }

  /** Whether the server has agreed. */
  petBattlePromise(petId: Id): Promise<boolean> {
    return new Promise((resolve) =>
      this.petBattle(
        petId,
        true,
        () => resolve(true),
        () => resolve(false),
      ),
    );
  }

  /** `extra` goes with the model's event. */
  lineUpAssistPet(assistPets: AssistPets, extra?: unknown, onDone?: () => void, onRefused?: () => void): void {
    const onDeployed = () => {
      PetModule.ins.lineupAssistPet(assistPets, extra);
      onDone?.();
    };
    this.netLineUpAssistPet(assistPets, onDeployed, onRefused);
  }

  /** Settles after a refusal too. */
  lineUpAssistPetPromise(assistPets: AssistPets, extra?: unknown): Promise<void> {
    return new Promise((resolve) => this.lineUpAssistPet(assistPets, extra, resolve, resolve));
  }

  buyCell(): void {
    this.netBuyCell(() => PetModule.ins.upCellNumber());
  }

  refresh(free: boolean): void {
    this.netRefresh(free, ({ tempPets }) => PetModule.ins.refreshTempPet(tempPets, free));
  }

  wish(tempKey: string): void {
    this.netWish(tempKey, () => PetModule.ins.upWishPet(tempKey));
  }

  /** Settles after a refusal too. */
  async selectGodPet(kind: number): Promise<void> {
    if (await this.netSelectGodPet.ask(kind)) PetModule.ins.selectFloodPet(kind);
  }

  releasePet(petId: Id): void {
    const building = InstallationDataMgr.ins.getPetEnterInsVo(petId);
    if (building) {
      App.tips.toast(`已入驻${building.name}`);
      return;
    }
    this.netReleasePet(petId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      PetModule.ins.delPet(petId);
      PetModule.ins.checkAttr();
      PetModule.ins.checkRed();
    });
  }

  resetPet(petId: Id): void {
    this.netResetPet(petId, ({ rewards }) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      PetModule.ins.resetPet(petId);
    });
  }

  swallow(petId: Id, costPetIds: Id[], onDone?: StarsGained): void {
    this.netSwallow(petId, costPetIds, (gained) => {
      this.gainStars(petId, () => PetModule.ins.engulfPets(petId, gained, costPetIds));
      onDone?.(gained);
    });
  }

  upgradePet(petId: Id, onDone?: StarsGained): void {
    this.netUpgradePet(petId, (gained) => {
      this.gainStars(petId, () => PetModule.ins.upgradePet(petId, gained));
      onDone?.(gained);
    });
  }

  activateTrammels(trammelsId: number): void {
    this.netActivateTrammels(trammelsId, (rewards) => {
      PetModule.ins.upTrammels(trammelsId);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      PetModule.ins.checkAttr();
    });
  }

  lockPet(petId: Id, isLocked: boolean): void {
    this.netLockPet(petId, isLocked, () => PetModule.ins.upPetLock(petId, isLocked));
  }

  soulLevelUp(petId: Id, announces = false): void {
    this.netSoulLevelUp(petId, () => {
      // Each level is dearer than the last.
      this.soulLock.holdUntilSeen();
      PetModule.ins.soulLevelUp(petId);
      const pet = PetModule.ins.getPet(petId);
      if (!announces || !pet) return;
      for (const type of PetHelper.ins.getSoulTypeByPet(pet.baseId, pet.soulLevel)) {
        if (SOUL_NEWS[type]) App.tips.toast(SOUL_NEWS[type]);
      }
    });
  }

  /** The passives on offer stay until one of them is chosen. */
  unlockSlot(petId: Id, slotId: number): void {
    const offerChoice = ifStillHere(() => PetSoulSkillWin.openUI(petId));
    if (Object.keys(PetModule.ins.getPet(petId)?.skillTemp ?? {}).length > 0) {
      offerChoice();
      return;
    }
    this.netUnlockSlot(petId, slotId, ({ skillTemp }) => {
      PetModule.ins.getPet(petId)?.setSkillTemp(skillTemp);
      offerChoice();
    });
  }

  /** The choice completes the soul level that opened the place. */
  selectSoulSkill(petId: Id, candidateKey: number): void {
    this.netSelectSoulSkill(petId, candidateKey, () => {
      PetModule.ins.getPet(petId)?.learnCandidate(candidateKey);
      this.soulLevelUp(petId, true);
      this.updateModel(PetMsg.SOUL_SKILL_SELECT);
    });
  }

  drawCommonExp(): void {
    this.netDrawCommonExp((drawn) => {
      PetCommonAttrMgr.ins.updateCommonAttr(drawn);
      PetModule.ins.checkAttr();
      PetModule.ins.checkRed();
    });
  }

  succinctLock(petId: Id, key: number, isLocked: boolean): void {
    this.netSuccinctLock(petId, key, isLocked, () => PetModule.ins.succinctLock(petId, key, isLocked));
  }

  succinct(petId: Id): void {
    this.netSuccinct(petId, ({ newBuffVos }) => PetModule.ins.succinct(petId, newBuffVos));
  }

  /** `onAnswered` runs after every reply, and at once when an earlier choice is still on its way. */
  succinctOperation(petId: Id, save: boolean, onAnswered?: () => void): void {
    const onChosen = () => {
      PetModule.ins.succinctOperation(petId, save);
      PetModule.ins.checkAttr();
      onAnswered?.();
    };
    if (!this.netSuccinctOperation(petId, save, onChosen, onAnswered)) onAnswered?.();
  }

  succinctOperationPromise(petId: Id, save: boolean): Promise<void> {
    return new Promise((resolve) => this.succinctOperation(petId, save, resolve));
  }

  /** `onAnswered` runs after every reply, and at once when an earlier claim is still on its way. */
  drawAchievementReward(achievementId: number, onAnswered?: () => void): void {
    const onDrawn = (rewards: RewardRecord[]) => {
      RewardListScene.openTipsNow(rewards);
      PetModule.ins.drawAchReward(achievementId);
      onAnswered?.();
    };
    if (!this.netDrawAchievementReward(achievementId, onDrawn, onAnswered)) onAnswered?.();
  }

  drawAchievementRewardPromise(achievementId: number): Promise<void> {
    return new Promise((resolve) => this.drawAchievementReward(achievementId, resolve));
  }

  /** Gives nothing after a refusal. */
  async getAchievementInfo(kind: number): Promise<AchievementInfo[] | undefined> {
    return (await this.netGetAchievementInfo.ask(kind))?.content;
  }

  compositeFragment(kinds: number[]): void {
    const { composer } = PetModule.ins;
    App.timer.once(COMPOSE_TIMEOUT_MS, composer, composer.onTimeout);
    const onReply = (isDone: boolean) => {
      App.timer.clearAll(composer);
      composer.onReply(isDone);
    };
    const onComposed = () => {
      onReply(true);
      // The player asked for nothing: without this the companion would join unseen.
      PetLotteryGetScene.greet();
    };
    this.netCompositeFragment(kinds, onComposed, () => onReply(false));
  }

  @PushNetCmd(Idx.PUSH_ACHIEVEMENT)
  pushPushAchievementArrived(data: AchievementPush): void {
    PetModule.ins.updateTaskState(data);
  }

  private gainStars(petId: Id, apply: () => void): void {
    const pet = PetModule.ins.getPet(petId);
    if (!pet) return;
    const before = new PetVo({ ...pet.vo });
    apply();
    PetModule.ins.checkAttr();
    PetUpStarResultScene.openUI(before, pet);
  }
}
