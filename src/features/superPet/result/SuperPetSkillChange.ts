import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { SkillRecord } from '../records';
import { SuperPetSucessSkillItem } from './SuperPetSucessSkillItem';

const SuperPetSkillChangeH = bind(
  CBaseView,
  {
    replaceItem: view(() => SuperPetSucessSkillItem),
    arrowImg: image('arrow', { w: 28, h: 36 }),
    newItem: view(() => SuperPetSucessSkillItem),
  },
  { flow: 'row', w: 264, h: 144, pad: [0, 0, 24, 0] },
);

/** A new skill, beside the one that it replaces. */
@component('SuperPetSkillChange')
export class SuperPetSkillChange extends SuperPetSkillChangeH {
  show(replaced: SkillRecord | undefined, gained: SkillRecord | undefined, isNew = false): void {
    this.replaceItem.setData(replaced);
    this.arrowImg.visible = this.replaceItem.visible;
    this.newItem.setData(gained, isNew && !this.replaceItem.visible);
    fitView(this.node);
  }
}
