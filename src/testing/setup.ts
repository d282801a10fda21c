// Runs before every test file. The game logs what a listener, timer or hook throws and goes on; a test must not.
import { beforeEach } from 'vitest';
import { noteError, takeFaults } from './loggedErrors';

/** Errors that a failed test shows: the first ones tell the cause. */
const MOST_FAULTS = 3;

beforeEach(({ onTestFinished }) => {
  const { error } = console;
  console.error = noteError;
  // Registered first, this runs last: errors of the tidying up count, too.
  onTestFinished(() => {
    console.error = error;
    const faults = takeFaults();
    if (faults.length > 0) throw new Error(faults.slice(0, MOST_FAULTS).join('\n\n'));
  });
});
