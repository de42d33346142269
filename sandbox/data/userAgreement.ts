import type { DataFile } from '../content/dataFiles';

const TEXT = `欢迎来到江湖。进入之前，请先读完这几条约定。

一、关于账号
本地世界里的账号只在这一次启动中有效。关闭之后，角色、元宝与功法都会烟消云散，不必惋惜。

二、关于言行
请以礼相待。起名、聊天时不要使用冒犯他人的文字。

三、关于充值
本地世界不收取任何费用。所有看起来需要付费的地方，都只是演练。

四、关于离开
想走随时可以走，江湖一直在。`;

export default { extension: 'txt', content: () => TEXT } satisfies DataFile;
