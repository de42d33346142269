import type { ScrollView } from '#engine/controls/ScrollView';

/** Brings a tab of a row into sight. */
export function scrollToTab(panel: ScrollView, index: number, count: number): void {
  panel.scrollToPercentHorizontal(index === count - 1 ? 1 : index / count);
}
