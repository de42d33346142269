// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetSwitchItem } from './PetSwitchItem';

const PetSelectWinH = bind(CBaseWin, {
  titleTF: title('选择侠客'),
  list: list(() => PetSwitchItem, { grid: true, h: 400, gap: 16, empty: '没有空闲且未上锁的同名侠客' }),
});

/** The other companions of one's kind that are free and unlocked. The view that opens this window also closes it. */
@component('PetSelectWin')
export class PetSelectWin extends PetSelectWinH {
  override onRefresh(petId: Id, onPick: (pet: PetVo) => void): void {
    const pet = PetModule.ins.getPet(petId);
    this.list.selectHandler = (index) => onPick(this.list.getItem(index));
    if (!pet) {
      App.tips.toast('没有这个宠物');
      return;
    }
    const all = PetModule.ins.petList.flatMap((record) => PetModule.ins.getPet(record.petId) ?? []);
    const twins = all.filter((each) => each !== pet && each.baseId === pet.baseId);
    this.list.array = twins.filter((twin) => !twin.isBattle && !twin.vo.lockStatus);
    fitList(this.node, this.list, 400);
  }
}
