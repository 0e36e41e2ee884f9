/** For the buttons of a text field: pressed with a finger or a mouse, they leave it the focus. */
export const keepsFocus: object = {
  onMouseDown: (event: Event) => event.preventDefault(),
};
