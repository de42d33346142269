import { ArenaListWin } from '#features/arenaHub/view/ArenaListWin';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CrossArenaGlobalSettingLO } from '#tables/arena/CrossArenaGlobalSettingLO';
import { ArenaOpponentWin } from './view/ArenaOpponentWin';
import { ArenaScene } from './view/ArenaScene';

/** To the first opponent; the hub is passed over while it holds nothing else. */
export class ArenaBattleGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CrossArenaGlobalSettingLO.ATTACK_POINT_COST?.isEnough() !== false;
  }

  override addStepRun(): void {
    this.viaGameplayList(UiId.ARENA_ENTER, ArenaListWin, ArenaScene, ArenaOpponentWin);
    this.press(ArenaListWin, (hub) => hub.getFundc(UiId.ARENA), [ArenaScene, ArenaOpponentWin]);
    this.press(ArenaScene, (scene) => scene.getOpenBattleWinBtn(), ArenaOpponentWin);
    this.press(ArenaOpponentWin, (win) => win.getPlayerBattleBtn());
  }
}

/** Back to the task bar, while the task's reward waits. */
export class ArenaBattleBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(ArenaOpponentWin, ArenaScene);
  }
}
