import { screen } from '@testing-library/react-native';
import { Alert, Linking, Text } from 'react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { useIntercom } from './useIntercom';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
beforeEach(clearJournal);

function Help() {
  const { openIntercomArticle } = useIntercom();
  return <Text onPress={() => openIntercomArticle({ articleName: 'DRA_FAQ' })}>Help</Text>;
}

async function openHelp(country: CountryCode) {
  const { user } = await render(<Help />, { state: { app: { country } } });
  await user.press(screen.getByText('Help'));
  return told('liveChat', 'presentArticle').flat();
}

test("help opens an article of the customer's country or, in Ireland, the web page of the help centre", async () => {
  const [british] = await openHelp(CountryCode.GB);
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(new RegExp(`/help/articles/${british}$`)));
  await openHelp(CountryCode.IE);
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(/\/help\/gb$/));
  expect((await openHelp(CountryCode.US)).at(-1)).not.toBe(british);
});

test('a customer whose help article fails to open can write to support', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  fail('liveChat', 'presentArticle');
  await openHelp(CountryCode.GB);
  expect(alert).toHaveBeenCalled();
});
