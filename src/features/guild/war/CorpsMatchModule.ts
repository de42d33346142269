import { BattleResult } from '#battle/sim/data/BattleResult';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import { CorpsMatchModuleIdx } from '#net/protocol/CorpsMatchModuleIdx';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CorpsMathAchieveConfigLO } from '#tables/guildWar/CorpsMathAchieveConfigLO';
import { CorpsMathCorpsAchieveConfigLO } from '#tables/guildWar/CorpsMathCorpsAchieveConfigLO';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsPermissionType } from '../CorpsPermissionType';
import type { Gathering } from '../notice/CorpsNoticeMgr';
import type { CorpsMember } from '../records';
import { CorpsMatchMsg } from './CorpsMatchMsg';
import { CorpsMatchNetCmd } from './CorpsMatchNetCmd';
import type {
  CorpsMatchSideInfo,
  WarChallenge,
  WarInfo,
  WarLine,
  WarMark,
  WarPairing,
  WarPlaceChange,
  WarRound,
  WarTimes,
} from './records';
import { WarCalendar } from './WarCalendar';
import { WarSide } from './WarSide';
import { isRoundWon } from './warTexts';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsMatchModule: CorpsMatchModule;
  }
}

type Qualification = 'noDates' | 'guildless' | 'tooFewGuilds' | 'newcomer' | 'qualified';

/** What a toast says to a player who can't take part. */
const REASONS: Readonly<Partial<Record<Qualification, string>>> = {
  noDates: '请等待新赛季开启',
  guildless: '加入帮派后才可参与活动',
  tooFewGuilds: '参赛帮派不足，请等待下一轮',
  newcomer: '新入盟的成员请等待下一轮开启',
};

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { challengeTime: 0, winTimes: 0, corpsWinTimes: 0 };

/** The guild war: two guilds hold the same fortresses, and take each other's. */
@MVCRegister('CorpsMatchModule')
export class CorpsMatchModule extends BaseModule {
  declare static readonly ins: CorpsMatchModule;
  static override readonly moduleId = CorpsMatchModuleIdx.MODULE;

  readonly calendar = new WarCalendar(() => this.onPhase());
  readonly own = new WarSide();
  readonly enemy = new WarSide();
  /** Absent until the server has told, and without a guild. */
  info: WarInfo | undefined;
  /** The two guilds of the running round. */
  pairing: WarPairing | undefined;
  /** Rewards for defeated defenders, and for the rounds that the guild has won. */
  readonly ownAchievements = new Thresholds({
    rows: () => CorpsMathAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info?.winTimes,
    drawn: () => this.info?.achieveDrawIds,
  });
  readonly guildAchievements = new Thresholds({
    rows: () => CorpsMathCorpsAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info?.corpsWinTimes,
    drawn: () => this.info?.corpsAchieveDrawIds,
  });

  override onInit(): void {
    this.forgetGuild();
  }

  override onEnterGame(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.forgetGuild);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.load);
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS_MATCH, this, this.load);
    const isDue = (achievements: { due: readonly unknown[] }) => this.isOpen() && achievements.due.length > 0;
    keepRedPoints(UiId.CORPS_MATCH, [this, CorpsModule.ins], {
      [UiId.CORPS_MATCH]: () => this.getRedPoint() || (this.isOpen() && this.achieveTotalRed),
      [UiId.CORPS_MATCH_ACHIEVE_REWARD]: () => isDue(this.ownAchievements),
      [UiId.CORPS_MATCH_CORPS_ACHIEVE_REWARD]: () => isDue(this.guildAchievements),
    });
  }

  isOpen(showTips = false): boolean {
    if (!CorpsModule.ins.hasCrops) {
      if (showTips) App.tips.toast('请先加入帮派');
      return false;
    }
    return (
      ConditionMgr.checkConditionByUiId(UiId.CORPS_MATCH, showTips) &&
      ConditionMgr.checkCondition(Values.CONDITION_ID, showTips)
    );
  }

  get qualification(): Qualification {
    const { times } = this.calendar;
    if (!times) return 'noDates';
    if (!CorpsModule.ins.hasCrops) return 'guildless';
    if (this.info?.notStar) return 'tooFewGuilds';
    // Before the first round there is nothing to come late for.
    return times.startTime > 0 && CorpsModule.ins.joinTime > times.startTime ? 'newcomer' : 'qualified';
  }

  /** Whether the player may take part. With `showTips` a toast says why not. */
  checkQualification(showTips = false): boolean {
    const { qualification } = this;
    const reason = REASONS[qualification];
    if (showTips && reason) App.tips.toast(reason);
    return qualification === 'qualified';
  }

  /** Whether a round runs and the player takes part. */
  checkStart(showTips = false): boolean {
    if (!this.isOpen(showTips) || !this.checkQualification(showTips)) return false;
    if (!this.calendar.isRound && showTips) App.tips.toast('本轮已结束');
    return this.calendar.isRound;
  }

  /** For entries elsewhere: what goes on. "$1" is the time left. */
  get conditionDescTimer(): string {
    const { activityState, endLabel } = this.calendar;
    if (activityState !== 'attack') return `$1\n${endLabel}`;
    return this.qualification === 'qualified' ? `挑战次数：${this.restChallengeTimes}` : '请等待下一轮';
  }

  /** Attacks that the player may still lose. */
  get restChallengeTimes(): number {
    return Math.max(0, Values.CHALLENGE_TIMES - (this.info?.challengeTime ?? 0));
  }

  sideOf(isOwn: boolean): WarSide {
    return isOwn ? this.own : this.enemy;
  }

  /** Whether the player may place defenders and mark fortresses. */
  checkHasPermissions(): boolean {
    return CorpsHelper.hasPermissions(CorpsPermissionType.CORPS_FORTRESS_UPDATE_DEF);
  }

  /** The fortress in which the player has a place. */
  get selfFortressId(): number | undefined {
    return this.own.fortresses.find(({ isOwnPost }) => isOwnPost)?.fortressId;
  }

  /** Which of the enemy's fortresses have to fall before this one, in words; empty when it can be attacked. */
  getUnlockDesc(fortressId: number): string {
    const guards = CorpsMatchFortressConfigLO.get(fortressId)?.prelockIds ?? [];
    if (guards.length === 0 || guards.some((id) => this.enemy.find(id)?.isBroken)) return '';
    return `击破${guards.map((id) => CorpsMatchFortressConfigLO.get(id)?.name).join('或')}解锁`;
  }

  /** Members who take part and have no place yet. */
  get waitDeployPlayerVos(): CorpsMember[] {
    const placed = this.own.fortresses.flatMap(({ defPlayers }) => defPlayers.map(({ defPlayerId }) => defPlayerId));
    const startTime = this.calendar.times?.startTime ?? 0;
    return CorpsModule.ins.membersArr.filter(({ id, joinedTime }) => joinedTime <= startTime && !hasId(placed, id));
  }

  /** Whether officers can fill a place now. */
  get hasFreePlace(): boolean {
    if (this.calendar.activityState !== 'command') return false;
    return (
      this.own.fortresses.some(({ canDeployPlayerNum }) => canDeployPlayerNum > 0) &&
      this.waitDeployPlayerVos.length > 0
    );
  }

  get achieveTotalRed(): boolean {
    return this.ownAchievements.due.length > 0 || this.guildAchievements.due.length > 0;
  }

  /** Whether the player has something to do in the round. */
  getRedPoint(): boolean {
    if (!this.checkStart()) return false;
    const { activityState } = this.calendar;
    if (activityState === 'garrison') return this.own.isKnown && this.selfFortressId === undefined;
    return activityState === 'command'
      ? this.checkHasPermissions() && this.hasFreePlace
      : this.restChallengeTimes > 0 && this.hasTarget;
  }

  /** Whether one of the enemy's fortresses stands, as far as is known. */
  private get hasTarget(): boolean {
    return !this.enemy.isKnown || this.enemy.fortresses.some(({ isBroken }) => !isBroken);
  }

  gathering(beforeMs: number): Gathering {
    const gathering = this.calendar.gathering(beforeMs);
    return { ...gathering, isDue: gathering.isDue && this.isOpen() && this.checkQualification() };
  }

  load(): void {
    if (this.isOpen()) CorpsMatchNetCmd.ins.getModuleInfo();
  }

  // What the server answers and tells.

  updateModuleInfo(info: WarInfo): void {
    this.info = { ...NOTHING_YET, ...info };
    this.calendar.set(info.activityInfo);
    if (!this.own.isKnown) CorpsMatchNetCmd.ins.getOpponentInfo(true);
    if (!this.enemy.isKnown && this.calendar.activityState === 'attack') CorpsMatchNetCmd.ins.getOpponentInfo(false);
    if (!this.pairing) CorpsMatchNetCmd.ins.getMatchInfo();
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE);
  }

  updateMatchInfo(pairing: WarPairing): void {
    this.pairing = pairing;
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_INFO);
  }

  updateMatchOpponentInfo(isOwn: boolean, info: CorpsMatchSideInfo): void {
    this.sideOf(isOwn).set(info);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_OPPONENT_INFO);
  }

  /** A round begins. */
  updateActivityInfo(times: WarTimes): void {
    this.forgetRound();
    this.calendar.set(times);
    this.load();
    CorpsMatchNetCmd.ins.getMatchInfo();
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE);
  }

  /** Another member holds a place of the guild, or nobody does. */
  updateDefShowInfo(change: WarPlaceChange): void {
    this.own.find(change.fortressId)?.updateDefShowInfo(change);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_OPPONENT_INFO);
  }

  updatePushInTabFortress(mark: WarMark): void {
    this.own.mark(mark);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_OPPONENT_INFO);
  }

  /** The server has fought already; the player sees how. */
  updateChallenge(fortressId: number, defenderId: Id, challenge: WarChallenge): void {
    const { obtainStar, battleReport, rewardResult, isBorken } = challenge;
    const isWin = battleReport.battleResult === BattleResult.ATTACK.name;
    this.addStars('owner', obtainStar);
    this.own.noteFighter(PlayerModule.ins.id);
    this.enemy.find(fortressId)?.updatePushChallengeRecord(defenderId, isWin, isBorken);
    if (this.info) this.info[isWin ? 'winTimes' : 'challengeTime']++;
    const rews = RewardModel.ins.getClientParserList(rewardResult ?? []);
    BattleRoomMgr.ins.enter(battleReport, undefined, { rews, obtainStar });
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE);
  }

  /** Another player has attacked; what this one did has come with the reply. */
  pushChallengeRecord(line: WarLine): void {
    if (!CorpsModule.ins.hasCrops) return;
    const isOwn = CorpsModule.ins.IsSameCorps(line.attackCorpsId);
    if (isOwn && isSameId(line.attackerId, PlayerModule.ins.id)) return;
    const attacked = this.sideOf(!isOwn);
    if (this.pairing) this.addStars(isOwn ? 'owner' : 'opponent', line.obtainStar);
    else CorpsMatchNetCmd.ins.getMatchInfo();
    if (isOwn) this.own.noteFighter(line.attackerId);
    if (attacked.isKnown)
      attacked
        .find(line.defenderFortressId)
        ?.updatePushChallengeRecord(line.defenderPlayerId, !!line.kill, line.broken);
    else CorpsMatchNetCmd.ins.getOpponentInfo(!isOwn);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_INFO);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MATH_OPPONENT_INFO);
  }

  updatePushPeriodRecord(round: WarRound): void {
    if (!this.info || !isRoundWon(round)) return;
    this.info.corpsWinTimes++;
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE);
  }

  updateAchieveIds(ids: readonly number[], list: 'achieveDrawIds' | 'corpsAchieveDrawIds'): void {
    if (this.info) this.info[list] = withIds(this.info[list] ?? [], ...ids).map(Number);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_ACHIEVE_UPDATE);
  }

  private addStars(side: keyof WarPairing, count = 0): void {
    const guild = this.pairing?.[side];
    if (guild) guild.star = (guild.star ?? 0) + count;
  }

  private onPhase(): void {
    if (this.calendar.isRound) {
      CorpsMatchNetCmd.ins.getOpponentInfo(true);
      // No push has told where the enemy's defenders have gone since the player looked.
      if (this.enemy.isKnown) CorpsMatchNetCmd.ins.getOpponentInfo(false);
      CorpsMatchNetCmd.ins.getMatchInfo();
    } else this.forgetRound();
    this.load();
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE);
  }

  private forgetRound(): void {
    this.own.forget();
    this.enemy.forget();
    this.pairing = undefined;
    CorpsMatchNetCmd.ins.forget();
  }

  private forgetGuild(): void {
    this.forgetRound();
    this.info = undefined;
    this.calendar.set(undefined);
    this.updateModel(CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE);
  }
}
