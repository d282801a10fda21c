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

/** Adds up the rules. The kind of value is that of the first rule that grants something. */
export const sumBenefits = (rules: readonly (BenefitRule | null)[]): PrivilegeAmount =>
  rules.reduce((total, rule) => {
    if (!rule) return total;
    const [value, valueType] = [rule.benefitValue(), rule.valueType()];
    return total.value === 0 ? { value, valueType } : { value: total.value + value, valueType: total.valueType };
  }, NOTHING);
