import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import type { DrawStage } from '#features/activity/HeldDraw';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import type { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { type ItemWishParser, openBanquet } from '../ItemWishParser';
import type { WineAdded } from '../records';
import { GalaMainServerAchWin } from './GalaMainServerAchWin';
import { GalaMainViewH } from './GalaMainView.h';
import { GalaSignWin } from './GalaSignWin';
import { sharedGoalRow } from './sharedGoalRow';

const POUR_MS = 900;

/** The banquet's vat: it rises with every jar that the player adds, past the rewards of the day. */
@component('GalaMainView')
export class GalaMainView extends GalaMainViewH implements DrawStage<WineAdded> {
  private parser: ItemWishParser | undefined;
  /** What the vat shows; it runs after the real number while wine is poured. */
  private readonly shown = { jars: 0 };

  override regView(): void {
    super.regView();
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
    followOwned(this, this.showPrice);
  }

  override onShow(): void {
    this.addClick(this.addBtn, () => this.parser?.addWine());
    this.addClick(this.totalBtn, () => GalaMainServerAchWin.openUI());
    this.addClick(this.rewardBtn, () => CommonRankRewardWin.openUI([RankType.ITEM_WISH]));
    this.addClick(this.signBtn, () => GalaSignWin.openUI(this.parser?.signUiId));
  }

  /** Also when another tab is chosen: what was poured is in the vat then. */
  override onHide(): void {
    this.parser?.pouring.leave();
    this.parser = undefined;
    this.stop();
  }

  playDraw(): void {
    const { parser } = this;
    if (!parser) return;
    if (parser.isSkip) {
      parser.pouring.reveal();
      return;
    }
    this.vatView.isPouring = true;
    const update = () => this.fillTo(this.shown.jars);
    const onFull = () => parser.pouring.reveal();
    App.Tween.to(this.shown, { jars: parser.own.value, update }, POUR_MS, 'sineInOut', onFull);
  }

  onDrawShown(): void {
    this.stop();
    this.redraw();
  }

  protected override redraw(): void {
    const parser = openBanquet();
    if (parser !== this.parser) {
      this.parser?.pouring.leave();
      this.parser = parser;
      parser?.pouring.enter(this);
    }
    this.titleTF.text = this.title;
    this.timeTF.set(parser?.endTime);
    if (!parser) return;
    this.showShared(parser);
    this.showPrice();
    this.bindTick(this.oneKeyTick, parser.isOneKey, (isOn) => {
      parser.isOneKey = isOn;
    });
    this.bindTick(this.skipTick, parser.isSkip, (isOn) => {
      parser.isSkip = isOn;
    });
    const sign = ActivityModule.ins.getActivityByUiId(parser.signUiId);
    this.signBtn.visible = !!sign?.isOpen();
    this.signRed.redId = sign?.redId ?? '';
    this.signRed.updateShow();
    if (!parser.pouring.isPlaying) this.showOwn(parser);
  }

  private showOwn({ own }: ItemWishParser): void {
    this.achNumTF.text = `今日已添${own.value}坛`;
    this.ownBar.show(
      own.value,
      own.rows.map((row) => ({
        threshold: row.num,
        prize: {
          reward: row.rewards?.item1st ?? '',
          state: own.stateOf(row),
          onClaim: () => this.parser?.drawOwn(),
        },
      })),
    );
    this.fillTo(own.value);
  }

  private showShared(parser: ItemWishParser): void {
    const goal = parser.getTargetServerAch();
    this.sharedRow.visible = !!goal;
    if (goal) this.sharedRow.setData(sharedGoalRow(parser, goal, () => parser.drawShared(goal.id)));
    this.totalRed.visible = parser.shared.due.length > 0;
  }

  private showPrice(): void {
    const { parser } = this;
    this.addBtn.visible = !!parser?.oneCost;
    if (!parser?.oneCost) return;
    const jars = Math.max(1, parser.jarsAtOnce);
    this.addTF.text = `添酒${jars}坛`;
    this.costBox.setTimes(parser.oneCost, jars);
    this.addRedImg.visible = parser.jars > 0;
  }

  private fillTo(jars: number): void {
    this.shown.jars = jars;
    this.ownBar.fillTo(jars);
    this.vatView.level = this.ownBar.filled;
  }

  private stop(): void {
    App.Tween.clearAll(this.shown);
    this.vatView.isPouring = false;
  }

  private bindTick(tick: SelectCheckItem, isOn: boolean, choose: (isOn: boolean) => void): void {
    tick.isDefault = isOn;
    tick.setHandler(this, (isTicked) => {
      choose(isTicked);
      this.showPrice();
    });
  }
}
