import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { BaseRankData } from '../BaseRankData';
import { guildOf, ownGuild } from '../ranked';
import { OWN_LINE, RankLine } from './RankLine';
import { RankColumn } from './RankLine.h';

/** The place of the player's guild. */
@component('CorpsRankSelfBar')
export class CorpsRankSelfBar extends RankLine {
  override onInit(): void {
    this.bgImg.skin = OWN_LINE;
  }

  setCommonData(data: BaseRankData): void {
    const own = data.getMyRank();
    const guild = ownGuild();
    this.showRank(own?.rank, data.getValue(own));
    this.showGuild(guild && { ...guild, note: data.getOwnNote(own) ?? guildOf(own, data)?.note });
  }

  /** The rank is larger than in the rows. */
  protected override showRank(rank: number | null | undefined, valueText: string): void {
    super.showRank(rank, valueText);
    const isRanked = !!rank && rank > 0;
    this.rankTF.fontSize = isRanked ? 48 : 32;
    // The words need all the room between the border and the flag.
    this.rankTF.x = isRanked ? RankColumn.rank : RankColumn.rank + 10;
  }

  /** The place in the guilds' own list, which goes by power. */
  setMyCorps(rank?: number | null): void {
    const guild = ownGuild();
    this.showRank(rank, StringUtil.num2Wan(guild?.corpsFight ?? 0));
    this.showGuild(guild);
  }
}
