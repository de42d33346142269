import { component } from '#engine/scene/ClassRegistry';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { button, image, label, row, title, view } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import type { OnRewards } from '../DartsNetCmd';
import { reportPress } from '../view/actions';
import { MIDDLE } from '../view/pieces';
import { DartsLotteryCostItem } from './DartsLotteryCostItem';
import { drawOrBuy, purchaseFor } from './drawOrBuy';

/** An option with more draws than this gets the main button. */
const FEW_DRAWS = 15;
const SIZE = { w: 272, h: 120 };

const DartsLotteryBtnH = bind(
  CBaseView,
  {
    lotteryBtn: button(
      '',
      { ...MIDDLE, ...SIZE, skin: '' },
      {
        btnImg: image('', { ...MIDDLE, ...SIZE, stretch: true }),
        btnTF: title('', { x: 0, y: 22, size: 32, stroke: Look.ink }),
        plateImg: image(LookPicture.plate, { x: 0, y: -22, w: 216, h: 40, stretch: true }),
        costBox: row(
          { x: 0, y: -22, gap: 4 },
          {
            costItem: view(() => DartsLotteryCostItem),
            addTF: label('+', { color: Look.paper }),
            costBuy: view(() => DartsLotteryCostItem),
          },
        ),
        redImg: redPoint(RedPointId.DARTS_LOTTERY, { x: 124, y: 48 }),
      },
    ),
  },
  SIZE,
);

/** Draws by one price option. It shows the draw items that are there, and the money for the rest. */
@component('DartsLotteryBtn')
export class DartsLotteryBtn extends DartsLotteryBtnH {
  /** Shows what was drawn. */
  callBack: OnRewards = () => {};
  /** Which of the model's price options it stands for. */
  optionIndex = 0;

  override regView(): void {
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, this.onTap);
    this.updateView();
  }

  updateView(): void {
    const option = DartsModule.ins.GetLotteryCost(this.optionIndex);
    this.visible = !!option;
    if (!option) return;
    this.btnTF.text = `淬炼${option.times}次`;
    this.btnImg.skin = option.times <= FEW_DRAWS ? 'btn_yellow' : LookPicture.mainButton;

    const { oneCost } = option;
    const purchase = option.IsEnough() ? undefined : purchaseFor(option);
    const items = purchase ? option.ownedItems : option.neededItems;
    this.costItem.visible = items > 0;
    this.costBuy.visible = !!purchase;
    this.addTF.visible = !!purchase && items > 0;
    if (oneCost) this.costItem.SetCost(oneCost, items / oneCost.amount, !purchase);
    if (purchase) this.costBuy.SetCost(purchase.price, purchase.count, true);
    fitView(this.node);
  }

  private onTap(): void {
    reportPress();
    const option = DartsModule.ins.GetLotteryCost(this.optionIndex);
    if (option) drawOrBuy(option, this.callBack);
  }
}

/** For a layout: the buttons of both price options. */
export const lotteryButtons = (place: Place = {}) =>
  row(
    { gap: 32, ...place },
    {
      leftBtn: view(() => DartsLotteryBtn),
      rightBtn: view(() => DartsLotteryBtn, {}, { optionIndex: 1 }),
    },
  );
