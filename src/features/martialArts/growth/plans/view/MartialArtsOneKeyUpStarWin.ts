import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followReconnection } from '#login/account/followReconnection';
import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title, view } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../../MartialArtsNetCmd';
import { MartialArtsOneKeyMgr } from '../../MartialArtsOneKeyMgr';
import { type PlanEntry, paramsOf, priceOfStars } from '../starPlans';
import { starUpFun } from '../starUpFun';
import { MartialArtsCulOnekeyUpstarItem } from './MartialArtsCulOnekeyUpstarItem';

const NOTHING_TO_RAISE = '暂无可升星的功法';

const MartialArtsOneKeyUpStarWinH = bind(CBaseWin, {
  titleTF: title('快速升星'),
  list: list(() => MartialArtsCulOnekeyUpstarItem, { h: 680, empty: NOTHING_TO_RAISE }),
  hintTF: label('', { color: Look.fadedInk }),
  costBox: view(() => CostList),
  onekeyBtn: button('快速升星', { main: true }),
});

/** Shows the plan that gives every low card one star, and sends it. */
@component('MartialArtsOneKeyUpStarWin')
export class MartialArtsOneKeyUpStarWin extends MartialArtsOneKeyUpStarWinH {
  private entries: readonly PlanEntry[] = [];
  private readonly excluded = new Set<number>();
  private isSpeed = true;

  override regView(): void {
    followReconnection(this, () => this.onRefresh(this.isSpeed));
  }

  override onShow(): void {
    this.addClick(this.onekeyBtn, this.starUp);
  }

  /** In the quick mode nothing of the plan can be changed. */
  override onRefresh(isSpeed = true): void {
    const plan = MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
    this.isSpeed = isSpeed;
    this.entries = plan.entries;
    this.excluded.clear();
    this.titleTF.text = this.onekeyBtn.text = isSpeed ? '快速升星' : '一键升星';
    this.hintTF.text = isSpeed ? '会为您保留若干3星功法' : '点击可选择材料功法';
    this.list.renderHandler = (item) => {
      const entry: PlanEntry = item.dataSource;
      const onTick = (isTicked: boolean) => this.include(entry, isTicked);
      item.setData(entry, plan, isSpeed ? undefined : { isTicked: !this.excluded.has(entry.id), onTick });
    };
    this.list.array = plan.entries;
    this.list.scrollTo(0);
    this.costBox.setCosts(priceOfStars(this.included));
  }

  private get included(): PlanEntry[] {
    return this.entries.filter(({ id }) => !this.excluded.has(id));
  }

  private include({ id }: PlanEntry, isIncluded: boolean): void {
    if (isIncluded) this.excluded.delete(id);
    else this.excluded.add(id);
    this.costBox.setCosts(priceOfStars(this.included));
  }

  @ClickInterval(500)
  private starUp(): void {
    const params = paramsOf(this.included);
    if (params.length === 0) {
      App.tips.toast(NOTHING_TO_RAISE);
      return;
    }
    MartialArtsNetCmd.ins.starUp(params, false, (result) => {
      MartialArtsOneKeyUpStarWin.closeUI();
      starUpFun(result);
    });
  }
}
