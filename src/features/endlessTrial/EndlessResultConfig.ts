import { ContinueAttackResultConfig } from '#battle/view/results/ContinueAttackResultConfig';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { EndlessChallengeState, EndlessModule } from './EndlessModule';
import { EndlessNetCmd } from './EndlessNetCmd';
import { endlessTierIdLo } from './tiers';

/**
 * One tier follows the other, in sight and in the background. A buff to be chosen ends the series, unless the server
 * chooses by the player's preset.
 */
export class EndlessResultConfig extends ContinueAttackResultConfig {
  getTitleTF(): string {
    const tier = EndlessModule.ins.curShowLevelLo;
    return tier ? `第${tier.layer}层第${tier.level}关` : '自动战斗';
  }

  gotoBtnTF(): string {
    return UiSettingLO.get(UiId.ENDLESS)?.title || '蛇岛';
  }

  gotoBtnFunc(): void {
    MainUIMgr.ins.openFun(UiId.ENDLESS);
  }

  /** The victory is shown, and the model still stands before it, unless a new climb has begun meanwhile. */
  override isCanNext(answer: (canGoOn: boolean) => void): void {
    const { curTierId, preset } = EndlessModule.ins;
    const next = endlessTierIdLo(this.tierId + 1);
    const state = next && EndlessModule.ins.challengeBtnState(next.id);
    const isConfirmed = !!this.moduleObj?.isWin && this.tierId === curTierId;
    // The end of a layer offers buffs.
    if (!isConfirmed || (next?.level === 1 && !preset.isAutoPreset)) answer(false);
    else if (next?.level === 1 || state === EndlessChallengeState.CHOOSE_BUFF) this.choose(answer);
    else answer(state === EndlessChallengeState.CONTINUE || state === EndlessChallengeState.NEVER_CLEARED);
  }

  override attackNext(): void {
    EndlessNetCmd.ins.challenge(this.tierId + 1);
  }

  protected checkContinue(answer: (canGoOn: boolean) => void): void {
    const state = EndlessModule.ins.challengeBtnState();
    if (state === EndlessChallengeState.CHOOSE_BUFF && EndlessModule.ins.preset.isAutoPreset) this.choose(answer);
    else answer(state === EndlessChallengeState.CONTINUE);
  }

  protected attackBoss(onRefused: () => void): void {
    EndlessNetCmd.ins.challenge(EndlessModule.ins.curTierId, onRefused);
  }

  /** The one that was fought. */
  private get tierId(): number {
    return this.aditionData.tierId;
  }

  /** The server makes the choices that wait, also that of the victory which the model has not heard of. */
  private choose(answer: (isDone: boolean) => void): void {
    const verdict = this.moduleObj;
    EndlessNetCmd.ins.oneKeySelect((isDone) => {
      if (isDone && verdict) verdict.lvVoList = null;
      answer(isDone);
    });
  }
}
