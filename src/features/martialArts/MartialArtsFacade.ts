import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import type { MartialArtsCommands } from './records';

/** The requests of the martial arts, their moves and their equipment. */
export class MartialArtsFacade extends BaseNetModule<MartialArtsCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** For all requests that change or spend cards: the next one depends on the outcome of the last. */
  private readonly cardLock = new RequestLock();
  protected readonly equipLock = new RequestLock({ timeoutMs: 2000 });
  private readonly wearLock = new RequestLock({ timeoutMs: 2000 });
  /** A second move would go into the slot that the first has filled. */
  private readonly moveLock = new RequestLock();
  /** Once the stages are raised, the same button raises levels. */
  protected readonly moveGrowthLock = new RequestLock();
  /** A second lineup, made from the old one, would undo the first. */
  private readonly deployLock = new RequestLock();

  /** A request that belongs to the same change of equipment or lineup is still on its way. */
  protected get isChanging(): boolean {
    return [this.wearLock, this.moveLock, this.deployLock].some(({ isLocked }) => isLocked);
  }

  readonly netLevelUp = this.command(Idx.LEVEL_UP, ['maId', 'level'], this.cardLock);
  readonly netUpTop = this.command(Idx.UP_TOP, ['maId'], this.cardLock);
  readonly netStageUp = this.command(Idx.STAGE_UP, ['maId', 'costIds'], this.cardLock);
  readonly netStarUp = this.command(Idx.STAR_UP, ['params'], this.cardLock);
  readonly netStarUpOneKey = this.command(
    Idx.ONE_KEY_STAR_UP,
    ['maId', 'upStar', 'num', 'costBaseIds', 'typeCostIds', 'allCostIds'],
    this.cardLock,
  );
  readonly netReset = this.command(Idx.RESET, ['maIds'], this.cardLock);
  readonly netMaDecompose = this.command(Idx.MA_DECOMPOSE, ['maIds'], this.cardLock);
  readonly netMaRollback = this.command(Idx.MA_ROLLBACK, ['maIds'], this.cardLock);
  readonly netDeploy = this.command(Idx.DEPLOY, ['deployParam'], this.deployLock);

  readonly netHandbookActive = this.command(Idx.ACTIVE_HANDBOOK, ['baseIds'], new RequestLock());
  readonly netHandbookUp = this.command(Idx.HANDBOOK_UP, ['baseIds'], new RequestLock());
  readonly netDrawGalleryReward = this.command(Idx.DRAW_GALLERY_REWARD, ['galleryId'], new RequestLock());
  readonly netActiveMasteryGallery = this.command(Idx.ACTIVE_MASTERY_GALLERY, ['type', 'level'], new RequestLock());
  readonly netDrawAchievementReward = this.command(Idx.DRAW_ACHIEVEMENT_REWARD, ['achievementId'], new RequestLock());
  readonly netGetAchievementInfo = this.command(Idx.GET_ACHIEVEMENT_INFO, ['baseId']);

  readonly netZhaoShiUpLv = this.command(Idx.ZHAOSHI_UP_LV, ['zhaoShiIds', 'oneKey'], this.moveGrowthLock);
  readonly netZhaoShiUpStage = this.command(Idx.ZHAOSHI_UP_STAGE, ['zhaoShiIds', 'oneKey'], this.moveGrowthLock);
  readonly netZhaoShiUse = this.command(Idx.ZHAOSHI_USE, ['zhaoShiId2MaId'], this.moveLock);
  readonly netZhaoShiTakeOff = this.command(Idx.ZHAOSHI_TAKE_OFF, ['zhaoShiIds'], this.moveLock);

  readonly netEquipWear = this.command(Idx.EQUIP_WEAR, ['param'], this.wearLock);
  readonly netEquipTakeOff = this.command(Idx.EQUIP_TAKE_OFF, ['equipIds'], this.wearLock);
  readonly netEquipRefine = this.command(Idx.EQUIP_REFINE, ['equipId', 'useItems'], this.equipLock);
  readonly netEquipRefineOneKey = this.command(Idx.EQUIP_ONEkEY_REFINE, ['mId'], this.equipLock);
  readonly netEquipDecompose = this.command(Idx.EQUIP_DECOMPOSE, ['equipIds'], this.equipLock);
  readonly netEquipStageUp = this.command(Idx.EQUIP_STAGE_UP, ['equipId', 'itemId'], this.equipLock);
  readonly netEquipQualityUp = this.command(Idx.EQUIP_QUALITY_UP, ['equipId', 'costEquipIds'], this.equipLock);
  readonly netWashEquip = this.command(Idx.WASH_ATTRS_EQUIP, ['equipId'], this.equipLock);
  readonly netChangeEquipAttrs = this.command(Idx.CHANGE_ATTRS_EQUIP, ['equipId'], this.equipLock);

  readonly netCampAttrActive = this.command(Idx.CAMP_ATTR_ACTIVE, ['maId', 'campAttrId', 'costIds'], this.cardLock);
  readonly netCampChoose = this.command(Idx.CAMP_CHOOSE, ['maId', 'baseId'], this.cardLock);
  readonly netCampLevelUp = this.command(Idx.CAMP_LEVEL_UP, ['maId'], this.cardLock);
  readonly netCampReset = this.command(Idx.CAMP_RESET, ['maId'], this.cardLock);

  readonly netActiveSkin = this.command(Idx.ACTIVE_SKIN, ['skinIds'], new RequestLock());
  readonly netWearSkin = this.command(Idx.WEAR_SKIN, ['maId', 'skinId'], new RequestLocks());
  readonly netConditionActiveSkin = this.command(Idx.CONDITION_ACTIVE_SKIN);
}
