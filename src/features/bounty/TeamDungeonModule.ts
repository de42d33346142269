import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BattleSeries } from '#battle/view/room/BattleSeries';
import { TeamBaseModule } from '#features/team/TeamBaseModule';
import { TeamType } from '#features/team/TeamType';
import type { TeamVo } from '#features/team/TeamVo';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { TeamDungeonModuleIdx } from '#net/protocol/TeamDungeonModuleIdx';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import {
  countWin,
  type Difficulty,
  difficultyOfTeam,
  type Hunter,
  helpsLeft,
  isExhausted,
  isWithinReach,
  nameOf,
  nextAfter,
  orderOf,
  renew,
} from './bountyRules';
import type { BountyRecord, BountyResult, BountyTeamInfo } from './records';
import { TeamDungeonMsg } from './TeamDungeonMsg';
import { TeamDungeonNetCmd } from './TeamDungeonNetCmd';
import { TeamDungeonRollMgr } from './TeamDungeonRollMgr';
import { BountyResultScene } from './view/BountyResultScene';
import { JiangHuReadyWin } from './view/JiangHuReadyWin';
import { JiangHuTeamScene } from './view/JiangHuTeamScene';

declare module '#framework/modules/Modules' {
  interface Modules {
    TeamDungeonModule: TeamDungeonModule;
  }
}

const MONDAY = 1;

/** A battle, and the team as it was then. */
export interface BountyFight {
  readonly result: BountyResult;
  readonly difficulty: Difficulty | undefined;
  readonly team: TeamVo | undefined;
  /** Whether the player has closed its result. */
  isSeen: boolean;
}

/** Wanted men, whom teams hunt together. */
@MVCRegister('TeamDungeonModule')
export class TeamDungeonModule extends TeamBaseModule<BountyTeamInfo> {
  declare static readonly ins: TeamDungeonModule;
  static override readonly moduleId = TeamDungeonModuleIdx.MODULE;

  /** Absent before the function is open. */
  info: BountyRecord | undefined;
  /** The last battle, for as long as its extra reward has not been rolled for. */
  rollFight: BountyFight | undefined;
  private readonly series = new BattleSeries();
  private chosenId = 0;
  /** Since the team's scene was opened. After a battle and a farewell to the team, the next bounty is chosen. */
  private hasFought = false;
  private hasLeft = false;

  constructor() {
    super(TeamType.TEAM_DUNGEON);
  }

  override onInit(): void {
    this.rollFight = undefined;
    TeamDungeonRollMgr.ins.stop();
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.JIANGHU_ORDER, [this], {
      [UiId.JIANGHU_ORDER]: () => this.remainChallengeTimes > 0,
      [UiId.JIANGHU_ORDER_APPLY]: () => this.applyMap.length > 0,
    });
    ConditionMgr.regViewFunByUiSettingId(UiId.JIANGHU_ORDER, this, this.load);
  }

  override onInfoReset(time: number): void {
    if (!this.info || !MainUIMgr.ins.checkFun(UiId.JIANGHU_ORDER)) return;
    const isMonday = new Date(time).getDay() === MONDAY;
    for (const record of [this.info, ...this.memberRecords]) renew(record, isMonday);
    this.updateModel(TeamDungeonMsg.CHANGE);
  }

  get remainChallengeTimes(): number {
    return Math.max(0, this.info?.battleTimes ?? 0);
  }

  get remainHelpTimes(): number {
    return this.info ? helpsLeft(this.info) : 0;
  }

  get hunter(): Hunter {
    return { level: PlayerModule.ins.level, record: this.info };
  }

  /** The team's; without a team the one that the player looks at. */
  get difficulty(): Difficulty | undefined {
    return (
      difficultyOfTeam(this.team?.moduleInfo) ??
      TeamDungeonDifficultyConfigLO.get(this.chosenId) ??
      TeamDungeonDifficultyConfigLO.getDefault()
    );
  }

  /** The list of bounties has been left: the next visit begins with the first. */
  forgetChoice(): void {
    this.chosenId = 0;
  }

  choose(difficulty: Difficulty): void {
    if (this.chosenId === difficulty.id) return;
    this.chosenId = difficulty.id;
    this.updateModel(TeamDungeonMsg.CHANGE);
  }

  /** Says so when no attempts are left. */
  override canJoin(text = '挑战次数不足'): boolean {
    const canFight = this.remainChallengeTimes + this.remainHelpTimes > 0;
    if (!canFight) App.tips.toast(text);
    return canFight;
  }

  override describe(team: TeamVo): string {
    return nameOf(difficultyOfTeam(team.moduleInfo as BountyTeamInfo));
  }

  /** Names the first other member who can't fight. */
  isMemberChallengeTimesEnough(): boolean {
    const records = Object.entries(this.team?.moduleInfo?.playerInfoVoMap ?? {});
    const [tired] = records.find(([id, record]) => !isSameId(id, PlayerModule.ins.id) && isExhausted(record)) ?? [];
    if (tired === undefined) return records.length > 0;
    App.tips.toast(`【${this.team?.getMemberById(tired)?.name ?? '队员'}】挑战次数不足`);
    return false;
  }

  /** Whether all members have passed what comes before it. */
  isMemberHasDifficulty(difficulty: Difficulty): boolean {
    return !this.team || this.memberRecords.every((record) => isWithinReach(difficulty, record));
  }

  /** Called when the team's scene opens. */
  beginHunt(): void {
    this.hasFought = this.hasLeft = false;
  }

  /** Called when the team's scene closes. */
  switchToLatestChallenge(): void {
    const next = this.hasFought && this.hasLeft && this.difficulty && nextAfter(this.difficulty, this.hunter);
    if (next) this.choose(next);
  }

  // What the server tells.

  onInfo(info: BountyRecord): void {
    this.info = info;
    this.updateModel(TeamDungeonMsg.CHANGE);
  }

  /** The battle is over on the server, and is shown now. */
  onPushBattleResult(result: BountyResult): void {
    const { info, team } = this;
    // The result may name the bounty in place of the difficulty, so the team's own record goes first.
    const difficulty = difficultyOfTeam(team?.moduleInfo) ?? TeamDungeonDifficultyConfigLO.get(result.teamDungeonId);
    const fight: BountyFight = { result, difficulty, team: team?.copy(), isSeen: false };
    this.hasFought = true;
    // A roll for the battle before, if it has not begun yet, is dropped.
    this.rollFight = undefined;
    TeamDungeonRollMgr.ins.stop();
    for (const window of [BountyResultScene, JiangHuReadyWin]) window.closeUI();
    this.rollFight = result.extraDropRewards?.length ? fight : undefined;
    if (result.win)
      for (const each of info ? [info, ...this.memberRecords] : this.memberRecords)
        countWin(each, difficulty?.id ?? result.teamDungeonId);
    this.cancelReadyState();
    this.series.push({
      report: result.battleReport,
      aditionData: fight,
      onEnter: (param) => {
        param.isBackOut = !JiangHuTeamScene.showing();
        const order = difficulty && orderOf(difficulty);
        if (param.isBackOut && order) App.tips.toast(`进入悬赏：${order.name}`);
      },
      onOver: () => this.onSeen(fight),
    });
    this.updateModel(TeamDungeonMsg.CHANGE);
  }

  override onPushNotifyMemberReady(): void {
    if (this.team && !this.team.isCaptain) JiangHuReadyWin.openUI();
  }

  /** When the captain has seen the battle to its end, the replays of the other members end, too. */
  override onPlayFinish(): void {
    const { name } = BattleType.TEAM_DUNGEON;
    if (this.team?.isCaptain || BountyResultScene.showing() || !BattleRoomMgr.ins.isRunning(name)) return;
    App.tips.toast('战斗已结束...');
    BattleRoomMgr.ins.finishBattle(name);
  }

  protected override onTeamChange(): void {
    const { team, difficulty } = this;
    if (team && difficulty) this.chosenId = difficulty.id;
  }

  protected override onMemberLeft(id: Id): void {
    // A member who left without attempts must not keep the others from fighting.
    delete this.team?.moduleInfo?.playerInfoVoMap?.[`${id}`];
    TeamDungeonRollMgr.ins.checkEnd();
  }

  protected override onTeamLost(): void {
    this.hasLeft = true;
    this.rollFight = undefined;
    this.series.clear();
    TeamDungeonRollMgr.ins.stop();
  }

  private get memberRecords(): BountyRecord[] {
    return Object.values(this.team?.moduleInfo?.playerInfoVoMap ?? {});
  }

  private onSeen(fight: BountyFight): void {
    fight.isSeen = true;
    if (fight === this.rollFight) TeamDungeonRollMgr.ins.onBattleEnd();
    this.updateModel(TeamDungeonMsg.CHANGE);
  }

  private load(): void {
    void this.syncTeamInfo();
    TeamDungeonNetCmd.ins.info();
  }
}
