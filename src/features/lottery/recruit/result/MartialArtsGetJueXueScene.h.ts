import { starRowBox } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { MartialArtsItem } from '#features/martialArts/view/cell/MartialArtsItem';
import { MartialArtsPosTypeItem } from '#features/martialArts/view/cell/MartialArtsPosTypeItem';
import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { animated, anywhere, label, row, spine, title, view } from '#ui/layout/pieces';
import { headline, lightText, nightSky, ON_NIGHT, textPlate } from '../view/pieces';

const FALL = [
  [0, 3.6],
  [0.3, 2.1, 'cubicOut'],
] as const;

defineClip('greatArtEnter', {
  tracks: {
    '': {
      scaleX: FALL,
      scaleY: FALL,
      alpha: [
        [0, 0],
        [0.15, 1],
      ],
    },
  },
});

export const MartialArtsGetJueXueSceneH = bind(CBaseScene, {
  skyImg: nightSky(),
  uiSpine: spine('wuxue_bg', { x: 0, y: 168, scale: 2.3 }),
  ...headline('绝学现世'),
  item: animated(
    view(() => MartialArtsItem, { x: 0, y: 168, scale: 2.1 }),
    'greatArtEnter',
  ),
  nameTF: title('', { x: 0, y: -128, size: 64, color: '#ffe9a8', stroke: Look.ink }),
  starBox: starRowBox({ x: 0, y: -180 }),
  descBox: textPlate({ descHtml: lightText() }, { x: 0, y: -368, w: 624, h: 192 }),
  hintTF: label('点击任意处继续', { x: 0, y: -552, ...ON_NIGHT }),
  clickBox: anywhere(),
  posBox: row(
    { x: 0, y: -232 },
    { jobTF: view(() => MartialArtsPosTypeItem), tagTF: view(() => MartialArtsPosTypeItem) },
  ),
});
