import { EGGS } from '../../tables/superPet/beasts';
import { createEgg, createHammer } from '../beast/egg';

export default {
  chuizi: createHammer,
  ...Object.fromEntries(EGGS.map(({ quality }) => [`lingdan_${quality}`, () => createEgg(quality)])),
};
