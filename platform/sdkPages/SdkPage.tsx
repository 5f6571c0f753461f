import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveAll } from './AboveAll';

interface SdkPageProps {
  title: string;
  onClose: () => void;
  onBack?: () => void;
  children: ReactNode;
}

/** A page of another company's SDK: it doesn't look like the app, and speaks English only. */
export function SdkPage({ title, onClose, onBack, children }: SdkPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AboveAll title={title} onBack={onBack ?? onClose}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          {onBack ? <BarButton label="Back" onPress={onBack} /> : <View />}
          <BarButton label="Close" onPress={onClose} />
        </View>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text role="heading" aria-level={1} style={styles.title}>
            {title}
          </Text>
          {children}
        </ScrollView>
      </View>
    </AboveAll>
  );
}

interface SdkActionProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  isQuiet?: boolean;
}

export const SdkAction = ({ label, onPress, disabled, isQuiet }: SdkActionProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    disabled={disabled}
    style={[styles.action, isQuiet && styles.quiet, disabled && styles.disabled]}
  >
    <Text style={[styles.actionLabel, isQuiet && styles.quietLabel]}>{label}</Text>
  </Pressable>
);

const BarButton = ({ label, onPress }: SdkActionProps) => (
  <Pressable role="button" onPress={onPress} style={styles.barButton}>
    <Text style={styles.barLabel}>{label}</Text>
  </Pressable>
);

export const INK = '#111418';

export const sdkStyles = StyleSheet.create({
  text: { color: INK, fontSize: 16, lineHeight: 24 },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  barButton: { minHeight: 48, minWidth: 48, justifyContent: 'center', paddingHorizontal: 16 },
  barLabel: { color: INK, fontSize: 16, fontWeight: '600' },
  content: { padding: 24, paddingTop: 8, gap: 16 },
  title: { color: INK, fontSize: 26, lineHeight: 32, fontWeight: '700', marginBottom: 8 },
  action: {
    minHeight: 48,
    justifyContent: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: INK,
    borderRadius: 8,
    backgroundColor: INK,
  },
  actionLabel: { color: '#FFFFFF', fontSize: 16, fontWeight: '600', textAlign: 'center' },
  quiet: { backgroundColor: '#FFFFFF' },
  quietLabel: { color: INK },
  disabled: { opacity: 0.4 },
});
