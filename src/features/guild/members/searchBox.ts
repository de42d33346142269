import { TypeSize } from '#ui/layout/look';
import { button, editBox, row } from '#ui/layout/pieces';

/** Where a guild is looked for by its name. */
export const searchBox = row(
  { gap: 16 },
  {
    searchInput: editBox('输入帮派名字', { w: 400, maxLength: 12 }),
    searchBtn: button('搜索', { w: 144, h: 72, size: TypeSize.normal }),
  },
);
