import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { db } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { APP_NAME } from '@/core/config/constants';
import { firebaseCollection } from '@/core/config/dataNames';
import { ConversationRoutes, DEEP_LINK_KEY, DEEP_LINK_VALUE } from '@/core/navigation/routes';
import { platformCollection, platformGetDocs, platformQuery } from '@/core/platform/cloud/database';
import { type BranchLink, platformBranchCreateLink } from '@/core/platform/linksAndPush/branch';
import type { AuthUser } from '@/core/records/account';
import { t } from '@/i18n/text';
import { getDesktopUrlFromConversation } from '../data/chatAddress';

export type SharedScene = {
  transcriptId: string;
  conversationName: string;
  learnLanguage: string;
  /** Who shares it. */
  user: AuthUser;
  /** Shows in the link's preview. */
  pictureUrl: string;
};

type LinkData = { route: string; conversationId: string };

/** A short link that opens the scene, not what was said in it. A chat has only one. */
export async function getShortenerUrl(scene: SharedScene): Promise<string> {
  const linkData = { route: ConversationRoutes.PreChat, conversationId: scene.transcriptId };
  return (await checkShortenedUrlExists(linkData)) ?? generateShortenedUrl(scene, linkData);
}

async function checkShortenedUrlExists(linkData: LinkData): Promise<string | null> {
  const { docs } = await platformGetDocs(
    platformQuery({
      colRef: platformCollection(db, firebaseCollection.shortenedUrls),
      whereConstraints: [
        ['linkData.conversationId', '==', linkData.conversationId],
        ['linkData.route', '==', linkData.route],
      ],
      orderByConstraints: [['createdAt', 'desc']],
      limitConstraints: [1],
    }),
  );
  return docs[0]?.data().shortUrl ?? null;
}

async function generateShortenedUrl(scene: SharedScene, linkData: LinkData): Promise<string> {
  const { user, transcriptId, learnLanguage, conversationName: about } = scene;
  const properties = {
    contentImageUrl: scene.pictureUrl,
    title: t('components.ShareScene.', 'shareTitle', { about, appName: APP_NAME }),
    contentDescription: t('components.ShareScene.', 'shareDesc1', { appName: APP_NAME }),
    contentMetadata: { customMetadata: linkData },
    feature: 'helperTabSharing',
    channel: 'userSharedScene',
    campaign: `userShared${user.uid}`,
    desktop_url: getDesktopUrlFromConversation(transcriptId, DEEP_LINK_KEY, DEEP_LINK_VALUE),
  };
  const link = await platformBranchCreateLink(
    `${user.uid}${transcriptId}${learnLanguage}`,
    properties,
  );
  return createShortUrlEntryBackend(user, properties, link);
}

async function createShortUrlEntryBackend(
  user: AuthUser,
  properties: BranchLink,
  originalUrl: string,
) {
  const openGraphData = {
    ogDescription: properties.contentDescription,
    ogImage: properties.contentImageUrl,
    ogTitle: properties.title,
  };
  const data = { originalUrl, linkData: properties.contentMetadata?.customMetadata, openGraphData };
  const response = await fetchFromAPI(fullApiRoutes.POST_URL_SHORTEN, { user, body: { data } });
  const { shortUrl } = await response.json();
  if (typeof shortUrl !== 'string' || !shortUrl) throw new Error('The answer holds no link.');
  return shortUrl;
}
