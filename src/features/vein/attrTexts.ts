import { StringUtil } from '#framework/StringUtil';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';

export function valueText({ type, value }: AttrValue): string {
  return PlayValuesLO.get(type)?.isRate ? StringUtil.num2Per(value) : StringUtil.num2Wan(value);
}

/** "攻击+12". */
export function bonusText(attr: AttrValue, value = valueText(attr)): string {
  return `${PlayValuesLO.get(attr.type)?.proName ?? ''}+${value}`;
}
