const SEE_THROUGH = /^rgba\((.+),\s*([\d.]+)\)$/;
const SEE_THROUGH_HEX = /^(#\w{6})(\w\w)$/;

/** What a gradient's stop takes for a colour. On phones a drawing drops the opacity that stands in the colour itself. */
export function toStop(color: string): { stopColor: string; stopOpacity?: number } {
  if (color === 'transparent') return { stopColor: '#000', stopOpacity: 0 };
  const [, channels, share] = SEE_THROUGH.exec(color) ?? [];
  if (channels) return { stopColor: `rgb(${channels})`, stopOpacity: Number(share) };
  const [, solid, byte = ''] = SEE_THROUGH_HEX.exec(color) ?? [];
  return solid ? { stopColor: solid, stopOpacity: parseInt(byte, 16) / 255 } : { stopColor: color };
}
