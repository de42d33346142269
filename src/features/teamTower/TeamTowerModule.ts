import { BattleType } from '#battle/sim/data/BattleType';
import type { PackedReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BattleSeries } from '#battle/view/room/BattleSeries';
import { TeamBaseModule } from '#features/team/TeamBaseModule';
import { TeamType } from '#features/team/TeamType';
import type { TeamVo } from '#features/team/TeamVo';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { TeamTowerModuleIdx } from '#net/protocol/TeamTowerModuleIdx';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import type { ClimberRecord, SeasonInfo, TowerRecord, TowerResult, TowerTeamInfo } from './records';
import { TeamTowerMsg } from './TeamTowerMsg';
import { TeamTowerNetCmd } from './TeamTowerNetCmd';
import {
  achievementsOf,
  beginSeason,
  complete,
  countVictory,
  levelAfter,
  levelAt,
  serverRewardsOf,
  type TowerLevel,
  tasksOf,
} from './towerRules';
import { TeamDungeonScene } from './view/TeamDungeonScene';

declare module '#framework/modules/Modules' {
  interface Modules {
    TeamTowerModule: TeamTowerModule;
  }
}

/** A level that was fought, and the team as it was then. */
export interface TowerFight {
  readonly result: TowerResult;
  readonly level: TowerLevel | undefined;
  readonly difficultyName: string;
  readonly team: TeamVo | undefined;
  /** How many duels it had. */
  readonly length: number;
  /** The duels that are still to be shown. */
  readonly later: PackedReport[];
}

/** The fortress in the lake, which teams climb level by level. Each season begins anew. */
@MVCRegister('TeamTowerModule')
export class TeamTowerModule extends TeamBaseModule<TowerTeamInfo> {
  declare static readonly ins: TeamTowerModule;
  static override readonly moduleId = TeamTowerModuleIdx.MODULE;

  override readonly hasReadyCheck = false;
  override readonly joinTexts = { apply: '协助', applied: '已申请' };
  record = complete();
  private readonly series = new BattleSeries();
  private shown: TowerFight | undefined;

  constructor() {
    super(TeamType.TEAM_TOWER);
  }

  override onInit(record?: Partial<TowerRecord>): void {
    this.record = complete(record);
    this.shown = undefined;
    this.updateModel(TeamTowerMsg.CHANGE);
  }

  override onEnterGame(): void {
    const hasTask = (isCaptain: boolean) => this.tasks(isCaptain).due.length > 0;
    const hasAchievement = ({ id }: { id: number }) => this.achievements(id).due.length > 0;
    const difficulties = TeamTowerDifficultyConfigLO.getAll();
    const places = {
      [RedPointId.TEAM_DUNGEON_TASK]: () => hasTask(true) || hasTask(false),
      [RedPointId.TEAM_DUNGEON_ACHIEVEMENT]: () => difficulties.some(hasAchievement),
      [RedPointId.TEAM_DUNGEON_APPLY]: () => this.applyMap.length > 0,
    };
    keepRedPoints(UiId.TEAM_DUNGEON, [this], {
      ...places,
      [UiId.TEAM_DUNGEON]: () => Object.values(places).some((isLit) => isLit()),
      [RedPointId.TEAM_DUNGEON_CAPTAIN_TASK]: () => hasTask(true),
      [RedPointId.TEAM_DUNGEON_ASSIST_TASK]: () => hasTask(false),
      ...Object.fromEntries(difficulties.map((row) => [row.achievementTabUIID, () => hasAchievement(row)])),
    });
    ConditionMgr.regViewFunByUiSettingId(UiId.TEAM_DUNGEON, this, this.load);
  }

  get activityInfo(): SeasonInfo {
    return this.record.vo;
  }

  get difficulty() {
    return TeamTowerDifficultyConfigLO.get(this.activityInfo.difficult);
  }

  /** What the team challenges next, or the player without one. */
  get level(): TowerLevel | undefined {
    const { difficult } = this.activityInfo;
    const { level } = this.team?.moduleInfo ?? {};
    const ofTeam = level === undefined ? undefined : levelAt(difficult, level);
    return ofTeam ?? levelAfter(difficult, this.passed(difficult));
  }

  /** The highest level that the player has passed. */
  passed(difficulty: number): number {
    return this.climber.passDungeons[difficulty] ?? 0;
  }

  serverPassed(difficulty: number): number {
    return this.record.servicePassDungeons[difficulty] ?? 0;
  }

  /** The highest level that all members have passed, or the player without a team. */
  get passedByAll(): number {
    const { moduleInfo } = this.team ?? {};
    if (!moduleInfo) return this.passed(this.activityInfo.difficult);
    const passes = Object.values(moduleInfo.levelMap ?? {});
    return passes.length > 0 ? Math.min(...passes) : 0;
  }

  /** Whether all levels of this season's difficulty are passed. */
  get isPass(): boolean {
    return !levelAt(this.activityInfo.difficult, this.passedByAll + 1);
  }

  get canCreateTeam(): boolean {
    return !!this.level && PlayerModule.ins.level >= this.level.levelLimit;
  }

  override whyNotCreate(): string | undefined {
    return this.canCreateTeam ? undefined : '等级不足，无法创建队伍';
  }

  /** Whether all members are as high as the level asks. */
  get canChallenge(): boolean {
    const members = this.team?.getMembers() ?? [];
    const limit = this.level?.levelLimit ?? 0;
    return members.length > 0 && members.every(({ player }) => player.level >= limit);
  }

  achievements(difficulty: number) {
    return achievementsOf(this.climber, difficulty);
  }

  serverRewards(difficulty: number) {
    return serverRewardsOf(this.record, difficulty);
  }

  tasks(isCaptain: boolean) {
    return tasksOf(this.climber, isCaptain);
  }

  override describe(team: TeamVo): string {
    const { level = 0 } = (team.moduleInfo as TowerTeamInfo | null | undefined) ?? {};
    return levelAt(this.activityInfo.difficult, level)?.name ?? '';
  }

  // What the server tells.

  /** The level is decided, and is shown now or after those before it. */
  onPushBattleResult(result: TowerResult): void {
    const level = TeamTowerConfigLO.get(result.configId);
    if (result.win && level) countVictory(this.climber, level, isSameId(result.captainId, PlayerModule.ins.id));
    const [report, ...later] = result.battleReports ?? [];
    if (report) {
      const difficultyName = TeamTowerDifficultyConfigLO.get(level?.difficulty ?? 0)?.name ?? '';
      const fight = { result, level, difficultyName, team: this.team?.copy(), length: later.length + 1, later };
      this.cutShort();
      this.series.push({
        report,
        aditionData: fight,
        onEnter: (param) => {
          this.shown = fight;
          param.isBackOut = !TeamDungeonScene.showing() || this.isOtherBattleSeen;
          if (!TeamDungeonScene.showing()) App.tips.toast(`队伍进入【${level?.name ?? ''}】副本`);
        },
        onOver: () => this.updateModel(TeamTowerMsg.CHANGE),
      });
    }
    this.updateModel(TeamTowerMsg.CHANGE);
  }

  /** When the captain ends the battle, it ends for the members who still watch it. */
  override onPlayFinish(): void {
    const { name } = BattleType.TEAM_TOWER;
    if (this.team?.isCaptain || !BattleRoomMgr.ins.isRunning(name)) return;
    this.cutShort();
    BattleRoomMgr.ins.finishBattle(name);
  }

  onPushActivityStart(season: SeasonInfo): void {
    this.record.vo = season;
    this.record.servicePassDungeons = {};
    beginSeason(this.climber);
    // The server has yet to say where the team stands in the new season.
    if (this.team) this.team.vo.moduleInfo = null;
    this.updateModel(TeamTowerMsg.CHANGE);
  }

  onPushServicePassPlayer(passed: TowerRecord['servicePassDungeons'] | null): void {
    this.record.servicePassDungeons = passed ?? {};
    this.updateModel(TeamTowerMsg.CHANGE);
  }

  onLevelsDrawn(
    list: 'passDraws' | 'serviceDraws',
    difficulty: number,
    levelIds: readonly number[],
    rewards: RewardRecord[],
  ): void {
    const drawn = this.climber[list];
    drawn[difficulty] = withIds(drawn[difficulty], ...levelIds).map(Number);
    this.showDrawn(rewards);
  }

  onTaskDrawn(id: number, rewards: RewardRecord[]): void {
    this.climber.taskDraws = withIds(this.climber.taskDraws, id).map(Number);
    this.showDrawn(rewards);
  }

  /** The login data may have had no season for a player who could not climb yet. */
  private load(): void {
    if (!this.difficulty) TeamTowerNetCmd.ins.info();
    void this.syncTeamInfo();
  }

  private get climber(): ClimberRecord {
    return this.record.playerInfo;
  }

  private get isOtherBattleSeen(): boolean {
    const { battleType } = BattleRoomMgr.ins.getCurrentScene() ?? {};
    return !!battleType && battleType !== BattleType.TEAM_TOWER.name;
  }

  /** Ends the shown battle with its present duel. */
  private cutShort(): void {
    if (this.shown) this.shown.later.length = 0;
  }

  private showDrawn(rewards: RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.updateModel(TeamTowerMsg.CHANGE);
  }
}
