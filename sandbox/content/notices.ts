import type { UpdateNoticeVo } from '#login/channel/ServerListContent';
import { WELCOME_CODE } from '../features/giftCode';

const heading = (text: string) => `<color=#b23a2e><size=28>${text}</size></color>`;
const gold = (text: string) => `<color=#8a6a1f>${text}</color>`;

/** What the operator of the local world has to tell. */
const NOTICES: Record<string, string[]> = {
  欢迎: [
    heading('欢迎来到江湖！'),
    '',
    '这里是本地的世界，只在你自己的电脑上运行。',
    '重新启动后，一切从头开始，不必珍惜元宝。',
    '',
    `${gold('初入江湖')}服：从一级起步，走一遍江湖路。`,
    `${gold('一代宗师')}服：功能全开，元宝充足。`,
    `点${gold('换服')}即可选择，每个服务器各有一个角色。`,
    '',
    `兑换码 ${gold(WELCOME_CODE)}，在名帖里可兑见面礼。`,
  ],
  行前须知: [
    heading('初入江湖'),
    '',
    `一、跟着${gold('主线任务')}走，新的功能会逐一开启。`,
    `二、${gold('红点')}亮起的地方，总有好处可领。`,
    `三、得来的丹药和宝箱都收在${gold('行囊')}里。`,
    '四、断了网也不要紧，回来之后会自己接上。',
  ],
};

/** The notices open by themselves once in a world's life. */
export function noticesOf(createTime: number): UpdateNoticeVo[] {
  return Object.entries(NOTICES).map(([title, lines]) => ({ createTime, title, content: lines.join('<br/>') }));
}
