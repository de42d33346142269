import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { strangersRole } from '#model/player/strangersRole';
import { RankingModuleIdx } from '#net/protocol/RankingModuleIdx';
import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';
import { RankingMgr } from './RankingMgr';
import { RankingMsg } from './RankingMsg';
import { RankingNetCmd } from './RankingNetCmd';
import type { RankEntry, RankedPlayer, RankPage, SubKey } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    RankingModule: RankingModule;
  }
}

const keyOf = (type: string, sub: SubKey) => (sub ? `${type}_${sub}` : type);

/** The pages of all rankings as they last came. */
@MVCRegister('RankingModule')
export class RankingModule extends BaseModule {
  declare static readonly ins: RankingModule;
  static override readonly moduleId = RankingModuleIdx.MODULE;
  static readonly ROBOT_NAME = '神秘人';

  /** The pages of each ranking, by their number, which begins at 1. */
  private readonly pages = new Map<string, (RankPage | undefined)[]>();
  private readonly askers = new Map<string, RankEntry | undefined>();
  private readonly sizes = new Map<string, number>();

  override onEnterGame(): void {
    RankingMgr.ins.reg();
    RankingMgr.ins.regRanks();
  }

  override onExitGame(): void {
    this.pages.clear();
    this.askers.clear();
  }

  /**
   * The callback gets nothing for a ranking without a row, and comes late when the request is refused at first. Stored
   * pages stay until they are replaced one by one: a player may be scrolling through them.
   */
  getRanking(type: string, page: number, callback?: ((page?: RankPage) => void) | null, sub?: SubKey): void {
    if (configOf(type)) RankingNetCmd.ins.getRankList(type, sub, page, callback);
    else callback?.();
  }

  getRankingPromise(type: string, page: number, sub?: SubKey): Promise<RankPage | undefined> {
    return new Promise((resolve) => this.getRanking(type, page, resolve, sub));
  }

  upRankList(content: RankPage | undefined, page: number, sub?: SubKey): void {
    if (!content) return;
    const key = keyOf(content.type, sub);
    const pages = this.pages.get(key) ?? [];
    pages[page] = content;
    for (const { playerVo } of content.list ?? []) {
      if (!playerVo) continue;
      playerVo.name ||= RankingModule.ROBOT_NAME;
      playerVo.roleId ||= strangersRole();
    }
    const asker = content.askerRankInfo ?? content.askerInfo;
    this.pages.set(key, pages);
    this.sizes.set(key, content.maxSize);
    this.askers.set(key, asker && asker.rank > 0 ? asker : undefined);
    this.updateModel(RankingMsg.UPDATE_RANKING_LIST, [content.type]);
  }

  /** The row's `limit` cuts each page, not their sum. */
  getRankingList(type: string, sub?: SubKey): RankEntry[] {
    const pages = this.pages.get(keyOf(type, sub));
    const config = pages && configOf(type);
    return config ? pages.flatMap((page) => page?.list?.slice(0, config.limit || undefined) ?? []) : [];
  }

  /** Fewer than `count` when a rank is missing. */
  getRankingTopX(type: string, count = 3, sub?: SubKey): RankEntry[] {
    return this.getRankingList(type, sub)
      .filter(({ rank }) => rank <= count)
      .slice(0, count);
  }

  /** Nothing while the player is not ranked. */
  getAskerInfo(type: string, sub?: SubKey): RankEntry | undefined {
    return this.askers.get(keyOf(type, sub));
  }

  /** The key is the rank type, followed by "_" and the sub key if there is one. */
  rankMaxSize(key: string): number {
    return this.sizes.get(key) ?? 0;
  }

  /** Whether the server has entries beyond the stored pages. */
  hasMore(type: string, sub?: SubKey): boolean {
    const key = keyOf(type, sub);
    const stored = this.pages.get(key)?.reduce((sum, page) => sum + (page?.list?.length ?? 0), 0) ?? 0;
    return stored < this.rankMaxSize(key);
  }

  /** The player who stands for an entry; a guild without its chief stands for itself. */
  getPlayerVo(entry: RankEntry | undefined): (Partial<RankedPlayer> & { name: string }) | undefined {
    const player = entry?.leaderInfo ?? entry?.playerVo;
    if (player || !entry || !('name' in entry) || !entry.name) return player;
    return { ...entry, name: String(entry.name) };
  }

  clearRanking(type: string, sub?: SubKey): void {
    this.pages.get(keyOf(type, sub))?.splice(0);
  }
}

function configOf(type: string) {
  const config = RankingConfigLO.get(type);
  if (!config) App.log.error(`没有配置排行榜${type}`);
  return config;
}
