import { StyleSheet } from 'react-native';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** A bubble's upper corner points at its speaker. */
export const messageStyles = StyleSheet.create({
  received: { alignSelf: 'flex-start', maxWidth: '90%', borderTopLeftRadius: 0 },
  sent: { minWidth: 150, borderTopRightRadius: 0 },
  senderName: { alignSelf: 'flex-start', marginLeft: SPACER_SIZE.md, marginBottom: 4 },
});
