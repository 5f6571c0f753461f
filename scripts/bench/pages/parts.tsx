// Parts of the app that are measured by themselves. Nothing is drawn or worked out before it is asked for.
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { sliceReducers } from '@/app/sliceReducers';
import { IntlProvider } from '@/i18n/IntlProvider';
import { defaultTheme } from '@/shared/theme/theme';
import { Button } from '@/ui/controls/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { PillButton } from '@/ui/controls/PillButton';
import { RadioButton } from '@/ui/controls/RadioButton';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { OptionListItem } from '@/ui/lists/OptionListItem';
import { StyledText } from '@/ui/text/StyledText';
import { measurePurchases } from './measurePurchases';

const store = configureStore({ reducer: combineReducers(sliceReducers) });
const nothing = () => {};

const KIT: ComponentType[] = [
  () => <StyledText type="BodyBold">Corner Shop</StyledText>,
  () => <Button title="Pay now" onPress={nothing} />,
  () => <OptionListItem label="Settings" iconName="Cog" colorMode="light" onPress={nothing} />,
  () => <PillButton title="Upcoming" border onPress={nothing} />,
  () => <Icon name="CreditCard" />,
  () => <DisplayTag text="No fees" color="feeTag" />,
  () => <RadioButton checked onChange={nothing} accessibilityLabel="Agree" />,
  () => <Checkbox checked />,
  () => <Box height={24} p="s" />,
  () => <Divider />,
];

const BARE: ComponentType[] = [
  () => <Text style={styles.text}>Corner Shop</Text>,
  () => <Bare style={styles.button} text="Pay now" />,
  () => <Bare style={styles.row} text="Settings" />,
  () => <Bare style={styles.button} text="Upcoming" />,
  () => <View style={styles.icon} />,
  () => <Bare style={styles.row} text="No fees" />,
  () => <View style={styles.icon} />,
  () => <View style={styles.icon} />,
  () => <View style={styles.icon} />,
  () => <View style={styles.line} />,
];

const Bare = ({ style, text }: { style: object; text: string }) => (
  <View style={style}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24, color: '#27302c' },
  button: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  row: { flexDirection: 'row', padding: 16 },
  icon: { width: 24, height: 24 },
  line: { height: 1 },
});

const SCREENS = { nothing: [], kit: KIT, bare: BARE };
const ROUNDS = Array.from({ length: 20 }, (_, index) => index);

function Page() {
  const [shown, show] = useState<keyof typeof SCREENS>('nothing');
  return (
    <ScrollView>
      <Text onPress={() => show('kit')}>Draw the kit</Text>
      <Text onPress={() => show('bare')}>Draw bare views</Text>
      {ROUNDS.flatMap((round) =>
        SCREENS[shown].map((Part, index) => <Part key={`${shown}${round}/${index}`} />),
      )}
    </ScrollView>
  );
}

registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <IntlProvider>
        <ThemeProvider theme={defaultTheme}>
          <Page />
        </ThemeProvider>
      </IntlProvider>
    </Provider>
  </SafeAreaProvider>
));

Object.assign(window, { measurePurchases });
