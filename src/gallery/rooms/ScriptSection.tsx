import { createStore, Provider, useAtomValue } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { ChatMessageActionGeneralSelect } from '@/conversation/messages/actions/ChatMessageActionGeneralSelect';
import { ChatMessage } from '@/conversation/messages/ChatMessage';
import { createChatSession } from '@/conversation/screen/session/chatSession';
import { postTutorLine, runStep } from '@/conversation/script/mockMessage';
import type { ScriptContext } from '@/conversation/script/scriptContext';
import {
  isTutorIntro,
  tutorWasEnabledDuringIntroReaction,
  userAcknowledgedTutor,
} from '@/conversation/script/tutorIntroduction';
import { isWeb } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom } from '@/core/state/chatScreenAtoms';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Section, Specimen } from '../Specimen';

/** A learner and a chat apart from the app's own. The scripts read only their ids. */
function createSample() {
  const store = createStore();
  store.set(userAtom, { uid: 'sample' } as AuthUser);
  store.set(userAccountAtom, { userId: 'sample', knownLanguage: 'enUS', mainLanguage: 'frFR' });
  const opened = { transcriptId: 'sample', chat: {} as Chat, isTrial: false };
  return { store, context: createChatSession(store, opened, { current: [] }).getContext() };
}

/** Scripted lines and answers that no conversation has at present. */
export function ScriptSection() {
  const [{ store, context }] = useState(createSample);
  const [level, setLevel] = useState<string>();
  return (
    <Provider store={store}>
      <Section title="Script">
        <Specimen name="the tutor explains how to reach it" style={{ width: 360 }}>
          <TutorIntroduction context={context} />
        </Specimen>
        <Specimen name="a list without texts of its own">
          <ChatMessageActionGeneralSelect
            element={{
              element: 'generalSelect',
              contentDefinition: 'conversationLevel',
              action: setLevel,
            }}
          />
          {level && <Text>{`Chosen: ${level}`}</Text>}
        </Specimen>
      </Section>
    </Provider>
  );
}

const beginnings = ['No introduction', 'Tutor and learner speak', 'The tutor speaks alone'];

function explain(context: ScriptContext) {
  const prefix = 'screens.chat.index.hardcodedResponses.tutorIntroduction.tutor.';
  const text = context.t(prefix, isWeb ? 'web' : 'native');
  context.chatMessages.setValue([]);
  return postTutorLine(context, text, { onlyUpdateLocalState: true });
}

const steps = Object.entries({
  Explain: explain,
  'Try it': tutorWasEnabledDuringIntroReaction,
  'Only listen': userAcknowledgedTutor,
});

function TutorIntroduction({ context }: { context: ScriptContext }) {
  const messages = useAtomValue(chatMessagesAtom);
  return (
    <>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {steps.map(([name, step]) => (
          <Button key={name} size="small" onPress={() => runStep(step(context))}>
            {name}
          </Button>
        ))}
      </View>
      <Text>{beginnings[isTutorIntro(messages)]}</Text>
      <View style={{ width: '100%' }}>
        {[...messages].reverse().map((message) => (
          <ChatMessage
            key={message.id}
            chatMessage={message}
            isBottomRow={message === messages[0]}
            isInLastTwoMessages={false}
            shouldShowSingleWordTranslation={false}
            hidePersonName={false}
          />
        ))}
      </View>
    </>
  );
}
