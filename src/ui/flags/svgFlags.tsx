import type { ComponentType } from 'react';
import { Path, Svg } from 'react-native-svg';
import { flagShapes, type Shape } from './flagShapes';

const drawnFlag = (shapes: Shape[]) => () => (
  <Svg viewBox="0 0 640 480" width="100%" height="100%" aria-hidden>
    {shapes.map(([color, path]) => (
      <Path key={color + path} fill={color} d={path} />
    ))}
    {/* Sets white off from a white surface. */}
    <Path fill="none" stroke="#000" strokeOpacity={0.12} strokeWidth={10} d="M5 5h630v470H5z" />
  </Svg>
);

/** The drawn flags under "Svg" and the flag's code. */
export const svgFlags: Record<string, ComponentType> = Object.fromEntries(
  Object.entries<Shape[]>(flagShapes).map(([code, shapes]) => [`Svg${code}`, drawnFlag(shapes)]),
);
