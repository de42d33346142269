import { RewardModel } from '#model/reward/RewardModel';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standIn } from '../standIn';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standIn('MartialArtsEquipMgr', {
    equipStageCostLos: () => ItemConfigLO.getAll().slice(0, 14),
    equipStageCostParser: (code: number) => RewardModel.ins.getClientParser({ type: 'ITEM', code, amount: 1 }, true),
  });
  await TipsMgr.show(root, TipsType.MARTIAL_ARTS_EQUIP_STAGE_EXTRA_VIEW, () => {});
};
