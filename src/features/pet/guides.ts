import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { MainCultivateEnterScene } from '#main/hubs/MainCultivateEnterScene';
import { PetBaseInfoView } from './growth/view/PetBaseInfoView';
import { PetWin } from './growth/view/PetWin';
import { PetLineupScene } from './lineup/view/PetLineupScene';
import { PetSwitchWin } from './lineup/view/PetSwitchWin';
import { PetScene } from './list/view/PetScene';
import { PetView } from './list/view/PetView';
import { PetModule } from './model/PetModule';
import { sortPetCards } from './model/petOrder';
import { canFillLineup } from './model/petRedPoints';

/** Leads to the list of companions. */
abstract class PetGuide extends GuideScript {
  protected toHub(): void {
    this.bar(UiId.CULTIVATE_ENTER, [MainCultivateEnterScene, PetScene]).when(
      () => this.isInMain() || !this.checkOpen(MainCultivateEnterScene),
    );
  }

  protected toList(): void {
    this.cultivate(UiId.PET, PetScene).when(() => this.checkOpenOrList([MainCultivateEnterScene, PetScene]));
    this.tab(PetScene, UiId.PET_LIST);
  }
}

/** Puts a companion into the lineup. */
export class PetLineupGuide extends PetGuide {
  protected override canBeDone(): unknown {
    return canFillLineup(PetModule.ins);
  }

  override addStepRun(): void {
    this.toHub();
    this.toList();
    this.press(PetScene, (scene) => scene.selectedView(PetView)?.getEmptyPosition(), [PetLineupScene, PetSwitchWin]);
    this.press(PetLineupScene, (scene) => scene.operateView.getLineupBtn(), PetSwitchWin);
    this.press(PetSwitchWin, (win) => win.getLineupBtn());
  }
}

/** Levels a companion. */
export class PetUpLevelGuide extends PetGuide {
  protected override canBeDone(): unknown {
    // The companion on the card to which the hand leads.
    return [...PetModule.ins.getAddationPets()].sort(sortPetCards)[0]?.canUpgrade;
  }

  override addStepRun(): void {
    // Added twice: the table has the texts of this guide by the numbers of its steps.
    this.toHub();
    this.toHub();
    this.toList();
    this.press(PetScene, (scene) => scene.selectedView(PetView)?.getPetItem(), PetWin);
    this.tab(PetWin, UiId.PET_BASEINFO);
    this.press(PetWin, ({ comView }) => {
      const tab = comView.getCurrentSelectView();
      return tab instanceof PetBaseInfoView ? tab.getUpgradeBtn() : undefined;
    });
  }
}

/** Leads from the companions back to the task bar. */
export class PetBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(PetWin, PetScene);
  }
}
