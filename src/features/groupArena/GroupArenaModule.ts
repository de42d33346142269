import { BattleResult } from '#battle/sim/data/BattleResult';
import type { PackedReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import type { ArenaEntry, ArenaFact } from '#features/arenaHub/ArenaEntry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import type { RankEntry } from '#features/ranking/records';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { GroupArenaModuleIdx } from '#net/protocol/GroupArenaModuleIdx';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';
import { GroupArenaTaskConfigLO } from '#tables/groupArena/GroupArenaTaskConfigLO';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { GroupArenaMsg } from './GroupArenaMsg';
import { GroupArenaNetCmd } from './GroupArenaNetCmd';
import { stateOf } from './GroupArenaState';
import type { LeagueInfo, LeagueOpponent, LeagueRecord, LeagueSeason } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    GroupArenaModule: GroupArenaModule;
  }
}

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { integral: 0, challengeTimes: 0, refresh: 0, worship: 0 };

/** The player's season in the league: its state, the opponents on offer, the score and the week's boxes. */
@MVCRegister('GroupArenaModule')
export class GroupArenaModule extends BaseModule implements ArenaEntry {
  declare static readonly ins: GroupArenaModule;
  static override readonly moduleId = GroupArenaModuleIdx.MODULE;

  readonly skipChoice = new SkipChoice('GROUP_ARENA_IGNORE', {
    done: () => this.info?.weekAttackTimes ?? 0,
    needed: () => Value.GROUP_ARENA_IGNORE_TIMES,
  });
  /** The boxes of the week. */
  readonly boxes = new Thresholds({
    rows: boxRows,
    needOf: ({ challenges }) => challenges,
    value: () => this.challengeTimes,
    drawn: () => this.info?.drawTasks ?? undefined,
  });
  /** In the order of their slots. */
  opponents: readonly LeagueOpponent[] = [];
  private info: LeagueInfo | undefined;
  /** Whether the player was attacked and hasn't read yet by whom. */
  private wasAttacked = false;

  override onInit(): void {
    this.info = undefined;
    this.opponents = [];
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.GROUP_ARENA, [this, RankingModule.ins], {
      [RedPointId.GROUP_ARENA_LOG_RED]: () => this.isOpen() && this.wasAttacked,
      [RedPointId.GROUP_ARENA_TASK_RED]: () => this.isOpen() && this.boxes.due.length > 0,
      [RedPointId.GROUP_ARENA_WORSHIP_RED]: () => this.isOpen() && !!this.bestPlayer && this.worshipsLeft > 0,
      [RedPointId.GROUP_ARENA_CHALLENGE_RED]: () => this.canFight && Value.CHALLENGE_COSTS?.isEnough(),
    });
    this.fetch();
    if (this.isOpen()) return;
    const conditions = [UiSettingLO.get(UiId.GROUP_ARENA)?.conditionID, Value.OPEN_CONDITION_ID];
    for (const id of conditions) if (id) ConditionMgr.regViewFunByConId(id, this, this.fetch);
  }

  override onExitGame(): void {
    this.onInit();
    this.wasAttacked = false;
  }

  /** Worships and challenges are those of a week: the server says when they begin anew. */
  override onZeroHour(): void {
    if (this.info) this.info.refresh = 0;
    this.updateModel(GroupArenaMsg.COUNTS);
    this.fetch();
  }

  isOpen(showTips = false): boolean {
    return (
      ConditionMgr.checkConditionByUiId(UiId.GROUP_ARENA, showTips) &&
      ConditionMgr.checkCondition(Value.OPEN_CONDITION_ID, showTips)
    );
  }

  get hasInfo(): boolean {
    return !!this.info;
  }

  get season(): LeagueSeason | undefined {
    return this.info?.globalVo ?? undefined;
  }

  get level(): number {
    return this.info?.level || 1;
  }

  get integral(): number {
    return this.info?.integral ?? 0;
  }

  /** The challenges of this week. */
  get challengeTimes(): number {
    return this.info?.challengeTimes ?? 0;
  }

  /** How many challenges the player can still pay. */
  get challengesLeft(): number {
    const { parser, amount = 0 } = Value.CHALLENGE_COSTS ?? {};
    return Math.floor((parser?.getTotalNum() ?? 0) / Math.max(1, amount));
  }

  /** How often other opponents were asked for today. */
  get refreshTimes(): number {
    return this.info?.refresh ?? 0;
  }

  get freeTimes(): number {
    return Math.max(0, Value.FREE_REFRESH - this.refreshTimes);
  }

  get worshipsLeft(): number {
    return Math.max(0, Value.WORSHIP_LIMIT - (this.info?.worship ?? 0));
  }

  /** The best of all players and levels. */
  get bestPlayer(): RankEntry | undefined {
    return RankingModule.ins.getRankingTopX(RankType.GROUP_ARENA_SUPREME, 1)[0];
  }

  /** The player's place in their level; 0 is unranked. */
  get rank(): number {
    return Math.max(0, RankingModule.ins.getAskerInfo(RankType.GROUP_ARENA, this.level)?.rank ?? 0);
  }

  /** Why the season doesn't let the player change the opponents now. */
  get refusal(): string | undefined {
    return stateOf(this.season)?.refusal;
  }

  get canFight(): boolean {
    return this.isOpen() && this.season?.state === 'ARENA' && this.opponents.length > 0;
  }

  setInfo(info: LeagueInfo | null): void {
    if (!info) {
      App.log.warn('GroupArenaModule数据返回为空，请联系服务端同学');
      return;
    }
    this.info = { ...NOTHING_YET, ...info };
    this.setOpponents(Object.values(info.opponents ?? {}));
    this.askRank();
    RankingModule.ins.getRanking(RankType.GROUP_ARENA_SUPREME, 1);
    this.updateModel(GroupArenaMsg.INFO);
  }

  onRefreshed(opponents: LeagueOpponent[]): void {
    if (this.info) this.info.refresh++;
    this.setOpponents(opponents);
    this.updateModel(GroupArenaMsg.COUNTS);
  }

  /** The battle is decided. Skipping is unlocked by the challenges before it. */
  fight(report: PackedReport, opponents: LeagueOpponent[], opponent: LeagueOpponent): void {
    const addition = { rews: [], vo: opponent };
    this.skipChoice.applyTo(BattleRoomMgr.ins.enter(report, () => this.onFought(), addition));
    const { info } = this;
    if (info) {
      const isWin = report.battleResult === BattleResult.ATTACK.name;
      info.integral += (isWin && GroupArenaMatchRuleConfigLO.get(opponent.id)?.winIntegral) || 0;
      info.challengeTimes++;
      info.weekAttackTimes = (info.weekAttackTimes ?? 0) + 1;
    }
    this.setOpponents(opponents);
    this.updateModel(GroupArenaMsg.SCORE);
  }

  onAttacked({ defend, defendIntegral = 0 }: LeagueRecord): void {
    const { info } = this;
    if (info && isSameId(defend.id, PlayerModule.ins.vo.id)) {
      info.integral = Math.max(0, info.integral + defendIntegral);
    }
    this.askRank();
    this.noteAttack(true);
  }

  noteAttack(isNew: boolean): void {
    this.wasAttacked = isNew;
    this.updateModel(GroupArenaMsg.SCORE);
  }

  onBoxesDrawn(ids: readonly number[]): void {
    if (this.info) this.info.drawTasks = withIds(this.info.drawTasks ?? [], ...ids) as number[];
    this.updateModel(GroupArenaMsg.COUNTS);
  }

  onWorshipped(): void {
    if (this.info) this.info.worship++;
    this.updateModel(GroupArenaMsg.COUNTS);
  }

  // What the hub shows.

  isShow(): boolean {
    return this.isOpen();
  }

  getEndTime(): number {
    const state = stateOf(this.season);
    return (state && this.season?.[state.endsAt]) ?? 0;
  }

  getCountDownDesc(): string {
    return stateOf(this.season)?.countdown ?? '';
  }

  getModuleViewInfos(): ArenaFact[] {
    return [
      { name: '排名', value: this.rank ? `${this.rank}` : UNRANKED },
      { name: '积分', value: `${this.integral}` },
    ];
  }

  getCardEvent() {
    return [
      { ins: this, event: GroupArenaMsg.INFO },
      { ins: RankingModule.ins, event: RankingMsg.UPDATE_RANKING_LIST },
    ];
  }

  private fetch(): void {
    GroupArenaNetCmd.ins.getInfo();
  }

  private setOpponents(opponents: LeagueOpponent[]): void {
    this.opponents = [...opponents].sort((a, b) => a.id - b.id);
    this.updateModel(GroupArenaMsg.OPPONENTS);
  }

  /** Asks for the ranking, which tells its views itself. */
  private askRank(): void {
    RankingModule.ins.getRanking(RankType.GROUP_ARENA, 1, null, this.level);
  }

  private onFought(): void {
    this.askRank();
    this.updateModel(GroupArenaMsg.OPPONENTS);
    this.updateModel(GroupArenaMsg.COUNTS);
  }
}

/** The boxes for which the tables name a number of challenges. */
function boxRows() {
  return GroupArenaTaskConfigLO.getAll().flatMap(({ id, taskEventId, rewards }) => {
    const challenges = TaskEventConfigLO.get(taskEventId)?.complete;
    return challenges ? [{ id, challenges, rewards }] : [];
  });
}
