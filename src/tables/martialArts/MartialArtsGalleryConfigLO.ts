import { Int, Lang, Rewards, table } from '../core/table';

/** The tiers that the handbook's experience reaches, rising. */
export const MartialArtsGalleryConfigLO = table('MartialArtsGalleryConfigLO', {
  id: Int,
  exp: Int,
  name: Lang,
  rewards: Rewards,
});
