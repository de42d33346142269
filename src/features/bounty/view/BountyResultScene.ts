import { BattleFailTemplate } from '#battle/view/results/view/BattleFailTemplate';
import { BattleWinTemplate } from '#battle/view/results/view/BattleWinTemplate';
import { ResultScene } from '#battle/view/results/view/ResultScene';
import { component } from '#engine/scene/ClassRegistry';
import { TeamHeads } from '#features/team/view/TeamHeads';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { orderOf } from '../bountyRules';
import type { BountyFight } from '../TeamDungeonModule';

const PLACE = { x: 0, y: 48 };

const BountyResultSceneH = bind(ResultScene, {
  winView: view(() => BattleWinTemplate, PLACE),
  failView: view(() => BattleFailTemplate, PLACE),
  headsView: view(() => TeamHeads),
});

/** The end of a hunt, with those who took part. */
@component('BountyResultScene')
export class BountyResultScene extends BountyResultSceneH {
  override onRefresh(): void {
    const { config } = this;
    if (!config) return;
    const fight = config.aditionData as BountyFight | undefined;
    const template = config.isWin ? this.winView : this.failView;
    this.winView.visible = config.isWin;
    this.failView.visible = !config.isWin;
    template.viewBox.addChildAt(this.headsView.node, 0);
    const { difficulty } = fight ?? {};
    const order = difficulty && orderOf(difficulty);
    this.headsView.show(fight?.team, order ? `${order.name}: ${difficulty.name}` : '');
    template.setData(config);
  }
}
