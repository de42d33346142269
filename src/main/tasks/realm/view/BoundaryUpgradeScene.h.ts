import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { anywhere, box, column, image, label, row, spine, title, view } from '#ui/layout/pieces';
import { BoundaryVoiceBtn } from './BoundaryVoiceBtn';

const GAIN = { size: TypeSize.title, color: '#9fe0b4', stroke: Look.ink };

export const BoundaryUpgradeSceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_night_realm'),
  shadeImg: image('ui_mask', { stretch: true, x: 0, y: 0, w: 1000, h: 2000, alpha: 0.6 }),
  clickBox: anywhere(),
  auraSpine: spine('ui_jingjie_guang', { x: 0, y: 200, scale: 2.4, play: 'loop', loop: true }),
  roleModel: spine('', { x: 0, y: 24, scale: 1.9 }),
  ribbonSpine: spine('ui_jingjie_gongxi', { x: 0, y: 464, scale: 1.3, play: 'loop', loop: true }),
  headTF: title('境界突破', { x: 0, y: 480, size: 48 }),
  prestigeBox: box(
    { x: 0, y: -56, w: 560, h: 104 },
    { prestigeTF: title('', { x: 0, y: 0, size: 88, color: Look.gold, stroke: Look.ink }) },
  ),
  bobaoBtn: view(() => BoundaryVoiceBtn, { x: 256, y: -56 }),
  badgeBox: row(
    { x: 0, y: -168, gap: 24 },
    {
      curBoundaryImg: image('', { w: 224, h: 64, alpha: 0.7 }),
      arrowTF: label('→', { size: TypeSize.title, color: Look.gold }),
      nextBoundaryImg: image('', { w: 224, h: 64 }),
    },
  ),
  atrrBox: column(
    { x: 0, y: -312, gap: 8 },
    { curHpTF: label('', GAIN), curAttackTF: label('', GAIN), curDefendTF: label('', GAIN) },
  ),
  descTF: label('', { x: 0, y: -448, w: 600, wrap: true, color: Look.deepPaper }),
  closeTF: label('点击任意处继续', { x: 0, y: -552, size: TypeSize.small, color: Look.deepPaper, alpha: 0.7 }),
});
