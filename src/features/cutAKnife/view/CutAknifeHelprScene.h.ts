import { PlayerHead } from '#model/player/view/PlayerHead';
import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { animated, box, button, column, image, label, spine, stack, view } from '#ui/layout/pieces';
import { CutAKnifeRollNumLabel } from './CutAKnifeRollNumLabel';

export const CUT_CLIP = { name: 'CutAknifeAni', ms: 1000 };

defineClip(CUT_CLIP.name, {
  duration: CUT_CLIP.ms / 1000,
  tracks: {
    bladeImg: {
      '+x': [
        [0, 200],
        [0.25, 240, 'quadOut'],
        [0.4, -240, 'quadIn'],
      ],
      '+y': [
        [0, 200],
        [0.25, 260, 'quadOut'],
        [0.4, -160, 'quadIn'],
      ],
      angle: [
        [0, 0],
        [0.25, -30, 'quadOut'],
        [0.4, 130, 'quadIn'],
      ],
      alpha: [
        [0, 1],
        [0.5, 1],
        [0.8, 0],
      ],
    },
    curBox: {
      angle: [
        [0, 0],
        [0.32, 0],
        [0.38, 8],
        [0.5, -5, 'sineInOut'],
        [0.7, 0, 'sineInOut'],
      ],
    },
  },
});

const light = { color: Look.paper, stroke: Look.ink };

export const CutAknifeHelprSceneH = bind(CBaseScene, {
  shadeImg: image('bg_stage_black_inn', { x: 0, y: 0, w: 1080, h: 1920 }),
  playerBox: column(
    { x: 0, y: 420, gap: 8 },
    {
      avatar: view(() => PlayerHead),
      playerNameTF: label('', { w: 400, size: TypeSize.large, ...light }),
      playerLvTF: label('', { w: 400, ...light }),
    },
  ),
  downSpine: spine('fx_kanjia', { x: 0, y: 0 }),
  cutScoreBox: animated(
    box(
      { x: 0, y: 0, w: 560, h: 240 },
      {
        curBox: stack(
          { x: 0, y: 0, w: 480, h: 208 },
          {
            curImg: image('ui_banner_orange', { w: 480, h: 208 }),
            curTF: view(() => CutAKnifeRollNumLabel),
          },
        ),
        bladeImg: image('ui_emblem_tasselled-sword', { x: 0, y: 0, w: 240, h: 240 }),
      },
    ),
    CUT_CLIP.name,
  ),
  upSpine: spine('fx_kanjia', { x: 0, y: 0 }),
  preTF: label('', { x: 0, y: -152, size: TypeSize.large, ...light }),
  helpBtn: button('砍一刀', { x: 0, y: -320, main: true }),
});
