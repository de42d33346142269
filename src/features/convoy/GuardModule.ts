import { ActivityModule } from '#features/activity/ActivityModule';
import { CommonGiftParser } from '#features/gifts/common/CommonGiftParser';
import { CorpsHelper } from '#features/guild/CorpsHelper';
import { CorpsModule } from '#features/guild/CorpsModule';
import { CorpsMsg } from '#features/guild/CorpsMsg';
import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { counted, hasId, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { GuardModuleIdx } from '#net/protocol/GuardModuleIdx';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { GuardCorpsAchieveConfigLO } from '#tables/convoy/GuardCorpsAchieveConfigLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardPlayerAchieveConfigLO } from '#tables/convoy/GuardPlayerAchieveConfigLO';
import type { ConvoyCart } from './ConvoyCart';
import { ConvoyCarts } from './ConvoyCarts';
import { ConvoySeason } from './ConvoySeason';
import { fightConvoy } from './fightConvoy';
import { GuardMsg } from './GuardMsg';
import { GuardNetCmd } from './GuardNetCmd';
import type {
  GuardActivityVo,
  GuardCorpsGoodsRecord,
  GuardGoodsInfo,
  GuardModuleInfo,
  GuardRobResult,
  GuardSmashResult,
  GuardViewGoodsInfo,
} from './records';
import { GuardActivityStateWin } from './view/GuardActivityStateWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    GuardModule: GuardModule;
  }
}

export type Qualification = 'guildless' | 'newcomer' | 'unqualified' | 'qualified';

/** Counts of nothing may be left out of the server's records. */
const NOTHING_YET = { score: 0, attackTimes: 0, streakTimes: 0 };
const NOTHING_SENT = { times: 0, attackTimes: 0, playerGuardTimes: 0, buyBodyguardTimes: 0 };

/** The season of the convoys, what the player and the guild have done in it, and the carts on the road. */
@MVCRegister('GuardModule')
export class GuardModule extends BaseModule {
  declare static readonly ins: GuardModule;
  static override readonly moduleId = GuardModuleIdx.MODULE;

  readonly season = new ConvoySeason(() => this.onPhase());
  readonly carts = new ConvoyCarts((gone) => this.onCarts(gone));
  /** Rewards for attacks: the player's own, and those of the whole guild. */
  readonly playerAchievements = new Thresholds({
    rows: () => GuardPlayerAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info?.attackTimes,
    drawn: () => this.info?.playerAchieveIds ?? undefined,
  });
  readonly corpsAchievements = new Thresholds({
    rows: () => GuardCorpsAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info?.corpsInfo.attackTimes,
    drawn: () => this.info?.corpsAchieveIds ?? undefined,
  });
  /** Absent until the server has answered, and without a guild or a season. */
  info: GuardModuleInfo | undefined;
  /** The convoys of the player's guild. */
  goodsRecords: readonly GuardCorpsGoodsRecord[] = [];
  /** The season whose beginning the player has been told of. */
  private announcedStart = 0;

  override onInit(loginData?: { activityVo?: GuardActivityVo | null }): void {
    this.dropConvoys();
    this.season.set(loginData?.activityVo);
  }

  override onEnterGame(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.dropConvoys);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.onGuild);
    keepRedPoints(UiId.GUARD, [this, CorpsModule.ins, ActivityModule.ins], {
      [UiId.GUARD]: () => this.isShow() && !!this.info && (this.challengeRed || this.achieveRed),
    });
    ConditionMgr.regViewFunByUiSettingId(UiId.GUARD, this, this.onGuild);
  }

  /** Whether there is a season that the player can see. With `showTips` a toast says why not. */
  isShow(showTips = false): boolean {
    if (!ConditionMgr.checkConditionByUiId(UiId.GUARD, showTips)) return false;
    const { isRunning, waitText } = this.season;
    if (!isRunning && showTips) App.tips.toast(waitText || '暂未开启');
    return isRunning;
  }

  /** Whether requests may be sent: the server answers only members of a guild. */
  get isCanReq(): boolean {
    return this.isShow() && CorpsModule.ins.hasCrops;
  }

  /** For entries elsewhere: what goes on, and until when. "$1" is the time until `stateEndTime`. */
  get stateTemplate(): string {
    const { phase, phaseText } = this.season;
    if (!this.isShow()) return '$1后开启';
    if (this.isLastDay) return '$1后结束';
    return phase === 'open' ? `剩余次数：${this.challengeTimes}` : `${phaseText}：$1`;
  }

  /** 0 when there is nothing to wait for. */
  get stateEndTime(): number {
    const { season } = this;
    if (!this.isShow()) return season.nextTime;
    return this.isLastDay ? season.endTime : season.phaseEndTime;
  }

  /** `stateTemplate` with the time in it. */
  get stateText(): string {
    return this.stateTemplate.replace('$1', DateUtil.chineseCountDown(this.stateEndTime - TimerMgr.time));
  }

  private get isLastDay(): boolean {
    return this.season.endTime - TimerMgr.time <= DateUtil.ONE_DAY;
  }

  get qualification(): Qualification {
    if (!CorpsModule.ins.hasCrops) return 'guildless';
    const hours = Value.JOIN_COPRS_MIN_TIME ?? 0;
    if (hours > 0 && CorpsModule.ins.joinTime + hours * DateUtil.ONE_HOUSE > this.season.startTime) return 'newcomer';
    return this.info?.corpsInfo.qualification ? 'qualified' : 'unqualified';
  }

  /** Whether the player may send convoys and call for escorts. */
  get canCommand(): boolean {
    return CorpsHelper.hasPermissions(CorpsPermissionType.GUARD);
  }

  /** The cart that the guild has on the road. */
  get ownCart(): ConvoyCart | undefined {
    return this.carts.find(this.info?.corpsInfo.goodsInfo?.id);
  }

  isOwn(cart: ConvoyCart): boolean {
    return isSameId(this.info?.corpsInfo.goodsInfo?.id, cart.id);
  }

  checkIsEscort(goodsId: Id): boolean {
    return hasId(this.info?.guardGoodsIds ?? [], goodsId);
  }

  /** Convoys that the guild may still send. */
  get residueGuardTimes(): number {
    return (Value.GUARD_MAX_TIMES ?? 0) - (this.info?.corpsInfo.times ?? 0);
  }

  /** The grade of goods that the guild may send next. */
  get quality(): number {
    return this.info?.corpsInfo.quality ?? 0;
  }

  get goodsLos() {
    return GuardGoodsConfigLO.getMulti(['group'], [this.season.group]);
  }

  get isBestQuality(): boolean {
    return !this.goodsLos.some(({ quality }) => quality === this.quality + 1);
  }

  /** When escorts may be called again. */
  get summonCdEndTime(): number {
    return (this.info?.corpsInfo.summonTime ?? 0) + (Value.SUMMON_CD_MINUTE ?? 0) * MINUTE_MS;
  }

  /** Attacks that the player can pay. */
  get challengeTimes(): number {
    const times = (Value.CHALLENGE_COST?.list ?? []).map(
      ({ parser, amount }) => (parser?.getTotalNum() ?? 0) / (amount || 1),
    );
    return times.length > 0 ? Math.floor(Math.min(...times)) : 0;
  }

  insurancesLeft(cart: ConvoyCart | undefined = this.ownCart): number {
    if (!cart || cart.isOver) return 0;
    return (cart.guardGoodsLo?.buyInsuranceTimes ?? 0) - (this.info?.buyInsuranceTimes?.[cart.id] ?? 0);
  }

  /** Whether the player can send a convoy, or join the one on the road. */
  get canEscort(): boolean {
    if (this.residueGuardTimes <= 0) return false;
    const { ownCart } = this;
    return ownCart ? !this.checkIsEscort(ownCart.id) : this.canCommand;
  }

  /** The convoys whose reward waits for the player: arrived or destroyed. */
  get drawableGoods(): Id[] {
    return this.drawableRecords.map(({ goodsId }) => goodsId);
  }

  private get drawableRecords(): GuardCorpsGoodsRecord[] {
    return this.goodsRecords.filter(
      ({ goodsId, endTime, curHp }) =>
        (endTime <= TimerMgr.time || !curHp) && this.checkIsEscort(goodsId) && !this.isDrawGoods(goodsId),
    );
  }

  isDrawGoods(goodsId: Id): boolean {
    return hasId(this.info?.drawGoodsId ?? [], goodsId);
  }

  get achieveRed(): boolean {
    return this.playerAchievements.due.length > 0 || this.corpsAchievements.due.length > 0;
  }

  get gifts(): CommonGiftParser | undefined {
    const parser = ActivityModule.ins.getActivityByUiId(UiId.GUARD_COMMON_GIFT, CommonGiftParser);
    return parser?.isOpen() ? parser : undefined;
  }

  get hasFreeGift(): boolean {
    return !!this.gifts && RedPointMgr.ins.getRedPointVod(UiId.GUARD_COMMON_GIFT).checkLight();
  }

  /** Whether something on the road waits for the player, or a gift. */
  get challengeRed(): boolean {
    if (this.season.phase !== 'open' || this.qualification !== 'qualified') return false;
    const isPaid = Value.CHALLENGE_COST?.isEnough() ?? false;
    // A destroyed cart can be claimed at once, but lights the red point only when it would have arrived.
    const hasArrived = this.drawableRecords.some(({ endTime }) => endTime <= TimerMgr.time);
    return isPaid || this.canEscort || this.achieveRed || hasArrived || this.hasFreeGift;
  }

  /** Tells of a new season, once. The window asks whether the player wants to hear of it today. */
  announce(): void {
    const { startTime } = this.season;
    if (this.announcedStart === startTime || !this.isShow()) return;
    const condition = Value.FACE_SLAPPING_CONDITION;
    if (condition && !ConditionMgr.checkCondition(condition, false)) return;
    this.announcedStart = startTime;
    GuardActivityStateWin.openUI();
  }

  // What the server answers.

  updateGuardModuleInfo(info: GuardModuleInfo): void {
    this.info = { ...NOTHING_YET, ...info, corpsInfo: { ...NOTHING_SENT, ...info.corpsInfo } };
    if (info.corpsInfo.goodsInfo) this.carts.put(info.corpsInfo.goodsInfo);
    this.announce();
    this.updateModel(GuardMsg.GUARD_MODULE_INFO);
  }

  updateGoodsRecord(records: readonly GuardCorpsGoodsRecord[] | null): void {
    this.goodsRecords = records ?? [];
    this.updateModel(GuardMsg.GUARD_VIEW_CORPS_RECORDS);
  }

  updateRefresh(quality: number): void {
    this.change(({ corpsInfo }) => Object.assign(corpsInfo, { quality }), GuardMsg.GUARD_GOODS_QUALITY);
  }

  updateStartConvoy(goodsInfo: GuardGoodsInfo): void {
    this.change(({ corpsInfo }) => Object.assign(corpsInfo, { goodsInfo }), GuardMsg.GUARD_ESCORT_UPDATE);
    this.onEscort(goodsInfo.id);
    this.carts.put(goodsInfo);
  }

  /** The player has joined a cart's escort. */
  updatePlayerGuard(goodsId: Id): void {
    const { ownCart } = this;
    if (ownCart && isSameId(ownCart.id, goodsId)) ownCart.info.playerGuardSize++;
    this.onEscort(goodsId);
  }

  updateBodyguard(): void {
    if (this.ownCart) this.ownCart.info.monsterSize++;
    this.change(({ corpsInfo }) => corpsInfo.buyBodyguardTimes++);
  }

  /** An insurance was bought, perhaps by another member. */
  updateInsurance(insuranceId: number): void {
    const { ownCart } = this;
    if (!ownCart) return;
    ownCart.updateInsurancePer(insuranceId);
    this.change((info) => {
      info.buyInsuranceTimes = counted(info.buyInsuranceTimes ?? undefined, ownCart.id, 1);
    });
  }

  updateSummonGuard(): void {
    this.change(({ corpsInfo }) => Object.assign(corpsInfo, { summonTime: TimerMgr.time }));
  }

  updateDrawGuardReward(goodsIds: readonly Id[]): void {
    this.change((info) => {
      info.drawGoodsId = withIds(info.drawGoodsId ?? [], ...goodsIds);
    });
  }

  updateAchieveIds(ids: readonly number[], list: 'playerAchieveIds' | 'corpsAchieveIds'): void {
    this.change((info) => {
      info[list] = [...new Set([...(info[list] ?? []), ...ids])];
    }, GuardMsg.GUARD_ACHIEVE_UPDATE);
  }

  updateScore(score: number): void {
    this.change((info) => {
      info.score += score;
    });
  }

  updateCorpsInfo(attackTimes: number): void {
    this.change(({ corpsInfo }) => Object.assign(corpsInfo, { attackTimes }), GuardMsg.GUARD_ACHIEVE_UPDATE);
  }

  /** Without a view the cart is gone. */
  updateViewGoodsInfo(goodsId: Id, view?: GuardViewGoodsInfo): void {
    const cart = this.carts.find(goodsId);
    if (view && view.curHp > 0) {
      cart?.updateViewGoodsInfo(view);
      this.carts.look();
    } else this.carts.remove(goodsId);
    this.updateModel(GuardMsg.GUARD_VIEW_GOODS_INFO);
  }

  updatePushGuardGoodsInfoVo(info: GuardGoodsInfo): void {
    if (!this.info) return;
    this.noteOwn(info);
    this.carts.put(info);
  }

  updateAllGuardInfo(infos: readonly GuardGoodsInfo[]): void {
    for (const info of infos) this.noteOwn(info);
    this.carts.replace(infos);
  }

  /** A defender was attacked. */
  updateRobConvoy(
    goodsId: Id,
    defenderId: Id,
    { addScore = 0, id2Hp, rewardResults, battleReport }: GuardRobResult,
  ): void {
    this.change((info) => {
      info.id2HpPer = id2Hp;
      info.attackTimes++;
    }, GuardMsg.GUARD_ACHIEVE_UPDATE);
    this.updateScore(addScore);
    fightConvoy(battleReport, { addScore, isDuel: true }, rewardResults, (isWin) => {
      if (isWin) this.onDefenderBeaten(goodsId, defenderId);
    });
  }

  /** The cart itself was attacked. */
  updateSmashCar(goodsId: Id, { addScore = 0, curHp = 0, rewardResult, battleReports }: GuardSmashResult): void {
    this.updateScore(addScore);
    if (curHp <= 0) this.updateViewGoodsInfo(goodsId);
    fightConvoy(battleReports, { addScore, isDuel: false }, rewardResult);
  }

  /** The player was beaten, and no longer stands beside the guild's cart. */
  updatePlayerBeDefeat(): void {
    delete this.ownCart?.view?.playerInfos?.[PlayerModule.ins.id];
    this.updateModel(GuardMsg.GUARD_REVIVE_HURT);
  }

  updateActivityStart(activity: GuardActivityVo): void {
    this.dropConvoys();
    this.season.set(activity);
    this.updateModel(GuardMsg.GUARD_ACTIVITY_UPDATE);
    GuardNetCmd.ins.reqGuardModuleInfo(true);
    this.announce();
  }

  /** A beaten defender goes at once: with the answer, the next would come under a finger that has chosen another. */
  private onDefenderBeaten(goodsId: Id, defenderId: Id): void {
    const { view } = this.carts.find(goodsId) ?? {};
    delete view?.monsterInfos?.[defenderId];
    delete view?.playerInfos?.[defenderId];
    this.updateModel(GuardMsg.GUARD_VIEW_GOODS_INFO);
    GuardNetCmd.ins.viewGoodsInfo(goodsId);
  }

  /** Drops what belonged to another season or guild. */
  private dropConvoys(): void {
    this.info = undefined;
    this.goodsRecords = [];
    this.carts.clear();
    this.updateModel(GuardMsg.GUARD_MODULE_INFO);
  }

  private onGuild(): void {
    if (isFunctionOpen(UiId.GUARD)) GuardNetCmd.ins.reqGuardModuleInfo(!this.info);
  }

  private onPhase(): void {
    if (!this.season.isRunning) this.dropConvoys();
    GuardNetCmd.ins.reqGuardModuleInfo(true);
    this.announce();
    this.updateModel(GuardMsg.GUARD_ACTIVITY_UPDATE);
  }

  private onEscort(goodsId: Id): void {
    this.change((info) => {
      info.guardGoodsIds = withIds(info.guardGoodsIds ?? [], goodsId);
      info.corpsInfo.playerGuardTimes++;
    }, GuardMsg.GUARD_ESCORT_UPDATE);
  }

  /** A new cart of the guild takes the place of its last one. The rest of the guild's state has changed with it. */
  private noteOwn(info: GuardGoodsInfo): void {
    const corpsInfo = this.info?.corpsInfo;
    if (!corpsInfo || !CorpsModule.ins.IsSameCorps(info.corpsId)) return;
    const isNew = !isSameId(corpsInfo.goodsInfo?.id, info.id);
    corpsInfo.goodsInfo = info;
    if (isNew) GuardNetCmd.ins.getGuardModuleInfo();
  }

  private onCarts(gone: readonly ConvoyCart[]): void {
    // The guild may send the next one.
    if (gone.some((cart) => this.isOwn(cart))) GuardNetCmd.ins.reqGuardModuleInfo(true);
    this.updateModel(GuardMsg.GUARD_GOODS_INFO_UPDATE);
  }

  private change(edit: (info: GuardModuleInfo) => unknown, message: string = GuardMsg.GUARD_MODULE_INFO): void {
    if (!this.info) return;
    edit(this.info);
    this.updateModel(message);
  }
}
