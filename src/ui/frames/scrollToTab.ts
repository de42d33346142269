import type { ScrollView } from '#engine/controls/ScrollView';

/** Brings a tab of a row into sight. */
export function scrollToTab(panel: ScrollView, index: number, count: number): void {
  if ((panel.content?.w ?? 0) <= panel.w) panel.scrollToLeft();
  else panel.scrollToPercentHorizontal(index === count - 1 ? 1 : index / count);
}
