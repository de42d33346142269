import type { Listener } from '#framework/core/Listener';
import { lateModel } from '#model/lateModel';
import type { ConfigDict } from '#tables/core/ConfigDict';

interface GearDrops extends Listener {
  /** What the present chapter drops: weights by quality. */
  readonly equipChapterLo: { readonly qualityWeight?: ConfigDict<number> } | null | undefined;
  readonly equipChapterMaxQuality: number;
  /** Pieces that have dropped today. */
  readonly buildNum: number;
}

export const gearDrops = () => lateModel<GearDrops>('EquipModule');
