/** Where a mouse lets go of what it has dragged, the browser reports a click right afterwards. */
export function ignoreClickOfDrag() {
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener('click', ignore, { capture: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }));
}
