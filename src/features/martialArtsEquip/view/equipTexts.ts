import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { StringUtil } from '#framework/StringUtil';
import type { AttrValue } from '#model/attribute/AttrValue';
import { QualityUtil } from '#model/quality/QualityUtil';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { EquipKind } from '../model/EquipKind';

/** The colours of a bonus that counts, and of one that doesn't yet. */
export const ACTIVE_COLOR = '#2D9323';
export const INACTIVE_COLOR = '#6F6F6F';

/** The shares that a card gains of its own attributes, as rich text; empty without any. */
export function rateText(rates: readonly AttrValue[] | undefined, color: string): string {
  const parts = (rates ?? []).flatMap(({ type, value }) => {
    const row = PlayValuesLO.get(type);
    if (!row && PlatformInfo.isDebug) App.log.warn(`${type}找不到PlayValuesLO表`);
    return row ? `${row.proName}加成<color=${color}>${StringUtil.num2Per(value)}</color>` : [];
  });
  return parts.length > 0 ? `当前功法的${parts.join(',')}` : '';
}

/** Shows the name in the colours of its quality. */
export function showName(label: Label, { name, quality }: Pick<EquipKind, 'name' | 'quality'>): void {
  label.text = name;
  label.fontColor = QualityUtil.getQuailtyColor(quality);
  label.stroke = 2;
  label.strokeColor = QualityUtil.getQuailtyStrokeColor(quality);
}
