import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, repeat, stack, tabs, title } from '#ui/layout/pieces';
import { TabItem } from '#ui/widgets/tabs/TabItem';
import type { EvilValleyChapterVoData } from '../EvilValleyChapterVoData';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleySweepListItem } from './EvilValleySweepListItem';
import { EvilValleyTargetBlockItem } from './EvilValleyTargetBlockItem';

const PAGES = ['扫荡', '目标'];
const HEIGHT = 704;

const EvilValleySweepTabItemH = bind(
  TabItem,
  { captionTF: label('难度', { x: 0, y: 18, size: TypeSize.small, color: Look.fadedInk }) },
  { w: 132, h: 80 },
);

/** A chapter, by its short name. */
@component('EvilValleySweepTabItem')
class EvilValleySweepTabItem extends EvilValleySweepTabItemH {
  override onInit(): void {
    this.titleTF.y = -12;
  }
}

const EvilValleySweepWinH = bind(CBaseWin, {
  titleTF: title('百凶谷'),
  pageTabs: tabs(PAGES),
  chapterBox: repeat(() => EvilValleySweepTabItem, { flow: 'row', w: 560, h: 80, gap: 8, justify: 'start' }),
  listBox: stack(
    { w: 560, h: HEIGHT },
    {
      sweepList: list(() => EvilValleySweepListItem, { w: 560, h: HEIGHT }),
      targetList: list(() => EvilValleyTargetBlockItem, { w: 560, h: HEIGHT }),
    },
  ),
  hintTF: label('关卡星数越高，扫荡奖励越丰富', { color: Look.fadedInk }),
});

/** The blocks that can be swept, and those whose stars are still to be won. */
@component('EvilValleySweepWin')
export class EvilValleySweepWin extends EvilValleySweepWinH {
  private chapterId = 0;

  override regView(): void {
    const { EVILVALLEY_SWEEP, CHALLENGE_FINISH } = EvilValleyMsg;
    this.regViewFun(EvilValleyModule.ins, [EVILVALLEY_SWEEP, CHALLENGE_FINISH], this.draw);
    followReconnection(this, this.draw);
  }

  override onShow(): void {
    this.pageTabs.selectHandler = () => this.select(0);
    this.pageTabs.selectIndex = 0;
    this.select(0);
  }

  private get isTargets(): boolean {
    return this.pageTabs.selectIndex === 1;
  }

  /** The chapters that can be fought in; for targets those with stars left, if any has. */
  private get chapters(): readonly EvilValleyChapterVoData[] {
    const all = EvilValleyModule.ins.getChapterList();
    if (!this.isTargets) return all.filter((chapter) => chapter.isPrevPass());
    const unfinished = all.filter((chapter) => !chapter.isFullStar);
    return unfinished.length > 0 ? unfinished : all;
  }

  private select(chapterId: number): void {
    this.chapterId = chapterId;
    this.draw();
    this.sweepList.scrollTo(0);
    this.targetList.scrollTo(0);
  }

  private draw(): void {
    const { chapters, isTargets } = this;
    const selected = chapters.find(({ id }) => id === this.chapterId) ?? chapters[0];
    this.chapterId = selected?.id ?? 0;
    this.chapterBox.show(chapters, (tab, chapter) => {
      tab.showTab(chapter.shortName, chapter === selected);
      tab.setTap(() => this.select(chapter.id));
    });
    const blocks = selected?.blocks ?? [];
    const unfinished = blocks.filter(({ complete }) => !complete);
    this.sweepList.visible = this.hintTF.visible = !isTargets;
    this.targetList.visible = isTargets;
    if (isTargets) this.targetList.array = unfinished.length > 0 ? unfinished : blocks;
    else this.sweepList.array = blocks;
  }
}
