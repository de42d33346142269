import { UiSettingLO } from '#tables/main/UiSettingLO';

/** The function's name for players. For a tab, this includes the name of its window. */
export function functionTitle(uiId: string): string {
  return UiSettingLO.get(uiId)?.title.replace('|', '·') || '未知';
}

/** The title of the function's window, without the name of a tab. */
export function windowTitle(uiId: string): string {
  return UiSettingLO.get(uiId)?.title.split('|')[0] || '未知';
}
