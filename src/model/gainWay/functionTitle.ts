import { UiSettingLO } from '#tables/main/UiSettingLO';

/** What players call the function. A tab's title holds its window's name as well. */
export function functionTitle(uiId: string): string {
  return UiSettingLO.get(uiId)?.title.replace('|', '·') || '未知';
}
