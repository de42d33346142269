import { DamageRankData } from '#features/ranking/DamageRankData';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import type { CorpsRankEntry, RankEntry } from '#features/ranking/records';
import { memberCap } from '../guildRules';
import type { BossGuildEntry } from './records';

/** The guilds' damage, with how many they are and which boss they have come to. */
export class CorpsBossGuildRankData extends DamageRankData {
  constructor() {
    super(RankType.CORPS_BOSS_CORPS);
  }

  override getGuildNote(entry: CorpsRankEntry): string {
    const { memberSize, level, bossLv } = entry as BossGuildEntry;
    return `${memberSize}/${memberCap(level)}人·首领${bossLv}级`;
  }

  override getOwnNote(own?: RankEntry): string {
    return `我的公会：${own?.rank || UNRANKED}`;
  }
}
