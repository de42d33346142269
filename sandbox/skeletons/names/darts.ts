import { createShow } from '../show/createShow';
import { forge, qualityHalo } from '../show/dartsShows';

export default {
  anqi_cuilian: () => createShow(forge()),
  anqi_guanghuan: () => createShow(qualityHalo()),
};
