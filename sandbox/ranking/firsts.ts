import { AchieveRankHelper } from '#features/firstAchieve/AchieveRankHelper';
import type { RankEntry, SubKey } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import { type Feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { personVo } from '../guild/personVo';
import { starOfAchievement } from '../tables/ranking/firstAchievements';
import { defineRanking, standingsOf } from './boards';

/** What `Firsts` has to know of the martial arts, and of the companions. */
export interface FirstsSource {
  rankType: string;
  module: number;
  /** The push of an achievement that has just been reached. */
  arrival: number;
  /** The player's cards of a kind. */
  cardsOf(player: Player, baseId: number): { star: number; level: number }[];
  /** The two fields of the owner's login data. */
  recordsOf(player: Player): { id: number; firstAchieveMap: Record<number, Id> }[];
  claimedOf(player: Player): Record<number, number[]>;
}

type FirstsRecord = ReturnType<FirstsSource['recordsOf']>[number];

const byStar = (a: { star: number; level: number }, b: typeof a) => b.star - a.star || b.level - a.level;

/** The cast has none of every fifth card, and no card at ten stars. */
const topStarOf = (sub: SubKey) => (Number(sub) % 5 === 0 ? 0 : 6 + (Number(sub) % 4));

/** The cast raises its cards as far as their stars allow. */
function levelOf({ playerVo, value }: RankEntry, own: { level: number } | undefined, player: Player): number {
  return playerVo?.id === player.id && own ? own.level : Math.min(playerVo?.level ?? 1, 10 * value);
}

/** The ranking of each card of one kind, and who was the first to raise it. */
export class Firsts {
  /** For the feature that answers: keeps the achievements up to date. */
  readonly upkeep: Pick<Feature<undefined>, 'stages' | 'hears'> = {
    stages: { veteran: (_state, player) => this.update(player) },
    // The leaders may have changed with a new day's login, and when a card has risen.
    hears: (_state, { what }, player) => {
      if (what === 'LOGIN' || what.includes('STAR')) this.update(player);
    },
  };

  private readonly newRecords = (): FirstsRecord[] => [];

  constructor(private readonly source: FirstsSource) {
    const best = (player: Player, sub: SubKey) => source.cardsOf(player, Number(sub)).sort(byStar)[0];
    defineRanking(source.rankType, {
      top: topStarOf,
      own: (player, sub) => best(player, sub)?.star ?? 0,
      subKeys: () => AchieveRankHelper.getLos(source.rankType).map(({ id }) => id),
      complete: (entry, sub, player) => ({ ...entry, addition: levelOf(entry, best(player, sub), player) }),
    });
  }

  achievers(player: Player, baseId: number) {
    return Object.entries(this.firstsOf(player, baseId)).map(([id, playerId]) => ({
      achievementId: Number(id),
      playerBaseVo: personVo(player.world, `${playerId}`) ?? refuse('查无此人'),
    }));
  }

  draw(player: Player, achievementId: number) {
    const row = AchieveRankHelper.getAchievement(this.source.rankType, achievementId);
    if (!row || !(achievementId in this.firstsOf(player, row.baseId))) return refuse('尚无人达成');
    const claimed = this.source.claimedOf(player);
    if (claimed[row.baseId]?.includes(achievementId)) refuse('奖励已经领取');
    claimed[row.baseId] = [...(claimed[row.baseId] ?? []), achievementId];
    return player.give(row.rewards);
  }

  /** Gives every open achievement to the leader who has reached it. All players have the same records. */
  private update(player: Player): void {
    const { rankType, module, arrival } = this.source;
    const { world } = player;
    const records = world.shared(this.newRecords);
    for (const { id: baseId } of AchieveRankHelper.getLos(rankType)) {
      const record = records.find(({ id }) => id === baseId) ?? { id: baseId, firstAchieveMap: {} };
      const [leader] = standingsOf(player, rankType, baseId).entries;
      const achievementIds = AchieveRankHelper.getLosByBaseId(rankType, baseId)
        .map(({ id }) => id)
        .filter((id) => !(id in record.firstAchieveMap) && starOfAchievement(id) <= (leader?.value ?? 0));
      const playerId = leader?.playerVo?.id;
      if (!playerId || achievementIds.length === 0) continue;
      if (!records.includes(record)) records.push(record);
      for (const id of achievementIds) record.firstAchieveMap[id] = playerId;
      for (const each of world.allPlayers()) each.push(module, arrival, { baseId, achievementIds, playerId });
    }
    for (const each of world.allPlayers()) {
      const known = this.source.recordsOf(each);
      known.push(...records.filter((record) => !known.includes(record)));
    }
  }

  private firstsOf(player: Player, baseId: number): Record<number, Id> {
    return this.source.recordsOf(player).find(({ id }) => id === baseId)?.firstAchieveMap ?? {};
  }
}
