import { settings } from '@/core/config/settings';

export { platformBranchSubscribe } from './openedLinks';

export type BranchLink = {
  contentImageUrl?: string;
  title?: string;
  contentDescription?: string;
  /** Comes back as the link's parameters when it is opened. */
  contentMetadata?: { customMetadata?: Record<string, string> };
  feature?: string;
  channel?: string;
  campaign?: string;
  /** Where the link leads on a computer. */
  desktop_url: string;
};

/**
 * A link that opens the app, or the web app where that isn't installed. Without an account at the
 * link service it is the web app's own address, which leads to the same place.
 */
export async function platformBranchCreateLink(
  canonicalId: string,
  link: BranchLink,
): Promise<string> {
  if (!settings.branchKey) return link.desktop_url;
  const { feature, channel, campaign } = link;
  const response = await fetch('https://api2.branch.io/v1/url', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      branch_key: settings.branchKey,
      feature,
      channel,
      campaign,
      data: {
        ...link.contentMetadata?.customMetadata,
        $canonical_identifier: canonicalId,
        $og_title: link.title,
        $og_description: link.contentDescription,
        $og_image_url: link.contentImageUrl,
        $desktop_url: link.desktop_url,
      },
    }),
  });
  if (!response.ok) throw new Error(`The link service answers ${response.status}.`);
  return (await response.json()).url;
}
