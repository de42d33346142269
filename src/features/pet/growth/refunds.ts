import { withoutNoise } from '#framework/core/numbers';
import { StringUtil } from '#framework/StringUtil';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import type { BaseSO } from '#model/reward/BaseSO';
import { CostSO } from '#model/reward/CostSO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { PetHelper } from '../model/PetHelper';
import type { PetVo } from '../model/PetVo';
import { levelRow } from '../model/petRows';
import { LAST_BASE_KEY } from '../model/petTypes';

const REFUND_COLOR = '#008635';
const ICON_SIZE = 40;

/** The markup of a thing's small picture. */
export function iconOf(thing: BaseSO | undefined): string {
  const picture = thing?.parser?.getShowImg(ICON_SIZE, ICON_SIZE);
  return picture ? `<img src='${picture}' width=${ICON_SIZE} height=${ICON_SIZE} align=center/>` : '';
}

export function releaseQuestion(pet: PetVo): string {
  const { RELEASE_MULTIPLE, SOUL_RELEASE_MULTIPLE } = PetValueConfigLO;
  const fragment = pet.baseLO?.baseRewards;
  const spent = PetHelper.ins.getNowLvCostAmount(pet) + (fragment?.amount ?? 0);
  const refunds = [refund(fragment, spent, RELEASE_MULTIPLE), ...soulRefund(pet, SOUL_RELEASE_MULTIPLE)];
  return `归隐侠客将返还：<br/>${refunds.join(' ')}<br/>确认是否归隐`;
}

export function resetQuestion(pet: PetVo): string {
  // The last level has no price of its own.
  const material = pet.currentLvConfig?.cost ?? levelRow(pet.quality, pet.level - 1)?.cost;
  const refunds = [refund(material, PetHelper.ins.getNowLvCostAmount(pet), 1), ...soulRefund(pet, 1)];
  const hasSoulPassives = Object.keys(pet.vo.buffVos ?? {}).some((key) => Number(key) > LAST_BASE_KEY);
  const loss = hasSoulPassives ? '侠魂悟出的被动将会遗忘<br/>' : '';
  return `重置侠客将返还：<br/>${refunds.join('<br/>')}<br/>${loss}并保留升星等级，确认是否重置？`;
}

/** The kind's price, and that of its soul level. */
export function resetCostOf(pet: PetVo): CostSO | undefined {
  const cost = CostSO.CreateSO(pet.baseLO?.resetCosts);
  if (cost) cost.amount += pet.soulLvConfig?.resetCosts?.amount ?? 0;
  return cost;
}

function soulRefund(pet: PetVo, share: number): string[] {
  if (!pet.isOpenSoul || pet.soulLevel <= 0) return [];
  return [refund(pet.soulLvConfig?.costs, PetHelper.ins.getNowSoulLvCostAmount(pet), share)];
}

/** Shares come from the tables in single precision. */
function refund(thing: BaseSO | undefined, spent: number, share: number): string {
  const amount = withoutNoise(spent * Number(share.toPrecision(6)));
  return iconOf(thing) + QualityTextUtil.appendColor(`x${amount}(${StringUtil.num2Per2(share)})`, REFUND_COLOR);
}
