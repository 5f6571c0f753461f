import { type LayoutAnimationFunction, withSpring } from 'react-native-reanimated';

const SPRING = { stiffness: 97, damping: 16 };
/** A pill that moves by less than this, in points, jumps to its new place. */
const JUMP = 30;

/** How a pill gets to its new place in the row. */
export const FilterLayout: LayoutAnimationFunction = (values) => {
  'worklet';
  const from = {
    originX: values.currentOriginX,
    originY: values.currentOriginY,
    width: values.currentWidth,
    height: values.currentHeight,
  };
  const to = {
    originX: values.targetOriginX,
    originY: values.targetOriginY,
    width: values.targetWidth,
    height: values.targetHeight,
  };
  if (Math.abs(to.originX - from.originX) < JUMP) return { initialValues: to, animations: {} };
  return {
    initialValues: from,
    animations: {
      originX: withSpring(to.originX, SPRING),
      originY: withSpring(to.originY, SPRING),
      width: withSpring(to.width, SPRING),
      height: withSpring(to.height, SPRING),
    },
  };
};
