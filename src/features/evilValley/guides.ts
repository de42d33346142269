import { LineupMgr } from '#features/lineup/LineupMgr';
import { LineupScene } from '#features/lineup/view/LineupScene';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import { EvilValleyModule } from './EvilValleyModule';
import { EvilValleyBlockPreviewWin } from './view/EvilValleyBlockPreviewWin';
import { EvilValleyChapterView } from './view/EvilValleyChapterView';
import { EvilValleyScene } from './view/EvilValleyScene';

/**
 * To the valley's next enemy, and to the button that challenges him. A player without a lineup is helped to one; one
 * who has lost is not led into the next defeat.
 */
export class EvilValleyGuide extends GuideScript {
  protected override canBeDone(): unknown {
    const canPay = EvilValleyBlockConfigLO.getAll().some(({ costItems }) => costItems?.isEnough() !== false);
    return canPay && EvilValleyModule.ins.isWorthTrying;
  }

  override addStepRun(): void {
    const beforeHim = [EvilValleyBlockPreviewWin, LineupScene];
    this.viaGameplayList(UiId.EVILVALLEY, EvilValleyScene, ...beforeHim);
    this.press(EvilValleyScene, (scene) => scene.selectedView(EvilValleyChapterView)?.getEnemy(), beforeHim);
    this.press(EvilValleyBlockPreviewWin, (win) => win.getAttackBtn(), LineupScene);
    this.press(LineupScene, (scene) => scene.getNextBtn());
  }

  override registerEvent(): void {
    this.regViewFun(LineupMgr.ins, LineupMgr.CHANGE_LINEUP, this.checkRun);
  }
}
