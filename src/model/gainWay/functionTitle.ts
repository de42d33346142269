import { UiSettingLO } from '#tables/main/UiSettingLO';

/** What players call the function. A tab's title holds its window's name as well. */
export function functionTitle(uiId: string): string {
  return UiSettingLO.get(uiId)?.title.replace('|', '·') || '未知';
}

/** What stands over its window, without the name of its tab. */
export function windowTitle(uiId: string): string {
  return UiSettingLO.get(uiId)?.title.split('|')[0] || '未知';
}
