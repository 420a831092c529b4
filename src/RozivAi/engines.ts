const names: Record<string, string> = { chatgpt: 'ChatGPT', gemini: 'Gemini', llama: 'Meta' };

/** As people know it. */
export const getEngineName = (engine: string): string => names[engine] ?? engine;
