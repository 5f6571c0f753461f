import { StyleSheet, View } from 'react-native';

/** Gives a small control a touch area of at least 44 by 44 points. Draw it first, so that it lies under the rest. */
export const HitRoom = () => <View style={styles.room} />;

const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
