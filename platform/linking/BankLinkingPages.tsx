import { useEffect, useEffectEvent, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
} from 'react-native';
import { INK, SdkAction, SdkPage, sdkStyles } from '../sdkPages/SdkPage';
import { askLinkingCompany, type BankLinkingError } from './askLinkingCompany';

interface Bank {
  id: string;
  name: string;
  logo: string;
}

interface BankLinkingPagesProps {
  token: string;
  onEvent: (eventName: string, metadata?: { institutionName: string }) => void;
  onLinked: (publicToken: string) => void;
  /** With the error that the page shows, if it shows one. */
  onClose: (error?: BankLinkingError) => void;
}

/** Stands in for another company's pages: they don't look like the app, and speak English only. */
export function BankLinkingPages({ token, onEvent, onLinked, onClose }: BankLinkingPagesProps) {
  const [banks, setBanks] = useState<Bank[]>([]);
  const [bank, setBank] = useState<Bank>();
  const [error, setError] = useState<BankLinkingError>();
  const [isWaiting, setIsWaiting] = useState(true);

  const open = useEffectEvent(async () => {
    onEvent('OPEN');
    const answer = await askLinkingCompany<{ banks: Bank[] }>(token);
    setIsWaiting(false);
    setError(answer.error);
    setBanks(answer.body?.banks ?? []);
  });
  useEffect(() => {
    open();
  }, []);

  const choose = (chosen: Bank) => {
    onEvent('SELECT_INSTITUTION', { institutionName: chosen.name });
    setBank(chosen);
  };
  const signIn = async (userId: string, password: string) => {
    setIsWaiting(true);
    const answer = await askLinkingCompany<{ publicToken: string }>(token, {
      bankId: bank?.id,
      userId,
      password,
    });
    if (answer.body) return onLinked(answer.body.publicToken);
    setIsWaiting(false);
    setError(answer.error);
  };
  const chooseAgain = () => {
    setError(undefined);
    setBank(undefined);
  };
  const close = () => onClose(error);

  if (isWaiting) {
    return (
      <SdkPage title="Link your bank" onClose={close}>
        <ActivityIndicator size="large" color={INK} aria-label="Loading" />
      </SdkPage>
    );
  }
  if (error) {
    return (
      <SdkPage title="Your bank isn’t linked" onClose={close}>
        <Text style={sdkStyles.text}>{error.displayMessage}</Text>
        <Text style={styles.small}>{error.errorCode}</Text>
        {banks.length > 0 && <SdkAction label="Choose another bank" onPress={chooseAgain} />}
        <SdkAction label="Exit" onPress={close} isQuiet />
      </SdkPage>
    );
  }
  if (bank) {
    return (
      <SdkPage title={`Sign in to ${bank.name}`} onClose={close} onBack={chooseAgain}>
        <SignInForm onSignIn={signIn} />
      </SdkPage>
    );
  }
  return (
    <SdkPage title="Choose your bank" onClose={close}>
      {banks.map((each) => (
        <Pressable key={each.id} role="button" onPress={() => choose(each)} style={styles.bank}>
          <Image source={{ uri: each.logo }} style={styles.logo} alt="" />
          <Text style={styles.bankName}>{each.name}</Text>
        </Pressable>
      ))}
    </SdkPage>
  );
}

function SignInForm({ onSignIn }: { onSignIn: (userId: string, password: string) => void }) {
  const [userId, setUserId] = useState('');
  const [password, setPassword] = useState('');
  const isFilled = userId.trim() !== '' && password !== '';
  const send = () => {
    if (isFilled) onSignIn(userId.trim(), password);
  };
  return (
    <>
      <Text style={styles.small}>
        This bank lets everybody in. To meet an error, sign in with its code, such as INSTITUTION_DOWN.
      </Text>
      <Field label="User ID" value={userId} onChangeText={setUserId} autoFocus />
      <Field
        label="Password"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={send}
        secureTextEntry
      />
      <SdkAction label="Sign in" onPress={send} disabled={!isFilled} />
    </>
  );
}

const Field = ({ label, ...field }: TextInputProps & { label: string }) => (
  <View>
    <Text style={styles.label} aria-hidden>
      {label}
    </Text>
    <TextInput {...field} aria-label={label} autoCapitalize="none" autoCorrect={false} style={styles.field} />
  </View>
);

const GREY = '#5A6270';
const LINE = '#DDE1E6';

const styles = StyleSheet.create({
  small: { color: GREY, fontSize: 14, lineHeight: 20 },
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    padding: 12,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: 12,
  },
  logo: { width: 40, height: 40, borderRadius: 8 },
  bankName: { flex: 1, color: INK, fontSize: 16, fontWeight: '600' },
  label: { color: INK, fontSize: 14, fontWeight: '600', marginBottom: 6 },
  field: {
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: GREY,
    borderRadius: 8,
    color: INK,
    fontSize: 16,
  },
});
