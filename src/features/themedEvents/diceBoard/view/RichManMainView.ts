import { component } from '#engine/scene/ClassRegistry';
import type { DrawStage } from '#features/activity/HeldDraw';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE } from '#ui/layout/look';
import { backed, box, countdown, label, medalButton, stack, view } from '#ui/layout/pieces';
import { DiceRollView } from '../board/DiceRollView';
import { RichmanGridView } from '../board/RichmanGridView';
import { openBoard, RichManModule } from '../RichManModule';
import { RichManMsg } from '../RichManMsg';
import type { RichManParser, Throw } from '../RichManParser';
import { RichManDiceView } from './RichManDiceView';
import { RichManLimitGiftWin } from './RichManLimitGiftWin';
import { COIN_MS, RichManRoundAimView } from './RichManRoundAimView';
import { RichmanTaskWin } from './RichmanTaskWin';

/** From this many throws at once on, only the result is shown. */
const MANY_THROWS = 50;
const GLIDE_SECONDS = 0.5;
const STEP_MS = { single: 500, several: 300, skipping: 50 };
/** A countdown is late by up to a second. */
const TICK_MS = 1000;
/** The board lies between the boxes above and the dice below. */
const ON_BOARD = { wtop: 160, wbottom: 192, wleft: 0, wright: 0 } as const;

const RichManMainViewH = bind(
  ActivityTab,
  {
    boxView: view(() => RichManRoundAimView, { fill: true }),
    gridView: view(() => RichmanGridView, { grow: true, fill: true }),
    handleView: view(() => RichManDiceView, { fill: true }),
    timeBox: backed(
      stack(
        { wleft: 12, wtop: 172, w: 288, h: 44 },
        { timeTF: countdown('剩余时间：$1', { w: 272, color: Look.paper, endedText: '活动已结束' }) },
      ),
      LookPicture.plate,
    ),
    taskBtn: medalButton(
      '历练',
      { emblem: 'scroll-brush', wright: 116, wtop: 172 },
      { taskRed: redPoint(UiId.RICH_MAN_TASK) },
    ),
    shopBtn: medalButton(
      '',
      { emblem: 'swap-bag', wright: 12, wtop: 172 },
      { giftRed: redPoint(UiId.RICHMAN_LIMIT_GIFT) },
    ),
    rollView: view(() => DiceRollView, { ...ON_BOARD, visible: false }),
    hurryBox: box({ ...ON_BOARD, visible: false }),
    hurryTF: label('轻点跳过', { wcenterX: 0, wbottom: 204, visible: false, ...ON_PICTURE }),
  },
  { w: 640, h: 1000, gap: 8 },
);

/** The dice board: a throw sends the figure on its way round the country. */
@component('RichManMainView')
export class RichManMainView extends RichManMainViewH implements DrawStage<Throw> {
  private parser: RichManParser | undefined;
  private isEndTold = false;
  /** Counts the throws: what an older one still waits for has no effect. */
  private turn = 0;

  override regView(): void {
    super.regView();
    this.regViewFun(RichManModule.ins, RichManMsg.INFO_CHANGE, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.taskBtn, () => MainUIMgr.ins.openFun(UiId.RICH_MAN_TASK));
    this.addClick(this.shopBtn, () => MainUIMgr.ins.openFun(UiId.RICHMAN_LIMIT_GIFT));
    this.addClick(this.hurryBox, () => this.parser?.throwing.reveal());
  }

  override onSelectShow(uiId: string): void {
    RichManModule.ins.askForBoards();
    super.onSelectShow(uiId);
    if (this.parser) this.boxView.scrollToBoxes(this.parser);
  }

  /** Also when another tab is chosen: the throw is over then. */
  override onHide(): void {
    this.follow(undefined);
    this.stop();
  }

  playDraw(thrown: Throw): void {
    void this.play(thrown, ++this.turn);
  }

  onDrawShown(): void {
    this.stop();
    this.redraw();
  }

  protected override redraw(): void {
    const parser = openBoard();
    if (this.parser && !parser) for (const window of [RichManLimitGiftWin, RichmanTaskWin]) window.closeUI();
    this.follow(parser);
    this.timeTF.set(parser?.endTime, () => this.tellEnd());
    this.shopBtn.visible = MainUIMgr.ins.checkFun(UiId.RICHMAN_LIMIT_GIFT);
    this.shopBtn.text = UiSettingLO.get(UiId.RICHMAN_LIMIT_GIFT)?.title || '礼包';
    this.handleView.redraw();
    // While a throw is played the board shows the way to its end, and is drawn anew there.
    if (!parser?.richVo || parser.throwing.isPlaying) return;
    this.gridView.upView(parser);
    this.boxView.upView(parser);
  }

  private follow(parser: RichManParser | undefined): void {
    const last = this.parser;
    if (parser === last) return;
    last?.throwing.leave();
    // The server may take the event away before the countdown comes to its end.
    if (last && last.reminTime < TICK_MS) this.tellEnd();
    this.parser = parser;
    this.isEndTold = false;
    parser?.throwing.enter(this);
  }

  private tellEnd(): void {
    if (!this.isEndTold) App.tips.alert('活动已结束');
    this.isEndTold = true;
  }

  private async play(thrown: Throw, turn: number): Promise<void> {
    const isOver = () => turn !== this.turn;
    if (thrown.amount < MANY_THROWS) await this.walk(thrown, isOver);
    if (!isOver()) this.parser?.throwing.reveal();
  }

  /** The dice roll, and the figure goes cell by cell. */
  private async walk({ amount, points, moves, maps }: Throw, isOver: () => boolean): Promise<void> {
    const { gridView, boxView, handleView } = this;
    this.showHurry(true);
    gridView.glideToRole(GLIDE_SECONDS);
    // Also for a throw that is ended before the die has come to rest.
    if (amount === 1) handleView.setDice(points[0] ?? 1);
    if (!RichManModule.ins.isSkip) {
      handleView.isDieRolling = amount === 1;
      await this.rollView.roll(points);
    }
    if (isOver()) return;
    handleView.isDieRolling = false;
    const laps = maps.values();
    for (const { cells, isExtra } of moves) {
      if (isExtra) App.tips.toast('再投骰子一次');
      handleView.setDice(cells);
      for (let cell = 0; cell < cells; cell++) {
        await gridView.moveRole(paceOf(amount));
        if (isOver()) return;
        boxView.flyCoin(gridView.role);
        if (!gridView.isAtStart) continue;
        const map = laps.next().value;
        // A single die shows what is left of the new lap, several the whole of it.
        if (map) gridView.upRew(map, amount === 1 ? cells - 1 - cell : 0);
      }
    }
    gridView.rest();
    await new Promise<void>((resolve) => this.timer.once(COIN_MS, this, resolve));
  }

  /** A tap on the board ends the throw at once. */
  private showHurry(isPlaying: boolean): void {
    this.hurryBox.visible = this.hurryTF.visible = isPlaying;
  }

  private stop(): void {
    this.turn++;
    this.timer.clearAll(this);
    this.showHurry(false);
    this.rollView.end();
    this.handleView.isDieRolling = false;
    this.gridView.stop();
    this.boxView.dropCoins();
  }
}

function paceOf(amount: number): number {
  if (amount === 1) return STEP_MS.single;
  return RichManModule.ins.isSkip ? STEP_MS.skipping : STEP_MS.several;
}
