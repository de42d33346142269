import { HangModule } from '#battle/modes/hang/HangModule';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EquipModuleIdx } from '#net/protocol/EquipModuleIdx';
import type { ConfigDict } from '#tables/core/ConfigDict';
import { EquipChapterConfigLO } from '#tables/gear/EquipChapterConfigLO';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { EquipTypeConfigLO } from '#tables/gear/EquipTypeConfigLO';
import { EquipValueConfigLO } from '#tables/gear/EquipValueConfigLO';
import { EquipAutoOperateMgr } from './EquipAutoOperateMgr';
import { EquipMsg } from './EquipMsg';
import { EquipNetCmd } from './EquipNetCmd';
import { EquipOperateType } from './EquipOperateType';
import { EquipVoData } from './EquipVoData';
import type { EquipInfo, EquipRecord } from './records';
import { EquipRefineMgr } from './refine/EquipRefineMgr';
import { EquipRefineMsg } from './refine/EquipRefineMsg';

declare module '#framework/modules/Modules' {
  interface Modules {
    EquipModule: EquipModule;
  }
}

/** Client value: true while worse drops are kept. */
const STOP_KEY = 'EQUIP_FIGHT_UP_STOP_11';
const AUTO_DECOMPOSE_KEY = 'equip_auto_decompose';
/** Commands whose gear is not offered when it arrives. */
const SILENT_SOURCES = [12, 80];
const BURST_MS = 10;

/** The gear that drops in the idle battle: what is worn, what waits for a decision, and what is decomposed unasked. */
@MVCRegister('EquipModule')
export class EquipModule extends BaseModule {
  declare static readonly ins: EquipModule;
  static override readonly moduleId = EquipModuleIdx.MODULE;

  info: EquipInfo | undefined;
  /** The refine level of each slot. */
  readonly equipStageMap = new Map<number, number>();
  /** Dropped or taken off, and neither worn nor decomposed. */
  newEquips: EquipVoData[] = [];
  /** How many pieces have dropped today. */
  buildNum = 0;
  private historyEquips = new Set<number>();
  private readonly pieces = new Map<string, EquipVoData>();
  private readonly worn = new Map<number, EquipVoData>();
  /** The best unworn piece of each type; the types are offered in the order in which they came. */
  private readonly inPackEquips = new Map<number, EquipVoData>();
  /** The pieces of unanswered requests to wear one. They are not decomposed automatically. */
  private wearingIds: Id[] = [];
  /** The pieces of unanswered requests to decompose, however late the answers are. They are not offered either. */
  decomposingIds: Id[] = [];
  /** The attributes of what is worn, by the type that is left out. */
  private readonly attrsWithout = new Map<number | null, readonly AttrValue[]>();

  override onInit(info?: EquipInfo): void {
    this.onExitGame();
    this.info = info;
    this.buildNum = info?.dailyBuildAmount ?? 0;
    this.historyEquips = new Set(info?.historyEquips);
    for (const { equipType } of this.equipTypeLose) {
      this.equipStageMap.set(equipType, EquipValueConfigLO.EQUIP_REFINE_INIT_LEVEL);
    }
    for (const { equipType, level, equipInfo } of Object.values(info?.slotInfos ?? {})) {
      const piece = equipInfo && this.enter(equipInfo);
      if (piece) this.worn.set(piece.type, piece);
      this.equipStageMap.set(equipType, level);
    }
    this.newEquips = (info?.curEquipInfos ?? []).map((record) => this.enter(record));
    this.updateModel(EquipMsg.EQUIP_RECONNECT);
  }

  /** Pending pieces are compared only now, when the attributes of all features have been read. */
  override onEnterGame(): void {
    for (const piece of this.newEquips) this.equip(piece, false);
    EquipRefineMgr.ins.awaitOpening();
    void EquipAutoOperateMgr.ins.autoOperate();
  }

  override onZeroHour(): void {
    this.buildNum = 0;
    this.updateModel(EquipMsg.EQUIP_CHANGE);
    EquipRefineMgr.ins.updateModel(EquipRefineMsg.EQUIP_ZERO_UPDATE);
  }

  override onExitGame(): void {
    for (const piece of this.pieces.values()) piece.recover();
    const { pieces, worn, inPackEquips, attrsWithout, equipStageMap } = this;
    for (const each of [pieces, worn, inPackEquips, attrsWithout, equipStageMap]) each.clear();
    this.info = undefined;
    this.newEquips = [];
    this.wearingIds = [];
    this.decomposingIds = [];
    this.buildNum = 0;
  }

  getEquipVo(id: Id): EquipVoData | undefined {
    return this.pieces.get(`${id}`);
  }

  getAllEquip(): EquipVoData[] {
    return [...this.pieces.values()];
  }

  /** The worn piece of a type. */
  oldEquip(type: number): EquipVoData | undefined {
    return this.worn.get(type);
  }

  get oldAllEquips(): EquipVoData[] {
    return [...this.worn.values()];
  }

  isWear(type: number, id: Id): boolean {
    return `${this.worn.get(type)?.id}` === `${id}`;
  }

  /** The best unworn piece of each type. */
  get newEquipsByFight(): EquipVoData[] {
    return [...this.inPackEquips.values()];
  }

  getPackEquipToType(type: number): EquipVoData | undefined {
    return this.inPackEquips.get(type);
  }

  /** Also after the held one has been decomposed, or a good piece taken off. */
  bestPending(type: number): EquipVoData | undefined {
    const [first, ...others] = this.newEquips.filter((piece) => piece.type === type);
    return others.reduce((best, piece) => (best && piece.isWorseThan(best) ? best : piece), first);
  }

  /** Forgets the pieces that are no longer there. */
  checkEmpty(): void {
    this.newEquips = this.newEquips.filter((piece) => !piece.isEmpty());
  }

  checkGainEquip(configId: number): boolean {
    return this.historyEquips.has(configId);
  }

  checkDecompose({ id }: EquipRecord): boolean {
    return this.getEquipVo(id)?.checkDecompose() ?? false;
  }

  writeReward(reward: RewardRecord): void {
    if (reward.type === RewardType.EQUIP.name) this.setnewEquip(reward);
  }

  writeCost({ type, contents }: RewardRecord): void {
    if (type !== RewardType.EQUIP.name) return;
    this.decomposeCurEquip([contents.id]);
    this.updateModel(EquipMsg.DECOMPOSE_EQUIP_CHANGE, [contents.id]);
  }

  setnewEquip({ contents, source }: RewardRecord): void {
    const piece = this.enter(contents);
    if (piece.isEmpty()) return;
    if (!this.checkGainEquip(piece.configId)) {
      this.historyEquips.add(piece.configId);
      this.updateModel(EquipMsg.EQUIP_HISTORY_CHANGE);
    }
    this.newEquips.push(piece);
    this.equip(piece);
    this.timer.once(BURST_MS, this, this.announceDrops);
    this.addBuildNum();
    const isSilent = SILENT_SOURCES.includes(RewardModel.ins.getInterfaceIdBySource(source));
    if (!isSilent) void EquipAutoOperateMgr.ins.autoOperate();
  }

  addBuildNum(): void {
    this.buildNum++;
  }

  /** The keep rule: of the piece and the best unworn one of its type, the better is held. The worn one has no say. */
  equip(piece: EquipVoData, decomposesLoser = true): void {
    if (piece.isEmpty()) return;
    const held = this.getPackEquipToType(piece.type);
    if (held === piece) return;
    const isWorse = !!held && piece.isWorseThan(held);
    if (!isWorse) this.inPackEquips.set(piece.type, piece);
    if (held && decomposesLoser) void this.decomposeUnasked([isWorse ? piece : held]);
  }

  /** Decomposes in one request whatever is worse than what is worn. */
  checkAutoDecompose(): Promise<void> {
    this.checkEmpty();
    return this.decomposeUnasked(this.newEquips.filter((piece) => piece.checkDecompose()));
  }

  async backPackDecompose(ids: readonly Id[], mode = RewardWriteMode.NONE): Promise<void> {
    const isDone = await EquipNetCmd.ins.decomposeCurEquip(ids, mode);
    if (isDone) this.updateModel(EquipMsg.DECOMPOSE_EQUIP_CHANGE, ids);
  }

  /** Of several ids only the first is worn. Whatever comes of it, the next piece is offered. */
  async OperateEquip(operation: EquipOperateType, ids: readonly Id[]): Promise<void> {
    let event: EquipMsg | undefined;
    if (operation === EquipOperateType.DECOMPOSE) await this.backPackDecompose(ids);
    else event = await this.wear(operation, ids);
    await EquipAutoOperateMgr.ins.runAnimation(event ?? EquipMsg.DECOMPOSE_EQUIP_CHANGE);
  }

  /** Called after the reply. Gives the id of the piece that was taken off, which now waits where the new one did. */
  wearCurEquip(id: Id): Id | undefined {
    const piece = this.getEquipVo(id);
    if (!piece || piece.isWear) return undefined;
    const before = this.worn.get(piece.type);
    this.worn.set(piece.type, piece);
    this.newEquips = this.newEquips.flatMap((each) => (each === piece ? (before ?? []) : each));
    this.letGo(piece);
    return before?.id;
  }

  /** Called after the reply. */
  decomposeCurEquip(ids: readonly Id[]): void {
    for (const id of ids) {
      const piece = this.getEquipVo(id);
      if (!piece || piece.isWear) continue;
      this.letGo(piece);
      this.pieces.delete(`${id}`);
      piece.recover();
    }
    this.checkEmpty();
    this.checkHasEquipRedPoint();
  }

  getAttr(): readonly AttrValue[] | undefined {
    return this.info && this.exceptTypeEquipAttrs(null);
  }

  exceptTypeEquipAttrs(type: number | null): readonly AttrValue[] {
    let attrs = this.attrsWithout.get(type);
    if (!attrs) {
      const own = [...this.worn].flatMap(([slot, piece]) => (slot === type ? [] : piece.equipSlefAttrs));
      attrs = EquipRefineMgr.ins.isRefineUnlock ? [...own, ...EquipRefineMgr.ins.refineAttrCommon()] : own;
      this.attrsWithout.set(type, attrs);
    }
    return attrs;
  }

  checkFight(showEffect = true): void {
    this.attrsWithout.clear();
    AttributeMgr.ins.check(AttrSourceType.EQUIP, showEffect);
  }

  resetEquipFight(): void {
    for (const piece of this.pieces.values()) piece.clearData();
  }

  checkHasEquipRedPoint(): void {
    const isWaiting = this.newEquips.some((piece) => !piece.checkDecompose());
    RedPointMgr.ins.updateRedPoint(RedPointId.EQUIP_BACKPACK, isWaiting);
  }

  /** Whether worse drops are decomposed without asking. */
  get isFightUpAutoStop(): boolean {
    return !ClientDataModule.ins.getValue(STOP_KEY);
  }

  changeEquipStopState(): void {
    ClientDataModule.ins.setValue(STOP_KEY, this.isFightUpAutoStop);
  }

  /** Whether a piece that is replaced is decomposed: every replace is then a `DECOMPOSE_REPLACE`. */
  get autoDecompose(): boolean {
    return !!ClientDataModule.ins.getValue(AUTO_DECOMPOSE_KEY);
  }

  setAutoDecompose(isOn: boolean): void {
    ClientDataModule.ins.setValue(AUTO_DECOMPOSE_KEY, isOn);
  }

  isShow(uiId: string): boolean {
    return ConditionMgr.checkConditionByUiId(uiId);
  }

  get equipTypeLose() {
    return EquipTypeConfigLO.getAll();
  }

  equipQualityLo(quality: number) {
    return EquipQualityConfigLO.get(quality);
  }

  /** What drops in the chapter that the idle battle shows. */
  get equipChapterLo() {
    return EquipChapterConfigLO.get(HangModule.ins.showBlockLO().chapter);
  }

  equipTotalOdd(chapter?: { readonly qualityWeight?: ConfigDict<number> }): number {
    return chapter?.qualityWeight?.values.reduce((sum, weight) => sum + weight, 0) ?? 0;
  }

  /** 0 for a chapter without a row, -1 for a row without weights. */
  get equipChapterMaxQuality(): number {
    const chapter = this.equipChapterLo;
    return chapter ? Math.max(-1, ...(chapter.qualityWeight?.keys ?? []).map(Number)) : 0;
  }

  private enter(record: EquipRecord): EquipVoData {
    const piece = EquipVoData.get(record);
    if (!piece.isEmpty()) this.pieces.set(`${piece.id}`, piece);
    return piece;
  }

  private letGo(piece: EquipVoData): void {
    if (this.inPackEquips.get(piece.type) === piece) this.inPackEquips.delete(piece.type);
  }

  private announceDrops(): void {
    this.updateModel(EquipMsg.EQUIP_CHANGE);
  }

  private async decomposeUnasked(pieces: readonly EquipVoData[]): Promise<void> {
    const asked = [...this.wearingIds, ...this.decomposingIds];
    const ids = pieces.map(({ id }) => id).filter((id) => !asked.includes(id));
    if (this.isFightUpAutoStop && ids.length > 0) await this.backPackDecompose(ids);
  }

  /** Gives the event that it has announced; nothing when the piece was not put on. */
  private async wear(operation: EquipOperateType, ids: readonly Id[]): Promise<EquipMsg | undefined> {
    const [id = 0] = ids;
    const { wearingIds } = this;
    wearingIds.push(id);
    const wornId = await EquipNetCmd.ins.wearEquip(id);
    wearingIds.splice(wearingIds.indexOf(id), 1);
    if (wornId === undefined) return undefined;
    const takenOffId = this.wearCurEquip(id);
    this.checkFight(false);
    await this.checkAutoDecompose();
    const event = this.eventOf(operation, takenOffId !== undefined);
    this.updateModel(event, event === EquipMsg.WEAR_DECOMPOSE_EQUIP_CHANGE ? undefined : ids);
    this.checkHasEquipRedPoint();
    return event;
  }

  private eventOf(operation: EquipOperateType, hasTakenOff: boolean): EquipMsg {
    if (operation === EquipOperateType.WEAR) return EquipMsg.WEAR_EQUIP_CHANGE;
    if (operation === EquipOperateType.WEAR_REPLACE && !this.autoDecompose) return EquipMsg.REPLACE_EQUIP_CHANGE;
    return hasTakenOff ? EquipMsg.WEAR_DECOMPOSE_EQUIP_CHANGE : EquipMsg.WEAR_EQUIP_CHANGE;
  }
}
