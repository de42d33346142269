import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { button, view } from '#ui/layout/pieces';
import { background } from '../../view/loginPieces';
import { ComicPage } from './ComicPage';

export const StoryComicSceneH = bind(CBaseScene, {
  bgImg: background(),
  page: view(() => ComicPage, { wcenterX: 0, wcenterY: 0 }),
  skipBox: button('跳过', { w: 128, h: 72, wright: 24, wtop: 24, size: 24 }),
  nextBtn: button('下一页', { main: true, w: 320, h: 96, size: 36, wbottom: 32, wcenterX: 0, visible: false }),
  startBtn: button('踏入江湖', { main: true, w: 320, h: 96, size: 36, wbottom: 32, wcenterX: 0, visible: false }),
});
