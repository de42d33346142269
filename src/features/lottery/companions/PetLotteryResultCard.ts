import { component } from '#engine/scene/ClassRegistry';
import { CELL_SIZE } from '#features/martialArts/view/cell/cardFace';
import { PetHelper } from '#features/pet/model/PetHelper';
import { App } from '#framework/App';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, image, label, row, spine, title } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { DealtCard } from '../recruit/result/Deal';
import { ON_NIGHT } from '../recruit/view/pieces';
import { companionOf, isCompanion } from './companionCards';
import { PetLotteryInfoWin } from './PetLotteryInfoWin';

const GLOW = 'zhaomuxiake_pinzhi';
const WHOLE = { x: 0, y: 0, ...CELL_SIZE };
const AROUND = { x: 0, y: 0, scale: 0.64, visible: false };
const CAPTION = { x: 0, y: -76 };

const PetLotteryResultCardH = bind(
  CBaseView,
  {
    downSpine: spine(GLOW, AROUND),
    qualityBgImg: image('', WHOLE),
    cardImg: image('', { x: 0, y: 0, w: 140, h: 196 }),
    qualityFrameImg: image('', WHOLE),
    typeImg: image('', { x: -48, y: 76, w: 52, h: 52 }),
    plateImg: image(LookPicture.plate, { ...CAPTION, w: 136, h: 44, stretch: true }),
    nameTF: title('', { ...CAPTION, w: 120, size: 28, stroke: Look.ink }),
    fragBox: backed(
      row({ x: 0, y: -124, w: 120, h: 32 }, { amountTF: label('', { w: 104, size: TypeSize.small, ...ON_NIGHT }) }),
      LookPicture.plate,
    ),
    upSpine: spine(GLOW, AROUND),
  },
  CELL_SIZE,
);

/** A companion as a card, or some of their fragments. */
@component('PetLotteryResultCard')
export class PetLotteryResultCard extends PetLotteryResultCardH implements DealtCard {
  lo: PetBaseConfig | undefined;
  private glows = false;

  get rank(): number {
    return this.glows ? (this.lo?.quality ?? 0) : 0;
  }

  setData(reward: RewardRecord): void {
    const kind = companionOf(reward);
    this.visible = !!kind;
    if (!kind) App.tips.toast(`无法溯源的侠客碎片：${reward.code}`);
    this.setLO(kind);
    this.glows = isCompanion(reward) || reward.amount > 1;
    this.fragBox.visible = !isCompanion(reward);
    this.amountTF.text = `拜帖×${reward.amount}`;
  }

  /** Without `onTap` a tap shows the companion's details. */
  setLO(kind: PetBaseConfig | undefined, onTap?: () => void): void {
    this.lo = kind;
    this.setTap(onTap ?? (() => kind && PetLotteryInfoWin.openUI(kind)));
    this.glows = this.fragBox.visible = false;
    this.nameTF.text = kind?.name ?? '';
    this.qualityBgImg.skin = kind?.recruitQualityBg ?? '';
    this.qualityFrameImg.skin = kind?.recruitQualityFrame ?? '';
    this.typeImg.skin = PetHelper.getSummonNameBg(kind?.quality ?? 0);
    this.cardImg.skin = kind?.lBodyImg ?? '';
    this.timer.clear(this, this.loopGlow);
    for (const skeleton of [this.upSpine, this.downSpine]) loopClip(skeleton, GLOW, undefined);
  }

  /** A flash over the card, and then its lasting glow. */
  onLanded(): void {
    const [[flash = '', lasting] = [], [behind] = []] = (this.glows && this.lo?.getRecruitQualityEffect()) || [];
    this.upSpine.visible = !!flash;
    this.upSpine.playAni(flash);
    loopClip(this.downSpine, GLOW, behind ?? lasting);
    if (behind) this.timer.once(this.upSpine.getAnimTime(flash), this, this.loopGlow, [lasting]);
  }

  private loopGlow(clip: string | undefined): void {
    loopClip(this.upSpine, GLOW, clip);
  }
}
