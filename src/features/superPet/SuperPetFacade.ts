import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';
import type { SuperPetCommands } from './records';

/** The requests of the spirit pets; the server pushes nothing. */
export class SuperPetFacade extends BaseNetModule<SuperPetCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netInfo = this.command(Idx.INFO);
  readonly netIncubate = this.command(Idx.INCUBATE, ['index', 'itemId'], new RequestLock());
  readonly netOpenIncubate = this.command(Idx.OPEN_INCUBATE, ['index'], new RequestLock());
  readonly netDrawIncubate = this.command(Idx.DRAW_INCUBATE, ['index'], new RequestLocks());
  readonly netHandbookUp = this.command(Idx.HANDBOOK_UP, ['baseIds'], new RequestLock());
  readonly netDrawGalleryReward = this.command(Idx.DRAW_GALLERY_REWARD, ['configIds'], new RequestLock());
  readonly netSwallow = this.command(Idx.SWALLOW, ['petId', 'otherPetId', 'index'], new RequestLock());
  readonly netSwallowConfirm = this.command(Idx.SWALLOW_CONFIRM, ['petId', 'index'], new RequestLock());
  readonly netInherit = this.command(Idx.INHERIT, ['petId', 'otherPetId'], new RequestLock());
  readonly netLevelUp = this.command(Idx.LEVEL_UP, ['petId', 'costNum'], new RequestLock());
  readonly netBattle = this.command(Idx.BATTLE, ['petId', 'battle'], new RequestLocks());
  readonly netIncubateSpeedUp = this.command(Idx.INCUBATE_SPEED_UP, ['index', 'itemId', 'num'], new RequestLock());
  readonly netOpenPetSkillSlot = this.command(Idx.OPEN_PET_SKILL_SLOT, ['petId', 'index'], new RequestLock());
  readonly netSkillBookLearn = this.command(
    Idx.SKILL_BOOK_LEARN,
    ['petId', 'skillBookIds', 'index'],
    new RequestLock(),
  );
  readonly netSkillBookSeal = this.command(Idx.SKILL_BOOK_SEAL, ['petId', 'index'], new RequestLock());
}
