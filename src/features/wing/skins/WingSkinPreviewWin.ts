import { component } from '#engine/scene/ClassRegistry';
import { showFigure } from '#features/pet/view/pieces';
import { qualityStage } from '#model/quality/stage';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { image, spine, title, view } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { stageOf } from '../stageOf';
import { starLevelOf } from '../starLevels';
import { WingModule } from '../WingModule';
import { WingSkinSkillItem } from './WingSkinSkillItem';

const WingSkinPreviewWinH = bind(CBaseWin, {
  titleTF: title('升星成功'),
  stageBox: qualityStage(
    { w: 560, h: 320 },
    {
      haloSpine: spine('ui_jingjie_halo', { x: 0, y: 16, scale: 1.6, play: 'loop', loop: true }),
      uiRole: spine('', { x: 0, y: -72, scale: 2.2 }),
      preStarBox: starRow({ x: -128, y: -116 }),
      arrowImg: image('arrow', { x: 0, y: -116, w: 28, h: 32 }),
      curStarBox: starRow({ x: 128, y: -116 }),
    },
  ),
  item1: view(() => WingSkinSkillItem, { alpha: 0.6 }),
  item2: view(() => WingSkinSkillItem),
});

/** A skin's new star, with its skill before and after. Any tap closes it. */
@component('WingSkinPreviewWin')
export class WingSkinPreviewWin extends WingSkinPreviewWinH {
  override onRefresh(skinId: number): void {
    const stars = WingModule.ins.getCurSkinLevel(skinId) ?? 0;
    const [before, after] = [starLevelOf(skinId, stars - 1), starLevelOf(skinId, stars)];
    this.stageImg.skin = stageOf(WingSkinConfigLO.get(skinId));
    showFigure(this.uiRole, WingModule.ins.getWingSkinURL(skinId) ?? '');
    showStars(this.preStarBox, before?.level ?? 0, 36);
    showStars(this.curStarBox, (after ?? before)?.level ?? 0, 36);
    this.item1.show(before);
    this.item2.show(after);
    this.addClick(this, this.closeSelf);
  }
}
