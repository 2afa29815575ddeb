import type { AlertButton, AlertOptions } from 'react-native';
import { element } from './element';
import { settings } from './settings';

/** The phone's own dialog: title, message and up to three buttons. */
export const Alert = {
  alert(
    title: string,
    message?: string,
    buttons: AlertButton[] = [{ text: 'OK' }],
    options: AlertOptions = {},
  ) {
    if (settings.os === 'Android') {
      // What comes while another app is in front is lost there, and a new alert closes the one on show.
      if (document.hidden) return;
      document.querySelector<HTMLDialogElement>('dialog.alert')?.close();
    }
    const dialog = element('dialog', '', 'alert');
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);

    const row = element('div');
    row.append(
      ...buttons.map(({ text = 'OK', style = 'default', onPress }) => {
        const button = element('button', text, style);
        button.onclick = () => {
          dialog.remove();
          onPress?.();
        };
        return button;
      }),
    );

    dialog.append(element('h2', title), element('p', message), row);
    dialog.oncancel = event => {
      if (!options.cancelable) event.preventDefault();
    };
    dialog.onclose = () => {
      dialog.remove();
      options.onDismiss?.();
    };
    document.body.append(dialog);
    dialog.showModal();
  },
};
