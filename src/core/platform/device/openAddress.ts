/** Opens a web page in a tab of its own. */
export async function openAddress(address: string): Promise<void> {
  window.open(address, '_blank', 'noopener');
}
