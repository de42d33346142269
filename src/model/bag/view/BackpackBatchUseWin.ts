import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { RewardCell } from '../../cell/RewardCell';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { BagModule } from '../BagModule';
import { BagMsg } from '../BagMsg';
import { BACKPACK_GRID } from './backpackGrid';

export interface BatchOptions {
  title: string;
  desc: string;
  subTitle: string;
}

type Answer = (isWanted: boolean) => void;

const USUAL: BatchOptions = { title: '批量使用', desc: '将使用以下全部道具', subTitle: '使用预览' };
const PER_ROW = 4;
const ROW_STEP = 134;
/** Space above the first line and below the last. */
const ENDS = 24;
const MOST_ROWS = 4;

const BackpackBatchUseWinH = bind(CBaseWin, {
  titleTF: title(''),
  descTF: label('', { wrap: true, color: Look.fadedInk }),
  subTitleTF: label('', { size: 28 }),
  itemList: list(() => RewardCell, { ...BACKPACK_GRID, h: ROW_STEP }),
  useBtn: button('确定', { main: true }),
});

/** Shows what a batch uses up, and waits for the player's decision. */
@component('BackpackBatchUseWin')
export class BackpackBatchUseWin extends BackpackBatchUseWinH {
  private parsers: readonly BaseRewardParser[] = [];
  private answer: Answer | null = null;

  /**
   * True when the player presses the button. The window stays open until the caller closes it, so that the caller can
   * ask again if the request fails. False when the window was closed.
   */
  static override openUI(parsers: readonly BaseRewardParser[], options?: BatchOptions): Promise<boolean> {
    if (parsers.length === 0) {
      App.tips.toast('没有可使用的道具');
      return Promise.resolve(false);
    }
    return new Promise((resolve) => {
      super.openUI(parsers, resolve, options);
    });
  }

  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.closeIfSpent);
  }

  override onShow(): void {
    this.addClick(this.useBtn, () => this.give(true));
  }

  override onRefresh(parsers: readonly BaseRewardParser[], answer: Answer, options: BatchOptions = USUAL): void {
    this.parsers = parsers;
    this.answer = answer;
    this.titleTF.text = options.title;
    this.descTF.text = options.desc;
    this.subTitleTF.text = options.subTitle;
    this.itemList.h = Math.min(Math.ceil(parsers.length / PER_ROW), MOST_ROWS) * ROW_STEP + ENDS;
    fitView(this.node);
    this.itemList.array = parsers;
    this.itemList.scrollToTop(null);
  }

  override onHide(): void {
    this.itemList.array = this.parsers = [];
    this.give(false);
  }

  /** Closes the window when its items are gone. The request may have succeeded though its reply was lost. */
  private closeIfSpent(): void {
    if (this.parsers.some((parser) => !parser.checkCost())) this.closeSelf();
  }

  private give(isWanted: boolean): void {
    const { answer } = this;
    this.answer = null;
    answer?.(isWanted);
  }
}
