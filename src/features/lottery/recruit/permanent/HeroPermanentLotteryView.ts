import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { LotteryScoreGiftConfigLO } from '#tables/lottery/LotteryScoreGiftConfigLO';
import { NXImage } from '#ui/widgets/NXImage';
import { LotteryModule } from '../LotteryModule';
import { HeroPermanentLotteryMgr, type LotteryTypeEntry } from '../pools/HeroPermanentLotteryMgr';
import type { LotteryResult } from '../records';
import { artOf } from '../result/HeroLotteryEffectItem';
import { HeroPermanentLotteryViewH } from './HeroPermanentLotteryView.h';
import { MartialArtsLotteryExchangeWin } from './MartialArtsLotteryExchangeWin';
import { MartialArtsLotteryPoolOddWin } from './MartialArtsLotteryPoolOddWin';

const TOWER_CLIP = 'animation1';
const TOWER_LEAD_MS = 1100;

/** The bones of the tower on which the books ride. */
const SOCKETS = [
  'root/1/tihuan_0',
  'root/shu2/111/117/tihuan_1',
  'root/shu2/111/115/tihuan_2',
  'root/shu2/111/116/tihuan_3',
  'root/shu2/111/116/tihuan_4',
  'root/shu2/111/118/tihuan_5',
  'root/shu2/111/119/tihuan_6',
  'root/shu2/111/119/tihuan_7',
  'root/shu2/111/120/tihuan_8',
  'root/shu2/111/119/tihuan_9',
];

/** The colours of the books, from quality 2 up. */
const BOOKS = ['shu_lan', 'shu_zi', 'shu_cheng', 'shu_hong'];

const isSame = (a: LotteryTypeEntry, b: LotteryTypeEntry | undefined) =>
  a.type === b?.type && a.activityId === b.activityId;

/** The library tower: the permanent pool and those of the themes. A draw's books fly out of it in their colours. */
@component('HeroPermanentLotteryView')
export class HeroPermanentLotteryView extends HeroPermanentLotteryViewH {
  private entry: LotteryTypeEntry | undefined;
  /** The pool that the player chose. A theme that begins anew is gone for a moment, and is chosen again afterwards. */
  private chosen: LotteryTypeEntry | undefined;
  private readonly books = SOCKETS.map(() => new Node('book').addComponent(NXImage));

  /** Loads the tower early, for code that leads the player here. */
  static fetchAhead(): void {
    App.loader.fetchAhead(['gongfa_ta'], SkeletonData);
    App.loader.fetchAhead(['bg_stage_tower', 'scenery_summit']);
  }

  override onInit(): void {
    super.onInit();
    for (const book of this.books) this.bookBox.addChildLast(book);
    this.towerSpine.sockets = this.books.map(({ node }, index) => ({ path: SOCKETS[index] ?? '', target: node }));
    this.addClick(this.probablityBtn, () => this.entry && MartialArtsLotteryPoolOddWin.openUI(this.entry));
    this.addClick(this.proBox, () => this.scoreGift && MartialArtsLotteryExchangeWin.openUI(this.scoreGift.id));
  }

  override onUpdate(): void {
    this.chosen = this.entry = undefined;
    super.onUpdate();
    this.tabPanel.scrollToLeft();
    this.showBooks([]);
  }

  protected override updateView(): void {
    const mgr = HeroPermanentLotteryMgr.ins;
    const entries = mgr.lotteryTypes;
    const selected = entries.find((each) => isSame(each, this.chosen)) ?? entries[0];
    // A theme has ended or begun: the same buttons draw from another pool now.
    if (this.entry && selected && !isSame(selected, this.entry)) TouchInput.ins.dropTapsUntilSeen();
    this.entry = selected;
    this.tabPanel.visible = entries.length > 1;
    this.bannerBox.show(entries, (banner, each) => banner.show(each, each === selected, () => this.choose(each)));
    if (selected) this.showPool(mgr.sourceOf(selected), mgr.desc(selected));
    this.showScore();
  }

  protected override thrill({ rewardResult }: LotteryResult, showResult: () => void): void {
    this.playEffect([{ skeleton: this.towerSpine, clip: TOWER_CLIP }], TOWER_LEAD_MS, () => {
      this.showBooks([]);
      showResult();
    });
    this.showBooks(rewardResult ?? []);
  }

  private get scoreGift() {
    const row = this.entry && HeroPermanentLotteryMgr.ins.pool(this.entry).oneLotteryLo;
    return row && LotteryScoreGiftConfigLO.get(row.scoreType);
  }

  private choose(entry: LotteryTypeEntry): void {
    if (HeroPermanentLotteryMgr.ins.mayDraw(entry)) this.chosen = this.entry = entry;
    this.refresh();
  }

  private showScore(): void {
    const gift = this.scoreGift;
    this.proBox.visible = !!gift;
    if (!gift) return;
    const score = LotteryModule.ins.getScore(gift.id);
    this.proTF.text = `${score}/${gift.score}`;
    this.proBar.progress = score / gift.score;
    this.giftRedImg.visible = score >= gift.score;
  }

  /** Puts a book into the tower for each reward. The tower stands in the first frame of its animation. */
  private showBooks(rewards: readonly RewardRecord[]): void {
    this.towerSpine.playToFrame(TOWER_CLIP, 0);
    for (const [index, book] of this.books.entries()) {
      const reward = rewards[index];
      book.visible = !!reward;
      if (reward) book.skin = BOOKS[clamp(qualityOf(reward) - 2, 0, BOOKS.length - 1)] ?? '';
    }
  }
}

function qualityOf(reward: RewardRecord): number {
  return (artOf(reward)?.qualityLo ?? RewardModel.ins.getClientParser(reward))?.quality ?? 0;
}
