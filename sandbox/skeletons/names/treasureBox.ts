import { createChest } from '../chest';
import { createShow } from '../show/createShow';
import { dragonPalm } from '../show/dragonPalm';

export default {
  baoxiang: createChest,
  skill_xianglongshibazhang: () => createShow(dragonPalm()),
};
