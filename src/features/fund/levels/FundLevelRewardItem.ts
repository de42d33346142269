import { component } from '#engine/scene/ClassRegistry';
import type { RewardLike } from '#model/cell/RewardCell';
import type { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { Look } from '#ui/layout/look';
import type { Repeater } from '#ui/widgets/Repeater';
import { LevelState } from '../LevelState';
import { CELL_GAP, FundLevelRewardItemH } from './FundLevelRewardItem.h';

export interface LevelSide {
  rewards: readonly RewardLike[] | undefined;
  state: LevelState;
  onDraw(): void;
}

export interface LevelRowData {
  /** The text on its plate. */
  text: string;
  /** How much of the way to the next level is done, from 0 to 1. The last has none. */
  wayToNext: number | undefined;
  free: LevelSide;
  /** Without it the row shows all free rewards, and a button. */
  charge: LevelSide | undefined;
}

const CELL_SIZE = 110;
const CELL_SCALE = 0.76;
const MOST_CELLS = { free: 1, charge: 2 };
/** The width of the free rewards beside the button. */
const FREE_ONLY_WIDTH = 248;

const CLAIM_STATES: Readonly<Record<LevelState, ClaimState>> = {
  [LevelState.LOCKED]: ClaimState.LOCKED,
  [LevelState.UNREACHED]: ClaimState.UNREACHED,
  [LevelState.DRAWABLE]: ClaimState.CLAIMABLE,
  [LevelState.DRAWN]: ClaimState.CLAIMED,
};

/** One level of a track: what it asks for, its free reward and its paid ones. */
@component('FundLevelRewardItem')
export class FundLevelRewardItem extends FundLevelRewardItemH {
  private level: LevelRowData | undefined;

  override onShow(): void {
    this.addClick(this.drawBtn, () => draw(this.level?.free));
    this.addClick(this.chargeImg, () => draw(this.level?.charge));
  }

  setData(level: LevelRowData): void {
    this.level = level;
    const { free, charge, wayToNext } = level;
    const isReached = free.state !== LevelState.UNREACHED;
    this.conditionTF.text = level.text;
    this.conditionTF.fontColor = isReached ? Look.paper : Look.fadedInk;
    this.pointImg.skin = isReached ? 'ui_milestone' : 'ui_milestone_off';
    this.wayBar.visible = wayToNext !== undefined;
    this.wayBar.progress = wayToNext ?? 0;

    showSide(this.freeList, free, charge && MOST_CELLS.free);
    this.chargeBox.visible = !!charge;
    if (charge) showSide(this.chargeList, charge, MOST_CELLS.charge);
    this.drawBtn.visible = !charge && free.state === LevelState.DRAWABLE;
    this.isNotTF.visible = !charge && !isReached;
  }
}

function showSide(cells: Repeater<ClaimableCell>, { rewards = [], state, onDraw }: LevelSide, most?: number): void {
  const scale = most ? CELL_SCALE : Math.min(CELL_SCALE, scaleToFit(rewards.length));
  cells.show(rewards.slice(0, most), (cell, reward) => {
    cell.scaleXY(scale, scale).setData({ reward, state: CLAIM_STATES[state], onClaim: onDraw });
    // What is still to be reached lies in the shade.
    if (state === LevelState.UNREACHED) cell.maskImg.visible = true;
  });
}

function scaleToFit(count: number): number {
  return (FREE_ONLY_WIDTH - CELL_GAP * (count - 1)) / (count * CELL_SIZE);
}

function draw(side: LevelSide | undefined): void {
  if (side?.state === LevelState.DRAWABLE) side.onDraw();
}
