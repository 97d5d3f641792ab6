/** Whoever has just marked a text to copy it doesn't mean to press what it stands on. */
export const hasSelectedText = () => window.getSelection()?.isCollapsed === false;
