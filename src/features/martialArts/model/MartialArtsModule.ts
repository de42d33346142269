import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import type { FirstAchieveModel } from '#features/firstAchieve/FirstAchieveModel';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { AchieveRankRedMgr } from '#features/ranking/AchieveRankRedMgr';
import { RankType } from '#features/ranking/RankType';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { openView } from '#model/openView';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { MartialArtsModuleIdx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { resetUpStarPlans } from '../growth/resetUpStarPlans';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsMsg } from '../MartialArtsMsg';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import type {
  AchievementArrival,
  CardRecord,
  HandbookResult,
  MartialArtsLoginInfo,
  StarUpResult,
  UpStarCostParam,
} from '../records';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { MartialArtsUpgradAttrChangeScence } from '../view/MartialArtsUpgradAttrChangeScence';
import { CardCollection } from './CardCollection';
import { LineupPower } from './LineupPower';
import { MartialArtsFirstAchieveModel } from './MartialArtsFirstAchieveModel';
import { MartialArtsVoData } from './MartialArtsVoData';
import { keepMartialArtsRedPoints } from './redPoints';
import { MartialArtsConfig } from './rows/MartialArtsConfig';
import type { SkillRow } from './rows/rowTypes';

declare module '#framework/modules/Modules' {
  interface Modules {
    MartialArtsModule: MartialArtsModule;
  }
}

const CARD_REWARD = 'MARTIAL_ARTS';

/** The player's martial arts. Login data replace all cards: keep a card's id, not the card. */
@MVCRegister('MartialArtsModule')
export class MartialArtsModule extends CardCollection {
  declare static readonly ins: MartialArtsModule;
  static override readonly moduleId = MartialArtsModuleIdx.MODULE;

  achModel: FirstAchieveModel | undefined;
  private readonly _filterBackMarOnlyIds = new Set<number>();
  private readonly lineupPower = new LineupPower(this);

  override onInit(loginInfo?: Partial<MartialArtsLoginInfo>): void {
    this.startOver(loginInfo);
    this.achModel = undefined;
    this._filterBackMarOnlyIds.clear();
    this.levels.forget();
    this.lineupPower.forget();
    MartialArtsDeployMgr.ins.clearDeployData();
    MartialArtsHandBookMgr.ins.initData();
    MartialArtsSkinMgr.ins.initData();
    MartialArtsEquipMgr.ins.initData(this.loginInfo.equipVos);
    MartialArtsZhaoshiMgr.ins.initData(this.loginInfo.zhaoShiInfoMap);
  }

  override onEnterGame(): void {
    const { AcivimentPlayersData, drawAchievement } = this;
    this.setAchMode(
      MartialArtsFirstAchieveModel.ins.init(AcivimentPlayersData, drawAchievement, RankType.ULTIMATE_LEARNING),
    );
    this.findOutConditions();
    for (const record of this.loginInfo.vos) {
      if (MartialArtsConfig.has(record.baseId)) this.addCard(MartialArtsVoData.creatVo(record));
    }
    this.settleTogetherLevel();
    this.resetData();
    this.resetOverData();
    this.checkHeroFight(true, undefined, false);
    ConditionMgr.regViewFunByConId(MartialArtsValueConfigLO.TOGETHER_OPEN_CONDITION, this, this.openTogetherLevel);
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_CARD_CHANGE, this.onGemsChanged);
    MartialArtsSkinMgr.ins.watch();
    keepMartialArtsRedPoints();
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);
  }

  override onZeroHour(): void {
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_ZERO);
  }

  // Levels

  /** The level that no card may pass: a lineup's worth of cards has to keep up with the best. */
  martialArtsLevel(): number {
    const { all } = this.levels;
    const count = Math.min(this.rangNum(), all.length);
    const rangeLevel = count > 1 ? (all[count - 1] ?? 0) : 0;
    return Math.max(rangeLevel + this.rangelevel(), this.martialArtsMaxLevel());
  }

  /** How many cards have to keep up. */
  rangNum(): number {
    return MartialArtsDeployMgr.ins.unlockDeployNum();
  }

  // Attributes, fight power and skills

  getAttrs(): readonly AttrValue[] | undefined {
    return this.isOpen() ? this.lineupPower.attrs() : undefined;
  }

  /** What the martial arts give with these cards in the slots instead of the deployed ones. */
  attrsWith(cards: readonly MartialArtsVoData[]): AttrValue[] {
    return this.lineupPower.attrsWith(cards);
  }

  /** The fight power that the main slots have beside their attributes. */
  addFight(): number {
    return this.lineupPower.addFight();
  }

  /**
   * After a change of everything (`all`) or of one card. What is deployed changes the player's fight power and
   * battle skills; of any other card its own change is shown.
   */
  checkHeroFight(all: boolean, onlyId?: number, show = true): void {
    const card = this.martialArtsVoToOnlyId(onlyId);
    if (all || card?.isWear()) {
      this.lineupPower.forget();
      AttributeMgr.ins.check(AttrSourceType.MARTIAL_ARTS, show);
    } else if (card && show && card.fight !== card.oldFight) {
      FightChangeScene.showEffectWin(card.fight, card.fight - card.oldFight);
    }
  }

  /**
   * Changes a card, and all that rests on it follows: its own fight power and the player's, its stack in the overview,
   * and the plans to spend it. Without `change`, something that it wears or belongs to has changed already.
   */
  updateCard(onlyId: number, change?: (card: MartialArtsVoData) => void): void {
    const card = this.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    card.updateFight();
    change?.(card);
    this.dropStacksAndPlans(card);
    this.checkHeroFight(false, onlyId);
  }

  /** Every card works its fight power out anew when it is next asked. */
  resetMartialArtsFight(): void {
    for (const card of this.cards) card.updateFight();
  }

  /** Every skill of the lineup: of its cards and their moves, of mastery and of resonance. */
  getLineupSkills(): readonly SkillRow[] {
    return this.isDeploy() ? this.lineupPower.skills() : [];
  }

  /** What the player casts in the idle battle. */
  getLineupSkill(): BattleMAInfoVo[] {
    return this.lineupPower.battleSkills();
  }

  resetSkill(): void {
    this.lineupPower.forgetSkills();
  }

  /** The slots have changed: the deployed cards, what they give and every plan are worked out anew. */
  resetData(): void {
    this.forgetDeployed();
    this.lineupPower.forget();
    resetUpStarPlans();
  }

  override resetOverData(types?: readonly string[]): void {
    MartialArtsDeployMgr.ins.clearDeployData();
    super.resetOverData(types);
  }

  // Cards come and go

  /** A card that is only shown, as one that waits to be claimed, has no contents yet. */
  writeReward(reward: RewardRecord | undefined): void {
    if (reward?.type !== CARD_REWARD || !reward.contents) return;
    this.newGetMartialArtsVo(reward.contents);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);
  }

  writeCost(cost: RewardRecord | undefined): void {
    if (cost?.type !== CARD_REWARD) return;
    this.recoverMartialArtsVo(cost.contents.id);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);
  }

  /** A record of an unknown kind is passed over. */
  newGetMartialArtsVo(record: CardRecord): void {
    if (!MartialArtsConfig.has(record.baseId)) return;
    const card = MartialArtsVoData.creatVo(record);
    this.addCard(card);
    raise(this.loginInfo.historyStars, card.baseId, card.star);
    this.dropStacksAndPlans(card);
  }

  /** Takes a card out of the collection, however it was spent. Its moves, its equipment and its gems are free again. */
  recoverMartialArtsVo(onlyId: number): void {
    const card = this.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    this.removeCard(card);
    MartialArtsZhaoshiMgr.ins.martialArtsRecover([onlyId]);
    if (card.isWearEquip()) MartialArtsEquipMgr.ins.updateEquipTakeOff(Object.values(card.equipIds));
    if (GemstoneModule.ins.gemstoneStyleInfo(onlyId)) GemstoneModule.ins.updateStyleReset(onlyId);
    this.dropStacksAndPlans(card);
  }

  /** Notes great arts that only come back, and are not to be celebrated. */
  updateFilterBackMarOnlyIds(rewards: readonly RewardRecord[] | undefined): void {
    for (const { type, contents } of rewards ?? []) {
      if (type === CARD_REWARD && MartialArtsConfig.get(contents?.baseId)?.isGreat) {
        this._filterBackMarOnlyIds.add(contents.id);
      }
    }
  }

  /** True once for each such card. */
  isFilterMarOnlyId(onlyId: number): boolean {
    return this._filterBackMarOnlyIds.delete(onlyId);
  }

  // Replies

  updateLevelUp(record: CardRecord): void {
    this.raiseLevel(record.id, (card) => card.updateVo(record));
  }

  updateUpTop(onlyId: number, level: number, stage: number): void {
    this.raiseLevel(onlyId, (card) => card.updateOnekeyLevel(level, stage));
  }

  updateStageUp(onlyId: number, costs: readonly UpStarCostParam[]): void {
    for (const { martialArtsId } of costs) if (martialArtsId) this.recoverMartialArtsVo(martialArtsId);
    const card = this.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    card.updateStage();
    this.dropStacksAndPlans(card);
    openView('MartialArtsUpStageSuccessWin', onlyId);
    this.checkHeroFight(false, onlyId);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE);
  }

  updateStarUp({ costIds, martialArtsVos, rewardResults }: StarUpResult, showResult: boolean): void {
    for (const onlyId of costIds ?? []) this.recoverMartialArtsVo(onlyId);
    const [shown] = this.cardsOf(martialArtsVos?.map(({ id }) => id));
    for (const record of martialArtsVos ?? []) {
      const card = this.martialArtsVoToOnlyId(record.id);
      if (!card) {
        this.newGetMartialArtsVo(record);
        continue;
      }
      card.updateVo(record);
      raise(this.loginInfo.historyStars, card.baseId, card.star);
      this.dropStacksAndPlans(card);
    }
    this.settleTogetherLevel();
    if (shown && showResult) {
      openView('MartialArtsUpStarSuccessWin', shown.onlyId, rewardResults);
      this.checkHeroFight(false, shown.onlyId);
    }
    this.checkHeroFight(true);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);
  }

  updateReset(onlyIds: readonly number[]): void {
    this.lowerAll(onlyIds, (card) => card.updateReset());
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE);
  }

  updateMaRollback(onlyIds: readonly number[]): void {
    this.lowerAll(onlyIds, (card) => card.updateBack());
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_BACK_CHANGE);
  }

  updateMaDecompose(onlyIds: readonly number[]): void {
    for (const onlyId of onlyIds) this.recoverMartialArtsVo(onlyId);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);
  }

  updateHandbookUp({ handbooks, mastery2Exp }: HandbookResult): void {
    Object.assign(this.loginInfo, { handbooks, mastery2Exp: mastery2Exp ?? {} });
    MartialArtsHandBookMgr.ins.clearData();
    AttributeMgr.ins.check(AttrSourceType.MARTIAL_ARTS_HANDBOOk, true);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE);
  }

  updateDrawGalleryReward(galleryId: number): void {
    if (!this.loginInfo.drawGallery.includes(galleryId)) this.loginInfo.drawGallery.push(galleryId);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE);
  }

  updateActiveMasteryGallery(type: string, level: number): void {
    this.loginInfo.mastery2Lv[type] = level;
    MartialArtsHandBookMgr.ins.masteryResetData();
    this.checkHeroFight(true);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_MASTERY_UPDATA);
  }

  updateCampHistoryLv(baseId: number, level: number): void {
    if (raise(this.loginInfo.campHistoryLv, baseId, level)) {
      this.updateModel(MartialArtsMsg.MARTIAL_ARTS_CAMP_HISTORY_LV_UPDATE);
    }
  }

  updateCultivationHistoryLv(baseId: number, tier: number): void {
    if (raise(this.loginInfo.cultivationHistoryLv, baseId, tier)) {
      this.updateModel(MartialArtsMsg.MARTIAL_ARTS_CULTIVATION_HISTORY_LV_UPDATE);
    }
  }

  updateEquipSmelt(equipSmeltLevel = 0, equipSmeltExp = 0): void {
    Object.assign(this.loginInfo, { equipSmeltLevel, equipSmeltExp });
    this.checkHeroFight(true);
  }

  // First achievements

  /** Called with a new model after every login. */
  setAchMode(model: FirstAchieveModel): FirstAchieveModel {
    this.achModel = model;
    return model;
  }

  updateTaskState(arrival: AchievementArrival): void {
    if (!this.achModel) return;
    this.achModel.updateTaskState(arrival);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_ACH_UPDATA);
  }

  drawAchReward(achievementId: number): void {
    if (!this.achModel) return;
    this.achModel.drawAchReward(achievementId);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_ACH_UPDATA, this.achModel.rankType);
    AchieveRankRedMgr.ins.updateRed();
  }

  private onGemsChanged(_type: string, changes: [onlyId: number][] = []): void {
    for (const [onlyId] of changes) this.updateCard(onlyId);
  }

  private raiseLevel(onlyId: number, change: (card: MartialArtsVoData) => void): void {
    const card = this.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    const before = card.roleShowAttrs();
    change(card);
    this.dropStacksAndPlans(card);
    const isTogetherLevelMoved = this.settleTogetherLevel();
    MartialArtsUpgradAttrChangeScence.showGains(onlyId, before.baseAttrs, card.roleShowAttrs().baseAttrs);
    this.checkHeroFight(false, onlyId);
    if (isTogetherLevelMoved) this.checkHeroFight(true);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE);
  }

  private lowerAll(onlyIds: readonly number[], change: (card: MartialArtsVoData) => void): void {
    for (const card of this.cardsOf(onlyIds)) {
      change(card);
      this.dropStacksAndPlans(card);
    }
    this.settleTogetherLevel();
    this.checkHeroFight(true);
  }

  /** A card came, went or grew. The together level follows later, and once: a draw brings a hundred cards at once. */
  private dropStacksAndPlans(card: MartialArtsVoData): void {
    this.resetOverData([card.type]);
    this.levels.forget();
    resetUpStarPlans();
    App.timer.callLater(this, this.followTogetherLevel);
  }

  private openTogetherLevel(): void {
    this.resetMartialArtsFight();
    this.resetOverData();
    this.checkHeroFight(true);
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE);
  }

  private followTogetherLevel(): void {
    if (this.settleTogetherLevel()) this.checkHeroFight(true);
  }

  /** Whether the together level has moved, and with it the attributes of every card below it. */
  private settleTogetherLevel(): boolean {
    if (!this.levels.settle()) return false;
    this.resetMartialArtsFight();
    MartialArtsDeployMgr.ins.clearDeployData();
    return true;
  }
}

/** Keeps the higher value; true when that is the new one. */
function raise(records: Record<number, number>, key: number, value: number): boolean {
  if (value <= (records[key] ?? -1)) return false;
  records[key] = value;
  return true;
}
