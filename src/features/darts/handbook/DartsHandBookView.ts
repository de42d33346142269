import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, redDot, repeat, scroll } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsStateMgr } from '../DartsStateMgr';
import { followDarts } from '../view/actions';
import { DartsHandBookItem } from './DartsHandBookItem';
import type { DartsHandBookRewItem } from './DartsHandBookRewItem';

const DartsHandBookViewH = bind(CBaseView, {
  panel: scroll({}, { groupBox: repeat(() => DartsHandBookItem, { gap: 0 }) }),
  oneKeyBtn: button('一键强化', { w: 256, main: true }, { redImg: redDot({ x: 116, y: 32, visible: false }) }),
});

/** The handbook tab: every weapon of the game, by quality. */
@component('DartsHandBookView')
export class DartsHandBookView extends DartsHandBookViewH {
  /** Where the list stood when the cards were last told whether they are seen. */
  private checkedOffset: number | undefined;

  override regView(): void {
    followDarts(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.oneKeyBtn, () => DartsStateMgr.ins.oneKeyUpgradeHandler());
  }

  onUpdate(): void {
    this.updateView();
    this.panel.scrollToTop();
  }

  override lateUpdate(): void {
    const offset = this.panel.content?.y;
    if (!this.visible || offset === this.checkedOffset) return;
    this.checkedOffset = offset;
    for (const card of this.cards) {
      const { y } = this.panel.node.worldToLocal(card.node.localToWorld({ x: 0, y: 0 }));
      card.setInSight(Math.abs(y) < (this.panel.h + card.h) / 2);
    }
  }

  onHideView(): void {
    for (const card of this.cards) card.setInSight(false);
  }

  private get cards(): DartsHandBookRewItem[] {
    return this.groupBox.items.flatMap(({ handBookBox }) => handBookBox.items);
  }

  private updateView(): void {
    if (!this.visible) return;
    this.redImg.visible = DartsStateMgr.ins.oneKeyUpgradeRed();
    this.groupBox.show(DartsModule.ins.GetDartsQArr(), (group, quality) => group.setData(quality));
    this.panel.content?.getComponent(Layout)?.updateLayout();
    this.checkedOffset = undefined;
  }
}
