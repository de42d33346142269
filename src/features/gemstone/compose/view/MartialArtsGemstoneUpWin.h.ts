import { CBaseWin } from '#ui/base/CBaseWin';
import { HelperBtn } from '#ui/frames/HelperBtn';
import { bind } from '#ui/layout/bind';
import { button, row, title, view } from '#ui/layout/pieces';
import { CountStepper } from './CountStepper';
import { forge } from './forge';
import { MartialArtsGemstoneUpCostItem } from './MartialArtsGemstoneUpCostItem';
import { RecipeNav } from './RecipeNav';

const HEIGHT = 616;

export const MartialArtsGemstoneUpWinH = bind(CBaseWin, {
  titleTF: title('注解合成'),
  helpBtn: view(() => HelperBtn, { wtop: -4, wcenterX: 112 }, { helpId: 'GEMSTONE_HELP' }),
  bodyBox: row(
    { h: HEIGHT, gap: 8 },
    {
      navbar: view(() => RecipeNav, { h: HEIGHT }),
      forgeBox: forge(() => MartialArtsGemstoneUpCostItem, 392),
    },
  ),
  jiaJianBox: view(() => CountStepper),
  onekeyBtn: button('一键放入', { over: true, h: 72 }),
  bottomBox: row({ gap: 24 }, { changeBtn: button('置换'), upBtn: button('合成', { main: true, w: 280 }) }),
});
