import { component } from '#engine/scene/ClassRegistry';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { LOMgr } from '#tables/core/LOMgr';
import { LayerType } from '#ui/layers/LayerType';
import { SdkFacade } from '../../channel/SdkFacade';
import { MustResLoadTask } from '../../flow/MustResLoadTask';
import { showLoginBackground } from '../../view/loginBackground';
import { type ComicClip, ComicPage } from './ComicPage';
import { StoryComicSceneH } from './StoryComicScene.h';

const HERO = 'role_jianxia_nan';
const MASTER = 'npc_shifu_jian_nan';
const PAGES: readonly ComicClip[] = [
  {
    picture: 'bg_battle_manhua_1',
    caption: '二十年前，\n黑衣人夜袭盟主府。',
    figure: { skeleton: 'npc_heiyi_dao_nan', action: 'attack', x: -176 },
    other: { skeleton: 'npc_mengzhu_jian_nan', action: 'dodge', x: 80, isTurned: true },
  },
  {
    picture: 'bg_manhua_2',
    caption: '老剑客踏雪赶来，\n只救下一个孩子。',
    figure: { skeleton: MASTER, action: 'walk', x: 0 },
    air: 'fx_xuehua',
  },
  {
    picture: 'bg_manhua_3',
    caption: '师父说：剑不是用来赢的，\n是用来护的。',
    figure: { skeleton: HERO, action: 'skill_1', x: -152 },
    other: { skeleton: MASTER, action: 'idle', x: 176, isTurned: true },
    air: 'fx_taohua',
  },
  {
    picture: 'bg_manhua_4',
    caption: '那封信送来的时候，\n雪刚刚停。',
    figure: { skeleton: 'npc_xinshi_quan_nv', action: 'run', x: 0 },
  },
  {
    picture: 'bg_manhua_5',
    caption: '信上只有四个字——',
    figure: { skeleton: HERO, action: 'idle', x: 0 },
  },
];
/** This clip follows the opening battle and ends the comic. */
const LAST_WORD: ComicClip = {
  picture: 'bg_manhua_5',
  caption: '江湖再见。',
  figure: { skeleton: HERO, action: 'win', x: 0 },
  air: 'fx_feiniao',
};
const LAST_PAGE = PAGES.length - 1;
const BEFORE_BATTLE_MS = 500;
const LONGEST_WAIT_MS = 6666;

/** Tells a new player the story's beginning, while the game loads behind it. */
@component('StoryComicScene')
export class StoryComicScene extends StoryComicSceneH {
  /**
   * Plays the opening battle if it is loaded, and calls `onEnd` after it; false when it isn't loaded yet. The battle's
   * layer fills the slot.
   */
  static playBattle: ((onEnd: () => void) => boolean) | null = null;
  /** Loads what the opening battle still lacks, while the player reads the first pages. */
  static loadBattle: (() => void) | null = null;
  override useSceneStack = false;
  override ignoreClose = true;
  private resolve: (() => void) | null = null;
  private index = 0;
  /** Half of the last page: 0 before the battle, 1 after it. */
  private _page4_index = 0;

  /** Settles when the comic turns to its last page. */
  static override openUI(): Promise<void> {
    return new Promise((resolve) => StoryComicScene.openOn(LayerType.UI_UP, resolve));
  }

  override onInit(): void {
    LaunchHooks.loadingPush?.('OPEN_MAINHUA');
    this.addClick(this.skipBox, this.skip);
    this.addClick(this.nextBtn, this.turnPage);
    this.addClick(this.startBtn, this.closeSelf);
    // A tap on the page turns it, or ends its clip.
    this.addClick(this.page, () => (this.nextBtn.visible ? this.turnPage() : this.skip()));
  }

  override onShow(resolve: () => void): void {
    this.resolve = resolve;
    void showLoginBackground(this.bgImg);
    this.index = 0;
    this._page4_index = 0;
    this.runPage();
  }

  private get hasBattle(): boolean {
    return SdkFacade.checkFlag(ChannelFlag.START_BATTLE_ON);
  }

  /** On the last page before the battle: neither that page nor the battle can be skipped. */
  private get isBeforeBattle(): boolean {
    return this.index === LAST_PAGE && this._page4_index === 0 && this.hasBattle;
  }

  private runPage(): void {
    this.nextBtn.visible = this.startBtn.visible = false;
    this.skipBox.visible = !this.isBeforeBattle;
    this.page.play(PAGES[this.index] ?? LAST_WORD, () => this.onClipEnd());
    void ComicPage.preload(PAGES[this.index + 1] ?? LAST_WORD);
    void this.loadGame();
  }

  /** Called again for every page, to load what has failed before. Without tables the battle would never end. */
  private async loadGame(): Promise<void> {
    await MustResLoadTask.run();
    if (this.hasBattle && LOMgr.ins.isInit) StoryComicScene.loadBattle?.();
  }

  private onClipEnd(): void {
    if (this.index < LAST_PAGE) {
      this.skipBox.visible = false;
      this.nextBtn.visible = true;
    } else if (this._page4_index === 1) {
      this.skipBox.visible = false;
      this.startBtn.visible = true;
    } else if (this.hasBattle) {
      this.timer.once(BEFORE_BATTLE_MS, this, this.waitForBattle);
    } else {
      this.playLastWord();
    }
  }

  private turnPage(): void {
    this.index++;
    if (this.index === LAST_PAGE) this.resolve?.();
    this.runPage();
  }

  private skip(): void {
    if (this.isBeforeBattle) return;
    if (this.index === LAST_PAGE && this._page4_index === 0) this.playLastWord();
    this.page.finish();
  }

  private waitForBattle(): void {
    this.timer.once(LONGEST_WAIT_MS, this, this.playLastWord);
    this.timer.frameLoop(2, this, this.tryBattle);
    void this.loadGame();
    this.tryBattle();
  }

  private tryBattle(): void {
    if (!MustResLoadTask.isLoadend || !StoryComicScene.playBattle?.(() => this.playLastWord())) return;
    this.timer.clear(this, this.tryBattle);
    this.timer.clear(this, this.playLastWord);
  }

  private playLastWord(): void {
    this.timer.clear(this, this.tryBattle);
    this.timer.clear(this, this.playLastWord);
    this._page4_index = 1;
    this.skipBox.visible = true;
    this.page.play(LAST_WORD, () => this.onClipEnd());
  }
}
