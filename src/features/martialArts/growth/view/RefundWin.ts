import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { RewardCell } from '#model/cell/RewardCell';
import type { CostSOs } from '#model/reward/CostSOs';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { button, list, richText, title, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';

const CELL_PITCH = 126;
const WIDTH = 544;

const RefundWinH = bind(CBaseWin, {
  titleTF: title('', { w: 320 }),
  baseItem: view(() => MartialArtsBaseCell),
  descHtml: richText('', { w: WIDTH, align: 'center' }),
  rewList: list(() => RewardCell, { horizontal: true, grow: false, fill: false, gap: 16, pad: 8, w: WIDTH, h: 126 }),
  costBox: view(() => CostList),
  sureBtn: button('确定', { main: true }),
});

export interface Refund {
  title: string;
  /** Rich text. */
  text: string;
  rewards: readonly RewardRecord[];
  costs?: CostSOs | undefined;
  /** There is nothing to undo. */
  isBlank?: boolean;
  send(): void;
}

/** Base of the windows that undo one way of raising a card: what comes back, and what that costs. */
export abstract class RefundWin extends RefundWinH {
  #onlyId = 0;

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(onlyId: number): void {
    this.#onlyId = onlyId;
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    const { title, text, rewards, costs } = this.refundOf(card);
    this.titleTF.text = title;
    this.baseItem.setData(card);
    this.descHtml.text = text;
    this.costBox.visible = !!costs;
    this.costBox.setCosts(costs);
    fitView(this.node);
    this.rewList.w = Math.min(WIDTH, rewards.length * CELL_PITCH);
    this.rewList.array = rewards;
    this.rewList.scrollTo(0);
  }

  protected abstract refundOf(card: MartialArtsVoData): Refund;

  @ClickInterval(500)
  private confirm(): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(this.#onlyId);
    if (!card) return;
    const { isBlank, costs, send } = this.refundOf(card);
    if (isBlank) {
      App.tips.toast('没有可重置的');
    } else if (costs && !costs.isEnough(true)) {
      App.tips.toast('重置消耗不足');
    } else {
      send();
      this.closeSelf();
    }
  }
}
