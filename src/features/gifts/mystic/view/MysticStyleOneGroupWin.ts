import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { pageArrows, showArrows } from '../../view/pageArrows';
import type { MysticGiftGroup } from '../MysticGiftGroup';
import { MysticGiftModule } from '../MysticGiftModule';
import { MysticGiftMsg } from '../MysticGiftMsg';
import { MysticStyleOneWin } from './MysticStyleOneWin';

const MysticStyleOneGroupWinH = bind(CBaseWin, {
  titleTF: title('神秘礼包'),
  giftView: view(() => MysticStyleOneWin),
  ...pageArrows(),
});

/** The groups of mystic gifts that share a window, one at a time. */
@component('MysticStyleOneGroupWin')
export class MysticStyleOneGroupWin extends MysticStyleOneGroupWinH {
  private uiGroup = 0;
  /** The type of the packs that are shown. */
  private pack = '';

  /** With a type of packs, or with the UI id of an entry. */
  static override openUI(param?: unknown): void {
    const key = openSelector(param, '');
    const group = MysticGiftModule.ins.getGroupByPack(key) ?? MysticGiftModule.ins.getGroupByUIID(key);
    if (group) MysticStyleOneGroupWin.openOn(LayerType.UI_UP, group);
  }

  /** Among the pop-ups, for what has just been triggered. */
  static greet(group: MysticGiftGroup): void {
    RewardShowModule.Open(MysticStyleOneGroupWin, false, null, LayerType.UI_UP, group);
  }

  override regView(): void {
    this.regViewFun(MysticGiftModule.ins, Object.values(MysticGiftMsg), this.redraw);
    // Another pack may have come under the finger.
    this.regViewFun(MysticGiftModule.ins, MysticGiftMsg.EXPIRE_GIFT, () => TouchInput.ins.dropTapsUntilSeen());
  }

  override onShow(): void {
    this.addClick(this.leftBtn, () => this.turn(-1));
    this.addClick(this.rightBtn, () => this.turn(1));
  }

  override onRefresh({ uiGroup, pack }: MysticGiftGroup): void {
    this.uiGroup = uiGroup;
    this.pack = pack;
    this.redraw();
  }

  private redraw(): void {
    this.turn(0);
  }

  /** Turns the page, from the group that is shown; from the first when that has gone. */
  private turn(step: number): void {
    const groups = MysticGiftModule.ins.getGroups(this.uiGroup);
    const shown = groups.findIndex(({ pack }) => pack === this.pack);
    const index = Math.max(0, Math.min(shown + step, groups.length - 1));
    const group = groups[index];
    if (!group) {
      this.closeSelf();
      return;
    }
    this.pack = group.pack;
    this.giftView.setData(group);
    showArrows(this, index, groups.length);
    fitView(this.node);
  }
}
