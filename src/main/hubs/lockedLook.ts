import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { label } from '#ui/layout/pieces';
import type { UiSetting } from '../opening/UiSettings';

export function captionColor(isOpen: boolean): string {
  return isOpen ? '#EBE6C6' : '#A6A6A6';
}

/** The line under a closed entrance that says what will open it. */
export function lockLabel(place: Place) {
  return label('', { w: 176, size: TypeSize.small, ...ON_PICTURE, ...place });
}

export function lockText(row: UiSetting | undefined): string {
  const condition = ConditionSettingLO.get(row?.conditionID ?? '');
  return condition?.pop || condition?.desc || '';
}
