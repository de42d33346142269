import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, title } from '#ui/layout/pieces';

const MartialArtsCultivateComposeResultWinH = bind(CBaseWin, {
  titleTF: title('合成成功'),
  rewardBox: rewardRow({ hasNames: true }),
  sureBtn: button('确定', { main: true }),
});

/** What was composed. */
@component('MartialArtsCultivateComposeResultWin')
export class MartialArtsCultivateComposeResultWin extends MartialArtsCultivateComposeResultWinH {
  private onSeen: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.closeSelf);
  }

  override onRefresh(rewards: readonly RewardRecord[], onSeen: () => void): void {
    this.rewardBox.array = rewards;
    this.onSeen = onSeen;
  }

  override onHide(): void {
    const { onSeen } = this;
    this.onSeen = undefined;
    onSeen?.();
  }
}
