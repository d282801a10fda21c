import { space } from '#art/theme';
import { Row } from '#engine';
import { PrimaryButton, SecondaryButton } from '#ui/kit/look';

/** The foot of a popup about a batch. */
export const Confirm = ({ text = '#common.ok' }: { text?: string }) => (
  <Row justify="center" gap={space.medium}>
    <SecondaryButton name="BtnCancel" text="#common.cancel" />
    <PrimaryButton name="BtnOk" text={text} />
  </Row>
);
