import { Helper } from '../alert/Helper';
import { SignButton, type SignButtonProps } from './SignButton';

type HelpButtonProps = Omit<SignButtonProps, 'sign'> & { rule: string; title?: string };

/** Opens the rules of a feature by their key in the rule table. */
export const HelpButton = ({ rule, title = '', ...props }: HelpButtonProps) => (
  <SignButton sign="help" add={<Helper ruleKey={rule} titleKey={title} />} {...props} />
);
