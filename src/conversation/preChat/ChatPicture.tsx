import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { getImageDownloadUrl } from '../../core/chat/imageDownloadUrl';
import { generatedImagesBucketPaths } from '../../core/config/dataNames';
import { themeAtom } from '../../core/state/appAtoms';
import { SkeletonLoading } from '../../ui/display/SkeletonLoading';
import type { Chat } from '../types';

type ChatPictureProps = {
  /** Without a chat or a picture of it, the place stays reserved. */
  chat?: Pick<Chat, 'img' | 'isTrialConversation'>;
  size: number;
};

/** The round picture of a chat's scene. */
export function ChatPicture({ chat, size }: ChatPictureProps) {
  const theme = useAtomValue(themeAtom);
  const address = usePictureAddress(chat);
  const [shownAddress, setShownAddress] = useState<string>();
  const circle = { width: size, height: size, borderRadius: size / 2 };

  return (
    <View style={circle}>
      {address && (
        <Image
          accessible={false}
          source={{ uri: address }}
          style={circle}
          onLoad={() => setShownAddress(address)}
        />
      )}
      {(!address || shownAddress !== address) && (
        <SkeletonLoading
          width={size}
          height={size}
          borderRadius={size / 2}
          themeUsed={theme}
          style={{ position: 'absolute' }}
        />
      )}
    </View>
  );
}

function usePictureAddress(chat: ChatPictureProps['chat']) {
  const [address, setAddress] = useState<string>();
  const { img, isTrialConversation } = chat ?? {};

  useEffect(() => {
    if (!img) return;
    let isWanted = true;
    const { predefinedImages, customImages } = generatedImagesBucketPaths;
    getImageDownloadUrl(img, isTrialConversation ? predefinedImages : customImages).then(
      (url) => isWanted && setAddress(url),
      (error) => console.warn(`The picture "${img}" of the chat is missing:`, error),
    );
    return () => {
      isWanted = false;
    };
  }, [img, isTrialConversation]);

  return address;
}
