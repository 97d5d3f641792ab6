import { Linking } from 'react-native';
import { askMsgPermission } from '@/accounts/permissionRequests';
import { postLearnerLine, postTutorLine, runStep } from '@/conversation/script/mockMessage';
import type { ScriptContext } from '@/conversation/script/scriptContext';
import { isWeb } from '@/core/platform/device/device';
import {
  permissionResult,
  platformCheckMsgPermission,
} from '@/core/platform/permissions/permissions';
import { askedMsgPermissionsAtom } from '@/core/state/appAtoms';
import type { ChatSession } from '../session/chatSession';

const prefix = 'screens.chat.index.';
const storedOnly = { skipUpdatingTranscript: true };

/** Goes on; before that, the tutor asks once in the life of the app whether it may send reminders. */
export async function handleMsgPermission(session: ChatSession, goOn: () => void) {
  const isAsked = session.get(askedMsgPermissionsAtom);
  if (isWeb || session.isPlacement || isAsked) return goOn();
  if ((await platformCheckMsgPermission()) === permissionResult.GRANTED) return goOn();
  // Not afterwards: until the question is stored, the learner may have answered it and left.
  session.set(askedMsgPermissionsAtom, true);
  await askMsgPermissionTutor(session.getContext(), goOn);
}

async function askMsgPermissionTutor(context: ScriptContext, goOn: () => void) {
  const { t } = context;
  const answer = (key: 'allow' | 'reject') =>
    runStep(
      postLearnerLine(
        context,
        t(prefix, `hardcodedResponses.askMsgPermissionUserResponse.${key}`),
        storedOnly,
      ),
    );

  await postTutorLine(context, t(prefix, 'hardcodedResponses.askMsgPermissionsTutor.0'), {
    ...storedOnly,
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t(prefix, 'rejectPermissionButton'),
        iconName: 'close-circle-outline',
        action() {
          answer('reject');
          goOn();
        },
      },
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'acceptPermissionButton'),
        iconName: 'checkmark-circle-outline',
        action() {
          answer('allow');
          runStep(requestPermission(context, goOn));
        },
      },
    ],
  });
}

async function requestPermission(context: ScriptContext, goOn: () => void) {
  const result = await askMsgPermission(context.user.uid, true).catch((error) =>
    console.error('The permission for reminders could not be asked for:', error),
  );
  if (result !== permissionResult.UNAVAILABLE) return goOn();

  const { t } = context;
  await postTutorLine(context, t(prefix, 'hardcodedResponses.askMsgPermissionsTutor.error'), {
    ...storedOnly,
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t(prefix, 'hardcodedResponses.askMsgPermissionUserResponse.settings'),
        action: () => runStep(Linking.openSettings()),
      },
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'hardcodedResponses.askMsgPermissionUserResponse.ok'),
        action: () => goOn(),
      },
    ],
  });
}
