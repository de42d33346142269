// Offered to servers, data and hosts: nothing in the game calls it.

import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { TeamModuleRecords } from './TeamModuleRecords';
import type { TeamType } from './TeamType';

/** The records of each kind of team, for callers without the model of a mode. */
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
