import { component } from '#engine/scene/ClassRegistry';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { CreateRoleItemH } from './CreateRoleItem.h';

/** The portrait of one figure that a new player may take. */
@component('CreateRoleItem')
export class CreateRoleItem extends CreateRoleItemH {
  /** Position in the row of portraits. */
  index = 0;
  /** Number of the figure among all. */
  createIndex = 0;

  setData(index: number, createIndex: number): void {
    this.index = index;
    this.createIndex = createIndex;
    const [plain, selected] = RoleModelTable.getRoleItemShowImgs(createIndex);
    this.unCheckRoleImg.skin = plain;
    this.checkRoleImg.skin = selected;
  }

  setState(isSelected: boolean): void {
    this.checkBox.visible = isSelected;
    this.unCheckBox.visible = !isSelected;
    if (!isSelected) return;
    for (const spine of [this.denglongSpine, this.qiehuanSpine]) {
      spine.once(SpineEvent.COMPLETE, this, () => spine.playAni('loop', true));
      spine.playAni('enter');
    }
  }
}
