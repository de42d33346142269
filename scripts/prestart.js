// Runs before "npm start", when no package may be there yet: installs them unless they are as new as package-lock.json.
import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';

const timeOf = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

if (timeOf('node_modules/.package-lock.json') < timeOf('package-lock.json')) {
  process.exitCode = spawnSync('npm install --no-save', { shell: true, stdio: 'inherit' }).status ?? 1;
}
