import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { equipItem } from './equips';

export default rows(
  MartialArtsEquipQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name }) => ({
    id,
    // The screens add the "品" themselves.
    colorName: name.slice(0, 1),
    kIcon: `img_ypz_${id + 1}`,
    detailIcon: `img_pz_${id}`,
    costEquips: { [id]: id < 3 ? 1 : 2 },
    costItemList: equipItem('ESSENCE', id),
  })),
);
