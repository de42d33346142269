import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonBuffItem } from './PetDungeonBuffItem';

const PetDungeonSkillBuffListWinH = bind(CBaseWin, {
  titleTF: title('功法神通'),
  list: list(() => PetDungeonBuffItem, { grid: true, gap: 24, h: 272, empty: '尚未习得神通' }),
});

/** The skill and the buffs of the run. */
@component('PetDungeonSkillBuffListWin')
export class PetDungeonSkillBuffListWin extends PetDungeonSkillBuffListWinH {
  override onShow(): void {
    this.list.array = PetDungeonModule.ins.run.values.getSkillOrBuffList();
  }
}
