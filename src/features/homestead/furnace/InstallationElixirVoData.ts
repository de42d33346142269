import { buildingClass } from '../buildings/buildingClasses';
import { BuildingPage, MarkerState } from '../buildings/buildingStates';
import { InstallationType } from '../buildings/InstallationType';
import { InstallationVoData } from '../buildings/InstallationVoData';
import { shownMap } from '../buildings/shownMap';
import { FurnaceModule, SmeltState } from './FurnaceModule';
import { FurnaceNetCmd } from './FurnaceNetCmd';
import { FurnaceAlchemyScene } from './view/FurnaceAlchemyScene';

/** The house of the furnace: a tap leads to the fire, and what waits in it is the harvest. */
@buildingClass(InstallationType.ELIXIR)
export class InstallationElixirVoData extends InstallationVoData {
  override get hasHarvest(): boolean {
    return this.isBuildComplete() && FurnaceModule.ins.canCollectAmount > 0;
  }

  override showState(): MarkerState {
    return this.hasHarvest ? MarkerState.HARVEST : super.showState();
  }

  /** What smelts may be ready sooner now. */
  override updateLevel(level: number): void {
    super.updateLevel(level);
    if (FurnaceModule.ins.elixiSmeltState === SmeltState.RUNNING) FurnaceNetCmd.ins.getModuleInfo();
  }

  override buildIconClick(): void {
    if (this.isBuildComplete()) FurnaceAlchemyScene.openUI();
    else super.buildIconClick();
  }

  override enterStateClick(): void {
    this.leaveFire(BuildingPage.STAFF);
  }

  /** Opens the window of the house in the place of the fire. */
  upgradClick(): void {
    this.leaveFire(this.mainPage);
  }

  /** Opens a page in place of the furnace, which comes back afterwards if the player is still at the homestead. */
  private leaveFire(page: BuildingPage): void {
    const wasThere = FurnaceAlchemyScene.showing();
    FurnaceAlchemyScene.closeUI();
    const comeBack = () => shownMap()?.getInsMainScene() && FurnaceAlchemyScene.openUI();
    this.openPage(page, wasThere ? comeBack : undefined);
  }
}
