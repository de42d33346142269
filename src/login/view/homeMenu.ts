import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { PlayValuesLO } from '#tables/PlayValuesLO';
import { ServerListWin } from './ServerListWin';
import { StoryComicScene } from './StoryComicScene';
import { UpdateNoticeWin } from './UpdateNoticeWin';
import { UserAgreementTips, UserAgreementType } from './UserAgreementTips';

export interface HomeEntry {
  title: string;
  picture: string;
  open: () => unknown;
}

export interface HomeGroup {
  title: string;
  entries: readonly HomeEntry[];
}

/** What can be opened from the plain main scene: views that mean something without being told what to show. */
export const HOME_MENU: readonly HomeGroup[] = [
  {
    title: '侠客',
    entries: [
      { title: '行囊', picture: 'icon_backpack', open: () => BackpackWin.openUI() },
      {
        title: '属性',
        picture: 'icon_swords',
        open: () => AccAttrBonusWin.openUI(knownAttributes(), null, '我的属性'),
      },
      { title: '往事', picture: 'icon_book', open: () => void StoryComicScene.openUI() },
      { title: '公告', picture: 'icon_notice', open: () => UpdateNoticeWin.newOpenUI() },
    ],
  },
  {
    title: '江湖',
    entries: [
      { title: '换服', picture: 'icon_gate', open: () => ServerListWin.openUI() },
      agreement('协议', 'icon_scroll', UserAgreementType.USER_XIEYI, '用户协议'),
      agreement('隐私', 'icon_shield', UserAgreementType.USER_YINSI, '隐私政策'),
      agreement('适龄', 'icon_quill', UserAgreementType.USER_AGETIP, '适龄提示'),
    ],
  },
];

/** Some only serve the computation and have no name. */
function knownAttributes(): Record<string, number> {
  return Object.fromEntries(Object.entries(AttributeMgr.ins.getAllObj()).filter(([type]) => PlayValuesLO.get(type)));
}

function agreement(title: string, picture: string, kind: UserAgreementType, heading: string): HomeEntry {
  return { title, picture, open: () => UserAgreementTips.openUI(kind, heading) };
}
