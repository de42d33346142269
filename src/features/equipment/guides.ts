import type { Component } from '#engine/scene/Component';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { EquipmentDeplaoyView } from './deploy/EquipmentDeplaoyView';
import { EquipmentWearReplaceWin } from './detail/EquipmentWearReplaceWin';
import { EquipmentModule } from './EquipmentModule';
import { EquipmentRefineMgr } from './EquipmentRefineMgr';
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

/** Wears the first soul. */
export class EquipmentLineupGuide extends SoulGuide {
  protected override canBeDone(): unknown {
    return EquipmentModule.ins.getFilterEquipment().length > 0;
  }

  override addStepRun(): void {
    this.openDetail((view) => view.getListItem(0));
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
