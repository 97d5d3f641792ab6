const parse = (digits: string) =>
  [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));

/** "#fff" or "#1e90ff" with this opacity. Any other text comes back as it is. */
export function hexToRgba(color: string, alpha: number | string): string {
  if (!/^#(?:[\da-f]{3}|[\da-f]{6})$/i.test(color)) {
    console.log('Invalid hex color', color);
    return color;
  }
  const digits = color.slice(1);
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return `rgba(${[...parse(pairs), alpha].join(', ')})`;
}

export function hexToRgb(color: string, alpha?: number) {
  const digits = /^#?([\da-f]{6})$/i.exec(color)?.[1];
  if (!digits) return undefined;
  const [r = 0, g = 0, b = 0] = parse(digits);
  return typeof alpha === 'number' ? { r, g, b, a: alpha } : { r, g, b };
}

type Rgba = { r: number; g: number; b: number; a?: number };

/** A colour without opacity, or with none at all, counts as solid. */
export const rgbaObjectToRgbaString = ({ r, g, b, a }: Rgba) => `rgba(${r},${g},${b},${a || 1})`;
