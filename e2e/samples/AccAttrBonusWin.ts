import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const attrs = PlayValuesLO.getAll().map(({ id, isRate }, index) => ({
    type: id,
    value: isRate ? 0.01 * index : 1200 + index,
  }));
  AccAttrBonusWin.openUI(attrs.slice(0, 13), null, '宝石总加成');
};
