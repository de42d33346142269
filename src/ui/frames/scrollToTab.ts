import type { ScrollView } from '#engine/controls/ScrollView';

/** Scrolls a tab of a row into view. */
export function scrollToTab(panel: ScrollView, index: number, count: number): void {
  panel.scrollToPercentHorizontal(index === count - 1 ? 1 : index / count);
}
