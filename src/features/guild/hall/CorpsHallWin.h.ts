import { RedPointId } from '#framework/redPoints/RedPointId';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, progress, row, title, view } from '#ui/layout/pieces';
import { CorpsMemberItem } from './CorpsMemberItem';

const SMALL = { h: 72, size: TypeSize.normal } as const;
const FACT = { x: -128, align: 'left', size: TypeSize.small } as const;

export const CorpsHallWinH = bind(CBaseWin, {
  titleTF: title('聚义堂'),
  cardBox: box(
    { w: 560, h: 176 },
    {
      flagView: view(() => CorpsFlagBaseCell, { x: -212, y: 12 }),
      changeBtn: button('换旗', { ...SMALL, x: -212, y: -68, w: 112, h: 56 }),
      corpsNameTF: label('', { x: -128, y: 60, w: 240, align: 'left', size: TypeSize.title, color: Look.cinnabar }),
      changeNameBtn: button('改名', { ...SMALL, x: 216, y: 52, w: 112 }),
      lvTF: label('', { ...FACT, y: 16, w: 80 }),
      proBar: progress({ x: 48, y: 16, w: 176 }),
      rateTF: label('', { x: 48, y: 16, w: 176, size: TypeSize.small, ...ON_PICTURE }),
      numTF: label('', { ...FACT, y: -20, w: 200 }),
      fightTF: label('', { ...FACT, y: -56, w: 240, color: Look.cinnabar }),
    },
  ),
  postBox: backed(
    box(
      { w: 560, h: 128 },
      {
        descTF: label('', { x: -264, y: 0, w: 400, h: 112, wrap: true, align: 'left', size: TypeSize.small }),
        postBtn: button('宣言', { ...SMALL, x: 216, y: 0, w: 112 }),
      },
    ),
    LookPicture.card,
  ),
  memberList: list(() => CorpsMemberItem, { h: 528 }),
  bottomBox: row(
    { gap: 16 },
    {
      manageBtn: button('管理', { w: 168 }),
      buildBtn: button('申请', { w: 168 }, { applyRed: redPoint(RedPointId.CORPS_INFO_APPLY) }),
      infoBtn: button('捐献', { w: 168, main: true }, { donateRed: redPoint(RedPointId.CORPS_DONATE) }),
    },
  ),
});
