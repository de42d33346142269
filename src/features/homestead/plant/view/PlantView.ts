import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { SpeedUpPickWin } from '#features/speedUp/SpeedUpPickWin';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { FlyRewardTag } from '#model/fly/flyTypes';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { soilPlaces } from '../../map/mapPlaces';
import { PlantHelper } from '../PlantHelper';
import { PlantModule } from '../PlantModule';
import { PlantMsg } from '../PlantMsg';
import { PlantNetCmd } from '../PlantNetCmd';
import { PlantSoilState, type PlantSoilVoData } from '../PlantSoilVoData';
import { PlantScene } from './PlantScene';
import { PlantSoilItem } from './PlantSoilItem';

/** A new map has much to make at once, and clouds still cover it: the soils come some frames later. */
const FIRST_SOILS_FRAMES = 5;
/** How many fruits fly at most, however many were harvested. */
const MOST_FLYING = 6;

const PlantViewH = bind(
  CBaseView,
  { soilBox: repeat(() => PlantSoilItem, { flow: 'box', x: 0, y: 0 }) },
  { w: 0, h: 0 },
);

/** The field on the map. A tap harvests, hurries or chooses a soil. */
@component('PlantView')
export class PlantView extends PlantViewH {
  private isFilled = false;

  override regView(): void {
    const { GROWING, HARVEST, SOW } = PlantMsg;
    this.regViewFun(PlantModule.ins, [GROWING, HARVEST, SOW], this.updateSoils);
    this.regViewFun(PlantHelper.ins, GROWING, this.updateSoils);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.updateSoils);
  }

  override onShow(): void {
    if (this.isFilled) this.updateSoils();
    else this.timer.frameOnce(FIRST_SOILS_FRAMES, this, this.fill);
  }

  /** For guides: something to harvest, else a place to sow. */
  getPlantCell(): Node | undefined {
    return this.getMatureSoil() ?? this.cellIn(PlantSoilState.Plantable);
  }

  getMatureSoil(): Node | undefined {
    return this.cellIn(PlantSoilState.Harvestable);
  }

  /** Harvests each soil by itself, so that it shows what it has borne. */
  oneKeyHarvest(): void {
    const soils = PlantModule.ins.soilsIn(PlantSoilState.Harvestable);
    if (soils.length === 0) App.tips.toast('没有可收获的作物');
    for (const soil of soils) void this.harvest(soil);
  }

  private async harvest(soil: PlantSoilVoData): Promise<void> {
    const rewards = await PlantNetCmd.ins.harvest([soil.index]);
    if (!rewards) return;
    const flying = rewards.flatMap((reward) =>
      Array.from({ length: Math.min(MOST_FLYING, reward.amount) }, () => ({
        ...reward,
        amount: 1,
        meta: FlyRewardTag.__INSTALLATION_FLY_REWARD_TAG,
      })),
    );
    const from = this.cellOf(soil);
    if (from) void CommonFlyEffect.Play(CommonFlyEffectData.create(flying, from));
  }

  private fill(): void {
    this.isFilled = true;
    this.updateSoils();
  }

  /** Before the house is built there is nothing to see but earth. */
  private updateSoils(): void {
    if (!this.isFilled) return;
    this.soilBox.visible = !!PlantModule.ins.getBuild()?.isUnlock();
    const { soils } = PlantModule.ins;
    const places = soilPlaces(soils.length);
    this.soilBox.show(soils, (item, soil, index) => {
      const { x = 0, y = 0, size = 1 } = places[index] ?? {};
      item.pos(x, y).scaleXY(size, size);
      item.setData(soil, () => this.onSoil(soil));
    });
    UIUtil.changeUILayer(this.node, this.node.layer);
  }

  private onSoil(soil: PlantSoilVoData): void {
    const state = soil.getState();
    if (state === PlantSoilState.Harvestable) void this.harvest(soil);
    else if (state === PlantSoilState.Locked) App.tips.toast(`灵田${soil.getUnlockLevel() ?? ''}级解锁`);
    else if (state === PlantSoilState.Planted) this.hurry(soil);
    else {
      PlantHelper.ins.choose(soil);
      PlantScene.openUI();
    }
    GuideMgr.ins.delayUpDis();
    GuideTriggerMgr.ins.upDis();
  }

  private hurry(soil: PlantSoilVoData): void {
    SpeedUpPickWin.openUI({
      endTime: () => soil.ripeTime,
      totalMs: soil.getSeed()?.cycleMs ?? 0,
      use: (itemId, count, close) => PlantNetCmd.ins.useItemToSpeedUp(soil.index, itemId, count, close),
    });
  }

  private cellIn(state: PlantSoilState): Node | undefined {
    return this.cellOf(PlantModule.ins.soilsIn(state)[0]);
  }

  private cellOf(soil: PlantSoilVoData | undefined): Node | undefined {
    return soil && this.soilBox.items[soil.index - 1]?.clickBox;
  }
}
