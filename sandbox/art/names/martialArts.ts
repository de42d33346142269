export default {
  // The titles of the handbook's groups: blue, purple, orange, and red for the great arts.
  ...Object.fromEntries([1, 2, 3, 4].map((look) => [`img_wx_tujian_pinzhi0${look}`, `img_biaoti_0${look + 1}`])),
};
