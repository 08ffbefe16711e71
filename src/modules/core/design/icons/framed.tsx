import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentType} from 'react';

/** Shows a drawing of the kit in another window, so that it is as large as those beside it. */
export const framed = (Drawing: ComponentType<DrawingProps>, viewBox = '0 0 24 24') =>
  function FramedDrawing(props: DrawingProps) {
    return <Drawing viewBox={viewBox} {...props} />;
  };
