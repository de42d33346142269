import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { type DrawHandler, SuperPetIncubateMgr } from './den/SuperPetIncubateMgr';
import { logSwallow } from './develop/logSwallow';
import { SuperPetLearnMgr } from './develop/SuperPetLearnMgr';
import { SuperPetSealMgr } from './develop/SuperPetSealMgr';
import { SuperPetSwallowMgr } from './develop/SuperPetSwallowMgr';
import { SuperPetHandBookMgr } from './handbook/SuperPetHandBookMgr';
import { SuperPetModule } from './model/SuperPetModule';
import { SuperPetFacade } from './SuperPetFacade';
import { SuperPetExtendMgr } from './survey/SuperPetExtendMgr';
import { SuperPetUpgradeMgr } from './survey/SuperPetUpgradeMgr';

/** What the player does with spirit pets. Only a reply with code 0 reaches a manager, and then `onDone`. */
@SingletonM
export class SuperPetNetCmd extends SuperPetFacade {
  declare static readonly ins: SuperPetNetCmd;

  info(): void {
    this.netInfo();
  }

  incubate(index: number, itemId: number, onDone?: () => void): void {
    this.netIncubate(index, itemId, (result) => {
      SuperPetIncubateMgr.ins.updateIncubateVo(index, result);
      onDone?.();
    });
  }

  openIncubate(index: number, onDone?: () => void): void {
    this.netOpenIncubate(index, () => {
      SuperPetIncubateMgr.ins.updateOpenIncubate(index);
      onDone?.();
    });
  }

  drawIncubate(index: number, drawHandler?: DrawHandler): void {
    this.netDrawIncubate(index, (result) => SuperPetIncubateMgr.ins.updateDrawIncubateVo(index, result, drawHandler));
  }

  incubateSpeedUp(index: number, itemId: number, num: number): void {
    this.netIncubateSpeedUp(index, itemId, num, (result) =>
      SuperPetIncubateMgr.ins.updateIncubateSpeedUp(index, result),
    );
  }

  handbookUp(baseIds: number[], onDone?: (baseIds: number[]) => void): void {
    this.netHandbookUp(baseIds, (result) => {
      SuperPetHandBookMgr.ins.updateHandBookUp(result);
      onDone?.(baseIds);
    });
  }

  drawGalleryReward(configIds: number[]): void {
    this.netDrawGalleryReward(configIds, (result) =>
      SuperPetHandBookMgr.ins.updateDrawGalleryReward(configIds, result),
    );
  }

  swallow(petId: Id, otherPetId: Id, index: number): void {
    this.netSwallow(petId, otherPetId, index, (result) => {
      if (!result) return;
      logSwallow(SuperPetModule.ins.getPetVoById(petId)?.data, result.pet);
      SuperPetSwallowMgr.ins.updateSwallow(petId, otherPetId, result);
    });
  }

  swallowConfirm(petId: Id, index: number, onDone?: () => void): void {
    this.netSwallowConfirm(petId, index, (result) => {
      if (!SuperPetModule.ins.getPetVoById(petId)) return;
      SuperPetSwallowMgr.ins.updateSwallowConfirm(petId, index, result);
      onDone?.();
    });
  }

  inherit(petId: Id, otherPetId: Id, onDone?: () => void): void {
    this.netInherit(petId, otherPetId, (result) => {
      SuperPetExtendMgr.ins.updateInherit(otherPetId, result);
      onDone?.();
    });
  }

  levelUp(petId: Id, costNum: number, onDone?: () => void): void {
    this.netLevelUp(petId, costNum, (result) => {
      SuperPetUpgradeMgr.ins.updateLevelUp(result);
      onDone?.();
    });
  }

  battle(petId: Id, battle: boolean): void {
    this.netBattle(petId, battle, () => SuperPetModule.ins.updateBattle(petId, battle));
  }

  openPetSkillSlot(petId: Id, index: number): void {
    this.netOpenPetSkillSlot(petId, index, () => SuperPetModule.ins.updateOpenPetSkillSlot(petId, index));
  }

  skillBookLearn(petId: Id, skillBookId: number, index: number, onDone?: () => void): void {
    this.netSkillBookLearn(petId, skillBookId, index, (result) => {
      SuperPetLearnMgr.ins.updateSkillBookLearn(petId, skillBookId, index, result);
      onDone?.();
    });
  }

  skillBookSeal(petId: Id, index: number): void {
    this.netSkillBookSeal(petId, index, (result) => SuperPetSealMgr.ins.updateSkillBookSeal(petId, index, result));
  }
}
