/** Whether a text field has the focus, whichever it is. */
export const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;
