import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { safeGoHome } from '@/core/navigation/navigationHelpers';
import type { RouteParams, StreakParams } from '@/core/navigation/routeParams';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { StreakNews } from './StreakNews';

/** After a conversation: what it did for the daily streak. */
export function PostChatStreak({
  route,
  navigation,
}: NativeStackScreenProps<RouteParams, 'streak'>) {
  const { mostRecentFillType, pastFillTypes } = useSavedRouteParams<StreakParams>(route) ?? {};
  const finish = () => safeGoHome(navigation, route);

  // Whoever has typed the address has no conversation behind them.
  const leave = useEffectEvent(finish);
  useEffect(() => {
    if (!mostRecentFillType) leave();
  }, [mostRecentFillType]);

  if (!mostRecentFillType) return null;
  return (
    <StreakNews todayAtStart={mostRecentFillType} pastFillTypes={pastFillTypes} onFinish={finish} />
  );
}
