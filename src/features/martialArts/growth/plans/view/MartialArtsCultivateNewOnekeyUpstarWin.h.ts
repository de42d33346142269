import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { HelperBtn } from '#ui/frames/HelperBtn';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, list, row, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { MartialArtsBaseCell } from '../../../view/cell/MartialArtsBaseCell';
import { StarStep } from '../../view/StarStep';
import { MartialArtsCulUpStarCostTypeItem } from './MartialArtsCulUpStarCostTypeItem';

const STEP = { w: 80, h: 72, size: TypeSize.title };

export const MartialArtsCultivateNewOnekeyUpstarWinH = bind(CBaseWin, {
  titleTF: title('同名升星'),
  headBox: box(
    { w: 544, h: 216 },
    {
      baseItem: view(() => MartialArtsBaseCell, { x: -136, y: 0 }),
      targetTF: label('目标星级', { x: 136, y: 48, color: Look.fadedInk }),
      starMenu: view(() => CommonSelectMenuButton, { x: 136, y: -16 }),
      helpBtn: view(() => HelperBtn, { x: -248, y: 80 }, { helpId: 'MARTIAL_ARTS_CULTIVATE_SAME_UPSTAR_HELP' }),
    },
  ),
  starStep: view(() => StarStep),
  hintTF: label('消耗以下素材进行升星', { color: Look.fadedInk }),
  list: list(() => MartialArtsCulUpStarCostTypeItem, { horizontal: true, grow: false, fill: false, w: 544, h: 144 }),
  amountBox: row(
    { gap: 16 },
    {
      jianBtn: button('－', STEP),
      numTF: label('', { w: 80, size: TypeSize.title }),
      jiaBtn: button('＋', STEP),
      maxBtn: button('最大', { w: 128, h: 72 }),
    },
  ),
  costBox: view(() => CostList),
  onekeyBtn: button('立即升星', { main: true }),
});
