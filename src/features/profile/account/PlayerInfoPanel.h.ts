import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, grid, image, label, medalButton, title, view } from '#ui/layout/pieces';

const LINE = { x: -16, w: 280, align: 'left', ...ON_PICTURE } as const;
const deed = (text: string, emblem: string) => medalButton(text, { emblem, isOnPaper: true });

export const PlayerInfoPanelH = bind(
  CBaseView,
  {
    stageBox: box(
      { w: 560, h: 424 },
      {
        hillsImg: image('ui_banner_teal', { w: 560, h: 424 }),
        shadowImg: image('shadow', { x: -152, y: -172, w: 200, h: 48 }),
        moduleBox: view(() => RoleSpineAni, { x: -152, y: -172, scale: 1.5 }),
        nameTxt: title('', { ...LINE, y: 152 }),
        fightImg: image('main_tablet', { x: 120, y: 84, w: 280, h: 56, stretch: true }),
        fightNameTF: title('战', { x: 20, y: 84, size: TypeSize.large, color: '#f08a5d' }),
        fightTxt: label('', { x: 48, y: 84, w: 184, size: TypeSize.large, align: 'left', color: '#f6d98a' }),
        boundaryTxt: label('', { ...LINE, y: 16 }),
        cropsNameTxt: label('', { ...LINE, y: -28 }),
        serverTxt: label('', { ...LINE, y: -72 }),
        idTxt: label('', { ...LINE, y: -116 }),
        areaTxt: label('', { ...LINE, y: -160 }),
      },
    ),
    buttonBox: grid(
      { w: 560, h: 368, columns: 4, gap: 48, pad: [8, 32, 0, 32], live: true },
      {
        setBtn: deed('设置', 'cog'),
        changeNameBtn: deed('改名', 'brush-ink'),
        BarrageSettingBtn: deed('弹幕设置', 'chat-bubble'),
        informBtn: deed('公告', 'scroll-unfurled'),
        cdkeyBtn: deed('兑换码', 'present'),
        userBtn: deed('用户协议', 'tied-scroll'),
        privacyBtn: deed('隐私政策', 'checked-shield'),
        customerBtn: deed('联系客服', 'talk'),
        vipCustomerBtn: deed('专属客服', 'conversation'),
        gameClubBtn: deed('游戏圈', 'three-friends'),
      },
    ),
    versionTxt: label('', { w: 560, size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 560, h: 840 },
);
