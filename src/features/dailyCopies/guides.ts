import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import { CopiesScene } from './view/CopiesScene';
import { CopiesSelectWin } from './view/CopiesSelectWin';

/** To the button that challenges a daily copy. The parameter is a chapter. */
export class CopiesGuide extends GuideScript {
  private get kindId(): number | undefined {
    return DailySingleChapterLO.get(this.params[0] ?? '')?.type;
  }

  protected override canBeDone(): unknown {
    return DailySingleTimesConfigLO.get(this.kindId ?? 0)?.attackCost?.isEnough() !== false;
  }

  override addStepRun(): void {
    this.viaGameplayList(UiId.COPIES_BREAK, CopiesScene, CopiesSelectWin);
    this.press(CopiesScene, (scene) => scene.getListItem(this.kindId)?.getGoBtn(), CopiesSelectWin);
    this.press(CopiesSelectWin, (win) => win.getSureBtn());
  }
}

/** From the copies back to the task bar. */
export class CopiesBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(CopiesSelectWin, CopiesScene);
  }
}
