export const feedbackCard = {
  container: 'container',
  title: 'title',
  subtitle: 'subtitle',
  mehEmoji: 'mehEmoji',
  yayEmoji: 'yayEmoji',
  laterButton: 'laterButton',
  titleContainer: 'titleContainer',
  feedbackTitle: 'feedbackTitle',
  input: 'input',
  activeButton: 'activeButton',
  inactiveButton: 'inactiveButton',
} as const;
