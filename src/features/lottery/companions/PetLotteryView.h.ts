import { SwitchStateKey } from '#framework/modules/SwitchStateMgr';
import { bind } from '#ui/layout/bind';
import { box, button, column, image, label, row, spine, stack, view } from '#ui/layout/pieces';
import { SwitchButtonScript } from '#ui/widgets/SwitchButtonScript';
import { DrawButton } from '../recruit/view/DrawButton';
import { DrawTab } from '../recruit/view/DrawTab';
import {
  adButton,
  CONTROLS,
  cover,
  lightText,
  ON_NIGHT,
  oddsButton,
  STAGE,
  sky,
  textPlate,
} from '../recruit/view/pieces';

const toggle = (key: SwitchStateKey, text: string) => view(() => SwitchButtonScript, { w: 192 }, { key, text });
const WISH_CAPTION = { x: 0, y: -64 };

export const PetLotteryViewH = bind(
  DrawTab,
  {
    ...sky('inn', { picture: 'scenery_inn', top: 408 }),
    lotteryAnimation: spine('zhaomu_denglong', { x: 0, y: 40 }),
    leftHero: spine('', { x: -208, y: -88, scale: 1.3 }),
    rightHero: spine('', { x: 184, y: -88, scale: 1.3 }),
    middleHero: spine('', { x: 0, y: -152, scale: 1.6 }),
    lotteryUpAnimation: spine('zhaomu_yanhuo', { x: 0, y: 40, visible: false }),
    containerBox: column(CONTROLS, {
      wishBox: row(
        { w: 592, justify: 'end' },
        {
          exchangeBtn: button(
            '',
            { w: 112, h: 112, skin: '' },
            {
              wishGroundImg: image('lottery_lantern', { x: 0, y: 0, w: 144, h: 144 }),
              washIconImg: image('', { x: 0, y: 0, w: 80, h: 80 }),
              tipsBox: stack(WISH_CAPTION, { tipsTF: label('心愿侠客', ON_NIGHT) }),
              activedBox: stack(WISH_CAPTION, { activedTF: label('激活心愿', ON_NIGHT) }),
            },
          ),
        },
      ),
      spaceBox: box({ grow: true }),
      descBox: textPlate({ descHTML: lightText() }),
      switchBox: row(
        { gap: 24 },
        {
          jumpSwitch: toggle(SwitchStateKey.XIAKE_RECRUIT_SKIP, '跳过动画'),
          probablityBtn: oddsButton(),
          adBtn: adButton(),
        },
      ),
      btnbox: row(
        { w: 576, gap: 24, justify: 'start' },
        {
          continueSwitch: toggle(SwitchStateKey.XIAKE_RECRUIT_CONTINUE, '五连招募'),
          lotteryBtn: view(() => DrawButton),
        },
      ),
    }),
    coverBox: cover({ fill: true }),
  },
  STAGE,
);
