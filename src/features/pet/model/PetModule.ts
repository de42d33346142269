import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import type { FirstAchieveModel } from '#features/firstAchieve/FirstAchieveModel';
import { InstallationDataMgr } from '#features/homestead/buildings/InstallationDataMgr';
import { SavedLineups } from '#features/lineup/SavedLineups';
import { PetLotteryGetScene } from '#features/lottery/companions/PetLotteryGetScene';
import { PetLotteryMgr } from '#features/lottery/recruit/pools/PetLotteryMgr';
import { AchieveRankRedMgr } from '#features/ranking/AchieveRankRedMgr';
import { RankType } from '#features/ranking/RankType';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { SystemMsg } from '#model/system/SystemMsg';
import { PetModuleIdx } from '#net/protocol/PetModuleIdx';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { PetWashResultScene } from '../growth/view/PetWashResultScene';
import { PetMsg } from '../PetMsg';
import type { AchievementPush, AssistPets, OfferRecords, PetBuffRecords, PetLoginData, PetRecord } from '../records';
import { PetOffer } from '../summon/PetOffer';
import { PetCommonAttrMgr } from './PetCommonAttrMgr';
import { PetComposer } from './PetComposer';
import { PetFirstAchieveModel } from './PetFirstAchieveModel';
import { PetHelper } from './PetHelper';
import { PetRoster } from './PetRoster';
import { PetVo } from './PetVo';
import * as red from './petRedPoints';
import { LAST_BASE_KEY } from './petTypes';

interface SavedLineup {
  battlePetId?: Id | null;
  assistPets?: AssistPets | null;
}

declare module '#framework/modules/Modules' {
  interface Modules {
    PetModule: PetModule;
  }
}

/** The player's companions ("侠客"): here is what changes them. What can be asked of them is in `PetRoster`. */
@MVCRegister('PetModule')
export class PetModule extends PetRoster {
  declare static readonly ins: PetModule;
  static override readonly moduleId = PetModuleIdx.MODULE;

  offer = new PetOffer();
  readonly composer = new PetComposer();
  /** Made by the ranking from the two fields below. */
  achModel: FirstAchieveModel | undefined;
  AcivimentPlayersData: PetLoginData['petAchievementInfos'] = [];
  drawAchievement: PetLoginData['petDrawAchievementInfos'] = {};
  /** The lineups in these login data, for a server that sends none apart from them. */
  private lineupsAtLogin: readonly SavedLineup[] = [];

  override onInit(data: Partial<PetLoginData> = {}): void {
    const known = new Map(this.petMap);
    this.petMap.clear();
    this.petList = data.petVoList ?? [];
    for (const record of this.petList) this.wrap(record, known.get(`${record.petId}`));
    this.battlePetId = data.battlePetId || null;
    this.assistPetMap = occupied(data.assistPets ?? {});
    this.beforePetList = data.pets ?? [];
    this.historyStages = data.historyPetStage ?? {};
    this.trammels = data.trammels ?? [];
    const lineups = Object.values(data.lineupInfos ?? {});
    this.lineupsAtLogin = lineups.map((each) => ({ ...each, assistPets: each.assistPetIds }));
    this.offer = new PetOffer(data);
    this.achModel = undefined;
    this.AcivimentPlayersData = data.petAchievementInfos ?? [];
    this.drawAchievement = data.petDrawAchievementInfos ?? {};
    const { commonExp = 0, commonLevel = 0 } = data;
    PetCommonAttrMgr.ins.init({ commonExp, commonLevel }, data.commonExpTemp ?? {});
    this.updateModel(PetMsg.PET_DATA_INIT);
  }

  override onEnterGame(): void {
    this.setAchMode(PetFirstAchieveModel.ins.init(this.AcivimentPlayersData, this.drawAchievement, RankType.PET));
    this.composer.start();
    if (this.isOpen) this.begin();
    else ConditionMgr.regViewFunByUiSettingId(UiId.PET, this, this.onOpened);
  }

  override onZeroHour(): void {
    this.offer.freeRefreshCount = 0;
    this.checkRed();
    this.updateModel(SystemMsg.ZERO_EVENT);
  }

  checkIsOtherLineup(petId: Id): boolean {
    const saved: SavedLineup[] = Object.values(SavedLineups.ins.byNumber).map(({ info }) => info);
    return (saved.length > 0 ? saved : this.lineupsAtLogin).some(({ battlePetId, assistPets }) =>
      [battlePetId, ...Object.values(assistPets ?? {})].some((id) => isSameId(id, petId)),
    );
  }

  // Attributes and red points

  /** Every owned kind counts, deployed or not. Souls and passives don't. */
  getAttr(): AttrValue[] {
    if (!this.isOpen) return [];
    const own = this.getAddationPets().flatMap((pet) =>
      pet.isMainPos ? this.attrExtra(this.getPetAttr(pet)) : this.getPetAttr(pet),
    );
    return [...own, ...PetCommonAttrMgr.ins.getAttr(), ...this.bondAttrs];
  }

  checkAttr(): void {
    AttributeMgr.ins.check(AttrSourceType.PET);
  }

  checkRed(): void {
    if (!this.isOpen) return;
    PetLotteryMgr.ins.totalRedPoint();
    red.listRedPoint(this);
    red.commonAttrRedPoint();
  }

  checkFetterRed(): void {
    red.fetterRedPoint(this);
  }

  lineupRedPoint(): void {
    red.lineupRedPoint(this);
  }

  achRed(): void {
    red.rankRedPoint();
  }

  checkSingleRed(pet: PetVo | undefined, writes = true): boolean {
    return !!pet && this.isOpen && red.singleRedPoints(this, pet, writes);
  }

  // Coming and going

  get fragmentPetMap(): Readonly<Record<number, number>> {
    return this.composer.fragmentPetMap;
  }

  onItemChange(item: { readonly baseId: number }): void {
    this.composer.onItemChange(item.baseId);
  }

  writeReward({ contents }: RewardRecord): void {
    if (!contents) return;
    const record: PetRecord = contents;
    const pet = this.replacePet(record);
    if (!this.checkPetPastHas(record.baseId)) this.beforePetList.push(record.baseId);
    if (!this.hasHistoryPet(record.baseId)) {
      this.historyStages[record.baseId] = 0;
      if (pet) PetLotteryGetScene.openUIQueue(pet);
    }
    this.checkRed();
    this.checkFetterRed();
    this.updateModel(PetMsg.ADD_PET);
    this.checkAttr();
  }

  writeCost({ contents }: RewardRecord): void {
    if (!this.delPet(contents?.petId)) {
      App.tips.toast('宠物扣费失败');
      return;
    }
    this.checkAttr();
    this.updateModel(PetMsg.PAY_PET);
  }

  /** Adds the companion when it is new. */
  replacePet(record: PetRecord): PetVo | undefined {
    const index = this.petList.findIndex(({ petId }) => isSameId(petId, record.petId));
    this.petList[index < 0 ? this.petList.length : index] = record;
    InstallationDataMgr.ins.clearPetData();
    return this.wrap(record, this.getPet(record.petId));
  }

  /** Removes companions, and says whether any of them was there. */
  delPet(petIds: Id | readonly Id[]): boolean {
    const gone = [petIds].flat().map(String);
    const before = this.petCount;
    this.petList = this.petList.filter(({ petId }) => !gone.includes(`${petId}`));
    for (const petId of gone) this.petMap.delete(petId);
    InstallationDataMgr.ins.clearPetData();
    this.updateModel(PetMsg.DEL_PET);
    return this.petCount < before;
  }

  upCellNumber(): void {
    this.updateModel(PetMsg.CHANGE_CELL_NUMBER);
  }

  // Lineup and bonds

  /** Leaves the assistants as they are. */
  upPetBattle(petId: Id): void {
    this.battlePetId = petId;
    this.updateModel(PetMsg.CHANGE_PET_BATTLE, petId);
    this.checkRed();
  }

  deleteMainBattlePet(): void {
    this.battlePetId = null;
  }

  lineupAssistPet(assistPets: AssistPets, extra?: unknown): void {
    this.assistPetMap = occupied(assistPets);
    this.checkAttr();
    this.checkRed();
    this.updateModel(PetMsg.ASSIST_PET_LINEUP, extra);
  }

  upTrammels(id: number): void {
    if (this.isTrammel(id)) return;
    this.trammels.push(id);
    this.checkFetterRed();
    this.updateModel(PetMsg.ACTIVATE_FATE);
  }

  // Raising

  upPetLv({ petId, level }: Pick<PetRecord, 'petId' | 'level'>): void {
    const pet = this.getPet(petId);
    if (!pet) {
      App.tips.toast('升级失败');
      return;
    }
    pet.vo.level = level;
    this.checkRed();
    this.updateModel(PetMsg.CHANGE_PET_LV);
    this.checkSingleRed(pet);
  }

  upPetLock(petId: Id, isLocked: boolean): void {
    const pet = this.getPet(petId);
    if (!pet) {
      App.tips.toast('锁状态切换失败');
      return;
    }
    pet.vo.lockStatus = isLocked;
    this.updateModel(PetMsg.CHANGE_PET_LOCK);
  }

  upgradePet(petId: Id, { petVo }: { petVo: PetRecord }): void {
    this.checkSingleRed(this.replacePet({ ...petVo, petId }));
    this.historyStages[petVo.baseId] = Math.max(this.getHistoryPetStage(petVo.baseId) ?? 0, petVo.stageLv);
    this.updateModel(PetMsg.PAY_PET_FUSION);
  }

  engulfPets(petId: Id, content: { petVo: PetRecord }, eatenIds: readonly Id[]): void {
    if (!this.delPet(eatenIds)) App.log.log('删除失败');
    this.upgradePet(petId, content);
  }

  /** Stars and base passives stay. */
  resetPet(petId: Id): void {
    const pet = this.getPet(petId);
    if (!pet) return;
    const { baseId, stageLv } = pet.vo;
    const kept = Object.entries(pet.vo.buffVos ?? {}).filter(([key]) => Number(key) <= LAST_BASE_KEY);
    const buffVos = Object.fromEntries(kept);
    this.replacePet({ petId: pet.petId, baseId, stageLv, buffVos, level: 1, soulLevel: 0, lockStatus: false });
    this.checkAttr();
    this.updateModel(PetMsg.PET_RESET);
  }

  soulLevelUp(petId: Id): void {
    const pet = this.getPet(petId);
    if (pet) pet.vo.soulLevel = pet.soulLevel + 1;
    this.checkAttr();
    this.checkSingleRed(pet);
    this.updateModel(PetMsg.SOUL_UPDATE);
  }

  succinctLock(petId: Id, key: number, isLocked: boolean): void {
    const pet = this.getPet(petId);
    const buff = pet?.buffMap[key];
    if (!buff) {
      App.log.warn(`洗炼:没有这个${key}`);
      return;
    }
    buff.setLock(isLocked);
    // A wash costs more with every lock.
    this.checkRed();
    this.checkSingleRed(pet);
    this.updateModel(PetMsg.CHANGE_PET_BUFF_LOCK);
  }

  succinct(petId: Id, newBuffs: PetBuffRecords): void {
    const pet = this.getPet(petId);
    if (!pet) return;
    pet.vo.succinctBuffList = newBuffs;
    PetWashResultScene.openUI(pet);
    this.updateModel(PetMsg.PET_RANDOM_RESULT);
  }

  succinctOperation(petId: Id, save: boolean): void {
    const pet = this.getPet(petId);
    if (pet) {
      if (save) pet.setBuffVos(PetHelper.ins.mergeBuff(pet.vo.buffVos ?? {}, pet.vo.succinctBuffList ?? {}));
      pet.vo.succinctBuffList = {};
    }
    PetWashResultScene.closeUI();
    this.updateModel(PetMsg.PET_RANDOM_OPERATE);
  }

  // The summon offer

  canFreeRefresh(): boolean {
    const watched = AdvertisementModule.ins.getTimes(AdvertisementType.PET);
    return !!PetLotteryMgr.ins.pool.freeLotteryLo?.advertisement && watched < PetValueConfigLO.PET_REFRESH_FREE_TIMES;
  }

  refreshTempPet(records: OfferRecords, isFree: boolean): void {
    this.offer.refresh(records, isFree);
    this.checkRed();
    this.updateModel(PetMsg.SUMMON_REFRESH_PET);
  }

  upWishPet(tempKey: string): void {
    const record = this.offer.tempPet[tempKey];
    if (record) record.wish = true;
    this.checkRed();
    this.checkFetterRed();
    this.updateModel(PetMsg.SUMMON_PET_SUCCESS);
  }

  selectFloodPet(kind: number): void {
    this.offer.floodPetId = kind;
    this.updateModel(PetMsg.SELECT_FLOOD_PET);
  }

  // Who was first

  setAchMode(model: FirstAchieveModel): FirstAchieveModel {
    this.achModel = model;
    return model;
  }

  updateTaskState(data: AchievementPush): void {
    if (!this.achModel) return;
    this.achModel.updateTaskState(data);
    this.achRed();
    this.updateModel(PetMsg.PET_ACH_UPDATA);
  }

  drawAchReward(achievementId: number): void {
    if (!this.achModel) return;
    this.achModel.drawAchReward(achievementId);
    this.achRed();
    this.updateModel(PetMsg.PET_ACH_UPDATA, this.achModel.rankType);
    AchieveRankRedMgr.ins.updateRed();
  }

  private begin(): void {
    this.checkRed();
    this.checkFetterRed();
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.checkRed);
    // Levels open the wash and the common level.
    followLevel(this, this.checkRed);
    InstallationDataMgr.ins.clearPetData();
    this.achRed();
  }

  private onOpened(): void {
    this.begin();
    this.checkAttr();
  }

  /** A companion that is known keeps its `PetVo`: open windows hold it. */
  private wrap(record: PetRecord, known: PetVo | undefined): PetVo | undefined {
    if (!PetBaseConfigLO.has(record.baseId)) return undefined;
    const pet = known ?? new PetVo(record);
    pet.vo = record;
    this.petMap.set(`${record.petId}`, pet);
    return pet;
  }
}

function occupied(assistPets: AssistPets): AssistPets {
  return Object.fromEntries(Object.entries(assistPets).filter(([, petId]) => petId));
}
