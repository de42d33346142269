import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, button, column, label, list, repeat, title } from '#ui/layout/pieces';
import type { ChoiceReward, CustomGiftChoice } from '../CustomGiftChoice';
import type { CustomGiftData } from '../CustomGiftData';
import { CustomGiftParser } from '../CustomGiftParser';
import { CustomGiftChoiceSlot, type Slot } from './CustomGiftChoiceSlot';

const CustomGiftChoiceWinH = bind(CBaseWin, {
  titleTF: title('自选奖励'),
  contentBox: repeat(() => CustomGiftChoiceSlot, { flow: 'row', w: 560, h: 128, gap: 24 }),
  hintTF: label('', { fill: true, color: Look.fadedInk }),
  panel: backed(
    column(
      { w: 560, pad: [16, 8, 16, 8] },
      { rewardList: list(() => CustomGiftChoiceSlot, { grid: true, h: 264, gap: 16, pad: 12 }) },
    ),
    LookPicture.card,
  ),
  sureBtn: button('确定', { main: true }),
});

/** Where the player picks one reward of each group of a pack. Picks that are not saved are lost with it. */
@component('CustomGiftChoiceWin')
export class CustomGiftChoiceWin extends CustomGiftChoiceWinH {
  private packId = 0;
  /** The selected group, among those of the pack. */
  private place = 0;

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onRefresh(packId: number): void {
    this.packId = packId;
    this.addClick(this.sureBtn, this.save);
    this.onSelect(0);
  }

  override onClose(): void {
    this.pack?.clearChoice();
    // The window behind may have been drawn with the picks that are dropped now.
    CustomGiftParser.current?.upDateRed();
    ActivityModule.ins.notifyActivityMainChange();
  }

  private get pack(): CustomGiftData | undefined {
    return CustomGiftParser.current?.manager.getGift(this.packId);
  }

  private onSelect(place: number): void {
    this.place = place;
    this.redraw();
    this.rewardList.scrollTo(0);
  }

  private onSelectReward(reward: ChoiceReward): void {
    this.pack?.groups[this.place]?.choice(reward);
    this.redraw();
  }

  private redraw(): void {
    const groups = this.pack?.groups;
    const selected = groups?.[this.place];
    if (!selected) {
      this.closeSelf();
      return;
    }
    const slotOf = (group: CustomGiftChoice, place: number): Slot => ({
      reward: group.choiceLO?.reward,
      hasTips: group === selected,
      isSelected: group === selected,
      onTap: () => this.onSelect(place),
    });
    this.contentBox.show(groups, (slot, group, place) => slot.setData(slotOf(group, place)));
    this.hintTF.text = selected.choiceLO?.reward?.parser?.getName() ?? `为第${this.place + 1}格挑选一件`;
    this.rewardList.array = selected.getLos().map(
      (row): Slot => ({
        reward: row.reward,
        hasTips: false,
        isSelected: row.id === selected.choiceLO?.id,
        onTap: () => this.onSelectReward(row),
      }),
    );
  }

  /** Saves the picks. One that is made before the answer isn't saved with them, and stays. */
  private save(): void {
    const { pack } = this;
    const close = this.closer(() => `${pack?.getChoiceIds()}`);
    pack?.mgr.save(pack, close);
  }
}
