import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardCell } from '#model/cell/RewardCell';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { bind, prefabOf } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { ShakeComp } from '#ui/widgets/ShakeComp';
import { DartsNetCmd } from '../DartsNetCmd';
import { RevealScene } from '../result/RevealScene';
import { goOnHint } from '../result/ShadedScene';
import { MIDDLE } from '../view/pieces';
import { lotteryButtons } from './DartsLotteryBtn';

const DartsGetRewardSceneH = bind(RevealScene, {
  endBox: box(MIDDLE, { btnBox: lotteryButtons(MIDDLE), hintTF: goOnHint({ x: 0, y: -88 }) }),
});

/** What a draw has brought, and the buttons to draw again. */
@component('DartsGetRewardScene')
export class DartsGetRewardScene extends DartsGetRewardSceneH {
  private readonly cells: RewardCell[] = [];
  private parsers: BaseRewardParser[] = [];
  private shakeAnim: ShakeComp | undefined;

  override onInit(): void {
    super.onInit();
    this.shakeAnim = this.contentBox.addComponent(ShakeComp);
    // The player may have closed the scene before the reply is there.
    this.leftBtn.callBack = this.rightBtn.callBack = (rewards) => DartsGetRewardScene.openUI(rewards);
  }

  override onShow(): void {
    App.audio.playEffect('gongxihuode');
  }

  override onRefresh(rewards: readonly RewardRecord[]): void {
    this.recoverParsers();
    const parsers = RewardModel.ins.transformRewardsType(rewards) ?? [];
    this.parsers = parsers;
    UIUtil.simpleReuse(this.cellBox, this.cells, prefabOf(RewardCell), parsers, (cell: RewardCell) =>
      cell.setData(cell.dataSource),
    );
    const cells = this.cells.slice(0, parsers.length).map(({ node }) => node);
    this.reveal({ title: '恭喜获得', cells, rowHeight: 120, maxHeight: 856, shake: () => this.shake() });
    if (parsers.length === 0) this.timer.frameOnce(1, this, this.closeSelf);
  }

  override onHide(): void {
    this.recoverParsers();
  }

  /** The buttons come up under a finger that taps to see the rewards sooner, and must not pay for others. */
  protected override onEnd(): void {
    DartsNetCmd.ins.holdDraws();
  }

  private shake(): void {
    this.shakeAnim?.initBase();
    this.shakeAnim?.launch();
  }

  private recoverParsers(): void {
    for (const parser of this.parsers) App.pool.recover(parser);
    this.parsers = [];
  }
}
