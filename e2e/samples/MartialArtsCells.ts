import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { MartialArtsDeployBaseCell } from '#features/martialArts/view/cell/MartialArtsDeployBaseCell';
import { MartialArtsItem } from '#features/martialArts/view/cell/MartialArtsItem';
import { MartialArtsSquareItem } from '#features/martialArts/view/cell/MartialArtsSquareItem';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** Martial arts as cards of every kind, and as small cells. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  for (const [index, kind] of MartialArtsConfig.getAll().entries()) {
    const item = createView(MartialArtsItem);
    root.addChildLast(item.pos(-295 + 118 * (index % 6), 540 - 166 * Math.floor(index / 6)));
    item.node.scaleXY(0.76, 0.76);
    item.setLotteryData(kind, kind.defaultQualityLo);
  }
  const [card] = MartialArtsModule.ins.deployedCards();
  const [slot, square, boss] = [
    createView(MartialArtsDeployBaseCell),
    createView(MartialArtsSquareItem),
    createView(MainBossSkillItem),
  ];
  for (const [index, cell] of [slot, square, boss].entries()) root.addChildLast(cell.pos(-140 + 140 * index, -450));
  slot.setData(card);
  square.setData(card);
  boss.dataSource = card;
  boss.setData();
};
