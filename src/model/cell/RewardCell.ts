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

/** A parser, or any record with type, code and amount. */
export type RewardLike = BaseRewardParser | RewardRecord;

const ICON_SIZE = 100;
const LACKING = '#FF8A7A';

/**
 * Shows one thing that is won, owned or asked for: frame, icon, amount, marks and glow by its quality. A
 * parser that is handed in stays its owner's; for a record the cell takes one and gives it back itself.
 */
@component('RewardCell', 'RewardBoxCell')
export class RewardCell extends RewardCellH {
  private parser: BaseRewardParser | null = null;
  /** What the parser showed: parsers that others own may be given back and used for something else. */
  private record: RewardRecord | null = null;
  private isOwner = false;
  private tag: Component | null = null;
  private newMark: NXImage | null = null;
  private effect: CellEffect | undefined;
  private onTap: (() => void) | null = null;
  private designScale: { frame: number; icon: number } | undefined;
  /** Counts what was shown: a tag may arrive after the cell shows the next thing. */
  private turn = 0;

  override onShow(): void {
    this.addClick(this, this.clickHandler);
  }

  override onNXDestroy(): void {
    this.turn++;
    this.giveBackParser();
    super.onNXDestroy();
  }

  /** The parser shown; null when there is none, or when it has gone back to the pool. */
  get rewardParser(): BaseRewardParser | null {
    const { parser, record } = this;
    return parser && record && (parser.reward ?? parser.cost) === record ? parser : null;
  }

  /** A parser, or any record with type, code and amount. An activity marks what is new in it. */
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

  /** In place of what a tap on the thing does otherwise. */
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

  /** `isLong` shortens only from six digits on. */
  setAmount(amount: number, isLong = false): void {
    this.showAmount(isLong ? StringUtil.num2Wan2(amount) : StringUtil.num2Wan(amount));
  }

  /** As a price: what the player owns of the thing and what is asked, red while it can't be paid. */
  setAsked(asked: number): void {
    const owned = this.rewardParser?.getTotalNum() ?? 0;
    this.showAmount(`${StringUtil.num2Wan(owned)}/${StringUtil.num2Wan(asked)}`, owned >= asked);
  }

  /** False: taps go to what lies under the cell. */
  allowClick(isAllowed: boolean): void {
    this.node.isTouchPaused = !isAllowed;
  }

  changeSelected(isSelected: boolean): void {
    this.frameImg.visible = isSelected;
  }

  setEffectState(isVisible: boolean): void {
    if (this.effect) this.effect.visible = isVisible;
  }

  /** The lasting glow of its quality, if it has one. */
  showEffect(): void {
    const url = this.rewardParser?.getEffUrl();
    if (url) void this.effects.play(url);
    else this.removeSpine();
  }

  /** A short flash as it is won, then the lasting glow. */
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
      tag?.release();
      return;
    }
    if (!tag) return;
    this.tag = tag;
    this.addChildAt(tag, this.frameImg.node.getSiblingIndex() - 1);
  }

  private releaseMarks(): void {
    this.newMark?.release();
    this.tag?.release();
    this.newMark = this.tag = null;
  }
}
