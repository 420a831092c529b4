const names: Record<string, string> = { chatgpt: 'ChatGPT', gemini: 'Gemini', llama: 'Meta' };

/** The name by which people know an engine. */
export const getEngineName = (engine: string): string => names[engine] ?? engine;
