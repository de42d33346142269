import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import type { EquipmentVoData } from './EquipmentVoData';

export const ALL_QUALITIES = -1;

/** The best quality first, then by slot, then the highest level; equals as they came. */
export function sortList(souls: readonly EquipmentVoData[]): EquipmentVoData[] {
  // The values are read once for each soul, not for each comparison, as each is a look-up in a table.
  return souls
    .map((soul) => ({ soul, quality: soul.quality, slot: soul.TypeSortNum }))
    .sort((a, b) => b.quality - a.quality || a.slot - b.slot || b.soul.lv - a.soul.lv)
    .map(({ soul }) => soul);
}

/** The entries of a menu that narrows a list to one quality. */
export function getMenuQualityDatas(lowestQuality = 0): CommonMenuData[] {
  const qualities = EquipmentQualityConfigLO.getAll().filter(({ id }) => id >= lowestQuality);
  return [{ id: ALL_QUALITIES, name: '全部' }, ...qualities].map(
    ({ id, name }) => new CommonMenuData(name, undefined, id),
  );
}
