import { AppRegistry, DeviceEventEmitter } from 'react-native-web';
import type { NavigationOptions, PopToPageOptions } from '@/platform/host/NavigationBridge';
import { createUuid } from '@/platform/uuid';
import { isBackPressHandled } from './BackHandler';
import { noticePage } from './noticePage';

interface Page {
  name: string;
  properties: Record<string, unknown>;
  /** It got sample properties besides. */
  sample: boolean;
  uuid: string;
  element: HTMLElement;
  unmount(): void;
  onClosed(): void;
}

/** The page that was opened from the home page; none while the home page is in front. */
export type Opened = Pick<Page, 'name' | 'sample' | 'properties'> | undefined;

const slide = 250;

/** Android lets go of a closed page only some time after it is gone from sight, iOS at once. In milliseconds. */
const REMOVAL = { Android: 1000, iOS: 0 };

/** The native application's pages: one root view per page, stacked, with the home page at the bottom. */
export class HostNavigator {
  private readonly pages: Page[];

  constructor(
    private readonly container: HTMLElement,
    home: HTMLElement,
    private readonly onMove: (opened: Opened) => void,
    private readonly os: keyof typeof REMOVAL,
  ) {
    const own = { properties: {}, sample: false, uuid: '', unmount() {}, onClosed() {} };
    this.pages = [{ name: 'Home', element: home, ...own }];
  }

  get isPageOpen() {
    return this.pages.length > 1;
  }

  push(
    name: string,
    given: unknown,
    { navigationMode, sample }: NavigationOptions & { sample?: object } = {},
    onClosed = () => {},
  ) {
    const covered = this.pages.at(-1)!;
    const element = document.createElement('section');
    element.className = 'page';
    element.setAttribute('aria-label', name);
    element.dataset.mode = navigationMode === 'showModalPage' ? 'sheet' : 'page';
    this.container.append(element);

    const uuid = createUuid();
    const properties = plain(given);
    const unmount = this.mount(name, element, {
      ...plain(sample),
      ...properties,
      moduleName: name,
      moduleUUID: uuid,
      reactNativeScreenStartTime: Date.now(),
    });
    this.pages.push({ name, properties, sample: Boolean(sample), uuid, element, unmount, onClosed });
    this.onMove(this.pages[1]);

    // A phone's screen takes no input from the moment that another one slides over it.
    covered.element.inert = true;
    this.tellVisibility(covered, 'background');
    element.classList.add('entering');
    setTimeout(() => {
      element.classList.remove('entering');
      if (this.pages.at(-1) !== covered) covered.element.classList.add('covered');
    }, slide);
  }

  pop() {
    this.closeAbove(this.pages.length - 2);
  }

  /** Pages that aren't open are the host's own, which lie at the bottom, where the home page is here. */
  popToPage(name: string, { pageOptions }: PopToPageOptions = {}) {
    this.closeAbove(this.pages.findLastIndex(page => page.name === name));
    if (pageOptions) this.push(pageOptions.name, pageOptions.params, pageOptions.options);
  }

  /** The phone's back button: an open dialog takes it first, then the app's own listeners, then the page closes. */
  pressBack() {
    // None of the app's alerts closes without an answer.
    if (document.querySelector('dialog.alert')) return;
    if (document.querySelector('[aria-modal="true"]')) {
      document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    } else if (!isBackPressHandled()) {
      this.pop();
    }
  }

  private mount(name: string, element: HTMLElement, initialProps: Record<string, unknown>): () => void {
    if (!AppRegistry.getAppKeys().includes(name)) {
      const open = (page: string, properties: object) => this.push(page, properties);
      element.append(noticePage(name, initialProps, () => this.pop(), open));
      return () => {};
    }
    const application = AppRegistry.runApplication(name, { rootTag: element, initialProps });
    return () => application.unmount();
  }

  private closeAbove(index: number) {
    const closing = this.pages.splice(Math.max(0, index) + 1);
    if (closing.length === 0) return;
    this.tellVisibility(closing.at(-1)!, 'background');
    // Dialogs have windows of their own, which go with their page at once.
    for (const dialog of document.querySelectorAll('[aria-modal]')) dialog.closest('body > div')?.remove();
    for (const page of closing) this.close(page);
    this.uncover();
    this.onMove(this.pages[1]);
  }

  private close({ element, unmount, onClosed }: Page) {
    element.inert = true;
    element.classList.remove('covered');
    element.classList.add('leaving');
    onClosed();
    setTimeout(() => element.classList.add('covered'), slide);
    setTimeout(() => {
      unmount();
      element.remove();
    }, slide + REMOVAL[this.os]);
  }

  private uncover() {
    const top = this.pages.at(-1)!;
    top.element.classList.remove('covered');
    top.element.inert = false;
    this.tellVisibility(top, 'foreground');
  }

  private tellVisibility({ name, uuid }: Page, state: 'foreground' | 'background') {
    DeviceEventEmitter.emit('componentVisibilityChanged', { moduleName: name, moduleUUID: uuid, state });
  }
}

/** Only what JSON can carry crosses the bridge to a native application. */
const plain = (properties: unknown): Record<string, unknown> => JSON.parse(JSON.stringify(properties ?? {}));
