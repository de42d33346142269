import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import type { MartialArtsCommands } from './records';

/** The requests of the martial arts, their moves and their equipment. */
export class MartialArtsFacade extends BaseNetModule<MartialArtsCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** Whatever changes or spends cards: the next such request depends on its outcome. */
  private readonly cardLock = new RequestLock();
  private readonly equipLock = new RequestLock({ timeoutMs: 2000 });
  private readonly wearLock = new RequestLock({ timeoutMs: 2000 });

  readonly netLevelUp = this.commandWithReply(Idx.LEVEL_UP, ['maId', 'level'], this.cardLock);
  readonly netUpTop = this.commandWithReply(Idx.UP_TOP, ['maId'], this.cardLock);
  readonly netStageUp = this.commandWithReply(Idx.STAGE_UP, ['maId', 'costIds'], this.cardLock);
  readonly netStarUp = this.commandWithReply(Idx.STAR_UP, ['params'], this.cardLock);
  readonly netStarUpOneKey = this.commandWithReply(
    Idx.ONE_KEY_STAR_UP,
    ['maId', 'upStar', 'num', 'costBaseIds', 'typeCostIds', 'allCostIds'],
    this.cardLock,
  );
  readonly netReset = this.commandWithReply(Idx.RESET, ['maIds'], this.cardLock);
  readonly netMaDecompose = this.commandWithReply(Idx.MA_DECOMPOSE, ['maIds'], this.cardLock);
  readonly netMaRollback = this.commandWithReply(Idx.MA_ROLLBACK, ['maIds'], this.cardLock);
  readonly netDeploy = this.commandWithReply(Idx.DEPLOY, ['deployParam']);

  readonly netHandbookActive = this.commandWithReply(Idx.ACTIVE_HANDBOOK, ['baseIds'], new RequestLock());
  readonly netHandbookUp = this.commandWithReply(Idx.HANDBOOK_UP, ['baseIds'], new RequestLock());
  readonly netDrawGalleryReward = this.commandWithReply(Idx.DRAW_GALLERY_REWARD, ['galleryId'], new RequestLock());
  readonly netActiveMasteryGallery = this.commandWithReply(
    Idx.ACTIVE_MASTERY_GALLERY,
    ['type', 'level'],
    new RequestLock(),
  );
  readonly netDrawAchievementReward = this.commandWithReply(
    Idx.DRAW_ACHIEVEMENT_REWARD,
    ['achievementId'],
    new RequestLock(),
  );
  readonly netGetAchievementInfo = this.commandWithReply(Idx.GET_ACHIEVEMENT_INFO, ['baseId']);

  readonly netZhaoShiUpLv = this.commandWithReply(Idx.ZHAOSHI_UP_LV, ['zhaoShiIds', 'oneKey'], new RequestLock());
  readonly netZhaoShiUpStage = this.commandWithReply(Idx.ZHAOSHI_UP_STAGE, ['zhaoShiIds', 'oneKey'], new RequestLock());
  readonly netZhaoShiUse = this.commandWithReply(Idx.ZHAOSHI_USE, ['zhaoShiId2MaId']);
  readonly netZhaoShiTakeOff = this.commandWithReply(Idx.ZHAOSHI_TAKE_OFF, ['zhaoShiIds']);

  readonly netEquipWear = this.commandWithReply(Idx.EQUIP_WEAR, ['param'], this.wearLock);
  readonly netEquipTakeOff = this.commandWithReply(Idx.EQUIP_TAKE_OFF, ['equipIds'], this.wearLock);
  readonly netEquipRefine = this.commandWithReply(Idx.EQUIP_REFINE, ['equipId', 'useItems'], this.equipLock);
  readonly netEquipRefineOneKey = this.commandWithReply(Idx.EQUIP_ONEkEY_REFINE, ['mId'], this.equipLock);
  readonly netEquipDecompose = this.commandWithReply(Idx.EQUIP_DECOMPOSE, ['equipIds'], this.equipLock);
  readonly netEquipStageUp = this.commandWithReply(Idx.EQUIP_STAGE_UP, ['equipId', 'itemId'], this.equipLock);
  readonly netEquipQualityUp = this.commandWithReply(Idx.EQUIP_QUALITY_UP, ['equipId', 'costEquipIds'], this.equipLock);
  readonly netWashEquip = this.commandWithReply(Idx.WASH_ATTRS_EQUIP, ['equipId'], this.equipLock);
  readonly netChangeEquipAttrs = this.commandWithReply(Idx.CHANGE_ATTRS_EQUIP, ['equipId'], this.equipLock);

  readonly netCampAttrActive = this.commandWithReply(
    Idx.CAMP_ATTR_ACTIVE,
    ['maId', 'campAttrId', 'costIds'],
    this.cardLock,
  );
  readonly netCampChoose = this.commandWithReply(Idx.CAMP_CHOOSE, ['maId', 'baseId'], this.cardLock);
  readonly netCampLevelUp = this.commandWithReply(Idx.CAMP_LEVEL_UP, ['maId'], this.cardLock);
  readonly netCampReset = this.commandWithReply(Idx.CAMP_RESET, ['maId'], this.cardLock);

  readonly netActiveSkin = this.commandWithReply(Idx.ACTIVE_SKIN, ['skinIds'], new RequestLock());
  readonly netWearSkin = this.commandWithReply(Idx.WEAR_SKIN, ['maId', 'skinId']);
  readonly netConditionActiveSkin = this.commandWithReply(Idx.CONDITION_ACTIVE_SKIN);
}
