import { space } from '#art/theme';
import { Row } from '#engine';
import { PrimaryButton, SecondaryButton } from '#ui/kit/look';

export const Answers = () => (
  <Row gap={space.large} justify="center">
    <SecondaryButton name="BtnCancel" text="#common.cancel" />
    <PrimaryButton name="BtnOK" text="#common.ok" />
  </Row>
);
