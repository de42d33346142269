import { setUpTests } from './setup';

setUpTests();
