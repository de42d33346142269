import type { Id } from '#framework/Commands';
import { SingletonM } from '#framework/decorators';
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
    this.netIncubate(index, itemId, ({ code, content }) => {
      if (code !== 0) return;
      SuperPetIncubateMgr.ins.updateIncubateVo(index, content);
      onDone?.();
    });
  }

  openIncubate(index: number, onDone?: () => void): void {
    this.netOpenIncubate(index, ({ code }) => {
      if (code !== 0) return;
      SuperPetIncubateMgr.ins.updateOpenIncubate(index);
      onDone?.();
    });
  }

  drawIncubate(index: number, drawHandler?: DrawHandler): void {
    this.netDrawIncubate(index, ({ code, content }) => {
      if (code === 0) SuperPetIncubateMgr.ins.updateDrawIncubateVo(index, content, drawHandler);
    });
  }

  incubateSpeedUp(index: number, itemId: number, num: number): void {
    this.netIncubateSpeedUp(index, itemId, num, ({ code, content }) => {
      if (code === 0) SuperPetIncubateMgr.ins.updateIncubateSpeedUp(index, content);
    });
  }

  handbookUp(baseIds: number[], onDone?: (baseIds: number[]) => void): void {
    this.netHandbookUp(baseIds, ({ code, content }) => {
      if (code !== 0) return;
      SuperPetHandBookMgr.ins.updateHandBookUp(content);
      onDone?.(baseIds);
    });
  }

  drawGalleryReward(configIds: number[]): void {
    this.netDrawGalleryReward(configIds, ({ code, content }) => {
      if (code === 0) SuperPetHandBookMgr.ins.updateDrawGalleryReward(configIds, content);
    });
  }

  swallow(petId: Id, otherPetId: Id, index: number): void {
    this.netSwallow(petId, otherPetId, index, ({ code, content }) => {
      if (code !== 0 || !content) return;
      logSwallow(SuperPetModule.ins.getPetVoById(petId)?.data, content.pet);
      SuperPetSwallowMgr.ins.updateSwallow(petId, otherPetId, content);
    });
  }

  swallowConfirm(petId: Id, index: number, onDone?: () => void): void {
    this.netSwallowConfirm(petId, index, ({ code, content }) => {
      if (code !== 0 || !SuperPetModule.ins.getPetVoById(petId)) return;
      SuperPetSwallowMgr.ins.updateSwallowConfirm(petId, index, content);
      onDone?.();
    });
  }

  inherit(petId: Id, otherPetId: Id, onDone?: () => void): void {
    this.netInherit(petId, otherPetId, ({ code, content }) => {
      if (code !== 0) return;
      SuperPetExtendMgr.ins.updateInherit(otherPetId, content);
      onDone?.();
    });
  }

  levelUp(petId: Id, costNum: number, onDone?: () => void): void {
    this.netLevelUp(petId, costNum, ({ code, content }) => {
      if (code !== 0) return;
      SuperPetUpgradeMgr.ins.updateLevelUp(content);
      onDone?.();
    });
  }

  battle(petId: Id, battle: boolean): void {
    this.netBattle(petId, battle, (code) => {
      if (code === 0) SuperPetModule.ins.updateBattle(petId, battle);
    });
  }

  openPetSkillSlot(petId: Id, index: number): void {
    this.netOpenPetSkillSlot(petId, index, ({ code }) => {
      if (code === 0) SuperPetModule.ins.updateOpenPetSkillSlot(petId, index);
    });
  }

  skillBookLearn(petId: Id, skillBookId: number, index: number, onDone?: () => void): void {
    this.netSkillBookLearn(petId, skillBookId, index, ({ code, content }) => {
      if (code !== 0) return;
      SuperPetLearnMgr.ins.updateSkillBookLearn(petId, skillBookId, index, content);
      onDone?.();
    });
  }

  skillBookSeal(petId: Id, index: number): void {
    this.netSkillBookSeal(petId, index, ({ code, content }) => {
      if (code === 0) SuperPetSealMgr.ins.updateSkillBookSeal(petId, index, content);
    });
  }
}
