import { component } from '#engine/scene/ClassRegistry';
import { showRedPointOf } from '#main/opening/showRedPointOf';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { ArenaPlace } from '../ArenaPlace';
import { ArenaListItemH } from './ArenaListItem.h';

/** One ladder: how the player stands and how long its season lasts, or what keeps it closed. */
@component('ArenaListItem')
export class ArenaListItem extends ArenaListItemH {
  place: ArenaPlace | undefined;

  /** `onPhaseEnd`: the time that it counts down to has come. */
  setData(place: ArenaPlace, onPhaseEnd: () => void): void {
    const { entry, isShown } = place;
    this.place = place;
    this.bgImg.skin = place.picture;
    this.bgImg.gray = !isShown;
    this.titleTF.text = place.title;
    this.lockTF.text = isShown ? '' : place.lockText;
    this.openBox.active = isShown;
    showRedPointOf(this.redPoint, isShown ? UiSettingLO.get(place.uiId) : undefined);
    if (!entry || !isShown) return;
    const facts = entry.getModuleViewInfos?.() ?? [];
    this.factsTF.text = facts.map(({ name, value }) => `${name}　${value}`).join('\n');
    this.timeTF.setTemplate(`${entry.getCountDownDesc?.() ?? '倒计时：'}$1`);
    this.timeTF.set(entry.getEndTime(), onPhaseEnd);
  }
}
