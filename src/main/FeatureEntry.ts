import type { MainBtnReg } from './buttons/MainBtnReg';
import type { Standings } from './hubs/Standings';
import type { MenuEvents } from './menus/MenuEvents';
import type { OpenRegistry } from './opening/OpenUITable';
import type { MainWidgets } from './scene/MainWidgets';
import type { StorageBoxReg } from './storage/StorageBoxReg';
import type { MainSwiperTimeHelper } from './widgets/MainSwiperTimeHelper';

/**
 * The registries that features fill, by the name of their hook. A service with a registry of its own adds it here, and
 * calls `FeatureEntries.run('arenas', this)` when it is made:
 *     declare module '#main/FeatureEntry' { interface Registries { arenas: ArenaReg } }
 */
export interface Registries {
  /** Views by UI id. Two features can't register the same id. */
  opens: OpenRegistry;
  /** Views that are tabs of a storage box. */
  tabs: StorageBoxReg;
  /** Menu buttons that show, count down or click in a way of their own. */
  buttons: MainBtnReg;
  /** Cards of the swiper that belong to no activity. */
  cards: MainSwiperTimeHelper;
  /** Events after which the main screen checks again which functions are open. */
  menuEvents: MenuEvents;
  /** Lines under the buildings of the gameplay list. */
  standings: Standings;
  /** Views that stand on the main scene. */
  widgets: MainWidgets;
  /** Called whenever a touch ends, anywhere on the screen. */
  touches: Set<() => void>;
}

/** Registers views whose UI ids come from tables or models. Runs after all `opens`, by `order`, and may replace any. */
export interface OpenLoop {
  order: number;
  run(registry: OpenRegistry): void;
}

export type FeatureHooks = { [Hook in keyof Registries]?: (registry: Registries[Hook]) => void };

/** What a `*.contribution.ts` exports as `entry`. Each hook runs once, when the models have their login data. */
export interface FeatureEntry extends FeatureHooks {
  loops?: readonly OpenLoop[];
}
