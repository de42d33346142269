import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { arrangeView, bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, label, list, row } from '#ui/layout/pieces';
import { LevelState } from '../LevelState';
import { FundLevelRewardItem, type LevelRowData } from './FundLevelRewardItem';
import { FREE_WIDTH, TRACK_WIDTH } from './FundLevelRewardItem.h';

/** How many levels stay in sight above the next one to reach. */
const LEVELS_ABOVE = 2;

const LevelTrackH = bind(
  CBaseView,
  {
    titleBox: backed(
      row(
        { fill: true, h: 40, gap: 8 },
        {
          titleOne: label('', { w: TRACK_WIDTH, color: Look.paper }),
          titleTwo: label('', { w: FREE_WIDTH, color: Look.paper }),
          titleThree: label('', { grow: true, color: '#fbe9b7' }),
        },
      ),
      LookPicture.plate,
    ),
    levelList: list(() => FundLevelRewardItem, { empty: '活动已结束' }),
  },
  { w: 560, h: 480, gap: 8 },
);

/** Levels from top to bottom under the titles of their three columns. The rows are as wide as it is. */
@component('LevelTrack')
export class LevelTrack extends LevelTrackH {
  private levels: LevelRowData[] = [];

  override onInit(): void {
    const { levelList } = this;
    levelList.sizeHandler = (rect) => {
      rect.width = levelList.w;
    };
    levelList.renderHandler = (item, index) => {
      item.w = levelList.w;
      arrangeView(item.node);
      this.fill(item, index);
    };
  }

  show(levels: LevelRowData[], [one = '', two = '', three = '']: readonly string[] = []): void {
    const isSameTrack = levels.length > 0 && levels.length === this.levels.length;
    this.levels = levels;
    this.titleOne.text = one;
    this.titleTwo.text = two;
    this.titleThree.text = three;
    if (!isSameTrack) {
      this.levelList.array = levels;
      return;
    }
    // Tasks count on all the time: the rows stay where they are, also under a finger.
    for (const index of levels.keys()) {
      const item = this.levelList.getCell(index)?.getComponent(FundLevelRewardItem);
      if (item) this.fill(item, index);
    }
  }

  scrollToTop(): void {
    this.levelList.scrollTo(0);
  }

  /** Scrolls to the next level to reach; to the top when all are reached. */
  scrollToNext(): void {
    const next = this.levels.findIndex(({ free }) => free.state === LevelState.UNREACHED);
    this.levelList.scrollTo(Math.max(0, next - LEVELS_ABOVE));
  }

  private fill(item: FundLevelRewardItem, index: number): void {
    const level = this.levels[index];
    if (level) item.setData(level);
  }
}
