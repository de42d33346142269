// Offered to servers, data and hosts: nothing in the game calls it.

import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { TeamModuleRecords } from './TeamModuleRecords';
import type { TeamType } from './TeamType';

/** Records by the kind of team, for those who have no mode of their own. */
@SingletonM
export class TeamRecordMgr extends Listener {
  declare static readonly ins: TeamRecordMgr;
  private readonly recordMap = new Map<TeamType, TeamModuleRecords>();

  getMap(type: TeamType): TeamModuleRecords {
    const records = this.recordMap.get(type) ?? new TeamModuleRecords((change) => this.updateModel(change));
    this.recordMap.set(type, records);
    return records;
  }
}
