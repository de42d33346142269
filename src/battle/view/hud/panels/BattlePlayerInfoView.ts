import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { openViewOn } from '#model/openView';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { LayerType } from '#ui/layers/LayerType';
import type { BattleFighterVo } from '../../../sim/data/BattleInitInfo';
import type { BattleUnitData } from '../../actors/BattleUnitData';
import { shareOf } from '../../bars/BattleProgressBar';
import type { RoundActor } from '../../round/RoundActor';
import { CommonViewMonsterWin } from '../preview/CommonViewMonsterWin';
import { BattlePlayerInfoViewH } from './BattlePlayerInfoView.h';
import { headOf } from './headOf';

/** Name, head, HP, MP and buffs of one side's fighter. */
@component('BattlePlayerInfoView')
export class BattlePlayerInfoView extends BattlePlayerInfoViewH {
  /** True for the panel on the right. */
  isMirrored = false;
  heroData: BattleUnitData | null = null;
  playerVo: BattleFighterVo | null = null;

  override onInit(): void {
    this.addClick(this.headImg, this.showWho);
    this.hpBar.barDir = this.mpBar.barDir = !this.isMirrored;
    this.buffBox.isMirrored = this.isMirrored;
    if (this.isMirrored) for (const child of this.node.children) child.x = -child.x;
  }

  setData(actor: RoundActor | null | undefined): void {
    if (!actor?.data) return;
    this.heroData = actor.data;
    this.playerVo = actor.attached.info;
    this.nameTF.text = this.playerVo?.modelInfo?.name || RoleSkinLO.get(actor.data.modelId ?? 0)?.name || '';
    this.headImg.skin = headOf(actor);
    this.updateAttrInfo();
    this.updateMark();
  }

  updateAttrInfo(): void {
    this.updateHp();
    this.updateMp();
  }

  updateHp(): void {
    if (!this.heroData) return;
    const { currentHP, totalHp } = this.heroData;
    this.hpBar.rate = shareOf(currentHP, totalHp);
    this.hpTF.text = wholeOf(currentHP);
  }

  updateMp(): void {
    if (!this.heroData) return;
    const { currentMP, totalMP } = this.heroData;
    this.mpBar.rate = shareOf(currentMP, totalMP);
    this.mpTF.text = wholeOf(currentMP);
  }

  updateMark(): void {
    if (this.heroData) this.buffBox.updateMark(this.heroData);
  }

  private showWho(): void {
    const { monsterId, playerId } = this.playerVo ?? {};
    if (monsterId) CommonViewMonsterWin.openUI(Number(monsterId), LayerType.BATTLE_UP);
    else if (!playerId || `${playerId}`.startsWith('-')) App.tips.toast('神秘人无法查看');
    else openViewOn(LayerType.BATTLE_UP, 'PlayerInfoWin', playerId);
  }
}

function wholeOf(value: number): string {
  return `${value > 0 ? Math.floor(value) : 0}`;
}
