import { rewardRow } from '#model/cell/pieces';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, image, label, medalButton, richText, title, view } from '#ui/layout/pieces';

const SHEET_HEIGHT = 448;
/** Where the player and the guard stand on the ground of the backdrop. */
const GROUND = SHEET_HEIGHT + 112;
const caption = { color: Look.fadedInk, size: TypeSize.normal };

export const BodhidharmaTrialReadySceneH = bind(CBaseScene, {
  bgImg: image('backdrop_zhulin_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  titleTF: title('', { x: 0, wtop: 136, size: 52, ...ON_PICTURE }),
  recordBox: backed(
    box(
      { x: 0, wtop: 212, w: 400, h: 56 },
      {
        curWaveTF: label('', { x: -96, y: 0, color: Look.paper }),
        historyWaveTF: label('', { x: 96, y: 0, color: Look.gold }),
      },
    ),
    LookPicture.plate,
  ),
  mallBtn: medalButton('商店', { emblem: 'shop', wleft: 16, wtop: 312 }),
  fundBtn: medalButton('基金', { emblem: 'meditation', wleft: 16, wtop: 440 }),
  borrowBtn: medalButton(
    '借武',
    { emblem: 'secret-book', wleft: 16, wtop: 568 },
    { freeRedImg: redPoint('BODBIDHARMA_TRAIL_FREE') },
  ),
  rankBtn: medalButton('排行', { emblem: 'podium-winner', wright: 16, wtop: 312 }),
  rewBox: medalButton(
    '功绩',
    { emblem: 'present', wright: 16, wtop: 440 },
    { redImg: redPoint('BODBIDHARMA_TRAIL_ACH') },
  ),
  playerModel: view(() => RoleSpineAni, { x: -176, wbottom: GROUND, scale: 1.45 }),
  enemyRoleBox: box({ x: 176, wbottom: GROUND, scale: 1.6 }),
  enemyBox: backed(
    box(
      { x: 176, wbottom: SHEET_HEIGHT + 24, w: 272, h: 72, visible: false },
      {
        nameTF: label('', { x: 0, y: 16, color: Look.paper }),
        fightTF: label('', { x: 0, y: -16, size: TypeSize.small }),
      },
    ),
    LookPicture.plate,
  ),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: SHEET_HEIGHT },
      {
        firstBox: backed(
          box(
            { x: -216, y: 172, w: 208, h: 44 },
            { waveHtml: richText('', { x: 0, y: 0, w: 200, align: 'center', color: Look.paper }) },
          ),
          LookPicture.plate,
        ),
        oneRewardBox: view(() => ClaimableCell, { x: -216, y: 84 }),
        nextRewTF: label('', { x: -216, y: 4, size: TypeSize.small, color: Look.cinnabar }),
        lineImg: image('divider', { x: -108, y: 84, w: 176, h: 8, angle: 90, stretch: true }),
        nextTF: label('', { ...caption, x: 120, y: 172 }),
        twoRewardBox: rewardRow({ x: 120, y: 84, w: 400, hasNames: true }),
        enterBtn: button('挑战', { main: true, x: -8, y: -108, w: 280, h: 88, size: TypeSize.title }),
        lineupBtn: button('布阵', { x: 240, y: -108, w: 176, h: 80 }),
        closeBtn: closeButton({ x: -284, y: -108 }),
        ruleTF: label('得胜即闯下一波，落败方止', { x: 0, y: -178, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    LookPicture.window,
  ),
});
