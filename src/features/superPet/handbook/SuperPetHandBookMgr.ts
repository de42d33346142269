import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { hasId } from '#framework/tally';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetGalleryConfigLO } from '#tables/superPet/SuperPetGalleryConfigLO';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { bandsOf, type GalleryRow, getIntelligenceLo } from '../model/rows';
import { SuperPetModule } from '../model/SuperPetModule';
import type { Handbook, HandbookProgress, SuperPetRecord } from '../records';
import { SuperPetMsg } from '../SuperPetMsg';
import { GalleryState, HandBookState } from '../superPetTypes';

const GALLERY_ORDER = [GalleryState.REACHED, GalleryState.AHEAD, GalleryState.TAKEN];

/** The best aptitude owned of each kind, what of it is entered, and the gallery of the levels that this earns. */
@SingletonM
export class SuperPetHandBookMgr extends Listener {
  declare static readonly ins: SuperPetHandBookMgr;

  private _data: Partial<Handbook> = {};

  init(data: Partial<Handbook> = {}): void {
    this._data = data;
  }

  get handbooksExp(): number {
    return this._data.handbooksExp ?? 0;
  }

  get handbooksLevel(): number {
    return this._data.handbooksLevel ?? 0;
  }

  /** The first level is where everybody starts, and has no reward. */
  get galleryLoList(): GalleryRow[] {
    return SuperPetGalleryConfigLO.getAll().slice(1);
  }

  getHandBookStage(baseId: number): number | null {
    return this._data.handbooks?.[baseId] ?? null;
  }

  getHistoryStage(baseId: number): number | null {
    return this._data.historyStars?.[baseId] ?? null;
  }

  getHandBookState(baseId: number): HandBookState {
    const best = this.getHistoryStage(baseId) ?? -1;
    const stages = bandsOf(baseId).map(({ stage }) => stage);
    if (best < 0 || stages.length === 0) return HandBookState.NEVER_OWNED;
    const entered = this.getHandBookStage(baseId);
    if (entered === null) return HandBookState.CAN_ACTIVATE;
    if (entered >= Math.max(...stages)) return HandBookState.COMPLETE;
    return best > entered ? HandBookState.CAN_RAISE : HandBookState.ENTERED;
  }

  getOneKeyActiveOrUpgradeIds(): number[] {
    return SuperPetConfigLO.getAll()
      .map(({ id }) => id)
      .filter((id) => this.canEnter(id));
  }

  /** The kind, or a better aptitude of it, is not in the handbook yet. */
  canEnter(baseId: number): boolean {
    return [HandBookState.CAN_ACTIVATE, HandBookState.CAN_RAISE].includes(this.getHandBookState(baseId));
  }

  getBaseIdsByQuality(quality: number): number[] {
    return SuperPetConfigLO.getMulti(['quality'], [quality]).map(({ id }) => id);
  }

  /** The qualities that there are among the kinds. */
  getAllQuality(): number[] {
    return SuperPetQualityConfigLO.getAll()
      .map(({ id }) => id)
      .filter((quality) => this.getBaseIdsByQuality(quality).length > 0);
  }

  getCurGalleryLo(): GalleryRow | undefined {
    return SuperPetGalleryConfigLO.get(this.handbooksLevel) ?? SuperPetGalleryConfigLO.getLast();
  }

  isLimit(): boolean {
    return SuperPetGalleryConfigLO.getAll().every(({ exp }) => exp <= this.handbooksExp);
  }

  isDrawGallery(id: number): boolean {
    return hasId(this._data.drawGallery, id);
  }

  getGalleryState(id: number): GalleryState {
    if (this.isDrawGallery(id)) return GalleryState.TAKEN;
    return this.handbooksLevel >= id ? GalleryState.REACHED : GalleryState.AHEAD;
  }

  getGalleryLoSortList(): GalleryRow[] {
    const placeOf = ({ id }: GalleryRow) => GALLERY_ORDER.indexOf(this.getGalleryState(id));
    return this.galleryLoList.sort((a, b) => placeOf(a) - placeOf(b));
  }

  getCanDrawGalleryIds(): number[] {
    return this.galleryLoList.map(({ id }) => id).filter((id) => this.getGalleryState(id) === GalleryState.REACHED);
  }

  /** The rows hold totals, so only the highest level taken counts. */
  getAttrs(): readonly AttrValue[] {
    const taken = SuperPetGalleryConfigLO.getAll().filter(({ id }) => this.isDrawGallery(id));
    return taken.at(-1)?.fixedValues ?? [];
  }

  /** A pet was gained or has changed: it may be the best of its kind. */
  updateHandData(pet: SuperPetRecord): void {
    const stage = getIntelligenceLo(pet)?.stage;
    if (stage !== undefined) {
      const best = Math.max(stage, this.getHistoryStage(pet.baseId) ?? stage);
      this._data.historyStars = { ...this._data.historyStars, [pet.baseId]: best };
    }
    SuperPetModule.ins.updateRed();
    this.updateModel(SuperPetMsg.UPDATE_HANDBOOK_DATA);
  }

  updateHandBookUp(content: HandbookProgress & { rewardResults?: RewardRecord[] }): void {
    const { rewardResults, handbooks, handbooksExp, handbooksLevel } = content;
    if (rewardResults) RewardListScene.openTips(rewardResults);
    this._data = { ...this._data, handbooks, handbooksExp, handbooksLevel };
    SuperPetModule.ins.updateRed();
    this.updateModel(SuperPetMsg.HANDBOOK_UP);
  }

  updateDrawGalleryReward(ids: readonly number[], rewards: RewardRecord[] | null): void {
    if (!rewards) return;
    RewardListScene.openTips(rewards);
    this._data.drawGallery = [...(this._data.drawGallery ?? []), ...ids];
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.DRAW_GALLERY_REWARD);
  }

  updateGalleryRed(): boolean {
    return this.getCanDrawGalleryIds().length > 0;
  }

  updateActiveOrUpgradeRed(): boolean {
    return this.getOneKeyActiveOrUpgradeIds().length > 0;
  }

  updateHandBookRed(): boolean {
    const isOn = SuperPetModule.ins.isOpen() && (this.updateGalleryRed() || this.updateActiveOrUpgradeRed());
    RedPointMgr.ins.updateRedPoint(RedPointId.SUPER_PET_HANDBOOK, isOn);
    return isOn;
  }
}
