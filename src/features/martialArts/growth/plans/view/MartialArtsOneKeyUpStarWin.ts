import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/ClickInterval';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../../MartialArtsNetCmd';
import { MartialArtsOneKeyMgr } from '../../MartialArtsOneKeyMgr';
import { showRaisedCards } from '../showRaisedCards';
import { type PlanEntry, paramsOf } from '../starPlans';
import { MartialArtsCulOnekeyUpstarItem } from './MartialArtsCulOnekeyUpstarItem';

const NOTHING_TO_RAISE = '暂无可升星的功法';

const MartialArtsOneKeyUpStarWinH = bind(CBaseWin, {
  titleTF: title('快速升星'),
  list: list(() => MartialArtsCulOnekeyUpstarItem, { h: 680, empty: NOTHING_TO_RAISE }),
  hintTF: label('', { color: Look.fadedInk }),
  onekeyBtn: button('快速升星', { main: true }),
});

/** Shows the plan that gives every low card one star, and sends it. */
@component('MartialArtsOneKeyUpStarWin')
export class MartialArtsOneKeyUpStarWin extends MartialArtsOneKeyUpStarWinH {
  private entries: readonly PlanEntry[] = [];
  private readonly excluded = new Set<number>();

  override onShow(): void {
    this.addClick(this.onekeyBtn, this.starUp);
  }

  /** In the quick mode nothing of the plan can be changed. */
  override onRefresh(isSpeed = true): void {
    const plan = MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
    this.entries = plan.entries;
    this.excluded.clear();
    this.titleTF.text = this.onekeyBtn.text = isSpeed ? '快速升星' : '一键升星';
    this.hintTF.text = isSpeed ? '会为您保留若干3星功法' : '点击可选择材料功法';
    this.list.renderHandler = (item: MartialArtsCulOnekeyUpstarItem) =>
      item.show(item.dataSource, plan, isSpeed ? undefined : this.excluded);
    this.list.array = plan.entries;
    this.list.scrollTo(0);
  }

  @ClickInterval(500)
  private starUp(): void {
    const params = paramsOf(this.entries.filter(({ id }) => !this.excluded.has(id)));
    if (params.length === 0) {
      App.tips.toast(NOTHING_TO_RAISE);
      return;
    }
    MartialArtsNetCmd.ins.starUp(params, false, (result) => {
      MartialArtsOneKeyUpStarWin.closeUI();
      showRaisedCards(result);
    });
  }
}
