import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { row, template, title } from '#ui/layout/pieces';
import { ViewEntryItem } from './ViewEntryItem';

export const HomeGroupViewH = bind(
  CBaseView,
  {
    titleTF: title('', { w: 40, wrap: true, color: Look.cinnabar }),
    entryBox: row({ gap: 0, w: 576, h: 136, justify: 'start', live: true }),
    entryItem: template(() => ViewEntryItem),
  },
  { flow: 'row', frame: 'card', w: 672, h: 152, gap: 8 },
);
