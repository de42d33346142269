import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import type { FavourLevel } from './ImmortalVoData';

export function privilegedDesc(ids: readonly number[] = []): string {
  const text = ids.flatMap((id) => PrivilegedSettingLO.get(id)?.desc ?? []).join('\n');
  return text && `增益：${text}`;
}

/** What a milestone brings, as markup: a line for each attribute, then the privileges. */
export function extraBuffAttrDesc(
  { subFixedValues = [], privilegedIds }: FavourLevel,
  nameColor: string,
  valueColor: string,
): string {
  const colored = (text: string | undefined, color: string) => `<color=${color}>${text}</color>`;
  const lines = subFixedValues.map((attr) => {
    const [name, value] = AttributeMgr.getAlterTrans(attr);
    return colored(`${name}:`, nameColor) + colored(value, valueColor);
  });
  return colored([...lines, privilegedDesc(privilegedIds)].filter(Boolean).join('\n'), nameColor);
}
