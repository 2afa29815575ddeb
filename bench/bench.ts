/*
 * Gathers performance figures of the app, prints each beside its saved baseline, and fails the
 * process when a counted one has grown too far. Sibling modules do the measuring; their results
 * are flattened into one list, whose names double as the keys of the baseline file. With `--save`
 * the new values replace that file, and nothing is judged.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { measureBytecode } from './bytecode';
import { measureCheckout } from './checkout';
import { measureHotelDetails } from './hotelDetails';
import { inPreview } from './inPreview';
import { measureModules } from './modules';
import { measureResultsList } from './resultsList';
import { measureEventEncoding } from './schema';
import { measureSearchPages } from './store';

interface Figure {
  name: string;
  value: number;
  unit: string;
  /** The same on every run, so that growth can fail a build. Times are for reading only. */
  isCounted?: boolean;
}

const baselineFile = path.join(__dirname, 'baseline.json');
/**
 * With a baseline of 400, 419 passes and 421 fails. Small counts get no slack: 4 against a
 * baseline of 3 is already beyond 3.15.
 */
const allowedGrowth = 1.05;

const measure = async (): Promise<Figure[]> => {
  const bytecode = await measureBytecode();
  // One browser serves all four, one after the other: side by side they would compete for the
  // processor and distort each other's times.
  const [modules, list, details, checkout] = await inPreview(
    async browser =>
      [
        await measureModules(browser),
        await measureResultsList(browser),
        await measureHotelDetails(browser),
        await measureCheckout(browser),
      ] as const,
  );
  // From here on the work runs in this process, after the browser and the preview have been
  // closed, so that neither takes time from it.
  const pages = measureSearchPages();
  const events = measureEventEncoding();
  // A renamed figure loses its baseline until the next `--save`. Page times arrive in
  // milliseconds, hence the factor 1000 for µs.
  return [
    { name: 'bytecode added to an empty bundle', value: bytecode.app, unit: 'KiB', isCounted: true },
    { name: 'of it the event schema', value: bytecode.schema, unit: 'KiB', isCounted: true },
    { name: 'own modules run at start-up', value: modules.atStart, unit: '', isCounted: true },
    { name: 'of them code of screens', value: modules.ofScreensAtStart, unit: '', isCounted: true },
    {
      name: 'own modules run once the first screen is open',
      value: modules.withFirstScreen,
      unit: '',
      isCounted: true,
    },
    {
      name: 'cards redrawn when a poll changes one hotel',
      value: list.redrawnCards,
      unit: '',
      isCounted: true,
    },
    {
      name: 'fields and cards redrawn for a key in the checkout',
      value: checkout.redrawnParts,
      unit: '',
      isCounted: true,
    },
    { name: 'React commits for one more guest', value: list.commitsOfPress, unit: '', isCounted: true },
    { name: 'first reply to first hotel card', value: list.firstCard, unit: 'ms' },
    { name: 'slow frames while 300 hotels scroll', value: list.scrolling.slowFrames, unit: '' },
    { name: 'slow frames while plain texts scroll', value: list.scrollingOfTexts.slowFrames, unit: '' },
    {
      name: 'time for the same way, hotels against texts',
      value: list.scrolling.time / list.scrollingOfTexts.time,
      unit: '×',
    },
    { name: 'a press on a hotel to its content', value: details.content, unit: 'ms' },
    { name: 'layout shifts while its page fills in', value: details.shifts * 1000, unit: '‰' },
    { name: 'a press on a room to the form that books it', value: checkout.form, unit: 'ms' },
    { name: 'next page on top of 20 hotels', value: pages.onTopOf20 * 1000, unit: 'µs' },
    { name: 'next page on top of 500 hotels', value: pages.onTopOf500 * 1000, unit: 'µs' },
    { name: 'next page on top of 500 hotels, against 20', value: pages.ratio, unit: '×' },
    { name: 'an event’s bytes', value: events.microsecondsPerEvent, unit: 'µs' },
    { name: 'an event’s bytes, against the same as JSON', value: events.timesJson, unit: '×' },
    { name: 'the first event of a process', value: events.firstEventMilliseconds, unit: 'ms' },
  ];
};

/**
 * 7 without a unit gives "7", 12.34 in ms gives "12.3 ms", and a figure without a baseline gives a
 * dash.
 */
const shown = (value: number | undefined, unit: string) =>
  value === undefined ? '–' : `${Number.isInteger(value) ? value : value.toFixed(1)} ${unit}`.trim();

const run = async () => {
  // Read before the slow measuring, and also for `--save`: the file has to exist, if only as `{}`.
  const baseline: Record<string, number> = JSON.parse(readFileSync(baselineFile, 'utf8'));
  const figures = await measure();
  // A figure without a baseline is held against infinity, so a new one cannot fail. A baseline of
  // 0 allows nothing: 1 is already growth.
  const grown = figures.filter(
    ({ name, value, isCounted }) =>
      isCounted && value > (baseline[name] ?? Number.POSITIVE_INFINITY) * allowedGrowth,
  );

  console.log(`\n${''.padEnd(50)}${'now'.padStart(12)}${'baseline'.padStart(12)}`);
  for (const figure of figures) {
    const { name, value, unit } = figure;
    const before = shown(baseline[name], unit);
    console.log(
      `${name.padEnd(50)}${shown(value, unit).padStart(12)}${before.padStart(12)}${grown.includes(figure) ? '  grown' : ''}`,
    );
  }

  if (process.argv.includes('--save')) {
    // Timings are saved too, to one decimal, for the printed comparison. The whole file is
    // rewritten, so names that are no longer measured drop out.
    const values = figures.map(({ name, value }) => [name, Math.round(value * 10) / 10]);
    writeFileSync(baselineFile, `${JSON.stringify(Object.fromEntries(values), null, 2)}\n`);
  } else if (grown.length > 0) {
    console.log('\nWhere the growth is wanted, run "npm run bench -- --save" and say why in the commit.');
    // Sets the code without ending the process at once, so the printed table still gets out.
    process.exitCode = 1;
  }
};

run();
