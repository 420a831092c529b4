/** Gives files that are named by their path alone the host that the app has asked: a phone knows no other. */
export const withFileHost = <Answer>(answer: Answer, origin: string): Answer =>
  JSON.parse(JSON.stringify(answer).replaceAll('"/files/', `"${origin}/files/`));
