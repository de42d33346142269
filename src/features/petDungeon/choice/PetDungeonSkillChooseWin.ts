import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, repeat, title } from '#ui/layout/pieces';
import { PetDungeonSkillBuffListWin } from './PetDungeonSkillBuffListWin';
import { PetDungeonSkillChooseItem } from './PetDungeonSkillChooseItem';

type OnChosen = (index: number, id: number) => void;

const PetDungeonSkillChooseWinH = bind(
  CBaseWin,
  {
    titleTF: title('机缘'),
    skillList: repeat(() => PetDungeonSkillChooseItem, { flow: 'row', gap: 16 }),
    backPackBtn: button('已有神通'),
  },
  { frame: 'none', w: 720, gap: 32 },
);

/** One of several skills or buffs has to be taken: only a card closes it. */
@component('PetDungeonSkillChooseWin')
export class PetDungeonSkillChooseWin extends PetDungeonSkillChooseWinH {
  override modalClick = false;

  override onShow(): void {
    this.addClick(this.backPackBtn, () => PetDungeonSkillBuffListWin.openUI());
  }

  /** A further offer takes the place of the one that is seen. */
  override onRefresh(ids: readonly number[], isSkill: boolean, onChosen: OnChosen): void {
    this.titleTF.text = isSkill ? '选择武学' : '选择神通';
    this.skillList.show(ids, (item, id, index) =>
      item.setData(isSkill ? { skillId: id, buffId: 0 } : { skillId: 0, buffId: id }, () => {
        this.closeSelf();
        onChosen(index, id);
      }),
    );
  }
}
