import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, redDot, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { CELL_SIZE, wornMark } from '../../view/cell/cardFace';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import type { OnDeployed, SlotLineup } from '../SlotLineup';

/** Units from which on a finger drags or scrolls instead of tapping. */
export const DRAG_DISTANCE = 10;
const LONG_PRESS_SECONDS = 0.8;

const MartialArtsDeplaoyOverItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0 }),
    selectImg: image('art_chosen', { x: 0, y: 0, ...CELL_SIZE, visible: false }),
    wearImg: wornMark(),
    slotImg: image('', { x: 58, y: 42, w: 38, h: 38 }),
    redImg: redDot({ x: 64, y: 92 }),
  },
  CELL_SIZE,
);

/** The view that offers the cards. */
interface CardHost {
  readonly lineup: SlotLineup;
  readonly playEntries: OnDeployed;
  drawCard(cell: MartialArtsBaseCell, onlyId: number): void;
  openCard(onlyId: number): void;
  /** Marks the cards that a free slot waits for. */
  readonly showsAwaited: boolean;
  /** Marks a deployed card with the number of its slot. */
  readonly showsSlots: boolean;
}

/** A card to choose from: a tap deploys it or takes it off, a long press opens it. */
@component('MartialArtsDeplaoyOverItem')
export class MartialArtsDeplaoyOverItem extends MartialArtsDeplaoyOverItemH {
  declare dataSource: number;
  private host: CardHost | undefined;

  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.timeToTrigger = LONG_PRESS_SECONDS;
    press.dragDistance = DRAG_DISTANCE;
    press.onLongPressDown = () => this.host?.openCard(this.dataSource);
    press.onClick = () => void this.deploy();
  }

  show(host: CardHost): void {
    this.host = host;
    host.drawCard(this.baseItem, this.dataSource);
    this.selectImg.visible = this.wearImg.visible = !!this.card?.isWear();
    this.redImg.visible = host.showsAwaited && host.lineup.isAwaited(this.dataSource);
    const slot = host.showsSlots ? host.lineup.slotOf(this.dataSource) : undefined;
    this.slotImg.skin = slot ? MartialArtsDeployMgr.deployPosShuzhiIcon(slot) : '';
  }

  private async deploy(): Promise<void> {
    const { host, card } = this;
    if (!host || !card) return;
    await host.lineup.deploy(card.isAssist(), card.onlyId, host.playEntries);
    // The cards have changed places: the second of two quick taps, begun before that or not, would hit another one.
    TouchInput.ins.cover();
    TouchInput.ins.dropSecondTap();
  }

  private get card() {
    return this.host?.lineup.cardOf(this.dataSource);
  }
}
