export interface PrivilegeAmount {
  readonly value: number;
  readonly valueType: number;
}

/** A rule of any of the privilege tables. */
export interface BenefitRule {
  benefitValue(): number;
  valueType(): number;
}

const NOTHING: PrivilegeAmount = { value: 0, valueType: 0 };

/** The first rule that gives something sets the kind of value. */
export const sumBenefits = (rules: readonly (BenefitRule | null)[]): PrivilegeAmount =>
  rules.reduce((total, rule) => {
    if (!rule) return total;
    const [value, valueType] = [rule.benefitValue(), rule.valueType()];
    return total.value === 0 ? { value, valueType } : { value: total.value + value, valueType: total.valueType };
  }, NOTHING);
