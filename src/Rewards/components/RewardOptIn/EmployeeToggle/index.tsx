/*
 * Lets the user confirm the probation period with a switch, and opens the popup with the full rule
 * from a link in the title. The value is kept here and reported through onChange.
 */
import { useRef, useState, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Popup } from './Popup';
import { SwitchRow } from './SwitchRow';

const messages = {
  title: {
    id: 'Rewards.components.RewardOptIn.EmployeeToggle.index.title',
    defaultMessage: 'I confirm I passed the 3-month probation period ... <Link>See More</Link>',
  },
};

export function EmployeeToggle({ onChange }: { onChange: (confirmed: boolean) => void }) {
  const { formatMessage } = useIntl();
  // onChange isn't called on mount, so the parent's copy must start as false too.
  const [isOn, setOn] = useState(false);
  const popup = useRef<PopupHandle>(null);

  // Both calls read the same rendered isOn, so switch and parent agree: from false, both get true.
  const flip = () => {
    setOn(!isOn);
    onChange(!isOn);
  };

  // Renders the text inside the message's Link tag.
  const Link = (text: ReactNode) => (
    <TextStyles.Footnote role="link" onPress={() => popup.current?.present()} style={styles.link}>
      {text}
    </TextStyles.Footnote>
  );

  return (
    <>
      <SwitchRow
        title={<FormattedMessage {...messages.title} values={{ Link }} />}
        name={formatMessage(messages.title, { Link: () => '' })}
        value={isOn}
        onPress={flip}
      />
      <PopupPresenter ref={popup} component={Popup} tapBackgroundToClose />
    </>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.white60, textDecorationLine: 'underline' },
});
