import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, button, image, label, list, redDot, repeat, row, title, view } from '#ui/layout/pieces';
import type { EvilValleyChapterVoData } from '../EvilValleyChapterVoData';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleyScene } from './EvilValleyScene';

const SIZE = { w: 624, h: 224 };
const MET = '#9fdcb8';
const MISSING = '#ffb4a6';

const UnlockLineH = bind(
  CBaseView,
  {
    lineBox: row(
      { w: 480, h: 36, gap: 8, justify: 'start', live: true },
      { textTF: label(''), starImg: image('img_common_xx02', { w: 28, h: 28 }) },
    ),
  },
  { flow: 'stack', w: 480, h: 36 },
);

/** Something that opens a chapter. */
@component('EvilValleyUnlockLine')
class EvilValleyUnlockLine extends UnlockLineH {}

const EvilValleyChapterListItemH = bind(
  CBaseView,
  {
    bannerImg: image('', { x: 0, y: 0, ...SIZE }),
    maskBox: image('ui_shade', { x: 0, y: 0, w: SIZE.w - 16, h: SIZE.h - 16, stretch: true, alpha: 0.4 }),
    chapterNameTF: title('', { wleft: 24, wtop: 16, align: 'left', stroke: Look.ink }),
    starBox: row(
      { wright: 24, wtop: 20, h: 40, gap: 8, live: true },
      { starImg: image('img_common_xx02', { w: 36, h: 36 }), starNumTF: label('', { size: 28, ...ON_PICTURE }) },
    ),
    rewardStrip: view(() => RewardStrip, { wleft: 24, wbottom: 24, w: 360 }),
    conditionBox: repeat(() => EvilValleyUnlockLine, { wleft: 24, wbottom: 16, w: 480, h: 128, gap: 4 }),
    goBox: box(
      { wright: 24, wbottom: 24, w: 160, h: 72 },
      { goBtn: button('前往', { main: true, x: 0, y: 0, w: 160, h: 72 }), redPointImg: redDot() },
    ),
    lockImg: image('lock', { wright: 72, wbottom: 48, w: 56, h: 64 }),
  },
  SIZE,
);

/** A chapter: what its stars earn, or what opens it. */
@component('EvilValleyChapterListItem')
class EvilValleyChapterListItem extends EvilValleyChapterListItemH {
  declare dataSource: EvilValleyChapterVoData;

  override onShow(): void {
    this.addClick(this.goBtn, this.go);
    this.addClick(this.lockImg, this.go);
  }

  setData(chapter: EvilValleyChapterVoData): void {
    const isOpen = chapter.isUnlock();
    this.chapterNameTF.text = chapter.name;
    this.bannerImg.skin = chapter.lo.entranceBackground;
    this.bannerImg.gray = !isOpen;
    this.starNumTF.text = `${chapter.star}/${chapter.totalStar}`;
    this.maskBox.visible = this.lockImg.visible = this.conditionBox.visible = !isOpen;
    this.goBox.visible = this.rewardStrip.visible = isOpen;
    this.redPointImg.visible = chapter.achievements.due.length > 0;
    this.rewardStrip.array = isOpen ? chapter.getPreviewRewards() : [];
    this.conditionBox.show(isOpen ? [] : chapter.getUnlockDesc(), (line, { text, isMet, hasStar }) => {
      line.textTF.text = text;
      line.textTF.fontColor = isMet ? MET : MISSING;
      line.starImg.visible = !!hasStar;
    });
  }

  private go(): void {
    if (this.dataSource.isUnlock(true)) EvilValleyScene.openUI(`${this.dataSource.id}`);
  }
}

const EvilValleyDifficultyViewH = bind(
  CBaseView,
  { chapterList: list(() => EvilValleyChapterListItem, { gap: 16 }) },
  { w: 640, h: 1000 },
);

/** All chapters, one below the other. */
@component('EvilValleyDifficultyView')
export class EvilValleyDifficultyView extends EvilValleyDifficultyViewH {
  override regView(): void {
    this.regViewFun(EvilValleyModule.ins, [EvilValleyMsg.CHALLENGE_FINISH, EvilValleyMsg.GET_ACHIEVE], this.refresh);
    followReconnection(this, this.refresh);
  }

  onUpdate(): void {
    this.refresh();
  }

  private refresh(): void {
    this.chapterList.array = EvilValleyModule.ins.getChapterList();
  }
}
