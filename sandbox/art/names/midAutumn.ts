import * as art from '../midAutumn';

export default {
  wish_lantern: () => art.lantern(false),
  wish_lantern_dim: () => art.lantern(true),
  wish_add: art.addWish,
};
