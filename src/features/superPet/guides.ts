import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { BagModule } from '#model/bag/BagModule';
import { SuperPetIncubateMgr } from './den/SuperPetIncubateMgr';
import { SuperPetIncubateSelectDenWin } from './den/view/SuperPetIncubateSelectDenWin';
import { SuperPetIncubateView } from './den/view/SuperPetIncubateView';
import { SuperPetModule } from './model/SuperPetModule';
import { SuperPetMainScene } from './SuperPetMainScene';
import { SuperPetMsg } from './SuperPetMsg';
import { SuperPetUpgradeMgr } from './survey/SuperPetUpgradeMgr';
import { SuperPetSurveyView } from './survey/view/SuperPetSurveyView';

/** Leads to a tab of the spirit pets. */
class SuperPetGuide extends GuideScript {
  protected toTab(uiId: string): void {
    this.viaCultivation(UiId.SUPER_PET, SuperPetMainScene);
    this.tab(SuperPetMainScene, uiId);
  }
}

/** Puts an egg into a den; its parameter is the egg's item. */
export class SuperPetIncubateGuide extends SuperPetGuide {
  protected override canBeDone(): unknown {
    return BagModule.ins.getItemByBaseID(Number(this.params[0]));
  }

  override addStepRun(): void {
    const EggWin = SuperPetIncubateSelectDenWin;
    const den = (scene: SuperPetMainScene) => scene.selectedView(SuperPetIncubateView)?.getGuideIncubateSlot();
    const isChoosing = () => this.checkOpen(EggWin);
    const isChosen = this.holds(EggWin, (win) => win.hasGuideSelectedEgg());
    this.toTab(UiId.SUPER_PET_INCUBATE);
    this.press(SuperPetMainScene, den, EggWin).when(this.holds(SuperPetMainScene, den));
    this.press(EggWin, (win) => win.getGuideSelectEggItem(Number(this.params[0])), isChosen).when(isChoosing);
    this.press(EggWin, (win) => win.getGuideStartBtn()).when(isChoosing);
  }

  override registerEvent(): void {
    this.reportOn(SuperPetIncubateMgr.ins, SuperPetMsg.INCUBATE);
  }
}

/** Takes the pet out of an egg, once one has hatched. The task bar leads to the dens. */
export class SuperPetHatchGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return SuperPetIncubateMgr.ins.updateFinishRed();
  }

  override addStepRun(): void {
    this.homeToFree();
    this.taskBar(SuperPetMainScene);
    this.tab(SuperPetMainScene, UiId.SUPER_PET_INCUBATE);
    this.press(SuperPetMainScene, (scene) => scene.selectedView(SuperPetIncubateView)?.getHatchedEgg());
  }
}

/** Takes a spirit pet into battle. */
export class SuperPetDeployGuide extends SuperPetGuide {
  protected override canBeDone(): unknown {
    return SuperPetModule.ins.getAllPets().some((pet) => !pet.battle);
  }

  override addStepRun(): void {
    this.toTab(UiId.SUPER_PET_SURVEY);
    this.press(SuperPetMainScene, (scene) => scene.selectedView(SuperPetSurveyView)?.getBattleGuideBtn());
  }

  override registerEvent(): void {
    this.reportOn(SuperPetModule.ins, SuperPetMsg.BATTLE);
  }
}

/** Levels a spirit pet. */
export class SuperPetUpgradeGuide extends SuperPetGuide {
  protected override canBeDone(): unknown {
    return SuperPetUpgradeMgr.ins.isCanUpgrade(SuperPetModule.ins.getShownVo(), false);
  }

  override addStepRun(): void {
    this.toTab(UiId.SUPER_PET_SURVEY);
    this.press(SuperPetMainScene, (scene) => scene.selectedView(SuperPetSurveyView)?.getUpgradeGuideBtn());
  }

  override registerEvent(): void {
    this.reportOn(SuperPetUpgradeMgr.ins, SuperPetMsg.LEVEL_UP);
  }
}
