import type { Component } from '#engine/scene/Component';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { EquipmentDeplaoyView } from './deploy/EquipmentDeplaoyView';
import { EquipmentWearReplaceWin } from './detail/EquipmentWearReplaceWin';
import { EquipmentModule } from './EquipmentModule';
import { EquipmentRefineMgr } from './EquipmentRefineMgr';
import type { EquipmentVoData } from './EquipmentVoData';
import { EquipmentDeplaoyAWashScene } from './view/EquipmentDeplaoyAWashScene';

/** To the detail of a soul. */
class SoulGuide extends GuideScript {
  /** Leads to the deploy tab and opens the detail of a soul there. */
  protected openDetail(soulIn: (view: EquipmentDeplaoyView) => Component | null | undefined): void {
    this.viaCultivation(UiId.EQUIPMENT, EquipmentDeplaoyAWashScene);
    this.tab(EquipmentDeplaoyAWashScene, UiId.EQUIPMENT_DEPLOY);
    this.press(
      EquipmentDeplaoyAWashScene,
      (scene) => {
        const view = scene.selectedView(EquipmentDeplaoyView);
        return view && soulIn(view);
      },
      EquipmentWearReplaceWin,
    );
  }
}

/** Wears the first soul. With the parameter "EMPTY", only one whose slot is empty: for tasks that count the worn ones. */
export class EquipmentLineupGuide extends SoulGuide {
  private readonly isWanted = ({ type }: EquipmentVoData) =>
    !this.params.includes('EMPTY') || !EquipmentModule.ins.equipmentTypeVo(type);

  protected override canBeDone(): unknown {
    return EquipmentModule.ins.getFilterEquipment().some(this.isWanted);
  }

  override addStepRun(): void {
    this.openDetail((view) => view.getListItem(view.itemList.array.findIndex(this.isWanted)));
    this.press(EquipmentWearReplaceWin, (win) => win.getWearBtn());
  }
}

/** Strengthens the soul of the lowest level. */
export class EquipmentUpgradeGuide extends SoulGuide {
  protected override canBeDone(): unknown {
    const rules = EquipmentRefineMgr.ins;
    return !!rules.weakestType && rules.isCanUpgradeByType(rules.weakestType);
  }

  override addStepRun(): void {
    this.openDetail((view) => view.getLowestLevelEquipment());
    this.press(EquipmentWearReplaceWin, (win) => win.getReplaceView().getStrengthenBtn());
  }
}
