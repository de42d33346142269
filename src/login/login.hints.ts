import { journey, type } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CreateRoleWin } from './role/view/CreateRoleWin';

export const hints: Hints = {
  journeys: [
    journey('main', () => CreateRoleWin.openUI(), type('CreateRoleWin/input', '柳听风'), 'CreateRoleWin/enterBtn'),
  ],
  windows: { UpdateNoticeWin: journey('ROLE_INFO', 'informBtn'), UserAgreementTips: journey('ROLE_INFO', 'userBtn') },
};
