import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { BattleJumpConfigLO } from '#tables/battle/BattleJumpConfigLO';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, label, template, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleFailItem, type WayToGrow } from './BattleFailItem';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultScene } from './ResultScene';
import { ResultTemplate } from './ResultTemplate';

/** Below this height there is only space for the button of the statistics and the last line. */
const MOST_HEIGHT = 760;

const BattleFailTemplateH = bind(ResultTemplate, {
  rewardView: view(() => BattleRewardListView),
  contentBox: column(
    { w: 560, gap: 8, live: true },
    { comfortTF: label('胜败乃兵家常事，少侠不妨再行修炼', { color: Look.deepPaper }) },
  ),
  failItem: template(() => BattleFailItem),
});

/** The content of a defeat: its rewards, if any, and advice. */
@component('BattleFailTemplate')
export class BattleFailTemplate extends BattleFailTemplateH {
  private readonly items: BattleFailItem[] = [];

  override onInit(): void {
    super.onInit();
    this.viewBox.addChildLast(this.rewardView);
    this.viewBox.addChildLast(this.contentBox);
  }

  setData(config: BaseBattleResultConfig): void {
    const { jumpIds, jumpNum } = config.battleSettingLO ?? {};
    const ways = (jumpIds ?? [])
      .flatMap((id) => BattleJumpConfigLO.get(id) ?? [])
      .filter(({ openFun }) => openFun && isFunctionOpen(openFun.data))
      .slice(0, jumpNum);
    this.showResult(config, false);
    this.rewardView.onSetResult(config);
    UIUtil.simpleReuse(this.contentBox, this.items, this.failItem, ways);
    for (const [index, way] of ways.entries()) this.items[index]?.setData(way, () => this.go(way));
    this.fitBand();
    // More content of the battle leaves less space for advice.
    for (const item of this.items.slice(0, ways.length).reverse()) {
      if (this.bgImg.h <= MOST_HEIGHT) break;
      item.visible = false;
      this.fitBand();
    }
  }

  override fitBand(): void {
    this.contentBox.getComponent(Layout)?.updateLayout();
    super.fitBand();
  }

  private go(way: WayToGrow): void {
    const scene = UIUtil.findUIInScene(this.node);
    if (scene instanceof ResultScene) scene.closeSelf();
    way.openFun?.exe();
  }
}
