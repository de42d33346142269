import type { ScrollView } from '#engine/controls/ScrollView';

export function scrollToTab(panel: ScrollView, index: number, count: number): void {
  panel.scrollToPercentHorizontal(index === count - 1 ? 1 : index / count);
}
