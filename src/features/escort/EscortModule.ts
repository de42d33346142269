import { BattleResult } from '#battle/sim/data/BattleResult';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EscortModuleIdx } from '#net/protocol/EscortModuleIdx';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { SilverCartSettingLO } from '#tables/escort/SilverCartSettingLO';
import { EscortMsg } from './EscortMsg';
import { EscortNetCmd } from './EscortNetCmd';
import type {
  CarInfo,
  EscortInfo,
  Robbery,
  RobberyRecord,
  RobEvent,
  RobResult,
  SilverCart,
  WorldEvent,
} from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    EscortModule: EscortModule;
  }
}

/** The player's cart and those of all others. It is empty until the function is open and the server has answered. */
@MVCRegister('EscortModule')
export class EscortModule extends BaseModule {
  declare static readonly ins: EscortModule;
  static override readonly moduleId = EscortModuleIdx.MODULE;

  /** The player's cart, from its start until its load is claimed. */
  playerInfo: SilverCart | undefined;
  /** The carts on the road, the latest last; one for each owner. */
  escortList: readonly SilverCart[] = [];
  /** Robberies of the player's carts, the latest last. */
  escortRecordList: readonly RobberyRecord[] = [];
  worldRecordsList: readonly WorldEvent[] = [];
  /** The cart that is being prepared. */
  cartVo: CarInfo | undefined;
  private info: EscortInfo | undefined;
  private readonly arrival = new Deadline();
  private readonly doubleClock = new PhaseClock(
    () => [
      { name: 'before', from: 0 },
      { name: 'double', from: this.doubleStartTime },
      { name: 'after', from: this.doubleEndTime },
    ],
    () => this.updateModel(EscortMsg.ESCORT_DOUBLE_TIME),
  );

  override onEnterGame(): void {
    keepRedPoints(UiId.ESCORT, [this], {
      [UiId.ESCORT]: () => (this.playerInfo ? this.playerInfo.endTime <= TimerMgr.time : this.escortTimes > 0),
    });
    ConditionMgr.regViewFunByUiSettingId(UiId.ESCORT, this, this.fetch);
  }

  override onZeroHour(): void {
    this.fetch();
  }

  override onInfoReset(): void {
    this.fetch();
  }

  /** How many carts the player may still send today. */
  get escortTimes(): number {
    return this.info?.escortTimes ?? 0;
  }

  /** How many carts the player may still rob today; revenge takes one, too. */
  get robTimes(): number {
    return this.info?.robTimes ?? 0;
  }

  get doubleStartTime(): number {
    return this.info?.doubleStartTime ?? 0;
  }

  get doubleEndTime(): number {
    return this.info?.doubleEndTime ?? 0;
  }

  /** How long a cart takes from one stronghold to the next, in milliseconds, whatever the name says. */
  get deuceMinute(): number {
    return (Setting.DEUCE_MINUTE ?? 0) * MINUTE_MS;
  }

  /** Whether the player's cart is on its way. */
  get isUnderWay(): boolean {
    return !!this.playerInfo && this.playerInfo.endTime > TimerMgr.time;
  }

  /** Whether loads are larger now. */
  get isDoubleTime(): boolean {
    return this.doubleStartTime < TimerMgr.time && TimerMgr.time < this.doubleEndTime;
  }

  /** Robberies that the player hasn't seen. */
  get notReadRecordNum(): number {
    return Math.max(0, this.escortRecordList.length - this.seenRecords);
  }

  /** The carts that the player may get, from the lowest quality to the highest. */
  get goodsLos() {
    return SilverCartSettingLO.getMulti(['group'], [this.info?.flag ?? 0]);
  }

  goodLo(quality: number | undefined) {
    return this.goodsLos.find((row) => row.quality === quality);
  }

  isOwnId(playerId: Id): boolean {
    return isSameId(playerId, PlayerModule.ins.id);
  }

  isCanWaylay(playerId: Id): boolean {
    return this.escortList.some((cart) => isSameId(cart.playerBaseVo.id, playerId) && cart.endTime >= TimerMgr.time);
  }

  updateInfo(info: EscortInfo): void {
    this.info = info;
    this.escortRecordList = info.reportVo?.list ?? [];
    // Old records go by themselves.
    this.seenRecords = Math.min(this.seenRecords, this.escortRecordList.length);
    this.escortList = [...(info.list ?? [])].sort((a, b) => a.createTime - b.createTime);
    this.playerInfo = this.escortList.find((cart) => this.isOwnId(cart.playerBaseVo.id));
    this.doubleClock.update();
    this.awaitArrival();
    this.updateModel(EscortMsg.ESCORT_GET_INFO);
  }

  updateCarInfo(car: CarInfo): void {
    this.cartVo = car;
    this.updateModel(EscortMsg.ESCORT_LEVEL_UP);
  }

  updateLevelUpInfo(quality: number): void {
    if (!this.cartVo) return;
    this.cartVo.quality = quality;
    App.tips.toast('刷新成功');
    this.updateModel(EscortMsg.ESCORT_LEVEL_UP);
  }

  updateEscortInfo({ leftEscortTimes, silverCartVo }: { leftEscortTimes: number; silverCartVo: SilverCart }): void {
    if (!this.info) return;
    this.info.escortTimes = leftEscortTimes;
    this.pushGetNewInfo(silverCartVo);
  }

  updateDrawRewardInfo(rewards: readonly RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.playerInfo = undefined;
    this.removeCart(PlayerModule.ins.id);
    this.updateModel(EscortMsg.ESCORT_DRAW_REWARD);
  }

  /** Shows how the player has fought for another one's cart. */
  battle({ robTimes, battleReport, rewardResult }: RobResult, playerId: Id): void {
    if (this.info) this.info.robTimes = robTimes;
    if (!battleReport) {
      App.tips.toast('找不到房间信息，无法战斗');
      return;
    }
    if (battleReport.battleResult === BattleResult.ATTACK.name) this.removeCart(playerId);
    const rews = RewardModel.ins.getClientParserList(rewardResult ?? []);
    BattleRoomMgr.ins.enter(battleReport, () => this.updateModel(EscortMsg.ESCORT_REVENGE_OR_ROB), { rews });
  }

  removeRecord(reportId: Id): void {
    const index = this.escortRecordList.findIndex((record) => isSameId(record.reportId, reportId));
    if (index < 0) return;
    if (index < this.seenRecords) this.seenRecords--;
    this.escortRecordList = this.escortRecordList.filter((_record, at) => at !== index);
    this.updateModel(EscortMsg.PUSH_ESCORT_ROBED);
  }

  /** Called when the player sees the records. */
  sendOpenEscortRecord(): void {
    if (this.notReadRecordNum === 0) return;
    this.seenRecords = this.escortRecordList.length;
    this.updateModel(EscortMsg.PUSH_ESCORT_ROBED);
  }

  updateViewEvent(events: readonly WorldEvent[] | null): void {
    if (!events) return;
    this.worldRecordsList = events;
    this.updateModel(EscortMsg.WORLD_RECORDS_EVENT_CHANGE);
  }

  /** Another player's cart is no longer there: views that show it look again. */
  updateCartDelect(): void {
    this.updateModel(EscortMsg.ESCORT_GOODS_INFO_UPDATE);
  }

  // What the server pushes means nothing before the first record of the escort.

  pushPlayerRobed({ reward, ...record }: Robbery): void {
    if (!this.info) return;
    if (!this.escortRecordList.some(({ reportId }) => isSameId(reportId, record.reportId))) {
      this.escortRecordList = [...this.escortRecordList, record];
    }
    if (this.playerInfo) this.playerInfo.rewards = reward;
    this.updateModel(EscortMsg.PUSH_ESCORT_ROBED);
  }

  pushGetNewInfo(cart: SilverCart): void {
    if (!this.info) return;
    const { id } = cart.playerBaseVo;
    if (this.isOwnId(id)) this.playerInfo = cart;
    this.escortList = [...this.withoutCartOf(id), cart];
    this.awaitArrival();
    this.updateModel(EscortMsg.ESCORT_GOODS_INFO_UPDATE);
  }

  pushDeleteInfo(playerId: Id): void {
    if (!this.info) return;
    this.removeCart(playerId);
    this.updateModel(EscortMsg.ESCORT_GOODS_INFO_UPDATE);
  }

  pushViewEvent(event: WorldEvent): void {
    if (!this.info) return;
    this.worldRecordsList = [...this.worldRecordsList, event].slice(-(Setting.MAX_EVENT_SIZE ?? 0));
    if ('robId' in event && this.isOwnId(event.beRobId)) this.noteAttack(event);
    this.updateModel(EscortMsg.WORLD_RECORDS_EVENT_CHANGE);
  }

  /** Hours that are called off may come without times. */
  pushDoubleTimeChange({ doubleStartTime = 0, doubleEndTime = 0 }: Partial<EscortInfo>): void {
    if (!this.info) return;
    Object.assign(this.info, { doubleStartTime, doubleEndTime });
    this.doubleClock.update();
    this.updateModel(EscortMsg.ESCORT_DOUBLE_TIME);
  }

  /** Only the log tells of an attack that the cart has withstood. */
  private noteAttack({ robId: id, robName: name, success: robSuccess }: RobEvent): void {
    const cart = this.playerInfo;
    if (cart) cart.robPlayerBaseVos = [...(cart.robPlayerBaseVos ?? []), { playerBaseVo: { id, name }, robSuccess }];
  }

  private fetch(): void {
    if (MainUIMgr.ins.checkFun(UiId.ESCORT)) EscortNetCmd.ins.getInfo();
  }

  private get seenRecords(): number {
    return Number(ClientDataModule.ins.getValue(this.seenKey) ?? 0);
  }
  private set seenRecords(count: number) {
    if (count !== this.seenRecords) ClientDataModule.ins.setValue(this.seenKey, count);
  }

  private get seenKey(): string {
    return `ESCORT_RECORD_${PlayerModule.ins.id}`;
  }

  private withoutCartOf(playerId: Id): SilverCart[] {
    return this.escortList.filter((cart) => !isSameId(cart.playerBaseVo.id, playerId));
  }

  private removeCart(playerId: Id): void {
    this.escortList = this.withoutCartOf(playerId);
    this.awaitArrival();
  }

  /** A cart leaves the road with its arrival. */
  private awaitArrival(): void {
    const running = this.escortList.filter(({ endTime }) => endTime > TimerMgr.time);
    if (running.length < this.escortList.length) this.updateModel(EscortMsg.ESCORT_GOODS_INFO_UPDATE);
    this.escortList = running;
    if (running.length === 0) this.arrival.clear();
    else this.arrival.set(Math.min(...running.map(({ endTime }) => endTime)), () => this.awaitArrival());
  }
}
