import { ArenaListWin } from '#features/arenaHub/view/ArenaListWin';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { AbattoirScene } from './view/AbattoirScene';

/** Leads through the hub into the scene, which reports that the player is there. */
export class AbattoirGuide extends GuideScript {
  /** The scene names this script, and no other view ends its task. */
  override reportsItself = true;

  override addStepRun(): void {
    this.viaGameplayList(UiId.ARENA_ENTER, ArenaListWin, AbattoirScene);
    this.press(ArenaListWin, (hub) => hub.getFundc(UiId.ABATTOIR), AbattoirScene);
  }
}
