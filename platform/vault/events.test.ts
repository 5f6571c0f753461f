import { emit, listenToVault, VGSCollectEventEmitterType } from './events';

const { OnVGSResponse } = VGSCollectEventEmitterType;

test('the other listeners get an answer even if one fails or has left', () => {
  const failing = jest.fn(() => {
    throw new Error('unreadable');
  });
  const leaving = jest.fn();
  const staying = jest.fn();
  listenToVault(OnVGSResponse, failing);
  const leave = listenToVault(OnVGSResponse, leaving);
  listenToVault(OnVGSResponse, staying);
  leave();
  emit(OnVGSResponse, { status: 201 });
  expect([failing, leaving, staying].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
});
