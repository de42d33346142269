// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, image, repeat, richText, scroll, title, view } from '#ui/layout/pieces';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { PetIconBox } from '../../view/PetIconBox';
import { PetFloodItem } from './PetFloodItem';

const PetFloodPreviewWinH = bind(CBaseWin, {
  titleTF: title('心愿侠客'),
  pickedBox: backed(
    box(
      { w: 560, h: 184 },
      {
        petBox: view(() => PetIconBox, { x: -204, y: 0 }),
        nameTF: title('', { x: -128, y: 52, align: 'left', color: Look.ink }),
        skillIconImg: image('', { x: 224, y: 52, w: 56, h: 56 }),
        descTF: richText('', { x: -128, y: 16, anchorX: 0, anchorY: 1, w: 384, align: 'left' }),
      },
    ),
    LookPicture.card,
  ),
  panel: scroll({ h: 200 }, { petsBox: repeat(() => PetFloodItem, { flow: 'grid', w: 560, columns: 4, gap: 8 }) }),
  btn: button('选择', { main: true }),
});

/** The player chooses the companion that the refreshes promise. */
@component('PetFloodPreviewWin')
export class PetFloodPreviewWin extends PetFloodPreviewWinH {
  private picked: PetBaseConfig | undefined;

  override regView(): void {
    this.regViewFun(PetModule.ins, PetMsg.SELECT_FLOOD_PET, this.showButton);
    followReconnection(this, this.showButton);
  }

  override onShow(): void {
    this.addClick(this.btn, () => this.picked && PetNetCmd.ins.selectGodPet(this.picked.id));
    this.pick(PetBaseConfigLO.get(PetModule.ins.offer.floodPetId));
    this.panel.scrollToTop();
  }

  private pick(kind: PetBaseConfig | undefined): void {
    const [skill] = PetHelper.getSkills(kind?.id ?? 0, 1);
    const choices = (PetValueConfigLO.DEFINE_GOD_PET_REWARDS ?? []).flatMap((id) => PetBaseConfigLO.get(id) ?? []);
    this.picked = kind;
    this.petBox.setLO(kind);
    this.nameTF.text = kind?.name ?? '';
    this.descTF.text = skill ? skill.desc + skill.buffDesc : '';
    this.skillIconImg.skin = skill?.icon ?? '';
    this.petsBox.show(choices, (item, choice) => {
      item.show((chosen) => this.pick(chosen));
      item.selected = choice === kind;
    });
    this.showButton();
  }

  private showButton(): void {
    const isChosen = this.picked?.id === PetModule.ins.offer.floodPetId;
    this.btn.text = isChosen ? '已选择' : '选择';
    this.btn.gray = isChosen;
  }
}
