import { ArenaListWin } from '#features/arenaHub/view/ArenaListWin';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { GroupFightingModule } from './GroupFightingModule';
import { GroupFightingScene } from './view/GroupFightingScene';

/** Through the hub to the search for an opponent. */
export class GroupFightingMatchGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return GroupFightingModule.ins.isOpen;
  }

  override addStepRun(): void {
    this.viaGameplayList(UiId.ARENA_ENTER, ArenaListWin, GroupFightingScene);
    this.press(ArenaListWin, (hub) => hub.getFundc(UiId.GROUP_FIGHTING), GroupFightingScene);
    this.press(GroupFightingScene, (scene) => scene.getMatchBtn());
  }
}
