import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';
import type { SuperPetCommands } from './records';

/** The requests of the spirit pets; the server pushes nothing. */
export class SuperPetFacade extends BaseNetModule<SuperPetCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netInfo = this.commandWithReply(Idx.INFO);
  readonly netIncubate = this.commandWithReply(Idx.INCUBATE, ['index', 'itemId'], new RequestLock());
  readonly netOpenIncubate = this.commandWithReply(Idx.OPEN_INCUBATE, ['index'], new RequestLock());
  readonly netDrawIncubate = this.commandWithReply(Idx.DRAW_INCUBATE, ['index'], new RequestLock());
  readonly netHandbookUp = this.commandWithReply(Idx.HANDBOOK_UP, ['baseIds'], new RequestLock());
  readonly netDrawGalleryReward = this.commandWithReply(Idx.DRAW_GALLERY_REWARD, ['configIds'], new RequestLock());
  readonly netSwallow = this.commandWithReply(Idx.SWALLOW, ['petId', 'otherPetId', 'index'], new RequestLock());
  readonly netSwallowConfirm = this.commandWithReply(Idx.SWALLOW_CONFIRM, ['petId', 'index'], new RequestLock());
  readonly netInherit = this.commandWithReply(Idx.INHERIT, ['petId', 'otherPetId'], new RequestLock());
  readonly netLevelUp = this.commandWithReply(Idx.LEVEL_UP, ['petId', 'costNum'], new RequestLock());
  readonly netBattle = this.commandWithReply(Idx.BATTLE, ['petId', 'battle']);
  readonly netIncubateSpeedUp = this.commandWithReply(
    Idx.INCUBATE_SPEED_UP,
    ['index', 'itemId', 'num'],
    new RequestLock(),
  );
  readonly netOpenPetSkillSlot = this.commandWithReply(Idx.OPEN_PET_SKILL_SLOT, ['petId', 'index'], new RequestLock());
  readonly netSkillBookLearn = this.commandWithReply(
    Idx.SKILL_BOOK_LEARN,
    ['petId', 'skillBookIds', 'index'],
    new RequestLock(),
  );
  readonly netSkillBookSeal = this.commandWithReply(Idx.SKILL_BOOK_SEAL, ['petId', 'index'], new RequestLock());
}
