import { component } from '#engine/scene/ClassRegistry';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const ICON = { w: 99, h: 88 };

const TigerMachineSlotItemH = bind(
  CBaseView,
  { iconImg: image('', { w: ICON.h, h: ICON.h }) },
  { flow: 'stack', w: 136, h: 96 },
);

/** One symbol on a reel. */
@component('TigerMachineSlotItem')
export class TigerMachineSlotItem extends TigerMachineSlotItemH {
  setData({ rewards }: { rewards?: RewardSOs | undefined }): void {
    this.iconImg.skin = rewards?.item1st?.parser?.getShowImg(ICON.w, ICON.h) ?? '';
  }
}
