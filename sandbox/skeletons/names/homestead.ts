import { createShow } from '../show/createShow';
import * as shows from '../show/homesteadShows';

export default {
  fx_xiujianzhong: () => createShow(shows.building()),
  fx_xiujianwancheng: () => createShow(shows.built()),
  fx_jianzhushengji: () => createShow(shows.raisable()),
  fx_home_smoke: () => createShow(shows.chimneySmoke()),
  fx_home_fire: () => createShow(shows.hearth()),
  fx_home_elixir: () => createShow(shows.elixirLight()),
  fx_home_river: () => createShow(shows.riverLights()),
  fx_home_air: () => createShow(shows.gardenAir()),
};
