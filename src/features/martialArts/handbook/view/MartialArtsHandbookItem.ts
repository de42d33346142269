import { component } from '#engine/scene/ClassRegistry';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, image, label, redDot, spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { CELL_SIZE } from '../../view/cell/cardFace';
import { MartialArtsCreatStarComponent, starRowBox } from '../../view/cell/MartialArtsCreatStarComponent';
import { MartialArtsItem } from '../../view/cell/MartialArtsItem';
import { MartialArtsDetailWin } from '../../view/MartialArtsDetailWin';
import { HandbookState } from '../handbookStates';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';

const MartialArtsHandbookItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsItem, { x: 0, y: 0 }),
    starBox: starRowBox({ x: 0, y: -50 }),
    coverBox: box(
      { x: 0, y: 0, ...CELL_SIZE },
      {
        coverImg: image('ui_mask', { x: 0, y: 0, w: CELL_SIZE.w - 4, h: CELL_SIZE.h - 4, stretch: true }),
        rewDiImg: image('img_common_ypzk04', { x: 0, y: 48, w: 76, h: 76 }),
        rewImg: image('', { x: 0, y: 48, w: 56, h: 56 }),
        stateImg: image('', { x: 0, y: -10, w: 128, h: 44, stretch: true }),
        stateTF: label('', { x: 0, y: -10, color: Look.paper }),
        redImg: redDot({ x: 64, y: 94 }),
      },
    ),
    effectSpine: spine('', { x: 0, y: 0, visible: false }),
  },
  CELL_SIZE,
);

const STATE_TEXTS = {
  [HandbookState.NEVER_OWNED]: '未获得',
  [HandbookState.CAN_ACTIVATE]: '可激活',
  [HandbookState.CAN_UPGRADE]: '可升级',
  [HandbookState.COMPLETE]: '',
};

/** What a tap on the entry brings. */
function gainOf(kind: MartialArtsConfig, state: HandbookState): BaseRewardParser | undefined {
  if (state === HandbookState.CAN_ACTIVATE) return kind.rewards?.item1st?.parser;
  return state === HandbookState.CAN_UPGRADE ? MartialArtsValueConfigLO.HAND_BOO_EXP_COST?.parser : undefined;
}

/** The entry of one kind. A tap activates it, raises it, or else shows the kind. */
@component('MartialArtsHandbookItem')
export class MartialArtsHandbookItem extends MartialArtsHandbookItemH {
  declare dataSource: MartialArtsConfig;

  override onShow(): void {
    this.addClick(this.node, this.tap, true);
  }

  setData(): void {
    const kind = this.dataSource;
    const handbook = MartialArtsHandBookMgr.ins;
    const state = handbook.handBookState(kind.id);
    const isWaiting = state === HandbookState.CAN_ACTIVATE || state === HandbookState.CAN_UPGRADE;
    this.baseItem.setLotteryData(kind, kind.defaultQualityLo);
    MartialArtsCreatStarComponent.creatStar(this.starBox, handbook.handbookStar(kind.id), 0.9);
    this.coverBox.visible = state !== HandbookState.COMPLETE && !this.effectSpine.visible;
    this.coverImg.alpha = isWaiting ? 0.4 : 1;
    this.rewImg.skin = gainOf(kind, state)?.getShowImg() ?? '';
    this.rewDiImg.visible = !!this.rewImg.skin;
    this.stateImg.skin = isWaiting ? LookPicture.mainButton : LookPicture.plate;
    this.stateTF.text = STATE_TEXTS[state];
    this.redImg.visible = isWaiting;
  }

  /** Celebrates, if its kind is among those that have changed. */
  playAni(baseIds: readonly number[], isActivation: boolean): void {
    if (!this.isValid || !baseIds.includes(this.dataSource.id)) return;
    this.coverBox.visible = false;
    void playOnce(this.effectSpine, isActivation ? 'tujian_jihuo' : 'tujian_shengji', 'animation', () =>
      this.setData(),
    );
  }

  private tap(): void {
    const kind = this.dataSource;
    const state = MartialArtsHandBookMgr.ins.handBookState(kind.id);
    const celebrate = this.playAni.bind(this);
    if (state === HandbookState.CAN_ACTIVATE) MartialArtsNetCmd.ins.handbookActive([kind.id], celebrate);
    else if (state === HandbookState.CAN_UPGRADE) MartialArtsNetCmd.ins.handbookUp([kind.id], celebrate);
    else MartialArtsDetailWin.openUI(kind);
  }
}
