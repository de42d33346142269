import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { animated, box, image, title } from '#ui/layout/pieces';

const SECONDS = 2;

defineClip('DarkSingleComBossAnimation', {
  tracks: {
    '': {
      scaleY: [
        [0, 0],
        [0.2, 1, 'sineOut'],
      ],
      alpha: [
        [1.7, 1],
        [SECONDS, 0],
      ],
    },
    bossImg: {
      x: [
        [0, -480],
        [0.35, -208, 'sineOut'],
        [SECONDS, -184],
      ],
    },
    wordsBox: {
      x: [
        [0, 560],
        [0.35, 136, 'sineOut'],
        [SECONDS, 112],
      ],
    },
  },
});

const DarkSingleBossComingWinH = bind(CBaseScene, {
  bandBox: animated(
    box(
      { x: 0, y: 160 },
      {
        bandImg: image('dream_omen', { x: 0, y: 0, w: 1000, h: 280 }),
        bossImg: image('', { x: -208, y: 24, w: 200, h: 280 }),
        wordsBox: box(
          { x: 136, y: 0 },
          {
            comingTF: title('首领来袭', { x: 0, y: 28, size: 88, ...ON_PICTURE }),
            nameTF: title('', { x: 0, y: -60, color: '#ffe08a', stroke: Look.ink }),
          },
        ),
      },
    ),
    'DarkSingleComBossAnimation',
  ),
});

/** Warns of a boss, and goes by itself. */
@component('DarkSingleBossComingWin')
export class DarkSingleBossComingWin extends DarkSingleBossComingWinH {
  override useSceneStack = false;
  /** The battle can be left meanwhile. */
  override stopPropagation = false;

  /** Settles when it has gone. */
  static async play(monsterId: number): Promise<void> {
    DarkSingleBossComingWin.openOn(LayerType.BATTLE_UP, monsterId);
    await TimeWaitFor.WaitForMS(SECONDS * 1000);
    DarkSingleBossComingWin.closeUI();
  }

  override onOpen(): void {
    this.bandBox.scaleY = 0;
  }

  override onShow(monsterId: number): void {
    const skin = RoleSkinLO.get(MonsterFighterLO.get(monsterId)?.modelInfo?.modelId ?? 0);
    this.bossImg.skin = skin?.bodyURL ?? '';
    this.nameTF.text = skin?.name ?? '';
    this.bandBox.getComponent(Animation)?.play();
  }
}
