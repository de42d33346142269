import type { DataFile } from '../content/dataFiles';

const TEXT = `本地世界只在你自己的电脑上运行，不会把任何信息送往别处。

你的选择（上次的服务器、音量、是否同意约定）只存放在这台设备的浏览器里。清除浏览器数据，它们就没有了。`;

export default { extension: 'txt', content: () => TEXT } satisfies DataFile;
