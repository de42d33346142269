import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, image, label, scroll, spine, title } from '#ui/layout/pieces';
import { BattleRoomMgr } from '../../room/BattleRoomMgr';
import type { ContinueAttackResultConfig } from '../ContinueAttackResultConfig';
import { ResultScene } from './ResultScene';
import { WonCells } from './WonCells';

const CELLS_PER_ROW = 5;
const CELL_STEP = 112;
const ROW_HEIGHT = 103;
const MOST_ROWS = 2.5;
const TOP = 240;
const HEAD_ROOM = 72;
const FOOT_ROOM = 40;
/** Space above the first row, so that the effect around a new cell isn't cut off. */
const FLASH_ROOM = 24;

const AutoBattleResultWinH = bind(ResultScene, {
  bgImg: image('result_band_win', { x: 0, y: TOP, anchorY: 1, w: 960, h: 200, stretch: true }),
  titleSpine: spine('gongxihuode', { x: 0, y: TOP, scale: 1.3 }),
  titleTF: title('', { x: 0, y: TOP + 18, size: 44 }),
  list: scroll({ x: 0, y: 0, w: 608, h: ROW_HEIGHT }),
  tipsTF: label('此番闯关未有所获，再接再厉', { x: 0, y: TOP - HEAD_ROOM - ROW_HEIGHT / 2, color: Look.deepPaper }),
  sureBtn: button('确定', { main: true, x: 0, y: 0, w: 280, h: 88 }),
});

/** Shows the rewards of a series of battles in the background. */
@component('AutoBattleResultWin')
export class AutoBattleResultWin extends AutoBattleResultWinH {
  private readonly cells = new WonCells(0.86);
  private series: ContinueAttackResultConfig | undefined;

  override onRefresh(series: ContinueAttackResultConfig): void {
    this.series = series;
    this.addClick(this.sureBtn, this.goToFeature);
    App.audio.playEffect(Sounds.gongxihuode);
    this.titleSpine.playAni('animation');
    this.titleTF.text = series.getTitleTF();
    this.sureBtn.text = series.gotoBtnTF();
    this.sureBtn.visible = series.gotoBtnTF() !== '';
    this.showRewards(series);
  }

  override onHide(): void {
    this.cells.stop();
  }

  private showRewards(series: ContinueAttackResultConfig): void {
    const { list } = this;
    const rewards = series.getRewardList();
    const rows = Math.max(1, Math.ceil(rewards.length / CELLS_PER_ROW));
    const middle = (Math.min(rewards.length, CELLS_PER_ROW) - 1) / 2;
    this.tipsTF.visible = rewards.length === 0;
    list.visible = rewards.length > 0;
    const height = Math.min(MOST_ROWS, rows) * ROW_HEIGHT;
    list.h = height + FLASH_ROOM;
    list.y = TOP - HEAD_ROOM - height + list.h / 2;
    this.cells.show(list, rewards, (index) => [
      ((index % CELLS_PER_ROW) - middle) * CELL_STEP,
      -(Math.floor(index / CELLS_PER_ROW) + 0.5) * ROW_HEIGHT - FLASH_ROOM,
    ]);
    list.content?.size(list.w, rows * ROW_HEIGHT + FLASH_ROOM);
    list.scrollToTop();
    this.bgImg.h = HEAD_ROOM + height + FOOT_ROOM;
    this.sureBtn.y = TOP - this.bgImg.h - 88;
  }

  /** Does nothing while the player is watching a battle. */
  private goToFeature(): void {
    const isFree = BattleRoomMgr.ins.getCurrentScene()?.isEnd ?? true;
    this.closeSelf();
    if (isFree) this.series?.gotoBtnFunc();
  }
}
