import { Platform, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import { PayButtonType, type WalletService } from './deviceWalletTypes';

interface WalletButtonProps {
  walletService: WalletService;
  onPress?: () => void;
  /** The button's size and shape. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface PayButtonProps extends WalletButtonProps {
  type: PayButtonType;
  disabled?: boolean;
  height?: number;
}

/** The wallet's own button that puts a card into it. */
export const AddToWalletButton = ({ walletService, style, ...button }: WalletButtonProps) => {
  const { wallet, corner } = LOOKS[walletService];
  return (
    <Pressable
      {...button}
      role="button"
      hitSlop={4}
      style={({ pressed }) => [styles.button, { borderRadius: corner }, style, pressed && styles.pressed]}
    >
      <Cards />
      <View>
        <Text style={styles.small} allowFontScaling={false}>
          {/* Screen readers join the two lines, so the first one ends with a space. */}
          {'Add to '}
        </Text>
        <Text style={styles.wallet} allowFontScaling={false}>
          {wallet}
        </Text>
      </View>
    </Pressable>
  );
};

/** The wallet's own button that pays. Of the wallets on Android only Samsung's has one. */
export const PayButton = ({
  type,
  walletService,
  disabled = false,
  height = 50,
  style,
  ...button
}: PayButtonProps) => {
  if (Platform.OS === 'android' && walletService !== 'samsung') return null;
  const { pay, corner } = LOOKS[walletService];
  const label = `${PURPOSES[type]} ${pay}`.trim();
  return (
    <Pressable
      {...button}
      role="button"
      disabled={disabled}
      style={({ pressed }) => [
        styles.button,
        { borderRadius: corner },
        style,
        { height },
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Text style={styles.label} allowFontScaling={false}>
        {label}
      </Text>
    </Pressable>
  );
};

const LOOKS: Record<WalletService, { wallet: string; pay: string; corner: number }> = {
  apple: { wallet: 'Apple Wallet', pay: 'Apple Pay', corner: 10 },
  google: { wallet: 'Google Wallet', pay: 'Google Pay', corner: 25 },
  samsung: { wallet: 'Samsung Wallet', pay: 'Samsung Pay', corner: 20 },
};

const PURPOSES: Record<PayButtonType, string> = {
  [PayButtonType.Plain]: '',
  [PayButtonType.Buy]: 'Buy with',
  [PayButtonType.SetUp]: 'Set up',
  [PayButtonType.InStore]: 'Pay with',
  [PayButtonType.Donate]: 'Donate with',
  [PayButtonType.Checkout]: 'Check out with',
  [PayButtonType.Book]: 'Book with',
  [PayButtonType.Subscribe]: 'Subscribe with',
  [PayButtonType.Reload]: 'Reload with',
  [PayButtonType.AddMoney]: 'Add money with',
  [PayButtonType.TopUp]: 'Top up with',
  [PayButtonType.Order]: 'Order with',
  [PayButtonType.Rent]: 'Rent with',
  [PayButtonType.Support]: 'Support with',
  [PayButtonType.Contribute]: 'Contribute with',
  [PayButtonType.Tip]: 'Tip with',
};

/** Cards that stick out of a wallet. */
const Cards = () => (
  <Svg width={36} height={27} viewBox="0 0 36 27">
    <Rect width={36} height={27} rx={5} fill="#DFDDD4" />
    <Rect x={2} y={2} width={32} height={14} rx={3} fill="#4CA2D8" />
    <Rect x={2} y={6} width={32} height={14} rx={3} fill="#F9BB36" />
    <Rect x={2} y={10} width={32} height={14} rx={3} fill="#54B45B" />
    <Path d="M0 15h10c2 0 3 4 8 4s6-4 8-4h10v7a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5z" fill="#DFDDD4" />
  </Svg>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: '#000000',
    outlineOffset: 3,
    userSelect: 'none',
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
  small: { color: '#FFFFFF', fontSize: 11, lineHeight: 13 },
  wallet: { color: '#FFFFFF', fontSize: 17, lineHeight: 20, fontWeight: '600' },
  label: { color: '#FFFFFF', fontSize: 18, fontWeight: '600' },
});
