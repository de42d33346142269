import { component } from '#engine/scene/ClassRegistry';
import { DartsVoData } from '#features/darts/DartsVoData';
import type { ImmortalVoData } from '#features/immortal/ImmortalVoData';
import { PetWin } from '#features/pet/growth/view/PetWin';
import { PetVo } from '#features/pet/model/PetVo';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { LineupDartsSlotItem } from '../slots/LineupDartsSlotItem';
import { LineupImmortalSlotItem } from '../slots/LineupImmortalSlotItem';
import { LineupPetSlotItem } from '../slots/LineupPetSlotItem';
import { HEAD_SIZE, MIDDLE } from '../slots/pieces';
import { onPress } from './onPress';

export type Candidate = PetVo | ImmortalVoData | DartsVoData;
type SlotItem = CBaseView & { toggle(): void };

const SIZE = { w: 120, h: 120 };

const LineupListItemH = bind(
  CBaseView,
  {
    slotBox: box({ ...MIDDLE, ...HEAD_SIZE }),
    selectImg: box(
      { ...MIDDLE, ...SIZE },
      {
        frameImg: image(LookPicture.selected, { ...MIDDLE, w: SIZE.w + 12, h: SIZE.h + 12, stretch: true }),
        sealImg: image('seal_上阵', { x: -36, y: 36, w: 40, h: 40 }),
      },
    ),
  },
  SIZE,
);

/** A companion, an immortal or a hidden weapon to choose. A long press opens a companion. */
@component('LineupListItem')
export class LineupListItem extends LineupListItemH {
  private candidate: Candidate | undefined;
  private slot: SlotItem | undefined;

  override onInit(): void {
    onPress(
      this,
      () => this.slot?.toggle(),
      () => this.candidate instanceof PetVo && PetWin.openUI(this.candidate),
    );
  }

  setData(candidate: Candidate): void {
    const manager = LineupMgr.ins;
    this.candidate = candidate;
    if (candidate instanceof PetVo) {
      this.slotOf(LineupPetSlotItem).setData(candidate);
      this.selectImg.visible = manager.isPetLineup(candidate.petId);
    } else if (candidate instanceof DartsVoData) {
      this.slotOf(LineupDartsSlotItem).setData(candidate);
      this.selectImg.visible = manager.isDartsLineup(candidate.lo.id);
    } else {
      this.slotOf(LineupImmortalSlotItem).setData(candidate);
      this.selectImg.visible = manager.isImmortalLineup(candidate.lo.id);
    }
  }

  private slotOf<Slot extends SlotItem>(cls: new () => Slot): Slot {
    if (this.slot instanceof cls) return this.slot;
    this.slot?.node.destroy();
    const slot = createView(cls);
    this.slotBox.addChildLast(slot);
    this.slot = slot;
    return slot;
  }
}
