import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { FeatureEntries } from '#main/FeatureEntries';
import type { BaseRankData } from './BaseRankData';
import type { BaseRankRewardData } from './reward/BaseRankRewardData';

declare module '#main/FeatureEntry' {
  interface Registries {
    /** How the views read a ranking. */
    ranks: RankRegistry<BaseRankData>;
    /** What the places of a ranking earn. */
    rankRewards: RankRegistry<BaseRankRewardData>;
  }
}

/** Objects by their ranking's key. */
export class RankRegistry<Data extends { readonly rankType: string }> extends Map<string, Data> {
  reg(...members: Data[]): void {
    for (const member of members) {
      if (this.has(member.rankType)) throw new Error(`RankingMgr: ${member.rankType} is registered twice`);
      this.set(member.rankType, member);
    }
  }
}

/** The rank data and reward data of all features. They are made once and outlive a reconnection, as windows do. */
@SingletonM
export class RankingMgr extends Listener {
  declare static readonly ins: RankingMgr;

  private ranks: RankRegistry<BaseRankData> | undefined;
  private rewards: RankRegistry<BaseRankRewardData> | undefined;

  /** The reward data read their tables at every entry into the game. */
  reg(): void {
    if (!this.rewards) {
      this.rewards = new RankRegistry();
      FeatureEntries.run('rankRewards', this.rewards);
    }
    for (const data of this.rewards.values()) data.onInject();
  }

  regRanks(): void {
    if (this.ranks) return;
    this.ranks = new RankRegistry();
    FeatureEntries.run('ranks', this.ranks);
  }

  /** The reward data; with a class, only if it is of that class. */
  getData(key: string): BaseRankRewardData | undefined;
  getData<Data>(key: string, cls: abstract new (...args: never[]) => Data): Data | undefined;
  getData(key: string, cls?: abstract new (...args: never[]) => unknown): unknown {
    const data = this.rewards?.get(key);
    return !cls || data instanceof cls ? data : undefined;
  }

  getRankData(key: string): BaseRankData | undefined {
    return this.ranks?.get(key);
  }

  getRankDatas(keys: readonly string[]): BaseRankData[] {
    return keys.flatMap((key) => this.getRankData(key) ?? []);
  }
}
