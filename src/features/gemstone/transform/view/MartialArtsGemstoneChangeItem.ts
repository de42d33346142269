import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { GemstoneCompsiteMgr } from '../../compose/GemstoneCompsiteMgr';
import { GemstoneModule } from '../../model/GemstoneModule';
import { LOCK } from '../../view/GemSocket';
import type { TransformCandidate } from '../candidates';

const MartialArtsGemstoneChangeItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: 0, y: 0, scale: 0.88 }),
    recoverImg: image(LookPicture.plate, { x: 0, y: 0, w: 92, h: 92, stretch: true }),
    selectImg: image('', { x: 0, y: 0, w: 56, h: 56 }),
    levelTF: label('', { x: 42, y: -32, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
  },
  { w: 104, h: 104 },
);

/** One gem that can be changed; an inlaid one is behind a lock. */
@component('MartialArtsGemstoneChangeItem')
export class MartialArtsGemstoneChangeItem extends MartialArtsGemstoneChangeItemH {
  setData({ onlyId, index, marOnlyId }: TransformCandidate, chosen: TransformCandidate | undefined): void {
    const gem = GemstoneModule.ins.stock.gemstoneVoToOnlyId(onlyId);
    const isWorn = marOnlyId !== undefined;
    const isChosen = !isWorn && chosen?.onlyId === onlyId && chosen.index === index;
    this.rewItem.setData(GemstoneCompsiteMgr.ins.gemstoneParser(gem?.levelLo));
    this.rewItem.allowClick(false);
    this.rewItem.changeSelected(isChosen);
    this.recoverImg.alpha = isChosen ? 0.2 : 0.6;
    this.levelTF.text = gem ? `${gem.level}级` : '';
    this.recoverImg.visible = this.selectImg.visible = isChosen || isWorn;
    this.selectImg.skin = isChosen ? 'img_common_dg05' : LOCK;
  }
}
