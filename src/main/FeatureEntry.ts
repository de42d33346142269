import type { MainBtnReg } from './buttons/MainBtnReg';
import type { Standings } from './hubs/Standings';
import type { MenuEvents } from './menus/MenuEvents';
import type { OpenRegistry } from './opening/OpenUITable';
import type { MainWidgets } from './scene/MainWidgets';
import type { StorageBoxReg } from './storage/StorageBoxReg';
import type { MainSwiperTimeHelper } from './widgets/MainSwiperTimeHelper';

/**
 * The registries that features fill, by the name of their hook. A service with a registry of its own adds it, and
 * calls `FeatureEntries.run('arenas', this)` when it is made:
 *
 *     declare module '#main/FeatureEntry' { interface Registries { arenas: ArenaReg } }
 */
export interface Registries {
  /** Views by UI id. Two features can't have the same one. */
  opens: OpenRegistry;
  /** Views that are tabs of a storage box. */
  tabs: StorageBoxReg;
  /** Menu buttons that show, count down or click in a way of their own. */
  buttons: MainBtnReg;
  /** Cards of the swiper that are no activity. */
  cards: MainSwiperTimeHelper;
  /** Events after which the main screen looks again at what is open. */
  menuEvents: MenuEvents;
  /** Lines under the buildings of the gameplay list. */
  standings: Standings;
  /** Views that stand on the main scene. */
  widgets: MainWidgets;
  /** Called whenever a finger lifts, anywhere on the screen. */
  touches: Set<() => void>;
}

/** Views whose UI ids stand in tables or models. They come after all `opens`, by `order`, and may replace any. */
export interface OpenLoop {
  order: number;
  run(registry: OpenRegistry): void;
}

export type FeatureHooks = { [Hook in keyof Registries]?: (registry: Registries[Hook]) => void };

/** What a `*.contribution.ts` exports as `entry`. Each hook runs once, when the models have their login data. */
export interface FeatureEntry extends FeatureHooks {
  loops?: readonly OpenLoop[];
}
