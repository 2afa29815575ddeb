import type { AlertButton, AlertOptions } from 'react-native';

/** The phone's own dialog: title, message and up to three buttons. */
export const Alert = {
  alert(
    title: string,
    message?: string,
    buttons: AlertButton[] = [{ text: 'OK' }],
    options: AlertOptions = {},
  ) {
    const dialog = document.createElement('dialog');
    dialog.className = 'alert';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);

    const heading = document.createElement('h2');
    heading.textContent = title;
    const text = document.createElement('p');
    text.textContent = message ?? '';
    const row = document.createElement('div');
    row.append(
      ...buttons.map(({ text: label = 'OK', style, onPress }) => {
        const button = document.createElement('button');
        button.textContent = label;
        button.className = style ?? 'default';
        button.onclick = () => {
          dialog.remove();
          onPress?.();
        };
        return button;
      }),
    );

    dialog.append(heading, text, row);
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
