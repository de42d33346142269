import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsHandbookStarView } from '#features/martialArts/handbook/view/MartialArtsHandbookStarView';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsZhaoshiDetailHandbookItem } from '#features/martialArts/moves/view/MartialArtsZhaoshiDetailHandbookItem';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const PiecesH = bind(CBaseWin, {
  moveList: list(() => MartialArtsZhaoshiDetailHandbookItem, { h: 640 }),
  starView: view(() => MartialArtsHandbookStarView),
});

/** Parts of the handbooks that no screen lists. */
@component('MartialArtsHandbookPieces')
class Pieces extends PiecesH {
  override onShow(): void {
    const [card] = MartialArtsModule.ins.deployedCards();
    this.moveList.array = MartialArtsZhaoShiConfigLO.getAll().slice(1);
    if (card) this.starView.onUpdate(card);
  }
}

export const sample: Sample = async ({ login }) => {
  await login();
  Pieces.openUI();
};
