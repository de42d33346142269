import { ui } from '../../functions/ui';

const subject = (id: string, title: string, emblem: string) => ui(id, title, { emblem, currencyTypes: [] });

export default [
  ui('ANSWERING', '江湖问答', { emblem: 'brush-ink', type: 'LEFT_IN', sort: 503, currencyTypes: [] }),
  subject('ANSWERING_LITERARY', '诗词', 'scroll-brush'),
  subject('ANSWERING_COMMON', '博闻', 'open-book'),
  subject('ANSWERING_MARTIAL_ARTS', '武学', 'crossed-swords'),
];
