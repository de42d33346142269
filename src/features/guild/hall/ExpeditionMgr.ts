import type { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { FeatureEntries } from '#main/FeatureEntries';

declare module '#main/FeatureEntry' {
  interface Registries {
    /** What a building of the guild's scene, or an entry of its hub, has to say, by the UI id that it opens. */
    guildBuildings: ExpeditionMgr;
  }
}

export interface GuildBuilding {
  /** When left out, the building stands while its function is open. With `showTips` a toast says why it isn't. */
  isOpen?(showTips?: boolean): boolean;
  /** For a building that is open, but not at every hour: whether the player may go in. A toast says why not. */
  checkClick?(): boolean;
  /** Server milliseconds; 0 or less is none. */
  conditionTimer?(): number;
  /** The countdown's template; "$1" when left out. */
  conditionDescTimer?(): string;
  /** What the hub of activities says while it is closed and no time is known. */
  conditionDesc?(): string;
  /** The models whose changes may change the building; those of the guild's own model are always seen. */
  models?: readonly Listener[];
}

/** What the features of the guild know of their buildings, from the hook `guildBuildings` of their entry. */
@SingletonM
export class ExpeditionMgr {
  declare static readonly ins: ExpeditionMgr;
  private readonly buildings = new Map<string, GuildBuilding>();

  constructor() {
    FeatureEntries.run('guildBuildings', this);
  }

  reg(uiId: string, building: GuildBuilding): void {
    this.buildings.set(uiId, building);
  }

  get(uiId: string): GuildBuilding {
    return this.buildings.get(uiId) ?? {};
  }

  get models(): Listener[] {
    return [...this.buildings.values()].flatMap(({ models = [] }) => models);
  }

  isOpen(uiId: string, showTips = false): boolean {
    return this.get(uiId).isOpen?.(showTips) ?? MainUIMgr.ins.checkFun(uiId, showTips);
  }

  checkClick(uiId: string): boolean {
    return this.isOpen(uiId, true) && (this.get(uiId).checkClick?.() ?? true);
  }
}
