import { component } from '#engine/scene/ClassRegistry';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { serverName } from '#model/player/serverName';
import type { BaseRankData } from '../BaseRankData';
import { RankingModule } from '../RankingModule';
import { guildOf } from '../ranked';
import type { RankEntry } from '../records';
import { RankLine } from './RankLine';

/** A player or a guild below the podium. */
@component('RankingItem')
export class RankingItem extends RankLine {
  setData(entry: RankEntry, data: BaseRankData): void {
    const guild = guildOf(entry, data);
    const player = RankingModule.ins.getPlayerVo(entry);
    this.showRank(entry.rank, data.getValue(entry));
    const note = data.getPlayerNote(entry);
    if (guild) this.showGuild(guild);
    else if (note) this.showPlayer(player, '', note);
    else if (data.showsServers) this.showPlayer(player, '', serverName(player?.id));
    else this.showPlayer(player, BoundaryHelper.getTitlePath(player?.title));
  }
}
