import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, button, column, image, label, row, view } from '#ui/layout/pieces';
import { InkSpinner } from '#ui/loading/InkSpinner';
import { background, cornerButton, gameName, licence, paperStrip, swordsman } from '../../view/loginPieces';

export const ChooseServerSceneH = bind(CBaseScene, {
  bgImg: background(),
  swordsmanBox: swordsman(),
  gameNameTF: gameName(),
  logoImg: image('', { wtop: 120, wcenterX: 0 }),
  superloginBtn: box({ w: 96, h: 96, wcenterX: 0, wtop: 0 }),
  ageTipBtn: button(
    '',
    { skin: '', w: 88, h: 112, wleft: 24, wtop: 24 },
    { ageImg: image('', { w: 88, h: 112, stretch: true }) },
  ),
  cornerBox: column(
    { gap: 16, wright: 24, wtop: 24, live: true },
    { postBtn: cornerButton('公告', true), customerBtn: cornerButton('客服'), cacheBtn: cornerButton('修复') },
  ),
  paperImg: paperStrip(208),
  actionBox: column(
    { gap: 24, wbottom: 120, wcenterX: 0, w: 656 },
    {
      chooseBtn: button(
        '',
        { skin: 'ui_card', w: 480, h: 88 },
        {
          serverNameDiImg: image('', { w: 480, h: 88, stretch: true }),
          serverBox: row(
            { gap: 16, w: 448, h: 88 },
            {
              hotImg: image('', { w: 40, h: 40 }),
              serverNameTF: label('', { w: 232, size: 28 }),
              changeTF: label('换服', { size: TypeSize.small, color: Look.cinnabar }),
            },
          ),
        },
      ),
      enterBtn: button('进入江湖', { main: true, w: 400, h: 112, size: 36 }),
      enterBtnWarpBox: row(
        { gap: 0 },
        {
          // The button is larger than its box, so that a thumb hits it.
          agreeBtn: button(
            '',
            { skin: '', w: 72, h: 72 },
            {
              boxImg: image(LookPicture.field, { w: 56, h: 56, stretch: true }),
              gouImg: image('ui_tick', { w: 40, h: 40 }),
            },
          ),
          agreeTF: label('我已阅读并同意', { size: TypeSize.small }),
          userAgreeTF: label('《用户协议》', { size: TypeSize.small, h: 72, color: Look.cinnabar }),
          yinsiBox: row(
            { gap: 0 },
            { yinsiTF: label('《隐私政策》', { size: TypeSize.small, h: 72, color: Look.cinnabar }) },
          ),
        },
      ),
    },
  ),
  /** Shown in place of the enter button while the player enters. */
  waitBox: row(
    { gap: 24, h: 112, wbottom: 216, wcenterX: 0, visible: false },
    {
      waitSpinner: view(() => InkSpinner, { w: 40, h: 40, scale: 0.5 }),
      waitTF: label('正在连接……', { size: 28, stroke: Look.paper }),
    },
  ),
  copsHtml: licence(),
  vTF: label('', { size: TypeSize.small, wleft: 16, wbottom: 8, align: 'left', color: Look.fadedInk }),
});
