import { component } from '#engine/scene/ClassRegistry';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { PetTrammelItem } from './PetTrammelItem';

const PetFetterViewH = bind(CBaseView, { panel: list(() => PetTrammelItem, { empty: '这位侠客独来独往，没有羁绊' }) });

/** All bonds: those that can be activated, those still incomplete, those activated. */
@component('PetFetterView')
export class PetFetterView extends PetFetterViewH {
  override regView(): void {
    this.regViewFun(PetModule.ins, [PetMsg.ACTIVATE_FATE, PetMsg.ADD_PET, PetMsg.PET_DATA_INIT], this.showBonds);
  }

  onUpdate(): void {
    this.showBonds();
    this.panel.scrollTo(0);
  }

  private showBonds(): void {
    const rank = (id: number) => (PetModule.ins.isTrammel(id) ? 2 : PetModule.ins.checkTrammel(id) ? 0 : 1);
    this.panel.array = [...PetTrammelsConfigLO.getAll()].sort((a, b) => rank(a.id) - rank(b.id));
  }
}
