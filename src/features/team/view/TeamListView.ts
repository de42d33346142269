import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, editBox, list, row } from '#ui/layout/pieces';
import type { TeamQuery } from '../records';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamMsg } from '../TeamMsg';
import { TeamNetCmd } from '../TeamNetCmd';
import type { TeamVo } from '../TeamVo';
import { askAboutInvitations } from '../teamActions';
import { TeamRow } from './TeamRow';

const SMALL = { h: 72, size: TypeSize.normal };

const TeamListViewH = bind(
  CBaseView,
  {
    searchBox: row(
      { gap: 8 },
      {
        searchInput: editBox('队伍ID或名称', { w: 328, maxLength: 14 }),
        searchBtn: button('搜索', { ...SMALL, w: 112 }),
        refreshBtn: button('刷新', { ...SMALL, w: 104 }),
      },
    ),
    teamList: list(() => TeamRow, { empty: '暂无队伍' }),
  },
  { w: 560, h: 800 },
);

/** The teams that look for members. Invitations to the player are asked about here, too. */
@component('TeamListView')
export class TeamListView extends TeamListViewH {
  private mode!: TeamBaseModule;
  private query!: TeamQuery;
  /** Counts the requests: only the latest reply is shown. */
  private turn = 0;
  /** What was found stays until all teams are listed again. */
  private isSearch = false;
  private hasAsked = false;

  override onInit(): void {
    this.addClick(this.searchBtn, this.search);
    this.addClick(this.refreshBtn, this.refresh);
    this.searchInput.node.on(ControlEvent.EDITING_RETURN, this, this.search);
    this.searchInput.node.on(ControlEvent.TEXT_CHANGED, this, this.onTyped);
  }

  /** The list may have been lost with the line. */
  override regView(): void {
    followReconnection(this, () => this.teamList.array.length === 0 && void this.load());
  }

  onUpdate(mode: TeamBaseModule, query: TeamQuery = { teamType: mode.teamType }): void {
    this.mode = mode;
    this.query = query;
    this.regViewFun(mode, TeamMsg.UPDATE_TEAM, this.onTeamChange);
    void this.load();
    // Asks once for each opening, however often another list is chosen.
    if (!this.hasAsked) askAboutInvitations(mode);
    this.hasAsked = true;
  }

  override onHide(): void {
    this.hasAsked = false;
    // All teams are listed when it opens again.
    this.clearInput();
  }

  /** A mode may show the player's own team in place of the list, which then asks for nothing. */
  private onTeamChange(): void {
    if (!this.visible) return;
    if (this.isSearch) this.teamList.reload();
    else void this.load();
  }

  private load(): Promise<boolean> {
    this.isSearch = false;
    return this.show(TeamNetCmd.ins.getTeamList(this.query));
  }

  private onTyped(): void {
    if (this.isSearch && !this.searchInput.text) void this.load();
  }

  private clearInput(): void {
    this.isSearch = false;
    this.searchInput.text = '';
  }

  private async refresh(): Promise<void> {
    this.clearInput();
    if (await this.load()) App.tips.toast('刷新成功');
  }

  private search(): void {
    const { text } = this.searchInput;
    if (!text) {
      App.tips.toast('请输入队伍ID或名称');
      return;
    }
    this.isSearch = true;
    void this.show(
      TeamNetCmd.ins.searchTeam(this.mode, text).then((found) => found && (found.team ? [found.team] : [])),
    );
  }

  private async show(coming: Promise<TeamVo[] | undefined>): Promise<boolean> {
    const turn = ++this.turn;
    const teams = await coming;
    if (!teams || !this.isValid || turn !== this.turn) return false;
    this.teamList.array = teams;
    return true;
  }
}
