import { component } from '#engine/scene/ClassRegistry';
import { fitView } from '../layout/bind';
import { BattleBuffDetailViewH } from './BattleBuffDetailView.h';

/** Tips about one trait of a fighter. */
@component('BattleBuffDetailView')
export class BattleBuffDetailView extends BattleBuffDetailViewH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  setData(trait?: { name: string; skillDesc: string }): void {
    if (!trait) return;
    this.traitNameTF.text = trait.name;
    this.traitDescTF.text = trait.skillDesc;
    fitView(this.node);
  }
}
