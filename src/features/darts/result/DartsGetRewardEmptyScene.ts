import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import type { DartsVo } from '../records';
import { DartsGetNewScene } from './DartsGetNewScene';

const PAUSE_MS = 500;

/** Shows nothing itself: it covers the screen while the weapons that were made are celebrated in turn. */
@component('DartsGetRewardEmptyScene')
export class DartsGetRewardEmptyScene extends bind(CBaseScene, {}) {
  override useSceneStack = false;
  private waiting: DartsVo[] = [];

  override onRefresh(rewards: readonly RewardRecord[]): void {
    App.audio.playEffect('gongxihuode');
    this.waiting = rewards
      .filter(({ type }) => type === RewardType.DARTS.name)
      .flatMap(({ contents }) => contents ?? []);
    this.showNext();
  }

  override onHide(): void {
    this.waiting = [];
  }

  private showNext(): void {
    const weapon = this.waiting.shift();
    if (weapon) DartsGetNewScene.openUI(weapon, () => this.goOn());
    else this.timer.frameOnce(1, this, this.closeSelf);
  }

  private goOn(): void {
    if (this.waiting.length > 0) this.timer.once(PAUSE_MS, this, this.showNext);
    else DartsGetRewardEmptyScene.closeUI();
  }
}
