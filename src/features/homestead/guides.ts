import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel } from '#main/guides/GuideStepVo';
import { InsBuildUpgradMainScene } from './buildingWindow/view/InsBuildUpgradMainScene';
import { FurnaceModule, SmeltState } from './furnace/FurnaceModule';
import { FurnaceMsg } from './furnace/FurnaceMsg';
import { FurnaceAlchemyScene } from './furnace/view/FurnaceAlchemyScene';
import { FurnaceChooseAlchemyWin } from './furnace/view/FurnaceChooseAlchemyWin';
import { InstallationMainScene } from './map/InstallationMainScene';
import { InstallationUIMgr } from './map/InstallationUIMgr';
import { PlantHelper } from './plant/PlantHelper';
import { PlantModule } from './plant/PlantModule';
import { PlantMsg } from './plant/PlantMsg';
import { PlantSoilState } from './plant/PlantSoilVoData';
import { PlantScene } from './plant/view/PlantScene';

const map = () => InstallationUIMgr.ins.getMapView();
const ripeCount = () => PlantModule.ins.soilsIn(PlantSoilState.Harvestable).length;

/** Sows a seed and harvests it, until the player has enough of its fruits: "<seed>,<count>". */
export class PlantGuide extends GuideScript {
  override addStepRun(): void {
    const hasWork = () => PlantModule.ins.soilsIn(PlantSoilState.Plantable).length + ripeCount() > 0;
    const isWanted = () => this.checkMainBottonBar() && hasWork() && !this.isEnough;
    this.bar(UiId.INSTALLATION, InstallationMainScene).when(isWanted);
    this.press(InstallationMainScene, () => map().plantView.getPlantCell(), PlantScene);
    // Without a soil for it, a seed would only be refused.
    this.press(PlantScene, (panel) =>
      PlantHelper.ins.wanted.length > 0 ? panel.getSeedItem(Number(this.params[0])) : map().plantView.getPlantCell(),
    );
  }

  override registerEvent(): void {
    this.regViewFun(PlantModule.ins, PlantMsg.HARVEST, () => this.isEnough && this.submitTask());
  }

  private get isEnough(): boolean {
    const [seed = 0, count = 0] = this.params.map(Number);
    return PlantModule.ins.getFruitNum(seed) >= count;
  }
}

/** Harvests what is ripe. */
export class PlantMatureGuide extends GuideScript {
  override addStepRun(): void {
    this.bar(UiId.INSTALLATION, InstallationMainScene).when(() => this.checkMainBottonBar() && ripeCount() > 0);
    this.press(InstallationMainScene, () => map().plantView.getMatureSoil());
  }
}

/** Leads to the fire. */
class FurnaceGuide extends GuideScript {
  protected toFurnace(isWanted = () => true, ...further: GuidePanel[]): void {
    const isAtHome = () => this.checkMainBottonBar() && isWanted();
    const panels = [FurnaceAlchemyScene, ...further];
    this.bar(UiId.INSTALLATION, [InstallationMainScene, ...panels]).when(isAtHome);
    this.press(InstallationMainScene, () => map().buildingOf(FurnaceModule.ins.getBuild())?.getClickBox(), panels);
  }
}

/** Smelts an elixir; the parameter is its recipe. */
export class ElixirFormulaSelectGuide extends FurnaceGuide {
  override addStepRun(): void {
    const { ins: furnace } = FurnaceModule;
    const wanted = Number(this.params[0]);
    const stage = () => furnace.elixirLo(wanted)?.stage ?? 0;
    const isChosen = () => furnace.selectElixirId !== undefined || furnace.elixiSmeltState !== SmeltState.IDLE;
    const isSeen = (test: (win: FurnaceChooseAlchemyWin) => boolean) => {
      const holds = this.holds(FurnaceChooseAlchemyWin, test);
      return () => isChosen() || !!holds();
    };
    const isChoosing = () => this.checkOpen(FurnaceChooseAlchemyWin);
    this.toFurnace();
    this.press(
      FurnaceAlchemyScene,
      (scene) => scene.mainView.getFormulaSelectBtn(),
      () => isChosen() || isChoosing(),
    );
    this.press(
      FurnaceChooseAlchemyWin,
      (win) => win.getGuideStageTab(stage()),
      isSeen((win) => win.getGuideNavbarInfo().presetStage === stage()),
    );
    this.press(
      FurnaceChooseAlchemyWin,
      (win) => win.getGuideElixir(wanted),
      isSeen((win) => win.getGuideNavbarInfo().baseId === wanted),
    );
    this.press(FurnaceChooseAlchemyWin, (win) => win.getGuideSureBtn(), isChosen);
    this.press(FurnaceAlchemyScene, (scene) => scene.refineView.getSmeltBtn());
  }

  override registerEvent(): void {
    this.reportOn(FurnaceModule.ins, FurnaceMsg.INSTALLATION_ELIXIR_SMELT);
  }
}

/** Sends a companion to the furnace. */
export class ElixirAddPetGuide extends FurnaceGuide {
  override addStepRun(): void {
    this.toFurnace(undefined, InsBuildUpgradMainScene);
    this.press(FurnaceAlchemyScene, (scene) => scene.mainView.getPetSlot(), InsBuildUpgradMainScene);
    this.press(InsBuildUpgradMainScene, ({ mainView }) => mainView?.getPetItemBtn());
  }
}

/** Takes the elixirs out. */
export class ElixirReceiveGuide extends FurnaceGuide {
  override addStepRun(): void {
    this.toFurnace(() => FurnaceModule.ins.canCollectAmount > 0);
    this.press(FurnaceAlchemyScene, ({ refiningView }) =>
      FurnaceModule.ins.canCollectAmount > 0 ? refiningView.getSmeltBtn() : undefined,
    );
  }
}
