import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, repeat } from '#ui/layout/pieces';
import { getLayerInfos, type Storey } from '../storeys';
import { TowerModule } from '../TowerModule';
import { STOREY_HEIGHT, TowerLayerItem } from './TowerLayerItem';

const [ABOVE, BELOW] = [4, 2];
const SINK_MS = 1000;
const CLEARED = '已通关';

const TowerColumnH = bind(
  CBaseView,
  { contentBox: box({ x: 0, y: 0 }, { layers: repeat(() => TowerLayerItem, { x: 0, y: 0, flow: 'box' }) }) },
  { w: 560, h: STOREY_HEIGHT },
);

/** The part of the tower around the player's floor, which stands at this view's middle. */
@component('TowerColumn')
export class TowerColumn extends TowerColumnH {
  private onSunk: (() => void) | null = null;

  override onHide(): void {
    this.stop();
  }

  /** Lets the tower sink by one storey. `onSunk` then fills it again. Of several calls only the last counts. */
  sink(onSunk: () => void): void {
    const isSinking = !!this.onSunk;
    this.onSunk = onSunk;
    if (isSinking) return;
    App.Tween.to(this.contentBox, { y: -STOREY_HEIGHT }, SINK_MS, 'sineInOut', () => {
      const then = this.onSunk;
      this.stop();
      then?.();
    });
  }

  updateTower(): void {
    if (this.onSunk) return;
    const { above, centre, below } = getLayerInfos(TowerModule.ins, ABOVE, BELOW);
    const upper: (Storey | null)[] = above.length < ABOVE ? [...above, null] : above;
    const lower: (Storey | null)[] = below.length < BELOW ? [...below, null] : below;
    // The roof stands on the highest storey, which is the player's when all is cleared.
    const storeys = [...lower.reverse(), ...(centre ? [centre, ...upper] : [null])];
    this.layers.show(storeys, (item, storey, index) => {
      item.pos(0, (index - lower.length) * STOREY_HEIGHT);
      if (storey) item.setData(storey);
      else if (index === 0 && centre) item.showEnd('tower_base');
      else item.showEnd('tower_spire', centre ? '' : CLEARED);
    });
  }

  private stop(): void {
    this.onSunk = null;
    App.Tween.clearAll(this.contentBox);
    this.contentBox.y = 0;
  }
}
