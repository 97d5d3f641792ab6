/** Opens the address of the mail service in a tab of its own. */
export async function openInbox(domain: string, _title: string): Promise<void> {
  window.open(`http://${domain}`, '_blank', 'noopener');
}
