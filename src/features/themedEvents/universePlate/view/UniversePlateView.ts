import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { DrawStage } from '#features/activity/HeldDraw';
import { ringOf, TURN, withinTurn } from '#features/wheels/view/ring';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { hasId } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { followOwned } from '#model/followOwned';
import { CostSOs } from '#model/reward/CostSOs';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { afterDraw, type PlatePrize } from '../plateInfo';
import type { PlateInfo } from '../records';
import { OUTER_PRIZES, openPlate, type PlateSpins, type TurntableParser } from '../TurntableParser';
import { UniversePlateInnerRewItem, UniversePlateOuterItem } from './rings';
import { UniversePlateOddWin } from './UniversePlateOddWin';
import { UniversePlateViewH } from './UniversePlateView.h';

const INNER = { places: 8, radius: 130, laps: 7, ms: 3000 };
const OUTER = { radius: 252, laps: 3, ms: 2500 };
const PAUSE_MS = 500;

/** The plate: a needle chooses on the inner ring, and at its gate the outer ring turns. */
@component('UniversePlateView')
export class UniversePlateView extends UniversePlateViewH implements DrawStage<PlateSpins> {
  private innerItems: UniversePlateInnerRewItem[] = [];
  private outerItems: UniversePlateOuterItem[] = [];
  private parser: TurntableParser | undefined;
  /** The record as far as the draws have been played; nothing while none are. */
  private played: PlateInfo | undefined;
  /** The place on the outer ring that was won last. */
  private marked = -1;
  /** What the running draws have still to show. */
  private coming: PlatePrize[] = [];
  /** Counts what is played: what an older one still waits for has no effect. */
  private turn = 0;

  override onInit(): void {
    this.outerItems = ringOf(this.outerBox, UniversePlateOuterItem, { count: OUTER_PRIZES, radius: OUTER.radius });
    this.innerItems = ringOf(this.innerBox, UniversePlateInnerRewItem, { count: INNER.places, radius: INNER.radius });
    for (const { node } of this.innerItems) node.angle = 0;
    this.keepUpright();
  }

  override regView(): void {
    super.regView();
    followOwned(this, this.showCosts);
  }

  override onShow(): void {
    this.addClick(this.oneCost.drawBtn, () => this.parser?.lottery(1));
    this.addClick(this.tenCost.drawBtn, () => this.parser?.lottery(10));
    this.addClick(
      this.preBtn,
      this.whenAtRest(() => UniversePlateOddWin.openUI()),
    );
    this.addClick(
      this.taskBtn,
      this.whenAtRest(() => MainUIMgr.ins.openFun(UiId.UNIVERSE_PLATE_TASK)),
    );
    this.addClick(
      this.mallBox,
      this.whenAtRest(() => StorageBoxMgr.openBox(UiId.UNIVERSE_PLATE, UiId.UNIVERSE_PLATE_IN_PURCHASE)),
    );
    this.addClick(
      this.resetBtn,
      this.whenAtRest((parser) => this.askToResetRing(parser)),
    );
    this.addClick(this.hurryBox, () => this.parser?.draw.reveal());
    this.heavenBox.getComponent(Animation)?.play();
  }

  /** Another tab was chosen, or the box has closed: what was being drawn is shown at once. */
  override onHide(): void {
    this.follow(undefined);
    this.marked = -1;
  }

  playDraw(spins: PlateSpins): void {
    void this.play(spins, ++this.turn);
  }

  onDrawShown(): void {
    this.stop();
    this.redraw();
  }

  protected override redraw(): void {
    const parser = openPlate();
    if (parser !== this.parser) this.follow(parser);
    this.titleTF.text = this.title;
    this.taskBtn.text = UiSettingLO.get(UiId.UNIVERSE_PLATE_TASK)?.title || '乾坤任务';
    this.timeTF.set(parser?.endTime);
    this.showCosts();
    if (parser) this.showPlate(parser);
  }

  private showPlate(parser: TurntableParser): void {
    const info = this.played ?? parser.info;
    const { innerPrizes } = parser;
    const outerPrizes = parser.getOuterRewardLos();
    for (const [index, item] of this.innerItems.entries()) item.show(innerPrizes[index - 1]);
    for (const [index, item] of this.outerItems.entries()) {
      const prize = outerPrizes[index];
      item.show(prize, !!prize && hasId(info.outerDraws, prize.id), index === this.marked);
    }
    this.suoImg.visible = !info.drawOuterGrand;
    this.tipsTF.text = `${Math.max(0, (parser.baseLo?.innerFloorTimes ?? 0) - (info.innerTimes ?? 0))}次`;
  }

  private showCosts(): void {
    const cost = this.parser?.baseLo?.lotteryCost?.item1st;
    const priceOf = (actions: number) =>
      cost && { costs: new CostSOs({ type: cost.type, code: cost.code, amount: cost.amount * actions }), actions };
    this.oneCost.show(priceOf(1), '转动');
    this.tenCost.show(priceOf(10), '转动');
  }

  private follow(parser: TurntableParser | undefined): void {
    this.parser?.draw.leave();
    this.stop();
    this.parser = parser;
    parser?.draw.enter(this);
    parser?.draw.useSwitch(this.skipCheck);
  }

  private askToResetRing({ activityId, info }: TurntableParser): void {
    if (!info.drawOuterGrand) App.tips.toast('还没有抽到大奖');
    else ConfirmWin.openTips('重置当前阶段的外圈奖励', () => ActivityNetCmd.ins.operate(activityId, null));
  }

  /** A tap's handler that acts only while the plate is at rest. During a draw the player is told to wait. */
  private whenAtRest(act: (parser: TurntableParser) => void): () => void {
    return () => {
      if (this.parser?.draw.isPlaying) App.tips.toast('正在抽奖');
      else if (this.parser?.isOpen()) act(this.parser);
    };
  }

  private async play({ prizes, before }: PlateSpins, turn: number): Promise<void> {
    this.played = before;
    this.coming = prizes.filter((prize) => !!prize);
    this.showHurry(true);
    for (const prize of prizes) {
      if (!prize || !this.parser || !(await this.playOne(prize, this.parser))) break;
      if (turn !== this.turn) return;
      this.coming.shift();
      this.played = afterDraw(this.played, prize);
      this.showPlate(this.parser);
      await this.pause();
      if (turn !== this.turn) return;
    }
    this.parser?.draw.reveal();
  }

  /** False for a prize that lies nowhere. */
  private async playOne(prize: PlatePrize, parser: TurntableParser): Promise<boolean> {
    const place = placeOf(prize, parser);
    if (!place) {
      App.log.log('奖励不存在');
      return false;
    }
    const { turn } = this;
    await this.spin(this.pointImg.node, place.needle, INNER.ms);
    if (place.ring === undefined || turn !== this.turn) return true;
    await this.pause();
    if (turn !== this.turn) return true;
    await this.spin(this.outerBox, place.ring, OUTER.ms);
    if (turn === this.turn) this.marked = place.outer;
    return true;
  }

  private spin(node: Node, angle: number, ms: number): Promise<void> {
    node.angle = withinTurn(node.angle);
    return new Promise((resolve) => {
      App.Tween.to(node, { angle, update: () => this.keepUpright() }, ms, 'quadInOut', resolve);
    });
  }

  /** Draws that were cut short leave needle and ring where their last prizes lie. */
  private settle(): void {
    for (const prize of this.coming) {
      const place = this.parser && placeOf(prize, this.parser);
      if (!place) break;
      this.pointImg.angle = place.needle;
      if (place.ring === undefined) continue;
      this.outerBox.angle = place.ring;
      this.marked = place.outer;
    }
    this.coming = [];
    this.keepUpright();
  }

  private pause(): Promise<void> {
    return new Promise((resolve) => this.timer.once(PAUSE_MS, this, resolve));
  }

  /** Keeps the prizes upright, so that they can be read at any place of the ring. */
  private keepUpright(): void {
    for (const { node } of this.outerItems) node.angle = -this.outerBox.angle;
  }

  /** While draws are played, a tap on the plate shows the rewards at once. */
  private showHurry(isPlaying: boolean): void {
    this.hurryBox.visible = this.hurryTF.visible = isPlaying;
    this.skipBox.visible = !isPlaying;
    if (!isPlaying) this.parser?.draw.useSwitch(this.skipCheck);
  }

  private stop(): void {
    this.turn++;
    this.played = undefined;
    this.timer.clearAll(this);
    for (const node of [this.pointImg.node, this.outerBox]) App.Tween.clearAll(node);
    this.settle();
    this.showHurry(false);
  }
}

/**
 * Where a prize lies, and the angles at which needle and outer ring show it, after their laps clockwise. For a prize on
 * the outer ring the needle stops at the gate.
 */
function placeOf(prize: PlatePrize, parser: TurntableParser) {
  const placeOn = (ring: readonly PlatePrize[]) => ring.findIndex(({ id }) => id === prize.id);
  const inner = prize.rewardType ? placeOn(parser.innerPrizes) + 1 : 0;
  const outer = prize.rewardType ? -1 : placeOn(parser.getOuterRewardLos());
  if (inner === 0 && outer < 0) return undefined;
  return {
    needle: restAfter((-TURN * inner) / INNER.places, INNER.laps),
    outer,
    ring: outer < 0 ? undefined : restAfter((TURN * outer) / OUTER_PRIZES, OUTER.laps),
  };
}

const restAfter = (angle: number, laps: number) => (withinTurn(angle) || TURN) - TURN * laps;
