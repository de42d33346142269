import { ContinueAttackResultConfig } from '#battle/view/results/ContinueAttackResultConfig';
import type { BattleReport } from '#battle/view/room/BattleReport';
import { MainUIMgr } from '#framework/MainUIMgr';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { EndlessChallengeState, type EndlessFight, EndlessModule } from './EndlessModule';
import { EndlessNetCmd } from './EndlessNetCmd';
import { endlessTierIdLo } from './tiers';

/**
 * One tier follows the other, in sight and in the background. A buff to be chosen ends the series, unless the server
 * chooses by the player's preset; so does the end of the day's climb, as the first fight of a new one would cost its
 * quick challenge.
 */
export class EndlessResultConfig extends ContinueAttackResultConfig {
  /** Also known when the room has closed, unlike `aditionData`. */
  private fight: EndlessFight = { tierId: 0, climbEndsAt: 0 };
  private readonly climbEnd = new Deadline();

  override init(reprot: BattleReport, fight: EndlessFight): void {
    super.init(reprot, fight);
    this.fight = fight;
  }

  /** Where the climb stands; of one that has ended, its last fight. */
  getTitleTF(): string {
    const tier = this.isClimbOver ? endlessTierIdLo(this.fight.tierId) : EndlessModule.ins.curShowLevelLo;
    return tier ? `第${tier.layer}层第${tier.level}关` : '自动战斗';
  }

  gotoBtnTF(): string {
    return UiSettingLO.get(UiId.ENDLESS)?.title || '蛇岛';
  }

  gotoBtnFunc(): void {
    MainUIMgr.ins.openFun(UiId.ENDLESS);
  }

  /** The victory is shown, and the model still stands before it. */
  override isCanNext(answer: (canGoOn: boolean) => void): void {
    const { curTierId, preset } = EndlessModule.ins;
    const { tierId } = this.fight;
    const next = endlessTierIdLo(tierId + 1);
    const state = next && EndlessModule.ins.challengeBtnState(next.id);
    const isConfirmed = !!this.moduleObj?.isWin && tierId === curTierId && !this.isClimbOver;
    // The player may still be looking at the victory when the climb ends.
    this.climbEnd.set(this.fight.climbEndsAt, () => answer(false));
    // The end of a layer offers buffs.
    if (!isConfirmed || (next?.level === 1 && !preset.isAutoPreset)) answer(false);
    else if (next?.level === 1 || state === EndlessChallengeState.CHOOSE_BUFF) this.choose(answer);
    else answer(state === EndlessChallengeState.CONTINUE || state === EndlessChallengeState.NEVER_CLEARED);
  }

  override attackNext(): void {
    if (!this.isClimbOver) EndlessNetCmd.ins.challenge(this.fight.tierId + 1);
  }

  protected checkContinue(answer: (canGoOn: boolean) => void): void {
    const state = EndlessModule.ins.challengeBtnState();
    if (!EndlessModule.ins.buffs.isOfferKnown) EndlessNetCmd.ins.getSelectBuffs(() => this.checkContinue(answer));
    else if (state === EndlessChallengeState.CHOOSE_BUFF && EndlessModule.ins.preset.isAutoPreset) this.choose(answer);
    else answer(state === EndlessChallengeState.CONTINUE);
  }

  protected attackBoss(onRefused: () => void): void {
    if (this.isClimbOver) onRefused();
    else EndlessNetCmd.ins.challenge(EndlessModule.ins.curTierId, onRefused);
  }

  private get isClimbOver(): boolean {
    return TimerMgr.time >= this.fight.climbEndsAt;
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
