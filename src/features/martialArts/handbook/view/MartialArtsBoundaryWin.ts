import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { fillBetween } from '#model/claim/milestoneFill';
import { MartialArtsGalleryConfigLO } from '#tables/martialArts/MartialArtsGalleryConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, label, list, progress, repeat, row, scroll, title } from '#ui/layout/pieces';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { GalleryState } from '../handbookStates';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import { MARK_X, MartialArtsGalleryRewardItem, TIER_SIZE } from './MartialArtsGalleryRewardItem';
import { MartialArtsProwessActivateWin } from './MartialArtsProwessActivateWin';
import { MasteryEntry } from './MasteryEntry';

const PITCH = TIER_SIZE.h + 8;
const TIER_X = 24;

/** How far along the bar this many tiers reach. The way to the first is half as long as the others. */
const distanceOf = (passed: number) => PITCH * (passed < 1 ? passed / 2 : passed - 0.5);

const MartialArtsBoundaryWinH = bind(CBaseWin, {
  titleTF: title('武道境界'),
  expBox: row(
    { gap: 8 },
    {
      iconImg: image('', { w: 48, h: 48 }),
      expTF: label('', { w: 112, color: Look.fadedInk }),
      proTF: label('', { w: 112, size: 36, color: Look.cinnabar, align: 'left' }),
    },
  ),
  rewPanel: scroll(
    { h: 540, live: true },
    {
      rewContentBox: box(
        { w: 560, h: PITCH },
        {
          proBar: progress({ x: TIER_X + MARK_X, y: 0, h: 16, angle: -90 }),
          tierBox: repeat(() => MartialArtsGalleryRewardItem, { flow: 'box', x: 0, y: 0 }),
        },
      ),
    },
  ),
  prowessList: list(() => MasteryEntry, { horizontal: true, h: 168, grow: false }),
});

/** The gallery: the chests that the handbook's experience opens, and the mastery of every type. */
@component('MartialArtsBoundaryWin')
export class MartialArtsBoundaryWin extends MartialArtsBoundaryWinH {
  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_MASTERY_UPDATA, this.updateMastery);
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    this.prowessList.selectHandler = (index) => MartialArtsProwessActivateWin.openUI(this.prowessList.getItem(index));
    this.updateView();
    this.scrollToWaiting();
  }

  private updateView(): void {
    const exp = MartialArtsHandBookMgr.ins.handbookExp();
    const all = MartialArtsGalleryConfigLO.getAll();
    const top = (all.length * PITCH) / 2;
    const token = MartialArtsValueConfigLO.HAND_BOO_EXP_COST?.parser;
    this.iconImg.skin = token?.getShowImg() ?? '';
    this.expTF.text = token?.getName() ?? '';
    this.proTF.text = `${exp}`;
    this.rewContentBox.h = 2 * top;
    this.tierBox.show(all, (item, _tier, index) => {
      item.pos(TIER_X, top - (index + 0.5) * PITCH);
      item.show();
    });
    this.drawBar(exp, top);
    this.updateMastery();
  }

  /** Draws the bar from `top` to the middle of the last row. */
  private drawBar(exp: number, top: number): void {
    const thresholds = MartialArtsGalleryConfigLO.getAll().map((tier) => tier.exp);
    this.proBar.visible = thresholds.length > 0;
    if (thresholds.length === 0) return;
    this.proBar.w = distanceOf(thresholds.length);
    this.proBar.y = top - this.proBar.w / 2;
    this.proBar.progress = distanceOf(fillBetween(exp, thresholds)) / this.proBar.w;
  }

  private updateMastery(): void {
    const handbook = MartialArtsHandBookMgr.ins;
    const types = handbook.masteryTypes();
    const waiting = types.findIndex((type) => handbook.checkUpgradMastery(type));
    this.prowessList.array = types;
    this.prowessList.scrollTo(Math.max(0, waiting));
  }

  /** Scrolls to the first chest that waits, or else to the last tier that is reached. */
  private scrollToWaiting(): void {
    const states = MartialArtsGalleryConfigLO.getAll().map((tier) => MartialArtsHandBookMgr.ins.handBookRewState(tier));
    const waiting = states.indexOf(GalleryState.CLAIMABLE);
    const index = waiting < 0 ? Math.max(0, states.lastIndexOf(GalleryState.CLAIMED)) : waiting;
    this.rewPanel.scrollToOffset({ x: 0, y: index * PITCH });
  }
}
