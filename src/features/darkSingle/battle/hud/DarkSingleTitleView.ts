import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { animated, box, image, label, title } from '#ui/layout/pieces';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';

/** The title's way in, and the time for which its task is read. */
const TASK_MS = 1400;
const FADE = { outMs: 200, inMs: 800 };

defineClip('BattleShowTitleAnimation', {
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.3, 1],
      ],
      y: [
        [0, -80],
        [0.4, 0, 'sineOut'],
      ],
    },
  },
});
defineClip('BattleHideTitleAnimation', {
  tracks: {
    '': {
      alpha: [
        [0, 1],
        [0.3, 0],
      ],
    },
  },
});
defineClip('DarkSingleFinishAnimation', {
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.3, 1],
        [1.3, 1],
        [2.1, 0],
      ],
    },
  },
});

const DarkSingleTitleViewH = bind(
  CBaseView,
  {
    infoNode: animated(
      box(
        { x: 0, y: 0, alpha: 0 },
        {
          plateImg: image('dream_title', { x: 184, y: 0, w: 352, h: 52, stretch: true }),
          titleTF: title('', { x: 104, y: 0, w: 128, size: 30, color: '#ffe08a' }),
          descTF: label('', { x: 254, y: 0, w: 144, ...ON_PICTURE }),
        },
      ),
      'BattleShowTitleAnimation',
      'BattleHideTitleAnimation',
    ),
    targetNode: animated(
      title('目标达成', { x: 0, y: -200, size: 80, color: '#ffe08a', stroke: '#5a1d18', alpha: 0 }),
      'DarkSingleFinishAnimation',
    ),
  },
  { w: 720, h: 52 },
);

/** The name of the map, and beside it the wave or the time that is left for its box. */
@component('DarkSingleTitleView')
export class DarkSingleTitleView extends DarkSingleTitleViewH {
  private second = 0;

  show(): void {
    this.stop();
    this.titleTF.text = DarkSingleBattleMgr.ins.mapLO?.name || '暂无名称';
    this.descTF.text = '击败所有怪物';
    this.descTF.alpha = 1;
    this.infoNode.getComponent(Animation)?.play('BattleShowTitleAnimation');
    this.timer.once(TASK_MS, this, () => App.Tween.to(this.descTF.node, { alpha: 0 }, FADE.outMs));
    this.timer.once(TASK_MS + 2 * FADE.outMs, this, this.showTask);
    if (DarkSingleBattleMgr.ins.mapLO?.type !== 'BOX') return;
    // The box's time runs already while the task is read.
    this.second = DarkSingleBattleMgr.ins.boxSeconds;
    this.timer.loop(1000, this, this.countDown);
  }

  hide(): void {
    this.stop();
    this.infoNode.getComponent(Animation)?.play('BattleHideTitleAnimation');
  }

  showFinishOnce(): void {
    this.targetNode.getComponent(Animation)?.play();
  }

  override onNXDestroy(): void {
    this.stop();
    super.onNXDestroy();
  }

  private showTask(): void {
    this.refreshInfo();
    this.regViewFun(DarkSingleBattleMgr.ins, DarkSingleBattleMgr.KILL_MOSTERS_END, this.refreshInfo);
    App.Tween.to(this.descTF.node, { alpha: 1 }, FADE.inMs);
  }

  private refreshInfo(): void {
    const driver = DarkSingleBattleMgr.ins;
    const count = driver.getWaveCount();
    if (driver.mapLO?.type === 'BOX') this.descTF.text = this.second > 0 ? `${this.second}秒` : '未完成';
    else this.descTF.text = `第(${Math.min(driver.getIndexMoster(), count)}/${count})波`;
  }

  private countDown(): void {
    this.second--;
    if ((DarkSingleBattleMgr.ins.boxSeconds - this.second) * 1000 > TASK_MS) this.refreshInfo();
  }

  private stop(): void {
    this.timer.clearAll(this);
    App.Tween.clearAll(this.descTF.node);
    this.unRegView();
  }
}
