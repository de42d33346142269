import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyChapterView } from './EvilValleyChapterView';
import { EvilValleyDifficultyView } from './EvilValleyDifficultyView';

/** The evil valley: the map of a chapter, and the list of all chapters. */
@component('EvilValleyScene')
export class EvilValleyScene extends TabbedScene {
  private readonly chapterTab = new TabData(UiId.EVILVALLEY_CHAPTER, EvilValleyChapterView, []);
  private readonly tabs = [this.chapterTab, new TabData(UiId.EVILVALLEY_DIFF, EvilValleyDifficultyView)];

  /** A tab by its UI id, or "3_12": the chapter and one of its blocks. What is not open gives way to the latest chapter. */
  override onRefresh(param?: unknown): void {
    const selector = openSelector(param, '');
    const tab = this.tabs.findIndex(({ uiId }) => uiId === selector);
    this.chapterTab.viewAddtionData = placeIn(selector);
    this.comView.setData(this.tabs, Math.max(0, tab));
  }
}

function placeIn(selector: string): [chapterId: number, blockId: number] {
  const { ins } = EvilValleyModule;
  const [chapterId, blockId] = selector.split('_').map(Number);
  const asked = ins.getChapter(chapterId ?? 0);
  if (!asked?.isUnlock()) return [ins.getRecentChapter()?.id ?? 0, 0];
  const block = asked.getBlockById(blockId ?? 0);
  return [asked.id, block?.unlock ? block.id : 0];
}
