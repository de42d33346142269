import { component } from '#engine/scene/ClassRegistry';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { StorageTab } from '#main/storage/StorageTab';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { ClaimState } from '#model/claim/ClaimState';
import { followOwned } from '#model/followOwned';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { openBoard, RichManModule } from '../RichManModule';
import { RichManMsg } from '../RichManMsg';
import { DICE_LOOK } from './diceLook';
import { RichManDareItem } from './RichManDareItem';

const RichManDareViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    lapList: list(() => RichManDareItem, { empty: '活动已结束' }),
  },
  { w: 640, h: 1000 },
);

/** What whole laps of the board earn. */
@component('RichManDareView')
export class RichManDareView extends RichManDareViewH {
  override regView(): void {
    super.regView();
    this.regViewFun(RichManModule.ins, RichManMsg.INFO_CHANGE, this.redraw);
    followOwned(this, this.redraw);
  }

  override onSelectShow(uiId: string): void {
    RichManModule.ins.askForBoards();
    super.onSelectShow(uiId);
    this.scrollToDue();
  }

  protected override redraw(): void {
    const parser = openBoard();
    this.banner.show({
      ...DICE_LOOK,
      title: '周游之礼',
      slogan: `已周游${parser?.curTurns ?? 0}圈`,
      bestReward: parser?.laps.rows.at(-1)?.chargeRewards?.item1st,
      endTime: parser?.endTime,
    });
    this.lapList.array = parser?.laps.rows.map((lap) => ({ parser, lap })) ?? [];
  }

  /** Scrolls to what can be claimed, else to what was claimed last. */
  private scrollToDue(): void {
    const laps = openBoard()?.laps;
    const states = laps?.rows.map((lap) => laps.stateOf(lap)) ?? [];
    const due = states.indexOf(ClaimState.CLAIMABLE);
    this.lapList.scrollTo(Math.max(0, due < 0 ? states.lastIndexOf(ClaimState.CLAIMED) : due));
  }
}

/** The tab has no activity of its own, and is there while the board is open. */
export class RichManDareTabBtn extends StorageTab {
  override isShow(): boolean {
    return !!openBoard();
  }
}
