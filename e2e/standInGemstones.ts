import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { standIn } from './standIn';

/** Some gemstones of the player, and what they can become. */
export function standInGemstones(): void {
  const names = ['赤焰石', '玄冰石', '青木石'];
  const icons = ['gem_attack', 'gem_hp', 'gem_defend'];
  standIn('GemstoneModule', {
    gemstoneVoToOnlyId: (id: number) => ({
      gemstoneType: GemstoneConfigLO.get(id)?.type ?? '',
      level: id + 1,
      name: names[id - 1],
      iconImg: icons[id - 1],
      residueCount: id * 4,
    }),
  });
  standIn('GemstoneCompsiteMgr', {
    transformGemstoneTypeLos: () => GemstoneConfigLO.getAll(),
    doubleAttrGemstoneCosts: () => [1, 2, 3],
  });
}
