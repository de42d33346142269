import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import type { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { GuideTalkSettingLO } from '#tables/guides/GuideTalkSettingLO';
import { BaseFunGuide } from './BaseFunGuide';
import { type GuidePanel, GuideStepVo, type GuideTarget, type GuideTest } from './GuideStepVo';

export type GuideRow = TableRow<typeof GuideSettingLO>;

/**
 * The base of the guides. It stores no progress: each evaluation checks all steps anew and picks the first that applies
 * and is not done. So the hand also follows a player who goes back. Guides are pooled by class.
 */
export class BaseGuide extends BaseFunGuide {
  guide: GuideRow | undefined;
  #steps: GuideStepVo[] = [];
  #step: GuideStepVo | undefined;
  #onUpdate: (() => void) | undefined;

  /** The step that the last evaluation has picked. */
  get stepVo(): GuideStepVo | undefined {
    return this.#step;
  }

  /** Scripts override this to add their steps, in order. */
  addStepRun(): void {}

  /** Scripts override this to subscribe to models. `clearSub` ends the subscriptions. */
  registerEvent(): void {}

  onClear(): void {}

  /** Builds the guide for a row of the table. `onUpdate` is called after every evaluation. */
  addParamGuide(onUpdate: () => void, row: GuideRow | undefined): void {
    this.clearSub();
    this.guide = row;
    this.#onUpdate = onUpdate;
    this.addStepRun();
    this.registerEvent();
    this.checkRun();
  }

  runParamExe(onUpdate: () => void, row: GuideRow | undefined): void {
    this.addParamGuide(onUpdate, row);
  }

  addSub(
    show: GuideTest | null | undefined,
    end: GuideTest | null | undefined,
    panel: GuidePanel | null | undefined,
    target: () => GuideTarget,
    click?: () => void,
  ): GuideStepVo {
    const { guide } = this;
    const step = App.pool.get(GuideStepVo);
    step.showFun = show?.bind(this);
    step.endFun = end?.bind(this);
    step.showDisfun = target.bind(this);
    step.clickFun = click?.bind(this);
    step.win = panel ?? undefined;
    step.index = this.#steps.length;
    step.isStrength = guide?.isStrength ?? false;
    step.isDark = guide?.isDark ?? false;
    step.talkLO = guide && GuideTalkSettingLO.getMulti(['guideId'], [guide.id]).find((row) => row.step === step.index);
    this.#steps.push(step);
    return step;
  }

  /** Evaluates the steps on the next frame. */
  checkRun(): void {
    this.timer.callLater(this, this.#evaluate);
  }

  isLastStep(): boolean {
    return !!this.#step && this.#step === this.#steps.at(-1);
  }

  clearSub(): void {
    this.#onUpdate = this.#step = undefined;
    this.unRegView();
    this.onClear();
    for (const step of this.#steps) App.pool.recover(step);
    this.#steps.length = 0;
  }

  disposeObj(): void {
    this.timer.clearAll(this);
    this.clearSub();
  }

  #evaluate(): void {
    this.#step = undefined;
    let isPreviousDone = false;
    for (const step of this.#steps) {
      const applies = step.showFun ? !!step.showFun() : isPreviousDone;
      isPreviousDone = !!step.endFun?.();
      if (!applies || isPreviousDone) continue;
      this.#step = step;
      break;
    }
    this.#onUpdate?.();
  }
}
