import { component } from '#engine/scene/ClassRegistry';
import { TeamMsg } from '#features/team/TeamMsg';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { caption, medallion, ROUND_BUTTON } from '#main/buttons/pieces';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { TeamTowerValueConfigLO } from '#tables/teamTower/TeamTowerValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamDungeonScene } from './TeamDungeonScene';
import { TeamDungeonTeamupWin } from './TeamDungeonTeamupWin';

const MainTeamBubbleH = bind(
  CBaseView,
  {
    bubbleBox: box(
      { x: -48, y: 36, w: 200, h: 48 },
      {
        bubbleImg: image(LookPicture.card, { x: 0, y: 0, w: 200, h: 44, stretch: true }),
        tipsTF: label('', { x: 0, y: 0, w: 192, size: TypeSize.small }),
      },
    ),
    btn: box({ x: 56, y: -16, ...ROUND_BUTTON }, { iconImg: medallion('menu_water-fort'), btnTF: caption() }),
  },
  { w: 200, h: 112 },
);

/** The way to the team tower from the main scene. It tells of the player's team, and of invitations. */
@component('MainTeamBubble')
export class MainTeamBubble extends MainTeamBubbleH {
  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamMsg.UPDATE_TEAM, this.draw);
    followLevel(this, this.draw);
  }

  override onShow(): void {
    this.addClick(this.btn, this.open);
    this.addClick(this.bubbleBox, this.open);
    this.draw();
  }

  onSceneVisible(isVisible: boolean): void {
    if (isVisible) this.draw();
  }

  private draw(): void {
    const { team, inviteMap } = TeamTowerModule.ins;
    const condition = TeamTowerValueConfigLO.TEAM_ENTER_STATE_CONDITION;
    this.visible = ConditionMgr.checkCondition(condition) && MainUIMgr.ins.checkFun(UiId.TEAM_DUNGEON);
    this.tipsTF.text = inviteMap.length > 0 ? '少侠！速来救场！' : team ? '组队热聊中......' : '';
    this.bubbleBox.visible = !!this.tipsTF.text;
    this.btnTF.text = this.bubbleBox.visible ? '邀请组队' : '连环坞';
  }

  /** A player who is invited gets the list of teams, which asks about it. */
  private open(): void {
    TeamDungeonScene.openUI();
    if (TeamTowerModule.ins.inviteMap.length > 0) TeamDungeonTeamupWin.openUI();
  }
}
