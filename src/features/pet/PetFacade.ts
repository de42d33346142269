import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import type { PetCommands } from './records';

/** The requests of the companions. */
export class PetFacade extends BaseNetModule<PetCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The next soul level decides which of two requests goes, so neither may overtake the other. */
  protected readonly soulLock = new RequestLock();
  /** A request names all assistants, as they stood before the last answer. */
  private readonly lineupLock = new RequestLock();
  /** Each passive that the player locks makes the next wash dearer. */
  private readonly washLock = new RequestLock();
  /** A summon names its companion by a key, which a refresh gives to another one. */
  readonly offerLock = new RequestLock();

  readonly netPetLvUp = this.command(Idx.PET_EAT_EXP, ['petId'], new RequestLock());
  readonly netPetBattle = this.command(Idx.PET_BATTLE, ['petId'], this.lineupLock);
  readonly netBuyCell = this.command(Idx.PET_BUY_CELL, [], new RequestLock());
  readonly netRefresh = this.command(Idx.PET_REFRESH, ['free'], this.offerLock);
  readonly netWish = this.command(Idx.PET_WISH, ['tempKey'], this.offerLock);
  readonly netReleasePet = this.command(Idx.PET_RELEASE, ['petId'], new RequestLock());
  readonly netResetPet = this.command(Idx.PET_RESET, ['petId'], new RequestLock());
  readonly netSwallow = this.command(Idx.PET_SWALLOW, ['petId', 'costPetIds'], new RequestLock());
  readonly netUpgradePet = this.command(Idx.PET_UPGRADE, ['petId'], new RequestLock());
  readonly netActivateTrammels = this.command(Idx.PET_TRAMMEL, ['trammelsId'], new RequestLock());
  readonly netLockPet = this.command(Idx.PET_LOCK, ['petId', 'lockStatus'], new RequestLocks());
  readonly netSoulLevelUp = this.command(Idx.SOUL_LEVEL_UP, ['petId'], this.soulLock);
  readonly netUnlockSlot = this.command(Idx.SOUL_UNLOCK_SLOT, ['petId', 'slotId'], this.soulLock);
  readonly netSelectSoulSkill = this.command(Idx.SELECT_SKILL, ['petId', 'skillId'], this.soulLock);
  readonly netSelectGodPet = this.command(Idx.SELECT_GOD_PET, ['petConfigId'], new RequestLocks());
  readonly netLineUpAssistPet = this.command(Idx.ASSIST_PETS, ['assistPets'], this.lineupLock);
  readonly netDrawCommonExp = this.command(Idx.DRAW_COMMON_EXP, [], new RequestLock());
  readonly netSuccinctLock = this.command(Idx.SUCCINCT_LOCK, ['petId', 'key', 'lockStatus'], this.washLock);
  readonly netSuccinct = this.command(Idx.SUCCINCT, ['petId'], this.washLock);
  readonly netSuccinctOperation = this.command(Idx.SUCCINCT_OPERATION, ['petId', 'save'], new RequestLock());
  readonly netDrawAchievementReward = this.command(Idx.DRAW_ACHIEVEMENT_REWARD, ['achievementId'], new RequestLock());
  readonly netGetAchievementInfo = this.command(Idx.GET_ACHIEVEMENT_INFO, ['baseId']);
  readonly netCompositeFragment = this.command(Idx.COMPOSITE_FRAGMENT, ['petConfigId']);
}
