import { AppRegistry, DeviceEventEmitter } from 'react-native-web';
import type { NavigationOptions } from '@/platform/host/NavigationBridge';
import { isBackPressHandled } from './BackHandler';
import { noticePage } from './noticePage';

interface Page {
  name: string;
  uuid: string;
  element: HTMLElement;
  close(): void;
}

const slide = 250;
const sheetModes = ['showModalPage'];

/** The native application's pages: one root view per page, stacked, with the home page at the bottom. */
export class HostNavigator {
  private readonly pages: Page[];

  constructor(
    private readonly container: HTMLElement,
    home: HTMLElement,
  ) {
    this.pages = [{ name: 'Home', uuid: '', element: home, close() {} }];
  }

  push(name: string, properties: unknown, options: NavigationOptions = {}, onClosed = () => {}) {
    const covered = this.pages.at(-1)!;
    const element = document.createElement('section');
    element.className = 'page';
    element.setAttribute('aria-label', name);
    element.dataset.mode = Object.values(options).some(mode => sheetModes.includes(String(mode)))
      ? 'sheet'
      : 'page';
    this.container.append(element);

    const uuid = crypto.randomUUID();
    const unmount = this.mount(name, element, {
      ...plain(properties),
      moduleName: name,
      moduleUUID: uuid,
      reactNativeScreenStartTime: Date.now(),
    });
    const close = () => {
      unmount();
      onClosed();
    };
    this.pages.push({ name, uuid, element, close });

    this.tellVisibility(covered, 'background');
    element.classList.add('entering');
    setTimeout(() => {
      element.classList.remove('entering');
      if (this.pages.at(-1) !== covered) covered.element.classList.add('covered');
    }, slide);
  }

  pop() {
    if (this.pages.length < 2) return;
    this.remove(this.pages.pop()!);
    this.uncover();
  }

  popToPage(name: string, options: NavigationOptions = {}) {
    const index = this.pages.findLastIndex(page => page.name === name);
    if (index < 0) return this.push(name, options);
    if (index === this.pages.length - 1) return;
    for (const page of this.pages.splice(index + 1)) this.remove(page);
    this.uncover();
  }

  /** The phone's back button: an open dialog takes it first, then the app's own listeners, then the page closes. */
  pressBack() {
    if (document.querySelector('[aria-modal="true"]')) {
      document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    } else if (!isBackPressHandled()) {
      this.pop();
    }
  }

  private mount(name: string, element: HTMLElement, initialProps: Record<string, unknown>): () => void {
    if (!AppRegistry.getAppKeys().includes(name)) {
      element.append(noticePage(name, initialProps, () => this.pop()));
      return () => {};
    }
    const application = AppRegistry.runApplication(name, { rootTag: element, initialProps });
    return () => application.unmount();
  }

  private remove({ element, close }: Page) {
    element.classList.remove('covered');
    element.classList.add('leaving');
    close();
    setTimeout(() => element.remove(), slide);
  }

  private uncover() {
    const top = this.pages.at(-1)!;
    top.element.classList.remove('covered');
    this.tellVisibility(top, 'foreground');
  }

  private tellVisibility({ name, uuid }: Page, state: 'foreground' | 'background') {
    DeviceEventEmitter.emit('componentVisibilityChanged', { moduleName: name, moduleUUID: uuid, state });
  }
}

/** Only what JSON can carry crosses the bridge to a native application. */
const plain = (properties: unknown): Record<string, unknown> => JSON.parse(JSON.stringify(properties ?? {}));
