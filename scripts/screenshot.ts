import { launchChromium } from './chromium';

const usage = `npm run screenshot -- ADDRESS FILE [SIZE] [STEP…]

  ADDRESS  of the preview, or only its query: "screen=HotelsDayView&prop.placeid=27544008&appearance=dark"
  FILE     a .png
  SIZE     390x844 unless given; 390xfull grows to the page's whole height
  STEP     click:TEXT, fill:LABEL=VALUE, wait:TEXT, scroll:POINTS, back, or pause:MILLISECONDS, in the order given

The preview must be running. Where 8081 was taken, name its address: PREVIEW=http://localhost:8082 npm run screenshot …`;

const [target, file, size = '390x844', ...steps] = process.argv.slice(2);
const origin = process.env.PREVIEW ?? 'http://localhost:8081';
const settling = 700;
/** The first build, in milliseconds. */
const patience = 120_000;
const fullHeight = 6000;

const run = async (query: string, output: string) => {
  const [width = 390, height = 844] = size.replace('full', String(fullHeight)).split('x').map(Number);
  const browser = await launchChromium();
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  page.on('pageerror', error => console.error(`Page error: ${error.message}`));
  page.on('console', message => message.type() === 'error' && console.error(`Console: ${message.text()}`));

  await page.goto(
    query.startsWith('http') ? query : query.startsWith('/') ? origin + query : `${origin}/app?${query}`,
    { timeout: patience },
  );
  await page.waitForFunction("!document.querySelector('.building')", undefined, { timeout: patience });
  for (const reason of await page.locator('.buildError').allTextContents()) console.error(reason);
  await page.waitForLoadState('networkidle');
  for (const step of steps) {
    const [, verb, rest = ''] = step.match(/^(\w+):?(.*)$/s) ?? [];
    if (verb === 'click')
      await page.getByText(rest, { exact: false }).filter({ visible: true }).first().click();
    if (verb === 'wait') await page.getByText(rest).filter({ visible: true }).first().waitFor();
    if (verb === 'pause') await page.waitForTimeout(Number(rest));
    if (verb === 'back') await page.evaluate("window.postMessage('back')");
    if (verb === 'scroll') {
      await page.mouse.move(width / 2, Math.min(height, 844) / 2);
      await page.mouse.wheel(0, Number(rest));
    }
    if (verb === 'fill') {
      const [label = '', value = ''] = rest.split('=');
      await page.getByLabel(label).filter({ visible: true }).first().fill(value);
    }
    await page.waitForTimeout(settling);
  }
  await page.waitForTimeout(settling);
  await page.screenshot({ path: output });
  await browser.close();
};

if (target === undefined || !file) console.log(usage);
else run(target, file);
