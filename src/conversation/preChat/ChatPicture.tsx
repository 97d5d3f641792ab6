import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { getImageDownloadUrl } from '@/core/chat/imageDownloadUrl';
import { generatedImagesBucketPaths } from '@/core/config/dataNames';
import type { Chat } from '@/core/records/chat';
import { Icon } from '@/ui/base/Icon';
import { SkeletonLoading } from '@/ui/progress/SkeletonLoading';
import { useTheme } from '@/ui/theme/ThemeContext';

type ChatPictureProps = {
  /** Its place is reserved until the backend has drawn the picture. */
  chat?: Pick<Chat, 'img' | 'isTrialConversation'>;
  size: number;
  /** There is nothing more to wait for. */
  isMissing?: boolean;
};

/** The round picture of a chat's scene. */
export function ChatPicture({ chat, size, isMissing = false }: ChatPictureProps) {
  const theme = useTheme();
  const [address, setAddress] = usePictureAddress(chat);
  const [shownAddress, setShownAddress] = useState<string>();
  const circle = { width: size, height: size, borderRadius: size / 2 };

  if (isMissing || address === 'missing') {
    const backgroundColor = theme['background-basic-color-3'];
    return (
      <View style={[circle, { backgroundColor, alignItems: 'center', justifyContent: 'center' }]}>
        <Icon name="image-outline" size="xxl" color={theme['text-hint-color']} />
      </View>
    );
  }
  return (
    <View style={circle}>
      {address && (
        <Image
          accessible={false}
          source={{ uri: address }}
          style={circle}
          onLoad={() => setShownAddress(address)}
          onError={() => setAddress('missing')}
        />
      )}
      {(!address || shownAddress !== address) && (
        <SkeletonLoading
          width={size}
          height={size}
          borderRadius={size / 2}
          backgroundGradient={theme['background-basic-color-4']}
          style={{ position: 'absolute' }}
        />
      )}
    </View>
  );
}

/** The picture's address, "missing", or nothing yet. */
function usePictureAddress(chat: ChatPictureProps['chat']) {
  const [address, setAddress] = useState<string>();
  const { img, isTrialConversation } = chat ?? {};

  useEffect(() => {
    if (!img) return;
    let isWanted = true;
    const { predefinedImages, customImages } = generatedImagesBucketPaths;
    getImageDownloadUrl(img, isTrialConversation ? predefinedImages : customImages)
      .catch((error) => {
        console.warn(`The picture "${img}" of the chat is missing:`, error);
        return 'missing';
      })
      .then((found) => isWanted && setAddress(found));
    return () => {
      isWanted = false;
    };
  }, [img, isTrialConversation]);

  return [address, setAddress] as const;
}
