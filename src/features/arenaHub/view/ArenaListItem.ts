import { component } from '#engine/scene/ClassRegistry';
import { showRedPointOf } from '#main/opening/showRedPointOf';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { ArenaListEntryVo } from '../ArenaListEntryVo';
import { ArenaListItemH } from './ArenaListItem.h';

/** One ladder: how the player stands and how long its season lasts, or what keeps it closed. */
@component('ArenaListItem')
export class ArenaListItem extends ArenaListItemH {
  place: ArenaListEntryVo | undefined;

  /** `onPhaseEnd`: the time that it counts down to has come. */
  setData(place: ArenaListEntryVo, onPhaseEnd: () => void): void {
    const entry = place.getModuleIns();
    const isShown = place.isShow();
    this.place = place;
    this.bgImg.skin = place.bgSkin;
    this.bgImg.gray = !isShown;
    this.titleTF.text = place.title;
    this.lockTF.text = isShown ? '' : place.getDesc();
    this.openBox.active = isShown;
    showRedPointOf(this.redPoint, isShown ? UiSettingLO.get(place.openUIID) : undefined);
    if (!entry || !isShown) return;
    const facts = place.getInfos();
    this.factsTF.text = facts.map(({ name, value }) => `${name}　${value}`).join('\n');
    this.timeTF.setTemplate(`${entry.getCountDownDesc?.() ?? '倒计时：'}$1`);
    this.timeTF.set(entry.getEndTime(), onPhaseEnd);
  }
}
