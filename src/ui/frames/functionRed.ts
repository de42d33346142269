import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';

/** The key of a function's red point: its UI id, unless its row names another. */
export function redKeyOf(row: Pick<TableRow<typeof UiSettingLO>, 'id' | 'linkRedPointID'>): string {
  return row.linkRedPointID || row.id;
}

/** For the model behind a function: switches its red point. */
export function lightFunction(uiId: string, isLit: boolean): void {
  const row = UiSettingLO.get(uiId);
  if (row) RedPointMgr.ins.updateRedPoint(redKeyOf(row), isLit);
}
