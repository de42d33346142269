import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';

/** The key of a function's red point. It is the UI id, unless the function's row has another one. */
export function redKeyOf(row: Pick<TableRow<typeof UiSettingLO>, 'id' | 'linkRedPointID'>): string {
  return row.linkRedPointID || row.id;
}

/** Switches the red point of a function. Its model calls this. */
export function lightFunction(uiId: string, isLit: boolean): void {
  const row = UiSettingLO.get(uiId);
  if (row) RedPointMgr.ins.updateRedPoint(redKeyOf(row), isLit);
}
