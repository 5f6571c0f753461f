/** The app speaks only English. */
class EnglishPluralRules {
  select(count: number): Intl.LDMLPluralRule {
    return count === 1 ? 'one' : 'other';
  }
}

/** A phone's script engine can lack plural rules, without which no count could be told. */
export function providePluralRules() {
  if (!Intl.PluralRules) Object.assign(Intl, { PluralRules: EnglishPluralRules });
}
