export default {
  img_zjm_shijian01: 'dream_stand_jade',
  img_zjm_shijian02: 'dream_stand_gold',
};
