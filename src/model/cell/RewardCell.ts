import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { ActivityShowNewConfigLO } from '#tables/activity/ActivityShowNewConfigLO';
import type { NXImage } from '#ui/widgets/NXImage';
import { QualityTextUtil } from '../quality/QualityTextUtil';
import { QualityUrlUtil } from '../quality/QualityUrlUtil';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardModel } from '../reward/RewardModel';
import type { RewardRecord } from '../reward/RewardRecord';
import { CellEffect } from './CellEffect';
import { PooledIcon } from './PooledIcon';
import { RewardCellH } from './RewardCell.h';

export type RewardLike = BaseRewardParser | RewardRecord;

const ICON_SIZE = 100;
const LACKING = '#FF8A7A';

/**
 * Shows one thing that is won, owned or asked for: frame, icon, amount, marks and the glow of its quality. The caller
 * keeps the ownership of a parser. For a record, the cell takes a parser and gives it back itself.
 */
@component('RewardCell', 'RewardBoxCell')
export class RewardCell extends RewardCellH {
  private parser: BaseRewardParser | null = null;
  /** The parser's record when it was set. If it differs later, the parser's owner has given it back to the pool. */
  private record: RewardRecord | null = null;
  private isOwner = false;
  private tag: Component | null = null;
  private newMark: NXImage | null = null;
  private effect: CellEffect | undefined;
  private onTap: (() => void) | null = null;
  private designScale: { frame: number; icon: number } | undefined;
  /** Counts the calls of `setData`, to drop a tag that arrives when the cell shows another thing. */
  private turn = 0;

  override onShow(): void {
    this.addClick(this, this.clickHandler);
  }

  override onNXDestroy(): void {
    this.turn++;
    this.giveBackParser();
    super.onNXDestroy();
  }

  /** The parser that is shown; null when there is none, or when it has gone back to the pool. */
  get rewardParser(): BaseRewardParser | null {
    const { parser, record } = this;
    return parser && record && (parser.reward ?? parser.cost) === record ? parser : null;
  }

  /** Shows a parser, or any record with a type, code and amount. With an activity, what is new in that gets a mark. */
  setData(data: BaseRewardParser | RewardRecord | null | undefined, activityId?: number): void {
    const turn = ++this.turn;
    this.giveBackParser();
    this.changeSelected(false);
    this.releaseMarks();
    const parser = this.takeParser(data);
    if (!parser) {
      this.showNothing();
      return;
    }
    this.bgImg.visible = parser.isShowQualityBg;
    this.bgImg.skin = parser.getQualityKIcon();
    this.showIcon(parser);
    this.nameTF.text = parser.getName();
    this.nameTF.fontColor = QualityTextUtil.getQuailtyColor(parser.quality);
    this.showName(false);
    this.setAmount(parser.amount);
    this.amountTF.visible = parser.amount > 1;
    if (activityId !== undefined) this.markNew(parser, activityId);
    void this.addTag(parser, turn);
    this.showEffect();
  }

  /** Sets what a tap does in place of showing details. */
  setClickHandler(onTap: (() => void) | null): void {
    this.onTap = onTap;
  }

  clickHandler(): void {
    if (this.onTap) this.onTap();
    else this.rewardParser?.clickHandler(this.node);
  }

  showName(isShown = false): void {
    this.nameTF.visible = this.namePlateImg.visible = isShown;
  }

  hideAmount(): void {
    this.amountTF.visible = false;
  }

  noShowBg(): void {
    this.bgImg.visible = false;
  }

  setImg(skin: string): void {
    this.skinImg.skin = skin;
  }

  /** With `isLong` the number is shortened only from six digits on. */
  setAmount(amount: number, isLong = false): void {
    this.showAmount(isLong ? StringUtil.num2Wan2(amount) : StringUtil.num2Wan(amount));
  }

  /** Shows a price: how many the player owns and how many are asked, red while they can't pay. */
  setAsked(asked: number): void {
    const owned = this.rewardParser?.getTotalNum() ?? 0;
    this.showAmount(StringUtil.num2WanPair(owned, asked).join('/'), owned >= asked);
  }

  /** With false, taps go to what lies under the cell. */
  allowClick(isAllowed: boolean): void {
    this.node.isTouchPaused = !isAllowed;
  }

  changeSelected(isSelected: boolean): void {
    this.frameImg.visible = isSelected;
  }

  setEffectState(isVisible: boolean): void {
    if (this.effect) this.effect.visible = isVisible;
  }

  /** Plays the lasting glow of the thing's quality, if it has one. */
  showEffect(): void {
    const url = this.rewardParser?.getEffUrl();
    if (url) void this.effects.play(url);
    else this.removeSpine();
  }

  /** Plays a short flash for a thing that was just won, then the lasting glow. */
  showGetEffect(): void {
    const parser = this.rewardParser;
    const url = parser && QualityUrlUtil.REWARD_QUALITY_URL(parser.quality);
    if (url) void this.effects.play(url, () => this.showEffect());
    else this.showEffect();
  }

  removeSpine(): void {
    this.effect?.stop();
  }

  private showAmount(text: string, isEnough = true): void {
    this.amountTF.text = text;
    this.amountTF.fontColor = isEnough ? '#ffffff' : LACKING;
    this.amountTF.visible = true;
  }

  private get effects(): CellEffect {
    this.effect ??= new CellEffect(this.node);
    return this.effect;
  }

  private takeParser(data: BaseRewardParser | RewardRecord | null | undefined): BaseRewardParser | null {
    if (!data) return null;
    this.isOwner = !Object.hasOwn(data, 'isServer');
    this.parser = this.isOwner
      ? (RewardModel.ins.getClientParser(data as RewardRecord, true) ?? null)
      : (data as BaseRewardParser);
    this.record = this.parser && (this.parser.reward ?? this.parser.cost);
    return this.rewardParser;
  }

  private giveBackParser(): void {
    if (this.isOwner && this.parser) App.pool.recover(this.parser);
    this.parser = this.record = null;
    this.isOwner = false;
  }

  private showIcon(parser: BaseRewardParser): void {
    const { bgImg, skinImg } = this;
    this.designScale ??= { frame: bgImg.scaleX, icon: skinImg.scaleX };
    const { frame, icon } = this.designScale;
    if (!frame || !icon) App.log.error('错误缩放：奖励格子的图片缩放为0');
    const scale = icon * parser.iconScale;
    bgImg.scaleXY(frame, frame);
    skinImg.scaleXY(scale, scale).pos(0, 0);
    skinImg.visible = !parser.drawsItself;
    skinImg.skin = parser.getShowImg(ICON_SIZE, ICON_SIZE);
  }

  private showNothing(): void {
    this.bgImg.skin = this.skinImg.skin = '';
    this.nameTF.text = this.amountTF.text = '';
    this.showName(false);
    this.removeSpine();
  }

  private markNew(parser: BaseRewardParser, activityId: number): void {
    const news = ActivityShowNewConfigLO.get(activityId)?.newRewards;
    if (!news?.some(({ code, type }) => code === parser.code && type === parser.type)) return;
    this.newMark = PooledIcon.Get('img_common_x02').pos(33.909, 26.679);
    this.addChildLast(this.newMark);
  }

  private async addTag(parser: BaseRewardParser, turn: number): Promise<void> {
    const tag = await parser.getCustomRewardComponent(this.node);
    if (turn !== this.turn) {
      giveBack(tag);
      return;
    }
    if (!tag) return;
    this.tag = tag;
    this.addChildAt(tag, this.frameImg.node.getSiblingIndex() - 1);
  }

  private releaseMarks(): void {
    giveBack(this.newMark);
    giveBack(this.tag);
    this.newMark = this.tag = null;
  }
}

/** If the mark was greyed with its cell, it would otherwise still be grey on the next one. */
function giveBack(mark: Component | null | undefined): void {
  mark?.node.setGray(false);
  mark?.release();
}
