import { TeamMsg } from '#features/team/TeamMsg';
import type { TeamMember } from '#features/team/TeamVo';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { TowerArt, TowerLineupEntry } from '../records';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerNetCmd } from '../TeamTowerNetCmd';
import { canUp, deploymentOf, entriesOf, getSlot, isLineup, kindOf } from './lineupRules';

/** The martial arts that a team fights with. The captain chooses from those of all members; closing sends the choice. */
@SingletonM
export class TeamTowerLineupModel extends Listener {
  declare static readonly ins: TeamTowerLineupModel;
  static readonly CHANGE_LINEUP = 'CHANGE';

  /** The martial arts in the slots, in the order in which they were chosen. */
  entries: TowerLineupEntry[] = [];
  private fielded: Id = '';
  private arts: Readonly<Record<string, readonly TowerArt[]>> = {};
  private isChanged = false;
  private memberIds = '';

  get members(): TeamMember[] {
    return TeamTowerModule.ins.team?.getMembers() ?? [];
  }

  /** The member who takes the field: the captain, unless another one was chosen. */
  get currentPlayer(): TeamMember | undefined {
    const { team } = TeamTowerModule.ins;
    return team?.getMemberById(this.fielded) ?? team?.getCaptain();
  }

  open(): void {
    this.regViewFun(TeamTowerModule.ins, TeamMsg.UPDATE_TEAM, this.onTeamChange);
    this.entries = [];
    this.arts = {};
    this.load();
  }

  /** The reply may have been lost with the line. What was chosen since it came is kept. */
  askAgain(): void {
    if (!this.isKnown) this.load();
  }

  /** Sends nothing when nothing was changed, or when another member leads the team by now. */
  close(): void {
    this.unRegView();
    const { currentPlayer, isChanged } = this;
    this.isChanged = false;
    if (!isChanged || !currentPlayer || !TeamTowerModule.ins.team?.isCaptain) return;
    TeamTowerNetCmd.ins.netDeploy(deploymentOf(this.entries, currentPlayer.id), () => {});
  }

  getMartial(slot: number): TowerLineupEntry | undefined {
    return this.entries.find(({ index }) => index === slot);
  }

  /** A member's martial arts: those in the lineup first, then by their stars. */
  artsOf(playerId: Id, isMain: boolean): TowerArt[] {
    const rank = ({ id, star }: TowerArt) => (isLineup(this.entries, playerId, id) ? 1000 : 0) + star;
    const arts = (this.arts[`${playerId}`] ?? []).filter(({ baseId }) => (kindOf(baseId).slots[0] === 1) === isMain);
    return arts.sort((a, b) => rank(b) - rank(a));
  }

  toggle(playerId: Id, art: TowerArt): void {
    if (isLineup(this.entries, playerId, art.id)) {
      this.takeDown(playerId, art.id);
      return;
    }
    const slot = getSlot(this.entries, kindOf(art.baseId));
    const objection = canUp(this.entries, playerId, art.baseId);
    // The list shows by its crosses that all slots are taken.
    if (!slot) App.log.warn('没有空位了');
    else if (objection) App.tips.toast(objection);
    else this.change([...this.entries, { index: slot, playerId, battleMAInfo: art }]);
  }

  takeDown(playerId: Id, artId: Id): void {
    this.change(
      this.entries.filter((entry) => !isSameId(entry.playerId, playerId) || !isSameId(entry.battleMAInfo.id, artId)),
    );
  }

  /** Before the lineup has come, closing would send an empty one. */
  changeMember(playerId: Id): void {
    if (!this.isKnown) return;
    this.fielded = playerId;
    this.change(this.entries);
  }

  private get isKnown(): boolean {
    return Object.keys(this.arts).length > 0;
  }

  private change(entries: TowerLineupEntry[]): void {
    this.entries = entries;
    this.isChanged = true;
    this.updateModel(TeamTowerLineupModel.CHANGE_LINEUP);
  }

  private load(): void {
    this.memberIds = this.namesOfMembers;
    TeamTowerNetCmd.ins.netMartialArtsShow(({ teamTowerDeployInfoVo, playerMartialArts }) => {
      this.arts = playerMartialArts ?? {};
      // What the captain has begun to change goes on, without those who have left.
      if (this.isChanged) this.entries = this.entries.filter(({ playerId }) => this.arts[`${playerId}`]);
      else {
        this.entries = entriesOf(teamTowerDeployInfoVo);
        this.fielded = teamTowerDeployInfoVo.playerId;
      }
      this.updateModel(TeamTowerLineupModel.CHANGE_LINEUP);
    });
  }

  /** Members have come or gone, with their arts. */
  private onTeamChange(): void {
    if (TeamTowerModule.ins.team?.isCaptain && this.memberIds !== this.namesOfMembers) this.load();
  }

  private get namesOfMembers(): string {
    return this.members
      .map(({ id }) => id)
      .sort()
      .join();
  }
}
