// Without the model's parsers every price would count as paid, and searches would end early.
import '#model/model.contribution';
import { resetGame } from '#test/resetGame';
import { figures } from './figure';
import { report } from './report';

// One process for each file of figures: what the engine has learnt from one file would slow the next.
const [file = '', wanted = ''] = process.argv.slice(2);
await import(/* @vite-ignore */ file);
for (const each of figures.filter(({ name }) => name.includes(wanted))) {
  resetGame();
  await report(each);
}
process.exit();
