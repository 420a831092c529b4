/** The value of a JSON text when it is an object or a list; nothing for any other text. */
export function safeJsonCast<Value extends object>(text: string | null | undefined): Value | undefined {
  try {
    const value: unknown = JSON.parse(text || 'null');
    return typeof value === 'object' && value !== null ? (value as Value) : undefined;
  } catch {
    return undefined;
  }
}
