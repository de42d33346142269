import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { LotterySelectFlipMode } from '../LotterySelectFlipMode';

const LONGEST_MS = { [LotterySelectFlipMode.normalFlip]: 1000, [LotterySelectFlipMode.oneKeyFlip]: 19_920 };

const LotterySelectFlipSceneH = bind(CBaseScene, { maskBox: box({ sidedAlign: 0 }) });

/** Invisible, it takes all taps while cards turn. It closes by itself if nobody else closes it. */
@component('LotterySelectFlipScene')
export class LotterySelectFlipScene extends LotterySelectFlipSceneH {
  override useSceneStack = false;
  override ignoreClose = true;

  static override openUI(mode: LotterySelectFlipMode): void {
    LotterySelectFlipScene.openOn(LayerType.UI, mode);
  }

  override onShow(): void {
    this.addClick(this.maskBox, () => App.tips.toast('正在翻牌，请稍等'));
  }

  override onRefresh(mode: LotterySelectFlipMode): void {
    this.timer.once(LONGEST_MS[mode], this, this.closeSelf);
  }
}
