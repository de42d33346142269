import { component } from '#engine/scene/ClassRegistry';
import { showArrows } from '#features/gifts/view/pageArrows';
import { DartsLotteryConfigLO } from '#tables/darts/DartsLotteryConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, label, repeat, title } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { arrows } from '../view/pieces';
import { DartsLotteryRateItem } from './DartsLotteryRateItem';

const DartsLotteryRateWinH = bind(CBaseWin, {
  titleTF: title('淬炼概率'),
  levelBox: box(
    { w: 496, h: 72 },
    {
      captionTF: label('淬炼等级', { x: 32, y: 0, align: 'right', size: TypeSize.large }),
      levelTF: title('', { x: 48, y: 0, align: 'left', size: 44, color: Look.cinnabar }),
      ...arrows({ x: -212, y: 0 }, { x: 212, y: 0 }),
    },
  ),
  rateNode: repeat(() => DartsLotteryRateItem, { gap: 8 }),
});

/** The chance of each quality, at any level of the draw. */
@component('DartsLotteryRateWin')
export class DartsLotteryRateWin extends DartsLotteryRateWinH {
  private index = 0;

  override onShow(): void {
    this.addClick(this.leftBtn, () => this.showLevel(this.index - 1));
    this.addClick(this.rightBtn, () => this.showLevel(this.index + 1));
    this.showLevel(
      Math.max(
        0,
        DartsLotteryConfigLO.getAll().findIndex(({ id }) => id === DartsModule.ins.lottery?.level),
      ),
    );
  }

  private showLevel(index: number): void {
    const levels = DartsLotteryConfigLO.getAll();
    this.index = (index + levels.length) % levels.length;
    const { id = '', qualityInfo: weights } = levels[this.index] ?? {};
    const total = weights?.values.reduce((sum, weight) => sum + weight, 0);
    showArrows(this, this.index, levels.length);
    this.levelTF.text = `${id}`;
    this.rateNode.show(DartsQualityConfigLO.getAll(), (item, quality) =>
      item.setData(quality, total ? (weights?.get(quality.id) ?? 0) / total : 0),
    );
    fitView(this.node);
  }
}
