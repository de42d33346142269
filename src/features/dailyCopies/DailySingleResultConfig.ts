import { ContinueAttackResultConfig } from '#battle/view/results/ContinueAttackResultConfig';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { Chapter } from './chapters';
import { DailySingleModule } from './DailySingleModule';
import { DailySingleNetCmd } from './DailySingleNetCmd';

/** In the background one chapter of the same kind follows the other, as long as the player wins and can pay. */
export class DailySingleResultConfig extends ContinueAttackResultConfig {
  getTitleTF(): string {
    return '自动战斗';
  }

  gotoBtnTF(): string {
    return UiSettingLO.get(UiId.COPIES_BREAK)?.title || '六扇门试炼';
  }

  gotoBtnFunc(): void {
    MainUIMgr.ins.openFun(UiId.COPIES_BREAK);
  }

  protected checkContinue(answer: (canGoOn: boolean) => void): void {
    answer(!!this.next);
  }

  protected attackBoss(onRefused: () => void): void {
    if (this.next) DailySingleNetCmd.ins.enter(this.next.id, onRefused);
    else onRefused();
  }

  /** Never the chapter just fought: until the server confirms the win, the player would pay for it again and again. */
  private get next(): Chapter | undefined {
    const { foughtId, foughtKind } = DailySingleModule.ins;
    const next = foughtKind?.next;
    return next && next.id !== foughtId && foughtKind.checkEnter(next, false) ? next : undefined;
  }
}
