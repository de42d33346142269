import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PooledIcon } from '#model/cell/PooledIcon';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { box, image, repeat } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { CavernEventType } from '../CavernEventType';
import { CavernMgr } from '../CavernMgr';
import { CavernModule } from '../CavernModule';
import { CavernMsg } from '../CavernMsg';
import { findWay } from '../findWay';
import type { Cell } from '../path/Cell';
import { CavernCellState } from '../records';
import { CavernEventUnit, SWALLOW_MS } from './CavernEventUnit';
import { CavernGroundUnit } from './CavernGroundUnit';
import { CavernPlayer } from './CavernPlayer';
import { PITCH, placeOf } from './place';

const FLOOR = { w: 720, h: 888 } as const;

const CavernMapViewH = bind(
  CBaseView,
  {
    floorImg: image('cavern_floor', { x: 0, y: 0, ...FLOOR }),
    groundLayer: repeat(() => CavernGroundUnit, { flow: 'box', x: 0, y: 0 }),
    /** The player's figure stands among the things. */
    eventLayer: repeat(() => CavernEventUnit, { flow: 'box', x: 0, y: 0 }),
    wispBox: box({ x: 0, y: 0 }),
  },
  FLOOR,
);

/** One floor of the cavern. */
@component('CavernMapView')
export class CavernMapView extends CavernMapViewH {
  private readonly player = createView(CavernPlayer);
  /** The censers that still burn. */
  private censers: Cell[] = [];

  override onInit(): void {
    this.player.onStep = () => this.sort();
    this.eventLayer.node.addChild(this.player);
  }

  override regView(): void {
    this.regViewFun(CavernModule.ins, CavernMsg.INFO, this.showFloor);
    this.regViewFun(CavernModule.ins, [CavernMsg.MOVE, CavernMsg.EVENT_COMPLETE], this.refreshMap);
  }

  override onShow(): void {
    this.fitFloor();
    this.showFloor();
  }

  override onHide(): void {
    CavernMgr.ins.forget();
  }

  /** The hidden cell to which the player has the shortest way. */
  getHiddenUnit(): CavernGroundUnit | undefined {
    const { cells } = CavernModule.ins;
    const [nearest] = cells
      .filter((cell) => CavernModule.ins.getCellState(cell) === CavernCellState.UNEXPLORE)
      .flatMap((cell) => {
        const way = findWay(this.player.coord, cell);
        return way ? { cell, steps: way.length } : [];
      })
      .sort((a, b) => a.steps - b.steps);
    return nearest && this.groundLayer.items[cells.indexOf(nearest.cell)];
  }

  /** The more cells a floor has, the smaller they are, so that all of them lie on its picture. */
  private fitFloor(): void {
    const { columns, rows } = CavernModule.ins;
    const scale = Math.min(1, FLOOR.w / (columns * PITCH.w), FLOOR.h / (rows * PITCH.h));
    for (const layer of [this.groundLayer.node, this.eventLayer.node, this.wispBox]) layer.scaleXY(scale, scale);
  }

  private showFloor(): void {
    const { point } = CavernModule.ins;
    if (!point) return;
    CavernMgr.ins.forget();
    for (const part of [...this.groundLayer.items, ...this.eventLayer.items]) part.reset();
    this.censers = [];
    this.refreshMap();
    this.player.place(point);
  }

  private refreshMap(): void {
    const model = CavernModule.ins;
    const isBurning = (cell: Cell) => model.getEventType(cell) === CavernEventType.CLEAR_SMOKE;
    const burnt = this.censers.find((cell) => !isBurning(cell));
    this.censers = model.events.map(({ cell }) => cell).filter(isBurning);
    this.groundLayer.show(model.cells, (unit, cell) => {
      const { x, y } = placeOf(cell);
      unit.node.pos(x, y);
      unit.setTap(() => void CavernMgr.ins.tap(cell, this.player));
      const wasInFog = unit.isInFog;
      unit.show(model.getCellState(cell), !!burnt);
      if (burnt && wasInFog && !unit.isInFog) this.swallow(cell, burnt);
    });
    this.eventLayer.show(model.events, (unit, event) => unit.show(event));
    this.sort();
  }

  /** The fog of a cell flies into the censer. */
  private swallow(cell: Cell, censer: Cell): void {
    const { node } = PooledIcon.Get('cavern_fog');
    const { x, y } = placeOf(cell);
    this.wispBox.addChild(node.pos(x, y));
    const end = { ...placeOf(censer), scaleX: 0.2, scaleY: 0.2 };
    App.Tween.to(node, end, SWALLOW_MS, 'quadIn', () => node.release());
  }

  /** What is nearer lies over what is farther. */
  private sort(): void {
    UIUtil.sortByPositionY(this.eventLayer.node);
  }
}
