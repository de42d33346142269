import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsBusinessModuleIdx } from '#net/protocol/CorpsBusinessModuleIdx';
import { CorpsBusinessValueConfigLO as Value } from '#tables/guild/CorpsBusinessValueConfigLO';
import { CorpsTreasureConfigLO } from '#tables/guild/CorpsTreasureConfigLO';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import type { CorpsMember } from '../records';
import { AssistList } from './AssistList';
import { CorpsBusinessMsg } from './CorpsBusinessMsg';
import { CorpsBusinessNetCmd } from './CorpsBusinessNetCmd';
import type { Bargain, Treasure, TreasureWindow } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsBusinessModule: CorpsBusinessModule;
  }
}

/** How far a member is with the treasure of the day. */
export type TreasureStep = 'bargain' | 'buy' | 'bought';

const guild = () => CorpsModule.ins;

/** The treasure that the guild haggles for: each member once, and the price falls for all. */
@MVCRegister('CorpsBusinessModule')
export class CorpsBusinessModule extends BaseModule {
  declare static readonly ins: CorpsBusinessModule;
  static override readonly moduleId = CorpsBusinessModuleIdx.MODULE;

  readonly assists = new AssistList(() => this.updateModel(CorpsBusinessMsg.ASSIST_UPDATE));
  /** By kind of call, until when the player may not send the next. */
  noticeTime: Record<string, number> = {};
  treasure: Treasure | undefined;
  /** The last cut, below 0, for the price that falls. */
  jianPrice = 0;
  private window: TreasureWindow | undefined;
  private isLoaded = false;
  private readonly deadline = new Deadline();

  /** The treasure stays until the server has told it anew: its window may be open. */
  override onInit(loginData?: { noticeTime?: Record<string, number> | null }): void {
    this.noticeTime = loginData?.noticeTime ?? {};
    this.isLoaded = false;
  }

  override onEnterGame(): void {
    const { CORPS_JOIN, CORPS_INFO_UP, CORPS_UP_LEVEL, DAILY_CORPS_ACTIVE, CORPS_EXIT } = CorpsMsg;
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS_TREASURE, this, this.loadOnce);
    this.regViewFun(guild(), [CORPS_INFO_UP, CORPS_UP_LEVEL, DAILY_CORPS_ACTIVE], this.loadOnce);
    this.regViewFun(guild(), CORPS_JOIN, this.loadAssists);
    this.regViewFun(guild(), CORPS_EXIT, this.dropTreasure);
    keepRedPoints(UiId.CORPS_TREASURE, [this, guild()], { [UiId.CORPS_TREASURE]: () => this.isSomethingDue });
  }

  /** What is left of yesterday's treasure is asked for anew. */
  override onZeroHour(): void {
    this.isLoaded = false;
    this.assists.updateAssistAmount(0);
  }

  /** Whether the guild has earned a treasure. With `showTips` a toast says what is missing. */
  checkTreasureInfo(showTips = false): boolean {
    if (!ConditionMgr.checkConditionByUiId(UiId.CORPS_TREASURE, showTips)) return false;
    const missing = this.missingText();
    if (missing && showTips) App.tips.toast(missing);
    return !missing;
  }

  isOpenTresaure(showTips = false): boolean {
    const { window } = this;
    if (!this.checkTreasureInfo(showTips) || !window) return false;
    const wait = window.startTime - TimerMgr.time;
    if (wait > 0 && showTips) App.tips.toast(`${DateUtil.chineseCountDown(wait)}后开启`);
    return wait <= 0 && window.endTime > TimerMgr.time;
  }

  /** -1 without a treasure. */
  get endTime(): number {
    return this.treasure?.endTime ?? -1;
  }

  get treasureLo() {
    return CorpsTreasureConfigLO.get(this.treasure?.id ?? 0);
  }

  get price(): number {
    return this.treasure?.curPrice ?? 0;
  }

  /** What all bargains have cut off. */
  get totalPrice(): number {
    return (this.treasureLo?.price ?? 0) - this.price;
  }

  /** The members who have haggled, the largest cut first. */
  get bargainMembers(): Bargain[] {
    const bargains = this.treasure?.bargainInfoList ?? [];
    return bargains
      .map(({ bargainPrice = 0, ...bargain }) => ({ ...bargain, bargainPrice }))
      .sort((a, b) => b.bargainPrice - a.bargainPrice);
  }

  /** Members who could still lower the price; those who were away longest first. */
  get noBargainMembers(): CorpsMember[] {
    return guild()
      .membersArr.filter(({ id }) => !this.hasBargained(id))
      .sort((a, b) => a.loginTime - b.loginTime);
  }

  get treasureState(): TreasureStep {
    const { id } = PlayerModule.ins;
    if (!this.hasBargained(id)) return 'bargain';
    return hasId(this.treasure?.buyMemberIds ?? [], id) ? 'bought' : 'buy';
  }

  /** A player who has bought today's treasure may look at it again. */
  checkCanPurchase(): boolean {
    const isUsedUp = (this.treasure?.dailyBuyTimes ?? 0) >= (Value.DAILY_MAX_BUY_TREASURE_TIMES ?? 0);
    return !isUsedUp || this.treasureState === 'bought';
  }

  /** Without a treasure it was asked for too early: the next change of the guild asks again. */
  treasureInit(treasure: Treasure | null): void {
    this.isLoaded = !!treasure;
    this.treasure = treasure ?? undefined;
    if (treasure) this.treasureStart(treasure);
    else this.tell();
  }

  treasureStart({ startTime, endTime }: TreasureWindow): void {
    this.window = { startTime, endTime };
    this.awaitChange();
    this.tell();
  }

  /** A member counts once, however often it is told. One who cuts off nothing may come without a number. */
  updateTreasure(bargainPrice = 0, playerId: Id, name: string): void {
    const { treasure } = this;
    if (!treasure || !this.isOpenTresaure() || this.hasBargained(playerId)) return;
    const bargain = { playerId, name, bargainPrice, time: TimerMgr.time };
    treasure.bargainInfoList = [...(treasure.bargainInfoList ?? []), bargain];
    treasure.curPrice = this.price - bargainPrice;
    this.jianPrice = -bargainPrice;
    this.updateModel(CorpsBusinessMsg.CORP_TREASURE_PRICE_CHANGE);
    this.tell();
  }

  updateTreasurePurchase(): void {
    const { treasure } = this;
    if (treasure) treasure.buyMemberIds = withIds(treasure.buyMemberIds ?? [], PlayerModule.ins.id);
    this.tell();
  }

  /** Views of a treasure that is over close. */
  tell(): void {
    this.updateModel(CorpsBusinessMsg.CORP_TREASURE_UPDATE);
  }

  private hasBargained(playerId: Id): boolean {
    return hasId(
      this.treasure?.bargainInfoList?.map((bargain) => bargain.playerId),
      playerId,
    );
  }

  private missingText(): string | undefined {
    const { corpsVo, hasCrops, corpsLv } = guild();
    const [active, level] = [Value.DAILY_CORPS_ACTIVE ?? 0, CorpsTreasureConfigLO.getAll()[0]?.unlockLevel ?? -1];
    if (!hasCrops) return '请先加入帮派';
    if (!corpsVo || corpsVo.dailyActive < active) return `帮派活跃度需达到${active}`;
    return corpsLv < level ? `帮派等级需达到${level}级` : undefined;
  }

  /** The player can haggle, or is paid for buying: the price can fall below 0. */
  private get isSomethingDue(): boolean {
    if (!this.treasure || !this.isOpenTresaure() || !this.checkCanPurchase()) return false;
    return this.treasureState === 'bargain' || (this.treasureState === 'buy' && this.price < 0);
  }

  /** Many changes of the guild ask for it at once. */
  private loadOnce(): void {
    if (this.isLoaded || !this.checkTreasureInfo()) return;
    this.isLoaded = true;
    CorpsBusinessNetCmd.ins.getCorpsTreasureInfo();
  }

  private loadAssists(): void {
    CorpsBusinessNetCmd.ins.getReqAssistList();
    CorpsBusinessNetCmd.ins.getModuleInfo();
  }

  private awaitChange(): void {
    const { startTime, endTime } = this.window ?? { startTime: 0, endTime: 0 };
    if (startTime > TimerMgr.time) this.deadline.set(startTime, () => this.onStart());
    else if (endTime > TimerMgr.time) this.deadline.set(endTime, () => this.onEnd());
    else this.treasure = undefined;
  }

  private onStart(): void {
    this.awaitChange();
    this.tell();
    CorpsBusinessNetCmd.ins.getCorpsTreasureInfo();
  }

  private onEnd(): void {
    this.treasure = undefined;
    this.tell();
  }

  private dropTreasure(): void {
    this.isLoaded = false;
    this.treasure = this.window = undefined;
    this.deadline.clear();
    this.assists.clearAssistList();
    this.tell();
  }
}
