import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { button, label, repeat, row, scroll, title } from '#ui/layout/pieces';
import type { ElixirCounts } from '../records';
import { VeinModule } from '../VeinModule';
import { VeinTextItem } from '../view/VeinTextItem';

const VeinComposeConfirmWinH = bind(CBaseWin, {
  titleTF: title(),
  descTF: label('是否合成当前列表中的所有丹药？'),
  panel: scroll({ h: 200 }, { resultList: repeat(() => VeinTextItem, { gap: 8 }) }),
  btnBox: row({ gap: 48 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
});

const MAX_LIST_HEIGHT = 400;

type Answer = 'SURE' | 'CANCEL';

/** Lists what composing everything would make, and asks. */
@component('VeinComposeConfirmWin')
export class VeinComposeConfirmWin extends VeinComposeConfirmWinH {
  private onAnswer: ((answer: Answer) => void) | undefined;

  override onRefresh(products: ElixirCounts, onAnswer: (answer: Answer) => void, heading = '提示'): void {
    this.onAnswer = onAnswer;
    this.titleTF.text = heading;
    this.resultList.show(Object.entries(products), (line, [id, count]) =>
      line.setData(`【${VeinModule.ins.veinItemById(Number(id))?.reward.parser?.getName() ?? ''}】x${count}`),
    );
    fitScroll(this.node, this.panel, MAX_LIST_HEIGHT);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, () => this.answer('SURE'));
    this.addClick(this.cancelBtn, () => this.answer('CANCEL'));
  }

  private answer(answer: Answer): void {
    this.onAnswer?.(answer);
    this.onAnswer = undefined;
    this.closeSelf();
  }
}
