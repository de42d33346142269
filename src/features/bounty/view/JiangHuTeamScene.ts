import { MonsterLineups } from '#battle/net/MonsterLineups';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import type { NodeLike } from '#engine/scene/Component';
import { ChatType } from '#features/chat/records';
import { TeamMsg } from '#features/team/TeamMsg';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { TeamType } from '#features/team/TeamType';
import { askToFightAlone } from '#features/team/teamActions';
import { TeamCreateNameWin } from '#features/team/view/TeamCreateNameWin';
import { TeamDungeonInviteChannelView } from '#features/team/view/TeamDungeonInviteChannelView';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RequestLock } from '#framework/requests/RequestLock';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { type Difficulty, difficultiesOf, isWithinReach, nameOf, orderOf } from '../bountyRules';
import { TeamDungeonModule } from '../TeamDungeonModule';
import { TeamDungeonMsg } from '../TeamDungeonMsg';
import { TeamDungeonNetCmd } from '../TeamDungeonNetCmd';
import { JiangHuOrderApplyWin } from './JiangHuOrderApplyWin';
import { JiangHuOrderAssistWin } from './JiangHuOrderAssistWin';
import { JiangHuOrderMainView } from './JiangHuOrderMainView';
import { JiangHuTeamSceneH } from './JiangHuTeamScene.h';

const SEATS = 3;

/** The team for a bounty, or the teams that the player may join. While it is open, battles are watched at once. */
@component('JiangHuTeamScene')
export class JiangHuTeamScene extends JiangHuTeamSceneH {
  /** The bounty whose menu and team list are shown. */
  private shownId = 0;
  /** Keeps taps back when the main button does something else than before, until the player can have seen that. */
  private readonly attackLock = new RequestLock();

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
  }

  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, [TeamDungeonMsg.CHANGE, TeamMsg.UPDATE_TEAM], this.draw);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.leaveScene);
    this.addClick(this.quitTeamBtn, this.quit);
    this.addClick(this.inviteBtn, () => this.recruit(this.inviteBtn));
    this.addClick(this.applyBtn, () => JiangHuOrderApplyWin.openUI());
    this.addClick(this.assistBtn, () => JiangHuOrderAssistWin.openUI());
    this.addClick(this.lineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.speedJoinBtn, this.joinAny);
    this.addClick(this.createTeamBtn, this.create);
    this.addClick(this.attackBtn, this.attack);
    BattleRoomMgr.ins.show(BattleType.TEAM_DUNGEON.name);
    TeamDungeonModule.ins.beginHunt();
    this.shownId = 0;
    this.draw();
  }

  getCreateTeamBtn() {
    return this.createTeamBtn;
  }

  /** For guides. A player without a team has to make one first. */
  getAttackBtn() {
    return TeamDungeonModule.ins.team ? this.attackBtn : this.createTeamBtn;
  }

  getAssistBtn() {
    return this.assistBtn;
  }

  private draw(): void {
    const model = TeamDungeonModule.ins;
    const { team, difficulty } = model;
    const isCaptain = !!team?.isCaptain;
    const deed = this.captionOfAttack();
    if (this.attackBtn.visible && this.attackBtn.text !== deed) this.attackLock.holdUntilSeen();
    this.attackBtn.text = deed;
    // The button comes up under the finger with which the player has just joined the team.
    if (team && !this.attackBtn.visible) TouchInput.ins.dropSecondTap();
    this.teamBox.visible = this.attackBtn.visible = !!team;
    this.listImg.visible = this.listBox.visible = this.teamListView.visible = !team;
    this.speedJoinBtn.visible = this.createTeamBtn.visible = !team;
    this.assistBtn.visible = isCaptain;
    this.nameTF.text = nameOf(difficulty);
    this.teamIdTF.text = `队伍ID：${team?.teamId ?? ''}`;
    this.teamIdTF.node.visible = !!team;
    this.quitTeamBtn.text = isCaptain ? '解散队伍' : '退出队伍';
    this.menuView.visible = !team || isCaptain;
    this.difficultyTF.text = team && !isCaptain ? `悬赏难度：${difficulty?.name ?? ''}` : '';
    if (difficulty) this.showDifficulty(difficulty);
    if (team) this.showTeam();
    // Without a team the hand was on another button.
    GuideMgr.ins.upDis();
  }

  private captionOfAttack(): string {
    const { team } = TeamDungeonModule.ins;
    if (!team?.isCaptain) return team?.getSelf()?.isReady ? '取消准备' : '准备';
    return team.isReadyed ? '前往挑战' : '提醒准备';
  }

  private showTeam(): void {
    const model = TeamDungeonModule.ins;
    const members = model.team?.getMembers() ?? [];
    // The captain stands first.
    members.sort((a, b) => Number(b.isCaptain) - Number(a.isCaptain));
    const seats = Array.from({ length: SEATS }, (_, place) => ({ member: members[place] }));
    this.seatBox.show(seats, (seat, { member }) => seat.show(model, member, () => this.recruit(seat)));
    this.rewardView.show(model.difficulty);
  }

  /** The menu offers what the whole team can do, so it changes with the members. A newcomer may lack the chosen one. */
  private showDifficulty(difficulty: Difficulty): void {
    const model = TeamDungeonModule.ins;
    const order = orderOf(difficulty);
    const open = (order ? difficultiesOf(order) : []).filter(
      (each) => each === difficulty || (isWithinReach(each, model.info) && model.isMemberHasDifficulty(each)),
    );
    this.menuView.setMenu(
      open.map((each) => new CommonMenuData(each.name, each, each.id)),
      ({ data }) => data && this.choose(data),
    );
    this.menuView.showKeySelect(difficulty.id);
    void this.showBoss(difficulty);
    if (model.team || this.shownId === difficulty.id) {
      if (model.team) this.shownId = 0;
      return;
    }
    this.shownId = difficulty.id;
    this.teamListView.onUpdate(model, { teamType: TeamType.TEAM_DUNGEON, dungeonId: difficulty.difflculty });
  }

  private async showBoss(difficulty: Difficulty): Promise<void> {
    const lineup = await MonsterLineups.ins.get(difficulty.monsterIds?.[0] ?? 0);
    if (!this.isValid || TeamDungeonModule.ins.difficulty !== difficulty) return;
    this.bossIconImg.skin = RoleSkinLO.get(lineup?.fighterModelInfo.modelId ?? 0)?.circleIcon ?? '';
  }

  private choose(difficulty: Difficulty): void {
    if (TeamDungeonModule.ins.team) TeamDungeonNetCmd.ins.netSwitchDifficulty(difficulty.difflculty);
    else TeamDungeonModule.ins.choose(difficulty);
  }

  private recruit(target: NodeLike): void {
    void TipsMgr.show(target, TeamDungeonInviteChannelView, () => {
      const { team, difficulty } = TeamDungeonModule.ins;
      if (!team || !difficulty) return undefined;
      const { difflculty, dungeonId } = difficulty;
      return { type: ChatType.TEAM_DUNGEON, difficulty: difflculty, singleId: dungeonId, teamId: team.teamId };
    });
  }

  private joinAny(): void {
    const { difficulty } = TeamDungeonModule.ins;
    if (!difficulty || !TeamDungeonModule.ins.canJoin()) return;
    TeamNetCmd.ins.joinAutoTeam({ teamType: TeamType.TEAM_DUNGEON, dungeonId: difficulty.difflculty });
  }

  private create(): void {
    const model = TeamDungeonModule.ins;
    if (!model.canJoin('挑战次数不足，无法创建队伍')) return;
    TeamCreateNameWin.openUI(model, (name) => {
      if (model.difficulty) TeamDungeonNetCmd.ins.createTeam(name, model.difficulty.id);
    });
  }

  private attack(): void {
    const model = TeamDungeonModule.ins;
    const { team } = model;
    if (this.attackLock.isLocked || !team || !model.canJoin() || !model.isMemberChallengeTimesEnough()) return;
    if (!team.isCaptain) {
      if (team.getSelf()?.isReady) TeamNetCmd.ins.netCancelReady(model.teamType);
      else TeamNetCmd.ins.netReady(model.teamType);
    } else if (!team.isReadyed) ConfirmWin.openTips('还有队员未准备，是否提醒？', remind);
    else if (team.getMembers().length > 1) TeamDungeonNetCmd.ins.challenge();
    else askToFightAlone('江洋大盗凶悍异常<br/>切记悬赏不可独食', () => TeamDungeonNetCmd.ins.challenge());
  }

  private quit(): void {
    const model = TeamDungeonModule.ins;
    if (!model.team) return;
    const { isCaptain } = model.team;
    ConfirmWin.openTips(isCaptain ? '确认解散队伍吗？' : '确认退出队伍吗？', async () => {
      // The player may have become the captain meanwhile, and the team would end with them.
      if (model.team?.isCaptain !== isCaptain) {
        this.quit();
        return;
      }
      // The others need not wait for this player's roll, which only a member can give up.
      if (model.rollFight) await TeamDungeonNetCmd.ins.netGiveupRoll.ask();
      TeamNetCmd.ins.quitTeam(model);
    });
  }

  /** Leaves the scene; without a team back to the wanted men, where the next one is chosen. */
  private leaveScene(): void {
    const model = TeamDungeonModule.ins;
    if (model.team) JiangHuOrderMainView.closeUI();
    else {
      model.switchToLatestChallenge();
      JiangHuOrderMainView.openUI();
    }
    this.closeSelf();
  }
}

function remind(): void {
  TeamNetCmd.ins.netNotifyMemberReady(TeamType.TEAM_DUNGEON, () => App.tips.toast('已通知队员准备成功'));
}
