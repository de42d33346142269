import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BOTTOM_BAR_HEIGHT } from '#main/scene/MainPlace';
import { followOwned } from '#model/followOwned';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, label, repeat, row, scroll, view } from '#ui/layout/pieces';
import { SwitchButtonScript } from '#ui/widgets/SwitchButtonScript';
import { InstallationUIMgr } from '../../map/InstallationUIMgr';
import { FIELD_PLACE } from '../../map/mapPlaces';
import { PlantHelper } from '../PlantHelper';
import { PlantModule } from '../PlantModule';
import { PlantMsg } from '../PlantMsg';
import { PlantSeedVoData } from '../PlantSeedVoData';
import { PlantSoilState } from '../PlantSoilVoData';
import { PlantExchangeWin } from './PlantExchangeWin';
import { PlantSeedItem } from './PlantSeedItem';

const HEIGHT = 368;
/** How far below the field the map looks, so that all soils are seen above the panel. */
const ABOVE_PANEL = 200;

const PlantSceneH = bind(CBaseScene, {
  seedPanel: backed(
    box(
      { wleft: 0, wright: 0, wbottom: BOTTOM_BAR_HEIGHT, h: HEIGHT },
      {
        descTF: label('', { x: -16, y: 140, w: 560, size: TypeSize.small, color: Look.fadedInk }),
        panel: scroll(
          { horizontal: true, x: 0, y: 32, w: 656, h: 184 },
          { seedBox: repeat(() => PlantSeedItem, { flow: 'row', gap: 4 }) },
        ),
        actionRow: row(
          { x: 0, y: -108, gap: 16, live: true },
          {
            oneKeySwitch: view(() => SwitchButtonScript, {}, { key: 'ONEKEY_PLANT', text: '一键种植' }),
            harvestBtn: button('一键收获', { main: true, w: 192 }),
            storeBtn: button('换取', { w: 160 }),
          },
        ),
        closeBtn: closeButton({ x: 312, y: 144 }),
      },
    ),
    LookPicture.window,
  ),
});

/** The seeds, below the field: a tap sows the chosen soil. The map above can still be touched. */
@component('PlantScene')
export class PlantScene extends PlantSceneH {
  override useSceneStack = false;
  override stopPropagation = false;

  /** The seeds come up where the soil lay: the second tap of a double one would sow one. */
  override onOpen(): void {
    TouchInput.ins.dropSecondTap();
  }

  /** Behind the seeds lie houses, which a second tap would open. */
  override onClose(): void {
    TouchInput.ins.dropSecondTap();
  }

  override regView(): void {
    this.regViewFun(PlantModule.ins, [PlantMsg.SOW, PlantMsg.HARVEST, PlantMsg.GROWING], this.redraw);
    followOwned(this, this.redraw);
  }

  override onShow(): void {
    InstallationUIMgr.ins.compelHideOrShow(true);
    InstallationUIMgr.ins.getMapView().cameraController.moveTo(FIELD_PLACE.x, FIELD_PLACE.y - ABOVE_PANEL);
    this.setTap(() => this.closeSelf(), this.closeBtn);
    this.setTap(() => PlantExchangeWin.openUI(0), this.storeBtn);
    this.setTap(() => InstallationUIMgr.ins.getMapView().plantView.oneKeyHarvest(), this.harvestBtn);
    this.descTF.text = PlantValueConfigLO.VIEW_DESC;
    this.redraw();
  }

  override onHide(): void {
    PlantHelper.ins.choose(undefined);
    InstallationUIMgr.ins.compelHideOrShow(false);
  }

  /** For guides: the first when the player has none of the wanted. */
  getSeedItem(id: number): Node | undefined {
    const { items } = this.seedBox;
    return (items.find(({ seedId }) => seedId === id) ?? items[0])?.node;
  }

  private redraw(): void {
    const seeds = PlantSeedVoData.getAll().filter(({ owned }) => owned > 0);
    this.seedBox.show(seeds, (item, seed) => item.setData(seed, () => void this.sow(seed)));
    this.harvestBtn.gray = PlantModule.ins.soilsIn(PlantSoilState.Harvestable).length === 0;
  }

  private async sow(seed: PlantSeedVoData): Promise<void> {
    GuideMgr.ins.delayUpDis();
    if (!seed.isUnlock) App.tips.toast(`灵田${seed.unlockLevel}级解锁该种子`);
    else if (await PlantHelper.ins.sow(seed)) this.closeSelf();
  }
}
