import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsStarConfig } from '#features/martialArts/model/rows/MartialArtsStarConfig';
import { CELL_SIZE, cardFace, drawFace, lookOfKind } from '#features/martialArts/view/cell/cardFace';
import {
  MartialArtsCreatStarComponent,
  starRowBox,
} from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { MartialArtsDetailWin } from '#features/martialArts/view/MartialArtsDetailWin';
import { RewardCell } from '#model/cell/RewardCell';
import { QualityUrlUtil } from '#model/quality/QualityUrlUtil';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, label, view } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { DealtCard } from './Deal';

export const GREAT_ART = 'AN';
/** The rank of the best that could be drawn, above every quality. */
const GRAND_RANK = 9;
/** The purple glow has a single animation, which plays over the card. */
const PURPLE_GLOW = 'gongfa_zi';

const WHOLE = { x: 0, y: 0, ...CELL_SIZE };

const HeroLotteryEffectItemH = bind(
  CBaseView,
  {
    martialArtsBox: box(WHOLE, { ...cardFace(CELL_SIZE.w), starBox: starRowBox({ x: 0, y: -48 }) }),
    otherBox: backed(
      box(WHOLE, { rewItem: view(() => RewardCell, { x: 0, y: 20 }), rewNameTF: label('', { x: 0, y: -68, w: 128 }) }),
      LookPicture.card,
    ),
  },
  CELL_SIZE,
);

/** The star row of a reward that is a martial art. */
export function artOf({ type, code }: RewardRecord): MartialArtsStarConfig | undefined {
  return type === RewardType.MARTIAL_ARTS.name ? MartialArtsStarConfig.get(code) : undefined;
}

/** One reward of a draw, as a card. A martial art glows by its quality. */
@component('HeroLotteryEffectItem')
export class HeroLotteryEffectItem extends HeroLotteryEffectItemH implements DealtCard {
  private art: MartialArtsStarConfig | undefined;
  private isGrand = false;

  override onShow(): void {
    this.addClick(this.martialArtsBox, () => MartialArtsDetailWin.openUI2(this.art?.baseLo, this.art?.star));
  }

  override onHide(): void {
    this.stopAni();
  }

  get rank(): number {
    if (this.isGrand) return GRAND_RANK;
    return this.quality + (this.art?.baseLo?.type === GREAT_ART ? 1 : 0);
  }

  /** Shows a reward without its glow. `isGrand`: nothing better could be drawn. */
  setData(reward: RewardRecord, isGrand = false): void {
    const art = artOf(reward);
    this.art = art;
    this.isGrand = isGrand;
    this.stopAni();
    this.martialArtsBox.visible = !!art?.baseLo;
    this.otherBox.visible = !art?.baseLo;
    if (art?.baseLo) {
      drawFace(this, lookOfKind(art.baseLo, art.qualityLo));
      MartialArtsCreatStarComponent.creatStar(this.starBox, art.star, 0.9);
    } else {
      this.rewItem.setData(reward);
      this.rewNameTF.text = this.rewItem.rewardParser?.getName() ?? '';
    }
  }

  /** 0 puts the glow out, anything else lights it. A great art glows as the quality above its own. */
  setAniAlpha(alpha: number): void {
    const glow = alpha === 0 ? '' : QualityUrlUtil.MARTIAL_ARTS_QUALITY_URL(this.rank);
    loopClip(this.downSpine, glow, glow === PURPLE_GLOW ? '' : 'loop_down');
    loopClip(this.upSpine, glow, glow === PURPLE_GLOW ? 'loop' : 'loop_up');
  }

  stopAni(): void {
    this.setAniAlpha(0);
  }

  onLanded(): void {
    this.setAniAlpha(255);
  }

  private get quality(): number {
    return this.art?.qualityLo?.quality ?? 0;
  }
}
