import { DeviceEventEmitter, NativeModules } from 'react-native';
import { platformBranchSubscribe } from './openedLinks';

jest.mock('@/core/config/nativeServices', () => ({ isInBuild: () => true }));

NativeModules.RNBranchEventEmitter = { addListener() {}, removeListeners() {} };
NativeModules.RNBranch = {
  INIT_SESSION_SUCCESS: 'opened',
  INIT_SESSION_ERROR: 'failed',
  redeemInitSessionResult: async () => ({ params: { route: 'first' } }),
  notifyNativeToInit() {},
};

test('links reach only whoever listens now, also when the first listener left at once', async () => {
  const [gone, present] = [jest.fn(), jest.fn()];
  platformBranchSubscribe({ onOpenComplete: gone })();
  platformBranchSubscribe({ onOpenComplete: present });
  await new Promise(setImmediate);
  DeviceEventEmitter.emit('opened', { params: { route: 'second' } });

  expect(gone).not.toHaveBeenCalled();
  expect(present.mock.calls.map(([{ params }]) => params.route)).toEqual(['first', 'second']);
});
