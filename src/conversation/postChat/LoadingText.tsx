import { useEffect, useState } from 'react';
import { getRandomInteger } from '@/core/utils/random';
import { useText } from '@/i18n/useText';
import { Fading } from '@/ui/display/Fading';
import { Heading } from './Heading';

const FADE = 800;
const PERIOD = 3200;
const remarks = [0, 1, 2, 3, 4] as const;

/** What the tutor mumbles while the conversation is assessed. */
export function LoadingText() {
  const t = useText();
  const [firstRemark] = useState(() => getRandomInteger(0, remarks.length));
  /** Every other turn is a pause, in which the next remark takes the place of the last one. */
  const [turn, setTurn] = useState(0);
  const isPause = turn % 2 === 1;

  useEffect(() => {
    const pause = FADE + 100;
    const loadingTextFade = () => setTurn(turn + 1);
    const timer = setTimeout(loadingTextFade, isPause ? pause : PERIOD - pause);
    return () => clearTimeout(timer);
  }, [turn, isPause]);

  const said = Math.floor(turn / 2);
  const remark = remarks[(firstRemark + said) % remarks.length] ?? 0;
  return (
    <Fading opacity={isPause ? 0 : 1} duration={FADE}>
      <Heading>
        {said === 0
          ? t('screens.postChat.', 'startLoading')
          : t('screens.postChat.loadingTexts.', `${remark}`)}
      </Heading>
    </Fading>
  );
}
