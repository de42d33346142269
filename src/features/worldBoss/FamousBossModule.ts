import { BattleMsg } from '#battle/net/BattleMsg';
import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Gathering } from '#features/guild/notice/CorpsNoticeMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { App } from '#framework/App';
import type { EventData } from '#framework/core/Listener';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { FamousBossModuleIdx } from '#net/protocol/FamousBossModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { FamousBossReviveConfigLO } from '#tables/famousBoss/FamousBossReviveConfigLO';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import { BossSchedule, isOpenState } from './BossSchedule';
import { FamousBossBattleScene } from './battle/FamousBossBattleScene';
import { FamousBossMsg } from './FamousBossMsg';
import { FamousBossNetCmd } from './FamousBossNetCmd';
import { FamousBossState as State } from './FamousBossState';
import { Robberies } from './Robberies';
import type { BossDates, FamousBossEnterVo, FamousBossInfo, ScoreRecord } from './records';
import { FamousBossScene } from './view/FamousBossScene';
import { FamousBossToFaceWin } from './view/FamousBossToFaceWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    FamousBossModule: FamousBossModule;
  }
}

const NO_CHALLENGES = '今日挑战次数已用完';
/** The log is cut to the newest when it grows beyond its length. */
const LOG = { most: 300, kept: 100 };
/** An event has ended, and its time has come again: the server is asked for the dates until it knows them. */
const ASKING = { everyMs: 5000, times: 12 };
const BEFORE_START_MS = 5 * DateUtil.ONE_MINUE;

/** What the server may leave out for a player who has just entered. */
const nothingYet = () => ({ score: 0, deathTimes: 0, nextReviveTime: 0, historyVoQueue: [], historyVos: [] });

/** The world boss: an event in which all players fight one enemy, and what the player has done in it. */
@MVCRegister('FamousBossModule')
export class FamousBossModule extends BaseModule {
  declare static readonly ins: FamousBossModule;
  static override readonly moduleId = FamousBossModuleIdx.MODULE;

  readonly schedule = new BossSchedule((now, before) => this.onState(now, before));
  readonly robberies = new Robberies();
  /** Absent until the player has entered the event. */
  enterVo: FamousBossEnterVo | undefined;
  private usedChallenges = 0;
  private usedRobberies = 0;
  private readonly askAgain = new Deadline();
  private readonly entryChange = new Deadline();

  override onInit(dates?: BossDates): void {
    this.enterVo = undefined;
    this.usedChallenges = this.usedRobberies = 0;
    this.robberies.clear();
    this.schedule.set(dates);
  }

  override onEnterGame(): void {
    this.regViewFun(BattleRoomMgr.ins, BattleMsg.DEATH, this.onDeath);
    keepRedPoints(UiId.FAMOUS_BOSS, [this], { [UiId.FAMOUS_BOSS]: () => this.schedule.isOpen });
    this.onDates();
    if (this.isOpen) FamousBossNetCmd.ins.info();
    if (this.state === State.Prepare) this.announce();
  }

  get state(): State {
    return this.schedule.state;
  }

  get isOpen(): boolean {
    return this.schedule.isOpen;
  }

  get score(): number {
    return this.enterVo?.score ?? 0;
  }

  /** When the player rises again. Once the boss has fallen, there is nothing to rise for. */
  get reviveTime(): number {
    return FamousBossBattleScene.current?.isBossBeaten ? 0 : (this.enterVo?.nextReviveTime ?? 0);
  }

  /** Challenges that are left today. */
  get challengeTimes(): number {
    return Math.max(0, (Value.BOSS_ATTACK_TIMES ?? 0) - this.usedChallenges);
  }

  /** Robberies that are left today. */
  get attackTimes(): number {
    return Math.max(0, (Value.ATTACK_PLAYER_TIMES ?? 0) - this.usedRobberies);
  }

  checkIsOpen(showTips = false): boolean {
    return ConditionMgr.checkCondition(Value.OPEN_FAMOUS, showTips);
  }

  /** The player may enter the event now. With `showTips` a toast says why not. */
  checkMainOpen(showTips = true): boolean {
    if (!this.checkIsOpen(showTips)) return false;
    const canEnter = this.isOpen || this.schedule.isLate;
    if (!canEnter && showTips) App.tips.toast(Value.OPEN_TIPS ?? '');
    return canEnter;
  }

  /** What goes on, in words for entries elsewhere. "$1" is the time until `shownEndTime`. */
  get stateText(): string {
    if (this.state === State.Prepare) return '准备中：$1';
    if (this.state === State.Wait) return '$1后开始';
    return this.isOpen ? '$1后结束' : '$1后开启';
  }

  /** The same for the hub of the guild's activities, which has room for two lines. */
  get stateLines(): string {
    const isLong = this.shownEndTime - TimerMgr.time >= DateUtil.ONE_DAY;
    if (this.isOpen) return isLong ? `剩余挑战次数：${this.attackTimes}` : '$1\n后活动结束';
    return this.state === State.End ? '$1\n下次开始时间' : '$1\n活动即将开始';
  }

  /** The end of the present state, as players see it: that they may rob each other from some time on is no end. */
  get shownEndTime(): number {
    return this.isOpen ? this.schedule.endTime : this.schedule.changeTime;
  }

  /** What the call that gathers the guild needs to know. */
  gathering(beforeMs: number): Gathering {
    const gathering = this.schedule.gathering(beforeMs);
    return { ...gathering, isDue: gathering.isDue && this.checkIsOpen() };
  }

  reviveRow(): TableRow<typeof FamousBossReviveConfigLO> | undefined {
    return FamousBossReviveConfigLO.get(this.enterVo?.deathTimes || 1) ?? FamousBossReviveConfigLO.getLast();
  }

  canAttack(): boolean {
    if (this.challengeTimes <= 0) App.tips.toast(NO_CHALLENGES);
    return this.challengeTimes > 0;
  }

  /** Takes some of the score of a ranked player. */
  rob({ value, playerVo }: RankEntry): void {
    if (value <= 0) App.tips.toast('积分过低,无法竞争');
    else if (this.attackTimes <= 0) App.tips.toast(NO_CHALLENGES);
    else if (playerVo) FamousBossNetCmd.ins.attackPvp(playerVo.id);
  }

  // What the server answers.

  /** Counts that come without dates leave the known ones. */
  setInfo({ FamousBossDateInfo: dates, attackPlayerTimes = 0, challengeBossTimes = 0 }: FamousBossInfo): void {
    this.usedRobberies = attackPlayerTimes;
    this.usedChallenges = challengeBossTimes;
    if (dates) this.schedule.set(dates);
    this.onDates();
  }

  setEnterVo(enterVo: FamousBossEnterVo): void {
    this.enterVo = { ...nothingYet(), ...enterVo };
    if (this.enterVo.nextReviveTime <= TimerMgr.time) FamousBossBattleScene.current?.raiseHero();
    this.updateModel(FamousBossMsg.OnFamousBossRecordChange);
  }

  onAttackBoss(attackBossCd: number): void {
    this.usedChallenges++;
    if (this.enterVo) this.enterVo.attackBossCd = attackBossCd;
    this.updateModel(FamousBossMsg.OnFamousBossInfoChange);
  }

  onAttackPvp(battleInitInfo: BattleInitInfo): void {
    this.usedRobberies++;
    BattleRoomMgr.ins.enter(battleInitInfo, (_isWin, result?: { robberCd?: number } | null) => {
      if (this.enterVo) this.enterVo.robberCd = result?.robberCd ?? 0;
      this.updateModel(FamousBossMsg.OnFamousBossInfoChange);
    });
    this.updateModel(FamousBossMsg.OnFamousBossInfoChange);
  }

  onRevive(): void {
    if (this.enterVo) this.enterVo.nextReviveTime = 0;
    this.updateModel(FamousBossMsg.OnFamousRoleRevive);
  }

  /** A player has gained score; in the heat of the fight this comes many times a second. */
  onScore(record: ScoreRecord): void {
    const { enterVo } = this;
    const { id } = PlayerModule.ins;
    this.robberies.note(record, id);
    if (enterVo) {
      enterVo.historyVoQueue.push(record);
      if (enterVo.historyVoQueue.length > LOG.most) enterVo.historyVoQueue = enterVo.historyVoQueue.slice(-LOG.kept);
      if (isSameId(record.attacker, id)) enterVo.score += record.score;
      else if (isSameId(record.defender, id)) {
        enterVo.historyVos.push(record);
        enterVo.score -= record.score;
      }
    }
    this.updateModel(FamousBossMsg.OnFamousBossRecordChange);
  }

  /** Called by the battle for every player who falls. */
  private onDeath(_type: string, deaths: EventData['DEATH'][] = []): void {
    const { enterVo } = this;
    const isOwn = deaths.some(([, playerId]) => isSameId(playerId, PlayerModule.ins.id));
    if (!isOwn) return;
    App.log.log('天魔入侵死亡时间: ', TimerMgr.time);
    if (!enterVo) App.log.warn('天魔入侵：进了界面但是没有FamousBossEnterVo信息');
    if (!enterVo || enterVo.nextReviveTime > TimerMgr.time) return;
    enterVo.deathTimes++;
    enterVo.nextReviveTime = TimerMgr.time + 1000 * (this.reviveRow()?.reviveTimeSeconds ?? 0);
    this.updateModel(FamousBossMsg.OnFamousRoleDead);
  }

  private announce(): void {
    if (this.checkIsOpen()) FamousBossToFaceWin.openUI();
  }

  private onDates(): void {
    this.schedule.update();
    this.awaitDates();
    this.awaitEntry();
    this.updateModel(FamousBossMsg.OnFamousBossInfoChange);
  }

  private onState(now: State, before: State): void {
    // The counts of another day, or the dates of the next event.
    if (now === State.Start || now === State.End) FamousBossNetCmd.ins.info();
    if (now === State.Prepare || now === State.Start) this.announce();
    if (isOpenState(before) && !isOpenState(now)) this.onEnd();
    this.awaitDates();
    this.awaitEntry();
    this.updateModel(FamousBossMsg.OnFamousBossStateChange);
  }

  private onEnd(): void {
    if (this.enterVo) this.enterVo.historyVoQueue = [];
    RankingModule.ins.clearRanking(RankType.FAMOUS_BOSS_CORPS);
    RankingModule.ins.clearRanking(RankType.FAMOUS_BOSS_PERSONAL);
    this.robberies.clear();
    FamousBossScene.endEvent();
    this.updateModel(FamousBossMsg.OnFamousBossEnd);
  }

  /** Waits after an event: the next one's time may come before the server has named it. */
  private awaitDates(): void {
    const { nextStartTimeStamp, state } = this.schedule;
    if (state !== State.End) this.askAgain.clear();
    else if (!this.askAgain.isSet && nextStartTimeStamp)
      this.askAgain.set(nextStartTimeStamp, () => this.askForDates());
  }

  private askForDates(times = ASKING.times): void {
    FamousBossNetCmd.ins.info();
    this.askAgain.clear();
    if (times > 1) this.askAgain.set(TimerMgr.time + ASKING.everyMs, () => this.askForDates(times - 1));
    else this.awaitDates();
  }

  /** The entries on the main scene come and go by the clock, without a word from the server. */
  private awaitEntry(): void {
    const { nearTime, nextStartTimeStamp } = this.schedule;
    const next = [nearTime, nextStartTimeStamp - BEFORE_START_MS].filter((time) => time > TimerMgr.time);
    if (next.length === 0) {
      this.entryChange.clear();
      return;
    }
    this.entryChange.set(Math.min(...next), () => {
      this.awaitEntry();
      this.updateModel(FamousBossMsg.OnFamousBossMainBtnShowChange);
    });
  }
}
