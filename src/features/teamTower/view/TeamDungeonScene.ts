import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import type { NodeLike } from '#engine/scene/Component';
import { ChatType } from '#features/chat/records';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { TeamMsg } from '#features/team/TeamMsg';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { askToFightAlone } from '#features/team/teamActions';
import { TeamCreateNameWin } from '#features/team/view/TeamCreateNameWin';
import { TeamDungeonInviteChannelView } from '#features/team/view/TeamDungeonInviteChannelView';
import { App } from '#framework/App';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { TeamDungeonLineupScene } from '../lineup/view/TeamDungeonLineupScene';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerMsg } from '../TeamTowerMsg';
import { TeamTowerNetCmd } from '../TeamTowerNetCmd';
import { levelAt } from '../towerRules';
import { TeamDungeonSceneH } from './TeamDungeonScene.h';
import { openTowerRanking } from './TeamDungeonTeamRankView';
import { TeamDungeonTeamupWin } from './TeamDungeonTeamupWin';
import { TeamTowerAchievementWin } from './TeamTowerAchievementWin';
import { TeamTowerTaskWin } from './TeamTowerTaskWin';

/** The server keeps this key for the day: it must stay as it is. */
const LEAVING = 'TeamDungeonBackWin_POP';

/** The home of the team tower. While it is open, battles are watched at once. */
@component('TeamDungeonScene')
export class TeamDungeonScene extends TeamDungeonSceneH {
  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.addClick(this.startBtn, this.challenge);
    this.addClick(this.teamBtn, this.create);
    this.addClick(this.quitBtn, this.leave);
    this.addClick(this.inviteBtn, () => this.recruit(this.inviteBtn));
    this.addClick(this.lineupBtn, () => TeamDungeonLineupScene.openUI());
    this.addClick(this.teamListBtn, () => TeamDungeonTeamupWin.openUI());
    this.addClick(this.taskBtn, () => TeamTowerTaskWin.openUI());
    this.addClick(this.rewardBtn, () => TeamTowerAchievementWin.openUI());
    this.addClick(this.rankBtn, openTowerRanking);
    this.addClick(this.viewRewardBtn, this.openPrizes);
  }

  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, [TeamTowerMsg.CHANGE, TeamMsg.UPDATE_TEAM], this.draw);
  }

  override onShow(): void {
    BattleRoomMgr.ins.show(BattleType.TEAM_TOWER.name);
    this.playerSpine.showRole(PlayerModule.ins.vo.role);
    this.draw();
  }

  /** For guides: the button that challenges or, without a team, the one that makes a team. */
  getTeamBtn() {
    return TeamTowerModule.ins.team ? this.startBtn : this.teamBtn;
  }

  private draw(): void {
    const { team, difficulty, level, activityInfo } = TeamTowerModule.ins;
    this.difficultyNameTF.text = difficulty?.name ?? '';
    this.timerLabel.set(activityInfo.endTime);
    this.levelsView.show(level);
    this.lineupView.visible = this.startBtn.visible = this.inviteBtn.visible = !!team;
    this.playerSpine.visible = this.teamBtn.visible = !team;
    this.teamNameTF.text = team ? `${team.teamName}  队伍ID：${team.teamId}` : '无队伍';
    this.levelLimitTF.text = `(挑战等级：${level?.levelLimit ?? 0}级)`;
    this.lineupBtn.visible = !!team?.isCaptain;
    this.startBtn.gray = !team?.isCaptain;
    if (team) this.lineupView.show(() => this.recruit(this.inviteBtn));
  }

  /** Opens the rewards, those of the season's difficulty first. */
  private openPrizes(): void {
    CommonRankRewardWin.openUI([RankType.TEAM_TOWER], TeamTowerModule.ins.difficulty?.rankRewardTabUIID);
  }

  private challenge(): void {
    const { team, level } = TeamTowerModule.ins;
    const begin = () => TeamTowerNetCmd.ins.challenge();
    if (!team || !level) return;
    if (!team.isCaptain) App.tips.toast('您不是队长哦~');
    else if (team.getMembers().length <= 1)
      askToFightAlone('水寨守备森严，单枪匹马恐难取胜<br/>不妨先招几位同道', begin);
    else {
      const question = this.questionBefore();
      if (question) ConfirmWin.openTips(question, begin);
      else begin();
    }
  }

  /** Asked before a team fights a level again that all its members have passed. */
  private questionBefore(): string | undefined {
    const { activityInfo, team, level, passedByAll } = TeamTowerModule.ins;
    const reached = team?.moduleInfo?.level ?? 0;
    if (!reached || passedByAll < reached) return undefined;
    const next = levelAt(activityInfo.difficult, reached + 1);
    return next ? `${next.name}等级不足, 是否继续挑战${level?.name ?? ''}?` : '当前难度已通关, 是否继续挑战?';
  }

  private create(): void {
    const model = TeamTowerModule.ins;
    GuideTaskModel.ins.submitTask();
    TeamCreateNameWin.openUI(model, (name) => {
      const { level } = model;
      if (level) TeamTowerNetCmd.ins.createTeam(name, level.id);
    });
  }

  private recruit(target: NodeLike): void {
    void TipsMgr.show(target, TeamDungeonInviteChannelView, () => {
      const { team, level } = TeamTowerModule.ins;
      if (!team || !level) return undefined;
      return { type: ChatType.TEAM_TOWER, difficulty: level.difficulty, singleId: level.id, teamId: team.teamId };
    });
  }

  private leave(): void {
    const model = TeamTowerModule.ins;
    const close = () => this.closeSelf();
    if (!model.team) close();
    else {
      const { isCaptain } = model.team;
      // A captain's team ends with them.
      const quitting = isCaptain ? '解散队伍' : '退出队伍';
      NoRemindConfirmWin.openUIView(
        LEAVING,
        `只是离开此处，还是同时${quitting}？<br/>离开后仍留在队伍中`,
        close,
        false,
        () => {
          // The player may have become the captain meanwhile.
          if (model.team && model.team.isCaptain !== isCaptain) this.leave();
          else TeamNetCmd.ins.quitTeam(model, close);
        },
        { sure: '离开', cancel: quitting },
      );
    }
  }
}
