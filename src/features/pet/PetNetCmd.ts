import { InstallationDataMgr } from '#features/homestead/buildings/InstallationDataMgr';
import { PetLotteryGetScene } from '#features/lottery/companions/PetLotteryGetScene';
import { App } from '#framework/App';
import type { Id } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import { PetSoulSkillWin } from './growth/view/PetSoulSkillWin';
import { PetUpStarResultScene } from './growth/view/PetUpStarResultScene';
import { PetWin } from './growth/view/PetWin';
import { PetCommonAttrMgr } from './PetCommonAttrMgr';
import { PetFacade } from './PetFacade';
import { PetHelper } from './PetHelper';
import { PetModule } from './PetModule';
import { PetMsg } from './PetMsg';
import { PetVo } from './PetVo';
import { PetSoulType } from './petTypes';
import type { AchievementInfo, AchievementPush, AssistPets, PetRecord, ResultCode } from './records';

const COMPOSE_TIMEOUT_MS = 6000;

const SOUL_NEWS: Partial<Record<PetSoulType, string>> = {
  [PetSoulType.PASSIVE]: '打开被动技能弹窗',
  [PetSoulType.SKILL]: '打开技能弹窗',
  [PetSoulType.VARIANT]: '打开模型化形弹窗',
};

/** Runs after every reply. */
type Done = (code: number) => void;
type StarsGained = (content: { petVo: PetRecord }) => void;

const codeOf = (reply: ResultCode): number => (typeof reply === 'number' ? reply : reply.code);

/** What the player does with companions. Only a reply with code 0 reaches the model. */
@SingletonM
export class PetNetCmd extends PetFacade {
  declare static readonly ins: PetNetCmd;

  petLvUp(petId: Id): void {
    this.netPetLvUp(petId, ({ code, content }) => {
      if (code !== 0) return;
      PetModule.ins.upPetLv(content.infoVo);
      PetModule.ins.checkAttr();
    });
  }

  petBattle(petId: Id, checksAttr = true, onDone?: Done): void {
    this.netPetBattle(petId, (reply) => {
      const code = codeOf(reply);
      if (code === 0) PetModule.ins.upPetBattle(petId);
      onDone?.(code);
      if (code === 0 && checksAttr) PetModule.ins.checkAttr();
    });
  }

  /** Gives the reply's code. */
  petBattlePromise(petId: Id): Promise<number> {
    return new Promise((resolve) => this.petBattle(petId, true, resolve));
  }

  /** `extra` goes with the model's event. */
  lineUpAssistPet(assistPets: AssistPets, extra?: unknown, onDone?: Done): void {
    this.netLineUpAssistPet(assistPets, (reply) => {
      if (codeOf(reply) === 0) PetModule.ins.lineupAssistPet(assistPets, extra);
      onDone?.(codeOf(reply));
    });
  }

  lineUpAssistPetPromise(assistPets: AssistPets, extra?: unknown): Promise<number> {
    return new Promise((resolve) => this.lineUpAssistPet(assistPets, extra, resolve));
  }

  buyCell(): void {
    this.netBuyCell(({ code }) => {
      if (code === 0) PetModule.ins.upCellNumber();
    });
  }

  refresh(free: boolean): void {
    this.netRefresh(free, ({ code, content }) => {
      if (code === 0) PetModule.ins.refreshTempPet(content.tempPets, free);
    });
  }

  wish(tempKey: string): void {
    this.netWish(tempKey, ({ code }) => {
      if (code === 0) PetModule.ins.upWishPet(tempKey);
    });
  }

  /** Settles after a refusal too. */
  selectGodPet(kind: number): Promise<void> {
    return new Promise((resolve) => {
      this.netSelectGodPet(kind, (reply) => {
        if (codeOf(reply) === 0) PetModule.ins.selectFloodPet(kind);
        resolve();
      });
    });
  }

  releasePet(petId: Id): void {
    const building = InstallationDataMgr.ins.getPetEnterInsVo(petId);
    if (building) {
      App.tips.toast(`已入驻${building.name}`);
      return;
    }
    this.netReleasePet(petId, ({ code, content }) => {
      if (code !== 0) return;
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      PetModule.ins.delPet(petId);
      PetModule.ins.checkAttr();
      PetModule.ins.checkRed();
      PetWin.closeUI();
    });
  }

  resetPet(petId: Id): void {
    this.netResetPet(petId, ({ code, content }) => {
      if (code !== 0) return;
      RewardModel.ins.writeIn(content.rewards, RewardWriteMode.TIPS);
      PetModule.ins.resetPet(petId);
    });
  }

  swallow(petId: Id, costPetIds: Id[], onDone?: StarsGained): void {
    this.netSwallow(petId, costPetIds, ({ code, content }) => {
      if (code !== 0) return;
      this.gainStars(petId, () => PetModule.ins.engulfPets(petId, content, costPetIds));
      onDone?.(content);
    });
  }

  upgradePet(petId: Id, onDone?: StarsGained): void {
    this.netUpgradePet(petId, ({ code, content }) => {
      if (code !== 0) return;
      this.gainStars(petId, () => PetModule.ins.upgradePet(petId, content));
      onDone?.(content);
    });
  }

  activateTrammels(trammelsId: number): void {
    this.netActivateTrammels(trammelsId, ({ code, content }) => {
      if (code !== 0) return;
      PetModule.ins.upTrammels(trammelsId);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      PetModule.ins.checkAttr();
    });
  }

  lockPet(petId: Id, isLocked: boolean): void {
    this.netLockPet(petId, isLocked, (reply) => {
      if (codeOf(reply) === 0) PetModule.ins.upPetLock(petId, isLocked);
    });
  }

  soulLevelUp(petId: Id, announces = false): void {
    this.netSoulLevelUp(petId, ({ code }) => {
      if (code !== 0) return;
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
    const offerChoice = () => PetSoulSkillWin.openUI(petId);
    if (Object.keys(PetModule.ins.getPet(petId)?.skillTemp ?? {}).length > 0) {
      offerChoice();
      return;
    }
    this.netUnlockSlot(petId, slotId, ({ code, content }) => {
      if (code !== 0) return;
      PetModule.ins.getPet(petId)?.setSkillTemp(content.skillTemp);
      offerChoice();
    });
  }

  /** The choice completes the soul level that opened the place. */
  selectSoulSkill(petId: Id, candidateKey: number): void {
    this.netSelectSoulSkill(petId, candidateKey, (reply) => {
      if (codeOf(reply) !== 0) return;
      PetModule.ins.getPet(petId)?.learnCandidate(candidateKey);
      this.soulLevelUp(petId, true);
      this.updateModel(PetMsg.SOUL_SKILL_SELECT);
    });
  }

  drawCommonExp(): void {
    this.netDrawCommonExp(({ code, content }) => {
      if (code !== 0) return;
      PetCommonAttrMgr.ins.updateCommonAttr(content);
      PetModule.ins.checkAttr();
      PetModule.ins.checkRed();
    });
  }

  succinctLock(petId: Id, key: number, isLocked: boolean): void {
    this.netSuccinctLock(petId, key, isLocked, (reply) => {
      if (codeOf(reply) === 0) PetModule.ins.succinctLock(petId, key, isLocked);
    });
  }

  succinct(petId: Id): void {
    this.netSuccinct(petId, ({ code, content }) => {
      if (code === 0) PetModule.ins.succinct(petId, content.newBuffVos);
    });
  }

  /** `onDone` runs after every reply, and at once when an earlier choice is still on its way. */
  succinctOperation(petId: Id, save: boolean, onDone?: () => void): void {
    const isSent = this.netSuccinctOperation(petId, save, (reply) => {
      if (codeOf(reply) === 0) {
        PetModule.ins.succinctOperation(petId, save);
        PetModule.ins.checkAttr();
      }
      onDone?.();
    });
    if (!isSent) onDone?.();
  }

  succinctOperationPromise(petId: Id, save: boolean): Promise<void> {
    return new Promise((resolve) => this.succinctOperation(petId, save, resolve));
  }

  /** `onDone` runs after every reply, and at once when an earlier claim is still on its way. */
  drawAchievementReward(achievementId: number, onDone?: () => void): void {
    const isSent = this.netDrawAchievementReward(achievementId, ({ code, content }) => {
      if (code === 0) {
        RewardListScene.openTipsNow(content);
        PetModule.ins.drawAchReward(achievementId);
      }
      onDone?.();
    });
    if (!isSent) onDone?.();
  }

  drawAchievementRewardPromise(achievementId: number): Promise<void> {
    return new Promise((resolve) => this.drawAchievementReward(achievementId, resolve));
  }

  /** Gives nothing after a refusal. */
  getAchievementInfo(kind: number): Promise<AchievementInfo[] | undefined> {
    return new Promise((resolve) => {
      this.netGetAchievementInfo(kind, ({ code, content }) => resolve(code === 0 ? content : undefined));
    });
  }

  compositeFragment(kinds: number[]): void {
    const { composer } = PetModule.ins;
    App.timer.once(COMPOSE_TIMEOUT_MS, composer, composer.onTimeout);
    this.netCompositeFragment(kinds, ({ code }) => {
      App.timer.clearAll(composer);
      composer.onReply(code === 0);
      // The player asked for nothing: without this the companion would join unseen.
      if (code === 0) PetLotteryGetScene.greet();
    });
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
    InstallationDataMgr.ins.clearPetData();
  }
}
