import type { AlertButton, AlertOptions } from 'react-native';
import { element } from './element';

/** The phone's own dialog: title, message and up to three buttons. */
export const Alert = {
  alert(
    title: string,
    message?: string,
    buttons: AlertButton[] = [{ text: 'OK' }],
    options: AlertOptions = {},
  ) {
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
      event.preventDefault();
      if (!options.cancelable) return;
      dialog.remove();
      options.onDismiss?.();
    };
    document.body.append(dialog);
    dialog.showModal();
  },
};
