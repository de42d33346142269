import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, image, label, title } from '#ui/layout/pieces';
import type { DarkSingleStageVo } from '../DarkSingleStageVo';
import { DarkSingleCurveLine } from './DarkSingleCurveLine';
import { CARD } from './StageColumn';

const DarkSingleCardItemH = bind(
  CBaseView,
  {
    selectImg: image('dream_halo', { x: 0, y: 0, w: CARD.w + 96, h: CARD.h + 96, visible: false }),
    bgImg: image('', { x: 0, y: 0, ...CARD }),
    roleImg: image('', { x: -100, y: 0, w: 120, h: 168 }),
    maskImg: image('lock', { x: -100, y: 0, w: 63, h: 72 }),
    descTF: label('', { x: 64, y: 58, size: TypeSize.large, color: '#ffe08a', stroke: Look.ink }),
    nameTF: title('', { x: 64, y: 10, size: 44, ...ON_PICTURE }),
    passedImg: image('tiny_seal_通', { x: 12, y: -60, w: 48, h: 48 }),
    clickBox: box({ x: 0, y: 0, ...CARD }),
    infoBtn: button('', { x: 124, y: -64, w: 80, h: 80, skin: 'menu_present' }),
  },
  CARD,
);

/** One stage on the ladder. */
@component('DarkSingleCardItem')
export class DarkSingleCardItem extends DarkSingleCardItemH {
  stage: DarkSingleStageVo | undefined;
  /** Only the chosen card tells of its reward; on any other that button chooses. */
  onTap: ((stage: DarkSingleStageVo, isInfo: boolean) => void) | null = null;

  override onInit(): void {
    this.addClick(this.clickBox, () => this.stage && this.onTap?.(this.stage, false));
    this.addClick(this.infoBtn, () => this.stage && this.onTap?.(this.stage, this.selectImg.visible));
  }

  set selected(isSelected: boolean) {
    this.selectImg.visible = isSelected;
  }

  setData(stage: DarkSingleStageVo): void {
    const { config, isUnlock } = stage;
    this.stage = stage;
    this.nameTF.text = stage.name;
    this.descTF.text = config.singleDesc;
    this.bgImg.skin = config.cardBgImg;
    this.roleImg.skin = config.cardRoleImg;
    this.roleImg.visible = isUnlock;
    this.maskImg.visible = this.bgImg.gray = !isUnlock;
    this.passedImg.visible = stage.isChallenge;
    this.infoBtn.visible = !!config.fakeReward;
  }

  /** Where the path fades a card out, it takes no taps. */
  followPath(y: number): void {
    const { x, scale, alpha } = DarkSingleCurveLine.at(y);
    this.pos(x, y).scaleXY(scale, scale);
    this.alpha = alpha;
    this.visible = alpha > 0;
  }
}
