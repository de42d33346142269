import { component } from '#engine/scene/ClassRegistry';
import { type MoveRow, moveQualityRow } from '#features/martialArts/moves/moveRows';
import { MartialArtsZhaoshiBaseCell } from '#features/martialArts/moves/view/MartialArtsZhaoshiBaseCell';
import { MartialArtsZhaoshiWin } from '#features/martialArts/moves/view/MartialArtsZhaoshiWin';
import { StringUtil } from '#framework/StringUtil';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { Chance } from '../recruit/odds';

const ZhaoshiLotteryPoolOddRewardItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: 0, y: 34 }),
    qualityImg: image('', { x: 0, y: -40, w: 120, h: 36 }),
    nameTF: label('', { x: 0, y: -40, w: 104, size: TypeSize.small }),
    proTF: label('', { x: 0, y: -74, size: TypeSize.small, color: Look.cinnabar }),
  },
  { w: 124, h: 180 },
);

/** A move with its chance. */
@component('ZhaoshiLotteryPoolOddRewardItem')
export class ZhaoshiLotteryPoolOddRewardItem extends ZhaoshiLotteryPoolOddRewardItemH {
  private kind: MoveRow | undefined;

  override onShow(): void {
    this.addClick(this, () => this.kind && MartialArtsZhaoshiWin.openUI(this.kind, true), true);
  }

  setData({ reward, chance }: Chance): void {
    this.kind = MartialArtsZhaoShiConfigLO.get(reward.code);
    this.proTF.text = chance ? StringUtil.num2Per(chance) : '';
    this.nameTF.text = this.kind?.name ?? '';
    this.qualityImg.skin = (this.kind && moveQualityRow(this.kind)?.handBookDiIcon) ?? '';
    if (this.kind) this.baseItem.setLoData(this.kind);
  }
}
