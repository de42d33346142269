import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { StringUtil } from '#framework/StringUtil';
import { TaskState } from '#main/tasks/TaskState';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { claimStateOf } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, repeat, title } from '#ui/layout/pieces';
import type { PalaceLayer, RebornPalaceTaskModel } from '../RebornPalaceTaskModel';

const CELL_SCALE = 0.56;
const AMOUNT_SCALE = 1.25;
const GROUND_WIDTH = 560;
/** Each layer is this much narrower than the one below it. */
const TAPER = 20;
const EAVES = 20;

const RebornPalaceLayerItemH = bind(
  CBaseView,
  {
    wallImg: image(LookPicture.card, { x: 0, y: -8, w: 520, h: 88, stretch: true }),
    roofImg: image('scenery_eaves', { x: 0, y: 42, w: GROUND_WIDTH, h: 32 }),
    titleTF: title('', {
      x: -192,
      y: 8,
      w: 160,
      anchorX: 0,
      size: TypeSize.large,
      align: 'left',
      color: Look.cinnabar,
    }),
    costImg: image('', { x: -178, y: -24, w: 28, h: 28 }),
    progressTF: label('', { x: -160, y: -24, w: 160, anchorX: 0, size: TypeSize.small, align: 'left' }),
    contentBox: repeat(() => ClaimableCell, { flow: 'row', gap: 6, x: 198, y: -6, w: 200, anchorX: 1, justify: 'end' }),
  },
  { w: GROUND_WIDTH, h: 96 },
);

/** One layer of the tower. A tap anywhere on it claims it. */
@component('RebornPalaceLayerItem')
export class RebornPalaceLayerItem extends RebornPalaceLayerItemH {
  private claimable: PalaceLayer | undefined;

  override onShow(): void {
    this.addClick(this.wallImg, this.claim);
  }

  setData(layer: PalaceLayer, model: RebornPalaceTaskModel): void {
    const number = model.tasksDatas.indexOf(layer) + 1;
    const taskState = model.getState(layer);
    const state = claimStateOf(taskState === TaskState.FINISH, taskState === TaskState.END);
    const [, unit = ''] = model.baseLO?.desc.split(':') ?? [];
    this.claimable = taskState === TaskState.FINISH ? layer : undefined;
    this.roofImg.w = GROUND_WIDTH - (number - 1) * TAPER;
    this.wallImg.w = this.roofImg.w - 2 * EAVES;
    this.titleTF.text = `第${StringUtil.getChineseNum(number)}层`;
    this.costImg.skin = model.baseLO?.costImg ?? '';
    this.progressTF.text = `${Math.min(model.getTaskPro(), layer.costAmount)}/${layer.costAmount}${unit}`;
    this.progressTF.fontColor = taskState === TaskState.IN_PROGRESS ? Look.fadedInk : Look.jade;
    this.contentBox.show(layer.rewards?.list ?? [], (cell, reward) => {
      cell.scaleXY(CELL_SCALE, CELL_SCALE).setData({ reward, state, onClaim: () => this.claim() });
      cell.amountScale = AMOUNT_SCALE;
    });
  }

  private claim(): void {
    const layer = this.claimable;
    if (layer) ActivityNetCmd.ins.drawItemReward(layer.baseId, `${layer.id}`, layer.id);
  }
}
