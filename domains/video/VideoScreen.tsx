import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { Video } from '@/platform/Video';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { spacing } from '@/shared/theme/spacing';
import { selectedVideoSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { TouchArea } from '@/ui/controls/TouchArea';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Icon } from '@/ui/icons/Icon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useVideoPlayback } from './useVideoPlayback';

/** Plays the selected video over the whole window. */
export function VideoScreen() {
  const { goBack } = useNavigation();
  const video = useSelector(selectedVideoSelector);
  const { paused, status, toggle, playerProps } = useVideoPlayback();
  const isLoaded = status === 'loaded';

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      {video?.source && (
        <View style={StyleSheet.absoluteFill} testID={video.testId}>
          <Video source={video.source} paused={paused} {...playerProps} />
        </View>
      )}
      {status === 'failed' && (
        <FormattedMessage {...commonMessages.genericErrorMessage} color="white" center role="alert" />
      )}
      {status === 'loading' && <LoadingIndicator />}
      {isLoaded && (
        <TouchArea
          onPress={toggle}
          aria-label={paused ? 'Play' : 'Pause'}
          pressedStyle={NO_FADE}
          style={[styles.playback, paused && styles.veil]}
          testID="video-playback"
        >
          {paused && <Icon name="Play" color="white" size={96} />}
        </TouchArea>
      )}
      <TouchableIcon
        iconName="Close"
        colorMode="dark"
        color="white"
        size={16}
        onPress={goBack}
        accessibilityLabel="Close"
        testID="modal-close-icon"
        style={styles.close}
      />
      {isLoaded && video?.cta && (
        <Button title={video.cta.text} onPress={video.cta.onClick} style={styles.callToAction} />
      )}
    </View>
  );
}

const NO_FADE = {};
/** Lets white icons be seen on every picture. */
const SHADE = generateOpacity(colors.black, 0.4);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.black },
  playback: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  veil: { backgroundColor: SHADE },
  close: {
    position: 'absolute',
    top: spacing.values.xxxxl,
    right: spacing.values.l,
    padding: 8,
    margin: -8,
    borderRadius: 16,
    backgroundColor: SHADE,
  },
  callToAction: {
    position: 'absolute',
    bottom: spacing.values.xxxxl,
    left: spacing.values.l,
    right: spacing.values.l,
  },
});
