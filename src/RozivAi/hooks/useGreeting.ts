const messages = {
  morning: { id: 'RozivAi.hooks.useGreeting.morning', defaultMessage: 'Good morning,' },
  afternoon: { id: 'RozivAi.hooks.useGreeting.afternoon', defaultMessage: 'Good afternoon,' },
  evening: { id: 'RozivAi.hooks.useGreeting.evening', defaultMessage: 'Good evening,' },
};

/** The greeting for the hour at which the screen is drawn. */
export function useGreeting() {
  const hour = new Date().getHours();
  if (hour < 12) return messages.morning;
  return hour < 18 ? messages.afternoon : messages.evening;
}
