/**
 * The text is set as plain text, so markup in it stays visible.
 */
export const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', className = '') => {
  const made = document.createElement(tag);
  made.textContent = text;
  made.className = className;
  return made;
};
