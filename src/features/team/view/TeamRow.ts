import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import { TeamModule } from '../TeamModule';
import { TeamRecordType } from '../TeamModuleRecords';
import type { TeamVo } from '../TeamVo';
import { joinTeam } from '../teamActions';

const SMALL = { size: TypeSize.small, color: Look.fadedInk } as const;
const DOT_MS = 500;

const TeamRowH = bind(PlayerRow, {
  // The text has the whole width below the button.
  placeTF: label('', { ...SMALL, x: -144, y: -44, w: 408, align: 'left' }),
  memberNumTF: label('', { x: 104, y: 36, w: 56 }),
  applyBtn: button('申请', { x: 200, y: 14, w: 128, h: 72 }),
  isApplyTF: label('', { x: 200, y: 14, w: 128, color: Look.jade }),
});

/** A team that the player may join, with the head of its captain. */
@component('TeamRow')
export class TeamRow extends TeamRowH {
  declare dataSource: TeamVo;
  private dots = 0;

  override onShow(): void {
    this.addClick(this.applyBtn, () => {
      const mode = TeamModule.ins.get(this.dataSource.vo.teamType);
      if (mode?.canJoin()) joinTeam(mode, this.dataSource.teamId);
    });
  }

  setData(team: TeamVo): void {
    const { teamId, teamName } = team;
    const captain = team.getCaptain();
    const members = team.getMembers();
    const mode = TeamModule.ins.get(team.vo.teamType);
    if (captain) this.showPlayer(captain.player);
    this.nameTF.text = teamName;
    this.fightTF.text = `${captain?.name ?? ''} ${StringUtil.num2Wan(captain?.player.score ?? 0)}`;
    this.placeTF.text = [`ID:${teamId}`, PlayerModule.ins.serverName(captain?.id, '$1'), mode?.describe(team)].join(
      ' ',
    );
    this.memberNumTF.text = `${members.length}/3`;
    this.applyBtn.text = mode?.joinTexts.apply ?? '';
    this.showState(
      mode?.team?.teamId === teamId,
      !!mode?.recordMap.has(TeamRecordType.APPLY, teamId),
      mode?.joinTexts.applied,
    );
  }

  private showState(isMember: boolean, isApplied: boolean, appliedText = ''): void {
    this.timer.clear(this, this.addDot);
    this.applyBtn.visible = !isMember && !isApplied;
    this.isApplyTF.text = isMember ? '已在队伍' : isApplied ? appliedText : '';
    if (isMember || !isApplied || appliedText) return;
    this.addDot();
    this.timer.loop(DOT_MS, this, this.addDot);
  }

  private addDot(): void {
    this.isApplyTF.text = `申请中${'.'.repeat(this.dots++ % 3)}`;
  }
}
