import type { StepDirection } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import { MartialArtsUtil } from '#features/martialArts/model/MartialArtsUtil';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { EquipRecord, EquipWearParam, OneKeyRefineResult } from '#features/martialArts/records';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import { QualityUtil } from '#model/quality/QualityUtil';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { QualitySetting } from '#model/selection/QualitySetting';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { MartialArtsEquipMsg as Msg } from '../MartialArtsEquipMsg';
import { MartialArtsEquipLevelAttrWin } from '../raise/MartialArtsEquipLevelAttrWin';
import { MartialArtsEquipRefineMasterUpWin } from '../wear/MartialArtsEquipRefineMasterUpWin';
import { EquipStock } from './EquipStock';
import { slotTypes } from './equipRows';
import { MartialArtsEquipRefineCostVoData } from './MartialArtsEquipRefineCostVoData';
import type { MartialArtsEquipVoData as Piece } from './MartialArtsEquipVoData';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsEquipMgr: MartialArtsEquipMgr;
  }
}

/** The slots play their effect before a new refine master is announced. */
const SLOT_EFFECT_MS = 1000;

/** Which of the lineup's pieces a tab steps through. */
const IS_IN_TAB: Readonly<Record<string, (piece: Piece) => boolean>> = {
  [UiId.MARTIAL_ARTS_EQUIP_REFINE]: () => true,
  [UiId.MARTIAL_ARTS_EQUIP_UPSTAGE]: (piece) => !!piece.curStageLo,
  [UiId.MARTIAL_ARTS_EQUIP_UPQAULITY]: (piece) => piece.isCanUpQuality(),
  [UiId.MARTIAL_ARTS_EQUIP_WASH]: (piece) => piece.isCanWash(),
};

const cardOf = (onlyId: number) => MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
const idsOf = (pieces: readonly Piece[]) => pieces.map(({ onlyId }) => onlyId);
const isFree = (piece: Piece) => !piece.martialArtsVo;
const freeFirst = (a: Piece, b: Piece) => Number(isFree(b)) - Number(isFree(a));
const offerOrder = (a: Piece, b: Piece) => b.quality - a.quality || b.level - a.level || freeFirst(a, b);

/** The equipment of the player's martial arts. Login data replace all pieces: keep a piece's id, not the piece. */
@offered('MartialArtsEquipMgr')
@SingletonM
export class MartialArtsEquipMgr extends Listener {
  declare static readonly ins: MartialArtsEquipMgr;
  static readonly DECOMPOSE_SETTING_KEY = 'MARTIAL_ARTS_EQUIP_DECOMPOSE_SETTING';

  readonly decomposeSetting = new QualitySetting(MartialArtsEquipMgr.DECOMPOSE_SETTING_KEY, () =>
    MartialArtsEquipQualityConfigLO.getAll().map(({ id, colorName }) => ({
      id,
      name: colorName,
      color: QualityUtil.getQuailtyColor(id),
      strokeColor: QualityUtil.getQuailtyStrokeColor(id),
    })),
  );
  private stock = new EquipStock();
  private selectOnlyId: number | undefined;
  private justWorn: number[] = [];
  private justRefined: number[] = [];

  initData(records: readonly EquipRecord[]): void {
    this.stock = new EquipStock();
    for (const record of records) this.stock.newGetEquipVo(record);
    this.justWorn = [];
    this.justRefined = [];
    MartialArtsEquipRefineCostVoData.ins.resetData();
    this.regViewFun(this, Object.values(Msg), this.selectEquipRed);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.selectEquipRed);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP);
  }

  writeReward({ type, contents }: RewardRecord): void {
    if (type === RewardType.MARTIAL_ARTS_EQUIP.name && contents) this.stock.newGetEquipVo(contents);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP);
  }

  writeCost({ type, contents }: RewardRecord): void {
    if (type === RewardType.MARTIAL_ARTS_EQUIP.name && contents) this.recoverEquipVo(contents.id);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP);
  }

  // Look-ups

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.MARTIAL_ARTS_EQUIP);
  }

  checkIsShowEquip(battleType: string): boolean {
    return !isAssistType(battleType);
  }

  equipVoToOnlyId(onlyId: number | undefined): Piece | undefined {
    return this.stock.get(onlyId);
  }

  pieceIn(card: MartialArtsVoData, slotType: number): Piece | undefined {
    return this.stock.get(card.equipIds[slotType]);
  }

  /** All that fit a slot, worn or not, the best first. */
  equipReplaceOnlyIds(slotType: number, artType: string): number[] {
    return idsOf(this.stock.fitting(slotType, artType).sort(offerOrder));
  }

  /** What may pay for a quality rise; free pieces first. */
  equipCostOnlyIds(quality: number, excluded: readonly number[], skipWorn = false): number[] {
    const pieces = this.stock.all.filter(
      (piece) => piece.quality === quality && !excluded.includes(piece.onlyId) && (!skipWorn || isFree(piece)),
    );
    return idsOf(pieces.sort(freeFirst));
  }

  /** What may be decomposed, the lowest quality first, and the oldest of each. The server lists them in any order. */
  freePieces(): Piece[] {
    return this.stock.all.filter(isFree).sort((a, b) => a.quality - b.quality || a.onlyId - b.onlyId);
  }

  /** The free pieces that the deployed cards could wear: the best for each slot that it would fill or improve. */
  wantedPieces(): ReadonlySet<Piece> {
    const wanted = new Set<Piece>();
    for (const card of MartialArtsModule.ins.deployedCards()) {
      if (!this.checkIsShowEquip(card.battleType)) continue;
      for (const type of slotTypes()) {
        const better = this.betterPieces(card, type).filter((piece) => !wanted.has(piece));
        const [best] = better.sort(offerOrder);
        if (best) wanted.add(best);
      }
    }
    return wanted;
  }

  checkIscanWearEquip(cardId: number): boolean {
    const card = cardOf(cardId);
    return !!card && slotTypes().some((type) => !card.equipIds[type] && this.stock.fitting(type, card.type).length > 0);
  }

  checkIscanEquipRefine(cardId: number): boolean {
    return cardOf(cardId)?.isWearEquip() ?? false;
  }

  // Wearing

  /** Wears free pieces of a higher quality. What has to make room is taken off first, by a request of its own. */
  oneKeyWearEquip(card: MartialArtsVoData): void {
    const chosen = slotTypes().flatMap((type) => this.betterPieces(card, type).sort(offerOrder)[0] ?? []);
    if (chosen.length === 0) return;
    const replaced = chosen.flatMap(({ type }) => this.pieceIn(card, type) ?? []);
    const wear = () => MartialArtsNetCmd.ins.equipWear([{ id: card.onlyId, wearIds: idsOf(chosen) }]);
    if (replaced.length > 0) MartialArtsNetCmd.ins.equipTakeOff(idsOf(replaced), wear);
    else wear();
  }

  /** The pieces worn since the last call. */
  getPlayAniEquipIds(): number[] {
    return this.justWorn.splice(0);
  }

  /** The pieces refined by one key since the last call. */
  getPlayAniRefineEquipIds(): number[] {
    return this.justRefined.splice(0);
  }

  // The piece that is being raised

  setSelecOnlyId(onlyId: number): void {
    this.selectOnlyId = onlyId;
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_SELECT_CHANGE);
  }

  get selectEquipVo(): Piece | undefined {
    return this.stock.get(this.selectOnlyId);
  }

  /** The pieces of the lineup through which a tab steps, the highest quality first. */
  equipTypeOnlyIds(uiId: string): number[] {
    const worn = MartialArtsModule.ins.deployedCards().flatMap((card) => card.wornPieces());
    return idsOf(worn.filter((piece) => IS_IN_TAB[uiId]?.(piece)).sort((a, b) => b.quality - a.quality));
  }

  changeSelectPartnerVo(direction: StepDirection, uiId: string): void {
    const neighbour = this.neighbour(direction, uiId);
    if (neighbour !== undefined) this.setSelecOnlyId(neighbour);
  }

  /** Whether there is such a neighbour. */
  checkSelectFirsOrEnd(direction: StepDirection, uiId: string): boolean {
    return this.neighbour(direction, uiId) !== undefined;
  }

  // Red points

  equipRedPoint(cardId: number): boolean {
    const card = cardOf(cardId);
    if (!card || !this.isOpen() || !this.checkIsShowEquip(card.battleType)) return false;
    return slotTypes().some((type) => this.redPoint(card, type));
  }

  redPoint(card: MartialArtsVoData, slotType: number): boolean {
    return this.pieceIn(card, slotType)?.redPoint() || this.betterPieces(card, slotType).length > 0;
  }

  replaceRedPoint(card: MartialArtsVoData, slotType: number): boolean {
    return !!this.pieceIn(card, slotType) && this.betterPieces(card, slotType).length > 0;
  }

  oneKeyWearEquipRed(card: MartialArtsVoData): boolean {
    return slotTypes().some((type) => this.betterPieces(card, type).length > 0);
  }

  // Replies

  updateEquipWear(param: readonly EquipWearParam[]): void {
    const [first] = param;
    const announce = this.watchMaster(first && cardOf(first.id));
    for (const { id, wearIds } of param) {
      const card = cardOf(id);
      if (!card) continue;
      for (const onlyId of wearIds) this.stock.get(onlyId)?.updateWearOrTaskOff(card);
      this.justWorn.push(...wearIds);
    }
    MartialArtsModule.ins.checkHeroFight(true);
    announce(SLOT_EFFECT_MS);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_WEAR_TASKOFF);
  }

  updateEquipTakeOff(equipIds: readonly number[]): void {
    if (equipIds.length === 0) return;
    for (const onlyId of equipIds) this.stock.get(onlyId)?.updateWearOrTaskOff();
    MartialArtsModule.ins.checkHeroFight(true);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_WEAR_TASKOFF);
  }

  updateEquipDecompose(equipIds: readonly number[]): void {
    for (const onlyId of equipIds) this.recoverEquipVo(onlyId);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP);
  }

  updateEquipRefine(record: EquipRecord): void {
    const announce = this.watchMaster(this.stock.get(record.id)?.martialArtsVo);
    this.takeRecords([record]);
    announce();
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_LEVEL);
  }

  updateEquipRefineOneKey(cardId: number, { equipChanges, equips }: OneKeyRefineResult): void {
    this.justRefined.push(...(equipChanges ?? []).map(({ id }) => id));
    const announce = this.watchMaster(cardOf(cardId));
    this.takeRecords(equips ?? []);
    announce(SLOT_EFFECT_MS);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_LEVEL);
  }

  updateEquipStageUp(record: EquipRecord): void {
    this.takeRecords([record]);
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_UPSTAGE);
  }

  updateEquipQualityUp(costEquipIds: readonly number[], record: EquipRecord): void {
    for (const onlyId of costEquipIds) this.recoverEquipVo(onlyId);
    const piece = this.stock.get(record.id);
    const before = piece?.showAttrs();
    this.takeRecords([record]);
    if (piece) MartialArtsEquipLevelAttrWin.openUI(piece, MartialArtsUtil.attrAddValue(before, piece.showAttrs()));
    this.updateModel(Msg.MARTIAL_ARTS_EQUIP_UPQUALITY);
  }

  /** The free pieces for an empty slot, or of a higher quality than the one in it. */
  private betterPieces(card: MartialArtsVoData, slotType: number): Piece[] {
    const quality = this.pieceIn(card, slotType)?.quality ?? -1;
    return this.stock.fitting(slotType, card.type).filter((piece) => isFree(piece) && piece.quality > quality);
  }

  private neighbour(direction: StepDirection, uiId: string): number | undefined {
    const ids = this.equipTypeOnlyIds(uiId);
    const place = this.selectOnlyId === undefined ? -1 : ids.indexOf(this.selectOnlyId);
    return place < 0 ? undefined : ids[direction === 'pre' ? place - 1 : place + 1];
  }

  /** May be called twice for a piece: a cost record and the reply itself may both name it. */
  private recoverEquipVo(onlyId: number): void {
    const wearer = this.stock.get(onlyId)?.martialArtsVo;
    this.stock.remove(onlyId);
    if (wearer) MartialArtsModule.ins.updateCard(wearer.onlyId);
  }

  /** Takes over later records of known pieces. */
  private takeRecords(records: readonly EquipRecord[]): void {
    const known = records.filter(({ id }) => this.stock.get(id));
    for (const record of known) this.stock.newGetEquipVo(record);
    for (const cardId of new Set(known.flatMap(({ wearId }) => wearId || []))) {
      MartialArtsModule.ins.updateCard(cardId);
    }
  }

  /** Call it before a change, and its result after: that announces a refine master that has risen. */
  private watchMaster(card: MartialArtsVoData | undefined): (delayMs?: number) => void {
    const before = card?.refineMasterLo();
    return (delayMs) => {
      const after = card?.refineMasterLo();
      if (!after || (before && before.id >= after.id)) return;
      const open = () => MartialArtsEquipRefineMasterUpWin.openUI(before, after);
      if (delayMs) App.timer.once(delayMs, this, open);
      else open();
    };
  }

  private selectEquipRed(): void {
    const piece = this.selectEquipVo;
    RedPointMgr.ins.updateRedPoint(RedPointId.MARTIAL_ARTS_EQUIP_REFINE, !!piece?.refineRedPoint());
    RedPointMgr.ins.updateRedPoint(RedPointId.MARTIAL_ARTS_EQUIP_UPSTAGE, !!piece?.upStageRed());
  }
}
