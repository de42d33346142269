import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { ALL } from '../../model/MartialArtsType';
import { CELL_SIZE, wornMark } from '../../view/cell/cardFace';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { openCard } from '../../view/openCard';
import { MartialArtsDeployMgr, type OnDeployed } from '../MartialArtsDeployMgr';

/** Units from which on a finger drags or scrolls instead of tapping. */
export const DRAG_DISTANCE = 10;
const LONG_PRESS_SECONDS = 0.8;

const MartialArtsDeplaoyOverItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0 }),
    selectImg: image('art_chosen', { x: 0, y: 0, ...CELL_SIZE, visible: false }),
    wearImg: wornMark(),
  },
  CELL_SIZE,
);

/** A card to choose from: a tap deploys it or takes it off, a long press opens it. */
@component('MartialArtsDeplaoyOverItem')
export class MartialArtsDeplaoyOverItem extends MartialArtsDeplaoyOverItemH {
  declare dataSource: number;
  private onDeployed: OnDeployed | undefined;

  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.timeToTrigger = LONG_PRESS_SECONDS;
    press.dragDistance = DRAG_DISTANCE;
    press.onLongPressDown = () => this.card && openCard(this.card, ALL);
    press.onClick = () =>
      this.card && MartialArtsDeployMgr.ins.deploy(this.card.isAssist(), this.dataSource, this.onDeployed);
  }

  show(onDeployed: OnDeployed): void {
    this.onDeployed = onDeployed;
    this.baseItem.setData(this.card);
    this.selectImg.visible = this.wearImg.visible = !!this.card?.isWear();
  }

  private get card() {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.dataSource);
  }
}
