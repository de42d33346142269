import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { animated, box, image, label, spine, title, view } from '#ui/layout/pieces';
import { BattleSkillCarView2 } from './cards/BattleSkillCarView2';
import { BattleSkillCellView } from './cards/BattleSkillCellView';
import { BattleBtnBox } from './controls/BattleBtnBox';
import { BattleHanZhaoAnimView } from './cutIns/BattleHanZhaoAnimView';
import { BattleImmortalHanZhaoView } from './cutIns/BattleImmortalHanZhaoView';
import { BattleDartView } from './heads/BattleDartView';
import { BattleImmortalView } from './heads/BattleImmortalView';
import { BattlePetView } from './heads/BattlePetView';
import { BattlePlayerInfoView } from './panels/BattlePlayerInfoView';

defineClip('BattleStartAnim', {
  tracks: {
    '': {
      scaleX: [
        [0, 3],
        [0.18, 1, 'quadIn'],
        [0.75, 1.1],
        [0.9, 1.5],
      ],
      scaleY: [
        [0, 3],
        [0.18, 1, 'quadIn'],
        [0.75, 1.1],
        [0.9, 1.5],
      ],
      alpha: [
        [0, 0],
        [0.15, 1],
        [0.7, 1],
        [0.9, 0],
      ],
    },
  },
});

/** The landscape is wider than the HUD on tablets. */
const BEYOND_SIDES = { wleft: -1000, wright: -1000 };
/** The fans of cards are placed from the middle of a screen of the design height. */
const FROM_BOTTOM = { x: 0, wbottom: 640, w: 0, h: 0 };
/** Measured from the middle, like the name of a great martial art, which is always above these names. */
const SHOUT_Y = 288;
const BELOW_SHOUTS_Y = 173;
/** Keeps the points of its swords below the names shown when fighters fly in. */
const START_Y = 56;
/** Places the immortals below the names of martial arts. */
const IMMORTAL_PLACE = { x: 0, y: -280, w: 0, h: 0, visible: false };

export const RoundBattleUIRoomH = bind(
  CBaseView,
  {
    cutLayer: box({ x: 0, y: 0 }),
    topShade: image('battle_shade_top', { ...BEYOND_SIDES, wtop: -128, h: 352 }),
    bottomShade: image('battle_shade_bottom', { ...BEYOND_SIDES, wbottom: -96, h: 384 }),
    attackInfoView: view(() => BattlePlayerInfoView, { x: -200, wtop: 16 }),
    enemyInfoView: view(() => BattlePlayerInfoView, { x: 200, wtop: 16 }, { isMirrored: true }),
    timeBox: box(
      { x: 0, wtop: 32, w: 72, h: 72 },
      {
        timeImg: image('battle_disc', { x: 0, y: 0, w: 72, h: 72 }),
        excTimeTF: label('', { x: 0, y: 0, w: 56, size: 28, color: Look.paper }),
      },
    ),
    partnerView: view(() => BattlePetView, { x: 0, wtop: 168 }),
    immortalView: view(() => BattleImmortalView, { x: 0, wtop: 216 }),
    dartBox: view(() => BattleDartView, { x: 0, wtop: 264 }),
    carView: view(() => BattleSkillCellView, FROM_BOTTOM),
    carView2: view(() => BattleSkillCarView2, FROM_BOTTOM),
    barrageBox: box({ x: 0, y: BELOW_SHOUTS_Y, w: 720, h: 150 }),
    chatBox: box({ x: -312, wbottom: 8, w: 80, h: 80, scale: 0.9 }),
    bottomBtnBox: view(() => BattleBtnBox, { x: 0, wbottom: 0 }),
    attackHanZhaoView: view(() => BattleHanZhaoAnimView, { x: -188, y: SHOUT_Y, visible: false }),
    enemyHanZhaoView: view(() => BattleHanZhaoAnimView, { x: 188, y: SHOUT_Y, visible: false }, { isMirrored: true }),
    attackImmortalView: view(() => BattleImmortalHanZhaoView, IMMORTAL_PLACE),
    enemyImmortalView: view(() => BattleImmortalHanZhaoView, IMMORTAL_PLACE),
    startAnim: spine('fx_zhandou_kaiqi', { x: 0, y: START_Y, scale: 2, visible: false }),
    startTF: animated(
      title('开战', { x: 0, y: START_Y, size: 144, color: Look.paper, stroke: '#5a1d18', visible: false }),
      'BattleStartAnim',
    ),
  },
  { w: 720, h: 1280, sidedAlign: 0 },
);
