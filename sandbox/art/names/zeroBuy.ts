export default {
  // A day that can be claimed: a card with a golden edge.
  img_0yg_klq01: 'jianglibg01',
  img_0yg_klq02: 'jianglibg01',
};
