import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { BaseRankData } from '../BaseRankData';
import { guildOf, ownGuild } from '../ranked';
import { OWN_LINE, RankLine } from './RankLine';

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

  /** Larger than in the rows. */
  protected override showRank(rank: number | null | undefined, valueText: string): void {
    super.showRank(rank, valueText);
    this.rankTF.fontSize = rank && rank > 0 ? 48 : 32;
  }

  /** The place in the guilds' own list, which goes by power. */
  setMyCorps(rank?: number | null): void {
    const guild = ownGuild();
    this.showRank(rank, StringUtil.num2Wan(guild?.corpsFight ?? 0));
    this.showGuild(guild);
  }
}
