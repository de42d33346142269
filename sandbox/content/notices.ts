import type { UpdateNoticeVo } from '#login/channel/ServerListContent';

const heading = (text: string) => `<color=#b23a2e><size=28>${text}</size></color>`;
const gold = (text: string) => `<color=#8a6a1f>${text}</color>`;

/** What the operator of the local world has to tell. */
const NOTICES: Record<string, string[]> = {
  欢迎: [
    heading('欢迎来到江湖！'),
    '',
    '这里是本地的世界，只在你自己的电脑上运行。',
    '重新启动后，一切从头开始，不必珍惜银两。',
    '',
    `同一个账号可以在每个服务器各有一个角色，${gold('换服')}之后就能看到。`,
  ],
  行前须知: [
    heading('初入江湖'),
    '',
    `一、${gold('行囊')}里备好了丹药和宝箱，打开看看。`,
    `二、点一点自己的${gold('人物')}，会露一手。`,
    `三、${gold('往事')}里能重温开篇的故事。`,
    '四、断了网也不要紧，回来之后会自己接上。',
  ],
};

/** They open by themselves once in a world's life. */
export function noticesOf(createTime: number): UpdateNoticeVo[] {
  return Object.entries(NOTICES).map(([title, lines]) => ({ createTime, title, content: lines.join('<br/>') }));
}
