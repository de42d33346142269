import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, grid, label, row, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { PetLotteryPoolOddBox } from './PetLotteryPoolOddBox';

/** A row of a pool's odds. */
export interface OddsGroup {
  readonly name: string;
  readonly odd: number;
  readonly rews: RewardSOs | undefined;
  /** The chance of each reward. */
  readonly pros?: readonly number[] | undefined;
}

const PetLotteryPoolOddItemH = bind(
  CBaseView,
  {
    headBox: row(
      { gap: 0 },
      {
        qualityNameTF: label('', { w: 288, size: 28, align: 'left' }),
        oddTF: label('', { w: 208, align: 'right', color: Look.cinnabar }),
      },
    ),
    areaBox: box({ w: 496 }, { contentBox: grid({ x: 0, y: 0, w: 496, columns: 4 }) }),
    prefab: template(() => PetLotteryPoolOddBox),
  },
  { frame: 'card', w: 560, gap: 8 },
);

/** One group of a pool's odds; as high as its companions need. */
@component('PetLotteryPoolOddItem')
export class PetLotteryPoolOddItem extends PetLotteryPoolOddItemH {
  declare dataSource: OddsGroup;
  private readonly boxes: PetLotteryPoolOddBox[] = [];

  show(): void {
    const { name, odd, rews, pros } = this.dataSource;
    this.qualityNameTF.text = name;
    this.oddTF.text = `概率：${AttributeMgr.toProValueStr(odd, true)}`;
    UIUtil.simpleReuse(
      this.contentBox,
      this.boxes,
      this.prefab,
      rews?.parserList ?? [],
      (cell: PetLotteryPoolOddBox, index: number) => cell.setData(pros?.[index]),
    );
    this.contentBox.getComponent(Layout)?.updateLayout();
    this.areaBox.h = this.contentBox.h;
    fitView(this.node);
  }
}
