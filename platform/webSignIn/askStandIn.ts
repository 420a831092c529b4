import { buildSettings } from '../buildSettings';

/** In a browser the sandbox answers in place of the user and of the provider's dialogs. */
export async function askStandIn<Answer>(dialog: string, request: object = {}): Promise<Answer> {
  const response = await fetch(`${buildSettings.identityUrl}/${dialog}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(request),
  }).catch(() => {
    throw new Error('Could not connect to the sign-in service');
  });
  const answer = await response.json();
  if (!response.ok) throw Object.assign(new Error(answer.message), { code: answer.code });
  return answer;
}
