import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { setAppLocale } from '@/state/app/actions';
import { appReducer } from '@/state/app/reducer';
import { mockReducer } from '@/state/mock/reducer';
import { callConfig, MessageBridge } from './callConfig';
import { defineMessages } from './defineMessages';
import { IntlProvider } from './IntlProvider';

jest.mock('./messages', () => ({
  messages: { 'en-GB': { 'test.colour': [{ type: 0, value: 'Colour' }] }, 'en-US': {} },
}));

const { colour, brands } = defineMessages({
  colour: { id: 'test.colour', defaultMessage: 'Color' },
  brands: { id: 'test.brands', defaultMessage: 'Show {count, plural, one {# brand} other {# brands}}' },
});

const sayAtStart = jest.fn();

function App() {
  useEffect(() => sayAtStart(callConfig.formatMessage(colour)), []);
  return (
    <Text>
      <FormattedMessage {...colour} />
    </Text>
  );
}

test('screens, and code outside them, show texts in the locale of the app', async () => {
  const complain = jest.spyOn(console, 'error');
  const store = configureStore({ reducer: { app: appReducer, mock: mockReducer } });
  expect(callConfig.formatMessage(colour)).toBe('');

  await render(
    <Provider store={store}>
      <IntlProvider>
        <MessageBridge>
          <App />
        </MessageBridge>
      </IntlProvider>
    </Provider>,
  );
  expect(screen.getByText('Colour')).toBeTruthy();
  expect(sayAtStart).toHaveBeenCalledWith('Colour');

  await act(async () => store.dispatch(setAppLocale('en-US')));
  expect(screen.getByText('Color')).toBeTruthy();
  expect(callConfig.formatMessage(brands, { count: 1 })).toBe('Show 1 brand');
  expect(callConfig.formatMessage(brands, { count: 1200 })).toBe('Show 1,200 brands');
  expect(complain).not.toHaveBeenCalled();
});
