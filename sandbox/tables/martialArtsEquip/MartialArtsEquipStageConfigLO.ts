import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipStageConfigLO } from '#tables/martialArts/MartialArtsEquipStageConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { equipItem, LAST_STAGE, numbered, upTo } from './equips';

const stages = GEAR_QUALITIES.flatMap(({ id: quality }) =>
  upTo(LAST_STAGE).map((stage) => ({
    quality,
    stage,
    rate: (105 - 5 * quality - 15 * stage) / 100,
    costItemList: equipItem('PAGE', quality * (stage + 2)),
    attrsAdd: stage % 2,
  })),
);

export default rows(MartialArtsEquipStageConfigLO, numbered(stages));
