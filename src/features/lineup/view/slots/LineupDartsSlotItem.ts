import { component } from '#engine/scene/ClassRegistry';
import type { DartsVoData } from '#features/darts/DartsVoData';
import { RewardCell } from '#model/cell/RewardCell';
import { RewardType } from '#model/reward/RewardType';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { emptyPlace, HEAD_SIZE, lockMark, MIDDLE } from './pieces';

const LineupDartsSlotItemH = bind(
  CBaseView,
  {
    emptyBox: emptyPlace(HEAD_SIZE),
    box: box({ ...MIDDLE, ...HEAD_SIZE }, { rewardBox: view(() => RewardCell, MIDDLE) }),
    maskImg: lockMark(HEAD_SIZE),
  },
  HEAD_SIZE,
);

/** The place of a hidden weapon. */
@component('LineupDartsSlotItem')
export class LineupDartsSlotItem extends LineupDartsSlotItemH {
  private weapon: DartsVoData | undefined;

  set lock(isLocked: boolean) {
    this.maskImg.visible = isLocked;
  }

  setData(weapon: DartsVoData | undefined): void {
    this.weapon = weapon;
    this.emptyBox.visible = !weapon;
    this.box.visible = !!weapon;
    if (!weapon) return;
    this.rewardBox.setData({ type: RewardType.DARTS.name, code: weapon.code, amount: 1 });
    this.rewardBox.hideAmount();
    this.rewardBox.allowClick(false);
  }

  toggle(): void {
    if (this.weapon) LineupMgr.ins.lineupDarts(this.weapon);
  }
}
