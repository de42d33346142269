import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, title } from '#ui/layout/pieces';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { PetSoulSkillItem } from './PetSoulSkillItem';

const PetSoulSkillWinH = bind(CBaseWin, {
  titleTF: title('侠魂被动'),
  hintTF: label('侠魂悟出新的被动，请择其一', { color: Look.fadedInk }),
  choiceBox: repeat(() => PetSoulSkillItem, { flow: 'row', w: 528, h: 208, gap: 32 }),
});

/** A new place for a passive has opened: the player chooses what fills it, now or when the soul is next to rise. */
@component('PetSoulSkillWin')
export class PetSoulSkillWin extends PetSoulSkillWinH {
  private petId: Id | undefined;

  override regView(): void {
    this.regViewFun(PetNetCmd.ins, PetMsg.SOUL_SKILL_SELECT, this.closeSelf);
    this.regViewFun(PetModule.ins, PetMsg.PET_DATA_INIT, this.refresh);
  }

  override onShow(petId: Id): void {
    this.petId = petId;
    this.refresh();
  }

  private refresh(): void {
    const candidates = Object.values(PetModule.ins.getPet(this.petId)?.skillTemp ?? {});
    // The server has the player's choice, though its reply may have been lost.
    if (candidates.length === 0) this.closeSelf();
    this.choiceBox.show(candidates, (item, buff) =>
      item.setData(buff, () => this.petId && PetNetCmd.ins.selectSoulSkill(this.petId, Number(buff.key))),
    );
  }
}
