/** How wide things grow on a wide screen. */
export const widths = {
  dialog: 400,
  /** Fields and their buttons, the calendar, panels that hold them. */
  form: 560,
  /** Lines of text stay short enough to be read with ease. */
  text: 640,
};
