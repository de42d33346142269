import { HangModule } from '#battle/modes/hang/HangModule';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { createClip } from '#ui/animation/clips';
import { LayerType } from '#ui/layers/LayerType';
import { HangChapterIntroSceneH } from './HangChapterIntroScene.h';

declare module '#model/openView' {
  interface Views {
    HangChapterIntroScene: typeof HangChapterIntroScene;
  }
}

const ENTER = 'mainTransEnter';
const EXIT = 'mainTransExit';
const PAUSE_MS = 1000;
/** The intro closes after this long even if a clip never ends: the idle battle waits for it. */
const LONGEST_MS = 6000;

/** The title and the verse of a new chapter. It closes by itself. */
@component('HangChapterIntroScene')
export class HangChapterIntroScene extends HangChapterIntroSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  private onEnd: (() => void) | undefined;

  /** The intro waits for its turn among stories, rewards and celebrations. */
  static override openUI(onEnd?: () => void): void {
    RewardShowModule.Open(HangChapterIntroScene, false, null, LayerType.UI_UP, onEnd);
  }

  override onInit(): void {
    const animation = this.node.addComponent(Animation);
    animation.clips = [ENTER, EXIT].map(createClip);
    animation.on(Animation.FINISHED, this, ({ clip }: { clip: { name: string } }) => {
      if (clip.name === ENTER) this.timer.once(PAUSE_MS, this, () => animation.play(EXIT));
      else this.closeSelf();
    });
  }

  override onOpen(onEnd?: () => void): void {
    this.onEnd = onEnd;
    this.alpha = 0;
  }

  override onShow(): void {
    const { curChapter } = HangModule.ins;
    const chapter = HangChapterSettingLO.get(curChapter);
    const [first = '', second = ''] = chapter?.desc.split('_') ?? [];
    this.chapterTF.text = `第${curChapter}章`;
    this.chapterNameTF.text = chapter?.title ?? '';
    this.chapterCutTF1.text = first;
    this.chapterCutTF2.text = second;
    this.alpha = 1;
    for (const part of [this.bgImgOp, this.chapterBoxOp, this.chapterCutTF1, this.chapterCutTF2]) part.alpha = 0;
    void this.chapterSpine.initByUrl('zhangjie');
    this.chapterSpine.playAni('animation');
    if (chapter?.sound) App.audio.playEffect(chapter.sound);
    this.getComponent(Animation)?.play(ENTER);
    this.timer.once(LONGEST_MS, this, this.closeSelf);
  }

  override onHide(): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    this.chapterSpine.stopAni();
    this.getComponent(Animation)?.stop();
    onEnd?.();
  }
}
