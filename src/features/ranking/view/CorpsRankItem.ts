import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '../BaseRankData';
import { guildOf } from '../ranked';
import type { CorpsListEntry, RankEntry } from '../records';
import { RankLine } from './RankLine';

/** A guild below the podium. */
@component('CorpsRankItem')
export class CorpsRankItem extends RankLine {
  /** `rank` is for the entries of the guilds' own list, which have none. */
  setData(entry: RankEntry | CorpsListEntry, rank?: number | null, data?: BaseRankData | null): void {
    const guild = guildOf(entry, data);
    if (!guild) return;
    this.showRank(guild.rank ?? rank, guild.valueText);
    this.showGuild(guild);
  }
}
